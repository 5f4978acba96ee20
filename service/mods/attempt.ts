import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

interface Attempt {
  key: string
  answer: unknown
}

const attempts = defineKind<Attempt>({
  name: 'modAttempt',
  id: ({ key }) => key,
  owner: { kind: 'account', id: ({ key }) => key.split(' ')[0]! },
})

/** Does the work once for each attempt key of an account. A repeated call gets the first answer. */
export function onceFor<Answer>(
  store: Store,
  accountId: string,
  headers: Headers,
  work: () => Answer,
): Answer {
  const sent = headers.get('x-mod-attempt-key')
  const key = sent && `${accountId} ${sent}`
  return store.transaction(() => {
    const known = key ? store.get(attempts, key) : undefined
    if (known) return known.answer as Answer
    const answer = work()
    if (key) store.put(attempts, { key, answer })
    return answer
  })
}

import { storage, storedText } from '@/platform/storage'
import { isRefused } from './afterLostAnswer'
import type { Outcome } from './post'

interface Attempt {
  accountId: string
  /** What went out and has no answer yet. */
  sent: string
  /** What there was of that name before. */
  before: string[]
}

/**
 * Makes something new, and no second one when it is tried again: a request without an answer may
 * have arrived, and then the user has one more than before. `findAlike` looks for what they have of
 * that name, and answers as `create` does. With a key to keep it under, this holds after a reload.
 */
export function createOnce<Sent, Made extends object>(
  create: (sent: Sent) => Promise<Outcome<Made>>,
  findAlike: (sent: Sent) => Promise<Made[]>,
  keptAs?: string,
) {
  let unanswered: Attempt | undefined
  const lastAttempt = () =>
    unanswered ?? (keptAs ? (storage.get(keptAs) as Attempt | undefined) : undefined)

  function remember(attempt?: Attempt) {
    unanswered = attempt
    if (!keptAs) return
    try {
      if (attempt) storage.set(keptAs, attempt)
      else storage.remove(keptAs)
    } catch (error) {
      console.warn('What is on its way is known until the app closes:', error)
    }
  }

  function settled(outcome: Outcome<Made>) {
    remember()
    return outcome
  }
  const made = (data: Made) => settled({ ok: true, statusCode: 200, data })

  return async (sent: Sent): Promise<Outcome<Made>> => {
    const accountId = storedText('accountId')
    const found = await findAlike(sent).catch(() => undefined)
    // Somebody else may have signed in, who wants nothing of it.
    if (!found || storedText('accountId') !== accountId) return { ok: false }
    const text = textOf(sent)
    const last = lastAttempt()
    const isSame = last?.sent === text && last.accountId === accountId
    const earlier = isSame && newIn(found, last.before)
    if (earlier) return made(earlier)

    const before = found.map(textOf)
    remember({ accountId, sent: text, before })
    const answer = await create(sent)
    if (answer.ok || isRefused(answer)) return settled(answer)
    const late = newIn(await findAlike(sent).catch(() => []), before)
    return late ? made(late) : answer
  }
}

const newIn = <Made>(found: Made[], before: string[]) =>
  found.find((one) => !before.includes(textOf(one)))

const textOf = (value: unknown) =>
  JSON.stringify(value, (_, part) =>
    part instanceof File ? [part.name, part.size, part.lastModified] : part,
  )

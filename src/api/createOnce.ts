import type { Outcome } from './post'

/**
 * Makes something new, and no second one when it is tried again: a request without an answer may
 * have arrived, and then the user has one more than before. `findAlike` looks for what they have of
 * that name, and answers as `create` does.
 */
export function createOnce<Sent, Made extends object>(
  create: (sent: Sent) => Promise<Outcome<Made>>,
  findAlike: (sent: Sent) => Promise<Made[]>,
) {
  let unanswered = ''
  let before: string[] = []
  const isNew = (one: Made) => !before.includes(textOf(one))

  function settled(outcome: Outcome<Made>) {
    unanswered = ''
    return outcome
  }
  const made = (data: Made) => settled({ ok: true, statusCode: 200, data })

  return async (sent: Sent): Promise<Outcome<Made>> => {
    const found = await findAlike(sent).catch(() => undefined)
    if (!found) return { ok: false }
    const earlier = unanswered === textOf(sent) && found.find(isNew)
    if (earlier) return made(earlier)

    unanswered = textOf(sent)
    before = found.map(textOf)
    const answer = await create(sent)
    if (answer.ok || isRefused(answer)) return settled(answer)
    const late = (await findAlike(sent).catch(() => [])).find(isNew)
    return late ? made(late) : answer
  }
}

const textOf = (value: unknown) =>
  JSON.stringify(value, (_, part) =>
    part instanceof File ? [part.name, part.size, part.lastModified] : part,
  )

/** The service has decided. A gateway in between knows nothing, and answers with a fault. */
const isRefused = ({ statusCode = 0 }: { statusCode?: number }) =>
  statusCode >= 400 && statusCode < 500

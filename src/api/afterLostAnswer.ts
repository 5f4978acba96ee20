import type { CallOptions } from './http'
import { post, type Outcome } from './post'

/** The service has decided. A gateway in between knows nothing, and answers with a fault. */
export const isRefused = ({ statusCode = 0 }: { statusCode?: number }) =>
  statusCode >= 400 && statusCode < 500

/** Too early, too slow, too often: what is refused so can be had later. */
const passing = [408, 425, 429]

/** The same call would be refused again. */
export const isRefusedForGood = (answer: { statusCode?: number }) =>
  isRefused(answer) && !passing.includes(answer.statusCode!)

/** How a change went. One whose answer was lost may have arrived: then `holds` finds it there. */
export async function afterLostAnswer<Body>(
  outcome: Outcome<Body>,
  holds: () => Promise<boolean>,
): Promise<Outcome<Partial<Body>>> {
  if (outcome.ok || isRefused(outcome)) return outcome
  return (await holds().catch(() => false)) ? { ok: true, statusCode: 200, data: {} } : outcome
}

/** Deletes something. When the answer is lost it asks again: what isn't there any more is deleted. */
export async function deleteAt(url: string, data: object, options?: CallOptions) {
  const send = () => post(url, data, options)
  return afterLostAnswer(await send(), async () => {
    const { ok, statusCode } = await send()
    return ok || statusCode === 404
  })
}

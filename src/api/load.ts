import type { AnswerTo } from './answers'
import { http, type CallOptions } from './http'

/** The service answered, but not with success. The message is its sentence for the user. */
export class RefusedError extends Error {
  constructor(
    readonly statusCode: number,
    sentence = '',
  ) {
    super(sentence)
  }
}

/**
 * What a page shows: the body of a successful answer. Everything else rejects, so that a list
 * offers to try again. Neither overlay nor toast, since nobody waits for it.
 */
export async function load<Path extends string>(
  url: Path,
  data?: object,
  options?: CallOptions,
): Promise<AnswerTo<'GET', Path>> {
  const answer = await http.get(url, { data, background: true, ...options })
  if (answer.statusCode !== 200) throw new RefusedError(answer.statusCode, answer.data.error)
  if (typeof answer.data !== 'object') throw new Error(`${url} answered with no record`)
  return answer.data
}

import { alternating } from './alternating'
import { ModelFailure, type LanguageModel, type Question, type WritingError } from './languageModel'
import { addressOf, headersOf, type Server } from './server'

export const askModel = (model: LanguageModel, question: Question, signal: AbortSignal) =>
  fetch(addressOf(model, 'chat/completions'), {
    method: 'POST',
    signal,
    headers: { 'content-type': 'application/json', ...headersOf(model) },
    body: JSON.stringify({
      model: model.name,
      stream: true,
      messages: [{ role: 'system', content: question.system }, ...alternating(question.messages)],
    }),
  })

/** A model as its server lists it. Each server has its own word for how much it holds. */
interface Listed {
  id: string
  max_model_len?: number
  context_length?: number
  context_window?: number
  meta?: { n_ctx?: number }
}

/** Some servers leave out the frame, and Ollama has null in it before it has any model. */
type ModelList = Listed[] | { data?: Listed[] | null }

const longestLookUp = 5000

/** The models of a server by name, with the tokens that they hold where it says so. */
export async function listModels(server: Server): Promise<Map<string, number | undefined>> {
  const signal = AbortSignal.timeout(longestLookUp)
  const answer = await fetch(addressOf(server, 'models'), { signal, headers: headersOf(server) })
  if (!answer.ok) {
    await answer.body?.cancel()
    throw new Error(`it answers ${answer.status}`)
  }
  const told = (await answer.json().catch(() => undefined)) as ModelList | undefined
  const listed = Array.isArray(told) ? told : told?.data
  if (listed === undefined) throw new Error('it answers no list of models')
  return new Map(
    listed?.map((one) => [
      one.id,
      one.max_model_len ?? one.context_length ?? one.context_window ?? one.meta?.n_ctx,
    ]),
  )
}

/** Some hosts refuse the question itself by their filter, with a status that says no more. */
export const failureOf = (status: number, told: string): ModelFailure =>
  new ModelFailure(/"code": ?"content_filter"/.test(told) ? 'content_filter' : kindOf(status))

/** The statuses for a wrong key, and for a model that isn’t there. */
const refusals = [401, 403, 404]

function kindOf(status: number): WritingError {
  if (status === 429) return 'rate_limit'
  if (status === 408 || status === 504) return 'timeout'
  return status >= 500 || refusals.includes(status) ? 'service_unavailable' : 'server_error'
}

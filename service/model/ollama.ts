import { capacityOf, nameIn } from './context'
import type { LanguageModel } from './languageModel'
import { learnedOf } from './learned'
import { patience } from './patience'
import { addressOf, headersOf } from './server'

interface Loaded {
  name: string
  /** Ollama tells it from 0.10 on. */
  context_length?: number
}

/** For the console. Servers other than Ollama refuse what is too long, if they don’t tell this. */
export const untold =
  'Its server doesn’t tell how much it holds. If that is an Ollama before 0.10, update it or set MODEL_CONTEXT, or the oldest part of long talks is lost.'

const isInCloud = (name: string) => /[:-]cloud$/.test(name)

const ask = (model: LanguageModel, call: 'chat' | 'ps', request: RequestInit) =>
  fetch(addressOf(model, 'models').replace(/(\/v1)?\/models$/, `/api/${call}`), {
    ...request,
    headers: headersOf(model),
  })

/** What Ollama has loaded, with the tokens that each holds. It may answer only when nothing loads. */
export async function listLoaded(model: LanguageModel, signal = new AbortController().signal) {
  const learned = learnedOf(model)
  if (!learned.models || learned.listsLoaded === false) return undefined
  const silence = AbortSignal.timeout(patience.nextPiece)
  const end = learned.listsLoaded ? signal : AbortSignal.any([signal, silence])
  const answer = await ask(model, 'ps', { signal: end }).catch((error) => {
    // Another server may never answer what it doesn’t know.
    if (error === silence.reason) learned.listsLoaded = false
    throw error
  })
  const told = (await answer.json().catch((error) => {
    if (!(error instanceof SyntaxError)) throw error
  })) as { models?: Loaded[] } | undefined
  // A proxy answers with 5xx while Ollama is still starting, which tells nothing of its lists.
  if (answer.status < 500) learned.listsLoaded = !!told?.models
  return told?.models && new Map(told.models.map((one) => [one.name, one.context_length]))
}

/**
 * Learns how much the model holds for the next question: Ollama drops the oldest part of what is too
 * long without a word. It tells only of what is loaded, and each loading may leave another size.
 */
export async function learnFromOllama(
  model: LanguageModel,
  named: LanguageModel,
  signal: AbortSignal,
) {
  if (!named.name || isInCloud(named.name)) return
  const learned = learnedOf(model)
  const sizeIn = (sizes: Map<string, number | undefined>) => sizes.get(nameIn(sizes, named) ?? '')
  let loaded = await listLoaded(model, signal)
  if (!loaded) return
  // Another program may have loaded the model with another size. A chat without messages loads it
  // with the size that our questions get.
  if (!sizeIn(loaded) || sizeIn(loaded) !== learned.listed) {
    const body = JSON.stringify({ model: named.name })
    await (await ask(model, 'chat', { method: 'POST', body, signal })).text()
    loaded = (await listLoaded(model, signal)) ?? loaded
  }
  // The model may be loaded under another name. The smallest size of all is safe then.
  const [least] = [...loaded.values()].sort((one, other) => one! - other!)
  learned.listed = sizeIn(loaded) ?? learned.listed ?? least
  if (!loaded.size || learned.listed) return
  learned.listsLoaded = false
  if (!capacityOf(model)) console.warn(`The characters’ replies come from ${named.name}. ${untold}`)
}

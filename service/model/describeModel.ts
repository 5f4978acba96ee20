/*
 * Checks the server's list, then the name, then the context, and puts the first trouble or the
 * result into one sentence. A failed lookup becomes a sentence, too, instead of an error.
 */
import { capacityOf, lookUpModels, nameIn } from './context'
import type { LanguageModel } from './languageModel'
import { listLoaded, untold } from './ollama'
import { addressOf, reasonOf } from './server'

/** Says in one line which model writes, or what is wrong and where. */
export async function describeModel(model: LanguageModel): Promise<string> {
  const address = addressOf(model, 'models')
  try {
    const models = await lookUpModels(model)
    const name = nameIn(models, model)
    if (!models.size)
      return `The language model’s server at ${address} lists no models. In Ollama, “ollama pull ${model.name ?? 'gemma3'}” brings one.`
    // Either the list lacks the configured name, or none is configured and the server has several.
    if (!name) {
      const wrong = model.name ? `has no model ${model.name}` : 'needs MODEL_NAME'
      return `The language model’s server at ${address} ${wrong}. There are: ${[...models.keys()].join(', ')}.`
    }
    // A failure here costs only the number of tokens, since the list has already come.
    const loaded = await listLoaded(model).catch(() => undefined)
    const context = capacityOf(model) ?? loaded?.get(name)
    const writer = `The characters’ replies come from ${name} at ${model.url}.`
    if (context) return `${writer} It holds ${context} tokens.`
    return loaded ? writer : `${writer} ${untold}`
  } catch (error) {
    return `The language model can’t be reached at ${address}: ${reasonOf(error)}.`
  }
}

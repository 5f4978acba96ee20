import { capacityOf, lookUpModels, nameIn } from './context'
import type { LanguageModel } from './languageModel'
import { addressOf, reasonOf } from './server'

/** Says in one line which model writes, or what is wrong and where. */
export async function describeModel(model: LanguageModel): Promise<string> {
  const address = addressOf(model, 'models')
  try {
    const models = await lookUpModels(model)
    const name = nameIn(models, model)
    if (!models.size)
      return `The language model’s server at ${address} lists no models. In Ollama, “ollama pull ${model.name ?? 'gemma3'}” brings one.`
    if (!name) {
      const wrong = model.name ? `has no model ${model.name}` : 'needs MODEL_NAME'
      return `The language model’s server at ${address} ${wrong}. There are: ${[...models.keys()].join(', ')}.`
    }
    const context = capacityOf(model)
    const size = context
      ? `It holds ${context} tokens`
      : 'Its server doesn’t tell how much it holds. If that is Ollama, set MODEL_CONTEXT, or the oldest part of long talks is lost'
    return `The characters’ replies come from ${name} at ${model.url}. ${size}.`
  } catch (error) {
    return `The language model can’t be reached at ${address}: ${reasonOf(error)}.`
  }
}

import { capacityOf, lookUpModels, nameIn } from './context'
import type { LanguageModel } from './languageModel'
import { addressOf } from './modelServer'

/** Says in one line which model writes, or what is wrong and where. */
export async function describeModel(model: LanguageModel): Promise<string> {
  const address = addressOf(model, 'models')
  try {
    const models = await lookUpModels(model)
    const name = nameIn(models, model)
    if (!name && models.size) {
      const wrong = model.name ? `has no model ${model.name}` : 'needs MODEL_NAME'
      return `The language model’s server at ${address} ${wrong}. There are: ${[...models.keys()].join(', ')}.`
    }
    const context = capacityOf(model)
    const size = context ? `It holds ${context} tokens` : 'MODEL_CONTEXT can say how much it holds'
    return `The characters’ replies come from ${name ?? 'the model'} at ${model.url}. ${size}.`
  } catch (error) {
    const { message, cause } = error as Error & { cause?: { code?: string } }
    const reason = cause?.code ?? message
    return `The language model can’t be reached at ${address}: ${reason}.`
  }
}

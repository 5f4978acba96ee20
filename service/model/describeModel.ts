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
    const holds = context ? `reads ${context} tokens` : 'reads as much as it says when it refuses'
    return `The characters’ replies come from ${name ?? 'the model'} at ${address}, which ${holds}.`
  } catch (error) {
    const { message, cause } = error as Error
    const reason = cause instanceof Error && cause.message ? cause.message : message
    return `The language model can’t be reached at ${address}: ${reason}.`
  }
}

import { namedModel } from './context'
import { configuredModel } from './languageModel'

/** Stands for a model that neither the settings nor its server name. */
const nameless = 'AI'

/** What people read of the chosen model, and what their choice is kept by. */
export async function chosenName(chosen?: string): Promise<string> {
  const model = configuredModel(chosen)
  return model?.name ?? (model && (await namedModel(model)).name) ?? nameless
}

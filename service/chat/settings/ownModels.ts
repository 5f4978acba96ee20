import type { LocaleCode } from '@/i18n'
import type { ModelGroup, ModelOption } from '@/chat/settings/models/model'
import { chosenName } from '../../model/chosenName'
import { yourOwn } from '../../content/models'
import { wordsIn } from '../../frame/words'
import { capacityOf, namedModel } from '../../model/context'
import { configuredModels, type LanguageModel } from '../../model/languageModel'
import { contextOf } from './contextLevel'

/** The models of whoever runs the service, which nobody has measured. */
export const ownModels = async (language: LocaleCode, costScore: number): Promise<ModelGroup[]> => [
  {
    group: wordsIn(language, yourOwn),
    families: await Promise.all(configuredModels().map((model) => familyOf(model, costScore))),
  },
]

async function familyOf(model: LanguageModel, costScore: number): Promise<ModelOption> {
  // The model’s server may tell how much it holds.
  await namedModel(model)
  const name = await chosenName(model.name)
  return {
    family: name,
    isCacheStable: true,
    contextBudgetOptions: contextsOf(capacityOf(model)),
    variants: [{ value: name, name, costScore, noLimitCovered: true }],
  }
}

/** Tokens of talk for each level of the context, beside what else a model is told. */
const tokensOfLevel = 8 * 1024
const mostLevels = 5

/** The contexts that a model offers. The largest one reads all that fits. */
function contextsOf(holds = mostLevels * tokensOfLevel) {
  const levels = Math.min(mostLevels, Math.ceil(holds / tokensOfLevel))
  return Array.from({ length: levels }, (_, index) => {
    const value = index + 1
    const tokens = value === levels ? holds : value * tokensOfLevel
    return { value, tokens, text: `${Math.round(tokens / (tokens % 1024 ? 1000 : 1024))}K` }
  })
}

/** The chosen context. Settings may name a larger one than the model has, such as those of another one. */
export const ownContext = (settings: { context?: number } | undefined, holds?: number) =>
  contextsOf(holds).findLast(({ value }) => value <= contextOf(settings))!

import type { LocaleCode } from '@/i18n'
import { LARGEST_CONTEXT } from '@/chat/settings/models/contextBudget'
import type { ContextBudgetInput, ModelGroup, ModelOption } from '@/chat/settings/models/model'
import { chosenName } from '../../model/chosenName'
import { yourOwn } from '../../content/models'
import { wordsIn } from '../../frame/words'
import { capacityOf, namedModel } from '../../model/context'
import { configuredModels, type LanguageModel } from '../../model/languageModel'

/** The models of whoever runs the service. Nobody has measured them, and nobody is paid for them. */
export const ownModels = async (language: LocaleCode): Promise<ModelGroup[]> => [
  {
    group: wordsIn(language, yourOwn),
    families: await Promise.all(configuredModels().map(familyOf)),
  },
]

async function familyOf(model: LanguageModel): Promise<ModelOption> {
  // Its server may tell how much it holds.
  await namedModel(model)
  const name = await chosenName(model.name)
  return {
    family: name,
    isSupportMax: true,
    contextBudgetOptions: contextsOf(capacityOf(model)),
    variants: [{ value: name, name, costScore: 0, maxScore: 0, isSupportMax: true }],
  }
}

/** What the messages of one level take, more or less. */
const tokensOfLevel = 8 * 1024
const mostLevels = 5

/** What the model can hold. The largest of several reads all that fits. */
export function contextsOf(holds = mostLevels * tokensOfLevel): ContextBudgetInput[] {
  const levels = Math.min(mostLevels, Math.ceil(holds / tokensOfLevel))
  return Array.from({ length: levels }, (_, index) => {
    const level = index + 1
    const tokens = Math.min(holds, level * tokensOfLevel)
    const value = level > 1 && level === levels ? LARGEST_CONTEXT : level
    return { value, tokens, text: `${Math.round(tokens / (tokens % 1024 ? 1000 : 1024))}K` }
  })
}

import { userDefines } from '../settings/userDefine'
import { capacityOf } from '../../model/context'
import { configuredModel, configuredModels, type LanguageModel } from '../../model/languageModel'
import type { Store } from '../../store/store'
import { contextOf } from '../settings/contextLevel'

const tokensPerLevel = 5000
const mostLevels = 5
/** What mods may take of all that a model holds. The rest is for the talk and its answer. */
const partOfModel = 1 / 3

/** Where nobody tells what the model holds, the chosen length of context has to do. */
const roomOf = (model: LanguageModel | undefined, level: number) =>
  capacityOf(model) ?? tokensPerLevel * Math.min(level, mostLevels)

/**
 * How many tokens a role reads in all, whether no other choice has more, and how many of them mods may
 * take.
 */
export function contextBudget(store: Store, accountId: string, roleId: string) {
  const settings = store.get(userDefines, `${accountId} ${roleId}`)
  const model = configuredModel(settings?.selectModel)
  const all = roomOf(model, contextOf(settings))
  const isLargest = [model, ...configuredModels()].every((one) => roomOf(one, mostLevels) <= all)
  return { all, isLargest, mods: capacityOf(model) ? all * partOfModel : all }
}

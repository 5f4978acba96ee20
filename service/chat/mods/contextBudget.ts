import { userDefines } from '../settings/userDefine'
import { capacityOf } from '../../model/context'
import { configuredModel } from '../../model/languageModel'
import type { Store } from '../../store/store'
import { contextOf } from '../settings/contextLevel'

const tokensPerLevel = 5000
/** The rest of what a model holds is for the talk and its answer. */
const partOfModel = 1 / 3

/**
 * How many tokens a role reads in all, and how many of them mods may take. Where nobody tells, the
 * chosen length of context has to do for both.
 */
export function contextBudget(store: Store, accountId: string, roleId: string) {
  const settings = store.get(userDefines, `${accountId} ${roleId}`)
  const held = capacityOf(configuredModel(settings?.selectModel))
  const usual = tokensPerLevel * Math.min(contextOf(settings), 5)
  return held ? { all: held, mods: held * partOfModel } : { all: usual, mods: usual }
}

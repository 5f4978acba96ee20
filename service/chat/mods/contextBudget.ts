import { userDefines } from '../settings/userDefine'
import { capacityOf } from '../../model/context'
import { configuredModel } from '../../model/languageModel'
import type { Store } from '../../store/store'
import { contextOf } from '../settings/contextLevel'

const tokensPerLevel = 5000
/** The rest of what a model holds is for the talk and its answer. */
const partOfModel = 1 / 3

/** What a role can be told before the conversation, by the length of context that the user chose. */
export function contextBudget(store: Store, accountId: string, roleId: string): number {
  const settings = store.get(userDefines, `${accountId} ${roleId}`)
  const chosen = tokensPerLevel * Math.min(contextOf(settings), 5)
  const held = capacityOf(configuredModel(settings?.selectModel))
  return held ? Math.min(chosen, Math.floor(held * partOfModel)) : chosen
}

import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import { contextOf } from '../settings/contextLevel'

const tokensPerLevel = 5000

/** What a role can be told before the conversation, by the length of context that the user chose. */
export function contextBudget(store: Store, accountId: string, roleId: string): number {
  const context = contextOf(store.get(userDefines, `${accountId} ${roleId}`))
  return tokensPerLevel * Math.min(context, 5)
}

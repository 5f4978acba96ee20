import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'

const tokensPerLevel = 5000

/** What a role can be told before the conversation, by the length of context that the user chose. */
export function contextBudget(store: Store, accountId: string, roleId: string): number {
  const { context = 1 } = store.get(userDefines, `${accountId} ${roleId}`) ?? {}
  return tokensPerLevel * Math.min(Math.max(context, 1), 5)
}

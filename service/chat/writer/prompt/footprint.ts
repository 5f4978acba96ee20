/*
 * Works out what share of a model's context a role takes up before a word is said. It builds a
 * task with no messages, lets promptOf turn it into sections, and estimates the tokens of what the
 * model is told. The sizes of the active mods are added, and the sum is set against the budget. A
 * role that talkingRole doesn't yield has no footprint.
 */
import { estimatePromptTokens } from '@/chat/session/breakdown/estimate'
import type { ContextFootprint } from '@/mods'
import type { LocaleCode } from '@/i18n'
import { chosenNameOf, type Account } from '../../../frame/account'
import { talkingRole } from '../../../roles/access'
import type { Store } from '../../../store/store'
import { userDefines } from '../../settings/userDefine'
import { sizeOfMod } from '../../mods/partsOfMod'
import { contextBudget } from '../../mods/contextBudget'
import { activeMods } from '../../mods/activeMods'
import { promptOf } from './prompt'

/** Percent from which the app warns. */
const waterline = 50

/** How much of the context is taken before anything is said. */
export function footprintOf(
  store: Store,
  account: Account,
  roleId: string,
  language: LocaleCode,
): ContextFootprint | undefined {
  const { accountId } = account
  const userName = chosenNameOf(account)
  const role = talkingRole({ store, account }, roleId)
  if (!role) return undefined
  const settings = store.get(userDefines, `${accountId} ${roleId}`)
  // No mods go into this task: their tokens are added below, and would count twice here.
  const task = { role, language, userName, settings, messages: [], variation: '', multiPass: false }
  const card = promptOf(task).told.map(({ text }) => text)
  const cardTokens = estimatePromptTokens(card.join('\n'))
  const modTokens = activeMods(store, accountId, roleId, language).reduce(
    (sum, mod) => sum + sizeOfMod(mod).estimatedTokens,
    0,
  )
  const { all: budgetTokens, isLargest } = contextBudget(store, accountId, roleId)
  // Rounding comes before the comparison with the waterline: 4056 of 8192 tokens are 49.51
  // percent, which becomes 50 and warns.
  const usedPercent = Math.round(((cardTokens + modTokens) / budgetTokens) * 100)
  return {
    usedPercent,
    overWaterline: usedPercent >= waterline,
    isLargest,
    budgetTokens,
    cardTokens,
    modTokens,
  }
}

/*
 * Lets an author read and change the terms of a mod. Both endpoints answer through settingsOf,
 * which checks ownership and includes changes that still wait for release. The write itself is
 * left to changeSettings.
 */
import type { MarketplaceSettings } from '@/mods/client/authorMods'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { line, listOf, oneOf, record, text } from '../../frame/fields'
import { changeSettings } from './save'
import { asSaved, ownMod } from './ownMod'

const path = '/ai/mod/author/marketplace'

/** Who may build on a mod, and what it costs, as its author left it. */
function settingsOf(call: Asker<Account>, modId: string): MarketplaceSettings {
  const { isOpen, tags = [], plans = [] } = asSaved(ownMod(call, modId))
  // The commerce mode is worked out from the plans: a single enabled one makes it points, and with
  // none, or only disabled ones, it is free.
  const isSold = plans.some(({ enabled }) => enabled)
  return {
    collaborationMode: isOpen ? 'open' : 'closed',
    commerceMode: isSold ? 'points' : 'free',
    tags,
    plans,
  }
}

const settings = {
  modId: text,
  collaborationMode: oneOf(['open', 'closed']),
  commerceMode: oneOf(['free', 'points']),
  tags: listOf(line),
  plans: listOf(record),
}

export const marketplaceEndpoints = [
  endpoint(
    'GET',
    path,
    { account: 'required', fields: { modId: text }, code: 0 },
    ({ fields: { modId }, ...call }) => settingsOf(call, modId),
  ),
  endpoint(
    'PUT',
    path,
    { account: 'required', fields: settings, code: 0 },
    ({ fields: { modId, ...sent }, ...call }) => {
      // The settings are read anew afterwards, so the answer shows what was stored and not what
      // was sent.
      changeSettings(call, modId, sent)
      return settingsOf(call, modId)
    },
  ),
]

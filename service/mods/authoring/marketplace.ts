import type { MarketplaceSettings } from '@/mods/client/authorMods'
import { endpoint } from '../../frame/endpoint'
import { text } from '../../frame/fields'
import { asSaved, ownMod } from './saved'

/** Who may build on a mod, and what it costs, as its author left it. */
export const marketplace = endpoint(
  'GET',
  '/ai/mod/author/marketplace',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }): MarketplaceSettings => {
    const { isOpen, tags = [], plans = [] } = asSaved(ownMod(call, modId))
    const isSold = plans.some(({ enabled }) => enabled)
    return {
      collaborationMode: isOpen ? 'open' : 'closed',
      commerceMode: isSold ? 'points' : 'free',
      tags,
      plans,
    }
  },
)

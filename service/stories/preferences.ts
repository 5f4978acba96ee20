/*
 * Keeps what an account has set for a single story, as values under free keys, and serves them
 * through one endpoint to read and one to write. The key 'model' is special: it decides which
 * model writes the turns and what a turn costs.
 */
import { firstStoryModel } from '@/stories/premise'
import { hasModels } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { text } from '../frame/fields'
import { isGone, priceOfStoryTurn } from '../chat/settings/models'
import { chosenName } from '../model/chosenName'
import { configuredModels } from '../model/languageModel'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

/** What an account has chosen for one story. */
interface Preference {
  accountId: string
  premiseId: string
  key: string
  value: string
}

/**
 * One value per account, story and key: setting a key again replaces the former value.
 */
const idOf = ({ accountId, premiseId, key }: Omit<Preference, 'value'>) =>
  `${accountId}/${premiseId}/${key}`

const preferences = defineKind<Preference>({
  name: 'storyPreference',
  id: idOf,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/**
 * The model that writes and is paid for: the one that the app names, or what was chosen. The app may
 * not know that yet.
 */
export function modelFor(store: Store, accountId: string, premiseId: string, named = ''): string {
  // When the server has models of its own, a named one counts only if it is configured. Otherwise
  // any name is accepted.
  const isThere = !hasModels() || configuredModels().some(({ name }) => name === named)
  const chosen = store.get(preferences, idOf({ accountId, premiseId, key: 'model' }))
  // An empty name falls through even when isThere is true: first comes the named model, then the
  // stored choice, then the default.
  return (isThere && named) || chosen?.value || firstStoryModel
}

/** What the reader pays for each turn. Guests can't play. */
export function turnPriceFor({ store, account }: Asker, premiseId: string): number | undefined {
  if (!account) return undefined
  // No model is named here, so the price follows the stored choice or the default.
  return priceOfStoryTurn(account, modelFor(store, account.accountId, premiseId))
}

const fields = { premiseId: text, key: text }

export const preferenceEndpoints = [
  endpoint(
    'GET',
    '/story/pref/get',
    { account: 'required', code: 0, fields },
    async ({ fields, store, account: { accountId } }) => {
      // A key that was never set reads as ''.
      const value = store.get(preferences, idOf({ accountId, ...fields }))?.value ?? ''
      // With own models, chosenName settles what the app is told. Without them, a stored model
      // that is gone is shown as the default.
      const isOwn = fields.key === 'model' && hasModels()
      if (isOwn) return { value: await chosenName(value) }
      return { value: fields.key === 'model' && isGone(value) ? firstStoryModel : value }
    },
  ),

  endpoint(
    'POST',
    '/story/pref/set',
    { account: 'evenBanned', code: 0, fields: { ...fields, value: text } },
    ({ fields, store, account: { accountId } }) =>
      void store.put(preferences, { accountId, ...fields }),
  ),
]

import { endpoint } from '../frame/endpoint'
import { text } from '../frame/fields'
import { defineKind } from '../store/kind'

/** What an account has chosen for one story. */
interface Preference {
  accountId: string
  premiseId: string
  key: string
  value: string
}

const idOf = ({ accountId, premiseId, key }: Omit<Preference, 'value'>) =>
  `${accountId}/${premiseId}/${key}`

const preferences = defineKind<Preference>({
  name: 'storyPreference',
  id: idOf,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

const fields = { premiseId: text, key: text }

export const preferenceEndpoints = [
  endpoint(
    'GET',
    '/story/pref/get',
    { account: 'required', code: 0, fields },
    ({ fields, store, account: { accountId } }) => ({
      value: store.get(preferences, idOf({ accountId, ...fields }))?.value ?? '',
    }),
  ),

  endpoint(
    'POST',
    '/story/pref/set',
    { account: 'evenBanned', code: 0, fields: { ...fields, value: text } },
    ({ fields, store, account: { accountId } }) =>
      void store.put(preferences, { accountId, ...fields }),
  ),
]

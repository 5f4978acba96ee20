import { longestName } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { isRecord, optional, text, type Field } from '../frame/fields'
import { shortened } from '../frame/words'
import type { Store } from '../store/store'
import { readIdentity, type Provider } from './identity'
import { arrivalFields, signIn, type Arrival } from './signIn'

/** Phones send the parts of a name, or the whole. */
const personName: Field<string> = (value) =>
  isRecord(value)
    ? [value.givenName, value.familyName]
        .filter((part) => typeof part === 'string')
        .join(' ')
        .trim()
    : text(value)

export const appleLogin = endpoint(
  'POST',
  '/ai/character/appleLogin',
  { fields: { identityToken: text, fullName: optional(personName), ...arrivalFields } },
  ({ fields, store }) =>
    signInBy('apple', store, fields.identityToken, { name: fields.fullName }, fields),
)

const googleFields = { idToken: text, name: optional(text), photoUrl: optional(text) }

export const googleLogin = endpoint(
  'POST',
  '/ai/character/googleLogin',
  { fields: { ...googleFields, ...arrivalFields } },
  ({ fields, store }) => signInBy('google', store, fields.idToken, fields, fields),
)

const campaignFields = {
  gclid: optional(text),
  gbraid: optional(text),
  wbraid: optional(text),
  utmSource: optional(text),
  utmMedium: optional(text),
  utmCampaign: optional(text),
  utmContent: optional(text),
}

/** The web build sends all in the query, with the attribution laid flat. */
export const googleWebLogin = endpoint(
  'GET',
  '/ai/character/googleLogin',
  {
    fields: {
      idToken: text,
      name: optional(text),
      inviteCode: optional(text),
      conversationIds: optional(text),
      ...campaignFields,
    },
  },
  ({ fields: { idToken, name, inviteCode, conversationIds, ...attribution }, store }) =>
    signInBy('google', store, idToken, { name }, { inviteCode, attribution, conversationIds }),
)

async function signInBy(
  provider: Provider,
  store: Store,
  token: string,
  { name = '', photoUrl = '' }: { name?: string; photoUrl?: string },
  arrival: Arrival,
) {
  const { sub, email } = await readIdentity(store, provider, token)
  const credentials = [`${provider}:${sub}`, ...(email ? [`email:${email}`] : [])]
  // Nobody is kept out by a long name.
  const profile = { email: email ?? '', nickName: shortened(name, longestName), avatar: photoUrl }
  return signIn(store, credentials, profile, arrival)
}

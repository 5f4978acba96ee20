import { createRemoteJWKSet, generateKeyPair, jwtVerify, SignJWT, type JWTVerifyGetKey } from 'jose'
import { readSettings } from '../../build/settings'
import { fail } from '../frame/failure'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { refusedIdentity } from './texts'

export const providers = ['apple', 'google'] as const
export type Provider = (typeof providers)[number]

interface ProviderRules {
  issuer: string
  /** The client id that the provider gave this app. */
  audience: string
  /** Where the provider's keys are. Without it the test issuer's tokens are trusted instead. */
  keys?: string
}

const localClient = 'velmora.local'
const rules: Record<Provider, ProviderRules> = {
  apple: {
    issuer: 'https://appleid.apple.com',
    audience: process.env.APPLE_CLIENT_ID || localClient,
    keys: process.env.APPLE_KEYS_URL,
  },
  google: {
    issuer: 'https://accounts.google.com',
    audience: readSettings().APP_GOOGLE_CLIENT_ID || localClient,
    keys: process.env.GOOGLE_KEYS_URL,
  },
}

const testIssuer = memory(() => generateKeyPair('ES256'))

export interface Identity {
  sub: string
  /** Present only when the provider has verified it. */
  email?: string
}

/** Who the provider's token names. Nothing else that the device sends proves anything. */
export async function readIdentity(
  store: Store,
  provider: Provider,
  token: string,
): Promise<Identity> {
  const { issuer, audience } = rules[provider]
  const checks = {
    issuer,
    audience,
    algorithms: ['RS256', 'ES256'],
    requiredClaims: ['exp', 'sub'],
  }
  try {
    const { payload } = await jwtVerify(token, trustedKeys(store, provider), checks)
    const isVerified = String(payload.email_verified) === 'true'
    const email = isVerified && typeof payload.email === 'string' ? payload.email : undefined
    return { sub: String(payload.sub), email: email?.toLowerCase() }
  } catch {
    return fail(400, refusedIdentity)
  }
}

function trustedKeys(store: Store, provider: Provider): JWTVerifyGetKey {
  const { keys } = rules[provider]
  return keys ? createRemoteJWKSet(new URL(keys)) : async () => (await testIssuer(store)).publicKey
}

/** A token as the provider would sign it, for tests. */
export async function signIdentity(
  store: Store,
  provider: Provider,
  claims: { sub: string; email?: string; email_verified: boolean },
  expiresIn: number,
): Promise<string> {
  const { issuer, audience } = rules[provider]
  const now = Math.floor(Date.now() / 1000)
  return new SignJWT(claims)
    .setProtectedHeader({ alg: 'ES256' })
    .setIssuer(issuer)
    .setAudience(audience)
    .setIssuedAt(now)
    .setExpirationTime(now + expiresIn)
    .sign((await testIssuer(store)).privateKey)
}

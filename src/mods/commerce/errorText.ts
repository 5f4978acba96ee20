import { hasText, t, tc, type TextKey } from '@/i18n'
import { asFinite, asText, recordOf } from '../client/values'
import { failureText } from '../client/failureText'

const prefixes = ['mod_commerce_', 'mod_author_save_', 'mod_']

/** Why the mods service refused, without what its codes begin with. */
export function modErrorReason(error: unknown): string {
  const { code, data } = recordOf(error)
  const details = recordOf(data)
  const reason = asText(code || details.code || details.errorCode).trim()
  const prefix = prefixes.find((one) => reason.startsWith(one) && reason.length > one.length) ?? ''
  return reason.slice(prefix.length)
}

/** Seconds until the next try; 0 when the service doesn't say. */
export function modRetryAfterSeconds(error: unknown): number {
  const { retryAfterSeconds, data } = recordOf(error)
  const seconds = asFinite(retryAfterSeconds ?? recordOf(data).retryAfterSeconds) ?? 0
  return Math.max(0, Math.ceil(seconds))
}

export const modWaitText = (seconds: number): string =>
  seconds < 60
    ? tc('mod.marketplaceV2.waitSeconds', seconds)
    : tc('mod.marketplaceV2.waitMinutes', Math.ceil(seconds / 60))

/** The service's reason in the user's words, or the fallback where there are none. */
export function modErrorText(error: unknown, fallback: TextKey): string {
  const reason = modErrorReason(error)
  const key = `mod.error.${reason}`
  if (!reason || !hasText(key)) return failureText(error, fallback)
  const seconds = modRetryAfterSeconds(error)
  const wait = seconds ? modWaitText(seconds) : t('mod.marketplaceV2.waitShortly')
  return t(key, { wait })
}

export function modIsServerFault(error: unknown): boolean {
  const { statusCode, status } = recordOf(error)
  return Number(statusCode ?? status) >= 500 || modErrorReason(error) === 'service_unavailable'
}

import { isRefused } from '@/api/afterLostAnswer'
import { reasonOr } from '@/api/post'
import { t, type TextKey } from '@/i18n'
import { ModRequestError } from './modRequest'

/** Why the service refused something, or what the screen has to say of any other failure. */
export const failureText = (error: unknown, own: TextKey): string =>
  error instanceof ModRequestError && isRefused(error)
    ? reasonOr(t(own), { error: error.message })
    : t(own)

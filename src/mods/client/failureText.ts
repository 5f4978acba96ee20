import type { TextKey } from '@/i18n'
import { recordOf } from './values'

/** Why something failed: a ban, or what the screen has to say of any other failure. */
export const failureKey = (error: unknown, own: TextKey): TextKey =>
  recordOf(error).code === 'account_banned' ? 'chat.accountBanned' : own

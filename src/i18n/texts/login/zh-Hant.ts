/*
 * Traditional Chinese wording for four sign-in texts; Partial lets the other keys be absent.
 */
import type en from './en'

export default {
  'login.privacyTitle': '隱私權政策',
  'login.agreementConfirmContent': '你是否同意服務條款與隱私權政策？',
  'mine.privacy': '隱私權政策',
  'login.sendSuccess': '驗證碼已寄出',
} satisfies Partial<Record<keyof typeof en, string>>

import type en from './en'

export default {
  'login.privacyTitle': '隱私權政策',
  'login.agreementConfirmContent': '你是否同意服務條款與隱私權政策？',
  'pwa.welcome_message': '歡迎來到 Velmora！現在可以像原生 App 一樣使用了。',
  'mine.privacy': '隱私權政策',
  'login.sendSuccess': '驗證碼已寄出',
} satisfies Partial<Record<keyof typeof en, string>>

import type en from './en'

export default {
  'shareCode.errUnknownType': '需要更新 App 才能使用這個分享碼。',
} satisfies Partial<Record<keyof typeof en, string>>

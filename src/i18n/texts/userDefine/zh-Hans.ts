/*
 * Simplified Chinese labels for the user's chat settings and the notice shown before they are
 * loaded.
 */
import type en from './en'

/**
 * The sandbox scale has four levels, from 轻度 through 标准 and 沉浸 to 深度, while the length and moral
 * scales have three with 中 in the middle.
 */
export default {
  'userDefine.normalModel': '普通模型',
  'userDefine.claude3': 'Kiro Claude Sonnet 4.5',
  'userDefine.velmoraFree': 'VelmoraFree',
  'userDefine.notLoaded': '设置还没有加载好，请稍后再试。',
  'userDefine.male': '男',
  'userDefine.female': '女',
  'userDefine.other': '其他',
  'userDefine.chatStyle': '聊天风格',
  'userDefine.immersiveStyle': '沉浸风格',
  'userDefine.replyShort': '短',
  'userDefine.replyMedium': '中',
  'userDefine.replyLong': '长',
  'userDefine.moralLow': '低',
  'userDefine.moralMedium': '中',
  'userDefine.moralHigh': '高',
  'userDefine.sandboxLight': '轻度',
  'userDefine.sandboxStandard': '标准',
  'userDefine.sandboxImmersive': '沉浸',
  'userDefine.sandboxDeep': '深度',
} satisfies Record<keyof typeof en, string>

/*
 * Japanese labels for the user's chat settings, with model names partly left as they are in
 * English.
 */
import type en from './en'

/**
 * ふつう is the middle level both for the length of replies and for the moral scale. They are
 * separate keys, so one can be reworded alone.
 */
export default {
  'userDefine.normalModel': '標準モデル',
  'userDefine.claude3': 'Kiro Claude Sonnet 4.5',
  'userDefine.velmoraFree': 'VelmoraFree',
  'userDefine.notLoaded': '設定がまだ読み込まれていません。少し待ってからお試しください。',
  'userDefine.male': '男性',
  'userDefine.female': '女性',
  'userDefine.other': 'その他',
  'userDefine.chatStyle': 'チャット風',
  'userDefine.immersiveStyle': '没入型',
  'userDefine.replyShort': '短め',
  'userDefine.replyMedium': 'ふつう',
  'userDefine.replyLong': '長め',
  'userDefine.moralLow': '低い',
  'userDefine.moralMedium': 'ふつう',
  'userDefine.moralHigh': '高い',
  'userDefine.sandboxLight': 'ライト',
  'userDefine.sandboxStandard': '標準',
  'userDefine.sandboxImmersive': '没入',
  'userDefine.sandboxDeep': 'ディープ',
} satisfies Record<keyof typeof en, string>

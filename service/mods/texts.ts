import type { Text } from '../frame/language'

export const noMod: Text = {
  en: 'This module doesn’t exist any more.',
  'zh-Hans': '这个模组已不存在。',
  'zh-Hant': '這個模組已不存在。',
  ja: 'このMODは見つかりません。',
  ko: '찾을 수 없는 MOD예요.',
}

export const notYours: Text = {
  en: 'You don’t have this module at present.',
  'zh-Hans': '你目前没有这个模组的使用权。',
  'zh-Hant': '你目前沒有這個模組的使用權。',
  ja: 'このMODは現在利用できません。',
  ko: '지금은 이 MOD를 쓸 수 없어요.',
}

export const wrongValues: Text = {
  en: 'Some of these settings aren’t possible.',
  'zh-Hans': '有些设置无效。',
  'zh-Hant': '有些設定無效。',
  ja: '使えない設定があります。',
  ko: '쓸 수 없는 설정이 있어요.',
}

export const changedMeanwhile: Text = {
  en: 'This module has changed meanwhile.',
  'zh-Hans': '这个模组刚刚有变动。',
  'zh-Hant': '這個模組剛剛有變動。',
  ja: 'このMODは変更されました。',
  ko: '그사이에 MOD가 바뀌었어요.',
}

export const tooManyRoles: Text = {
  en: 'Too many characters use this module to update them all at once.',
  'zh-Hans': '使用这个模组的角色太多，无法一次全部更新。',
  'zh-Hant': '使用這個模組的角色太多，無法一次全部更新。',
  ja: 'このMODを使うキャラクターが多く、まとめて更新できません。',
  ko: '이 MOD를 쓰는 캐릭터가 너무 많아 한꺼번에 업데이트할 수 없어요.',
}

export const closedMod: Text = {
  en: 'Its author keeps this module closed, so it can’t be built on.',
  'zh-Hans': '作者没有开放这个模组，无法在此基础上创作。',
  'zh-Hant': '作者沒有開放這個模組，無法在此基礎上創作。',
  ja: 'このMODは公開されていないため、もとにして作ることはできません。',
  ko: '작성자가 공개하지 않은 MOD라 이어서 만들 수 없어요.',
}

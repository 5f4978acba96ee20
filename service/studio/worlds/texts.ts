/*
 * Holds the refusals that the world endpoints send, worded in each language.
 */
import type { Text } from '../../frame/language'

export const noWorld: Text = {
  en: 'This world no longer exists.',
  'zh-Hans': '该世界已不存在。',
  'zh-Hant': '該世界已不存在。',
  ja: 'このワールドはもう存在しません。',
  ko: '찾을 수 없는 세계관이에요.',
}

/**
 * The number is written out in each wording, so it has to change together with mostRoles in
 * index.ts.
 */
export const fullWorld: Text = {
  en: 'A world holds up to 200 characters.',
  'zh-Hans': '一个世界最多容纳 200 个角色。',
  'zh-Hant': '一個世界最多容納 200 個角色。',
  ja: 'ワールドに追加できるキャラクターは200人までです。',
  ko: '세계관 하나에 캐릭터를 200명까지 넣을 수 있어요.',
}

export const notYourWorld: Text = {
  en: 'Only its author can change this world.',
  'zh-Hans': '只有作者可以修改这个世界。',
  'zh-Hant': '只有作者可以修改這個世界。',
  ja: 'このワールドを変更できるのは作者だけです。',
  ko: '이 세계관은 작가만 바꿀 수 있어요.',
}

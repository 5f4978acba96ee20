/*
 * Holds the sentences that users read when a request about mods is refused, each in the same five
 * languages. Endpoints hand a constant to fail together with a status, and often an errorCode that
 * tells apart cases sharing one sentence. The sentences have no placeholders, so details such as
 * the wrong parameters travel beside them in the answer.
 */
import type { Text } from '../frame/language'

/**
 * The params endpoint answers this with 404 when the asker has no entry for the mod on that role.
 */
export const noMod: Text = {
  en: 'This module doesn’t exist any more.',
  'zh-Hans': '这个模组已不存在。',
  'zh-Hant': '這個模組已不存在。',
  ja: 'このMODは見つかりません。',
  ko: '찾을 수 없는 MOD예요.',
}

/**
 * An update is refused with this when the right to the mod is absent, paused or ended. The
 * endpoints that bind world books use another constant of the same name, from the texts of the
 * world books.
 */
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

/**
 * Serves two conflicts, both 409: settings sent for another version than the installed one, and an
 * update whose preview no longer fits. The errorCode tells which.
 */
export const changedMeanwhile: Text = {
  en: 'This module has changed meanwhile.',
  'zh-Hans': '这个模组刚刚有变动。',
  'zh-Hant': '這個模組剛剛有變動。',
  ja: 'このMODは変更されました。',
  ko: '그사이에 MOD가 바뀌었어요.',
}

/**
 * Only roles whose version differs from the newest count here, so an account with more than 50
 * roles on the mod may still update.
 */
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
  ko: '작가가 공개하지 않은 MOD라 이어서 만들 수 없어요.',
}

export const oldEditor: Text = {
  en: 'This editor is out of date. Update Velmora and save again.',
  'zh-Hans': '编辑器版本过旧，请更新 Velmora 后再保存。',
  'zh-Hant': '編輯器版本過舊，請更新 Velmora 後再儲存。',
  ja: 'エディターが古いため保存できません。Velmoraを更新してください。',
  ko: '편집기가 오래됐어요. Velmora를 업데이트한 뒤 다시 저장해 주세요.',
}

export const notNow: Text = {
  en: 'This module can’t be changed in its current state.',
  'zh-Hans': '当前状态下无法修改这个模组。',
  'zh-Hant': '目前狀態下無法修改這個模組。',
  ja: '現在の状態ではこのMODを変更できません。',
  ko: '지금 상태에서는 이 MOD를 바꿀 수 없어요.',
}

export const staysOpen: Text = {
  en: 'What was built in the open stays open and free.',
  'zh-Hans': '开放共创的模组必须继续保持开放和免费。',
  'zh-Hant': '開放共創的模組必須繼續保持開放和免費。',
  ja: '共同制作で公開したMODは、公開・無料のままになります。',
  ko: '공동 창작으로 만든 MOD는 계속 공개·무료여야 해요.',
}

export const manyHolders: Text = {
  en: 'Too many people have bought time with this module to make it free at once.',
  'zh-Hans': '仍有大量用户持有限时使用权，无法一次改为免费。',
  'zh-Hant': '仍有大量使用者持有限時使用權，無法一次改為免費。',
  ja: '期間制で購入した人が多く、一度に無料へ切り替えられません。',
  ko: '기간제로 산 사람이 많아 한 번에 무료로 바꿀 수 없어요.',
}

export const nothingNew: Text = {
  en: 'The marketplace already has the latest version.',
  'zh-Hans': '市场上已经是最新版本。',
  'zh-Hant': '市場上已經是最新版本。',
  ja: 'マーケットにはすでに最新版があります。',
  ko: '마켓에 이미 최신 버전이 있어요.',
}

export const modRefused: Text = {
  en: 'The description promises what the rules don’t do. Please describe what players will really see.',
  'zh-Hans': '简介与实际玩法不符，请如实描述玩家会看到的内容。',
  'zh-Hant': '簡介與實際玩法不符，請如實描述玩家會看到的內容。',
  ja: '説明とルールの内容が合っていません。実際に起きることを書いてください。',
  ko: '설명과 규칙이 맞지 않아요. 플레이어가 실제로 보게 될 내용을 적어 주세요.',
}

export const noPackage: Text = {
  en: 'This file holds no module that can be imported.',
  'zh-Hans': '这个文件里没有可以导入的模组。',
  'zh-Hant': '這個檔案裡沒有可以匯入的模組。',
  ja: 'このファイルに、読み込めるMODはありません。',
  ko: '이 파일에는 가져올 수 있는 MOD가 없어요.',
}

export const privateBook: Text = {
  en: 'An open module can only use a public world book.',
  'zh-Hans': '开放共创的模组只能使用公开的世界书。',
  'zh-Hant': '開放共創的模組只能使用公開的世界書。',
  ja: '共同制作のMODで使えるのは、公開のワールドブックだけです。',
  ko: '공동 창작 MOD에는 공개 월드북만 쓸 수 있어요.',
}

/**
 * The numbers are written into all five sentences, each with its own way of grouping digits, so a
 * changed limit has to be edited in every one.
 */
export const longRules: Text = {
  en: 'The merged rules are too long: 12,000 characters for the main rules, 4,000 for the others together.',
  'zh-Hans': '合并后的规则太长：核心玩法规则最多 12000 字，其余规则合计最多 4000 字。',
  'zh-Hant': '合併後的規則太長：核心玩法規則最多 12000 字，其餘規則合計最多 4000 字。',
  ja: '合わせたルールが長すぎます。基本ルールは12,000文字、ほかは合計4,000文字までです。',
  ko: '합친 규칙이 너무 길어요. 핵심 규칙은 12,000자, 나머지는 합쳐서 4,000자까지예요.',
}

/*
 * Holds the sentences that authors read when a character is not published as they asked, or only
 * with a limit, each in five languages. The automatic verdict picks one by the author's language.
 */
import type { Text } from '../frame/language'

/**
 * Used twice for one rejection: as the error of the answer and as the note inside the stored
 * reviewReason.
 */
export const notPassed: Text = {
  en: 'The introduction did not pass the review. Change it and submit the character again.',
  'zh-Hans': '角色介绍未通过审核，请修改后重新提交。',
  'zh-Hant': '角色介紹未通過審核，請修改後重新提交。',
  ja: '紹介文が審査を通りませんでした。書き直して、もう一度送信してください。',
  ko: '캐릭터 소개가 심사를 통과하지 못했어요. 고쳐서 다시 제출해 주세요.',
}

export const overtaken: Text = {
  en: 'This character has changed meanwhile. What you sent was not published.',
  'zh-Hans': '该角色在此期间已有改动，你提交的内容没有发布。',
  'zh-Hant': '該角色在此期間已有改動，你提交的內容沒有發布。',
  ja: 'このキャラクターはその間に変更されました。送信した内容は公開されていません。',
  ko: '그 사이에 캐릭터가 바뀌었어요. 보낸 내용은 공개되지 않았어요.',
}

export const notRead: Text = {
  en: 'Changes can’t be reviewed right now, so this character stays as it was. Please try again later.',
  'zh-Hans': '目前无法审核改动，角色保持原样，请稍后再试。',
  'zh-Hant': '目前無法審核改動，角色維持原樣，請稍後再試。',
  ja: '現在、変更内容を審査できないため、キャラクターは元のままです。しばらくしてからもう一度お試しください。',
  ko: '지금은 바뀐 내용을 심사할 수 없어서 캐릭터를 그대로 두었어요. 나중에 다시 시도해 주세요.',
}

/**
 * Goes with canPublishAsNSFW, so it has to offer a way on and not sound final.
 */
export const adultContent: Text = {
  en: 'This content looks mature. It can be published as an adult (R-18) card.',
  'zh-Hans': '内容偏成人向，可以作为成人（R-18）角色卡发布。',
  'zh-Hant': '內容偏成人向，可以作為成人（R-18）角色卡發布。',
  ja: '大人向けの内容のようです。R-18のカードとして公開できます。',
  ko: '성인용 내용으로 보여요. R-18 카드로 공개할 수 있어요.',
}

/**
 * A warning and no refusal: the role stays private until its author accepts the limit.
 */
export const fewReaders: Text = {
  en: 'The character details are short. You can publish, but the card will not be recommended.',
  'zh-Hans': '角色详情较少。可以发布，但不会被推荐。',
  'zh-Hant': '角色詳情較少。可以發布，但不會被推薦。',
  ja: 'キャラクターの設定が短めです。公開はできますが、おすすめには表示されません。',
  ko: '캐릭터 설정이 짧아요. 공개할 수는 있지만 추천에는 나오지 않아요.',
}

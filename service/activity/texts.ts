/*
 * Holds the sentences of notices about reports and reviews, and two refusals. In a notice, the
 * sentence is stored beside the name that belongs in its {what}, so every translation must keep
 * that placeholder. The refusals are of type Text and have traditional Chinese too.
 */
import type { Text } from '../frame/language'
import type { Translations } from '../frame/words'

/** What somebody has reported, by what it is. */
export const reported = {
  role: {
    en: 'Somebody reported “{what}”.',
    'zh-Hans': '有人举报了“{what}”。',
    ja: '「{what}」が通報されました。',
    ko: '“{what}”에 대한 신고가 들어왔어요.',
  },
  comment: {
    en: 'Somebody reported a comment on “{what}”.',
    'zh-Hans': '有人举报了“{what}”下的一条评论。',
    ja: '「{what}」へのコメントが通報されました。',
    ko: '“{what}” 댓글에 대한 신고가 들어왔어요.',
  },
  mod: {
    en: 'Somebody reported the MOD “{what}”.',
    'zh-Hans': '有人举报了模组“{what}”。',
    ja: 'MOD「{what}」が通報されました。',
    ko: 'MOD “{what}”에 대한 신고가 들어왔어요.',
  },
  author: {
    en: 'Somebody reported the author of the MOD “{what}”.',
    'zh-Hans': '有人举报了模组“{what}”的作者。',
    ja: 'MOD「{what}」の作者が通報されました。',
    ko: 'MOD “{what}” 작가에 대한 신고가 들어왔어요.',
  },
  review: {
    en: 'Somebody reported a review of the MOD “{what}”.',
    'zh-Hans': '有人举报了模组“{what}”的一条评价。',
    ja: 'MOD「{what}」のレビューが通報されました。',
    ko: 'MOD “{what}” 리뷰에 대한 신고가 들어왔어요.',
  },
} satisfies Record<string, Translations>

/**
 * Goes to each administrator by tellOfWaiting, with a link to the console where the work is
 * listed.
 */
export const waits: Translations = {
  en: '“{what}” waits for your review.',
  'zh-Hans': '“{what}”在等你审核。',
  ja: '「{what}」が審査を待っています。',
  ko: '심사를 기다리는 작품이 있어요: “{what}”',
}

/**
 * The verdict that tellVerdict picks for the author when isPass is true; otherwise it takes the
 * next one.
 */
export const passed: Translations = {
  en: '“{what}” passed review.',
  'zh-Hans': '“{what}”已通过审核。',
  ja: '「{what}」が審査を通りました。',
  ko: '“{what}” 심사를 통과했어요.',
}

export const refused: Translations = {
  en: '“{what}” did not pass review.',
  'zh-Hans': '“{what}”未通过审核。',
  ja: '「{what}」は審査を通りませんでした。',
  ko: '“{what}” 심사를 통과하지 못했어요.',
}

/** For an administrator whose decision comes too late. */
export const waitsNoLonger: Text = {
  en: 'This no longer waits for a review.',
  'zh-Hans': '该作品已不再等待审核。',
  'zh-Hant': '該作品已不再等待審核。',
  ja: 'この作品はもう審査待ちではありません。',
  ko: '더 이상 심사를 기다리는 작품이 아니에요.',
}

/**
 * Comes with status 429 once ten reports are counted. The hour named here is the one for which
 * tellAdministrators remembers its count, so both have to change together.
 */
export const manyReports: Text = {
  en: 'Your last reports have arrived. You can send the next one in an hour.',
  'zh-Hans': '你之前的举报都已收到，一小时后可以继续举报。',
  'zh-Hant': '你之前的檢舉都已收到，一小時後可以繼續檢舉。',
  ja: 'これまでの通報は届いています。次の通報は1時間後にできます。',
  ko: '지금까지 보낸 신고는 모두 잘 받았어요. 다음 신고는 한 시간 뒤에 할 수 있어요.',
}

/*
 * Holds the messages with which the comment endpoints refuse a request, each in the same five
 * languages.
 */
import type { Text } from '../../frame/language'

/**
 * Also sent when the comment exists but its role is hidden from the reader.
 */
export const noComment: Text = {
  en: 'This comment no longer exists.',
  'zh-Hans': '该评论已不存在。',
  'zh-Hant': '該留言已不存在。',
  ja: 'このコメントはもうありません。',
  ko: '찾을 수 없는 댓글이에요.',
}

export const emptyComment: Text = {
  en: 'Write something, or add a picture.',
  'zh-Hans': '请写点什么，或添加图片。',
  'zh-Hant': '請寫點什麼，或加入圖片。',
  ja: '文章を書くか、画像を追加してください。',
  ko: '글을 쓰거나 이미지를 넣어 주세요.',
}

export const notYours: Text = {
  en: 'Only the author of this character can do that.',
  'zh-Hans': '只有角色的作者可以这样做。',
  'zh-Hant': '只有角色的作者可以這樣做。',
  ja: 'この操作は、キャラクターの作者だけができます。',
  ko: '이 캐릭터의 작가만 할 수 있어요.',
}

/**
 * The 300 is written out in every language and has to change together with the limit of `latest`.
 */
export const manyComments: Text = {
  en: 'You can write 300 comments an hour. Please send this one a little later.',
  'zh-Hans': '一小时内最多发表 300 条评论，请稍后再试。',
  'zh-Hant': '一小時內最多發表 300 則留言，請稍後再試。',
  ja: 'コメントは1時間に300件まで投稿できます。しばらくしてからもう一度お試しください。',
  ko: '댓글은 한 시간에 300개까지 쓸 수 있어요. 잠시 후 다시 시도해 주세요.',
}

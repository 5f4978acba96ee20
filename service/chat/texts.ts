/*
 * Wordings in five languages for what can keep a chat from going on: a reply, a message, a
 * conversation, a pin or a card. Some of them promise an outcome, so they fit only where the code
 * has brought it about.
 */
import type { Text } from '../frame/language'

export const replyFailed: Text = {
  en: 'The reply could not be finished. Please try again.',
  'zh-Hans': '回复未能完成，请重试。',
  'zh-Hant': '回覆未能完成，請重試。',
  ja: '返信を完了できませんでした。もう一度お試しください。',
  ko: '답장을 끝내지 못했어요. 다시 시도해 주세요.',
}

export const turnRefused: Text = {
  en: 'This message can’t be sent right now.',
  'zh-Hans': '暂时无法发送这条消息。',
  'zh-Hant': '暫時無法傳送這則訊息。',
  ja: '今はこのメッセージを送信できません。',
  ko: '지금은 이 메시지를 보낼 수 없어요.',
}

export const noConversation: Text = {
  en: 'This conversation no longer exists.',
  'zh-Hans': '该对话已不存在。',
  'zh-Hant': '該對話已不存在。',
  ja: 'この会話はもう存在しません。',
  ko: '찾을 수 없는 대화예요.',
}

export const noMessage: Text = {
  en: 'This message no longer exists.',
  'zh-Hans': '该消息已不存在。',
  'zh-Hant': '該訊息已不存在。',
  ja: 'このメッセージはもう存在しません。',
  ko: '찾을 수 없는 메시지예요.',
}

export const stillWriting: Text = {
  en: 'Please wait until the current reply has ended.',
  'zh-Hans': '请等待当前回复结束。',
  'zh-Hant': '請等待目前的回覆結束。',
  ja: '現在の返信が終わるまでお待ちください。',
  ko: '현재 답장이 끝날 때까지 기다려 주세요.',
}

/**
 * Says that nothing was removed, so it belongs only where a removal was turned down before it
 * changed anything.
 */
export const wentOnElsewhere: Text = {
  en: 'This chat went on on another device. Nothing was removed.',
  'zh-Hans': '这段对话已在另一台设备上继续，没有删除任何内容。',
  'zh-Hant': '這段對話已在另一台裝置上繼續，沒有刪除任何內容。',
  ja: 'このチャットは別の端末で続いています。何も削除されていません。',
  ko: '다른 기기에서 대화가 이어졌어요. 아무것도 지워지지 않았어요.',
}

/**
 * The 5 is written out in all five languages. A change of the limit has to be made in each of them
 * too.
 */
export const tooManyPins: Text = {
  en: 'You can pin up to 5 conversations.',
  'zh-Hans': '最多可置顶 5 个对话。',
  'zh-Hant': '最多可置頂 5 個對話。',
  ja: 'ピン留めできる会話は5件までです。',
  ko: '대화는 최대 5개까지 고정할 수 있어요.',
}

/**
 * Tells the user that the credits are back, so the refund has to go with it.
 */
export const cardFailed: Text = {
  en: 'The card could not be made. Your credits are back.',
  'zh-Hans': '角色卡生成失败，积分已退还。',
  'zh-Hant': '角色卡生成失敗，積分已退還。',
  ja: 'カードを作成できませんでした。ポイントは戻っています。',
  ko: '카드를 만들지 못했어요. 크레딧은 돌려 드렸어요.',
}

export const manyCards: Text = {
  en: 'Many cards are being made for you already. Please wait until some of them are done.',
  'zh-Hans': '正在为你生成的角色卡已经很多了，请等其中一些完成。',
  'zh-Hant': '正在為你生成的角色卡已經很多了，請等其中一些完成。',
  ja: 'すでに多くのカードを作成しています。いくつか終わるまでお待ちください。',
  ko: '이미 많은 카드를 만들고 있어요. 몇 장이 끝날 때까지 기다려 주세요.',
}

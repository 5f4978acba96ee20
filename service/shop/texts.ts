import type { Text } from '../frame/language'

export const refusedPurchase: Text = {
  en: 'This purchase could not be confirmed.',
  'zh-Hans': '无法确认这笔购买。',
  'zh-Hant': '無法確認這筆購買。',
  ja: 'この購入を確認できませんでした。',
  ko: '구매를 확인하지 못했어요.',
}

export const unpaidPurchase: Text = {
  en: 'The store is still waiting for this payment.',
  'zh-Hans': '商店尚未收到这笔付款。',
  'zh-Hant': '商店尚未收到這筆付款。',
  ja: '支払いがまだ確認できていません。',
  ko: '스토어에서 아직 결제를 기다리고 있어요.',
}

export const unlimitedRules: Text = {
  en: 'Chat as much as you like while the pass runs. Replies of covered models cost no credits.',
  'zh-Hans': '有效期内畅聊不限次数，适用模型的回复不消耗积分。',
  'zh-Hant': '有效期內暢聊不限次數，適用模型的回覆不消耗積分。',
  ja: '有効期間中はチャットし放題。対象モデルの返信にはポイントがかかりません。',
  ko: '이용 기간에는 마음껏 채팅할 수 있어요. 대상 모델의 답장에는 크레딧이 들지 않아요.',
}

export const noCredits: Text = {
  en: 'You don’t have enough credits.',
  'zh-Hans': '积分不足。',
  'zh-Hant': '積分不足。',
  ja: 'ポイントが足りません。',
  ko: '크레딧이 부족해요.',
}

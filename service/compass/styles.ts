import type { Text } from '../frame/language'

/** Ways of writing that the figures of categories tell apart. */
export const styles: Text[] = [
  {
    en: 'Slow burn',
    'zh-Hans': '慢热',
    'zh-Hant': '慢熱',
    ja: 'じれったい関係',
    ko: '느린 전개',
  },
  { en: 'Banter', 'zh-Hans': '斗嘴', 'zh-Hant': '鬥嘴', ja: '軽口の応酬', ko: '티격태격' },
  {
    en: 'Found family',
    'zh-Hans': '非血缘家人',
    'zh-Hant': '非血緣家人',
    ja: '疑似家族',
    ko: '유사 가족',
  },
  { en: 'Letters', 'zh-Hans': '书信', 'zh-Hant': '書信', ja: '手紙', ko: '편지' },
  { en: 'Rivals', 'zh-Hans': '宿敌', 'zh-Hant': '宿敵', ja: 'ライバル', ko: '라이벌' },
  {
    en: 'Second chance',
    'zh-Hans': '重来一次',
    'zh-Hant': '重來一次',
    ja: 'やり直し',
    ko: '두 번째 기회',
  },
  {
    en: 'Secret identity',
    'zh-Hans': '隐藏身份',
    'zh-Hant': '隱藏身分',
    ja: '隠された正体',
    ko: '숨긴 정체',
  },
  { en: 'Comfort', 'zh-Hans': '治愈', 'zh-Hant': '療癒', ja: '癒やし', ko: '힐링' },
  { en: 'Road trip', 'zh-Hans': '公路旅行', 'zh-Hant': '公路旅行', ja: '旅', ko: '여행길' },
  { en: 'Cliffhangers', 'zh-Hans': '悬念', 'zh-Hant': '懸念', ja: '引き', ko: '반전' },
  { en: 'Night shift', 'zh-Hans': '深夜', 'zh-Hant': '深夜', ja: '深夜', ko: '심야' },
  { en: 'Bargains', 'zh-Hans': '交易', 'zh-Hant': '交易', ja: '取引', ko: '거래' },
]

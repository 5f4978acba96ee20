/*
 * Three ready-made stat systems for stories, each a name, a colour and an ordered list of stages,
 * with every text in four languages. One helper builds all the texts, so no entry can lack a
 * language.
 */
import type { Translations } from '../../frame/words'
import type { StatSystem } from '../../stories/premise'

/**
 * All four arguments are strings, so a swapped pair still compiles.
 */
const words = (en: string, chinese: string, ja: string, ko: string): Translations => ({
  en,
  'zh-Hans': chinese,
  ja,
  ko,
})

export const affection: StatSystem = {
  name: words('Affection', '好感', '好感度', '호감'),
  color: 'pink',
  stages: [
    words('Stranger', '陌生人', '他人', '낯선 사이'),
    words('Friend', '友人', '友人', '친구'),
    words('Crush', '心动', 'ときめき', '설렘'),
    words('Lover', '恋人', '恋人', '연인'),
    words('Soulmate', '羁绊', '絆', '소울메이트'),
  ],
}

export const trust: StatSystem = {
  name: words('Trust', '信任', '信頼', '신뢰'),
  color: 'blue',
  stages: [
    words('Wary', '警戒', '警戒', '경계'),
    words('Observing', '观望', '様子見', '관망'),
    words('Cooperating', '合作', '協力', '협력'),
    words('Confiding', '信任', '心を開く', '믿음'),
    words('Entrusting', '托付', '委ねる', '절대 신뢰'),
  ],
}

/**
 * Four stages here against five in the other two, so the number of stages isn't fixed.
 */
export const nerve: StatSystem = {
  name: words('Nerve', '胆量', '度胸', '담력'),
  color: 'gold',
  stages: [
    words('Shaking', '发抖', '震え', '떨림'),
    words('Uneasy', '不安', '不安', '불안'),
    words('Steady', '镇定', '平静', '침착'),
    words('Bold', '大胆', '大胆', '대담'),
  ],
}

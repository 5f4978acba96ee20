/*
 * Fills the store with a few story premises in four languages. The table keeps the texts grouped
 * by language, which is easy to write, while a premise wants them grouped by field, so the seeding
 * function turns them around before it adds each one.
 */
import type { Translations } from '../roles/words'
import type { Store } from '../store/store'
import { premises } from '../stories/premise'

/** Title, genre and description. */
type Texts = readonly [title: string, tone: string, description: string]
/**
 * Requires a full set of texts for each language in Translations, so a language added there makes
 * these seeds fail to compile until they are translated.
 */
type StorySeed = Record<keyof Translations, Texts> & { playCount: number }

/**
 * The key becomes the premiseId and also part of the cover's path, so renaming one means moving
 * its picture too.
 */
const stories: Record<string, StorySeed> = {
  'tide-museum': {
    playCount: 48_210,
    en: [
      'The Tide Museum',
      'Mystery',
      'Twice a day the sea takes the ground floor. Today it left something behind.',
    ],
    'zh-Hans': ['潮汐博物馆', '悬疑', '海水每天两次淹没一楼。今天，它留下了一样东西。'],
    ja: ['潮の博物館', 'ミステリー', '海は日に二度、一階をさらう。今日は何かを置いていった。'],
    ko: ['밀물 박물관', '미스터리', '바다는 하루 두 번 1층을 삼킨다. 오늘은 무언가를 두고 갔다.'],
  },
  'salt-crown': {
    playCount: 31_940,
    en: [
      'A Crown of Salt',
      'Court intrigue',
      'The king dissolved in the rain. Five heirs, one umbrella, and your signature.',
    ],
    'zh-Hans': ['盐之王冠', '权谋', '国王在雨里融化了。五位继承人，一把伞，还差你的签名。'],
    ja: ['塩の王冠', '宮廷劇', '王は雨に溶けた。跡継ぎは五人、傘は一本、必要なのはあなたの署名。'],
    ko: [
      '소금 왕관',
      '궁중 암투',
      '왕이 빗속에 녹았다. 후계자 다섯, 우산 하나, 그리고 당신의 서명.',
    ],
  },
  'last-orbit-diner': {
    playCount: 22_480,
    en: [
      'Last Orbit Diner',
      'Sci-fi comedy',
      'The only restaurant on the way out of the galaxy has one free table and no exit.',
    ],
    'zh-Hans': ['末轨餐厅', '科幻喜剧', '离开银河的路上只有一家餐厅，还剩一张空桌，没有出口。'],
    ja: [
      '最終軌道の食堂',
      'SFコメディ',
      '銀河を出る道にある唯一の食堂。空席はひとつ、出口はなし。',
    ],
    ko: [
      '마지막 궤도 식당',
      'SF 코미디',
      '은하를 벗어나는 길의 유일한 식당. 빈자리는 하나, 출구는 없다.',
    ],
  },
  'winter-letters': {
    playCount: 17_650,
    en: [
      'Letters to Winter',
      'Slow romance',
      'You write to the season every year. This time it answered, in very neat handwriting.',
    ],
    'zh-Hans': ['写给冬天的信', '慢热恋爱', '你每年都给冬天写信。今年它回了，字迹很工整。'],
    ja: [
      '冬への手紙',
      'ゆっくり恋愛',
      '毎年、冬に手紙を書く。今年は返事が来た。とても綺麗な字で。',
    ],
    ko: [
      '겨울에게 보내는 편지',
      '느린 로맨스',
      '해마다 겨울에게 편지를 쓴다. 올해는 답장이 왔다. 아주 단정한 글씨로.',
    ],
  },
  'paper-tigers': {
    playCount: 12_300,
    en: [
      'Paper Tigers',
      'Wuxia',
      'A master who folds his fighters from paper needs a new apprentice before it rains.',
    ],
    'zh-Hans': ['纸老虎', '武侠', '一位用纸折出武者的宗师，要在下雨前找到新徒弟。'],
    ja: ['紙の虎', '中華ファンタジー', '紙で闘士を折る師匠が、雨の前に新しい弟子を探している。'],
    ko: ['종이호랑이', '무협', '종이로 무사를 접는 스승이 비가 오기 전에 새 제자를 찾는다.'],
  },
  'house-of-echoes': {
    playCount: 9_870,
    en: [
      'House of Echoes',
      'Gothic',
      'The house repeats everything you say. Tonight it spoke first.',
    ],
    'zh-Hans': ['回声之屋', '哥特', '这栋房子会重复你说的每句话。今晚，它先开了口。'],
    ja: ['こだまの館', 'ゴシック', 'この館は言葉をすべて繰り返す。今夜は、館が先に話した。'],
    ko: ['메아리의 집', '고딕', '이 집은 당신의 모든 말을 따라 한다. 오늘 밤은 집이 먼저 말했다.'],
  },
}

/** Adds those that the store doesn't know yet. */
export function seedStories(store: Store) {
  // 'zh-Hans' is no valid variable name, hence the local name chinese.
  for (const [premiseId, { playCount, en, 'zh-Hans': chinese, ja, ko }] of Object.entries(
    stories,
  )) {
    // Collects one field across the languages by its place in Texts: 0 is the title, 1 the tone, 2
    // the description. For 'tide-museum', words(1) gives 'Mystery' under en and '悬疑' under
    // 'zh-Hans'.
    const words = (part: 0 | 1 | 2) => ({
      en: en[part],
      'zh-Hans': chinese[part],
      ja: ja[part],
      ko: ko[part],
    })
    // This is add and not put, so a premise that is already stored keeps its own values. The cover
    // of 'salt-crown' is /pictures/portraits/salt-crown/cover.svg.
    store.add(premises, {
      premiseId,
      title: words(0),
      toneStyle: words(1),
      description: words(2),
      coverImage: `/pictures/portraits/${premiseId}/cover.svg`,
      playCount,
      isR18: false,
    })
  }
}

/*
 * Describes one mod in two versions that share their prompt, card and climate setting and differ
 * in one numeric setting. The exported record calls versionWith twice while the module loads, and
 * versionWith calls template once per language to get the HTML of the card. The words of the story
 * are not known here: the HTML keeps placeholders in double braces, which are filled from the
 * card's title and fields later. Template is a const and must stand above the record; versionWith
 * is a function declaration and may stand below it.
 */
import type { Mod } from '../../mods/mod'

/**
 * Only look is put in here; the double braces are plain text to a template literal and stay in the
 * result. The numbers in f1, f2 and f3 fit the order of the card's fields: pressure, which also
 * sets the width of the bar, then the present weather, then the omen. Whoever reorders the fields
 * has to change the placeholders too. The words of look appear twice, as what the button sends and
 * as its label, and a double quote in them would end the send attribute early.
 */
const template = (look: string) => `<style>
.sky { display: flex; gap: 14px; align-items: center }
.sun { width: 46px; height: 46px; border-radius: 50%; background: radial-gradient(circle at 35% 30%, #fff6d6, var(--modsc-accent) 60%, transparent 72%) }
.name { font-size: 17px; font-weight: 700 }
.now { color: var(--modsc-muted) }
.glass { height: 8px; margin: 14px 0 8px; border-radius: 4px; background: var(--modsc-accent-soft) }
.fluid { width: {{f1.percent}}%; height: 8px; border-radius: 4px; background: var(--modsc-accent) }
.omen { font-style: italic }
</style>
<div class="sky"><div class="sun"></div><div><div class="name">{{title}}</div><div class="now">{{f2.value}} · {{f1.value}}</div></div></div>
<div class="glass"><div class="fluid"></div></div>
<p class="omen">{{f3.value}}</p>
<hc-btn send="${look}" bg="#2f4858" txt-color="#ffffff">${look}</hc-btn>`

/** Has a drawing of its own, and one more version than those who use it have taken. */
export const weatherGlass: Mod = {
  modId: 'weather-glass',
  icon: '🌦️',
  isOpen: true,
  category: 'narrative',
  name: { en: 'Weather Glass', 'zh-Hans': '晴雨瓶', ja: '天気管', ko: '날씨 유리병' },
  description: {
    en: 'The weather follows the story, and sometimes warns it.',
    'zh-Hans': '天气跟着剧情走，有时还会提前示警。',
    ja: '天気が物語に寄り添い、ときどき先に知らせます。',
    ko: '날씨가 이야기를 따라가고, 가끔은 먼저 알려 줘요.',
  },
  versions: [versionWith('1.2.0', true), versionWith('1.1.0', false)],
}

/**
 * Gives a version that differs from its sibling in its number and its last setting alone. With
 * hasSeason the params are climate and storms, from 0 to 5; without it they are climate and
 * thunder, from 0 to 3. Any other change made here reaches both versions, also the one that is
 * already in use.
 */
function versionWith(version: string, hasSeason: boolean): Mod['versions'][number] {
  // Each call builds fresh objects, so the two versions share no nested part. The pressure starts
  // at 62 and moves by up to 18, so one change leads to a value between 44 and 80, within the max
  // of 100. The default climate repeats one of the options in all four languages, and both have to
  // be edited together.
  return {
    version,
    source: {
      industryFields: {
        mainPrompt: 'Let the weather change with the tension of the story, and show it in passing.',
        prefixRules: '',
        suffixRules: '',
      },
      card: {
        enabled: true,
        title: { en: 'The sky', 'zh-Hans': '天色', ja: '空模様', ko: '하늘' },
        style: { preset: 'midnight', accent: 'ember' },
        template: {
          html: {
            en: template('I look at the sky.'),
            'zh-Hans': template('我抬头看天。'),
            ja: template('空を見上げる。'),
            ko: template('하늘을 올려다본다.'),
          },
        },
        fields: [
          {
            label: { en: 'Pressure', 'zh-Hans': '气压', ja: '気圧', ko: '기압' },
            type: 'progress',
            max: 100,
            rule: 'Begins at 62, changes by up to 18.',
          },
          {
            label: { en: 'Now', 'zh-Hans': '此刻', ja: '今', ko: '지금' },
            type: 'tag',
            rule: {
              en: 'Such as: clear / thin clouds / drizzle / wind from the sea / first stars',
              'zh-Hans': '例如：晴 / 薄云 / 细雨 / 海风 / 初星',
              ja: '例：晴れ / 薄曇り / 霧雨 / 海からの風 / 一番星',
              ko: '예: 맑음 / 옅은 구름 / 이슬비 / 바닷바람 / 첫 별',
            },
          },
          {
            label: { en: 'Omen', 'zh-Hans': '征兆', ja: 'きざし', ko: '징조' },
            type: 'text',
            rule: {
              en: 'Such as: The swallows fly low. / Somebody has left a window open. / The old wound aches. / Nothing moves but the flag.',
              'zh-Hans': '例如：燕子飞得很低。 / 有人忘了关窗。 / 旧伤隐隐作痛。 / 只有旗子在动。',
              ja: '例：つばめが低く飛ぶ。 / 誰かが窓を閉め忘れた。 / 古傷がうずく。 / 動くのは旗だけ。',
              ko: '예: 제비가 낮게 난다. / 누군가 창문을 열어 두었다. / 오래된 상처가 쑤신다. / 깃발만 흔들린다.',
            },
          },
        ],
      },
      params: [
        {
          id: 'climate',
          label: { en: 'Climate', 'zh-Hans': '气候', ja: '気候', ko: '기후' },
          type: 'enum',
          options: [
            { en: 'Coast', 'zh-Hans': '海边', ja: '海辺', ko: '바닷가' },
            { en: 'Mountains', 'zh-Hans': '山里', ja: '山', ko: '산' },
            { en: 'Big city', 'zh-Hans': '大城市', ja: '大きな街', ko: '큰 도시' },
            {
              en: 'A moon of Saturn',
              'zh-Hans': '土星的卫星',
              ja: '土星の衛星',
              ko: '토성의 위성',
            },
          ],
          default: { en: 'Coast', 'zh-Hans': '海边', ja: '海辺', ko: '바닷가' },
        },
        ...(hasSeason
          ? [
              {
                id: 'storms',
                label: { en: 'Storms', 'zh-Hans': '暴风雨', ja: '嵐', ko: '폭풍' },
                type: 'number' as const,
                min: 0,
                max: 5,
                default: 1,
              },
            ]
          : [
              {
                id: 'thunder',
                label: { en: 'Thunder', 'zh-Hans': '打雷', ja: '雷', ko: '천둥' },
                type: 'number' as const,
                min: 0,
                max: 3,
                default: 1,
              },
            ]),
      ],
    },
  }
}

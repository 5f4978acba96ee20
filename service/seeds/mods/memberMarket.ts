/*
 * Fills the store with what one member has: a mod of their own with a pending proposal,
 * favourites, and rights to mods of the market. It also plants another account's public worldbook
 * and binds it to a mod. Dates are counted from the moment of planting, so a timed right has the
 * same days left after each run. The mods behind favourites, rights and the binding are named by
 * id only and aren't planted here.
 */
import { favorites } from '../../mods/market/favorites'
import { contributions } from '../../mods/contributions/contribution'
import { mods, sourceIn } from '../../mods/mod'
import { modRights, type ModRight } from '../../mods/right'
import type { Store } from '../../store/store'
import { bindings } from '../../worldbooks/worldbook'
import { plantWorldbook } from '../worldbooks'
import { modOf, told } from './marketSeed'

/**
 * Favourites, rights and the member's own mod share this account; the worldbook and the proposal
 * carry another one.
 */
const accountId = '1001'
const day = 24 * 3600_000
/**
 * Negative days lie in the past: -0.2 is 4 hours and 48 minutes ago.
 */
const fromNow = (days: number) => new Date(Date.now() + days * day).toISOString()

/** What the member has of the market. */
export function seedMemberMarket(store: Store) {
  plantOwnMod(store)
  plantHarbourBook(store)
  plantRights(store)
  for (const modId of ['three-doors', 'radio-play', 'garden-year'])
    store.put(favorites, { accountId, modId, addedAt: fromNow(-3) })
}

/** The member's own, which somebody would like to improve. */
function plantOwnMod(store: Store) {
  const modId = 'weather-report'
  // Without an earlier `publishedAt`, the age counts from now: published 45 days ago and updated
  // 10 days ago. The second number also makes the version 1.1.0.
  const mod = modOf({
    modId,
    by: 1,
    name: told('Weather Report', '天气播报', '天気予報', '일기 예보'),
    about: told(
      'Every reply begins with the weather. It is always a little about you.',
      '每条回复都从天气说起，而且总有一点像在说你。',
      '返信は必ず天気から。いつも少し、あなたの話です。',
      '답장은 늘 날씨로 시작해요. 언제나 조금은 당신 이야기예요.',
    ),
    rules: 'Begin with one sentence about the weather that also fits the mood of the user.',
    category: 'narrative',
    tags: ['narration', 'slice_of_life'],
    isOpen: true,
    age: [45, 10],
  })
  // `by: 1` made the account '2001', so the member's own id has to come after the spread to
  // replace it.
  store.put(mods, { ...mod, accountId })
  // The proposal starts from the English source of the mod's single version, which matches its
  // `language`.
  const base = sourceIn('en', mod.versions[0])
  const mainPrompt = `${base.industryFields.mainPrompt} By the sea, the tide counts as weather.`
  // `base` stays as it was, because `proposed` copies both the source and its `industryFields`
  // before replacing the prompt. The two differ by one added sentence about the tide.
  store.put(contributions, {
    contributionId: 'seed-contribution',
    modId,
    accountId: '2006',
    status: 'pending',
    language: 'en',
    note: 'People here talk about the tide, too.',
    createTime: fromNow(-0.2),
    base,
    proposed: { ...base, industryFields: { ...base.industryFields, mainPrompt } },
    comments: [],
  })
}

function plantHarbourBook(store: Store) {
  // The book and its binding both take their ids from here; if they differed, the binding would
  // point to a book that isn't planted here.
  const owner = { accountId: '2006', worldbookId: 'harbour-people' }
  plantWorldbook(
    store,
    {
      ...owner,
      visibility: 'public',
      name: told('People of the Quay', '码头上的人', '波止場の人びと', '부두 사람들'),
      description: told(
        'Who lives by the harbour, and what they would rather not be asked.',
        '港口边住着谁，以及别问他们什么。',
        '港のそばに住む人と、聞かないほうがいいこと。',
        '항구에 사는 사람들과 묻지 않는 편이 좋은 것들.',
      ),
    },
    [
      {
        name: told('Marta of the nets', '补网的玛尔塔', '網のマルタ', '그물의 마르타'),
        category: 'character',
        keywords: [told('Marta', '玛尔塔', 'マルタ', '마르타')],
        content: told(
          'Mends nets and marriages. Don’t ask about the blue boat.',
          '补渔网，也补婚姻。别问那条蓝船。',
          '網と夫婦仲を繕う。青い船のことは聞かないこと。',
          '그물도 고치고 부부 사이도 고친다. 파란 배 이야기는 묻지 말 것.',
        ),
      },
      {
        name: told('The fish market', '鱼市', '魚市場', '어시장'),
        category: 'location',
        keywords: [told('market', '鱼市', '市場', '시장')],
        content: told(
          'Open from four to seven in the morning. After that only the cats deal here.',
          '凌晨四点到七点营业。之后只有猫在做买卖。',
          '朝四時から七時まで。その後は猫だけが商売をする。',
          '새벽 네 시부터 일곱 시까지 연다. 그 뒤에는 고양이들만 장사한다.',
        ),
      },
      {
        name: told('High water', '大潮', '大潮', '한사리'),
        category: 'rule',
        keywords: [told('tide', '潮', '潮', '물때')],
        isConstant: true,
        content: told(
          'Twice a month the sea comes up to the second step. Nobody moves house on those days.',
          '每月两次，海水漫到第二级台阶。那两天没人搬家。',
          '月に二度、海が二段目まで来る。その日は誰も引っ越さない。',
          '한 달에 두 번 바닷물이 둘째 계단까지 올라온다. 그날은 아무도 이사하지 않는다.',
        ),
      },
    ],
  )
  // `as const` keeps 'mod' a literal type instead of widening it to string.
  const target = { targetType: 'mod', targetId: 'harbour-guide' } as const
  store.put(bindings, { ...target, ...owner })
}

/** One of each kind. */
function plantRights(store: Store) {
  // The account and the mod id are left out here because the loop adds them. Timed kinds carry
  // `expiresAt`, the others don't. All expiries lie ahead when planted: 'newspaper' was acquired
  // 20 days ago and has 10 left, 30 in all.
  const rights: [modId: string, right: Omit<ModRight, 'accountId' | 'modId'>][] = [
    ['honest-dice', { kind: 'free_permanent', acquiredAt: fromNow(-60) }],
    ['name-keeper', { kind: 'legacy_free_permanent', acquiredAt: fromNow(-220) }],
    ['locked-room', { kind: 'points_timed', acquiredAt: fromNow(-5), expiresAt: fromNow(2) }],
    ['deep-pockets', { kind: 'points_lifetime', acquiredAt: fromNow(-90) }],
    ['newspaper', { kind: 'promotion_timed', acquiredAt: fromNow(-20), expiresAt: fromNow(10) }],
    ['body-weather', { kind: 'promotion_lifetime', acquiredAt: fromNow(-30) }],
  ]
  for (const [modId, right] of rights) store.put(modRights, { accountId, modId, ...right })
}

import type { Words } from '../frame/words'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

interface Theme {
  themeId: number
  title: Words
  /** Whoever has it takes part. */
  tag: string
}

/** Of the prize campaigns. The first one is running. */
export const themes: [Theme, ...Theme[]] = [
  {
    themeId: 2,
    title: { en: 'Other worlds', 'zh-Hans': '异世界', ja: '異世界', ko: '이세계' },
    tag: 'isekai',
  },
  {
    themeId: 1,
    title: { en: 'School days', 'zh-Hans': '校园时光', ja: '学園生活', ko: '학창 시절' },
    tag: 'campus',
  },
]

/** What an administrator has decided about an entry. */
interface Ruling {
  themeId: number
  characterRoleId: string
  eligible: boolean
}

export const rulings = defineKind<Ruling>({
  name: 'campaignRuling',
  id: ({ themeId, characterRoleId }) => `${themeId}/${characterRoleId}`,
  owner: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
})

/** Roles that an administrator has taken off a campaign. */
export const refusedIn = (store: Store, { themeId }: Theme): string[] =>
  store
    .list(rulings)
    .flatMap((one) => (one.themeId === themeId && !one.eligible ? one.characterRoleId : []))

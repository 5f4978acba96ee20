import { sortedBy } from '../frame/sorting'
import { endpoint } from '../frame/endpoint'
import { flag, number, oneOf, text } from '../frame/fields'
import { withTag } from '../roles/groups'
import { publicRoles } from '../roles/publicRoles'
import type { Asker } from '../frame/endpoint'
import { listedCard } from '../roles/roleCard'
import { wordsIn, type Words } from '../frame/words'
import { defineKind } from '../store/kind'

/** What an administrator has decided about an entry of a themed event. */
interface Ruling {
  themeId: number
  characterRoleId: string
  eligible: boolean
}

const rulings = defineKind<Ruling>({
  name: 'campaignRuling',
  id: ({ themeId, characterRoleId }) => `${themeId}/${characterRoleId}`,
  owner: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
})

const themes: { themeId: number; title: Words; tag: string; isActive: boolean }[] = [
  {
    themeId: 2,
    title: { en: 'Other worlds', 'zh-Hans': '异世界', ja: '異世界', ko: '이세계' },
    tag: 'isekai',
    isActive: true,
  },
  {
    themeId: 1,
    title: { en: 'School days', 'zh-Hans': '校园时光', ja: '学園生活', ko: '학창 시절' },
    tag: 'campus',
    isActive: false,
  },
]

/** The most talked to first. Whether they keep to the theme is for administrators to say. */
function entriesOf(reader: Asker, themeId: number, zone: 'normal' | 'nsfw') {
  const theme = themes.find((one) => one.themeId === themeId) ?? themes[0]!
  const found = withTag(publicRoles(reader, zone), theme.tag)
  return sortedBy(found, ({ talkNum }) => talkNum).map((role, index) => {
    const { characterRoleId, talkNum } = role
    const { roleName, roleAvatar, authorNickname } = listedCard(role, reader)
    const ruling = reader.store.get(rulings, `${theme.themeId}/${characterRoleId}`)
    return {
      characterRoleId,
      rank: index + 1,
      roleName,
      roleAvatar,
      authorNickname,
      eligible: ruling?.eligible ?? true,
      finalScore: talkNum,
      aiVerdict: '',
    }
  })
}

const query = { themeId: text, zone: oneOf(['normal', 'nsfw']), language: text }

const entries = endpoint(
  'GET',
  '/ai/character/campaign/review/entries',
  { account: 'admin', fields: query },
  ({ fields: { themeId, zone }, ...reader }) => {
    const shown = Number(themeId) || themes[0]!.themeId
    return {
      themeId: shown,
      themes: themes.map(({ title, tag: _, ...theme }) => ({
        ...theme,
        title: wordsIn(reader.language, title),
      })),
      pending: 0,
      entries: entriesOf(reader, shown, zone),
    }
  },
)

const exported = endpoint(
  'GET',
  '/ai/character/campaign/review/export',
  { account: 'admin', fields: query },
  ({ fields: { themeId, zone }, ...reader }) => {
    const rows = entriesOf(reader, Number(themeId), zone).filter(({ eligible }) => eligible)
    const lines = rows.map(({ rank, roleName, authorNickname, finalScore }) =>
      [rank, roleName, authorNickname, finalScore].join('\t'),
    )
    return new Response(lines.join('\n'), {
      headers: { 'content-type': 'text/plain; charset=utf-8' },
    })
  },
)

const decide = endpoint(
  'POST',
  '/ai/character/campaign/review/decide',
  { account: 'admin', fields: { themeId: number, characterRoleId: text, eligible: flag } },
  ({ fields: { themeId, ...decision }, store }) =>
    void store.put(rulings, { themeId: themeId || themes[0]!.themeId, ...decision }),
)

export const campaignReviewEndpoints = [entries, exported, decide]

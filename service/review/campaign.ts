/*
 * Lets administrators rule on the entries of a themed campaign. Listing and export both go through
 * entriesOf, which ranks the public roles that carry the theme's tag by talkNum and marks those
 * that refusedIn names as not eligible. A decision is put into the store as a ruling, apart from
 * the role itself.
 */
import { sortedBy } from '../frame/sorting'
import { endpoint } from '../frame/endpoint'
import { flag, number, oneOf, text } from '../frame/fields'
import { refusedIn, rulings, themes } from '../roles/campaign'
import { withTag } from '../roles/groups'
import { publicRoles } from '../roles/publicRoles'
import type { Asker } from '../frame/endpoint'
import { listedCard } from '../roles/roleCard'
import { wordsIn } from '../frame/words'

/** The most talked to first. Whether they keep to the theme is for administrators to say. */
function entriesOf(reader: Asker, themeId: number, zone: 'normal' | 'nsfw') {
  // A theme id that matches nothing, NaN included, falls back to the first theme.
  const theme = themes.find((one) => one.themeId === themeId) ?? themes[0]
  const found = withTag(publicRoles(reader, zone), theme.tag)
  const refused = refusedIn(reader.store, theme)
  // Ranks are given before anyone is filtered out, so an export where the second of three is
  // refused shows ranks 1 and 3.
  return sortedBy(found, ({ talkNum }) => talkNum).map((role, index) => {
    const { characterRoleId, talkNum } = role
    const { roleName, roleAvatar, authorNickname } = listedCard(role, reader)
    return {
      characterRoleId,
      rank: index + 1,
      roleName,
      roleAvatar,
      authorNickname,
      eligible: !refused.includes(characterRoleId),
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
    // An empty or non-numeric id gives 0 or NaN, both falsy, and so selects the first theme.
    const shown = Number(themeId) || themes[0].themeId
    return {
      themeId: shown,
      themes: themes.map(({ title, themeId }, index) => ({
        themeId,
        isActive: index === 0,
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

/**
 * A themeId of 0 is stored as the first theme's id, and void keeps the stored ruling out of the
 * answer.
 */
const decide = endpoint(
  'POST',
  '/ai/character/campaign/review/decide',
  { account: 'admin', fields: { themeId: number, characterRoleId: text, eligible: flag } },
  ({ fields: { themeId, ...decision }, store }) =>
    void store.put(rulings, { themeId: themeId || themes[0].themeId, ...decision }),
)

export const campaignReviewEndpoints = [entries, exported, decide]

/*
 * Answers what a role's pages and chats need to know: its details, its themes and its number of
 * comments. `roleDetail` builds the main answer in layers, from what chats show, through the
 * role's card, to settings and review results for those who may edit it. Deleted roles stop at the
 * first layer. The endpoints differ in how they treat a role the reader may not see: some fail,
 * while `theme` answers with an empty style.
 */
import { countComments } from '../roles/comment'
import { countChatsWith } from '../roles/conversation'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { follows } from '../roles/follow'
import { bookFor, boundBook } from '../worldbooks'
import {
  findRole,
  hasChatWith,
  isLiving,
  mayEdit,
  requireRole,
  type ReadRole,
} from '../roles/access'
import type { DeletedRole } from '../roles/deletedRole'
import { openingText } from '../roles/greeting'
import { previewPages } from './previewPage'
import { examplesIn } from '../roles/exampleTurn'
import { roles, type Role } from '../roles/role'
import { faceFor, roleCard } from '../roles/roleCard'
import { noRole } from '../roles/texts'
import { voiceNameOf } from '../studio/voices/voice'
import { wordsIn } from '../frame/words'

/** What chats show of a role, also of one that was deleted. */
function shownOf(role: ReadRole | DeletedRole, reader: Asker) {
  const { characterRoleId, htmlTheme } = role
  const welcome = openingText(role, reader.language)
  // The opening text goes out under two names, `welcome` and `roleWelcome`. They are equal here,
  // but `settingsOf` may replace the second one.
  return {
    characterRoleId,
    roleId: characterRoleId,
    id: role.id,
    ...faceFor(reader, role),
    contentRating: role.contentRating,
    isR18: role.contentRating === 'R18' ? 1 : 0,
    welcome,
    roleWelcome: welcome,
    roleSpeech: role.roleSpeech ?? '',
    roleSpeechDesc: voiceNameOf(reader, role.roleSpeech),
    speechSpeed: role.speechSpeed ?? 1,
    createTime: role.createTime,
    hasConversation: hasChatWith(characterRoleId, reader),
    ...(htmlTheme && { themeId: htmlTheme.themeId, theme: htmlTheme }),
  }
}

/** A role as its own pages and its chats show it. */
export function roleDetail(role: ReadRole | DeletedRole, reader: Asker) {
  const shown = shownOf(role, reader)
  const { account, language, store } = reader
  const { characterRoleId } = role
  // A deleted role keeps what its chats need and is reported as private, without comments. The
  // rest of the function relies on fields that are read from living roles alone.
  if (!isLiving(role)) {
    const talkNum = countChatsWith(store, characterRoleId)
    return { ...shown, roleVisibility: 'private' as const, talkNum, previewShowComments: false }
  }
  const { accountId } = role
  // The key names the kind of what is followed, so a role and an author with the same id don't get
  // mixed up. Guests follow nothing.
  const isFollowing = (what: 'role' | 'author', id: string) =>
    !!account && !!store.get(follows, `${account.accountId}/${what}/${id}`)
  // The order of the spreads matters, as later fields win. `shown` overrides the card, and for an
  // editor `settingsOf` then overrides `roleWelcome` with the text as it was written, while
  // `welcome` stays as chats show it. A role with `closedAt` reads as private whatever its own
  // visibility says.
  return {
    ...roleCard(role, reader),
    ...shown,
    ...(mayEdit(role, reader) && settingsOf(role, reader)),
    talkExample: examplesIn(language, role.talkExample),
    accountNumId: accountId,
    roleVisibility: role.closedAt ? 'private' : role.roleVisibility,
    commentNum: countComments(store, characterRoleId, account),
    isFollow: isFollowing('role', characterRoleId),
    isUserFollow: isFollowing('author', accountId),
    hasPreviewPage: !!store.get(previewPages, characterRoleId),
    previewShowComments: !role.hidesComments,
    reviewStatus: role.reviewStatus ?? '',
    ...(mayEdit(role, reader) && reviewOf(role)),
  }
}

/** What only its author set and may change. */
function settingsOf(role: Role, reader: Asker) {
  const target = { targetType: 'character', targetId: role.characterRoleId } as const
  // A role without a bound book gives two empty lists; otherwise each holds exactly one entry.
  const book = boundBook(reader.store, target)
  return {
    // Written as a card, it may hold what players are to find out.
    roleWelcome: wordsIn(reader.language, role.roleWelcome),
    roleDetailDesc: wordsIn(reader.language, role.roleDetailDesc),
    userName: role.userName ?? '',
    roleSex: role.roleSex,
    roleType: role.roleType,
    isDefineByTemplate: role.isDefineByTemplate ?? false,
    roleOutputContract: role.roleOutputContract ?? '',
    jailbreak: role.jailbreak ?? '',
    worldbookIds: book ? [book.worldbookId] : [],
    boundWorldbooks: book ? [bookFor(reader, book)] : [],
  }
}

/**
 * Added for editors alone. `reviewStatus` isn't among these fields because every reader gets it.
 */
const reviewOf = ({ reviewReason = '', ...role }: Role) => ({
  reviewReason,
  textContentRating: role.textContentRating,
  imageContentRating: role.imageContentRating,
  aiModeration: role.aiModeration,
})

const detail = endpoint(
  'GET',
  '/ai/character/role/detail',
  { fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => roleDetail(requireRole(reader, roleId), reader),
)

const theme = endpoint(
  'GET',
  '/ai/role/theme',
  { fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => {
    // `findRole` instead of `requireRole`: an unknown or hidden role leads to the empty style
    // below, not to a failure.
    const role = findRole(reader, roleId)
    // With a theme, the app draws all that the role says as cards.
    return (role?.replyForm === 'card' && role.theme) || { css: '' }
  },
)

const htmlTheme = endpoint(
  'GET',
  '/ai/character/theme/detail',
  { fields: { themeId: text } },
  ({ fields: { themeId }, ...reader }) => {
    // Several roles may carry the same theme, so each is looked up again for this reader. One
    // visible role is enough to get it.
    const themes = reader.store
      .list(roles, { where: { 'htmlTheme.themeId': themeId } })
      .map(({ characterRoleId }) => findRole(reader, characterRoleId)?.htmlTheme)
    // Hidden roles left undefined in the list, which the comparison skips. If no role remains, the
    // theme counts as not found.
    return { data: themes.find((theme) => theme?.themeId === themeId) ?? fail(404, noRole) }
  },
)

const commentCount = endpoint(
  'GET',
  '/ai/character/comment/count',
  { fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => {
    // Counts with the reader's account, as `roleDetail` does for `commentNum`, so that the two
    // numbers agree.
    const { characterRoleId } = requireRole(reader, roleId)
    return { count: countComments(reader.store, characterRoleId, reader.account) }
  },
)

export const roleEndpoints = [detail, theme, htmlTheme, commentCount]

/*
 * Answers requests for a role's details, its themes and its number of comments. The detail request
 * gets the role by id, or fails with 404, and `roleDetail` adds texts in the viewer's language to
 * what `roleCard` gives. Fields set after the card's replace those of the same name.
 */
import { commentsOn } from '../comments/comment'
import { endpoint, type Call } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { roles, type Role } from './role'
import { roleCard } from './roleCard'
import { noRole } from './texts'
import { wordsIn } from './words'

type Viewer = Pick<Call, 'language' | 'origin' | 'store'>

/** A role as its own pages and its chats show it. */
export function roleDetail(role: Role, viewer: Viewer) {
  const welcome = wordsIn(viewer.language, role.roleWelcome)
  return {
    ...roleCard(role, viewer),
    roleId: role.characterRoleId,
    roleDetailDesc: wordsIn(viewer.language, role.roleDetailDesc),
    welcome,
    roleWelcome: welcome,
    talkExample: [],
    roleSpeech: role.roleSpeech ?? '',
    ...(role.htmlTheme && { themeId: role.htmlTheme.themeId, theme: role.htmlTheme }),
  }
}

const detail = endpoint(
  'GET',
  '/ai/character/role/detail',
  { fields: { roleId: text } },
  ({ fields: { roleId }, ...call }) =>
    roleDetail(call.store.get(roles, roleId) ?? fail(404, noRole), call),
)

/**
 * An unknown role and one without a theme get the same answer, empty CSS, so this request doesn't
 * end in a 404.
 */
const theme = endpoint(
  'GET',
  '/ai/role/theme',
  { fields: { roleId: text } },
  ({ fields: { roleId }, store }) => store.get(roles, roleId)?.theme ?? { css: '' },
)

const htmlTheme = endpoint(
  'GET',
  '/ai/character/theme/detail',
  { fields: { themeId: text } },
  ({ fields: { themeId }, store }) => {
    // Themes are found through the roles that carry them, so every lookup lists the roles; if
    // several share a `themeId`, the first one's theme is sent.
    const role = store.list(roles).find((one) => one.htmlTheme?.themeId === themeId)
    return { data: role?.htmlTheme ?? fail(404, noRole) }
  },
)

const commentCount = endpoint(
  'GET',
  '/ai/character/comment/count',
  { fields: { roleId: text } },
  ({ fields: { roleId }, store, account }) => ({
    count: commentsOn(store, roleId, account).length,
  }),
)

export const roleEndpoints = [detail, theme, htmlTheme, commentCount]

/*
 * Fills a room with its role and then with the looks of its cards. The role has to come first,
 * since the HTML theme is chosen by its `themeId`; the two themes are then fetched side by side.
 * Each of them catches its own failure, so one that is missing holds up neither the other nor the
 * role.
 */
import type { HtmlThemeRecord, RoleThemeRecord } from '@/cards'
import { load } from '@/api/load'
import { modal } from '@/ui/dialogs/dialog'
import { roleAnswer } from './firstAnswers'
import type { RoleRecord } from './role'
import type { ChatRoom } from './room'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/detail': RoleRecord
    'GET /ai/role/theme': RoleThemeRecord & { data?: RoleThemeRecord }
    'GET /ai/character/theme/detail': { data?: HtmlThemeRecord }
    'GET /ai/character/comment/count': { count?: number }
  }
}

/** Loads who the role is, and then how its replies look. */
export async function loadRole(room: ChatRoom) {
  const answer = await roleAnswer
    .ask(room.roleId)
    .catch((error: unknown) => console.warn('The role did not load:', error))
  // A failed request was turned into undefined by the `catch` above and ends here.
  if (!answer) return
  if (answer.statusCode !== 200) return void (await modal.alert(answer.data.error))
  room.role = answer.data
  await Promise.all([loadCardTheme(room), loadHtmlTheme(room, answer.data)])
}

async function loadCardTheme(room: ChatRoom) {
  try {
    const answer = await load('/ai/role/theme', { roleId: room.roleId })
    // The theme is either the answer itself or lies under its `data`; a filled `css` tells which.
    const theme = answer.css ? answer : answer.data
    if (theme?.css) room.cardTheme = theme
  } catch (error) {
    console.warn('The theme of the cards did not load:', error)
  }
}

async function loadHtmlTheme(room: ChatRoom, { themeId, theme }: RoleRecord) {
  if (!themeId) return
  // A theme with a style that came with the role spares the request.
  if (theme?.style) return void (room.htmlTheme = theme)
  // Built into the role, not kept by the service.
  if (themeId.startsWith('theme-')) return
  try {
    const url = '/ai/character/theme/detail'
    room.htmlTheme = (await load(url, { themeId })).data
  } catch (error) {
    console.warn('The theme of the HTML cards did not load:', error)
  }
}

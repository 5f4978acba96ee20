/*
 * Lists the roles that an account has talked with, one row for each role, cut into pages. Finding
 * the page and making its rows are handed to `listInTurn` as two functions, so that long histories
 * are worked through in steps and one list at a time for each account.
 */
import type { Visit } from '@/profile/history/visits'
import { endpoint } from '../../frame/endpoint'
import { place, rowCount } from '../../frame/fields'
import { findFace, findRole } from '../../roles/access'
import { openingWords } from '../../roles/greeting'
import { addressOf } from '../../frame/pictures'
import { shortened, wordsIn } from '../../frame/words'
import { conversations, type Conversation } from '../../roles/conversation'
import { lastWords, longestPreview } from '../words'
import { listInTurn } from './listInTurn'

/** Every role that the account has opened and that is still there, the latest first. Its first page is 0. */
const list = endpoint(
  'GET',
  '/ai/character/role/browseHistory',
  { account: 'required', fields: { pageNum: place, pageSize: rowCount } },
  async ({ fields: { pageNum, pageSize }, ...reader }) => {
    const { account, store, language, origin } = reader
    // Runs only when the account's turn comes, so it sees the conversations as they are then, not
    // as they were at the request.
    const find = () => {
      const byRole = new Map<string, Conversation>()
      // The first conversation met for a role is the one kept, so the row shows the latest chat
      // only because the store lists the latest first. A Map keeps the order of insertion, which
      // carries that order over to the roles.
      for (const conversation of store.list(conversations, { owner: account.accountId }))
        if (!byRole.has(conversation.roleId)) byRole.set(conversation.roleId, conversation)
      // Roles that can't be found are dropped before the page is cut: otherwise pages would have
      // gaps and the total would count rows that never show.
      const latest = [...byRole.values()].filter(({ roleId }) => findFace(reader, roleId))
      // Page 2 of 20 rows starts at 40 and ends before 60. A page past the end is empty, with the
      // same total.
      const start = pageNum * pageSize
      return { page: latest.slice(start, start + pageSize), total: latest.length }
    }
    const { rows, total } = await listInTurn(reader, find, (conversation): Visit => {
      const { conversationId, roleId, lastUpdateTime } = conversation
      // Rows are made in later steps than the search, so the role may be gone by now. Its name and
      // welcome are then left undefined.
      const role = findRole(reader, roleId)
      return {
        conversationId,
        conversationRoleId: roleId,
        roleName: role && wordsIn(language, role.roleName),
        roleAvatar: addressOf(role?.roleAvatar ?? '', origin),
        roleWelcome: role && shortened(openingWords(role, language), longestPreview),
        lastChat: lastWords(store, conversationId),
        lastUpdateTime,
      }
    })
    return { histories: rows, total }
  },
)

export const browseHistoryEndpoints = [list]

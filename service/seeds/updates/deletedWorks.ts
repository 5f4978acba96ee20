import { isBegun, messages } from '../../chat/message'
import type { Translations } from '../../frame/words'
import { novelSessions } from '../../novels/session'
import { conversations } from '../../roles/conversation'
import { remainsOf as remainsOfRole } from '../../roles/remains'
import { coverOf, roles, type Role } from '../../roles/role'
import type { Store } from '../../store/store'
import { playThroughs } from '../../stories/playThrough'
import { premises } from '../../stories/premise'
import { remainsOf as remainsOfStory } from '../../stories/remains'

const deletedCharacter: Translations = {
  en: 'Deleted character',
  'zh-Hans': '已删除的角色',
  ja: '削除されたキャラクター',
  ko: '삭제된 캐릭터',
}
const deletedStory: Translations = {
  en: 'Deleted story',
  'zh-Hans': '已删除的故事',
  ja: '削除されたストーリー',
  ko: '삭제된 스토리',
}

/** Nothing once stayed of what was deleted, and nobody could read their chats with it any more. */
export function giveChatsAFace(store: Store) {
  const plant = (own: Pick<Role, 'characterRoleId' | 'roleName'> & Partial<Role>) => {
    const createTime = new Date().toISOString()
    store.put(roles, remainsOfRole({ id: 0, contentRating: 'G', createTime, ...own }))
  }
  for (const { accountId, roleId, conversationId } of store.each(conversations)) {
    if (!accountId || store.has(roles, roleId) || !isBegun(store, conversationId)) continue
    store.forgetSome(roles, roleId, Number.MAX_SAFE_INTEGER)
    const [greeting] = store.list(messages, { owner: conversationId, after: 0, limit: 1 })
    const roleWelcome = greeting?.chatMessage
    plant({ characterRoleId: roleId, roleName: deletedCharacter, roleWelcome })
  }
  for (const { premiseId } of store.each(playThroughs))
    if (!store.has(premises, premiseId))
      store.put(premises, remainsOfStory({ premiseId, title: deletedStory }))
  for (const { projectId } of store.each(novelSessions))
    if (!coverOf(store, projectId))
      plant({ characterRoleId: projectId, roleName: deletedStory, projectId })
}

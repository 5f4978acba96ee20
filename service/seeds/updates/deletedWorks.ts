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
  const orphans = store
    .list(conversations)
    .filter(({ accountId, roleId }) => accountId && !store.has(roles, roleId))
  for (const chat of orphans) {
    if (!isBegun(store, chat.conversationId)) continue
    store.put(conversations, { ...chat, isChat: true })
    store.forgetSome(roles, chat.roleId, Number.MAX_SAFE_INTEGER)
    const [greeting] = store.list(messages, { owner: chat.conversationId, after: 0, limit: 1 })
    const roleWelcome = greeting?.chatMessage
    plant({ characterRoleId: chat.roleId, roleName: deletedCharacter, roleWelcome })
  }
  for (const { premiseId } of store.list(playThroughs))
    if (!store.has(premises, premiseId))
      store.put(premises, remainsOfStory({ premiseId, title: deletedStory }))
  for (const { projectId } of store.list(novelSessions))
    if (!coverOf(store, projectId))
      plant({ characterRoleId: projectId, roleName: deletedStory, projectId })
}

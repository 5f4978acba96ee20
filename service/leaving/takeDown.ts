import { setImmediate as others } from 'node:timers/promises'
import { isBegun, messages } from '../chat/message'
import { accounts } from '../frame/account'
import { fail } from '../frame/failure'
import { anyRole } from '../roles/access'
import { conversations } from '../roles/conversation'
import { deletedRoles, nameless } from '../roles/deletedRole'
import { lastOpenRoles } from '../roles/role'
import { noRole } from '../roles/texts'
import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'
import { deletedStories, untitled } from '../stories/deletedStory'
import { lastOpenPremises, premises } from '../stories/premise'
import { noStory } from '../stories/texts'
import { picturesIn } from '../uploads/keepPictures'
import { uploads } from '../uploads/upload'
import { deleteRole } from './deleteRole'
import { deleteStory } from './deleteStory'

/**
 * An administrator removes a role from its readers, too, also after its author has deleted it. They
 * keep what was said in their chats, and nothing that its author wrote or showed.
 */
export async function takeDownRole(store: Store, roleId: string) {
  const role = anyRole(store, roleId)
  const remains = store.get(deletedRoles, roleId)
  const shown = [role, store.get(lastOpenRoles, roleId), remains]
  const removed = nameless(role ?? remains ?? fail(404, noRole))
  store.forgetSome(deletedRoles, roleId, Number.MAX_SAFE_INTEGER)
  if (role) await deleteRole(store, role, removed)
  else store.put(deletedRoles, removed)
  await removeGreetings(store, roleId)
  await removePictures(store, shown)
}

export async function takeDownStory(store: Store, premiseId: string) {
  const premise = store.get(premises, premiseId)
  const remains = store.get(deletedStories, premiseId)
  const shown = [premise, store.get(lastOpenPremises, premiseId), remains]
  store.forgetSome(deletedStories, premiseId, Number.MAX_SAFE_INTEGER)
  if (premise) await deleteStory(store, premise, untitled(premiseId))
  else store.put(deletedStories, remains ? untitled(premiseId) : fail(404, noStory))
  await removePictures(store, shown)
}

/** Chats without a word of their user's are nothing else. */
async function removeGreetings(store: Store, roleId: string) {
  const chats = store.list(conversations, { where: { roleId } })
  await inSteps((most) => {
    const some = chats.splice(0, most)
    for (const { conversationId } of some) {
      const [first] = store.list(messages, { owner: conversationId, after: 0, limit: 1 })
      if (!isBegun(store, conversationId)) store.forget(conversations, conversationId)
      else if (first?.position === 1 && first.chatRole === 'AI')
        store.delete(messages, first.chatId)
    }
    return some.length
  })
}

/** Those that whoever sent them shows nowhere else. */
async function removePictures(store: Store, shown: object) {
  for (const fileId of picturesIn(shown)) {
    const sender = store.ownerOf(uploads, fileId)
    if (!sender) continue
    const isAvatar = store.get(accounts, sender)?.avatar?.includes(fileId)
    if (!isAvatar && !store.isNamed(uploads, fileId)) store.delete(uploads, fileId)
    await others()
  }
}

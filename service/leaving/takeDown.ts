import { isUsed } from '../chat/isUsed'
import { messages } from '../chat/message'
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
  while (store.forgetOne(deletedRoles, roleId)) continue
  if (role) await deleteRole(store, role, removed)
  else store.put(deletedRoles, removed)
  // At once: nobody could find them again if the service ended before.
  removePictures(store, shown)
  await removeGreetings(store, roleId)
}

export async function takeDownStory(store: Store, premiseId: string) {
  const premise = store.get(premises, premiseId)
  const remains = store.get(deletedStories, premiseId)
  const shown = [premise, store.get(lastOpenPremises, premiseId), remains]
  while (store.forgetOne(deletedStories, premiseId)) continue
  if (premise) await deleteStory(store, premise, untitled(premiseId))
  else store.put(deletedStories, remains ? untitled(premiseId) : fail(404, noStory))
  removePictures(store, shown)
}

/** Chats into which their user has put nothing consist of them. */
async function removeGreetings(store: Store, roleId: string) {
  const chats = store.list(conversations, { where: { roleId } })
  await inSteps(store, () => {
    const chat = chats.pop()
    if (!chat) return false
    const owner = chat.conversationId
    const [first] = store.list(messages, { owner, after: 0, limit: 1 })
    if (!isUsed(store, chat)) store.forget(conversations, owner)
    else if (first?.position === 1 && first.chatRole === 'AI') store.delete(messages, first.chatId)
    return true
  })
}

/** Those that whoever sent them shows nowhere else. */
function removePictures(store: Store, shown: object) {
  for (const fileId of picturesIn(shown)) {
    const sender = store.ownerOf(uploads, fileId)
    const isAvatar = !!sender && store.get(accounts, sender)?.avatar?.includes(fileId)
    if (sender && !isAvatar && !store.isNamed(uploads, fileId)) store.delete(uploads, fileId)
  }
}

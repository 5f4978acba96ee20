import { announcementsIn } from '../activity/announcements'
import { isUsed } from '../chat/isUsed'
import { messages } from '../chat/message'
import { accounts } from '../frame/account'
import { fail } from '../frame/failure'
import { anyRole } from '../roles/access'
import { conversations } from '../roles/conversation'
import { deletedRoles, nameless } from '../roles/deletedRole'
import { lastOpenRoles, roles } from '../roles/role'
import { noRole } from '../roles/texts'
import { letOthersGoOn } from '../store/inSteps'
import type { Kind } from '../store/kind'
import type { Store } from '../store/store'
import { deletedStories, untitled } from '../stories/deletedStory'
import { lastOpenPremises, premises, type Premise } from '../stories/premise'
import { copyId, picturesIn } from '../uploads/keepPictures'
import { uploads } from '../uploads/upload'
import { worldbooks } from '../worldbooks/worldbook'
import { deleteRole } from './deleteRole'
import { deleteStory } from './deleteStory'

/**
 * An administrator removes a role from its readers, too, also after its author has deleted it. They
 * keep what was said in their chats, and nothing that its author wrote or showed.
 */
export const takeDownRole = (store: Store, roleId: string) =>
  takeDown(roleId, async () => {
    await removePictures(store, roleId, [roles, lastOpenRoles, deletedRoles])
    const role = anyRole(store, roleId)
    const removed = nameless(role ?? store.get(deletedRoles, roleId) ?? fail(404, noRole))
    if (role) await deleteRole(store, role, removed)
    else store.put(deletedRoles, removed)
    await removeGreetings(store, roleId)
  })

export const takeDownStory = (store: Store, premise: Premise) =>
  takeDown(premise.premiseId, async () => {
    await removePictures(store, premise.premiseId, [premises, lastOpenPremises, deletedStories])
    await deleteStory(store, premise, untitled(premise.premiseId))
  })

/** Works that are being removed. Of two that go at the same time, none keeps a picture for the other. */
const removedIds = new Set<unknown>()

async function takeDown(id: string, remove: () => Promise<void>) {
  removedIds.add(id)
  try {
    await remove()
  } finally {
    removedIds.delete(id)
  }
}

/** Chats into which their user has put nothing consist of them. */
async function removeGreetings(store: Store, roleId: string) {
  for (const chat of store.list(conversations, { where: { roleId } })) {
    const owner = chat.conversationId
    const [first] = store.list(messages, { owner, after: 0, limit: 1 })
    if (first?.position === 1 && first.chatRole === 'AI') store.delete(messages, first.chatId)
    if (!isUsed(store, chat)) store.forget(conversations, owner)
    await letOthersGoOn()
  }
}

/**
 * Removes the copies that readers have, and what its sender shows nowhere else. That comes before the
 * work goes: nobody could find them again if the service ended in between.
 */
async function removePictures(store: Store, removedId: string, kinds: Kind<never>[]) {
  const fileIds = picturesIn(kinds.map((kind) => store.get(kind, removedId)))
  const shown = new Set(picturesIn(await announcementsIn(store.dataDir)))
  for (const sender of new Set(fileIds.map((fileId) => store.ownerOf(uploads, fileId))))
    for (const work of worksOf(store, sender)) {
      for (const fileId of picturesIn(work)) shown.add(fileId)
      await letOthersGoOn()
    }
  for (const fileId of fileIds) {
    store.delete(uploads, copyId(fileId, removedId))
    if (!shown.has(fileId)) store.delete(uploads, fileId)
    await letOthersGoOn()
  }
}

/** Whatever may go on showing the pictures of an account. */
function* worksOf(store: Store, accountId = ''): Generator<object> {
  yield store.get(accounts, accountId) ?? {}
  for (const work of store.eachBelow(accountId, uploads))
    if (!removedIds.has(work.characterRoleId) && !removedIds.has(work.premiseId)) yield work
  for (const { worldbookId } of store.list(worldbooks, { owner: accountId }))
    yield* store.eachBelow(worldbookId, uploads)
}

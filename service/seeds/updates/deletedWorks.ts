/*
 * Brings the traces of deleted works in older stores into their present form. `setRemainsApart`
 * moves characters and stories without an account into kinds of their own, and `giveChatsAFace`
 * adds nameless remains where a chat, play-through or novel session points at nothing.
 * `settlePictures` then gives the remains copies of the pictures they show, so it has to run after
 * both. `detachDeletedMods` depends on none of them and looks only at the bindings of world books.
 */
import { isBegun, messages } from '../../chat/message'
import { accounts } from '../../frame/account'
import { mods } from '../../mods/mod'
import { novelSessions } from '../../novels/session'
import { conversations } from '../../roles/conversation'
import { deletedRoles, nameless, remainsOf as remainsOfRole } from '../../roles/deletedRole'
import { coverOf, roles } from '../../roles/role'
import type { Kind } from '../../store/kind'
import type { Store } from '../../store/store'
import { deletedStories, remainsOf as remainsOfStory, untitled } from '../../stories/deletedStory'
import { playThroughs } from '../../stories/playThrough'
import { premises } from '../../stories/premise'
import { keptImages } from '../../studio/dreams/keptImages'
import { drawnBy } from '../../studio/drawing/collection'
import { worlds } from '../../studio/worlds/world'
import { copyPicture, picturesIn } from '../../uploads/keepPictures'
import { uploads } from '../../uploads/upload'
import { detach } from '../../worldbooks/orphanBook'
import { bindings, entries, worldbooks } from '../../worldbooks/worldbook'

/** What stayed of deleted works once stood among the others, and belonged to nobody. */
export function setRemainsApart(store: Store) {
  for (const role of store.each(roles)) {
    // An empty account is what marks remains here; works with an author stay where they are.
    if (role.accountId) continue
    // Added before the character is forgotten, so a run that stops in between loses nothing.
    // Remains that already stand under this id are kept, not replaced.
    store.add(deletedRoles, remainsOfRole(role))
    store.forget(roles, role.characterRoleId)
  }
  for (const premise of store.each(premises)) {
    if (premise.accountId) continue
    store.add(deletedStories, remainsOfStory(premise))
    store.forget(premises, premise.premiseId)
  }
}

/** Before that nothing stayed of them, and nobody could read their chats with them any more. */
export function giveChatsAFace(store: Store) {
  for (const { accountId, conversationId, ...chat } of store.each(conversations)) {
    const characterRoleId = chat.roleId
    // Remains count as known, too. Of several chats with one lost character, the first that passes
    // the checks creates them and gives them its greeting; the others then find them.
    const isKnown = store.has(roles, characterRoleId) || store.has(deletedRoles, characterRoleId)
    if (isKnown || !accountId || !isBegun(store, conversationId)) continue
    // The character itself is gone, but follows, for instance, may still hang on its id. Each call
    // clears some of that, and the loop ends when nothing is left.
    while (store.forgetOne(roles, characterRoleId)) continue
    // The oldest message of the chat serves as the welcome, which is the only thing of the
    // character that can still be recovered here.
    const [greeting] = store.list(messages, { owner: conversationId, after: 0, limit: 1 })
    const roleWelcome = greeting?.chatMessage ?? ''
    store.put(deletedRoles, { ...nameless({ characterRoleId }), roleWelcome })
  }
  // Several people may have played the same lost story; it still ends up with a single record.
  for (const { premiseId } of store.each(playThroughs))
    if (!store.has(premises, premiseId)) store.add(deletedStories, untitled(premiseId))
  // A novel is known by its cover or by remains that carry its project. If it has neither, the id
  // of the project serves as the id of the character, too.
  for (const { projectId } of store.each(novelSessions))
    if (!coverOf(store, projectId) && !store.list(deletedRoles, { where: { projectId } }).length)
      store.put(deletedRoles, nameless({ characterRoleId: projectId, projectId }))
}

/** Those of deleted works once stayed when nothing showed them; drawn ones went with their author. */
export function settlePictures(store: Store) {
  // Originals are deleted only at the very end: several works may show one picture, and each must
  // still find it to copy it.
  const settled = new Set<string>()
  // Looks up the owner at each call. Once the work of one author has claimed an upload in the loop
  // below, later works no longer see it as nobody's.
  const nobodysIn = (shown: object) =>
    picturesIn(shown).filter(
      (fileId) => store.has(uploads, fileId) && !store.ownerOf(uploads, fileId),
    )
  // Copies to the given work the uploads of nobody that it shows, and drawn pictures as well, even
  // though those have an owner.
  const settle = <Work extends object>(kind: Kind<Work>, id: string, shown: object) => {
    const drawn = picturesIn(shown).filter((fileId) => drawnBy(store, fileId))
    for (const fileId of [...nobodysIn(shown), ...drawn]) {
      copyPicture(store, fileId, { kind: kind.name, id })
      settled.add(fileId)
    }
  }
  // Kinds whose records have no `accountId` at all pass this check like those where it is empty.
  for (const kind of [deletedRoles, deletedStories, mods, worldbooks] as Kind<object>[])
    for (const work of store.each(kind))
      if (!('accountId' in work && work.accountId)) settle(kind, kind.id(work), work)
  // Pictures of an entry are filed under its book, whoever owns that, so the copies belong to the
  // book as a whole.
  for (const entry of store.each(entries)) settle(worldbooks, entry.worldbookId, entry)
  // Their authors may show them elsewhere: a deleted character's in the cast of a story.
  for (const kind of [roles, premises, worlds, mods, worldbooks, keptImages, accounts])
    for (const work of store.each(kind as Kind<{ accountId: string }>))
      for (const fileId of work.accountId ? nobodysIn(work) : [])
        store.put(uploads, { ...store.get(uploads, fileId)!, accountId: work.accountId })
  // An upload that an author has claimed just now stays. In the test, `shared` goes to the author
  // of `closed`, while the original of `face` is deleted and only the copy remains.
  for (const fileId of settled) if (!store.ownerOf(uploads, fileId)) store.delete(uploads, fileId)
}

/** Mods once left their book attached to nothing, and it stayed when its author had left. */
export function detachDeletedMods(store: Store) {
  // Bindings to anything but a mod are left alone. What becomes of the book itself is up to
  // `detach`.
  for (const binding of store.each(bindings))
    if (binding.targetType === 'mod' && !store.has(mods, binding.targetId)) detach(store, binding)
}

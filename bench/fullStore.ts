/*
 * Prepares a temporary data folder for a measurement and can fill its store with a large,
 * repeatable set of records. One function owns the folder: it lets a callback write through a
 * short-lived service, closes the store, hands the path to the real work and deletes the folder
 * afterwards. The other is meant for that callback and derives accounts, roles, mods and chats
 * from running numbers, so that records refer to each other without any lookup.
 */
import { mkdtempSync } from 'node:fs'
import { rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createAccount } from '../service/frame/account'
import { interactions } from '../service/activity/notice'
import { messages } from '../service/chat/message'
import { reviews } from '../service/mods/market/reviews/review'
import { mods } from '../service/mods/mod'
import { modRights } from '../service/mods/right'
import { requireAnyRole } from '../service/roles/access'
import { comments } from '../service/roles/comment'
import { conversations } from '../service/roles/conversation'
import { follows } from '../service/roles/follow'
import { views } from '../service/roles/view'
import { roles } from '../service/roles/role'
import { createService } from '../service/service'
import type { Store } from '../service/store/store'
import { plantTalk } from '../service/testing/talk'

/** A folder with what a service of its own has written into it. */
export async function inFolder<T>(
  write: (store: Store) => void,
  work: (dataDir: string) => Promise<T>,
) {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const { store } = createService({ dataDir, dev: false })
  // The result of write isn't awaited, so it has to finish its writing before it returns; the
  // store is closed right after it.
  write(store)
  store.close()
  // The folder goes whether work succeeds or throws. An error while deleting is swallowed, so it
  // can't take the place of work's own result or error.
  try {
    return await work(dataDir)
  } finally {
    // Windows deletes no file that is still open.
    await rm(dataDir, { recursive: true }).catch(() => {})
  }
}

const minute = 60_000
/**
 * Times run forward from 300 days ago and start over after 400,000 minutes, about 278 days, so the
 * ones made by time() stay in the past.
 */
const begin = Date.now() - 300 * 24 * 60 * minute

/** What years of use leave behind: about fifty records for each role, a tenth as many authors. */
export function fill(store: Store, roleCount: number) {
  // Choose a roleCount that 20 divides, so that the divisions here stay whole and the ids with
  // them. 1000 roles mean 500 accounts, of which the first 100 are authors, and 50 mods.
  const userCount = roleCount / 2
  const time = (index: number) => new Date(begin + (index % 400_000) * minute).toISOString()
  const user = (index: number) => `${50_000 + (index % userCount)}`
  const role = (index: number) => `role-${index % roleCount}`
  const mod = (index: number) => `mod-${index % (roleCount / 20)}`
  // These records serve as patterns: copies keep every field that isn't replaced below. They must
  // be in the store already, so an empty store won't do.
  const known = requireAnyRole(store, 'mr-hale')
  const knownMod = store.get(mods, 'honest-dice')!
  const { review: knownReview, comment: knownComment } = plantTalk(store)

  store.transaction(() => {
    for (let index = 0; index < userCount; index++)
      createAccount(store, { accountId: user(index), nickName: `Reader ${index}` })
    // Authors repeat after a tenth of the roles: with 1000 roles, numbers 7, 107 and 207 belong to
    // account 50007, which has ten in all.
    for (let index = 0; index < roleCount; index++)
      store.put(roles, {
        ...known,
        characterRoleId: role(index),
        id: 10_000 + index,
        accountId: user(index % (roleCount / 10)),
        roleName: `${names[index % names.length]} ${index}`,
        tags: [known.tags[index % known.tags.length]!],
        createTime: time(index * 7),
      })
    for (let index = 0; index < roleCount / 20; index++)
      store.put(mods, { ...knownMod, modId: mod(index), accountId: user(index) })
  })
  const chatCount = roleCount * 5
  // Chats are written a thousand to a transaction, always in full batches: 1000 roles give 5000
  // chats in five transactions.
  for (let first = 0; first < chatCount; first += 1000)
    store.transaction(() => {
      for (let index = first; index < first + 1000; index++) talk(index)
    })

  // Puts nine records for a chat: the conversation, five messages, a follow, a view and a notice.
  // Reviews and comments add 0.4 on average and mod rights 0.5, so five chats for a role make
  // 49.5.
  function talk(index: number) {
    const accountId = user(index)
    // Chats that follow each other in time go to roles far apart: numbers 0, 1 and 2 go to roles
    // 0, 31 and 62.
    const roleId = role(index * 31)
    const conversationId = `chat-${index}`
    const createTime = time(index)
    const chat = { conversationId, accountId, roleId, conversationTitle: '', createTime }
    store.put(conversations, { ...chat, lastUpdateTime: createTime, isChat: true })
    for (let position = 1; position <= 5; position++)
      store.put(messages, {
        chatId: `${conversationId}-${position}`,
        conversationId,
        position,
        chatRole: position % 2 ? 'AI' : 'USER',
        chatMessage: 'The keeper counts ships that never come.',
        isV3: false,
        isPinned: false,
        createTime,
      })
    store.put(follows, { accountId, what: 'role', id: roleId, followedAt: createTime })
    store.put(views, { accountId, characterRoleId: roleId, lastViewedAt: createTime })
    const told = { messageId: `told-${index}`, accountId: user(index * 7), senderUserId: accountId }
    store.put(interactions, { ...told, type: 'follow', isRead: 0, createTime: begin + index })
    // Some things everybody talks about.
    if (index % 5 === 0) {
      const { modId } = knownMod
      store.put(reviews, { ...knownReview, reviewId: `review-${index}`, modId, accountId })
      const rootId = index % 2 ? knownComment.commentId : undefined
      // Of the multiples of five, the odd ones answer the planted comment and the even ones stand
      // on their own: 5 and 15 are answers, 10 and 20 are not.
      store.put(comments, { ...knownComment, commentId: `comment-${index}`, accountId, rootId })
    }
    if (index % 2)
      store.put(modRights, {
        accountId,
        modId: mod(index),
        kind: 'free_permanent',
        acquiredAt: createTime,
      })
  }
}

const names = ['Iris', 'Basil', '慢熱', 'ゆき', '하린', 'Otto', 'Juniper', '守燈人']

import { randomUUID } from 'node:crypto'
import type {} from '@/studio/dreams/client'
import { pageOf, paging } from '../../frame/paging'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { listOf, text, textUpTo } from '../../frame/fields'
import { requireRoom } from '../../frame/room'
import { badFields } from '../../frame/texts'
import { addressOf, storedPicture } from '../../frame/pictures'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { picturesFor } from '../drawing/collection'
import { rolePictures } from '../drawing/drawingTask'
import { roleTasks } from './roleTasks'

/** A picture that somebody had drawn for a role and kept. */
interface KeptImage {
  id: string
  accountId: string
  /** Empty: filed under no role. */
  roleId: string
  imageUrl: string
  createTime?: string
}

export const keptImages = defineKind<KeptImage>({
  name: 'keptImage',
  id: ({ id }) => id,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

const imagesOf = (store: Store, accountId: string, ofRole: string) =>
  store.list(keptImages, { owner: accountId, where: { roleId: ofRole } })

const list = endpoint(
  'GET',
  '/ai/character/image/listImage',
  { account: 'required', fields: { ...paging, roleId: text } },
  ({ fields: { roleId, ...range }, account, store, origin }) => {
    const { page, ...rest } = pageOf(imagesOf(store, account.accountId, roleId), range)
    const imageList = page.map(({ id, imageUrl, createTime }) => ({
      id,
      imageUrl: addressOf(imageUrl, origin),
      createTime,
    }))
    return { imageList, ...rest }
  },
)

/** One that is there already isn't added again: its sender may not have heard of the first time. */
function unkept({ store, account, origin }: Asker<Account>, roleId: string, images: string[]) {
  const stored = (url: string) => storedPicture(url, origin)
  const own = imagesOf(store, account.accountId, roleId)
  const known = new Set(own.map(({ imageUrl }) => stored(imageUrl)))
  return [...new Set(images.map(stored))].filter((url) => !known.has(url))
}

function keep({ store, account: { accountId } }: Asker<Account>, roleId: string, images: string[]) {
  const createTime = new Date().toISOString()
  store.transaction(() => {
    // The first one is to stand first.
    for (const imageUrl of images.toReversed())
      store.put(keptImages, { id: randomUUID(), accountId, roleId, imageUrl, createTime })
  })
}

/** The app has the whole gallery at once. */
const mostImages = 10_000

const address = textUpTo(2000)

const add = endpoint(
  'POST',
  '/ai/character/image/addImage',
  { account: 'evenBanned', fields: { imageUrlList: listOf(address), roleId: text } },
  ({ fields: { imageUrlList, roleId }, ...reader }) => {
    if (!imageUrlList.every((url) => /^https?:\/\//.test(url))) fail(400, badFields)
    const images = unkept(reader, roleId, imageUrlList)
    // What is refused stays with its drawing until there is room.
    if (images.length) requireRoom(reader.store, keptImages, reader.account.accountId, mostImages)
    keep(reader, roleId, images)
  },
)

/**
 * Named by their ids, whatever the field is called. A drawing that its user hasn't decided on is listed
 * under the id of its task, with the first of its pictures. The others are kept.
 */
const remove = endpoint(
  'POST',
  '/ai/character/image/deleteImage',
  { account: 'evenBanned', fields: { roleId: text, imageUrlList: listOf(text) } },
  ({ fields: { imageUrlList }, ...reader }) => {
    const { store, account } = reader
    const { accountId } = account
    for (const id of imageUrlList) {
      if (store.get(keptImages, id)?.accountId === accountId) store.delete(keptImages, id)
      const task = store.get(roleTasks, id)
      const drawing = store.get(rolePictures, id)
      if (task?.accountId !== accountId || task.isCollected || !drawing) continue
      store.put(roleTasks, { ...task, isCollected: true })
      keep(reader, task.roleId, unkept(reader, task.roleId, picturesFor(drawing).slice(1)))
    }
  },
)

export const keptImageEndpoints = [list, add, remove]

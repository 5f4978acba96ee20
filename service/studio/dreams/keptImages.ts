import { randomUUID } from 'node:crypto'
import type {} from '@/studio/dreams/client'
import { pageOf, paging } from '../../frame/paging'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { listOf, text, textUpTo } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { addressOf, storedPicture } from '../../frame/pictures'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'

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
  store.list(keptImages, { owner: accountId }).filter(({ roleId }) => roleId === ofRole)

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

const address = textUpTo(2000)

/** One that is there already isn't added again: its sender may not have heard of the first time. */
const add = endpoint(
  'POST',
  '/ai/character/image/addImage',
  { account: 'evenBanned', fields: { imageUrlList: listOf(address), roleId: text } },
  ({ fields: { imageUrlList, roleId }, account: { accountId }, store, origin }) => {
    if (!imageUrlList.every((url) => /^https?:\/\//.test(url))) fail(400, badFields)
    const stored = (url: string) => storedPicture(url, origin)
    const known = new Set(
      imagesOf(store, accountId, roleId).map(({ imageUrl }) => stored(imageUrl)),
    )
    const sent = imageUrlList.map(stored)
    const createTime = new Date().toISOString()
    store.transaction(() => {
      // The first one is to stand first.
      for (const imageUrl of [...new Set(sent)].filter((url) => !known.has(url)).reverse())
        store.put(keptImages, { id: randomUUID(), accountId, roleId, imageUrl, createTime })
    })
  },
)

/** Named by their ids, whatever the field is called. */
const remove = endpoint(
  'POST',
  '/ai/character/image/deleteImage',
  { account: 'evenBanned', fields: { roleId: text, imageUrlList: listOf(text) } },
  ({ fields: { imageUrlList }, account, store }) => {
    for (const id of imageUrlList)
      if (store.get(keptImages, id)?.accountId === account.accountId) store.delete(keptImages, id)
  },
)

export const keptImageEndpoints = [list, add, remove]

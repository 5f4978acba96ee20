/*
 * Keeps the pictures that authors upload and tells how far each one is through moderation. An
 * upload is stored as pending, and showPicture stamps it once a mod is saved with it. The stored
 * state is never rewritten for that: stateOf works out the accepted state from the stamp whenever
 * a picture is described or its state is asked for.
 */
import type { CreatorMediaState } from '@/mods/client/creatorImages'
import { pageOf, paging } from '../../frame/paging'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { file } from '../../frame/fields'
import { addressOf } from '../../frame/pictures'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { noPicture } from '../../uploads/texts'
import { keepUpload, shownSize } from '../../uploads/upload'

/** A picture of an author, for any of their mods. */
export interface CreatorImage {
  imageId: number
  accountId: string
  url: string
  width: number
  height: number
  state: CreatorMediaState
  /** When a mod was first saved with it. */
  shownAt?: number
}

export const creatorImages = defineKind<CreatorImage>({
  name: 'creatorImage',
  id: ({ imageId }) => String(imageId),
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  // Ids rise with each upload, so the id can stand in for a time when pictures are put in order.
  time: ({ imageId }) => imageId,
})

/** Nobody here looks at pictures: what waits for that is accepted once a mod was saved with it. */
const stateOf = ({ state, shownAt }: CreatorImage): CreatorMediaState =>
  state === 'pending' && shownAt ? 'accepted' : state

/**
 * Gives undefined for a mod without a picture: a missing id becomes an empty key and 0 becomes
 * "0", and neither is ever handed out, as ids start at 1.
 */
export function pictureState(store: Store, imageId?: number) {
  const image = store.get(creatorImages, String(imageId ?? ''))
  return image && stateOf(image)
}

const describe = (image: CreatorImage, origin: string) => ({
  imageId: String(image.imageId),
  imageUrl: addressOf(image.url, origin),
  moderationState: stateOf(image),
  pixelWidth: image.width,
  pixelHeight: image.height,
})

const list = endpoint(
  'GET',
  '/ai/creator/image/list',
  { account: 'required', fields: paging, code: 0 },
  ({ fields, account: { accountId }, store, origin }) => {
    const owned = store.list(creatorImages, { owner: accountId })
    const { page } = pageOf(owned, fields)
    return { total: owned.length, imageList: page.map((image) => describe(image, origin)) }
  },
)

const upload = endpoint(
  'POST',
  '/ai/creator/image/upload',
  { account: 'required', fields: { file }, code: 0 },
  async ({ fields: { file }, ...call }) => {
    const { store, account, origin } = call
    // Measured before the file is kept, so that one that isn't a picture is refused without
    // leaving an upload behind.
    const size = shownSize(Buffer.from(await file.arrayBuffer())) ?? fail(400, noPicture)
    const url = await keepUpload(call, file, 'image')
    // Ids are shared by all accounts, so the newest picture is sought without an owner. Nothing is
    // awaited between this and the put, which keeps two uploads at once from taking the same id.
    const [newest] = store.list(creatorImages, { limit: 1 })
    const image: CreatorImage = {
      imageId: (newest?.imageId ?? 0) + 1,
      accountId: account.accountId,
      url,
      ...size,
      state: 'pending',
    }
    return describe(store.put(creatorImages, image), origin)
  },
)

/** The author's own picture, with which a mod is saved. */
export function showPicture({ store, account }: Asker, imageId: number): CreatorImage {
  const image = store.get(creatorImages, String(imageId))
  // A picture of somebody else gets the same answer as one that doesn't exist.
  if (!image || image.accountId !== account?.accountId) return fail(400, noPicture)
  // The first stamp stays when the picture is used again.
  return store.put(creatorImages, { ...image, shownAt: image.shownAt ?? Date.now() })
}

export const imageEndpoints = [list, upload]

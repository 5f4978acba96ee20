/*
 * Lists the worlds that wait for review, page by page, for administrators.
 */
import { pageOf, paging } from '../frame/paging'
import { endpoint } from '../frame/endpoint'
import { worlds } from '../studio/worlds/world'
import { worldFor } from '../studio/worlds/worldFor'

export const worldQueue = endpoint(
  'GET',
  '/ai/character/world/waitReviewList',
  { account: 'admin', fields: paging },
  ({ fields, ...reader }) => {
    // Only the store is taken out; the reader stays whole because worldFor needs it for each
    // world.
    const { store } = reader
    const waiting = store.list(worlds, { where: { worldVisibility: 'waitReview' } })
    const { page, ...rest } = pageOf(waiting, fields)
    return {
      worldList: page.map((world) => worldFor(reader, world)),
      ...rest,
    }
  },
)

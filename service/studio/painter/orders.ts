import { accounts } from '../../frame/account'
import { fail } from '../../frame/failure'
import { patience, wait } from '../../model/patience'
import { reasonOf } from '../../model/server'
import { anyRole } from '../../roles/access'
import { putRole } from '../../roles/role'
import { giveBack } from '../../shop/points'
import { letOthersGoOn } from '../../store/inSteps'
import type { Kind } from '../../store/kind'
import { memory } from '../../store/memory'
import { NotStored, type Store } from '../../store/store'
import { readUpload } from '../../uploads/readUpload'
import { isShowable, uploads } from '../../uploads/upload'
import { addressOfPicture } from '../drawing/collection'
import { illustrations, rolePictures, type DrawingTask } from '../drawing/drawingTask'
import { manyDrawings } from '../drawing/texts'
import { momentOf } from './moment'
import { configuredPainter, paint } from './painter'
import { removeUnseen } from './unseen'
import { within } from './within'
import { withoutText } from './withoutText'

interface Order {
  kind: Kind<DrawingTask>
  task: DrawingTask
}

/** Of each account, those that were paid for come first. */
const kinds = [illustrations, rolePictures]

/** So many pictures of one account wait at once. */
const mostOpen = 20
/** Whoever's turn comes later than this has their credits back: the server may be hanging. */
const longestWait = 15 * 60_000

/**
 * Has a picture drawn. Without a picture server it comes from the collection, and takes no work. Call
 * it in one transaction with the payment.
 */
export function orderDrawing(store: Store, kind: Kind<DrawingTask>, task: DrawingTask) {
  if (!configuredPainter()) return void store.put(kind, task)
  const open = kinds.reduce((sum, one) => sum + store.count(one, task.accountId), 0)
  if (open >= mostOpen) fail(429, manyDrawings)
  store.put(kind, { ...task, state: 'ordered' })
  void drawOrders(store)
}

const desk = memory(() => ({ isBusy: false, lastServed: '' }))

/** One picture after the other, also those that the service was at when it ended. */
export async function drawOrders(store: Store) {
  const now = desk(store)
  if (now.isBusy) return
  now.isBusy = true
  try {
    for (let order; (order = nextOrder(store, now.lastServed));) {
      now.lastServed = order.task.accountId
      await carryOut(store, order)
      await letOthersGoOn()
    }
  } catch (error) {
    console.error('Ordered pictures have to wait for the next order:', error)
  } finally {
    now.isBusy = false
  }
  await removeUnseen(store).catch((error) => console.error('Unseen pictures stay:', error))
}

/** Accounts take turns, in the order of their ids: nobody waits behind somebody with many orders. */
function nextOrder(store: Store, lastServed: string): Order | undefined {
  const waiting = kinds.flatMap((kind) => [...store.counts(kind).keys()]).sort()
  const owner = waiting.find((accountId) => accountId > lastServed) ?? waiting[0]
  if (!owner) return undefined
  const orders = kinds.map((kind) => ({
    kind,
    // Authors who order anew have given up what they ordered before.
    task: store
      .list(kind, { owner, where: { state: 'ordered' } })
      .at(kind === rolePictures ? 0 : -1),
  }))
  return orders.find((order): order is Order => !!order.task)
}

async function carryOut(store: Store, { kind, task }: Order) {
  const picture = await draw(store, task).catch((error) =>
    console.error(`A picture was not drawn: ${reasonOf(error)}`),
  )
  await onceThereIsRoom(() =>
    store.transaction(() => {
      const { taskId, accountId } = task
      // Read again: it may have been filed under a role meanwhile. It is missing if a full disk has
      // undone the order.
      const now = store.get(kind, taskId)
      if (!now || !store.has(accounts, accountId)) return store.delete(kind, taskId)
      const { paymentId } = store.put(kind, { ...now, state: picture ? 'drawn' : 'failed' })
      if (picture) {
        store.put(uploads, { ...picture, fileId: taskId, accountId })
        giveFace(store, now)
      } else if (paymentId) giveBack(store, { paymentId })
    }),
  )
}

/** Its author may have chosen another face meanwhile. */
function giveFace(store: Store, { taskId, roleId = '', replaces }: DrawingTask) {
  const role = replaces && anyRole(store, roleId)
  if (!role || role.roleAvatar !== replaces) return
  const roleAvatar = addressOfPicture(taskId)
  // The collection has both pictures of a face in one folder.
  const hasBorrowed = role.roleBackground === replaces.replace('/avatar.', '/cover.')
  const roleBackground = hasBorrowed ? roleAvatar : role.roleBackground
  putRole(store, { ...role, roleAvatar, roleBackground })
}

async function draw(store: Store, task: DrawingTask) {
  const painter = configuredPainter()
  if (!painter) throw new Error('PICTURES_URL is empty')
  if (Date.now() - task.createdAt > longestWait) throw new Error('its turn came too late')
  const prompt = task.isReply ? await momentOf(store, task) : task.prompt
  const { fileId = '', denoise = 1 } = task.reference ?? {}
  const file = readUpload(store, fileId)
  if (fileId && !file) throw new Error('the picture that it goes by is gone')
  const wish = { ...task, prompt, reference: file && { file, denoise } }
  const picture = await within(patience.firstPiece, (signal) => paint(painter, wish, signal))
  const shown = withoutText(picture)
  if (!isShowable(picture)) throw new Error('its server answers a picture that is too large')
  return shown
}

const roomCheck = 60_000

/** A full disk takes nothing. The picture waits for room: drawn anew, it might cost its owner anew. */
async function onceThereIsRoom(keep: () => void) {
  for (;;)
    try {
      return keep()
    } catch (error) {
      if (!(error instanceof NotStored)) throw error
      console.error('A drawn picture waits for room on the disk:', error.message)
      await wait(roomCheck, new AbortController().signal)
    }
}

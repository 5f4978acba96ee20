/*
 * Takes orders for pictures, tells how far they are and serves those that are drawn on request. An
 * order becomes a task in the store, whose id the caller then uses to ask for its state and
 * address. Orders with a key get an id computed from account and key, so that a repeated order
 * meets its earlier task. A task without a state has its picture drawn from the task itself by the
 * last endpoint, and one with a state has it under the uploads.
 */
import { createHash, randomUUID } from 'node:crypto'
import { picturePrice } from '@/chat/room/pictures/price'
import { noCredits } from '../shop/texts'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { number, optional, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { pay } from '../shop/points'
import { drawIllustration } from '../studio/drawing/draw'
import { illustrations, stateOf } from '../studio/drawing/drawingTask'
import { drawingFailed } from '../studio/drawing/texts'
import { orderDrawing } from '../studio/painter/orders'
import { isPictureOfReply } from './replyPictures'
import { noMessage } from './texts'

const longestPrompt = 500
const longestSide = 2048

const create = endpoint(
  'POST',
  '/ai/zimage/task/create',
  {
    account: 'required',
    fields: {
      prompt: text,
      width: number,
      height: number,
      roleId: optional(text),
      idempotencyKey: optional(text),
    },
  },
  ({ fields: { idempotencyKey = '', ...wish }, ...caller }) => {
    const { accountId } = caller.account
    const { store } = caller
    // Both ends count: 1 and 2048 are allowed, 0 and 2049 are not. NaN fails both comparisons and
    // is refused as well.
    const isDrawable = [wish.width, wish.height].every((side) => side >= 1 && side <= longestSide)
    if (!wish.prompt.trim() || wish.prompt.length > longestPrompt || !isDrawable)
      fail(400, badFields)
    const taskId = idempotencyKey ? nameOf(accountId, idempotencyKey) : randomUUID()
    store.transaction(() => {
      // Looking up, paying and ordering share one transaction, so that an order sent twice can't
      // be paid for twice. A task without a state counts as known, too.
      const known = store.get(illustrations, taskId)
      // What came to nothing is drawn anew, and paid for anew.
      if (known && known.state !== 'failed') return
      const task = { taskId, accountId, ...wish, createdAt: Date.now() }
      // Pictures that belong to a reply come with it, and have prompts of their own.
      if (idempotencyKey.startsWith('cg:')) {
        // What follows the three characters of the prefix tells which picture of which reply is
        // meant.
        if (!isPictureOfReply(caller, idempotencyKey.slice(3))) fail(404, noMessage)
        return orderDrawing(store, illustrations, task)
      }
      const payment =
        pay(store, accountId, picturePrice, 'picture') ??
        fail(402, noCredits, { required: picturePrice })
      // The task keeps the id of its payment, which ties the points spent to this drawing.
      orderDrawing(store, illustrations, { ...task, paymentId: payment.paymentId, isReply: true })
    })
    return { taskId }
  },
)

/** The same wish has the same name, and is therefore drawn only once. */
const nameOf = (accountId: string, key: string) =>
  createHash('sha256').update(`${accountId} ${key}`).digest('hex').slice(0, 32)

const detail = endpoint(
  'GET',
  '/ai/zimage/task/detail',
  { account: 'required', fields: { taskId: text } },
  ({ fields: { taskId }, account, store, language, origin }) => {
    const task = store.get(illustrations, taskId)
    // An unknown task and one of another account get the same answer.
    if (task?.accountId !== account.accountId) return fail(404, badFields)
    const taskState = stateOf(task)
    const path = task.state ? `/uploads/${taskId}` : `/pictures/illustrations/${taskId}.svg`
    return {
      taskState,
      resultImgPath: taskState === 'SUCCESS' ? origin + path : '',
      taskErrMsg: taskState === 'ERROR' ? drawingFailed[language] : '',
    }
  },
)

const picture = endpoint(
  'GET',
  '/pictures/illustrations/:file',
  { open: true, fields: { file: text } },
  ({ fields: { file }, store }) => {
    const task = store.get(illustrations, file.replace(/\.svg$/, ''))
    // A task with a state has its picture elsewhere, so nothing is drawn for it here.
    if (!task || task.state) return fail(404, badFields)
    return new Response(drawIllustration(task), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    })
  },
)

export const illustrationEndpoints = [create, detail, picture]

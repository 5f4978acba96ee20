import { createHash, randomUUID } from 'node:crypto'
import { noCredits } from '../shop/texts'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { number, optional, text } from '../frame/fields'
import { badFields } from '../frame/texts'
import { pay } from '../shop/points'
import { defineKind } from '../store/kind'
import { drawIllustration } from '../studio/drawing/draw'
import type { DrawingTask } from '../studio/drawing/drawingTask'
import { isPictureOfReply } from './replyPictures'
import { noMessage } from './texts'

const tasks = defineKind<DrawingTask>({
  name: 'illustration',
  id: (task) => task.taskId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})
/** As the app tells it before the order. */
const price = 15
const longestPrompt = 500
const longestSide = 2048
const drawingTime = 3000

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
    const isDrawable = [wish.width, wish.height].every((side) => side >= 1 && side <= longestSide)
    if (!wish.prompt.trim() || wish.prompt.length > longestPrompt || !isDrawable)
      fail(400, badFields)
    const taskId = idempotencyKey ? nameOf(accountId, idempotencyKey) : randomUUID()
    store.transaction(() => {
      if (store.get(tasks, taskId)) return
      // Pictures that belong to a reply come with it.
      if (idempotencyKey.startsWith('cg:')) {
        if (!isPictureOfReply(caller, idempotencyKey.slice(3))) fail(404, noMessage)
      } else if (!pay(store, accountId, price, 'picture')) fail(402, noCredits, { required: price })
      store.put(tasks, { taskId, accountId, ...wish, createdAt: Date.now() })
    })
    return { taskId }
  },
)

/** The same for the same wish, which is therefore drawn only once. */
const nameOf = (accountId: string, key: string) =>
  createHash('sha256').update(`${accountId} ${key}`).digest('hex').slice(0, 32)

const detail = endpoint(
  'GET',
  '/ai/zimage/task/detail',
  { account: 'required', fields: { taskId: text } },
  ({ fields: { taskId }, account, store, origin }) => {
    const task = store.get(tasks, taskId)
    if (task?.accountId !== account.accountId) return fail(404, badFields)
    const isDone = Date.now() - task.createdAt >= drawingTime
    return {
      taskState: isDone ? 'SUCCESS' : 'RUNNING',
      resultImgPath: isDone ? `${origin}/pictures/illustrations/${taskId}.svg` : '',
      taskErrMsg: '',
    }
  },
)

const picture = endpoint(
  'GET',
  '/pictures/illustrations/:file',
  { open: true, fields: { file: text } },
  ({ fields: { file }, store }) => {
    const task = store.get(tasks, file.replace(/\.svg$/, '')) ?? fail(404, badFields)
    return new Response(drawIllustration(task), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    })
  },
)

export const illustrationEndpoints = [create, detail, picture]

import { randomUUID } from 'node:crypto'
import type { ModerationResult } from '@/review/moderationTask'
import { accounts, isRunning, type Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail, Failure } from '../frame/failure'
import { text } from '../frame/fields'
import { longList } from '../frame/texts'
import { requireOwnRole } from '../roles/access'
import { published, putRole } from '../roles/role'
import { noRole } from '../roles/texts'
import { memory } from '../store/memory'
import { defineKind } from '../store/kind'

/** 400 is a result too: refused, or in need of consent. */
export interface Outcome {
  status: 200 | 400
  result: ModerationResult
}

interface Task {
  taskId: string
  accountId: string
  /** Equal requests carry the same one. */
  key: string
  outcome?: Outcome
}

const tasks = defineKind<Task>({
  name: 'moderationTask',
  id: ({ taskId }) => taskId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/** Ids of the tasks that this service is working on; a crash forgets them. */
const underWay = memory(() => new Map<string, string>())

/** Each is held until it has its verdict. */
const mostAtOnce = 100

/** Has something read, which takes a while. Equal requests share a task while it runs. */
export function moderate<Reading>(
  { store, account, request }: Asker<Account>,
  read: () => Promise<Reading>,
  work: (reading: Reading) => Outcome,
): Response {
  const { accountId } = account
  const key = `${accountId} ${request.headers.get('X-Idempotency-Key') ?? randomUUID()}`
  const running = underWay(store)
  const known = running.get(key)
  if (known) return Response.json({ taskId: known }, { status: 202 })
  const own = [...running.keys()].filter((one) => one.startsWith(`${accountId} `))
  if (own.length >= mostAtOnce) fail(400, longList(mostAtOnce))
  const taskId = randomUUID()
  store.put(tasks, { taskId, accountId, key })
  running.set(key, taskId)
  void read().then((reading) => {
    running.delete(key)
    try {
      // Whoever has left or was suspended meanwhile publishes nothing.
      const author = store.get(accounts, accountId)
      if (!author || isRunning(author.ban)) return
      const outcome = store.transaction(() => work(reading))
      store.put(tasks, { taskId, accountId, key, outcome })
    } catch (error) {
      console.error('A moderation task did not end:', error)
    }
  })
  return Response.json({ taskId }, { status: 202 })
}

const readTask = endpoint(
  'GET',
  '/ai/character/role/moderation-task/:taskId',
  { account: 'required', fields: { taskId: text } },
  ({ fields: { taskId }, store, account }) => {
    const { accountId, key, outcome } = store.get(tasks, taskId) ?? fail(404, noRole)
    if (accountId !== account.accountId) fail(403, noRole)
    if (outcome) return Response.json(outcome.result, { status: outcome.status })
    if (underWay(store).get(key) === taskId) return Response.json({}, { status: 202 })
    throw new Failure(500, noRole, { status: 'orphaned' })
  },
)

/**
 * AI moderation would rather see the role among those for adults. Its author agrees, or an
 * administrator does.
 */
const promote = endpoint(
  'POST',
  '/ai/character/role/:roleId/promote-r18',
  { account: 'required', fields: { roleId: text } },
  ({ fields: { roleId }, ...call }) => {
    const role = requireOwnRole(call, roleId)
    if (role.reviewStatus === 'suggest_r18')
      putRole(call.store, { ...published(role), contentRating: 'R18', reviewStatus: 'passed' })
    // It has been already where the answer was lost.
    else if (role.roleVisibility !== 'public' || role.contentRating !== 'R18') fail(409, noRole)
    return { moderation: 'published' as const, roleId }
  },
)

export const moderationEndpoints = [readTask, promote]

import { randomUUID } from 'node:crypto'
import type { ModerationResult } from '@/review/moderationTask'
import { accounts, type Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail, Failure } from '../frame/failure'
import { text } from '../frame/fields'
import { longList } from '../frame/texts'
import { anyRole, requireOwnRole } from '../roles/access'
import { published, putRole } from '../roles/role'
import { noRole } from '../roles/texts'
import { memory } from '../store/memory'
import { defineKind } from '../store/kind'
import { overtaken } from './texts'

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

const duration = 4000

/** Each is held until it has its verdict. */
const mostAtOnce = 100

/**
 * Has something moderated, which takes a few seconds, or until it was read. Equal requests share a
 * task while it runs.
 */
export function moderate<Reading>(
  { store, account, request }: Asker<Account>,
  work: (reading?: Reading) => Outcome,
  read?: () => Promise<Reading>,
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
  const end = (reading?: Reading) => {
    running.delete(key)
    try {
      // Whoever has left meanwhile publishes nothing.
      if (!store.get(accounts, accountId)) return
      const outcome = store.transaction(() => work(reading))
      store.put(tasks, { taskId, accountId, key, outcome })
    } catch (error) {
      console.error('A moderation task did not end:', error)
    }
  }
  if (read) void read().then(end)
  else setTimeout(end, duration).unref()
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
    const { store, language } = call
    if (requireOwnRole(call, roleId).reviewStatus !== 'suggest_r18') fail(409, noRole)
    return moderate(call, () => {
      const role = anyRole(store, roleId)
      // Other words stand there by now, or it was deleted.
      if (role?.reviewStatus !== 'suggest_r18')
        return { status: 400, result: { moderation: 'rejected', error: overtaken[language] } }
      putRole(store, { ...published(role), contentRating: 'R18', reviewStatus: 'passed' })
      return { status: 200, result: { moderation: 'published', roleId } }
    })
  },
)

export const moderationEndpoints = [readTask, promote]

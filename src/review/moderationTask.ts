import { sha1 } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { http, type CallOptions } from '@/api/http'
import { realClock, type Clock } from '@/platform/clock'
import { storage, storedText } from '@/platform/storage'

/** What AI moderation made of a role. */
export interface ModerationResult {
  moderation?: 'published' | 'to_human_review' | 'skipped' | 'rejected'
  roleId?: string | number
  error?: string
  /** The role may be published as one for adults. */
  canPublishAsNSFW?: boolean
  /** It may be published once its author accepts that fewer people will see it. */
  requiresDistributionAcknowledgement?: boolean
  distributionWarning?: string
}

type Failure =
  | 'SUBMIT_ERROR'
  | 'SERVER_RESPONSE_INVALID'
  | 'TASK_EXPIRED'
  | 'TASK_FORBIDDEN'
  | 'TASK_ORPHANED'
  | 'TASK_TIMEOUT'

/** A moderation without a result. What the service said of it stands in `data`. */
export class ModerationTaskError extends Error {
  constructor(
    readonly code: Failure,
    readonly data?: ModerationResult & { snapshot?: unknown },
    readonly statusCode?: number,
  ) {
    super(data?.error ?? code)
  }
}

const pendingKey = 'pending_moderation_task'
const period = 2000
const pauseAfterFault = 5000
const mostReads = 210

const running = new Map<string, Promise<ModerationResult>>()

/**
 * Sends what needs moderation and waits for its result, which may take minutes. Equal requests share
 * one run, and one that is sent again carries the same key, so that the service makes one of both.
 */
export function submitWithPolling(
  endpoint: string,
  options: CallOptions = {},
  clock: Clock = realClock,
): Promise<ModerationResult> {
  const identity = `${endpoint}|${JSON.stringify(options.data || {})}`
  const known = running.get(identity)
  if (known) return known
  const run = submit(endpoint, options, keyOf(identity), clock)
  running.set(identity, run)
  const forget = () => void running.delete(identity)
  run.then(forget, forget)
  return run
}

const keyOf = (identity: string) =>
  `sha1:${bytesToHex(sha1(utf8ToBytes(`moderation-task-poller:v1|${identity}`)))}`

async function submit(endpoint: string, options: CallOptions, key: string, clock: Clock) {
  const header = { ...options.header, 'X-Hybrid-Polling': 'true', 'X-Idempotency-Key': key }
  const { statusCode, data } = await http.request({
    ...options,
    url: endpoint,
    method: 'POST',
    header,
  })
  if (statusCode !== 200 && statusCode !== 202)
    throw new ModerationTaskError('SUBMIT_ERROR', data, statusCode)
  const { taskId } = (data ?? {}) as { taskId?: string }
  if (taskId) return follow(taskId, { endpoint, requestConfig: options }, clock)
  if (statusCode === 202) throw new ModerationTaskError('SERVER_RESPONSE_INVALID', data)
  return data as ModerationResult
}

/** The verdict on what was under way when the app was closed, as soon as there is one. */
export async function verdictLeft(clock: Clock = realClock) {
  const task = storage.get(pendingKey) as { taskId: string } | undefined
  // Guests are told none, and would ask for a quarter of an hour.
  const isHeard = storedText('accountId') && !running.size
  return task && isHeard ? follow(task.taskId, task, clock) : undefined
}

/** What is under way is noted on the device until it has ended for good. */
async function follow(taskId: string, request: object, clock: Clock) {
  note({ taskId, ...request, startedAt: clock.now() })
  try {
    const result = await pollUntilDone(taskId, clock)
    note()
    return result
  } catch (error) {
    const { code } = error as ModerationTaskError
    if (code === 'TASK_EXPIRED' || code === 'TASK_ORPHANED') note()
    throw error
  }
}

function note(task?: object) {
  try {
    if (task) storage.set(pendingKey, task)
    else storage.remove(pendingKey)
  } catch (error) {
    console.warn('The moderation task could not be noted:', error)
  }
}

async function pollUntilDone(taskId: string, clock: Clock): Promise<ModerationResult> {
  for (let read = 0; read < mostReads; read++) {
    const outcome = await readTask(taskId)
    if (typeof outcome === 'object') return outcome
    await new Promise<void>((resolve) => clock.after(outcome, resolve))
  }
  throw new ModerationTaskError('TASK_TIMEOUT')
}

/** The result, or how long to wait before the task is asked for again. */
async function readTask(taskId: string): Promise<ModerationResult | number> {
  const url = `/ai/character/role/moderation-task/${taskId}` as const
  const answer = await http.get(url, { background: true }).catch((error: unknown) => {
    console.warn('[ModerationPoll] network error, retry in 5 s:', error)
  })
  if (!answer) return pauseAfterFault
  const { statusCode, data } = answer
  if (statusCode === 404) throw new ModerationTaskError('TASK_EXPIRED')
  if (statusCode === 403) throw new ModerationTaskError('TASK_FORBIDDEN')
  if (statusCode === 500 && (data as { status?: string }).status === 'orphaned')
    throw new ModerationTaskError('TASK_ORPHANED', data)
  if (statusCode === 202) return period
  const isResult = typeof data === 'object' && data !== null
  if ((statusCode === 200 || statusCode === 400) && isResult) return data
  console.warn('[ModerationPoll] no use of this answer, retry in 5 s:', statusCode, data)
  return pauseAfterFault
}

declare module '@/api/answers' {
  interface Answers {
    [task: `GET /ai/character/role/moderation-task/${string}`]: ModerationResult
    [promotion: `POST /ai/character/role/${string}/promote-r18`]: ModerationResult
  }
}

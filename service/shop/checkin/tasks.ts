import type { CheckinTask, TaskType } from '@/shop/checkin/client'
import { isMember, type Account } from '../../frame/account'
import { configuredModels } from '../../model/languageModel'
import { publicRoles } from '../../roles/publicRoles'
import { addBonus, addFreeChats } from '../points'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { bonusLifetime, draw, freeChatLifetime } from './chest'
import { dayOf } from './streak'

/** What an account has done on one day of what the daily tasks ask for. */
interface TaskDay {
  accountId: string
  day: string
  done: Partial<Record<TaskType, number>>
  claimed: TaskType[]
}

const taskDays = defineKind<TaskDay>({
  name: 'taskDay',
  id: ({ accountId, day }) => `${accountId} ${day}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/** How often each is to be done, in the order in which they are shown. */
const targets = {
  chat_5: 5,
  new_card: 1,
  leave_comment: 1,
  switch_model: 1,
  search_role: 1,
  view_score: 1,
  favorite_role: 1,
  share_role: 1,
} satisfies Partial<Record<TaskType, number>>
type SingleTask = keyof typeof targets
/** Nobody can switch where there is one model, or meet somebody new where nobody is. */
const singleTasks = (store: Store) =>
  (Object.keys(targets) as SingleTask[]).filter((type) => {
    if (type === 'switch_model') return configuredModels().length !== 1
    return type !== 'new_card' || hasNewcomers(store)
  })

/** So long after it has appeared, a character counts as new. */
export const newFor = 7 * 24 * 3600_000

/** Only who is new all day long counts, since no task should come or go in the middle of a day. */
function hasNewcomers(store: Store) {
  const begin = Date.parse(dayOf())
  const end = begin + 24 * 3600_000
  return publicRoles({ store, account: undefined }).some(
    ({ publishedAt, recommendStatus, projectId }) =>
      publishedAt < begin &&
      end - publishedAt < newFor &&
      recommendStatus !== 'demoted' &&
      !projectId,
  )
}

const pointsForTask = 20
const freeChatsForTask = 3

const today = (store: Store, accountId: string): TaskDay => {
  const day = dayOf()
  return store.get(taskDays, `${accountId} ${day}`) ?? { accountId, day, done: {}, claimed: [] }
}

/** The user did once what a daily task asks for. */
export function countTask(store: Store, accountId: string, type: SingleTask) {
  store.transaction(() => {
    const tasks = today(store, accountId)
    const done = Math.min((tasks.done[type] ?? 0) + 1, targets[type])
    store.put(taskDays, { ...tasks, done: { ...tasks.done, [type]: done } })
  })
}

export const hasClaimedToday = (store: Store, accountId: string) =>
  today(store, accountId).claimed.length > 0

export const closeTasksOfToday = (store: Store, accountId: string) =>
  store.put(taskDays, {
    ...today(store, accountId),
    done: targets,
    claimed: [...singleTasks(store), 'all_complete'],
  })

export function tasksOf(store: Store, accountId: string): CheckinTask[] {
  const { done, claimed } = today(store, accountId)
  const describe = (type: TaskType, target: number, progress: number) => ({
    type,
    target,
    progress,
    completed: progress >= target,
    claimed: claimed.includes(type),
  })
  const single = singleTasks(store).map((type) => describe(type, targets[type], done[type] ?? 0))
  const completed = single.filter((task) => task.completed).length
  return [...single, describe('all_complete', single.length, completed)]
}

/** Grants a completed task's reward, once. */
export function claimTask(store: Store, account: Account, type: TaskType) {
  const { accountId } = account
  return store.transaction(() => {
    const task = tasksOf(store, accountId).find((one) => one.type === type)
    if (!task?.completed || task.claimed) return undefined
    const tasks = today(store, accountId)
    store.put(taskDays, { ...tasks, claimed: [...tasks.claimed, type] })
    if (type === 'all_complete') {
      const treasureBox = draw(isMember(account) ? 'task_milestone' : 'task_normal')
      const { tempScore, tempScoreExpireAt } = treasureBox
      addBonus(store, accountId, tempScore, 'task_box', tempScoreExpireAt)
      return { success: true as const, rewardType: 'treasure_box' as const, treasureBox }
    }
    addBonus(store, accountId, pointsForTask, 'daily_task', Date.now() + bonusLifetime)
    const chatsEnd = Date.now() + freeChatLifetime
    addFreeChats(store, accountId, freeChatsForTask, 'daily_task', chatsEnd)
    return {
      success: true as const,
      rewardType: 'points' as const,
      tempScoreReward: pointsForTask,
      deepseekReward: freeChatsForTask,
    }
  })
}

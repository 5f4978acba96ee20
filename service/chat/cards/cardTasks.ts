/*
 * Carries a paid card order from its stored task to a finished role. A task gets a timer, and when
 * that fires the conversation is read, a card is written from it, and the role and the task's new
 * state are stored together; a failure stores that state and gives the payment back instead. The
 * set of ids under way lives in memory, so listing an account's tasks also picks up running ones
 * that no timer holds.
 */
import type { LocaleCode } from '@/i18n'
import { accounts } from '../../frame/account'
import type { Text } from '../../frame/language'
import { giveBack, type Payment } from '../../shop/points'
import { roles } from '../../roles/role'
import { anyRole } from '../../roles/access'
import { newRole } from '../../studio/roles/write'
import { memory } from '../../store/memory'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { writeCard } from '../writer/card'
import { messages } from '../message'

/** A card that is to be made of a conversation. */
export interface CardTask {
  taskId: string
  accountId: string
  conversationId: string
  sourceRoleId: string
  summaryMode: 'smart' | 'none'
  skipV3: boolean
  /** The role that it takes the place of. */
  targetRoleId?: string
  language: LocaleCode
  payment: Payment
  createdAt: number
  state: 'running' | 'done' | 'failed'
  madeRoleId?: string
}

export const cardTasks = defineKind<CardTask>({
  name: 'cardTask',
  id: ({ taskId }) => taskId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createdAt }) => createdAt,
})

export const workingTime = 12_000
/** How long its author is told of a failure. */
const remembered = 10 * 60_000

/** Those that this service works on; after a restart they are begun again. */
const underWay = memory(() => new Set<string>())

/**
 * The id is noted before the timer starts, so that a listing in the meantime doesn't begin the
 * same task twice.
 */
export function workOn(store: Store, task: CardTask) {
  underWay(store).add(task.taskId)
  // A task begun again waits for the rest of its time: 5 seconds after creation 7 are left, and
  // after an hour none. The unref lets the process end without waiting for the timer.
  const left = Math.max(0, task.createdAt + workingTime - Date.now())
  setTimeout(() => void finish(store, task), left).unref()
}

async function finish(store: Store, task: CardTask) {
  try {
    // The store lists the newest first, so this hands the writer the conversation from its start.
    const said = store.list(messages, { owner: task.conversationId }).reverse()
    const card = await writeCard(said, task.language)
    store.transaction(() => {
      // Writing the card took time in which the account may have been deleted, so it is looked up
      // again; without it neither role nor task is stored.
      const account = store.get(accounts, task.accountId)
      if (!account) return
      const role = anyRole(store, task.targetRoleId ?? '') ?? newRole(account)
      const contentLastEditedAt = new Date().toISOString()
      store.put(roles, { ...role, ...card, contentLastEditedAt })
      store.put(cardTasks, { ...task, state: 'done', madeRoleId: role.characterRoleId })
    })
  } catch (error) {
    console.error('A card was not made:', error)
    store.transaction(() => {
      // For a deleted account nothing is written, or the task would come back after its owner.
      // Otherwise the failed state and the refund stand or fall together.
      if (!store.get(accounts, task.accountId)) return
      store.put(cardTasks, { ...task, state: 'failed' })
      giveBack(store, task.payment)
    })
  } finally {
    underWay(store).delete(task.taskId)
  }
}

/** What an account waits for, newest first, and what failed a little while ago. */
export function openTasks(store: Store, accountId: string): CardTask[] {
  const own = store.list(cardTasks, { owner: accountId })
  for (const task of own)
    if (task.state === 'running' && !underWay(store).has(task.taskId)) workOn(store, task)
  // Failures are timed from the task's creation, not from the moment they happened.
  return own.filter(
    ({ state, createdAt }) =>
      state === 'running' || (state === 'failed' && Date.now() - createdAt < remembered),
  )
}

const steps: Text[] = [
  {
    en: 'Reading the conversation',
    'zh-Hans': '正在读对话',
    'zh-Hant': '正在讀對話',
    ja: '会話を読んでいます',
    ko: '대화를 읽고 있어요',
  },
  {
    en: 'Writing the character',
    'zh-Hans': '正在写角色',
    'zh-Hant': '正在寫角色',
    ja: 'キャラクターを書いています',
    ko: '캐릭터를 쓰고 있어요',
  },
  {
    en: 'Drawing the portrait',
    'zh-Hans': '正在画头像',
    'zh-Hant': '正在畫頭像',
    ja: 'アイコンを描いています',
    ko: '프로필 사진을 그리고 있어요',
  },
]

export function progressOf({ createdAt }: CardTask, language: LocaleCode) {
  // The cap at 0.99 keeps the step's index below 3 when a task overruns. After 6 of 12 seconds the
  // part is 0.5, which gives 50 percent and, from 1.5 rounded down, the second step.
  const part = Math.min(0.99, (Date.now() - createdAt) / workingTime)
  return {
    progressPct: Math.floor(part * 100),
    progressLabel: steps[Math.floor(part * steps.length)]![language],
  }
}

import type { LocaleCode } from '@/i18n'
import type { Payment } from '../shop/points'
import { defineKind } from '../store/kind'
import type { MadeCard } from './madeCard'

/** What a card is asked for with. */
export interface CardOrder {
  accountId: string
  conversationId: string
  /** The last message when the card was ordered. */
  lastChatId?: string
  sourceRoleId: string
  summaryMode: 'smart' | 'none'
  skipV3: boolean
  /** The role that the card takes the place of. */
  targetRoleId?: string
  /** Whether the replaced role gets another face, too. */
  regenerateImages?: boolean
}

/** What a card's writer chose, and its role doesn't tell. */
export interface ChosenLook {
  colours: string[]
  letters: string
  /** What a painter was told. */
  picture: string
}

/** A card that is to be made of a conversation. */
export interface CardTask extends CardOrder {
  taskId: string
  language: LocaleCode
  payment: Payment
  createdAt: number
  state: 'running' | 'done' | 'failed'
  failedAt?: number
  /** While the task is under way: the card that it is to change, as it stood before. */
  made?: MadeCard
  madeRoleId?: string
  look?: ChosenLook
  /** Where the task has changed a card: what that said before, and what it says instead. */
  before?: object
  after?: object
  /** All that the card said before, in records of older builds. */
  replaced?: object
}

export const cardTasks = defineKind<CardTask>({
  name: 'cardTask',
  id: ({ taskId }) => taskId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createdAt }) => createdAt,
})

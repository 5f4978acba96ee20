import { shallowReactive } from 'vue'
import { useSession } from '@/account'
import { storage } from '@/platform/storage'
import { chatIdOf, type ChatMessage } from '../../session'
import type { Ratio } from './ratios'

/** A picture that the user has ordered for a reply, until it hangs there. */
export interface PictureOrder {
  chatId: string
  ratio: Ratio
  /** Names the wish. Whatever is asked for under the same key is one task, drawn and paid once. */
  key: string
  taskId?: string
  state: 'generating' | 'success' | 'failed'
  url?: string
  /** Why the service doesn't draw it. */
  refusal?: { reason: string; needsCredits: boolean }
}

interface StoredOrder extends PictureOrder {
  accountId: string
  orderedAt: number
}

const storageKey = 'velmora_chat_picture_orders'
const day = 24 * 3600_000
/** The service keeps a picture for a month. An order that never arrived would be sent, and paid. */
const keptFor = ({ taskId }: PictureOrder) => (taskId ? 30 * day : day)

const orders = shallowReactive(new Map<string, PictureOrder>())
/** The account whose stored orders were taken up last. */
let readFor: string | undefined

export function orderOf(row: ChatMessage): PictureOrder | undefined {
  const { accountId } = useSession()
  if (readFor !== accountId) readOrders(accountId)
  return orders.get(chatIdOf(row)) ?? orders.get(String(row.id))
}

/** An order that is still open outlives the page, so that a reload doesn't lose the picture. */
export function setOrder(order: PictureOrder) {
  orders.set(order.chatId, order)
  const { accountId } = useSession()
  writeOrders([...storedOrders(order.chatId), { ...order, accountId, orderedAt: Date.now() }])
}

/** The order has ended. What became of it can be shown for as long as the app is open. */
export function closeOrder(order: PictureOrder) {
  orders.set(order.chatId, order)
  writeOrders(storedOrders(order.chatId))
}

export function removeOrder({ chatId }: PictureOrder) {
  orders.delete(chatId)
  writeOrders(storedOrders(chatId))
}

function readOrders(accountId: string) {
  readFor = accountId
  for (const order of storedOrders())
    if (order.accountId === accountId) orders.set(order.chatId, { ...order, state: 'generating' })
}

function storedOrders(except?: string): StoredOrder[] {
  const stored = (storage.get(storageKey) ?? []) as StoredOrder[]
  return stored.filter(
    (order) => order.chatId !== except && Date.now() - order.orderedAt < keptFor(order),
  )
}

function writeOrders(stored: StoredOrder[]) {
  try {
    storage.set(storageKey, stored)
  } catch (error) {
    console.warn('The orders of pictures were not stored:', error)
  }
}

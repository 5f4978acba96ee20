import type { BindingTarget } from '@/worldbooks'
import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import type { Store } from '../store/store'
import { mayRead, readableBook } from './access'
import { isLater } from './lore'
import { detach } from './orphanBook'
import { bindingId, bindings, worldbooks, type Worldbook } from './worldbook'

/**
 * The book of a role or a mod. One that its owner has made private is out of others' reach, and so
 * is one that a role has got after it was closed.
 */
export function boundBook(
  store: Store,
  target: BindingTarget,
  closedAt?: string,
): Worldbook | undefined {
  const binding = store.get(bindings, bindingId(target))
  if (isLater(binding?.attachedAt, closedAt)) return undefined
  const book = binding && store.get(worldbooks, binding.worldbookId)
  return book && mayRead(book, binding.accountId) ? book : undefined
}

type Binder = Pick<Asker<Account>, 'store' | 'account'>

/** A target has one book: this one takes the place of another. */
export function attach(call: Binder, worldbookId: string, target: BindingTarget) {
  const { store, account } = call
  const book = readableBook(call, worldbookId)
  if (store.get(bindings, bindingId(target))?.worldbookId === worldbookId) return
  const attachedAt = new Date().toISOString()
  store.transaction(() => {
    detach(store, target)
    store.put(bindings, { ...target, worldbookId, accountId: account.accountId, attachedAt })
    store.put(worldbooks, { ...book, useCount: book.useCount + 1 })
  })
}

/** What a role that is published says of its book: one that is gone by now is none. */
export function attachToRole(call: Binder, targetId: string, worldbookId?: string) {
  const { store, account } = call
  const target = { targetType: 'character', targetId } as const
  // Also where an administrator saves the role, who may not read its author's private book.
  if (worldbookId && store.get(bindings, bindingId(target))?.worldbookId === worldbookId) return
  const book = store.get(worldbooks, worldbookId ?? '')
  if (book && mayRead(book, account.accountId)) attach(call, book.worldbookId, target)
  else detach(store, target)
}

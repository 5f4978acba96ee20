import type { BindingTarget } from '@/studio'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, text } from '../../frame/fields'
import { mods } from '../../mods/mod'
import { roles } from '../../roles/role'
import type { Store } from '../../store/store'
import { mayRead, readableBook } from './access'
import { bookFor } from './books'
import { notYours } from './texts'
import { bindingId, bindings, worldbooks, type Worldbook } from './worldbook'

/** The book of a role or a mod. One that its owner has made private is out of others' reach. */
export function boundBook(store: Store, target: BindingTarget): Worldbook | undefined {
  const binding = store.get(bindings, bindingId(target))
  const book = binding && store.get(worldbooks, binding.worldbookId)
  return book && mayRead(book, binding.accountId) ? book : undefined
}

/** A target has one book: this one takes the place of another. */
export function attach(call: Asker<Account>, worldbookId: string, target: BindingTarget) {
  const { store, account } = call
  const book = readableBook(call, worldbookId)
  if (store.get(bindings, bindingId(target))?.worldbookId === worldbookId) return
  store.transaction(() => {
    store.put(bindings, { ...target, worldbookId, accountId: account.accountId })
    store.put(worldbooks, { ...book, useCount: book.useCount + 1 })
  })
}

/** What a role that is published says of its book: one that is gone by now is none. */
export function attachToRole(call: Asker<Account>, targetId: string, worldbookId?: string) {
  const { store, account } = call
  const target = { targetType: 'character', targetId } as const
  const book = store.get(worldbooks, worldbookId ?? '')
  if (book && mayRead(book, account.accountId)) attach(call, book.worldbookId, target)
  else store.delete(bindings, bindingId(target))
}

const ofTarget = { targetType: oneOf(['character', 'mod']), targetId: text }

function requireOwnTarget({ store, account }: Asker<Account>, target: BindingTarget) {
  const { targetType, targetId } = target
  const owned = targetType === 'mod' ? store.get(mods, targetId) : store.get(roles, targetId)
  if (!account.isAdmin && owned?.accountId !== account.accountId) fail(403, notYours)
}

const list = endpoint(
  'GET',
  '/ai/character/worldbook/bindings',
  { account: 'required', fields: ofTarget },
  ({ fields: target, ...call }) => {
    requireOwnTarget(call, target)
    const book = boundBook(call.store, target)
    return { list: book ? [bookFor(call, book)] : [] }
  },
)

const bind = endpoint(
  'POST',
  '/ai/character/worldbook/bind',
  { account: 'required', fields: { ...ofTarget, worldbookId: text } },
  ({ fields: { worldbookId, ...target }, ...call }) => {
    requireOwnTarget(call, target)
    attach(call, worldbookId, target)
  },
)

/** Removes the named book only: the next one may have been attached already. */
const unbind = endpoint(
  'POST',
  '/ai/character/worldbook/unbind',
  { account: 'required', fields: { ...ofTarget, worldbookId: text } },
  ({ fields: { worldbookId, ...target }, ...call }) => {
    requireOwnTarget(call, target)
    const id = bindingId(target)
    if (call.store.get(bindings, id)?.worldbookId === worldbookId) call.store.delete(bindings, id)
  },
)

export const bindingEndpoints = [list, bind, unbind]

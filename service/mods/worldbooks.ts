/*
 * Shows, sets and removes the world book of a mod or a role. All three endpoints first check that
 * the asker owns the target, and only then touch the binding. A target has one book at most, which
 * list still wraps in an array.
 */
import type { BindingTarget } from '@/worldbooks'
import type { Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { oneOf, text } from '../frame/fields'
import { anyRole } from '../roles/access'
import { attach, boundBook } from '../worldbooks/bindings'
import { bookFor } from '../worldbooks/books'
import { detach } from '../worldbooks/orphanBook'
import { notYours } from '../worldbooks/texts'
import { bindingId, bindings } from '../worldbooks/worldbook'
import { anyMod } from './access'

/** Which book a mod or a role has. */
const ofTarget = { targetType: oneOf(['character', 'mod']), targetId: text }

/**
 * A target that isn’t found has no accountId, so it gets the same 403 as somebody else’s, and so
 * does a mod left without an author. Admins pass in each of these cases.
 */
function requireOwnTarget({ store, account }: Asker<Account>, target: BindingTarget) {
  const { targetType, targetId } = target
  const owned = targetType === 'mod' ? anyMod(store, targetId) : anyRole(store, targetId)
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
    // This covers the target only; whether the asker may use the book is left to attach, which
    // gets the call for it.
    requireOwnTarget(call, target)
    attach(call, worldbookId, target)
  },
)

/** Removes the named book only: the next one may have been attached already. */
const unbind = endpoint(
  'POST',
  '/ai/character/worldbook/unbind',
  { account: 'evenBanned', fields: { ...ofTarget, worldbookId: text } },
  ({ fields: { worldbookId, ...target }, ...call }) => {
    requireOwnTarget(call, target)
    // If book A is named but B is bound by now, or nothing is, the call ends without an error and
    // changes nothing.
    const known = call.store.get(bindings, bindingId(target))
    if (known?.worldbookId === worldbookId) detach(call.store, target)
  },
)

export const bindingEndpoints = [list, bind, unbind]

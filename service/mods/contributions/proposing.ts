/*
 * Lets an account propose a change to somebody else's open mod, list its own proposals and
 * withdraw a pending one. Submitting stores the source as the contributor found it next to the
 * proposed one, which is what later merging compares against. Lookups across proposals use the
 * outline, which carries a hash in place of the long sources.
 */
import { randomUUID } from 'node:crypto'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { optional, text, textUpTo } from '../../frame/fields'
import { longList } from '../../frame/texts'
import { readSource } from '../authoring/source'
import { requireListedMod } from '../access'
import { sourceIn } from '../mod'
import { closedMod, noMod, notNow } from '../texts'
import {
  contributionOf,
  contributions,
  describe,
  hashOf,
  listedContributions,
  type Contribution,
} from './contribution'
import { sourceText } from '../authoring/source'

const mostRows = 100
const mostProposals = 1000

const submit = endpoint(
  'POST',
  '/ai/mod/contribution/submit',
  {
    account: 'required',
    fields: { modId: text, proposedSourceJson: sourceText, note: optional(textUpTo(1000)) },
    code: 0,
  },
  ({ fields: { modId, proposedSourceJson, note = '' }, store, account, language }) => {
    const mod = requireListedMod(store, modId)
    const { accountId } = account
    if (!mod.isOpen || mod.accountId === accountId)
      return fail(403, closedMod, { errorCode: 'mod_closed' })
    // Kept with the proposal, so versions published later don't alter what the change is measured
    // from.
    const base = sourceIn(language, mod.versions[0])
    const proposed = readSource(proposedSourceJson, base.params)
    const hash = hashOf(proposed)
    // Whoever got no answer sends the same again.
    const own = listedContributions(store).filter((one) => one.accountId === accountId)
    // A repeated request gets the id of the pending proposal instead of a second one. This comes
    // before the limit, so a resend still succeeds for an account that has reached it.
    const known = own.find(
      (one) =>
        one.modId === modId &&
        one.status === 'pending' &&
        one.note === note.trim() &&
        one.hash === hash,
    )
    if (known) return { contributionId: known.contributionId }
    // Settled and withdrawn proposals count as well, since own isn't filtered by status.
    if (own.length >= mostProposals) fail(400, longList(mostProposals))
    const { contributionId } = store.put<Contribution>(contributions, {
      contributionId: randomUUID(),
      modId,
      accountId,
      status: 'pending',
      language,
      base,
      proposed,
      note: note.trim(),
      createTime: new Date().toISOString(),
      comments: [],
    })
    return { contributionId }
  },
)

const mine = endpoint(
  'GET',
  '/ai/mod/contribution/mine',
  { account: 'required', code: 0 },
  (call) => ({
    items: listedContributions(call.store)
      .filter(({ accountId }) => accountId === call.account.accountId)
      .slice(0, mostRows)
      .map((one) => describe(one, call)),
  }),
)

const withdraw = endpoint(
  'POST',
  '/ai/mod/contribution/withdraw',
  { account: 'evenBanned', fields: { contributionId: text }, code: 0 },
  ({ fields: { contributionId }, ...call }) => {
    const contribution = contributionOf(call, contributionId)
    // Somebody else's proposal gets the same answer as an unknown id, so its existence isn't given
    // away.
    if (contribution.accountId !== call.account.accountId) fail(404, noMod)
    // Tests the stored status, so a proposal whose mod is gone, shown as void, can still be
    // withdrawn.
    if (contribution.status !== 'pending') fail(409, notNow, { errorCode: 'mod_status_conflict' })
    call.store.put(contributions, { ...contribution, status: 'withdrawn' })
  },
)

/** What somebody does who proposes a change. */
export const proposing = [submit, mine, withdraw]

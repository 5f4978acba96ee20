import type { Choice, Resolution } from '@/mods/contributions/mergePlan'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { listOf, oneOf, place, recordWith, text, textUpTo, type Field } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { readSource } from '../authoring/source'
import { asSaved, ownMod, versionAfter } from '../authoring/ownMod'
import { release } from '../authoring/release'
import { sourceIn } from '../mod'
import { notNow } from '../texts'
import { contributionOf, contributions, describe } from './contribution'
import { applyTo, planFor } from './plan'

type Caller = Asker<Account>

/** One that the caller's own mod was sent, and that isn't settled yet. */
function toSettle(call: Caller, contributionId: string) {
  const contribution = contributionOf(call, contributionId)
  const mod = ownMod(call, contribution.modId)
  if (mod.isDelisted) fail(403, notNow, { errorCode: 'admin_delisted' })
  if (mod.status || contribution.status !== 'pending')
    fail(409, notNow, { errorCode: 'mod_status_conflict' })
  const saved = asSaved(mod)
  return { contribution, saved, source: sourceIn(contribution.language, saved.versions[0]) }
}

const inbox = endpoint(
  'GET',
  '/ai/mod/contribution/inbox',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }) => {
    ownMod(call, modId)
    const waiting = call.store
      .list(contributions, { owner: modId })
      .filter(({ status }) => status === 'pending')
    return { items: waiting.map((one) => describe(one, call)) }
  },
)

const reject = endpoint(
  'POST',
  '/ai/mod/contribution/reject',
  { account: 'required', fields: { contributionId: text }, code: 0 },
  ({ fields: { contributionId }, ...call }) => {
    const { contribution } = toSettle(call, contributionId)
    call.store.put(contributions, { ...contribution, status: 'declined' })
  },
)

/** Both sides of a proposal may comment it. */
const comment = endpoint(
  'POST',
  '/ai/mod/contribution/comment',
  { account: 'required', fields: { contributionId: text, text: textUpTo(4000) }, code: 0 },
  ({ fields: { contributionId, text: words }, ...call }) => {
    const { store, account } = call
    const contribution = contributionOf(call, contributionId)
    const { accountId } = account
    if (contribution.accountId !== accountId) ownMod(call, contribution.modId)
    if (!words.trim()) fail(400, badFields)
    const written = { accountId, text: words.trim(), time: new Date().toISOString() }
    store.put(contributions, { ...contribution, comments: [...contribution.comments, written] })
  },
)

const mergePlan = endpoint(
  'GET',
  '/ai/mod/contribution/merge-plan',
  { account: 'required', fields: { contributionId: text }, code: 0 },
  ({ fields: { contributionId }, ...call }) => {
    const { contribution, source } = toSettle(call, contributionId)
    return planFor(contribution, source)
  },
)

const resolution: Field<Resolution> = recordWith({
  fieldIndex: place,
  segmentIndex: place,
  choice: oneOf<Choice>(['mine', 'theirs', 'both', 'custom']),
  customText: text,
})

/** The mod with the proposal in it reaches everybody at once. */
const apply = endpoint(
  'POST',
  '/ai/mod/contribution/apply',
  {
    account: 'required',
    fields: { contributionId: text, resolutions: listOf(resolution) },
    code: 0,
  },
  ({ fields: { contributionId, resolutions }, ...call }) => {
    const { store } = call
    const { contribution, saved, source } = toSettle(call, contributionId)
    const merged = applyTo(contribution, source, resolutions)
    const [before, ...others] = saved.versions
    const version = {
      version: versionAfter(before.version),
      source: readSource(JSON.stringify(merged), source.params),
    }
    store.transaction(() => {
      release(store, { ...saved, versions: [version, before, ...others] })
      store.put(contributions, { ...contribution, status: 'applied' })
    })
  },
)

/** What the author of a mod does with a proposal. */
export const settling = [inbox, reject, comment, mergePlan, apply]

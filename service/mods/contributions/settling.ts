/*
 * Gives the author of a mod the pending proposals to it, and lets them reject one, preview its
 * merge or apply it. The steps on a single proposal start at toSettle, which checks ownership and
 * status, and merging adds toMerge, which also picks the source to merge into. The preview stores
 * nothing; apply computes the merge anew from the current source and the resolutions sent.
 */
import type { Choice, Resolution } from '@/mods/contributions/mergePlan'
import { validateIndustryFields } from '@/mods/source/document'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { listOf, oneOf, place, recordWith, text, type Field } from '../../frame/fields'
import { readSource } from '../authoring/source'
import { asSaved, ownMod, versionAfter } from '../authoring/ownMod'
import { contentOf } from '../authoring/changes'
import { release } from '../authoring/release'
import { requireChangeable, withContent } from '../authoring/save'
import { mods, sourceIn } from '../mod'
import { longRules, notNow } from '../texts'
import { contributionOf, contributions, describe, listedContributions } from './contribution'
import { applyTo, planFor } from './plan'

type Caller = Asker<Account>

/** One that the caller's own mod was sent, and that isn't settled yet. */
function toSettle(call: Caller, contributionId: string) {
  const contribution = contributionOf(call, contributionId)
  // Ownership comes before the status check, so a stranger can't learn from a 409 that a proposal
  // was settled.
  const mod = ownMod(call, contribution.modId)
  if (contribution.status !== 'pending') fail(409, notNow, { errorCode: 'mod_status_conflict' })
  return { contribution, mod }
}

/** The same, for a mod that can be changed. */
function toMerge(call: Caller, contributionId: string) {
  const { contribution, mod } = toSettle(call, contributionId)
  requireChangeable(mod)
  const saved = asSaved(mod)
  // Read in the contributor's language, because the base was recorded in it and the merge compares
  // the two text by text.
  return { contribution, mod, saved, source: sourceIn(contribution.language, saved.versions[0]) }
}

const inbox = endpoint(
  'GET',
  '/ai/mod/contribution/inbox',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }) => {
    ownMod(call, modId)
    const waiting = listedContributions(call.store).filter(
      (one) => one.modId === modId && one.status === 'pending',
    )
    return { items: waiting.map((one) => describe(one, call)) }
  },
)

const reject = endpoint(
  'POST',
  '/ai/mod/contribution/reject',
  { account: 'required', fields: { contributionId: text }, code: 0 },
  ({ fields: { contributionId }, ...call }) => {
    // Uses toSettle rather than toMerge, since turning a proposal down doesn't touch the mod and
    // needn't wait until it can be changed.
    const { contribution } = toSettle(call, contributionId)
    call.store.put(contributions, { ...contribution, status: 'declined' })
  },
)

const mergePlan = endpoint(
  'GET',
  '/ai/mod/contribution/merge-plan',
  { account: 'required', fields: { contributionId: text }, code: 0 },
  ({ fields: { contributionId }, ...call }) => {
    const { contribution, source } = toMerge(call, contributionId)
    return planFor(contribution, source)
  },
)

const resolution: Field<Resolution> = recordWith({
  fieldIndex: place,
  segmentIndex: place,
  choice: oneOf<Choice>(['mine', 'theirs', 'both', 'custom']),
  customText: text,
})

/** A published mod with the proposal in it reaches everybody at once. */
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
    const { contribution, mod, saved, source } = toMerge(call, contributionId)
    // If the author's text has changed since the preview, positions may have moved, and a
    // contradiction without an answer ends in a 400.
    const merged = applyTo(contribution, source, resolutions)
    // The result holds an entry per faulty rule. Two texts that fit separately can be too long
    // once merged, so this is checked on the merged rules, before anything is stored.
    if (Object.keys(validateIndustryFields(merged.industryFields)).length)
      fail(400, longRules, { errorCode: 'mod_rules_too_long' })
    // The merged source takes the same way in as a submitted one, through JSON and readSource. The
    // number follows the saved version, as 1.0.2 follows 1.0.1.
    const version = {
      version: versionAfter(saved.versions[0].version),
      source: readSource(JSON.stringify(merged), source.params),
    }
    const changed = withContent(mod, contentOf(saved), version)
    // Both records change together. Otherwise a failure in between could leave the proposal
    // pending with its text already in the mod, ready to be merged twice.
    store.transaction(() => {
      // A status other than 0, such as the 4 of an unpublished mod, means saving without a
      // release.
      if (mod.status) store.put(mods, changed)
      else release(store, changed)
      store.put(contributions, { ...contribution, status: 'applied' })
    })
  },
)

/** What the author of a mod does with a proposal. */
export const settling = [inbox, reject, mergePlan, apply]

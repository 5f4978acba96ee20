/*
 * Publishes, withdraws and deletes mods for their authors. Each call gets the mod through `ownMod`
 * and then checks whether its state allows the step. A missing `status` stands for a published
 * mod, so a plain test of `status` asks whether it is anything else.
 */
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { beginRest, deleteMod, mods } from '../mod'
import { changedMeanwhile, notNow, nothingNew, oldEditor } from '../texts'
import { release, review } from './release'
import { asSaved, ownMod, wasPublished } from './ownMod'

/** An update of a published mod is there at once; everything else is reviewed first. */
const submit = endpoint(
  'POST',
  '/ai/mod/submit',
  {
    account: 'required',
    fields: { modId: text, expectedVersion: text, writeContractVersion: text },
    code: 0,
  },
  ({ fields, ...call }) => {
    const { store, language } = call
    const mod = ownMod(call, fields.modId)
    if (fields.writeContractVersion !== 'mod.author.submit.v1')
      fail(400, oldEditor, { errorCode: 'mod_author_save_contract_unsupported' })
    if (mod.isDelisted) fail(403, notNow, { errorCode: 'admin_delisted' })
    if (mod.status === 'review') fail(409, notNow, { errorCode: 'mod_status_conflict' })
    // Compared with the last saved version, not the published one, so an author can't submit a
    // newer save unawares.
    if (asSaved(mod).versions[0].version !== fields.expectedVersion)
      fail(409, changedMeanwhile, { errorCode: 'mod_candidate_version_conflict' })
    // 'unlisted' and 'rejected' mods get here with a status and are reviewed. A published one
    // needs a candidate, or there is nothing to release.
    if (mod.status) review(store, mod, language)
    else if (mod.candidate) release(store, mod)
    else fail(409, nothingNew, { errorCode: 'mod_release_immutable' })
  },
)

const unpublish = endpoint(
  'POST',
  '/ai/mod/unpublish',
  { account: 'evenBanned', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }) => {
    const mod = ownMod(call, modId)
    if (mod.status || mod.isDelisted) fail(409, notNow, { errorCode: 'mod_status_conflict' })
    // Filled in if it was missing, since the empty status that showed the mod as published is
    // overwritten here.
    const publishedAt = mod.publishedAt ?? new Date().toISOString()
    call.store.put(mods, { ...mod, publishedAt, status: 'unlisted', rests: beginRest(mod) })
  },
)

/** What others may have got can't be deleted. */
const remove = endpoint(
  'POST',
  '/ai/mod/delete',
  { account: 'evenBanned', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }) => {
    const mod = ownMod(call, modId)
    // A mod in review is refused as well, even if nobody could get it yet.
    if (wasPublished(mod) || mod.status === 'review')
      fail(409, notNow, { errorCode: 'mod_status_conflict' })
    deleteMod(call.store, modId)
  },
)

export const publishEndpoints = [submit, unpublish, remove]

/*
 * Takes a proposed source as JSON text, normalizes it and stores it as a proposal with a fresh id
 * and the version it was based on.
 */
import { randomUUID } from 'node:crypto'
import { normalizeCanonicalSource } from '@/mods/source/document'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { isRecord, text, type Field } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { mods } from '../mod'
import { closedMod, noMod } from '../texts'
import { contributions } from './contribution'

/**
 * Returns text again, not an object, so equal content is stored in its normalized form.
 */
const source: Field<string> = (value) => {
  try {
    const sent: unknown = JSON.parse(text(value))
    if (isRecord(sent)) return JSON.stringify(normalizeCanonicalSource(sent))
  } catch {
    // Told to the caller below.
  }
  // Broken JSON, a value that isn't text and JSON that isn't a record, such as 5, all end here.
  return fail(400, badFields)
}

export const submit = endpoint(
  'POST',
  '/ai/mod/contribution/submit',
  {
    account: 'required',
    fields: { modId: text, proposedSourceJson: source, note: text },
    code: 0,
  },
  ({ fields, account: { accountId }, store }) => {
    const mod = store.get(mods, fields.modId)
    // Unpublished and delisted mods are answered like unknown ones; a closed mod is admitted to
    // exist, with a 403.
    if (!mod || mod.status || mod.isDelisted) return fail(404, noMod)
    if (!mod.isOpen) return fail(403, closedMod, { errorCode: 'mod_closed' })
    const { contributionId } = store.put(contributions, {
      ...fields,
      contributionId: randomUUID(),
      accountId,
      status: 0,
      baseVersion: mod.versions[0].version,
      createTime: new Date().toISOString(),
    })
    return { contributionId }
  },
)

/*
 * Copies the current version of a listed, open mod into a new draft that belongs to the caller.
 * The parent is looked up first, then its openness and the new name are checked, and each refusal
 * ends the request before addMod stores a thing.
 */
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text, textUpTo } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { wordsIn } from '../../frame/words'
import { requireListedMod } from '../access'
import { sourceIn } from '../mod'
import { closedMod } from '../texts'
import { addMod } from './ownMod'

/** Begins a mod of one's own as a copy of an open one. The pictures stay with their author. */
export const derive = endpoint(
  'POST',
  '/ai/mod/derive',
  { account: 'required', fields: { parentModId: text, name: textUpTo(128) }, code: 0 },
  ({ fields: { parentModId, name }, store, account: { accountId }, language }) => {
    const parent = requireListedMod(store, parentModId)
    if (!parent.isOpen) return fail(403, closedMod, { errorCode: 'mod_closed' })
    if (!name.trim()) return fail(400, badFields)
    const { category, icon, tags } = parent
    // The parent is read as it stands, not through asSaved, so changes its author has saved but
    // not released stay out of the copy. Source and description are taken in the caller's
    // language.
    const { modId } = addMod(store, accountId, sourceIn(language, parent.versions[0]), {
      name: name.trim(),
      description: wordsIn(language, parent.description),
      category,
      icon,
      tags,
      isOpen: true,
      parentModId,
      hasOpenAncestor: true,
    })
    const parentName = wordsIn(language, parent.name)
    return { modId, attribution: { parentName, sourceName: parentName, required: true } }
  },
)

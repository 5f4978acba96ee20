import { randomUUID } from 'node:crypto'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text, textUpTo } from '../../frame/fields'
import { badFields } from '../../frame/texts'
import { wordsIn } from '../../frame/words'
import { requireListedMod } from '../access'
import { mods, sourceIn, type Mod } from '../mod'
import { closedMod } from '../texts'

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
    const { modId } = store.put<Mod>(mods, {
      modId: randomUUID(),
      accountId,
      status: 'draft',
      name: name.trim(),
      description: wordsIn(language, parent.description),
      category,
      icon,
      tags,
      isOpen: true,
      parentModId,
      hasOpenAncestor: true,
      versions: [{ version: '1.0.0', source: sourceIn(language, parent.versions[0]) }],
      updatedAt: new Date().toISOString(),
    })
    const parentName = wordsIn(language, parent.name)
    return { modId, attribution: { parentName, sourceName: parentName, required: true } }
  },
)

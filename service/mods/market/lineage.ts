import type { Asker } from '../../frame/endpoint'
import { wordsIn, type Words } from '../../frame/words'
import { remembered } from '../../store/memory'
import { outline } from '../../store/outline'
import { isListed, mods, type Mod } from '../mod'

/** A mod as far as others are told that theirs comes from it. */
interface Relative {
  modId: string
  name: Words
  parentModId?: string
  available: boolean
}

const relatives = outline(mods, (mod): Relative => {
  const { modId, name, parentModId } = mod
  return { modId, name, parentModId, available: isListed(mod) }
})

const mostChildren = 100

/** What a mod was made from, and the newest that were made from it. */
export function lineageOf({ modId, parentModId }: Mod, { store, language }: Asker) {
  const all = relatives(store)
  const byId = remembered(all, 'by id', () => new Map(all.map((one) => [one.modId, one])))
  const ancestors = new Set<Relative>()
  let parent = byId.get(parentModId ?? '')
  while (parent && !ancestors.has(parent)) {
    ancestors.add(parent)
    parent = byId.get(parent.parentModId ?? '')
  }
  const describe = ({ modId, name, available }: Relative) => ({
    modId,
    name: wordsIn(language, name),
    available,
  })
  const told = [...ancestors].map(describe)
  return {
    directParent: told[0] ?? null,
    ancestors: told,
    descendants: all
      .filter((one) => one.parentModId === modId && one.available)
      .slice(0, mostChildren)
      .map(describe),
  }
}

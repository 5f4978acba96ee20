import type {} from '@/mods/client/marketAnswers'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { anyMod } from '../access'
import { isListed, mods, type Mod } from '../mod'
import { noMod } from '../texts'
import { wordsIn } from '../../frame/words'
import { marketMod } from './marketMod'
import { publicBookOf } from './worldbook'

const rollout = endpoint('GET', '/ai/mod/market/rollout', { code: 0 }, () => ({
  acquisitionEnabled: true,
}))

const detail = endpoint(
  'GET',
  '/ai/mod/market/detail',
  { fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...asker }) => {
    const { mod, card } = marketMod(modId, asker) ?? fail(404, noMod)
    return {
      item: card,
      publicWorldbook: publicBookOf(modId, asker)?.summary,
      lineage: lineageOf(mod, asker),
    }
  },
)

/** What a mod was made from, and what was made from it. */
function lineageOf(mod: Mod, { store, language }: Asker) {
  const describe = (one: Mod) => ({
    modId: one.modId,
    name: wordsIn(language, one.name),
    available: isListed(one),
  })
  const ancestors: Mod[] = []
  for (let one: Mod | undefined = mod; one?.parentModId;) {
    one = anyMod(store, one.parentModId)
    if (!one || ancestors.includes(one)) break
    ancestors.push(one)
  }
  const children = store.list(mods, { where: { parentModId: mod.modId } })
  return {
    directParent: ancestors[0] ? describe(ancestors[0]) : null,
    ancestors: ancestors.map(describe),
    descendants: children.filter(isListed).map(describe),
  }
}

export const detailEndpoints = [rollout, detail]

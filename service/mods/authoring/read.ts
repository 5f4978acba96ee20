import { endpoint } from '../../frame/endpoint'
import { count, text } from '../../frame/fields'
import { requireAnyMod, requireMod } from '../access'
import { listedMods } from '../market/listedMod'
import { mods } from '../mod'
import { describeMod, installCount } from './describe'

const mine = endpoint('GET', '/ai/mod/mine', { account: 'required', code: 0 }, (call) => ({
  items: call.store
    .list(mods, { owner: call.account.accountId })
    .map((mod) => ({ ...describeMod(mod, call), installCount: installCount(call, mod) })),
}))

/** What a new mod can begin with. */
const templates = endpoint(
  'GET',
  '/ai/mod/list',
  { account: 'required', fields: { page: count, size: count }, code: 0 },
  ({ fields: { page, size }, ...call }) => {
    const official = listedMods(call.store).filter((mod) => mod.isOfficial && mod.isOpen)
    return {
      items: official
        .slice((page - 1) * size, page * size)
        .map(({ modId }) => describeMod(requireAnyMod(call.store, modId), call)),
    }
  },
)

const detail = endpoint(
  'GET',
  '/ai/mod/detail',
  { account: 'required', fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...call }) => describeMod(requireMod(call, modId), call),
)

export const readEndpoints = [mine, templates, detail]

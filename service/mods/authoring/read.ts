/*
 * Answers an author's reads: their own mods, the open official ones and a single mod, all put into
 * words by `describeMod`. The own mods are sent as JSON text piece by piece, while the other two
 * return a value and leave the reply to `endpoint`.
 */
import { atPace } from '../../frame/atPace'
import { endpoint } from '../../frame/endpoint'
import { count, rowCount, text } from '../../frame/fields'
import { anyMod, requireAnyMod, requireMod } from '../access'
import { letOthersGoOn } from '../../store/inSteps'
import { knownMods } from '../knownMod'
import { acquirersOf } from '../market/figures'
import { listedMods } from '../market/listedMod'
import { describeMod } from './describe'

/** With all their rules, which others don't wait for. */
const mine = endpoint('GET', '/ai/mod/mine', { account: 'required', code: 0 }, (call) => {
  const { store, account } = call
  async function* pieces() {
    yield '{"code":0,"data":{"items":['
    let comma = ''
    for (const { modId, accountId } of knownMods(store)) {
      // Looked up when its turn comes; a mod of somebody else or one that isn't found is skipped.
      const mod = accountId === account.accountId && anyMod(store, modId)
      if (!mod) continue
      const item = { ...describeMod(mod, call), installCount: acquirersOf(store, modId) }
      yield comma + JSON.stringify(item)
      // Set after the first item that was sent, so skipped mods leave no stray comma.
      comma = ','
      await letOthersGoOn()
    }
    yield ']}}'
  }
  return atPace(call.request, pieces())
})

/** What a new mod can begin with. */
const templates = endpoint(
  'GET',
  '/ai/mod/list',
  { account: 'required', fields: { page: count, size: rowCount }, code: 0 },
  ({ fields: { page, size }, ...call }) => {
    // Filtered before paging, and pages count from 1: page 2 of size 10 takes items 10 to 19.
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

/*
 * Keeps which mods an account has marked as favorites, and lists them page by page. There is one
 * record for each pair of account and mod, and it is deleted with the mod. The list looks up each
 * mod anew for the reader, so names, pictures and versions are current.
 */
import type {} from '@/mods/client/marketAnswers'
import { endpoint } from '../../frame/endpoint'
import { flag, optional, rowCount, text } from '../../frame/fields'
import { findMod, requireMod } from '../access'
import { picturesOf } from '../pictures'
import { wordsIn } from '../../frame/words'
import { defineKind } from '../../store/kind'
import { cursor } from '../../frame/paging'

export interface Favorite {
  accountId: string
  modId: string
  addedAt: string
}

export const favorites = defineKind<Favorite>({
  name: 'modFavorite',
  id: ({ accountId, modId }) => `${accountId} ${modId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'mod', id: ({ modId }) => modId },
  time: ({ addedAt }) => Date.parse(addedAt),
})

const change = endpoint(
  'PUT',
  '/ai/mod/market/favorite',
  { account: 'evenBanned', fields: { modId: text, active: flag }, code: 0 },
  ({ fields: { modId, active }, ...reader }) => {
    const { accountId } = reader.account
    const favorite = { accountId, modId, addedAt: new Date().toISOString() }
    if (active) {
      // Only adding needs a mod that the reader can reach. A favorite can be removed even when its
      // mod no longer can be.
      requireMod(reader, modId)
      reader.store.add(favorites, favorite)
    } else reader.store.delete(favorites, favorites.id(favorite))
    return { modId, active }
  },
)

const list = endpoint(
  'GET',
  '/ai/mod/favorites',
  { account: 'required', fields: { cursor: optional(cursor), limit: optional(rowCount) }, code: 0 },
  ({ fields: { cursor: offset = 0, limit = 20 }, ...reader }) => {
    const { account, store, language, origin } = reader
    const size = Math.min(limit, 50)
    // One record more than the page holds tells whether another page follows.
    const own = store.list(favorites, { owner: account.accountId, offset, limit: size + 1 })
    // Mods that the reader can't find are left out, but the cursor counts records: with a limit of
    // 20, a page may show 18 and still go on at 20.
    const items = own.slice(0, size).flatMap(({ modId }) => {
      const mod = findMod(reader, modId)
      if (!mod) return []
      return {
        modId,
        name: wordsIn(language, mod.name),
        summary: wordsIn(language, mod.description),
        iconUrl: picturesOf(mod, origin).avatarUrl,
        category: mod.category,
        version: mod.versions[0].version,
      }
    })
    return { items, nextCursor: own.length > size ? String(offset + size) : '' }
  },
)

export const favoriteEndpoints = [change, list]

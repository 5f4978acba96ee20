import { randomUUID } from 'node:crypto'
import { fail } from '../../frame/failure'
import type { Asker } from '../../frame/endpoint'
import type { Account } from '../../frame/account'
import { requireRoom } from '../../frame/room'
import type { Store } from '../../store/store'
import { anyMod } from '../access'
import { mods, type Mod, type ModContent, type ModVersion } from '../mod'
import { noMod } from '../texts'

/** The mod as its author left it, with what waits for its release. */
export function asSaved({ candidate, ...mod }: Mod): Mod {
  if (!candidate) return mod
  const { version, ...content } = candidate
  return { ...mod, ...content, versions: [version, ...mod.versions] }
}

/** Whether others may have it, so that its versions have to stay. */
export const wasPublished = ({ status, publishedAt }: Mod) => !status || !!publishedAt

export function ownMod({ store, account }: Asker<Account>, modId: string): Mod {
  const mod = anyMod(store, modId)
  return mod?.accountId === account.accountId ? mod : fail(404, noMod)
}

/** A new draft of an account. */
export function addMod(
  store: Store,
  accountId: string,
  source: ModVersion['source'],
  content: ModContent & Partial<Mod>,
): Mod {
  requireRoom(store, mods, accountId)
  return store.put<Mod>(mods, {
    ...content,
    modId: randomUUID(),
    accountId,
    status: 'draft',
    versions: [{ version: '1.0.0', source }],
    updatedAt: new Date().toISOString(),
  })
}

/** The last figure rises: 1.0.9, 1.0.10. */
export const versionAfter = (version: string) =>
  version.replace(/(?<!\d)\d+$/, (figure) => String(Number(figure) + 1))

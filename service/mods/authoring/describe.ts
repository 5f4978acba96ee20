/*
 * Turns a stored mod into the answer a client gets, in one shape for its author and for everybody
 * else. Whether the caller owns the mod decides which state is shown: the author gets it through
 * asSaved, with the waiting candidate merged in, others get what is released. The fields for the
 * author alone are spread in on the same condition.
 */
import type { AuthorMod } from '@/mods/client/authorMods'
import type { Asker } from '../../frame/endpoint'
import { publicBookOf } from '../market/worldbook'
import { picturesOf } from '../pictures'
import { textsOf } from '../textsOf'
import { anyMod } from '../access'
import { isOfficial, sourceIn, type Mod } from '../mod'
import { pictureState } from './images'
import { asSaved, wasPublished } from './ownMod'

/**
 * A mod without a status is published and gets 2, which is why that number is absent here.
 * Delisting wins over any status and gives 4, the same as unlisted.
 */
const codes = { draft: 0, review: 1, rejected: 3, unlisted: 4 } as const

/** A mod as its author finds it again, or what others may know of it. */
export function describeMod(mod: Mod, call: Asker): AuthorMod {
  const { account, origin } = call
  // Without the first test, a mod that has no account would count as owned by a caller who isn't
  // signed in, since undefined equals undefined.
  const isOwn = !!mod.accountId && mod.accountId === account?.accountId
  const shown = isOwn ? asSaved(mod) : mod
  // With a candidate 1.0.1 waiting on a released 1.0.0, version is 1.0.1, while
  // lastPublishedVersion reads the unmerged mod and stays 1.0.0.
  return {
    modId: mod.modId,
    ...textsOf(shown),
    icon: shown.icon ?? '',
    category: shown.category,
    implementationPublic: !!shown.isOpen,
    ...picturesOf(shown, origin),
    ...(isOwn && ownPicturesOf(shown, call)),
    ...((isOwn || shown.isOpen) && { sourceJson: sourceFor(call, shown) }),
    status: mod.isDelisted ? 4 : mod.status ? codes[mod.status] : 2,
    version: shown.versions[0].version,
    lastPublishedVersion: wasPublished(mod) ? mod.versions[0].version : '',
    ...(isOwn && { rejectReason: mod.rejectReason, adminDelistedNotice: mod.delistedNotice }),
    adminDelisted: !!mod.isDelisted,
    isOfficial: isOfficial(mod),
    hasOpenAncestor: !!mod.hasOpenAncestor,
    ...(isOwn && { systemWorldbookBinding: templateBook(mod, call) }),
  }
}

/** The lore of the official template that the mod was made from. */
function templateBook({ parentModId = '' }: Mod, call: Asker) {
  const parent = anyMod(call.store, parentModId)
  const book = parent && isOfficial(parent) && publicBookOf(parentModId, call)
  if (!book) return undefined
  const { name, entryCount = 0, visibility, readOnly } = book.summary
  return { sourceModId: parentModId, name, entryCount, visibility, readOnly }
}

/**
 * The source is spread last, so a schemaVersion of its own replaces the 7.
 */
function sourceFor({ language }: Asker, { versions: [version] }: Mod): string {
  return JSON.stringify({ schemaVersion: 7, ...sourceIn(language, version) })
}

const ownPicturesOf = ({ avatarImageId, backgroundImageId }: Mod, { store }: Asker) => ({
  avatarImageId,
  backgroundImageId,
  avatarModerationState: pictureState(store, avatarImageId),
  backgroundModerationState: pictureState(store, backgroundImageId),
})

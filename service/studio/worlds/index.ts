/*
 * Answers requests to read one world, to save it and to decide on its publication. Saving creates
 * a world when worldId is empty and otherwise changes the stored one. An author who asks for a
 * public world gets one that waits for review, and an administrator's decision then makes it
 * public or private. Saving and deciding both fetch the world through worldToChange, so they
 * refuse a missing or foreign world alike.
 */
import { randomUUID } from 'node:crypto'
import type {} from '@/studio/worlds/client'
import { tellVerdict } from '../../activity/tell'
import { tellOfWaiting } from '../../activity/tellAdministrators'
import { waitsNoLonger } from '../../activity/texts'
import type { Account } from '../../frame/account'
import { refuseBanned } from '../../frame/caller'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { file, line, oneOf, text, textUpTo } from '../../frame/fields'
import { requireRoom } from '../../frame/room'
import { badFields } from '../../frame/texts'
import { mayEdit } from '../../roles/access'
import { listedRole } from '../../roles/listedRole'
import { storedPicture } from '../../frame/pictures'
import { keepWords } from '../../frame/words'
import { keepUpload } from '../../uploads/upload'
import { fullWorld, noWorld, notYourWorld } from './texts'
import { isPublicWorld, longestDescription, worlds, type World } from './world'
import { worldFor } from './worldFor'

/** Whoever reads a list of worlds waits for the roles of all. */
const mostRoles = 200

const detail = endpoint(
  'GET',
  '/ai/character/world/detail',
  { fields: { worldId: text } },
  ({ fields: { worldId }, ...reader }) => {
    const world = reader.store.get(worlds, worldId)
    // A hidden world gets the same answer as a missing one, so a reader can't tell that it exists.
    if (!world || !(isPublicWorld(world) || mayEdit(world, reader))) fail(404, noWorld)
    return worldFor(reader, world!)
  },
)

const save = endpoint(
  'POST',
  '/ai/character/world/update',
  {
    account: 'evenBanned',
    fields: {
      image: file,
      worldId: text,
      worldName: line,
      worldDesc: textUpTo(longestDescription),
      worldVisible: oneOf(['public', 'private', 'waitReview']),
      worldRelativeRole: text,
    },
    // Gives the stored words under the names of the form's fields, hence worldDescription as
    // worldDesc. For a new world both are undefined.
    before: (textOf, { store }) => {
      const { worldName, worldDescription: worldDesc } = store.get(worlds, textOf('worldId')) ?? {}
      return { worldName, worldDesc }
    },
  },
  async ({ fields, ...call }) => {
    const { store, account, language, origin } = call
    const { worldId, worldName, worldDesc, worldVisible, worldRelativeRole } = fields
    // An id that is given but unknown ends in 404 here; it never creates a world.
    const before = worldId ? worldToChange(call, worldId) : undefined
    if (!before) requireRoom(store, worlds, account.accountId)
    // A suspended author can still make an existing world private, but can neither create one nor
    // offer one to others.
    if (!before || worldVisible !== 'private') refuseBanned(account)
    const roleIds = ownRoles(call, worldRelativeRole.split(','), before)
    // Checked after the filtering: a form that names nothing but roles the author may not use is
    // refused like an empty one.
    if (!worldName || !worldDesc || !roleIds.length) fail(400, badFields)
    // The app sends back the service’s own drawing, an SVG, unchanged. Nobody may send another SVG.
    const isKept = before && fields.image.type === 'image/svg+xml'
    const icon = isKept ? before.worldIcon : await keepUpload(call, fields.image, 'image')
    // The old record is spread first, so a world keeps its id and its author even when an
    // administrator saves it.
    const world = store.put(worlds, {
      ...(before ?? { worldId: randomUUID(), accountId: account.accountId }),
      worldName: keepWords(before?.worldName ?? '', worldName, language),
      worldDescription: keepWords(before?.worldDescription ?? '', worldDesc, language),
      worldIcon: storedPicture(icon, origin),
      roleIds,
      updatedAt: Date.now(),
      // Public worlds are reviewed first.
      worldVisibility: worldVisible === 'public' && !account.isAdmin ? 'waitReview' : worldVisible,
    })
    if (world.worldVisibility === 'waitReview')
      tellOfWaiting(store, world.worldName, '/pages/mine/checkWorld')
  },
)

function worldToChange(call: Asker<Account>, worldId: string): World {
  const world = call.store.get(worlds, worldId) ?? fail(404, noWorld)
  return mayEdit(world, call) ? world : fail(403, notYourWorld)
}

/** An author gathers their own roles. Those that live there already may stay, however many they are. */
function ownRoles(call: Asker<Account>, ids: string[], before?: World): string[] {
  const isAllowed = (id: string) => {
    const role = listedRole(call.store, id)
    return !!role && (mayEdit(role, call) || !!before?.roleIds.includes(id))
  }
  // The Set drops repeated ids and keeps the order of their first appearance.
  const roleIds = [...new Set(ids)].filter(isAllowed)
  // A world that already holds 250 roles may keep 250 but not grow to 251; a new one stops at 200.
  // Ids that were filtered out don't count.
  return roleIds.length > Math.max(mostRoles, before?.roleIds.length ?? 0)
    ? fail(400, fullWorld)
    : roleIds
}

const changeVisible = endpoint(
  'POST',
  '/ai/character/world/changeVisible',
  { account: 'admin', fields: { worldId: text, worldVisibility: oneOf(['public', 'private']) } },
  ({ fields: { worldId, worldVisibility }, ...call }) => {
    const world = worldToChange(call, worldId)
    // Its author has taken it back.
    if (world.worldVisibility === 'private') fail(409, waitsNoLonger)
    // updatedAt stays as it was, since it tells when the author changed the world. After a refusal
    // the world is private, so a second decision gets 409.
    call.store.put(worlds, { ...world, worldVisibility })
    tellVerdict(call.store, world.accountId, {
      isPass: worldVisibility === 'public',
      what: world.worldName,
      deepLink: `/pages/create/worldPreview?worldId=${worldId}`,
    })
  },
)

export const worldEndpoints = [detail, save, changeVisible]

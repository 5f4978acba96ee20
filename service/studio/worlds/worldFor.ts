import type { Asker } from '../../frame/endpoint'
import { findListed, hasChatWith, mayEdit } from '../../roles/access'
import { withIds } from '../../roles/groups'
import { publicRoles } from '../../roles/publicRoles'
import { addressOf } from '../../frame/pictures'
import { listedCard } from '../../roles/roleCard'
import { wordsIn } from '../../frame/words'
import type { World } from './world'

/**
 * A world as lists show it, with the roles that live there. Its author gets all of them, since the
 * editor saves what it was given, and others those that they find elsewhere, too, or have talked with.
 */
export function worldFor(reader: Asker, world: World) {
  const { language, origin } = reader
  const found = publicRoles(reader)
  const roleList = world.roleIds.flatMap((id) => {
    const isKnown = mayEdit(world, reader) || hasChatWith(id, reader)
    const role = isKnown ? findListed(reader, id) : withIds(found, [id])[0]
    return role ? listedCard(role, reader) : []
  })
  return {
    worldId: world.worldId,
    accountId: world.accountId ?? '',
    worldDefinitionVisibility: world.worldVisibility ?? 'public',
    updatedAt: world.updatedAt ?? 0,
    worldIcon: addressOf(world.worldIcon, origin),
    worldName: wordsIn(language, world.worldName),
    worldDescription: wordsIn(language, world.worldDescription),
    talkNum: roleList.reduce((sum, { talkNum }) => sum + talkNum, 0),
    roleList,
  }
}

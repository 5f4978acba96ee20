import type { Asker } from '../../frame/endpoint'
import { findListed } from '../../roles/access'
import { addressOf } from '../../frame/pictures'
import { listedCard } from '../../roles/roleCard'
import { wordsIn } from '../../frame/words'
import type { World } from './world'

/** A world as lists show it, with the roles that live there. */
export function worldFor(reader: Asker, world: World) {
  const { language, origin } = reader
  const roleList = world.roleIds.flatMap((id) => {
    const role = findListed(reader, id)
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

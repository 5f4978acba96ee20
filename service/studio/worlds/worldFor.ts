import type { Asker } from '../../frame/endpoint'
import { findRole } from '../../roles/access'
import { addressOf } from '../../frame/pictures'
import { roleCard } from '../../roles/roleCard'
import { wordsIn } from '../../frame/words'
import type { World } from './world'

/** A world as lists show it, with the roles that live there. */
export function worldFor(reader: Asker, world: World) {
  const { language, origin } = reader
  const members = world.roleIds.flatMap((id) => findRole(reader, id) ?? [])
  return {
    worldId: world.worldId,
    accountId: world.accountId ?? '',
    worldDefinitionVisibility: world.worldVisibility ?? 'public',
    updatedAt: world.updatedAt ?? 0,
    worldIcon: addressOf(world.worldIcon, origin),
    worldName: wordsIn(language, world.worldName),
    worldDescription: wordsIn(language, world.worldDescription),
    talkNum: members.reduce((sum, role) => sum + role.talkNum, 0),
    roleList: members.map((role) => roleCard(role, reader)),
  }
}

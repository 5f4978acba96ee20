import { pageOf, paging } from '../discover/paging'
import { endpoint } from '../frame/endpoint'
import { roles } from '../roles/role'
import { addressOf, roleCard } from '../roles/roleCard'
import { wordsIn } from '../roles/words'
import { worlds } from '../worlds/world'

export const worldQueue = endpoint(
  'GET',
  '/ai/character/world/waitReviewList',
  { account: 'admin', fields: paging },
  ({ fields, ...reader }) => {
    const { store, language, origin } = reader
    const waiting = store.list(worlds).filter((world) => world.worldVisibility === 'waitReview')
    const { page, ...rest } = pageOf(waiting, fields)
    return {
      worldList: page.map((world) => {
        const members = world.roleIds.flatMap((id) => store.get(roles, id) ?? [])
        return {
          worldId: world.worldId,
          worldIcon: addressOf(world.worldIcon, origin),
          worldName: wordsIn(language, world.worldName),
          worldDescription: wordsIn(language, world.worldDescription),
          talkNum: members.reduce((sum, role) => sum + role.talkNum, 0),
          roleList: members.map((role) => roleCard(role, reader)),
        }
      }),
      ...rest,
    }
  },
)

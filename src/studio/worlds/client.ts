import { requestUrl } from '@/api/endpoints'
import { createOnce } from '@/api/createOnce'
import { load } from '@/api/load'
import { outcomeOf, post } from '@/api/post'
import { uploadFile } from '@/api/upload'
import type { RoleCard } from '@/roles'

export type Visibility = 'public' | 'private' | 'waitReview'

/** A world as the service answers it, and as the detail page leaves it to the editor. */
export interface WorldRecord {
  worldId?: string
  worldName?: string
  worldDescription?: string
  worldIcon?: string
  worldDefinitionVisibility?: string
  accountId?: string | number
  talkNum?: number
  roleList?: RoleCard[]
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/world/detail': WorldRecord
  }
}

/** What an author writes of a world. */
export interface WorldFields {
  worldId: string
  name: string
  description: string
  visibility: string
  roles: RoleCard[]
  /** An address, or a file of this device. */
  icon: string
  /** What the form says about who may see it. */
  visibilityText: string
}

export const loadWorld = (worldId: string) => load(requestUrl.getWorldDetail, { worldId })

/** An administrator's decision. */
export const decideOnWorld = (worldId: string, worldVisibility: 'public' | 'private') =>
  post(requestUrl.changeWorldVisible, { worldId, worldVisibility })

/** Everything goes in one request, with the icon as its file. */
export const saveWorld = (world: WorldFields) =>
  outcomeOf<{ worldId?: string }>(
    uploadFile(requestUrl.worldUpdate, {
      file: world.icon,
      name: 'image',
      formData: {
        worldId: world.worldId,
        worldName: world.name,
        worldDesc: world.description,
        worldVisible: world.visibility,
        worldVisibilityDesc: world.visibilityText,
        worldRelativeRole: world.roles.map(({ characterRoleId }) => characterRoleId).join(','),
        worldIcon: world.icon,
      },
    }),
  )

export const createWorld = createOnce(
  saveWorld,
  async ({ name }) => {
    const { worldList = [] } = await load(requestUrl.worldList, { pageNum: 1, pageSize: 10 })
    const alike = worldList.filter((world) => world.worldName === name)
    return alike.map(({ worldId }) => ({ worldId }))
  },
  'unanswered_world',
)

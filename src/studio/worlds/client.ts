import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import { uploadFile, type UploadedFile } from '@/api/upload'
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
}

export const loadWorld = (worldId: string) => load(requestUrl.getWorldDetail, { worldId })

/** An administrator's decision. */
export const decideOnWorld = (worldId: string, worldVisibility: 'public' | 'private') =>
  post(requestUrl.changeWorldVisible, { worldId, worldVisibility })

/** Everything goes in one request, with the icon as its file. */
export const saveWorld = (world: WorldFields, icon: string, visibilityText: string) =>
  uploadFile<UploadedFile | undefined>(requestUrl.worldUpdate, {
    file: icon,
    name: 'image',
    formData: {
      worldId: world.worldId,
      worldName: world.name,
      worldDesc: world.description,
      worldVisible: world.visibility,
      worldVisibilityDesc: visibilityText,
      worldRelativeRole: world.roles.map(({ characterRoleId }) => characterRoleId).join(','),
      worldIcon: icon,
    },
  })

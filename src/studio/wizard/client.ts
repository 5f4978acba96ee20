/*
 * Types the answers to the wizard's requests for templates, tags and a generated role, and shows
 * messages to the user. A failed request goes through `tellRefusal`, which opens a dialog or
 * writes to the log.
 */
import type { AnswerTo } from '@/api/answers'
import type { requestUrl } from '@/api/endpoints'
import { RefusedError } from '@/api/load'
import { askDialog } from '@/ui/dialogs/dialog'
import type { RoleDraft, RoleTag } from '../draft'

export interface Template extends Pick<
  RoleDraft,
  | 'roleName'
  | 'roleDesc'
  | 'roleDetailDesc'
  | 'roleWelcome'
  | 'userName'
  | 'roleAvatar'
  | 'roleBackground'
> {
  templateId: string
}

/**
 * Taken from the declared answer, so it follows any change to that type.
 */
export type Category = AnswerTo<'GET', typeof requestUrl.getCommunityTag>['roleTag'][number]

type WrittenRole = Pick<RoleDraft, 'roleName' | 'roleWelcome' | 'roleDesc' | 'roleDetailDesc'>

declare module '@/api/answers' {
  // Merged into the interface of the api module, which is how `AnswerTo` finds these answers by
  // method and path.
  interface Answers {
    'GET /ai/character/role/templete': {
      manRoleList: Template[]
      womenRoleList: Template[]
      otherRoleList: Template[]
    }
    'GET /ai/character/role/tag': { roleTag: RoleTag[] }
    'GET /ai/character/generateRole': { roleInfo?: WrittenRole }
  }
}

/** What the service has to say to the user is shown; a lost answer is for the log. */
export function tellRefusal(error: unknown) {
  // Not awaited: the caller goes on while the dialog is open.
  if (error instanceof RefusedError) void tell(error.message)
  else console.warn('No answer:', error)
}

/** A notice with one button. */
export const tell = (content: string, title?: string) =>
  askDialog({ title, content, showCancel: false, maskClosable: true })

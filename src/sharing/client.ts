import { requestUrl } from '@/api/endpoints'
import { post } from '@/api/post'

export interface ShareText {
  shareText?: string
  /** What credits the user with those who come by the link. */
  inviteCode?: string
  inviteLink?: string
  /** Its link would open for nobody else. */
  isPrivate?: boolean
}

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/campaign/generateShareText': ShareText & { data?: ShareText }
  }
}

export interface SharedRole {
  roleId: string
  roleName?: string
  roleDesc?: string
}

/** Has the service write what is said with a role's link. Without an answer, nothing. */
export async function writeShareText(role: SharedRole): Promise<ShareText> {
  const { roleId, roleName = '', roleDesc = '' } = role
  const { ok, data } = await post(requestUrl.generateShareText, {
    shareType: 'role',
    roleId: roleId || undefined,
    roleName,
    roleDesc,
  })
  return ok ? (data.data ?? data) : {}
}

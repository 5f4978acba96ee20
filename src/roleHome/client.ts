import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import type { RoleDetail } from '@/roles'

/** The page that an author designed for a role. */
export interface PreviewPage {
  doc?: unknown
  skinId?: string
  /** Only its author learns it: 1 in review, 2 published. */
  status?: number | string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/previewPage/get': PreviewPage
    'GET /ai/character/role/previewPage/mine': PreviewPage
  }
}

export const loadRoleDetail = (roleId: string): Promise<RoleDetail> =>
  load(requestUrl.getRoleDetail, { roleId })

/** The page that everybody sees, else the author's own, which may still wait for its review. */
export async function loadPreviewPage(roleId: string, isOwner: boolean): Promise<PreviewPage> {
  const page = await load(requestUrl.previewPageGet, { roleId }).catch(() => undefined)
  if (page?.doc) return page
  if (!isOwner) return {}
  const own = await load(requestUrl.previewPageMine, { roleId })
  return [1, 2].includes(Number(own.status)) ? own : {}
}

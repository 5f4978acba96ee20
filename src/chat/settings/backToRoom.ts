import { navigateBack, redirectTo } from '@/platform/pages'

/** Goes back. Where nothing lies below, as after a link, the role's chat takes the page's place. */
export const backToRoom = (roleId: string, pages = 1) =>
  navigateBack(pages).catch(() =>
    redirectTo(`/pages/chat/chat?roleId=${encodeURIComponent(roleId)}`),
  )

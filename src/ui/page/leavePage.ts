import { navigateBack, switchTab } from '@/platform/pages'

/** Goes back over some pages; where nothing lies below, as after a link, to the chats. */
export const leavePages = (pages: number) =>
  navigateBack(pages).catch(() => switchTab('/pages/chat/main'))

export const leavePage = () => leavePages(1)

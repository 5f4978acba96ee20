import { navigateBack, switchTab } from '@/platform/pages'

/** Goes back; from a page that a link opened, to the chats. */
export const leavePage = () => navigateBack().catch(() => switchTab('/pages/chat/main'))

import { ahead } from '@/api/ahead'
import { loadConversations } from './client'

/** The newest conversations of an account: an answer for one is none for another. */
export const firstPage = ahead((_accountId: string) => loadConversations(1))

import type { PosterMessage } from './dialog'
import type { Poster } from './drawPoster'
import { formatMessageText } from './words'

type Shared = Pick<Poster, 'roleName' | 'roleAvatar' | 'link'>

// Posters of a whole chat and of a role, which nothing calls yet.

const mostMessages = 10

/** The first messages of a chat, each cut to some words. */
export const posterOfChat = (role: Shared, messages: readonly PosterMessage[]): Poster => ({
  ...role,
  messages: messages
    .slice(0, mostMessages)
    .map((message) => ({ ...message, content: formatMessageText(message.content) })),
})

export const posterOfRole = (role: Shared, roleDesc = ''): Poster => ({
  ...role,
  messages: [],
  shareText: roleDesc || '来和我聊天吧!',
})

import type { Component } from 'vue'
import { hasStateBlock } from '@/cards'
import { lazyPart } from '@/ui/lazy/lazyPart'
import type { ChatMessage } from '../../session'
import { noticeOf } from '../notices/notices'
import SystemNotice from '../notices/SystemNotice.vue'
import PassesUpdating from '../passes/PassesUpdating.vue'
import { hasPictures } from '../pictures/attached'
import type { ChatRoom } from '../room'
import StillWriting from './StillWriting.vue'
import ReplyActions from './ReplyActions.vue'

/** What every part of a reply is given as its properties. */
export interface ReplyProps {
  row: ChatMessage
  index: number
  /** The last row of the timeline. */
  isLast: boolean
  /** The last word of the role, which can be changed. */
  isLatestReply: boolean
}

interface ReplyPart {
  name: string
  /** Asked at each redraw of the row. */
  shows(reply: ReplyProps, room: ChatRoom): boolean
  /** Wrap it in `lazyPart` when few replies have it. */
  component: Component
}

/** What stands below the text of a reply, from top to bottom. */
export const replyParts: readonly ReplyPart[] = [
  {
    name: 'pictures',
    shows: ({ row }) => !!row.chatFinish && !row.systemOnly && hasPictures(row),
    component: lazyPart(() => import('../pictures/ReplyPictures.vue')),
  },
  {
    name: 'state',
    shows: ({ row, isLast }) => isLast && !!row.chatFinish && !!row.embeddedState,
    component: lazyPart(() => import('../passes/RoleState.vue')),
  },
  {
    name: 'passes',
    shows: ({ row }) => !!row.chatFinish && !!row.passBlocks?.length,
    component: lazyPart(() => import('../passes/PassBlocks.vue')),
  },
  {
    name: 'passesUpdating',
    shows: ({ row, isLast }, { view }) => isLast && !!row.chatFinish && view.multiPassUpdating,
    component: PassesUpdating,
  },
  {
    name: 'stillWriting',
    shows: ({ row }) => !row.chatFinish && hasStateBlock(row.content),
    component: StillWriting,
  },
  { name: 'notice', shows: ({ row }) => !!noticeOf(row), component: SystemNotice },
  { name: 'actions', shows: ({ isLatestReply }) => isLatestReply, component: ReplyActions },
]

/*
 * Builds the state of a chat room from the query of its page, with no conversation yet. The room
 * is only shallowly reactive: assigning a field is noticed, a change inside one only where that
 * value is reactive itself, as `settings` and `view` are. Room and session share the one `view`.
 */
import { reactive, shallowReactive, shallowRef } from 'vue'
import type { PageEntry } from '@/platform/pages'
import { roleOfPreview } from '@/roles'
import { ChatSession, createSessionView, type ChatMessage } from '../session'
import { defaultUserDefine, getSkinId } from '../settings'
import { defaultTheme } from './backgrounds/themes'
import { Following } from '@/ui/talk/following'
import type { ChatRoom } from './room'
import { hostOf } from './roomHost'

export function createRoom(page: PageEntry): ChatRoom {
  const { roleId = '', storyId = '' } = page.query
  const view = reactive(createSessionView())
  const timeline = shallowRef(shallowReactive<ChatMessage[]>([]))
  // The session is made while `room` is still being assigned, so its host gets a function to reach
  // the room later.
  const room: ChatRoom = shallowReactive<ChatRoom>({
    page,
    roleId,
    storyId,
    isActive: true,
    role: roleOfPreview(page.preview),
    pic: '',
    settings: reactive(defaultUserDefine(roleId)),
    mods: { ids: [], looks: new Map(), templatesAllowed: true },
    themeId: defaultTheme,
    skinId: getSkinId(roleId),
    conversationId: '',
    get timeline() {
      return timeline.value
    },
    // Copies the rows, so later changes to the assigned array don't reach the room. Changes inside
    // a row aren't noticed; the row has to be replaced.
    set timeline(rows) {
      timeline.value = shallowReactive([...rows])
    },
    history: { page: 1, hasNextPage: false, load: 'idle' },
    draft: '',
    view,
    following: new Following(),
    session: new ChatSession(
      hostOf(() => room),
      view,
    ),
    isMultiPass: false,
    thinkingPhrase: '',
  })
  return room
}

/*
 * Turns events from other pages into changes of one room: its settings, its mods, its rows and the
 * conversation it shows. Events that name a role or a conversation are compared with the room's
 * own ids. The edit and the choice of a past conversation name no room, so they pass through a
 * look at the page stack, which lets a single room answer.
 */
import { t } from '@/i18n'
import type { PageEvents } from '@/platform/events'
import { pageStack } from '@/platform/pages'
import { toast } from '@/ui/dialogs/toast'
import { usePageEvent } from '@/ui/page/usePageEvent'
import type { ManualEditRequest } from '../session'
import type { UserDefine } from '../settings'
import { takeHandEdit } from './actions/handEdit'
import { startConversation, switchConversation } from './conversation'
import { reloadHistory } from './history'
import { loadEnabledModIds } from './mods/loadEnabledModIds'
import type { ChatRoom } from './room'

/**
 * The settings that a modelSelect event may change; whatever else it carries is ignored.
 */
const modelFields = [
  'selectModel',
  'selectModelName',
  'thinkingDepth',
  'context',
  'autoCompactEnabled',
  'showThinkingProcess',
] as const satisfies readonly (keyof UserDefine)[]

declare module '@/platform/events' {
  interface PageEvents {
    modelSelect: Partial<UserDefine>
    handRewrite: ManualEditRequest
    handLoadConversation: { conversationId: string; chatId: string; newestChatId: string }
    reportProblem: undefined
  }
}

/** What the pages around the room hand back to it. */
export function useRoomEvents(room: ChatRoom) {
  /** Some events don't say which room they are for: it is the one that opened the page. */
  const heardOnTop = <Event extends keyof PageEvents>(
    event: Event,
    heard: (payload: PageEvents[Event]) => void,
  ) =>
    usePageEvent(event, (payload) => {
      const { component } = room.page.route
      // Several rooms can be open, one above the other, with the same component. The last of them
      // on the stack is the one nearest to the page that sent the event, and those below it stay
      // still.
      const rooms = pageStack().filter(({ route }) => route.component === component)
      if (rooms.at(-1)?.id === room.page.id) heard(payload)
    })

  usePageEvent('modelSelect', ({ roleId, ...chosen }) => {
    if (roleId !== room.roleId) return
    // A field that is undefined keeps its present setting. False, zero and an empty string are
    // choices and are taken over.
    const given = modelFields.filter((field) => chosen[field] !== undefined)
    Object.assign(room.settings, Object.fromEntries(given.map((field) => [field, chosen[field]])))
  })

  usePageEvent('roleMods:changed', ({ roleId }) => {
    if (roleId === room.roleId) void loadEnabledModIds(room)
  })

  heardOnTop('handRewrite', (edit) => void takeHandEdit(room, edit))

  heardOnTop('handLoadConversation', async (past) => {
    // A room that is still new gets the role's picture with its own conversation.
    await startConversation(room)
    // Comes after the awaited start, so that the chosen conversation is the one that stays, and
    // before the session loads its chat.
    switchConversation(room, past.conversationId)
    room.session.loadConversation(past.chatId, past.newestChatId)
    // Else the history comes when that is done.
    if (!room.view.rollbackPending) void reloadHistory(room)
  })

  usePageEvent('conversationDeleted', ({ conversationId }) => {
    if (conversationId !== room.conversationId) return
    // The room lets go of the deleted conversation before it starts another.
    switchConversation(room, '')
    void startConversation(room)
  })

  usePageEvent('reportProblem', () => {
    toast(t('chat.reportSubmitted'))
    room.composerMenu = undefined
  })
}

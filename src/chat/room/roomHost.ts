import { loginCheck, useSession } from '@/account'
import { extractLastStateBlock } from '@/cards'
import { toast } from '@/ui/dialogs/toast'
import type { ChatMessage, ChatRoomHost } from '../session'
import { reloadHistory } from './history'
import { loadEnabledModIds } from './mods/loadEnabledModIds'
import type { ChatRoom } from './room'
import { startThinkingPhrases, stopThinkingPhrases } from './thinkingPhrases'

/** The room as its session sees it. */
export function hostOf(room: () => ChatRoom): ChatRoomHost {
  const account = useSession()
  return {
    get talkList() {
      return room().timeline
    },
    set talkList(rows: ChatMessage[]) {
      room().timeline = rows
    },
    get conversationId() {
      return room().conversationId
    },
    get storyId() {
      return room().storyId
    },
    get roleId() {
      return room().roleId
    },
    get pic() {
      return room().pic
    },
    get userAvatar() {
      return account.userInfo.avatar
    },
    get email() {
      return account.userInfo.email
    },
    get model() {
      return room().settings.selectModel
    },
    get thinkingDepth() {
      return room().settings.thinkingDepth
    },
    get multiPassEffective() {
      return room().isMultiPass
    },
    get isPageActive() {
      return room().isActive
    },
    get isReadingBack() {
      return room().following.state === 'paused'
    },
    getInputContent: () => room().draft,
    setInputContent: (text) => void (room().draft = text),
    loginCheck,
    toast: (text, duration) => toast({ text, duration }),
    showQuotaToast: (kind) => void (room().quotaToast = kind),
    startThinkingPhrases: () => startThinkingPhrases(room()),
    stopThinkingPhrases: () => stopThinkingPhrases(room()),
    scrollToBottom: () => room().following.toEnd(),
    finishStreaming: () => room().following.resume(),
    reloadHistory: () => reloadHistory(room()),
    loadEnabledModIds: () => loadEnabledModIds(room()),
    extractLastStateBlock,
    onReplyFinished: (row) => void (room().finishedReply = row),
  }
}

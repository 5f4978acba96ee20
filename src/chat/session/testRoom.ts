import type { ChatRoomHost } from './surroundings/host'
import type { ChatMessage } from './timeline/message'

/** A chat room without a screen. It keeps what it was told to show. */
export class TestRoom implements ChatRoomHost {
  talkList: ChatMessage[] = []
  conversationId = 'c1'
  storyId = ''
  roleId = 'r1'
  pic = ''
  userAvatar = ''
  model = ''
  thinkingDepth = ''
  multiPassEffective = false
  isPageActive = true
  isReadingBack = false

  composer = ''
  readonly notices: string[] = []

  getInputContent = () => this.composer
  setInputContent = (text: string) => void (this.composer = text)
  loginCheck = () => true
  toast = (text: string) => void this.notices.push(text)
  reloadHistory = () => Promise.resolve()
  loadEnabledModIds = () => Promise.resolve()
  showQuotaToast() {}
  startThinkingPhrases() {}
  stopThinkingPhrases() {}
  scrollToBottom() {}
  finishStreaming() {}
  extractLastStateBlock = () => null
  onReplyFinished() {}

  /** The timeline in words: "> " for the user, then the reply or what stands in its place. */
  get texts(): string[] {
    return this.talkList.map((row) => {
      if (row.type === 1) return `> ${row.content}`
      const reason = row.finishReason && row.finishReason !== 'stop' ? ` (${row.finishReason})` : ''
      return `${row.content}${row.chatFinish ? '' : '…'}${reason}`
    })
  }
}

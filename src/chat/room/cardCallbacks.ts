import type { ChatRoomCallbacks } from '@/cards'
import { t } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { toast } from '@/ui/dialogs/toast'
import { createCardFromConversation } from './cardCreation/createCard'
import type { ChatRoom } from './room'

/** Choices of the card writers that mean their own button, in every language they speak. */
const GENERATE_CARD_NOW_LABELS = [
  '✨ 直接生成卡片',
  '直接生成卡片',
  '✨ 直接生成游戏卡',
  '直接生成游戏卡',
  '✨ 直接生成遊戲卡',
  '直接生成遊戲卡',
  '✨ Generate card now',
  'Generate card now',
  'Generate the card now',
  'Generate game card now',
  '✨ カードを直接生成',
  'カードを直接生成',
  'ゲームカードを直接生成',
  '✨ 카드 직접 생성',
  '카드 직접 생성',
  '게임 카드 직접 생성',
]

/** What the cards in the replies may ask of the room. Nothing in a reply ever sends a message. */
export function cardCallbacksOf(room: ChatRoom) {
  let typed = ''
  let filled = ''

  /** A choice takes the place of the last one, and stands behind what the user has typed. */
  function fillUserMessage(text: string) {
    const choice = text.trim()
    if (!choice) return
    if (room.draft !== filled) typed = room.draft.trim()
    filled = [typed, choice].filter(Boolean).join('\n')
    room.draft = filled
  }

  return {
    fillUserMessage,
    sendUserMessage(text) {
      if (!GENERATE_CARD_NOW_LABELS.includes(text.trim())) fillUserMessage(text)
      else if (room.cardReadiness?.ready) void createCardFromConversation(room)
      else toast(t('chat.creatorGuideDesc'))
    },
    async copyTextToClipboard(text, feedback) {
      if (!text) return
      const isCopied = await copyText(text)
      if (!isCopied) toast(t('chat.copyFailed'))
      else if (feedback) toast(feedback)
    },
    themeV3ChatContext: {
      get conversationId() {
        return room.conversationId
      },
      get roleId() {
        return room.roleId
      },
    },
  } satisfies ChatRoomCallbacks
}

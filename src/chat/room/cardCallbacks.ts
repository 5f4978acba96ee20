import type { ChatRoomCallbacks } from '@/cards'
import { t } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { GENERATE_CARD_NOW_LABELS } from '@/studio'
import { toast } from '@/ui/dialogs/toast'
import { isBaseCardCreator } from './cardCreation/cardWriter'
import { createCardFromConversation } from './cardCreation/createCard'
import { fetchCardReadiness } from './cardCreation/readiness'
import { choicesInto } from './choicesInto'
import type { ChatRoom } from './room'

const generateNow: readonly string[] = Object.values(GENERATE_CARD_NOW_LABELS).flat()

async function generateCard(room: ChatRoom) {
  // A room that was opened again has heard of no reply since.
  if (!room.cardReadiness && isBaseCardCreator(room)) await fetchCardReadiness(room)
  if (room.cardReadiness?.ready) await createCardFromConversation(room)
  else toast(t('chat.creatorGuideDesc'))
}

/** What the cards in the replies may ask of the room. Nothing in a reply ever sends a message. */
export function cardCallbacksOf(room: ChatRoom) {
  const fillUserMessage = choicesInto(room)

  return {
    fillUserMessage,
    sendUserMessage(text) {
      if (generateNow.includes(text.trim())) void generateCard(room)
      else fillUserMessage(text)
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

/*
 * Pins and deletes rows of the chat list. Both actions go through `useOneAtATime`, and call
 * `changed` on success so that the list is loaded anew. A deletion asks first, with a question
 * that depends on the kind of row, and then runs outside that guard.
 */
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { askDialog, modal } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { deleteConversation, togglePin } from './client'
import { buildItemPayload, isStory, type ConversationItem } from './conversation'

/** What the buttons behind a row do. `changed` is called when the list has to be asked for anew. */
export function useRowActions(changed: () => void) {
  const [pin] = useOneAtATime(async (item: ConversationItem) => {
    if (isStory(item)) return toast('Story pin coming soon')
    const { statusCode, data } = await togglePin(item)
    if (statusCode === 200) return changed()
    if (data.error === 'PIN_LIMIT_REACHED') return toast(t('main.pinMaxReached'))
    await modal.alert(data.error)
  })

  const [remove] = useOneAtATime(async (item: ConversationItem) => {
    // A row that is no story and yields no `itemId` can't be named to the service, so the user
    // isn't even asked.
    const isKnown = isStory(item) || buildItemPayload(item).itemId
    if (!isKnown || (await askDialog(removalQuestion(item))) !== 'confirmed') return
    // Others can be deleted meanwhile.
    void removeNow(item)
  })

  async function removeNow(item: ConversationItem) {
    if (!(await deleteConversation(item))) return toast(t('chat.remove_session_failed'))
    const { conversationId } = item
    if (conversationId) pageEventBus.emit('conversationDeleted', { conversationId })
    changed()
  }

  return { pin, remove }
}

function removalQuestion(item: ConversationItem) {
  const manner = { dangerous: true, maskClosable: true }
  if (!isStory(item) && item.itemType !== 'galgame')
    return { ...manner, title: t('main.deleteRoleConfirm'), content: t('main.deleteRoleMessage') }
  // Only stories and galgames get this far. A story counts as unsaved whatever its `hasSave` says;
  // a galgame with a save gets the text that ends in `with_save`.
  const saved = !isStory(item) && item.hasSave ? 'with_save' : 'no_save'
  return {
    ...manner,
    title: t('chat.remove_session_title'),
    content: t(`chat.remove_session_content_${saved}`),
  }
}

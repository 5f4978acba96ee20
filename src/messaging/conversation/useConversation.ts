import { nextTick, ref, shallowRef } from 'vue'
import { loginToIM } from '@/account'
import { t } from '@/i18n'
import { onLineBack, onPageScroll, onUnload, usePage } from '@/platform/pages'
import { Following } from '@/ui/following'
import { toast } from '@/ui/toast'
import { usePageEvent } from '@/ui/usePageEvent'
import { messagingManager } from '../index'
import type { Message } from '../manager/client'
import type { Partner } from '../manager/IMManager'
import { merge } from './rows'

const pageSize = 20
/** In pixels. */
const nearTop = 100
const farFromEnd = 500

/**
 * The messages with a group or a person. Without a partner, and without a messaging server, it is
 * empty. `belongs` picks from what arrives for all conversations.
 */
export function useConversation(
  partner: Partner | undefined,
  belongs: (message: Message) => boolean,
  arrived: (messages: Message[]) => void = () => {},
) {
  const page = usePage()
  const rows = shallowRef<Message[]>([])
  const draft = ref('')
  const isOpening = ref(!!partner)
  const history = ref<'open' | 'loading' | 'ended'>('open')
  const isFarUp = ref(false)

  let timeline: HTMLElement | undefined
  const following = new Following()
  const endings: (() => void)[] = []
  let hasLeft = false
  onUnload(() => {
    hasLeft = true
    for (const end of endings) end()
  })

  /** Takes the list that shows the rows. */
  function attach(list: HTMLElement) {
    timeline = list
    if (page.scroller) endings.push(following.attach(page.scroller))
  }

  /** A read that failed is no end: the next scroll asks again. */
  async function loadOlder() {
    const manager = messagingManager()
    if (!partner || !manager || history.value !== 'open') return
    history.value = 'loading'
    try {
      const oldest = rows.value[0]?.clientMsgID
      const older = await manager.getHistoryMessages(partner, pageSize, oldest)
      const merged = merge(rows.value, older)
      const hasMore = merged.length > rows.value.length
      await following.keepPlace(timeline?.firstElementChild, async () => {
        rows.value = merged
        await nextTick()
      })
      history.value = hasMore ? 'open' : 'ended'
    } catch (error) {
      console.warn('The messages could not be read', error)
      history.value = 'open'
    }
  }

  /** What came while the line was down. */
  async function catchUp() {
    const manager = messagingManager()
    if (!partner || !manager) return
    const newest = await manager.getHistoryMessages(partner, pageSize).catch(() => [])
    rows.value = merge(rows.value, newest)
  }

  async function open() {
    if (!partner) return
    try {
      await loginToIM()
    } catch (error) {
      console.warn('Messaging could not be signed in', error)
      isOpening.value = false
      return toast(t('community.initFailed'))
    }
    if (hasLeft) return
    const manager = messagingManager()
    if (manager)
      endings.push(
        manager.onMessages((batch) => {
          const own = batch.filter(belongs)
          rows.value = merge(rows.value, own)
          arrived(own)
        }),
      )
    await loadOlder()
    isOpening.value = false
    following.resume()
    manager?.markRead(partner).catch((error) => console.warn('Nothing was marked as read', error))
  }
  void open()

  usePageEvent('openim-reconnected', catchUp)
  usePageEvent('openim-token-refreshed', catchUp)
  onLineBack(catchUp)

  onPageScroll(({ scrollTop }) => {
    const { scrollHeight = 0, clientHeight = 0 } = page.scroller ?? {}
    isFarUp.value = scrollHeight - scrollTop - clientHeight > farFromEnd
    if (scrollTop < nearTop) void loadOlder()
  })

  /** A text that wasn't sent comes back to the field, in front of what was typed since. */
  async function send() {
    const text = draft.value.trim()
    if (!text || !partner) return
    draft.value = ''
    try {
      const manager = messagingManager()
      if (!manager) throw new Error('There is no messaging server')
      rows.value = merge(rows.value, [await manager.sendText(partner, text)])
      following.resume()
    } catch (error) {
      console.warn('The message was not sent', error)
      toast(t('community.sendFailed'))
      draft.value = [text, draft.value].filter(Boolean).join('\n')
    }
  }

  return {
    rows,
    draft,
    isOpening,
    history,
    isFarUp,
    attach,
    send,
    toEnd: () => following.resume(),
  }
}

/*
 * Keeps the state of one open conversation: its rows, what is being typed, and how far the history
 * has been read. Opening signs in, subscribes to new messages and then reads the newest page;
 * scrolling up reads older ones, and a reconnect reads what came meanwhile. All of these go
 * through `merge` into the same `rows`, so a message that arrives by two ways is shown once. What
 * must end with the page is collected in `endings` and run when it unloads.
 */
import { effectScope, nextTick, ref, shallowRef, watch } from 'vue'
import { loginToIM } from '@/account'
import { t } from '@/i18n'
import { onReconnect, onPageScroll, onUnload, usePage } from '@/platform/pages'
import { useTyped } from '@/ui/drafts/useTyped'
import { Following } from '@/ui/talk/following'
import { toast } from '@/ui/dialogs/toast'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { messagingManager } from '../index'
import type { Message } from '../manager/client'
import type { Partner } from '../manager/IMManager'
import { findMissed } from './findMissed'
import { merge } from './rows'

const pageSize = 20
/** In pixels. */
const nearTop = 100
const farFromEnd = 500

/**
 * Empty texts leave no blank line: `joined('a', '')` is 'a'.
 */
const joined = (...texts: string[]) => texts.filter(Boolean).join('\n')

/** What is typed, and what is on its way. Whatever of it wasn't sent is in the field the next time. */
function useWriting(partner?: Partner) {
  // The key holds the partner's values, so each partner has a field of their own: for the group
  // 'g' it is `message to g`.
  const unsent = useTyped(`message to ${Object.values(partner ?? {})}`)
  const draft = ref(unsent.value)
  const sending = ref('')
  // What is on its way may arrive after the page was left.
  effectScope(true).run(() =>
    watch([sending, draft], (texts) => (unsent.value = joined(...texts)), { flush: 'sync' }),
  )
  return { draft, sending }
}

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
  const { draft, sending } = useWriting(partner)
  const isOpening = ref(false)
  const history = ref<'open' | 'loading' | 'ended' | 'failed'>('open')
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

  /** A read that failed is no end: the next scroll or tap asks again. */
  async function loadOlder() {
    const manager = messagingManager()
    // A second read meanwhile would ask for the same page, and one after the end would find
    // nothing.
    if (!partner || !manager || history.value === 'loading' || history.value === 'ended') return
    history.value = 'loading'
    try {
      // Undefined for the first page; after that, the id from which to read further back.
      const oldest = rows.value[0]?.clientMsgID
      const older = await manager.getHistoryMessages(partner, pageSize, oldest)
      const merged = merge(rows.value, older)
      const hasMore = merged.length > rows.value.length
      // The place of what was the topmost row is kept while older rows are put above it. The
      // callback waits for `nextTick`, so that they are rendered by the time it is done.
      await following.keepPlace(timeline?.firstElementChild, async () => {
        rows.value = merged
        await nextTick()
      })
      // Only a read that adds nothing tells the end. A history of 30 takes pages of 20 and 10, and
      // then an empty one.
      history.value = hasMore ? 'open' : 'ended'
    } catch (error) {
      console.warn('The messages could not be read', error)
      history.value = 'failed'
    }
    // Repeats until the rows fill the page, the history ends or a read fails.
    if (history.value === 'open' && !canScroll()) await loadOlder()
  }

  /** Where nothing scrolls, nobody could ask for what came before. */
  function canScroll(): boolean {
    // A hidden page counts as one that can scroll, which stops the repeated reading there. Without
    // a scroller both heights are 0, and reading goes on.
    const { scrollHeight = 0, clientHeight = 0 } = page.scroller ?? {}
    return !page.visible || scrollHeight > clientHeight
  }

  async function catchUp() {
    const manager = messagingManager()
    // With no rows the opening may have failed before it signed in or subscribed, so all of it is
    // done again. `findMissed` also needs at least one row to compare with.
    if (!rows.value.length) return open()
    if (!partner || !manager) return
    try {
      const read = (before?: string) => manager.getHistoryMessages(partner, pageSize, before)
      rows.value = merge(rows.value, await findMissed(read, rows.value))
    } catch (error) {
      return console.warn('What came meanwhile could not be read', error)
    }
    // An older page that failed is asked for again, now that reading works.
    if (history.value === 'failed') await loadOlder()
  }

  let isHearing = false
  function hear() {
    const manager = messagingManager()
    // `open` may run several times, but a second subscription would call `arrived` twice for each
    // batch.
    if (isHearing || !manager) return
    isHearing = true
    endings.push(
      manager.onMessages((batch) => {
        const own = batch.filter(belongs)
        rows.value = merge(rows.value, own)
        arrived(own)
      }),
    )
  }

  async function signIn(): Promise<boolean> {
    try {
      await loginToIM()
    } catch (error) {
      console.warn('Messaging could not be signed in', error)
      history.value = 'failed'
      toast(t('community.initFailed'))
      return false
    }
    // If the page was left during the sign-in, `endings` has already run, and a subscription made
    // now would never be ended.
    return !hasLeft
  }

  async function open() {
    if (!partner || isOpening.value) return
    isOpening.value = true
    history.value = 'open'
    if (await signIn()) {
      hear()
      await loadOlder()
      following.resume()
      messagingManager()
        ?.markRead(partner)
        .catch((error) => console.warn('Nothing was marked as read', error))
    }
    isOpening.value = false
  }
  void open()

  usePageEvent('openim-reconnected', catchUp)
  usePageEvent('openim-token-refreshed', catchUp)
  onReconnect(catchUp)

  onPageScroll(({ scrollTop }) => {
    const { scrollHeight = 0, clientHeight = 0 } = page.scroller ?? {}
    // True once more than 500 pixels lie below what is visible.
    isFarUp.value = scrollHeight - scrollTop - clientHeight > farFromEnd
    // While there are no rows, reading is left to `open`, which signs in first.
    if (scrollTop < nearTop && rows.value.length) void loadOlder()
  })

  /** A text that wasn't sent comes back to the field, in front of what was typed since. */
  async function send() {
    const text = draft.value.trim()
    if (!text || !partner) return
    // Set before the field is emptied. The watcher saves at each assignment, so the saved text
    // holds this one throughout.
    sending.value = text
    draft.value = ''
    try {
      const manager = messagingManager()
      if (!manager) throw new Error('There is no messaging server')
      rows.value = merge(rows.value, [await manager.sendText(partner, text)])
      sending.value = ''
      following.resume()
    } catch (error) {
      console.warn('The message was not sent', error)
      toast(t('community.sendFailed'))
      // Put back before `sending` is cleared, for the same reason. With 'a' unsent and 'b' typed
      // since, the field holds both, on two lines.
      draft.value = joined(text, draft.value)
      sending.value = ''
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
    // Without rows it may be the sign-in that failed, which `loadOlder` wouldn't repeat.
    retry: () => (rows.value.length ? loadOlder() : open()),
  }
}

import { computed, reactive, ref, shallowReactive, shallowRef } from 'vue'
import { guestChatKey, keepInviteCode, ownerKnown, useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { load, RefusedError } from '@/api/load'
import { post } from '@/api/post'
import { draftKeyOf, mayOffer, rowsOfHistory } from '@/chat/room'
import {
  applyReplayPassBlocks,
  leaveGuestTurn,
  openChatSocket,
  resolveChatErrorMessage,
} from '@/chat/session'
import { locale, t } from '@/i18n'
import { realClock } from '@/platform/clock'
import { onReconnect, onUnload } from '@/platform/pages'
import { onStoredElsewhere, storedText } from '@/platform/storage'
import type { RoleDetail } from '@/roles'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { useTypedUnder } from '@/ui/drafts/useTyped'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { isGameOver, isGameRole, maxRounds } from './games'
import { GuestChat, type GuestRow } from './GuestChat'
import { loadGuestSession, saveGuestSession } from './guestSession'
import { joinRecord } from './joinRecord'
import { returnTo } from './returnTo'

/** Any name will do: the service chooses who answers guests. */
const model = 'qwen:32b'
const logo = '/static/logo.svg'

/** A chat that somebody has shared, with or without an account. */
export function useGuestChat(query: Readonly<Record<string, string>>) {
  const { roleId = '', chatId = '' } = query
  const session = useSession()
  let isGuest = !session.hasLogin
  const { $customAlert } = useCustomDialog()
  keepInviteCode(query.inviteCode)
  /** With it a guest signs in, also where the link was that of another page. */
  const inviteCode = storedText('inviteCode')

  const kept = loadGuestSession(roleId, session.accountId)
  const role = shallowRef<RoleDetail>()
  const rows = shallowReactive<GuestRow[]>(kept?.talkList ?? [])
  const draft = useTypedUnder(draftKeyOf(roleId))
  // The kept draft is from an earlier version, or what hadn’t gone out when the page closed.
  draft.value = [kept?.draft, draft.value].filter(Boolean).join('\n')
  const finishedReply = shallowRef<GuestRow>()
  const rounds = ref(kept?.roundCount ?? 0)
  const knownCode = ref(kept?.knownCode)
  const asksToRegister = ref(false)
  const hasFailed = ref(false)
  /** Why the service begins no chat. */
  const refusal = ref<string>()
  /** Only guests are asked to register after some games. */
  const isGame = computed(() => !session.hasLogin && !!role.value && isGameRole(role.value))
  let conversationId = kept?.conversationId ?? ''

  const pictures = () => ({
    role: role.value?.roleAvatar ?? '',
    user: session.userInfo.avatar || logo,
  })
  const save = () => {
    // Whoever has signed out meanwhile leaves nothing.
    if (!isGuest && !session.hasLogin) return
    saveGuestSession({
      roleId,
      accountId: session.accountId,
      inviteCode,
      knownCode: knownCode.value ?? '',
      conversationId,
      talkList: rows,
      roundCount: rounds.value,
    })
  }
  if (kept?.draft) save()

  const chat = new GuestChat(rows, {
    clock: realClock,
    openSocket: openChatSocket,
    payload: (message) => ({
      conversationId,
      message,
      model,
      language: locale.value,
      accountId: session.accountId,
      supportsPassBlock: true,
    }),
    pictures,
    changed: save,
    finished(reply) {
      finishedReply.value = reply
      countGame(reply.content)
    },
    readRecord,
    giveBack: returnTo(draft),
    replyFailed(errorType) {
      const reason = errorType ? resolveChatErrorMessage(errorType) : t('chat.sendError')
      void $customAlert(reason, t('common.error'))
    },
    connectionFailed: () => toast(t('common.networkError')),
    async conversationLost() {
      await ownerKnown()
      // The chat belongs to whoever has signed in. Their room replaces this page, with the unsent.
      if (isGuest && session.hasLogin) return
      conversationId = ''
      void begin()
    },
  })

  async function readRecord() {
    try {
      const query = { conversationId, pageNum: 1, pageSize: 15 }
      const { chats } = await load(requestUrl.historyMessageList, query)
      return chats
    } catch (error) {
      console.warn('The record of the chat did not load:', error)
      return error instanceof RefusedError && error.statusCode === 404 ? [] : undefined
    }
  }

  function countGame(reply: string) {
    if (!isGame.value) return
    if (isGameOver(reply)) rounds.value++
    asksToRegister.value = rounds.value >= maxRounds
    save()
  }

  /** What comes after the page was left changes and tells nothing. */
  let isLeft = false

  const [begin, isLoading] = useOneAtATime(async () => {
    hasFailed.value = false
    refusal.value = undefined
    try {
      role.value ??= await load(requestUrl.getRoleDetail, { roleId })
      if (!conversationId) await startConversation()
      // Somebody with an account may have talked with the role elsewhere.
      if (session.accountId) await showNewest()
      if (isLeft) return
      chat.start()
      // Not awaited: if the conversation turns out to be lost, `begin` must be free to run again.
      void replay()
    } catch (error) {
      const reason = error instanceof RefusedError ? await reasonOf(error) : undefined
      if (isLeft) return
      hasFailed.value = true
      refusal.value = reason
      const content = `${t('share.loadingRole')}: ${refusal.value ?? t('common.networkError')}`
      void $customAlert(content, t('common.error'))
    }
  })

  /** The role became private, or was deleted. Whoever has an account keeps their chats with it. */
  async function reasonOf({ statusCode, message }: RefusedError) {
    const isKept = isGuest && statusCode === 404 && conversationId && (await readRecord())?.length
    return isKept ? t('share.signInForChat') : message || t('share.roleNotFound')
  }

  async function startConversation() {
    const { ok, data, statusCode } = await post(requestUrl.chatStart, { roleId, inviteCode })
    if (!ok) {
      if (!statusCode) throw new Error('The conversation got no answer')
      throw new RefusedError(statusCode, data?.error || t('share.startChatFailed'))
    }
    if (isLeft) return
    conversationId = data.conversationId
    // If the session has ended meanwhile, its user goes on as a guest.
    isGuest ||= !session.hasLogin
    knownCode.value = data.knowsInvite ? inviteCode : ''
    if (data.historyConversation) return
    const pic = role.value?.roleAvatar
    const greeting = {
      id: 0,
      type: 0,
      content: data.defaultRelay ?? '',
      pic,
      chatFinish: true,
    } as const
    if (!rows.some(({ id }) => id === 0)) rows.unshift(greeting)
    save()
  }

  async function showNewest() {
    const record = await readRecord()
    if (!record) throw new Error('The record of the chat did not load')
    // A conversation that is gone is begun anew with the next message.
    if (isLeft || !record.length) return
    const stored = rowsOfHistory(record, pictures())
      .filter((row) => !row.isSummary)
      .map((row) => ({ ...row, passBlocks: row.passBlocks ?? [] }))
    rows.splice(0, rows.length, ...joinRecord(rows, stored, record))
    save()
  }

  /** What later passes have added to the replies, and what earlier versions didn't keep of them. */
  async function replay() {
    const own = rows
      .filter(
        ({ id, type, passBlocks, chatFinish }) => type === 0 && id && !passBlocks && chatFinish,
      )
      .map(({ id }) => String(id))
    const ids = chatId ? [chatId] : [...new Set(own)]
    for (const id of ids) {
      const answer = await load(requestUrl.getReplay, { chatId: id }).catch(() => undefined)
      if (isLeft) return
      applyReplayPassBlocks(rows, id, answer)
      const row = rows.find((row) => row.id === id)
      const { namesHelp, hasLifeline } = answer ?? {}
      if (row && namesHelp) rows[rows.indexOf(row)] = { ...row, namesHelp, hasLifeline }
    }
    if (ids.length) save()
  }

  function send() {
    const text = draft.value.trim()
    if (!text) return
    draft.value = ''
    chat.say(text)
  }

  // Each tab stores the whole chat, and would take away what was said in the other.
  const stopListening = onStoredElsewhere(guestChatKey, () => {
    const stored = loadGuestSession(roleId, '')
    if (session.hasLogin || stored?.conversationId !== conversationId) return
    chat.takeOver(stored.talkList)
    rounds.value = stored.roundCount
  })

  chat.connect()
  void begin()
  onReconnect(() => {
    chat.reconnect()
    if (hasFailed.value) void begin()
  })
  onUnload(() => {
    isLeft = true
    stopListening()
    if (session.hasLogin && chat.unanswered) leaveGuestTurn(conversationId, chat.unanswered)
    chat.leave()
    save()
  })

  return reactive({
    roleId,
    inviteCode,
    role,
    rows,
    finishedReply,
    draft,
    rounds,
    isGame,
    isLoading,
    hasFailed,
    refusal,
    begin,
    asksToRegister,
    isInvited: computed(() => !!inviteCode && knownCode.value === inviteCode),
    mayOffer: computed(() => mayOffer(rows)),
    send,
  })
}

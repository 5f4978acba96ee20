/*
 * Decides whether a caller may have a reply and, if so, records in one transaction all that the
 * reply starts from. Account and conversation are settled first, because role, settings and price
 * depend on them; then comes the message to be answered, which is either stored already or new.
 * Payment follows the search for a lifeline, since a lifeline is free. A refusal at any step
 * leaves through the transaction, so that nothing written before it remains. The result joins the
 * stored turn with the model settings that its writer needs.
 */
import type { LocaleCode } from '@/i18n'
import {
  accounts,
  hasModels,
  isCounted,
  isMember,
  type Account,
  type Period,
} from '../../frame/account'
import { isLifeline } from '../../hearing/comfort'
import { countTask, newFor } from '../../shop/checkin'
import { languages } from '../../frame/language'
import { pay } from '../../shop/points'
import { talkingRole } from '../../roles/access'
import type { Role } from '../../roles/role'
import { withoutAgentMode } from '../../content/models'
import { answeringModel, hasRecaps, isInPass, priceOfReply } from '../settings/models'
import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import type { Caller } from '../caller'
import { conversations, type Conversation } from '../../roles/conversation'
import { addUserMessage, hasNews, lastSaid, messages, type Message } from '../message'
import { multiPassOf } from '../multiPass/multiPass'
import { holdForExpiredMods } from './expiredMods'
import { neededLifeline } from './lifeline'
import { refuse } from './refusal'
import type { Surroundings } from '../surroundings'
import { turns, type Turn } from './turn'
import { kindOf, type TurnFrame } from './turnFrame'

export interface Admission {
  turn: Turn
  account: Account
  role: Role
  language: LocaleCode
  /** The model that answers. */
  model: string
  /** Whether the model is told of what it no longer reads. */
  hasRecaps: boolean
  isPlain?: boolean
  /** Said in place of what any writer would answer. */
  lifeline?: string
}

/** Stands for people without an account: what they say belongs to nobody, and costs nothing. */
export const guest = { accountId: '', nickName: '' } as Account

/** Takes a turn in: its message is stored and counted, both or neither. */
export function admit(surroundings: Surroundings, frame: TurnFrame, caller: Caller): Admission {
  const { store, clock } = surroundings
  return store.transaction(() => {
    // Only a plain frame may go on without a known account; any other is refused before its
    // conversation is read.
    const account =
      store.get(accounts, caller.accountId ?? '') ??
      (frame.isPlain ? guest : refuse('sign_in_required'))
    const now = clock.now()
    if (isWithin(account.ban, now)) refuse('account_banned')
    const conversation = ownConversation(store, frame.conversationId, account.accountId)
    const role = talkingRole({ store, account }, conversation.roleId) ?? refuse('role_deleted')
    const source = findSource(store, frame)
    const language = languages.find((one) => one === frame.language) ?? caller.language
    // Looked for before mods and payment: a lifeline skips the hold for expired mods and makes the
    // reply free, so that somebody with no credits left still gets it.
    const lifeline = neededLifeline(store, frame, language, source)
    if (!lifeline) holdForExpiredMods(store, frame, conversation)
    const { agentTurn, payment, ...writer } = payForReply(store, frame, account, role, !!lifeline)
    if (!source && account !== guest) countMessage(store, account.accountId, role)

    const time = new Date(now).toISOString()
    const isOthers = account !== guest && account.accountId !== role.accountId
    // This write is also what makes a guest's conversation the account's, as ownConversation only
    // hands back a copy. The two flags are added here and not cleared by later turns.
    store.put(conversations, {
      ...conversation,
      lastUpdateTime: time,
      ...(isOthers && { isChat: true }),
      ...(isLifeline(lifeline) && { hasLifeline: true }),
    })
    // A rewrite or a continuation keeps the id of the message it found, and only a send stores a
    // new one. Either way the turn below has a sourceChatId.
    const { chatId } =
      source ??
      addUserMessage(store, {
        chatId: surroundings.newId(),
        conversationId: frame.conversationId,
        chatMessage: frame.message ?? '',
        createTime: time,
      })
    const turn = store.put(turns, {
      operation: {
        operationId: surroundings.newId(),
        clientOperationId: frame.clientOperationId ?? '',
        conversationId: frame.conversationId,
        kind: kindOf(frame),
        state: 'generating',
        version: 1,
        acceptedAt: time,
        lastUpdateTime: time,
        agentTurn,
        sourceChatId: chatId,
      },
      clientTurnId: frame.clientTurnId,
      followed: !caller.isPlainAccount && frame.supportsOperationOutcome === true,
      ...(frame.isPlain && { isPlain: true }),
      ...(!source &&
        isCounted(account.accountId, role.accountId) && {
          wroteTo: { roleId: role.characterRoleId, isMember: isMember(account) },
        }),
      payment,
      prepSteps: [],
    })
    return { turn, account, role, language, ...writer, isPlain: frame.isPlain, lifeline }
  })
}

/** What the chosen model costs. Guests pay nothing. */
function payForReply(
  store: Store,
  frame: TurnFrame,
  account: Account,
  role: Role,
  isFree: boolean,
) {
  const { accountId } = account
  const settings = store.get(userDefines, `${accountId} ${role.characterRoleId}`)
  const model = answeringModel(account, frame.model, settings?.selectModel)
  const multiPass = multiPassOf(store, accountId, role)
  const agentTurn = !isFree && multiPass.isOn && !withoutAgentMode.includes(model)
  const writer = { model, hasRecaps: hasRecaps(model, settings), agentTurn }
  if (account === guest || isFree) return { ...writer, payment: undefined }
  const price = priceOfReply(model, settings)
  // The pass covers a model that is in it, except in an agent turn that falls outside the pass: an
  // unlimited member then pays 12 for a reply that would otherwise cost 0.
  const passCounts = !(agentTurn && multiPass.isOutsidePass) && isInPass(model)
  const payFor = (price: number) => pay(store, accountId, price, 'reply', { passCounts })
  // A free chat pays for any model that people bring, and where nobody has chosen one.
  const takesFreeChat = hasModels() || !model
  // Tried in order until one pays: a free chat at price 0, then the full price. If neither does, a
  // price above 0 is refused for lack of credits, and a price of 0 because the quota is used up.
  const payment =
    (takesFreeChat && payFor(0)) ||
    payFor(price) ||
    refuse(price ? 'insufficient_credits' : 'quota_exhausted')
  return { ...writer, payment }
}

/** Daily tasks ask for messages, and for one to a new role. */
function countMessage(store: Store, accountId: string, { createTime, publishedAt }: Role) {
  countTask(store, accountId, 'chat_5')
  // A role's age counts from its publication, or from its creation while it has no such date. A
  // date that can't be parsed gives NaN, and the comparison below is then false.
  const appeared = Date.parse(publishedAt ?? createTime)
  if (Date.now() - appeared < newFor) countTask(store, accountId, 'new_card')
}

/**
 * The period ends in seconds while the clock counts milliseconds: an until of 1000 holds through
 * 999999 and has run out at 1000000.
 */
const isWithin = (period: Period | undefined, now: number) => !!period && period.until * 1000 > now

/** A guest's conversation becomes the account's that first writes in it. */
function ownConversation(store: Store, conversationId: string, accountId: string): Conversation {
  const conversation = store.get(conversations, conversationId)
  // Somebody else's conversation is refused just like a missing one, so the answer doesn't tell
  // that it exists.
  if (!conversation || (conversation.accountId && conversation.accountId !== accountId))
    return refuse('conversation_stale')
  return { ...conversation, accountId }
}

/** The stored message that a rewrite answers again, or that a continuation goes on from. */
function findSource(store: Store, frame: TurnFrame): Message | undefined {
  const { conversationId, chatId = '', newestChatId } = frame
  const kind = kindOf(frame)
  if (kind === 'send') return frame.message?.trim() ? undefined : refuse('message_invalid')
  if (newestChatId && hasNews(store, conversationId, { newestChatId, target: chatId }))
    refuse('rewrite_target_not_latest')
  if (kind === 'continue_response') {
    const last = lastSaid(store, conversationId)
    const isTarget = last?.chatRole === 'AI' && (!chatId || last.chatId === chatId)
    return isTarget ? last : refuse('continue_target_invalid')
  }
  const target = store.get(messages, chatId)
  // An id alone could name a message of another conversation or one of the character's own, so
  // both are checked.
  const isTarget = target?.conversationId === conversationId && target.chatRole === 'USER'
  return isTarget ? target : refuse('rewrite_target_not_persisted')
}

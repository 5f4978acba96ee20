/*
 * Tells how ready a conversation is for a card, which role came of it before, takes orders for
 * cards and lists those under way or failed. An order first looks for an equal one; only if there
 * is none does it check the limit, take the payment and store a task, all in one transaction.
 * Either way the task goes to workOn, and the caller gets its id to find it in the list.
 */
import { randomUUID } from 'node:crypto'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { flag, oneOf, optional, text } from '../../frame/fields'
import { pay } from '../../shop/points'
import { mayEdit, requireOwnRole } from '../../roles/access'
import { wordsIn } from '../../frame/words'
import type { Store } from '../../store/store'
import { cardTasks } from '../cardTask'
import { madeCard } from '../madeCard'
import { openTasks, isOverwritable, progressOf, sameOrder, usualTime, workOn } from './cardTasks'
import { requireConversation } from '../caller'
import { lastSaid, messages } from '../message'
import { enoughMessages } from '../writer/prompt/cardWriting'
import { wordsWithoutChoices } from '../words'
import { noCredits } from '../../shop/texts'
import { cardFailed, manyCards } from '../texts'

const folder = '/ai/character/conversation'
const price = 120
/** So many cards of one account wait at once. */
const mostOpen = 20

/** The hint on what a card still lacks repeats the assistant’s question: so there is only one. */
function lastQuestion(store: Store, owner: string): string {
  // Two messages are read so that one recap can be passed over. If both are recaps, there is no
  // question to repeat.
  const said = store
    .list(messages, { owner, where: { chatRole: 'AI' }, limit: 2 })
    .find(({ isSummary }) => !isSummary)
  // The split comes after each mark, so that a sentence keeps its own: "Hi. Who? Go!" becomes
  // "Hi.", " Who?" and " Go!", and the answer is "Who?".
  const sentences = said ? wordsWithoutChoices(said).split(/(?<=[.!?。！？\n])/) : []
  return sentences.findLast((sentence) => /[?？]\s*$/.test(sentence))?.trim() ?? ''
}

const readiness = endpoint(
  'GET',
  `${folder}/readiness`,
  { fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    requireConversation(call, conversationId)
    // Counting stops at enoughMessages, as more would change nothing: below it the score is 20
    // plus 25 for each message, at it 100.
    const own = { owner: conversationId, where: { chatRole: 'USER' }, limit: enoughMessages }
    const told = call.store.list(messages, own).length
    const ready = told >= enoughMessages
    return {
      ready,
      score: ready ? 100 : 20 + told * 25,
      suggestion: ready ? '' : lastQuestion(call.store, conversationId),
      price,
    }
  },
)

/** The role that an earlier card of the conversation became. */
const sourceRole = endpoint(
  'GET',
  `${folder}/createCard/sourceRole`,
  { account: 'required', fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    requireConversation(call, conversationId)
    const { store, account, language } = call
    // Without an earlier card the empty object leaves role undefined, which turns the flags below
    // to false and the texts to empty ones.
    const { role } = madeCard(store, { accountId: account.accountId, conversationId }) ?? {}
    return {
      hasExisting: !!role,
      canOverwrite: !!role && isOverwritable(role) && mayEdit(role, call),
      roleName: role ? wordsIn(language, role.roleName) : '',
      roleId: role?.characterRoleId ?? '',
    }
  },
)

const create = endpoint(
  'POST',
  `${folder}/createCardAsync`,
  {
    account: 'required',
    fields: {
      conversationId: text,
      summaryMode: oneOf(['smart', 'none']),
      skipV3: flag,
      sourceRoleId: text,
      targetRoleId: optional(text),
      regenerateImages: optional(flag),
    },
  },
  ({ fields, account, ...call }) => {
    requireConversation({ ...call, account }, fields.conversationId)
    const { store, language } = call
    const { accountId } = account
    // The role to be replaced has to be the caller's own, and this is settled before anything is
    // paid.
    if (fields.targetRoleId) requireOwnRole({ ...call, account }, fields.targetRoleId)
    const lastChatId = lastSaid(store, fields.conversationId)?.chatId
    const order = { ...fields, accountId, lastChatId }
    const task =
      sameOrder(store, order) ??
      store.transaction(() => {
        // Failed tasks are open too, but only running ones count. With 20 of them the next order
        // is refused before it is charged.
        const open = openTasks(store, accountId).filter(({ state }) => state === 'running')
        if (open.length >= mostOpen) fail(429, manyCards)
        const payment =
          pay(store, accountId, price, 'card') ?? fail(402, noCredits, { required: price })
        const own = { taskId: randomUUID(), language, payment, createdAt: Date.now() }
        // The earlier card is stored with the task as it stands now, so a later edit of the role
        // can be told from it.
        const made = madeCard(store, order)
        return store.put(cardTasks, { ...order, ...own, made, state: 'running' })
      })
    // This stands outside the transaction, so that work begins on a task that is stored, and it
    // also runs for a repeated order.
    workOn(store, task)
    return { taskId: task.taskId, estimatedSeconds: usualTime() / 1000 }
  },
)

/** The cards that are being made, and those that lately failed. */
const taskList = endpoint(
  'GET',
  `${folder}/createCard/tasks`,
  { account: 'required' },
  ({ account, store, language }) => ({
    tasks: openTasks(store, account.accountId).map((task) => ({
      taskId: task.taskId,
      status: task.state === 'failed' ? 'failed' : 'in_progress',
      ...progressOf(store, task, language),
      errorCode: task.state === 'failed' ? 'card_failed' : '',
      errorMessage: task.state === 'failed' ? cardFailed[language] : '',
    })),
  }),
)

export const cardCreationEndpoints = [readiness, sourceRole, create, taskList]

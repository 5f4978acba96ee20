/*
 * Answers how ready a conversation is to become a card, whether it has a role already, and the
 * order for the card itself. Each request has to pass requireConversation before anything else
 * happens. An order then takes the price and stores a task in one transaction, and the caller gets
 * the task's id with a fixed estimate of the time.
 */
import { randomUUID } from 'node:crypto'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { flag, oneOf, optional, text } from '../frame/fields'
import { pay } from '../points'
import { wordsIn, type Translations } from '../roles/words'
import type { Kind } from '../store/store'
import { requireConversation } from './caller'
import { messages } from './conversation'
import { noCredits } from './texts'

const folder = '/ai/character/conversation'
const price = 120
const estimatedSeconds = 60

/** A card that is to be made of a conversation. */
interface CardTask {
  taskId: string
  accountId: string
  conversationId: string
  sourceRoleId: string
  summaryMode: 'smart' | 'none'
  skipV3: boolean
  targetRoleId?: string
  createdAt: number
}

const cardTasks: Kind<CardTask> = {
  name: 'cardTask',
  id: ({ taskId }) => taskId,
  owner: ({ accountId }) => accountId,
  time: ({ createdAt }) => createdAt,
}

/** What a card needs to know, in the order in which it is asked for. */
const missing: Translations[] = [
  {
    en: 'Who is it? A name and one odd habit are enough.',
    'zh-Hans': '这个角色是谁？一个名字加一个怪癖就够了。',
    ja: 'どんな人物ですか？名前と、変わった癖をひとつ。',
    ko: '누구인가요? 이름과 별난 버릇 하나면 충분해요.',
  },
  {
    en: 'Where does the first scene take place?',
    'zh-Hans': '第一幕发生在哪里？',
    ja: '最初の場面はどこで始まりますか？',
    ko: '첫 장면은 어디에서 시작되나요?',
  },
  {
    en: 'What does the character want from the player?',
    'zh-Hans': '角色想从玩家那里得到什么？',
    ja: 'その人物はプレイヤーに何を求めていますか？',
    ko: '캐릭터는 플레이어에게 무엇을 원하나요?',
  },
]

const readiness = endpoint(
  'GET',
  `${folder}/readiness`,
  { fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    requireConversation(call, conversationId)
    // Whatever the AI did not say counts as told. The score climbs with it from 20 through 45, 70
    // and 95, and stops at 100 from the fourth message on.
    const told = call.store
      .list(messages, { owner: conversationId })
      .filter(({ chatRole }) => chatRole !== 'AI').length
    // The count is also the index of the next question: after one message it is the second entry.
    // From three on it points past the end, so next is undefined and the conversation is ready.
    const next = missing[told]
    return {
      ready: !next,
      score: Math.min(100, 20 + told * 25),
      suggestion: next ? wordsIn(call.language, next) : '',
    }
  },
)

const sourceRole = endpoint(
  'GET',
  `${folder}/createCard/sourceRole`,
  { account: 'required', fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    requireConversation(call, conversationId)
    return { hasExisting: false, canOverwrite: false, roleName: '', roleId: '' }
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
    },
  },
  ({ fields, account, ...call }) => {
    // The account was taken out of call above and has to go back in, since the check compares it
    // with the owner of the conversation.
    requireConversation({ ...call, account }, fields.conversationId)
    const { store } = call
    const { accountId } = account
    const taskId = randomUUID()
    // Payment and task belong together: nobody should pay without a task, or get a task without
    // paying. A refused payment fails before the task is put.
    store.transaction(() => {
      if (!pay(store, accountId, price, 'card')) fail(402, noCredits, { required: price })
      store.put(cardTasks, { taskId, accountId, ...fields, createdAt: Date.now() })
    })
    return { taskId, estimatedSeconds }
  },
)

export const cardCreationEndpoints = [readiness, sourceRole, create]

import { randomUUID } from 'node:crypto'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { flag, oneOf, optional, text } from '../../frame/fields'
import { pay } from '../../shop/points'
import { anyRole, mayEdit, requireOwnRole } from '../../roles/access'
import { wordsIn, type Translations } from '../../frame/words'
import {
  cardTasks,
  openTasks,
  isOverwritable,
  progressOf,
  sameOrder,
  usualTime,
  workOn,
} from './cardTasks'
import { requireConversation } from '../caller'
import { lastMessage, messages } from '../message'
import { noCredits } from '../../shop/texts'
import { cardFailed } from '../texts'

const folder = '/ai/character/conversation'
const price = 120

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
    const own = { owner: conversationId, where: { chatRole: 'USER' }, limit: missing.length }
    const told = call.store.list(messages, own).length
    const next = missing[told]
    return {
      ready: !next,
      score: next ? 20 + told * 25 : 100,
      suggestion: next ? wordsIn(call.language, next) : '',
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
    const made = store
      .list(cardTasks, { owner: account.accountId })
      .find((task) => task.conversationId === conversationId && task.madeRoleId)
    const role = anyRole(call.store, made?.madeRoleId ?? '')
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
    },
  },
  ({ fields, account, ...call }) => {
    requireConversation({ ...call, account }, fields.conversationId)
    const { store, language } = call
    const { accountId } = account
    if (fields.targetRoleId) requireOwnRole({ ...call, account }, fields.targetRoleId)
    const lastChatId = lastMessage(store, fields.conversationId)?.chatId
    const order = { ...fields, accountId, lastChatId }
    const task =
      sameOrder(store, order) ??
      store.transaction(() => {
        const payment =
          pay(store, accountId, price, 'card') ?? fail(402, noCredits, { required: price })
        const own = { taskId: randomUUID(), language, payment, createdAt: Date.now() }
        return store.put(cardTasks, { ...order, ...own, state: 'running' })
      })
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

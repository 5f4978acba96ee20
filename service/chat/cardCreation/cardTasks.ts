import type { LocaleCode } from '@/i18n'
import { changesIn } from '@/ui/drafts/changesIn'
import { isOvertaken } from '@/ui/drafts/draftContent'
import { accounts, type Account } from '../../frame/account'
import type { Text } from '../../frame/language'
import { giveBack } from '../../shop/points'
import { putRole, type Role } from '../../roles/role'
import { anyRole } from '../../roles/access'
import { copyOf, newRole } from '../../studio/roles/write'
import { memory } from '../../store/memory'
import { attachToRole, boundBook } from '../../worldbooks'
import { configuredModel } from '../../model/languageModel'
import { ModelQueue } from '../../model/ModelQueue'
import type { Store } from '../../store/store'
import { endOfTalk, type Told } from './endOfTalk'
import { orderFace } from './face'
import { writeCard, type Card } from './writeCard'
import { cardTasks, type CardOrder, type CardTask } from '../cardTask'
import { cardAsWritten, madeCard, type MadeCard } from '../madeCard'
import { forgetNotes } from '../memory'

/** How long a card takes without a model. The Create tab looks for it 1.5 s after the order. */
export const workingTime = 1000
const workingTimeOfModel = 60_000
export const usualTime = () => (configuredModel() ? workingTimeOfModel : workingTime)
/** An order without an answer is repeated within this time. Later, the card may have changed. */
const repeated = 12_000
/** How long the author of a card is told that it failed. */
const remembered = 10 * 60_000

/** The orders that this service works on; after a restart they are begun again. */
const underWay = memory(() => new Map<string, keyof typeof steps>())
const queues = memory(() => new ModelQueue())

export function workOn(store: Store, ordered: CardTask) {
  if (ordered.state !== 'running' || underWay(store).has(ordered.taskId)) return
  underWay(store).set(ordered.taskId, 'reading')
  // Whoever has ordered the card may delete the chat at once.
  const said = endOfTalk(store, ordered.conversationId)
  // Orders of older builds don’t tell which card they are to change.
  const task = { ...ordered, made: ordered.made ?? madeCard(store, ordered) }
  if (configuredModel()) return void finish(store, task, said)
  const left = Math.max(0, task.createdAt + workingTime - Date.now())
  setTimeout(() => void finish(store, task, said), left).unref()
}

async function finish(store: Store, task: CardTask, said: Told[]) {
  try {
    if (!said.length) throw new Error('the chat was deleted')
    const begins = () => void underWay(store).set(task.taskId, 'writing')
    const card = await queues(store).ask(task.accountId, async () => {
      if (!store.has(accounts, task.accountId)) throw new Error('its author has left')
      return writeCard(said, task, begins)
    })
    // The order before this one may have changed the same card.
    const newest = () => ({ ...task, ...store.get(cardTasks, task.taskId) })
    const role = store.transaction(() => storeCard(store, newest(), card))
    if (role && card.face && task.regenerateImages !== false)
      orderFace(store, role, card.look?.picture)
  } catch (error) {
    console.error('A card was not made:', error)
    store.transaction(() => {
      if (!store.get(accounts, task.accountId)) return
      store.put(cardTasks, { ...task, state: 'failed', failedAt: Date.now(), made: undefined })
      giveBack(store, task.payment)
    })
  } finally {
    underWay(store).delete(task.taskId)
  }
}

/** Nothing is stored for somebody who has left meanwhile. */
function storeCard(store: Store, task: CardTask, card: Card): Role | undefined {
  const account = store.get(accounts, task.accountId)
  if (!account) return undefined
  const target = anyRole(store, task.targetRoleId ?? '')
  const isUpdate = !!target && isOverwritable(target) && !isOutdated(task, card, target)
  const role = isUpdate ? target : anotherRole(store, account, card.changed)
  const face = target && task.regenerateImages === false ? faceOf(target) : card.face
  forgetNotes(store, task.accountId, role.characterRoleId)
  const written: Role = {
    ...role,
    ...card.role,
    ...face,
    // The review was about the former words.
    reviewStatus: undefined,
    reviewReason: '',
    contentLastEditedAt: new Date().toISOString(),
  }
  const { characterRoleId: madeRoleId } = role
  const { made, ...order } = task
  const done: CardTask = { ...order, state: 'done', madeRoleId, look: card.look }
  // A new card beside the first one takes nobody’s place.
  const isChange = made && (isUpdate || card.changed)
  const changed =
    isChange && changeBetween({ role, task: made.task }, { role: written, task: done })
  handOn(store, store.put(cardTasks, { ...done, ...changed }), card)
  return putRole(store, written)
}

const faceOf = ({ roleAvatar, roleBackground }: Role) => ({ roleAvatar, roleBackground })

/** Whether a card would replace what its author has written since the order. */
const isOutdated = ({ made }: CardTask, { role }: Card, now: Role) =>
  !!made && isOvertaken({ ...role }, { ...made.role }, { ...now })

/** Orders that wait to change the same card begin from its new words, which aren’t its author’s. */
function handOn(store: Store, done: CardTask, { role: words }: Card) {
  for (const task of store.list(cardTasks, { owner: done.accountId })) {
    const { state, conversationId, targetRoleId, made } = task
    const isNext = conversationId === done.conversationId && targetRoleId === done.madeRoleId
    if (state === 'running' && isNext && made)
      store.put(cardTasks, { ...task, made: { role: { ...made.role, ...words }, task: done } })
  }
}

function changeBetween(former: MadeCard, made: MadeCard): Pick<CardTask, 'before' | 'after'> {
  const before = cardAsWritten(former, made.task.language)
  const after = cardAsWritten(made, made.task.language)
  return { before: changesIn(before, after), after: changesIn(after, before) }
}

/** A copy of the first card, with the same world book. */
function anotherRole(store: Store, account: Account, first?: Role): Role {
  if (!first) return newRole(account)
  const role = copyOf(first, account)
  const book = boundBook(store, { targetType: 'character', targetId: first.characterRoleId })
  attachToRole({ store, account }, role.characterRoleId, book?.worldbookId)
  return role
}

/** What others read is reviewed first. A role may be published while its next card is made. */
export const isOverwritable = ({ roleVisibility }: Role) => roleVisibility === 'private'

/**
 * The cards that an account waits for, newest first, and those that failed a little while ago. A
 * later try of the same chat takes a failure's place.
 */
export function openTasks(store: Store, accountId: string): CardTask[] {
  const own = store.list(cardTasks, { owner: accountId })
  // After a restart, cards wait for the model in the order in which they were asked for.
  for (const task of own.toReversed()) workOn(store, task)
  const isLastTry = ({ taskId, conversationId }: CardTask) =>
    own.find((task) => task.conversationId === conversationId)!.taskId === taskId
  const isNew = ({ createdAt, failedAt = createdAt }: CardTask) =>
    Date.now() - failedAt < remembered
  return own.filter(
    (task) =>
      task.state === 'running' || (task.state === 'failed' && isNew(task) && isLastTry(task)),
  )
}

/** The card that is being made already: a second tap, or an order whose answer was lost. */
export function sameOrder(store: Store, order: CardOrder): CardTask | undefined {
  const wanted = textOf(order)
  // Without a model, a second card of the same talk would be the twin of the first.
  const isThere = ({ createdAt, madeRoleId = '' }: CardTask) =>
    !configuredModel() && Date.now() - createdAt < repeated && !!anyRole(store, madeRoleId)
  return store
    .list(cardTasks, { owner: order.accountId })
    .find((task) =>
      task.state === 'running'
        ? textOf(task) === wanted
        : isThere(task) && textOf({ ...task, targetRoleId: order.targetRoleId }) === wanted,
    )
}

const textOf = ({ conversationId, lastChatId, targetRoleId, summaryMode, skipV3 }: CardOrder) =>
  JSON.stringify([conversationId, lastChatId, targetRoleId, summaryMode, skipV3])

const steps = {
  reading: {
    en: 'Reading the conversation',
    'zh-Hans': '正在读对话',
    'zh-Hant': '正在讀對話',
    ja: '会話を読んでいます',
    ko: '대화를 읽고 있어요',
  },
  writing: {
    en: 'Writing the character',
    'zh-Hans': '正在写角色',
    'zh-Hant': '正在寫角色',
    ja: 'キャラクターを書いています',
    ko: '캐릭터를 쓰고 있어요',
  },
} satisfies Record<string, Text>

/** When the progress bar has come half its way. */
const halfTime = 20_000

/** Nobody knows how long a model takes, so the bar slows down and never stands still. */
export function progressOf(store: Store, { taskId, createdAt }: CardTask, language: LocaleCode) {
  const passed = Date.now() - createdAt
  return {
    progressPct: (100 * passed) / (passed + halfTime),
    progressLabel: steps[underWay(store).get(taskId) ?? 'reading'][language],
  }
}

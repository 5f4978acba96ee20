/*
 * Orders a card made from the conversation of a room and leads the user to the tab where it
 * appears. First it looks for a card made earlier, and the answer decides whether the user is
 * asked to replace it, asked to pay for another, or not asked at all. Then the order is posted,
 * and its answer ends in a dialog, a toast or the change of page. The room stays locked in `busy`
 * through all of this, dialogs and the final wait included.
 */
import { ga4Events } from '@/analytics/events'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load } from '@/api/load'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pause, realClock } from '@/platform/clock'
import { redirectTo, switchTab } from '@/platform/pages'
import { markCardOrdered } from '@/studio'
import { askDialog, modal } from '@/ui/dialogs/dialog'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'
import type { ChatRoom } from '../room'
import { cardWritingOf } from './cardWriter'
import { canGenerate } from './readiness'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/conversation/createCard/sourceRole': ExistingCard
    'POST /ai/character/conversation/createCardAsync': Answer
  }
}

interface ExistingCard {
  hasExisting?: boolean
  /**
   * Without it the card stays as it is, and only another one can be ordered.
   */
  canOverwrite?: boolean
  roleName?: string
  roleId?: string
}

const folder = '/ai/character/conversation/createCard'
const createTab = '/pages/create/main'
/**
 * Named in the dialog on missing credits when the answer gives no price.
 */
export const usualPrice = 120
/**
 * Milliseconds between the success toast and the change of page.
 */
const shownFor = 1500

/**
 * Rooms with an order under way. Being weak, the set keeps no room alive.
 */
const busy = new WeakSet<ChatRoom>()

/** Makes a role of what was said here. It may take the place of one that was made before. */
export async function createCardFromConversation(room: ChatRoom) {
  if (busy.has(room)) return
  if (!canGenerate(room)) return toast(t('chat.generateCardNeedMoreChat'))
  if (!room.conversationId) return toast(t('chat.generateCardFailed'))
  // The lock is set before the first `await`, so a second tap can't slip in during the lookup. The
  // early returns above come before it and need no release.
  busy.add(room)
  try {
    const existing = await findExistingCard(room)
    // Who has left the room meanwhile isn't asked on another page.
    if (existing && !room.isActive) return
    if (existing?.canOverwrite) {
      const isOverwritten = await askWhetherToOverwrite(existing)
      // Only `undefined` means that nothing was chosen; `false` is the wish for a new card and
      // must go on to the order.
      if (isOverwritten === undefined) return
      // The `await` matters: with a bare `return` of the promise, `finally` would unlock the room
      // while the order is still on its way.
      return await submitCardCreationTask(room, isOverwritten ? existing.roleId : undefined)
    }
    if (existing && !(await wantsAnother())) return
    await submitCardCreationTask(room)
  } finally {
    busy.delete(room)
  }
}

async function findExistingCard({ conversationId }: ChatRoom) {
  // A lookup that fails or takes over 5 seconds counts as no card found, so it never holds up the
  // order.
  const card = await load(`${folder}/sourceRole`, { conversationId }, { timeout: 5000 }).catch(
    () => undefined,
  )
  return card?.hasExisting ? card : undefined
}

/** Both answers cost something. A tap beside them orders nothing. */
async function askWhetherToOverwrite({ roleName = '' }: ExistingCard) {
  const answer = await askDialog({
    title: t('chat.cardOverwriteTitle'),
    content: t('chat.cardOverwriteContent', { name: roleName }),
    confirmText: t('chat.cardOverwriteOk'),
    cancelText: t('chat.cardOverwriteNew'),
    dangerous: true,
    maskClosable: true,
  })
  // The cancel button means a new card here, so three outcomes are kept apart: confirmed gives
  // `true`, cancelled `false`, dismissed `undefined`.
  return answer === 'dismissed' ? undefined : answer === 'confirmed'
}

/** What others read stays, so that the changes cost a card of their own. */
const wantsAnother = async () =>
  'confirmed' ===
  (await askDialog({
    title: t('chat.cardOverwriteTitle'),
    content: t('chat.cardCannotOverwriteHint'),
    confirmText: t('chat.cardOverwriteNew'),
    isFinal: true,
  }))

interface Answer {
  taskId?: string
  estimatedSeconds?: number
  /** The price, when the credits don't suffice. */
  required?: number
}

/**
 * With a `targetRoleId` the order updates that role, without one it creates a new role. The same
 * value sets the labels and `create_mode` in the reports.
 */
async function submitCardCreationTask(room: ChatRoom, targetRoleId?: string) {
  // Taken once at the start, so the order and its later reports name the same conversation and
  // role, whatever the room shows by then.
  const { conversationId, roleId } = room
  const { summaryMode, skipV3, creatorType } = cardWritingOf(room)
  const report = (event: string, label: string, params: object) =>
    ga4Events.reportCustomEvent(event, {
      event_category: 'creator',
      event_label: label,
      role_id: roleId,
      summary_mode: summaryMode,
      creator_type: creatorType,
      create_mode: targetRoleId ? 'update' : 'create',
      ...params,
    })
  const button = targetRoleId ? 'generate_card_overwrite' : 'generate_card_button'
  report('creator_card_generate_clicked', button, { conversation_id: conversationId })

  room.composerMenu = undefined
  const wait = loadingManager.show(t('chat.generatingCard'))
  // Without a target this is falsy, and spreading it below adds no fields.
  const update = targetRoleId && { createMode: 'update', targetRoleId, regenerateImages: true }
  // A failed request becomes `undefined`, and the loading sign is hidden either way before the
  // answer is looked at.
  const answer = await http
    .post(requestUrl.createCardAsync, {
      data: { conversationId, summaryMode, skipV3, sourceRoleId: roleId, ...update },
      background: true,
      timeout: 15_000,
    })
    .catch(() => undefined)
    .finally(() => loadingManager.hide(wait))

  // Without an answer, too, the order may have arrived.
  markCardOrdered()
  if (!answer) return tellOfDelay()
  const { statusCode, data } = answer
  // Checked before the general failure, as a 402 carries the price. With `required` at 80 the
  // dialog says 80, without it 120.
  if (statusCode === 402) return tellPrice(data?.required)
  if (statusCode !== 200 || !data?.taskId)
    return toast(reasonOr(t('chat.generateCardFailed'), data))
  // An order without an estimate is reported with 60 seconds.
  const { taskId: task_id, estimatedSeconds: estimated_seconds = 60 } = data
  report('creator_card_task_enqueued', 'task_enqueued', { task_id, estimated_seconds })
  toast.success(t('chat.cardTaskQueued'))
  // The room stays until then, and takes no second order.
  await pause(realClock, shownFor)
  await showTask(room)
}

/** The Create tab shows how the card comes along. Who has left the room meanwhile stays there. */
async function showTask(room: ChatRoom) {
  // If the tab can't be switched to, the same page is opened by a redirect.
  if (room.isActive) await switchTab(createTab).catch(() => redirectTo(createTab))
}

const tellOfDelay = () =>
  modal.alert({
    title: t('chat.generateCardTimeoutTitle'),
    content: t('chat.generateCardTimeoutContent'),
  })

const tellPrice = (required = usualPrice) =>
  modal.alert({
    title: t('chat.insufficientScoreTitle'),
    content: t('chat.insufficientScoreContent', { required }),
  })

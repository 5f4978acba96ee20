/*
 * Builds the menu of a message from entries that each have a label, an icon and an action. The
 * entries are constants that all rows share, so they must not hold anything about one message;
 * room and row are handed to `run` instead. `menuItemsOf` only chooses and orders them, by the
 * kind of message, its pin, its place in the timeline and its picture order.
 */
import type { FunctionalComponent } from 'vue'
import type { TextKey } from '@/i18n'
import type { IconProps } from '@/ui/icons/icon'
import VxIconBin from '@/ui/icons/VxIconBin'
import VxIconCopy from '@/ui/icons/VxIconCopy'
import VxIconPhoto from '@/ui/icons/VxIconPhoto'
import VxIconRefresh from '@/ui/icons/VxIconRefresh'
import { isLatestCanonicalAIId, type ChatMessage } from '../../session'
import VxIconEdit from '@/ui/icons/VxIconEdit'
import VxIconRewind from '../icons/VxIconRewind'
import VxIconShare from '@/ui/icons/VxIconShare'
import VxIconThumb from '../icons/VxIconThumb'
import VxIconWarning from '../icons/VxIconWarning'
import { orderOf } from '../pictures/orders'
import type { ChatRoom } from '../room'
import { copyText } from './copyMessage'
import { confirmDelete } from './deleteMessage'
import { startEditSummary } from './editSummary'
import { doRewrite } from './handEdit'
import { togglePin } from './pinMessage'
import { canRegenerate, confirmReiteration } from './regenerate'
import { goReportWithMessage } from './reportMessage'
import { confirmRewind } from './rewind'
import { shareMessage } from './shareMessage'

export interface MenuItem {
  label: TextKey
  icon: FunctionalComponent<IconProps>
  tone?: 'danger' | 'active'
  /**
   * The actions take room and row in this order, so they can be set without a wrapper. Some return
   * a promise, others a plain value.
   */
  run(room: ChatRoom, row: ChatMessage): unknown
}

const copy: MenuItem = {
  label: 'chat.copy',
  icon: VxIconCopy,
  run: copyText,
}
const remove: MenuItem = {
  label: 'chat.delete',
  icon: VxIconBin,
  tone: 'danger',
  run: confirmDelete,
}
const remember: MenuItem = { label: 'chat.remember', icon: VxIconThumb, run: togglePin }
/**
 * Runs the same `togglePin`, which works out the new state from the row.
 */
const forget: MenuItem = { ...remember, label: 'chat.unremember', tone: 'active' }
const editSummary: MenuItem = {
  label: 'chat.summaryEdit',
  icon: VxIconEdit,
  run: (_, row) => startEditSummary(row),
}
const regenerate: MenuItem = {
  label: 'chat.hoverRegen',
  icon: VxIconRefresh,
  run: confirmReiteration,
}
const image: MenuItem = {
  label: 'chat.generateImageShort',
  icon: VxIconPhoto,
  // Only opens the panel with this row; no picture is ordered yet.
  run: (room, row) => (room.panel = { name: 'image', row }),
}
const rewrite: MenuItem = { label: 'chat.rewrite', icon: VxIconEdit, run: doRewrite }
const rewind: MenuItem = { label: 'chat.traceback', icon: VxIconRewind, run: confirmRewind }
const share: MenuItem = { label: 'share.shareChat', icon: VxIconShare, run: shareMessage }
const report: MenuItem = {
  label: 'chat.reportMessage',
  icon: VxIconWarning,
  tone: 'danger',
  run: goReportWithMessage,
}

/** What can be done with a message, in the order of the menu. */
export function menuItemsOf(room: ChatRoom, row: ChatMessage): MenuItem[] {
  const pin = row.isPinned ? forget : remember
  // Comes before the look at `type`, so a recap gets these three whatever its type, and can't be
  // pinned.
  if (row.isSummary) return [copy, editSummary, remove]
  if (row.type === 1) return [copy, pin, remove]
  const again = canRegenerate(room, row) ? [regenerate] : []
  // A second order would take the place of the first, which is paid for.
  const picture = orderOf(row)?.state === 'generating' ? [] : [image]
  // Only the latest reply can be edited. `doRewrite` checks that again, since the timeline may
  // grow while the menu is open.
  const own = isLatestCanonicalAIId(room.timeline, row.id) ? [rewrite] : []
  // The latest reply to a user's message gets all nine entries when no picture is being drawn. An
  // older one lacks `rewrite`, which leaves eight.
  return [copy, ...again, ...picture, pin, ...own, rewind, share, report, remove]
}

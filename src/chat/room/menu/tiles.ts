/*
 * Lists the tiles of the composer's menu and what each does with the room it is given. Those that
 * lead to a page are wrapped in `leaving`, which closes the menu afterwards, and most that show a
 * panel in `opening`. Both are called once, while the list is built, and return the function that
 * a tap runs. A new conversation is begun only after a question.
 */
import type { FunctionalComponent } from 'vue'
import { t, type TextKey } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import type { IconProps } from '@/ui/icons/icon'
import VxIconBolt from '@/ui/icons/VxIconBolt'
import VxIconHistory from '@/ui/icons/VxIconHistory'
import VxIconMod from '@/ui/icons/VxIconMod'
import VxIconPhoto from '@/ui/icons/VxIconPhoto'
import VxIconPin from '@/ui/icons/VxIconPin'
import VxIconWorldbook from '@/ui/icons/VxIconWorldbook'
import { saveAndStartNew, startConversation } from '../conversation'
import VxIconGauge from '../icons/VxIconGauge'
import VxIconNewChat from '../icons/VxIconNewChat'
import VxIconShare from '@/ui/icons/VxIconShare'
import VxIconWarning from '../icons/VxIconWarning'
import { openGallery, openHistory, openReport } from '../openPages'
import type { Panel } from '../panel'
import type { ChatRoom } from '../room'
import { openShareDialog } from './shareChat'

export interface Tile {
  label: TextKey
  tint: string
  icon: FunctionalComponent<IconProps>
  /** Its label is in the colour of its icon. */
  isTinted?: true
  /**
   * Takes the room at each call, so the number follows its present state.
   */
  count?(room: ChatRoom): number
  run(room: ChatRoom): unknown
}

async function startNew(room: ChatRoom) {
  const answer = await askDialog({
    title: t('chat.tip'),
    content: t('chat.startNewConversationConfirm'),
    confirmText: t('chat.startNewConversation'),
    maskClosable: true,
  })
  // Only an explicit yes goes on. Any other answer leaves the conversation as it is.
  if (answer !== 'confirmed') return
  await startConversation(room)
  // The id is read after startConversation has been awaited, since it may be set only by then.
  // Without one there is nothing to save, and the room stays as it is.
  if (room.conversationId) await saveAndStartNew(room)
}

/** The menu stays until it is covered. Else a second tap would meet the composer. */
const leaving = (open: (room: ChatRoom) => Promise<void>) => async (room: ChatRoom) => {
  // If this rejects, the next line isn't reached and the menu stays open.
  await open(room)
  room.composerMenu = undefined
}
/**
 * Each tap assigns the same `panel` object again, so whatever is written into it would still be
 * there the next time.
 */
const opening = (panel: Panel) => (room: ChatRoom) => void (room.panel = panel)

export const tiles: readonly Tile[] = [
  { label: 'chat.newConversation', tint: '#FBBF24', icon: VxIconNewChat, run: startNew },
  { label: 'drawer.history', tint: '#60A5FA', icon: VxIconHistory, run: leaving(openHistory) },
  {
    label: 'chat.presetCommand',
    tint: '#A78BFA',
    icon: VxIconBolt,
    run: opening({ name: 'commands' }),
  },
  { label: 'chat.gallery', tint: '#34D399', icon: VxIconPhoto, run: leaving(openGallery) },
  { label: 'share.shareChat', tint: '#10B981', icon: VxIconShare, run: openShareDialog },
  {
    label: 'chat.report',
    tint: '#F87171',
    icon: VxIconWarning,
    isTinted: true,
    run: leaving(openReport),
  },
  {
    label: 'directive.entry',
    tint: '#818CF8',
    icon: VxIconPin,
    run: opening({ name: 'directives' }),
  },
  {
    label: 'mod.picker.entry',
    tint: '#F5C542',
    icon: VxIconMod,
    // The ids are those of the enabled mods, as loadEnabledModIds stores them: two enabled ones
    // give 2.
    count: ({ mods }) => mods.ids.length,
    run: opening({ name: 'mods' }),
  },
  {
    label: 'notepad.entry',
    tint: '#F5C542',
    icon: VxIconWorldbook,
    run: opening({ name: 'notepad' }),
  },
  {
    label: 'promptBreakdown.entry',
    tint: '#22D3EE',
    icon: VxIconGauge,
    run: opening({ name: 'promptBreakdown' }),
  },
]

/*
 * Lists menu rows as data, in two groups: one for the role's settings and looks, one for the
 * conversation. A row holds text keys, an icon and functions that are handed the room, so the
 * lists are built once and keep nothing of a single room. `detail` reads the present choice
 * whenever it is called, and `run` either opens a page or sets `room.panel`.
 */
import type { FunctionalComponent } from 'vue'
import type { TextKey } from '@/i18n'
import type { IconProps } from '@/ui/icons/icon'
import VxIconBolt from '@/ui/icons/VxIconBolt'
import VxIconChat from '@/ui/icons/VxIconChat'
import VxIconHistory from '@/ui/icons/VxIconHistory'
import VxIconPhoto from '@/ui/icons/VxIconPhoto'
import VxIconSettings from '@/ui/icons/VxIconSettings'
import VxIconSparkle from '@/ui/icons/VxIconSparkle'
import VxIconWorldbook from '@/ui/icons/VxIconWorldbook'
import { skinName } from '../../settings'
import { selectedThemeName } from '../backgrounds/themes'
import VxIconThumb from '../icons/VxIconThumb'
import {
  openBubbleSkins,
  openChatSetting,
  openCompactSetting,
  openHistory,
  openModelSelect,
} from '../openPages'
import type { ChatRoom } from '../room'

export interface DrawerRow {
  title: TextKey
  hint?: TextKey
  icon: FunctionalComponent<IconProps>
  /** What is chosen at present. */
  detail?(room: ChatRoom): string
  /** Others stay open behind the page that they lead to. */
  closes?: true
  run(room: ChatRoom): unknown
}

export const roleRows: readonly DrawerRow[] = [
  {
    title: 'chat.chatSettingsEntry',
    hint: 'drawer.chatSettingSub',
    icon: VxIconSettings,
    run: openChatSetting,
  },
  {
    title: 'themePicker.title',
    icon: VxIconPhoto,
    detail: ({ themeId }) => selectedThemeName(themeId),
    // The assignment is also the result of `run`, which may be anything, as its type is `unknown`.
    run: (room) => (room.panel = { name: 'themes' }),
  },
  {
    title: 'chat.bubbleSkinEntry',
    icon: VxIconChat,
    // `||` and not `??`, so an empty name becomes a dash as well.
    detail: ({ skinId }) => skinName(skinId) || '—',
    run: openBubbleSkins,
  },
  {
    title: 'drawer.aiModel',
    icon: VxIconSparkle,
    detail: ({ settings }) => settings.selectModelName || '—',
    run: openModelSelect,
  },
]

/**
 * The two rows that set `closes` lead to pages; the other two set a panel within the room.
 */
export const conversationRows: readonly DrawerRow[] = [
  { title: 'drawer.history', icon: VxIconHistory, closes: true, run: openHistory },
  {
    title: 'compactSetting.title',
    icon: VxIconWorldbook,
    // These words aren't text keys, so they read the same in each language.
    detail: ({ settings }) => (settings.autoCompactEnabled ? 'ON' : 'OFF'),
    closes: true,
    run: openCompactSetting,
  },
  {
    title: 'drawer.rememberedChats',
    icon: VxIconThumb,
    run: (room) => (room.panel = { name: 'remembered' }),
  },
  {
    title: 'drawer.presetCommand',
    icon: VxIconBolt,
    run: (room) => (room.panel = { name: 'commands' }),
  },
]

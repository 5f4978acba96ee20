import type { Component } from 'vue'
import type { ChatMessage } from '../session'
import SharePanel from './menu/SharePanel.vue'

/** What can open over the room, one at a time. Some are about a message. */
export type Panel =
  | { name: 'menu'; row: ChatMessage; at: { x: number; y: number } }
  | { name: 'image'; row: ChatMessage }
  | { name: 'share'; rows: readonly ChatMessage[]; background?: string }
  | { name: PlainPanel }

type PlainPanel =
  | 'settings'
  | 'remembered'
  | 'commands'
  | 'themes'
  | 'mods'
  | 'notepad'
  | 'directives'
  | 'promptBreakdown'

export type PanelOf<Name extends Panel['name']> = Extract<Panel, { name: Name }>

type PanelModule = () => Promise<{ default: Component }>

/**
 * Loaded when it first opens. A panel gets its `panel` as a property and emits `close` when it has
 * gone from the screen.
 */
export const panels: Record<Panel['name'], PanelModule> = {
  menu: () => import('./actions/MessageMenu.vue'),
  image: () => import('./pictures/ImageSheet.vue'),
  // Loads its sheet itself.
  share: async () => ({ default: SharePanel }),
  settings: () => import('./menu/SettingsDrawer.vue'),
  remembered: () => import('./menu/RememberedDrawer.vue'),
  commands: () => import('./menu/CommandSheet.vue'),
  themes: () => import('./backgrounds/ChatThemePicker.vue'),
  mods: () => import('./mods/ModsPanel.vue'),
  notepad: () => import('./panels/notepad/NotepadPanel.vue'),
  directives: () => import('./panels/directives/DirectivesPanel.vue'),
  promptBreakdown: () => import('./panels/breakdown/PromptBreakdownPanel.vue'),
}

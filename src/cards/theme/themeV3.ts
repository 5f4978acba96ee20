import { defineStore } from 'pinia'
import { shallowRef } from 'vue'
import type { CardState } from '../markup/stateBlock'

/** What the story components take from the role's theme. An empty text leaves their own look. */
export interface ThemeVars {
  speaker: { color: string; fontWeight: string }
  dialogue: { color: string; background: string }
  narration: { color: string; fontStyle: string; fontWeight: string; lineHeight: string }
  quote: { color: string }
  /** By mood. */
  scene: Record<string, { background: string }>
}

export const emptyThemeVars = (): ThemeVars => ({
  speaker: { color: '', fontWeight: '' },
  dialogue: { color: '', background: '' },
  narration: { color: '', fontStyle: '', fontWeight: '', lineHeight: '' },
  quote: { color: '' },
  scene: {},
})

/** The theme of the role whose replies are shown, and what is known of each conversation. */
export const useThemeV3 = defineStore('themeV3', () => {
  const appVars = shallowRef({ scopeId: '', ...emptyThemeVars() })
  const appCss = shallowRef({ scopeId: '', css: '' })
  const snapshots = shallowRef<Readonly<Record<string, CardState>>>({})

  function applyTheme(scopeId: string, { vars, css }: { vars: ThemeVars; css: string }) {
    appVars.value = { ...vars, scopeId }
    appCss.value = { scopeId, css }
  }

  /** Clears the theme in force, whatever its role. */
  const removeTheme = () => applyTheme('', { vars: emptyThemeVars(), css: '' })

  const hasState = (conversationId: string) => Object.hasOwn(snapshots.value, conversationId)
  const getState = (conversationId: string): CardState =>
    hasState(conversationId) ? snapshots.value[conversationId]! : {}

  /** Replaces what was known of the conversation. */
  function applyStateUpdate(conversationId: string, state: CardState = {}) {
    if (conversationId) snapshots.value = { ...snapshots.value, [conversationId]: state }
  }

  function clearState(conversationId: string) {
    const others = { ...snapshots.value }
    delete others[conversationId]
    snapshots.value = others
  }

  return {
    appVars,
    appCss,
    snapshots,
    applyTheme,
    removeTheme,
    hasState,
    getState,
    applyStateUpdate,
    clearState,
  }
})

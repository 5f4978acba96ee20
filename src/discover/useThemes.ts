import { shallowRef } from 'vue'
import { useLatest } from '@/ui/lazy/useLatest'
import type { Theme } from './client'
import { firstThemes } from './firstVisit'

/** The themes by which roles can be browsed. A list that could not be had is asked for again. */
export function useThemes() {
  const themes = shallowRef<Theme[]>([])
  const ask = useLatest()

  async function loadMissing() {
    if (themes.value.length) return
    const isLatest = ask()
    try {
      const found = await firstThemes.ask()
      if (isLatest()) themes.value = found
    } catch (error) {
      console.warn('square tabs fallback failed:', error)
    }
  }

  return { themes, loadMissing, forget: () => void (themes.value = []) }
}

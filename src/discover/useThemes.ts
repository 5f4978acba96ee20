import { shallowRef } from 'vue'
import { ahead } from '@/api/ahead'
import { useLatest } from '@/ui/useLatest'
import { loadThemes, type Theme } from './client'

export const themesAhead = ahead(loadThemes)

/** The themes of the service. Asked for until they are there, and anew for another language. */
export function useThemes() {
  const themes = shallowRef<Theme[]>([])
  const ask = useLatest()

  async function reload() {
    const isLatest = ask()
    try {
      const found = await themesAhead.ask()
      if (isLatest()) themes.value = found
    } catch (error) {
      console.warn('square tabs fallback failed:', error)
    }
  }

  return { themes, reload }
}

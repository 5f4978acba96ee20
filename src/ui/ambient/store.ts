import { defineStore } from 'pinia'
import { shallowRef } from 'vue'
import type { AmbientVariance } from './motion'
import type { PaletteKey } from './palettes'

/** What a background hands to the next page's. */
export interface AmbientSnapshot {
  palette: PaletteKey
  variance: AmbientVariance
  /** Where each ring stood, in parts of a full turn. */
  swirlPhases: readonly number[]
  capturedAt: number
}

const freshFor = 30_000

export const useAmbient = defineStore('ambient', () => {
  const last = shallowRef<AmbientSnapshot>()

  function captureAmbient(snapshot: Omit<AmbientSnapshot, 'capturedAt'>) {
    last.value = { ...snapshot, capturedAt: Date.now() }
  }

  /** None when the last background was left too long ago. */
  function currentSnapshot(): AmbientSnapshot | undefined {
    return last.value && Date.now() - last.value.capturedAt < freshFor ? last.value : undefined
  }

  return { captureAmbient, currentSnapshot }
})

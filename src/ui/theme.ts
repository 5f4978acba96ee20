import { defineStore } from 'pinia'
import { computed, ref, watchEffect } from 'vue'
import { onSystemTheme, showTheme, systemTheme } from '@/platform/systemTheme'
import { storage } from '@/platform/storage'

export const themeModes = ['system', 'light', 'dark', 'midnight'] as const
export type ThemeMode = (typeof themeModes)[number]
export type EffectiveMode = Exclude<ThemeMode, 'system'>

const modeKey = 'vx_theme_mode_v1'
const powerSaveKey = 'vx_power_save_v1'
/** How often the hour is looked at again. */
const tick = 300_000

const isThemeMode = (value: unknown): value is ThemeMode => themeModes.includes(value as ThemeMode)

/** The look for the user's choice, the system's theme and the hour of the day. */
export function resolveMode(
  mode: ThemeMode,
  system: 'light' | 'dark' | undefined,
  hour: number,
): EffectiveMode {
  if (mode !== 'system') return mode
  if (system === 'light') return 'light'
  if (hour >= 23 || hour < 6) return 'midnight'
  return system === 'dark' || hour >= 18 ? 'dark' : 'light'
}

export const useThemeMode = defineStore('themeMode', () => {
  const mode = ref<ThemeMode>(storedMode())
  const powerSave = ref(storedPowerSave())
  const system = ref<'light' | 'dark'>()
  const hour = ref(new Date().getHours())

  const effectiveMode = computed(() => resolveMode(mode.value, system.value, hour.value))
  const isDark = computed(() => effectiveMode.value !== 'light')
  const isMidnight = computed(() => effectiveMode.value === 'midnight')
  const isPowerSave = computed(() => powerSave.value || storage.get('blur_disabled') === true)

  /** Shows a mode without keeping it. */
  function previewMode(next: string) {
    if (isThemeMode(next)) mode.value = next
  }

  function setMode(next: string) {
    if (!isThemeMode(next)) return
    mode.value = next
    keep(modeKey, next)
  }

  function previewPowerSave(on: boolean) {
    powerSave.value = on
  }

  function setPowerSave(on: boolean) {
    powerSave.value = on
    keep(powerSaveKey, on)
  }

  /** Shows the theme, and follows the system and the clock, for as long as the app runs. */
  function initSystemSync() {
    system.value = systemTheme()
    onSystemTheme((theme) => (system.value = theme))
    setInterval(() => (hour.value = new Date().getHours()), tick)
    watchEffect(() => showTheme(effectiveMode.value, isPowerSave.value))
  }

  return {
    mode,
    powerSave,
    effectiveMode,
    isDark,
    isMidnight,
    isPowerSave,
    previewMode,
    setMode,
    previewPowerSave,
    setPowerSave,
    initSystemSync,
  }
})

function storedMode(): ThemeMode {
  const stored = read(modeKey)
  return isThemeMode(stored) ? stored : 'system'
}

function storedPowerSave(): boolean {
  const stored = read(powerSaveKey)
  return stored === true || stored === 'true' || stored === 1
}

/** A device whose storage fails still gets its theme, only not after a restart. */
function read(key: string): unknown {
  try {
    return storage.get(key)
  } catch {
    return undefined
  }
}

function keep(key: string, value: unknown) {
  try {
    storage.set(key, value)
  } catch (error) {
    console.warn('The theme could not be stored', error)
  }
}

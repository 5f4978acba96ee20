import { t, type TextKey } from '@/i18n'

/** How the scene behind a chat is lit. */
interface ChatThemePreset {
  id: string
  isNew: boolean
  /** The background of its sample. */
  previewStyle: string
}

export const defaultTheme = 'immersive'

export const chatThemes = [
  {
    id: 'paper',
    isNew: true,
    previewStyle: 'linear-gradient(135deg, #f5ede0 0%, #8a7560 100%)',
  },
  {
    id: 'immersive',
    isNew: false,
    previewStyle: 'linear-gradient(135deg, #1a1f2a 0%, rgba(15, 20, 25, 0.85) 100%)',
  },
  {
    id: 'ink',
    isNew: false,
    previewStyle: 'radial-gradient(ellipse at top, #1a1f2a 0%, #0a0d12 60%)',
  },
  {
    id: 'gold',
    isNew: false,
    previewStyle: 'linear-gradient(135deg, #1a1208 0%, #3a2810 100%)',
  },
] as const satisfies readonly ChatThemePreset[]

/** The scene is dark in every theme of the app, and so is what lies on it; only "paper" is light. */
export const isDarkScene = (themeId: string) => themeId !== 'paper'

/** A theme that isn't known here looks like the default one, and bears its name. */
export function selectedThemeName(themeId: string): string {
  const known = chatThemes.find(({ id }) => id === themeId)?.id ?? defaultTheme
  return t(`themePicker.name.${known}` satisfies TextKey)
}

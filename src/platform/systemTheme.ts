const dark = () => window.matchMedia('(prefers-color-scheme: dark)')
const light = () => window.matchMedia('(prefers-color-scheme: light)')

/** The system's own theme; none when it has no preference. */
export function systemTheme(): 'light' | 'dark' | undefined {
  if (dark().matches) return 'dark'
  return light().matches ? 'light' : undefined
}

export function onSystemTheme(changed: (theme: 'light' | 'dark' | undefined) => void) {
  dark().addEventListener('change', () => changed(systemTheme()))
}

/** Puts a look and the power saving on the document, where the styles read them. */
export function showTheme(look: string, powerSave: boolean) {
  const root = document.documentElement
  root.dataset.theme = look
  root.classList.toggle('vx-power-save', powerSave)
}

/** The colour of what the system draws around the window. */
export function showThemeColor(color: string) {
  document.querySelector('meta[name=theme-color]')?.setAttribute('content', color)
}

/** Whether the system asks for less movement. Styles read `--motion` instead. */
export const wantsLessMotion = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches

/** How a page scrolls by itself to what was chosen. */
export const scrollBehavior = (): ScrollBehavior => (wantsLessMotion() ? 'instant' : 'smooth')

/** Whether the user has chosen to save power. */
export const savesPower = () => document.documentElement.classList.contains('vx-power-save')

import { loadLater } from '../later'

export interface InstallOffer extends Event {
  prompt(): Promise<unknown>
  userChoice: Promise<{ outcome: string }>
}

declare global {
  /** Google's tag, where the hosting page has it. */
  var gtag: ((command: 'event', name: string, fields: object) => void) | undefined
  /** The browser's offer, which the card shows to the user. */
  var velmoraInstall: { offer: InstallOffer; closed(): void } | undefined
}

const closedKey = 'lastClosedInstallPromptTime'
/** After the card was closed it stays away for half an hour. */
const restTime = 1_800_000

export const report = (name: string, event_label: string) =>
  globalThis.gtag?.('event', name, { event_category: 'pwa', event_label })

/** Offers the app for the home screen, as soon as the browser is ready to put it there. */
export function offerInstallation() {
  const now = Date.now()
  const isInstalled =
    matchMedia('(display-mode: standalone)').matches ||
    (navigator as { standalone?: boolean }).standalone === true
  if (isInstalled || isResting(now)) return
  addEventListener('beforeinstallprompt', (event) => {
    report('pwa_install_prompt_shown', 'install_prompt_displayed')
    event.preventDefault()
    // A hidden card doesn't come again while the page is open.
    if (globalThis.velmoraInstall) return
    const closed = () => localStorage.setItem(closedKey, String(now))
    globalThis.velmoraInstall = { offer: event as InstallOffer, closed }
    loadLater('install-card')
  })
}

function isResting(now: number): boolean {
  const closed = Number(localStorage.getItem(closedKey)) || 0
  if (closed && now - closed < restTime) return true
  if (closed) localStorage.removeItem(closedKey)
  return false
}

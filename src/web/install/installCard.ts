import { cardTextsFor } from './cardTexts'

interface InstallOffer extends Event {
  prompt(): Promise<unknown>
  userChoice: Promise<{ outcome: string }>
}

declare global {
  /** Google's tag, where the hosting page has it. */
  var gtag: ((command: 'event', name: string, fields: object) => void) | undefined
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
    showCard(event as InstallOffer, () => localStorage.setItem(closedKey, String(now)))
  })
}

function isResting(now: number): boolean {
  const closed = Number(localStorage.getItem(closedKey)) || 0
  if (closed && now - closed < restTime) return true
  if (closed) localStorage.removeItem(closedKey)
  return false
}

let card: HTMLElement | undefined

function showCard(offer: InstallOffer, closed: () => void) {
  // A hidden card doesn't come again while the page is open.
  if (card) return
  const [title, subtitle] = cardTextsFor(navigator.language)
  card = element('div', cardStyle)
  const icon = element('img', 'width: 40px; height: 40px; border-radius: 10px')
  icon.src = '/static/icon/icon-192x192.png'
  icon.alt = 'Velmora'
  const words = element('div', 'flex: 1; min-width: 0')
  words.append(
    element('div', `${oneLine}; font-weight: 600`, title),
    element('div', `${oneLine}; opacity: 0.72; font-size: 12px`, subtitle),
  )
  const install = element('button', installStyle, title)
  install.onclick = () => {
    card!.style.display = 'none'
    void offer.prompt()
    void offer.userChoice.then(({ outcome }) =>
      console.log(outcome === 'accepted' ? 'Velmora is being installed' : 'No installation'),
    )
  }
  const close = element('button', closeStyle, '×')
  close.setAttribute('aria-label', 'Close')
  close.onclick = () => {
    card!.style.display = 'none'
    closed()
  }
  card.append(icon, words, install, close)
  document.body.append(card)
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const made = document.createElement(tag)
  made.style.cssText = style
  made.textContent = text
  return made
}

const oneLine = 'overflow: hidden; text-overflow: ellipsis; white-space: nowrap'

const cardStyle = `
  position: fixed; z-index: 2147483647; left: 50%; translate: -50% 0;
  bottom: calc(96px + env(safe-area-inset-bottom, 0px));
  display: flex; align-items: center; gap: 12px; box-sizing: border-box;
  width: max-content; max-width: min(448px, calc(100vw - 32px)); padding: 12px;
  border: 1px solid rgba(254, 216, 128, 0.28); border-radius: 20px;
  background: #1b1f29; color: #f2f3f5; box-shadow: 0 12px 40px rgba(0, 0, 0, 0.4);
  font: 14px/1.4 system-ui, sans-serif`

const installStyle = `
  flex: none; max-width: 45%; padding: 8px 14px; border: 0; border-radius: 99px;
  background: linear-gradient(100deg, #fae3a9, #f9d27a); color: #1c1608;
  font: 600 13px/1.3 system-ui, sans-serif; cursor: pointer`

const closeStyle = `
  flex: none; width: 28px; height: 28px; padding: 0; border: 0; border-radius: 50%;
  background: rgba(255, 255, 255, 0.1); color: inherit; font: 18px/1 system-ui; cursor: pointer`

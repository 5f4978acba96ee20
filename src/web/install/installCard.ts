// Offers the app for the home screen. It comes when the browser is ready to put it there.
import { cardTextsFor } from './cardTexts'
import type {} from './offer'

/**
 * Read as soon as the script runs, so `velmoraInstall` must be set by then; offerInstallation does
 * so before it loads the card.
 */
const { offer, closed } = globalThis.velmoraInstall!
const [title, subtitle] = cardTextsFor(navigator.language)

/**
 * The width follows the text, up to 448px or the screen less 16px on either side; `left` and
 * `translate` together centre it whatever it comes to.
 */
const card = element(
  'div',
  `
  position: fixed; z-index: 2147483647; left: 50%; translate: -50% 0;
  bottom: calc(96px + env(safe-area-inset-bottom, 0px));
  display: flex; align-items: center; gap: 12px; box-sizing: border-box;
  width: max-content; max-width: min(448px, calc(100vw - 32px)); padding: 12px;
  border: 1px solid rgba(254, 216, 128, 0.28); border-radius: 20px;
  background: #1b1f29; color: #f2f3f5; box-shadow: 0 12px 40px rgba(0, 0, 0, 0.4);
  font: 14px/1.4 system-ui, sans-serif`,
)

const icon = element('img', 'width: 40px; height: 40px; border-radius: 10px')
icon.src = '/static/icon/icon-192x192.png'
icon.alt = 'Velmora'

const oneLine = 'overflow: hidden; text-overflow: ellipsis; white-space: nowrap'
/**
 * Without `min-width: 0` a flex item doesn't shrink below its content, and long texts would press
 * on the buttons instead of ending in an ellipsis.
 */
const words = element('div', 'flex: 1; min-width: 0')
words.append(
  element('div', `${oneLine}; font-weight: 600`, title),
  element('div', `${oneLine}; opacity: 0.72; font-size: 12px`, subtitle),
)

const install = element(
  'button',
  `
  flex: none; max-width: 45%; padding: 8px 14px; border: 0; border-radius: 99px;
  background: linear-gradient(100deg, #fae3a9, #f9d27a); color: #1c1608;
  font: 600 13px/1.3 system-ui, sans-serif; cursor: pointer`,
  title,
)
install.onclick = () => {
  // closed() isn't called here, so this way out starts no rest time, even if the user then
  // declines in the browser's dialog.
  card.remove()
  // Browsers want a user's gesture for this, so it is called directly in the click handler with
  // nothing awaited before.
  void offer.prompt()
  void offer.userChoice.then(({ outcome }) =>
    console.log(outcome === 'accepted' ? 'Velmora is being installed' : 'No installation'),
  )
}

const close = element(
  'button',
  `
  flex: none; width: 28px; height: 28px; padding: 0; border: 0; border-radius: 50%;
  background: rgba(255, 255, 255, 0.1); color: inherit; font: 18px/1 system-ui; cursor: pointer`,
  '×',
)
// Gives screen readers a word in place of the multiplication sign.
close.setAttribute('aria-label', 'Close')
close.onclick = () => {
  card.remove()
  closed()
}

card.append(icon, words, install, close)
document.body.append(card)

/**
 * The tag's literal type carries over to the result, so `icon.src` needs no cast. It must stay a
 * hoisted declaration, as the code above already calls it.
 */
function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const made = document.createElement(tag)
  made.style.cssText = style
  made.textContent = text
  return made
}

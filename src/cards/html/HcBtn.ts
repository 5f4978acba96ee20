/*
 * Draws a button that can put its `send` text into the composer, copy its `copy` text, or do both
 * in one tap. Size and margin are set on the element itself, while the colours go to the button in
 * its shadow root.
 */
import { inReadersScript, t } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { paint, readHcColorAttr } from './colours'
import { fillComposer, noticeOn } from './composer'
import { HcElement } from './HcElement'

export class HcBtn extends HcElement {
  protected draw() {
    this.layOut()
    const button = this.make('button', 'button', this.make('slot'))
    button.type = 'button'
    button.style.color = readHcColorAttr(this, 'txt-color') || '#fff'
    paint(button, this.attribute('bg') || 'var(--hc-button, #e94560)')
    button.onclick = () => this.tap(button)
    return [button]
  }

  private layOut() {
    const width = this.attribute('w').trim()
    // A width puts buttons side by side, unless `c` asks for a centred block: w="50%" is inline,
    // w="50%" with `c` is not.
    const isInline = width && !this.hasAttribute('c')
    this.style.display = isInline ? 'inline-block' : 'block'
    this.style.width = width === 'full' ? '100%' : width || '100%'
    this.style.margin = isInline ? '0' : '6px auto'
  }

  private async tap(button: HTMLButtonElement) {
    const send = inReadersScript(this.attribute('send'))
    const copy = inReadersScript(this.attribute('copy'))
    if (send) fillComposer(this, send)
    // Without a text to copy no notice is shown, even if the composer was filled.
    if (!copy) return
    const notice = (await copyText(copy))
      ? `✓ ${t('themeV3.html.copied')}`
      : `✗ ${t('themeV3.common.copyFailed')}`
    // The callback gives the button a new slot, which shows the element's own words again.
    noticeOn(button, notice, () => [this.make('slot')])
  }
}

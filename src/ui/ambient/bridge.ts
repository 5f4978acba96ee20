import { turnsOf, turnTo } from './spin'

/**
 * The look of the page that was left, laid over the background of the page that comes and faded
 * away there: under its content, so that nothing hides what the user came for.
 */
const overlayId = 'vx-ambient-bridge-overlay'
const holdTime = 250
const fadeTime = 1500

interface Bridge {
  overlay: HTMLElement
  turns: number[][]
  capturedAt: number
}

let waiting: Bridge | undefined
let shown: HTMLElement | undefined

export function installBridgeFromElement(background: HTMLElement) {
  removeBridge()
  const overlay = background.cloneNode(true) as HTMLElement
  overlay.id = overlayId
  Object.assign(overlay.style, {
    position: 'absolute',
    inset: '0',
    width: '100%',
    height: '100%',
    zIndex: '0',
    opacity: '1',
    transition: `opacity ${fadeTime}ms cubic-bezier(0.4, 0, 0.2, 1)`,
  })
  const layers = layersOf(background)
  layersOf(overlay).forEach((copy, index) => copyLook(layers[index]!, copy))
  waiting = { overlay, turns: layers.map(turnsOf), capturedAt: Date.now() }
}

/** Lays the waiting look over a background that shows, and lets it fade. */
export function dismissBridge(background: HTMLElement) {
  const bridge = waiting
  waiting = undefined
  if (!bridge || Date.now() - bridge.capturedAt > holdTime + fadeTime) return
  const { overlay, turns } = bridge
  shown = overlay
  background.append(overlay)
  layersOf(overlay).forEach((layer, index) => turnTo(layer, turns[index]!))
  setTimeout(() => (overlay.style.opacity = '0'), holdTime)
  setTimeout(() => overlay.remove(), holdTime + fadeTime + 50)
}

export function removeBridge() {
  shown?.remove()
  shown = waiting = undefined
}

const layersOf = (background: HTMLElement) => [
  ...background.querySelectorAll<HTMLElement>('.vx-ambient-layer'),
]

/** A copied element begins its fade anew, and a copied canvas is empty. */
function copyLook(from: HTMLElement, to: HTMLElement) {
  to.style.opacity = getComputedStyle(from).opacity
  to.style.animation = 'none'
  const pictures = from.querySelectorAll('canvas')
  to.querySelectorAll('canvas').forEach((picture, index) =>
    picture.getContext('2d')?.drawImage(pictures[index]!, 0, 0),
  )
}

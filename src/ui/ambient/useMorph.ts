import { computed, nextTick, onScopeDispose, ref, shallowRef, type Ref } from 'vue'
import type { PaletteKey } from './palettes'
import { turnsOf, turnTo } from './spin'

const morphTime = 2250
const softenTime = 1400

/** Turns a background from one palette to the next: at most two layers, one of them leaving. */
export function useMorph(background: Ref<HTMLElement | null>) {
  const current = shallowRef<PaletteKey>()
  const previous = shallowRef<PaletteKey>()
  const isMorphing = ref(false)
  let end: ReturnType<typeof setTimeout> | undefined
  onScopeDispose(() => clearTimeout(end))

  const layers = computed(() => [previous.value, current.value].filter((key) => key !== undefined))
  const layerOf = (key = current.value) =>
    background.value?.querySelector<HTMLElement>(`:scope > .p-${key}`)

  function morphFor(time: number) {
    isMorphing.value = true
    clearTimeout(end)
    end = setTimeout(() => {
      isMorphing.value = false
      previous.value = undefined
    }, time)
  }

  async function morphTo(key: PaletteKey) {
    if (key === current.value) return
    const before = layerOf()
    const turns = before && turnsOf(before)
    // Another morph may be half done. What its layer still lacks, the new one begins with.
    const missing = before ? 1 - Number(getComputedStyle(before).opacity) : 0
    previous.value = current.value
    current.value = key
    morphFor(morphTime)
    await nextTick()
    const entering = layerOf()
    if (!entering || !turns) return
    fadeFrom(entering, missing)
    turnTo(entering, turns)
    if (before) turnTo(before, turns)
  }

  /** Softens the picture while `change` gives its rings another motion; none of them jumps. */
  async function soften(change: () => void) {
    const layer = layerOf()
    const turns = layer && turnsOf(layer)
    change()
    morphFor(softenTime)
    await nextTick()
    if (layer && turns) turnTo(layer, turns)
  }

  return { current, previous, layers, isMorphing, layerOf, morphTo, soften }
}

/** Starts the layer's own transition at the given opacity. */
function fadeFrom(layer: HTMLElement, opacity: number) {
  Object.assign(layer.style, { transition: 'none', opacity: String(opacity) })
  void getComputedStyle(layer).opacity
  Object.assign(layer.style, { transition: '', opacity: '' })
}

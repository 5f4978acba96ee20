import type { Directive } from 'vue'
import { device } from '@/platform/device'

const observers = new WeakMap<HTMLElement, IntersectionObserver>()

/**
 * `v-enter-viewport`: adds a class, "vx-entered" unless named, once an element has come into view,
 * so that its style can animate the arrival. In a phone shell the elements of a grid follow one
 * another instead.
 */
export const enterViewport: Directive<HTMLElement, string | undefined> = {
  mounted(element, { value }) {
    const enter = () => element.classList.add(value || 'vx-entered')
    if (device.platform === 'web') observe(element, enter)
    else setTimeout(enter, enterDelay(element))
  },
  unmounted(element) {
    observers.get(element)?.disconnect()
  },
}

function observe(element: HTMLElement, enter: () => void) {
  const observer = new IntersectionObserver(
    (entries) => {
      if (!entries.some((entry) => entry.isIntersecting)) return
      enter()
      observer.disconnect()
    },
    { rootMargin: '0px 0px -10% 0px', threshold: 0.15 },
  )
  observer.observe(element)
  observers.set(element, observer)
}

function enterDelay(element: HTMLElement): number {
  const index = [...(element.parentElement?.children ?? [])].indexOf(element)
  return Math.min(40 * Math.max(0, index), 320)
}

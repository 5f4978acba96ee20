import type { Directive } from 'vue'
import { scrollBehavior } from '@/platform/systemTheme'

export const reveal = (element: HTMLElement) =>
  element.scrollIntoView({ block: 'center', behavior: scrollBehavior() })

/** `v-reveal`: what appears somewhere else than where the user has tapped comes into view. */
export const vReveal: Directive<HTMLElement> = { mounted: reveal }

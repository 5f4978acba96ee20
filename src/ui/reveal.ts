import type { Directive } from 'vue'
import { wantsLessMotion } from '@/platform/systemTheme'

export const reveal = (element: HTMLElement) =>
  element.scrollIntoView({
    block: 'center',
    behavior: wantsLessMotion() ? 'instant' : 'smooth',
  })

/** `v-reveal`: what appears somewhere else than where the user has tapped comes into view. */
export const vReveal: Directive<HTMLElement> = { mounted: reveal }

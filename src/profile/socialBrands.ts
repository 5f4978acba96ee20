import { icon } from '@/ui/icons/icon'
import VxIconLine from '@/ui/icons/VxIconLine'
import VxIconTelegram from '@/ui/icons/VxIconTelegram'

/** The communities, each in its colour and with a drawing of what people do there. */
export const socialBrands = {
  discord: {
    colour: '#5966f2',
    icon: icon(
      '<path d="M8 5.5C5.8 6 4.5 7 4 8.5 3 11.5 2.6 14.5 3 17c1.5 1.2 3 1.7 4.3 1.8l1.2-2.3c2.3.7 4.7.7 7 0l1.2 2.3c1.3-.1 2.8-.6 4.3-1.8.4-2.5 0-5.5-1-8.5-.5-1.5-1.8-2.5-4-3l-.8 1.5c-2.1-.4-4.3-.4-6.4 0z"/><path d="M9 12.3h.01M15 12.3h.01" stroke-width="3"/>',
    ),
  },
  telegram: {
    colour: '#26a6e5',
    icon: VxIconTelegram,
  },
  line: {
    colour: '#0dbf59',
    icon: VxIconLine,
  },
}

export type SocialBrand = keyof typeof socialBrands

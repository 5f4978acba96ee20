import { icon } from '@/ui/icons/icon'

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
    icon: icon('<path d="M21 4 2.8 11.2l5.7 2.3L11 20l3.2-4 4.3 3zM8.5 13.5 21 4l-6.8 12"/>'),
  },
  line: {
    colour: '#0dbf59',
    icon: icon(
      '<path d="M12 3.5c-5.2 0-9.2 3.3-9.2 7.4 0 3.7 3.2 6.6 7.6 7.2l.4 2.9c4.4-2 10.4-5.6 10.4-10.1 0-4.1-4-7.4-9.2-7.4zM7.5 9v4h2M12 9v4M15 13V9l2.2 4V9"/>',
    ),
  },
}

export type SocialBrand = keyof typeof socialBrands

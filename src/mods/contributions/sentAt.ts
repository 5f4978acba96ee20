import { localDate } from '@/ui/format/localDate'

/** Day and time of a proposal. */
export const sentAt = (time: string | undefined) =>
  localDate(time, { dateStyle: 'medium', timeStyle: 'short' })

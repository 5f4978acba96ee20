import { storage } from '@/platform/storage'

export interface Notice {
  id?: string | number
  title?: string
  subtitle?: string
  /** May hold HTML. */
  content?: string
  createTime?: string
}

const week = 604_800_000
const keyOf = (id: string | number) => `vx:chat:notice_dismissed_${id}`

/** Whether the user closed the notice less than `within` milliseconds ago. */
export const isDismissed = (id: string | number, within = week): boolean =>
  Date.now() - Number(storage.get(keyOf(id)) || undefined) < within

export function dismiss(id: string | number) {
  try {
    storage.set(keyOf(id), Date.now())
  } catch (error) {
    console.warn('The closed notice will come back', error)
  }
}

/** The first notice that the user hasn't closed lately. */
export const activeNotice = (notices: readonly Notice[]): Notice | undefined =>
  notices.find(({ id }) => id && !isDismissed(id))

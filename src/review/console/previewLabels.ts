/*
 * Gives the label key of a previewed page's visibility, with unknown for a missing or unlisted
 * value, and the page's size as text.
 */
import type { TextKey } from '@/i18n'

const labels: Record<string, TextKey> = {
  public: 'mine.checkRole.visibilityPublic',
  private: 'mine.checkRole.visibilityPrivate',
  waitReview: 'mine.checkRole.visibilityWaitReview',
}

export const previewVisibilityLabelKey = (visibility = ''): TextKey =>
  labels[visibility] ?? 'mine.checkRole.visibilityUnknown'

/** 1023B, 1.0KB, 5120.0KB. */
export const previewDocLen = (bytes = 0): string =>
  bytes < 1024 ? `${bytes}B` : `${(bytes / 1024).toFixed(1)}KB`

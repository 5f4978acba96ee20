import { countUnicodeCodePoints } from '@/ui/format/codePoints'

/** Both in code points. */
export const NOTEPAD_MAX_LENGTH = 10_000
export const NOTEPAD_NOTICE_THRESHOLD = 2_000

export const notepadRuneLength = countUnicodeCodePoints

/** A threshold of 0 stands for a service that has no discount to lose. */
export function notepadNoticeLevel(length: number, threshold: number): 'none' | 'notice' | 'over' {
  if (length > NOTEPAD_MAX_LENGTH) return 'over'
  return threshold && length > threshold ? 'notice' : 'none'
}

export const notepadOverBy = (length: number) => Math.max(0, length - NOTEPAD_MAX_LENGTH)

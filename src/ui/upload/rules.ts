import type { PickedImages } from '@/platform/pick'

export type ImageStatus = 'preupload' | 'uploading' | 'success' | 'error'

/** What is left to do with a grid of pictures; empty for an empty grid. */
export function overallStatus(all: readonly ImageStatus[]): ImageStatus | '' {
  const order = ['preupload', 'uploading', 'error'] as const
  return order.find((status) => all.includes(status)) ?? (all.length ? 'success' : '')
}

export interface PictureLimits {
  /** -1 sets no limit. */
  max: number
  /** Allowed file extensions; none allows all. */
  suffix: readonly string[]
  /** In MB. */
  size: number
}

export type Refusal = 'maxImages' | 'formatError' | 'sizeError'

/** Which of the picked files join the `held` ones, and why the others don't. */
export function sortPicked(
  files: PickedImages['tempFiles'],
  held: number,
  { max, suffix, size }: PictureLimits,
) {
  const accepted: string[] = []
  const refusals: Refusal[] = []
  for (const file of files) {
    if (max !== -1 && held + accepted.length >= max) {
      refusals.push('maxImages')
      break
    }
    const extension = file.path.slice(file.path.lastIndexOf('.') + 1)
    if (suffix.length && !suffix.includes(extension)) refusals.push('formatError')
    else if (file.size && file.size > size * 1024 * 1024) refusals.push('sizeError')
    else accepted.push(file.path)
  }
  return { accepted, refusals }
}

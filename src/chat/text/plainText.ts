import { withoutStateBlocks } from '@/cards'

/** The words of a reply, without its markup. */
export const plainText = (reply: string) =>
  withoutStateBlocks(reply)
    .replace(/<[^>]*>/g, '')
    .trim()

import { withoutStateBlocks } from '@/cards'
import { withoutModBlocks } from '@/mods'

/** The words of a reply, without its markup. */
export const plainText = (reply: string) =>
  withoutStateBlocks(withoutModBlocks(reply))
    .replace(/<[^>]*>/g, '')
    .trim()

import { withoutBlocks } from './withoutBlocks'

/** The words of a reply, without its markup. */
export const plainText = (reply: string) =>
  withoutBlocks(reply)
    .replace(/<[^>]*>/g, '')
    .trim()

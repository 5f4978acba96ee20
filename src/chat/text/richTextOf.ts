import { shouldRouteToV3 } from '@/cards'
import { plainText } from './plainText'
import { withoutBlocks } from './withoutBlocks'

/** What `RichText` shows of a message where no cards are drawn: of those the words alone. */
export const richTextOf = (text: string, isV3 = false): string =>
  shouldRouteToV3(text, { isV3, hasActiveV3Theme: false }) ? plainText(text) : withoutBlocks(text)

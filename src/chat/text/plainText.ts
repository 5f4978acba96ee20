import { withoutTags } from '@/ui/format/withoutTags'
import { withoutBlocks } from './withoutBlocks'

/** The words of a reply, without its markup. */
export const plainText = (reply: string) => withoutTags(withoutBlocks(reply)).trim()

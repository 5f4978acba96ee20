import { withoutStateBlocks } from '@/cards'
import { withoutModBlocks } from '@/mods'

/** The data of panels and mods is nothing to read. */
export const withoutBlocks = (reply: string): string => withoutModBlocks(withoutStateBlocks(reply))

import { formatOf, type FileFormat } from '../../uploads/formats'
import { withoutNotes } from '../../uploads/notes/withoutNotes'

/** How a whole file ends. */
const ends: Partial<Record<FileFormat, RegExp>> = {
  'image/jpeg': /\xff\xd9$/,
  'image/png': /IEND[^]{4}$/,
}

/**
 * A picture as it is seen, without what its server wrote beside it: many add the prompt, which holds
 * what an author or a chat keeps to itself. A file that breaks off is refused.
 */
export function withoutText(file: Buffer): { format: FileFormat; content: string } {
  const format = formatOf(file, 'image')
  const end = format && ends[format]
  if (!end) throw new Error('its server answers neither a JPEG nor a PNG')
  const shown = withoutNotes(Buffer.from(file))
  if (!end.test(shown.toString('latin1', shown.length - 8)))
    throw new Error('its server answers a broken file')
  return { format, content: shown.toString('base64') }
}

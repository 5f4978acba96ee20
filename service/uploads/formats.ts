/** What a file may be, and how it begins. The name and type that come with a file prove nothing. */
const formats = {
  'image/png': (head: string) => head.startsWith('\x89PNG\r\n'),
  'image/jpeg': (head: string) => head.startsWith('\xff\xd8\xff'),
  'image/gif': (head: string) => /^GIF8[79]a/.test(head),
  'image/webp': (head: string) => /^RIFF[^]{4}WEBP/.test(head),
  // An AVIF that says it is small may need gigabytes, so that only older ones are still shown.
  'image/avif': (head: string) => /^[^]{4}ftypavi[fs]/.test(head),
  'audio/wav': (head: string) => /^RIFF[^]{4}WAVE/.test(head),
  'audio/mpeg': (head: string) => /^(ID3|\xff[\xe2-\xff])/.test(head),
  'audio/flac': (head: string) => head.startsWith('fLaC'),
}

export type FileFormat = keyof typeof formats
export type FileSort = 'image' | 'audio'

export function formatOf(file: Buffer, sort: FileSort): FileFormat | undefined {
  const head = file.toString('latin1', 0, 16)
  const found = Object.entries(formats).find(
    ([name, isOne]) => name.startsWith(sort) && isOne(head),
  )
  return found?.[0] as FileFormat | undefined
}

import { tagsIn, type CardNode } from '../../markup/node'
import { normalizeImageSrc } from '../../style/tokens'

const statuses = ['loading', 'ready', 'failed'] as const

type Attrs = Readonly<Record<string, string>>

/** Names a picture by its prompt, so that the same prompt is drawn once. */
function promptHash(prompt: string): string {
  let hash = 0
  for (let i = 0; i < prompt.length; i++) hash = (Math.imul(hash, 31) + prompt.charCodeAt(i)) | 0
  return prompt && `cg-${Math.abs(hash).toString(36)}`
}

export function readCGAttrs(attrs: Attrs) {
  const { prompt = '', style = '', status, url } = attrs
  return {
    seq: attrs.seq || promptHash(prompt),
    prompt,
    style,
    initialStatus: statuses.find((known) => known === (status || 'ready')),
    initialUrl: normalizeImageSrc(url),
    ...pictureSize(attrs),
  }
}

function pictureSize({ width, height, style = '' }: Attrs) {
  const [w, h] = [Math.round(Number(width)), Math.round(Number(height))]
  if (w && h) return { width: w, height: h }
  if (/^square(-cg)?$/i.test(style)) return { width: 512, height: 512 }
  if (/^(portrait|tall-cg)$/i.test(style)) return { width: 432, height: 768 }
  return { width: 768, height: 432 }
}

/** A reply brings so many pictures. */
const most = 4

/** The names of the pictures that are drawn for a reply: its first ones that have no address. */
export function picturesToDraw(reply: readonly CardNode[]): Set<string> {
  const first = new Set<string>()
  for (const { tag, attrs } of tagsIn(reply)) {
    if (tag !== 'cg' || attrs.url) continue
    first.add(readCGAttrs(attrs).seq)
    if (first.size === most) break
  }
  return first
}

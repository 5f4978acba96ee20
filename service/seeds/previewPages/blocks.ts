/*
 * Small builders for the blocks of a designed page, so that pages can be written as nested calls
 * instead of raw document nodes. Texts come in as tuples of four languages; words turns a tuple
 * into a translations object and node puts type, attributes and children together. The larger
 * blocks are made from the smaller ones: a quote or a list item holds a para, and a para holds
 * text.
 */
import type { DocNode } from '../../roleHome/previewPage'
import type { Translations } from '../../frame/words'

/** English, Chinese, Japanese, Korean. */
export type Said = readonly [string, string, string, string]

const words = ([en, chinese, ja, ko]: Said): Translations => ({ en, 'zh-Hans': chinese, ja, ko })
/**
 * The content key is left out when no children are passed, as for a picture or a meter. An empty
 * array counts as passed and stays.
 */
const node = (type: string, attrs: object, content?: DocNode[]): DocNode => ({
  type,
  attrs,
  ...(content && { content }),
})

export const text = (said: Said, ...marks: object[]): DocNode => ({
  type: 'text',
  text: words(said),
  marks,
})
export const bold = { type: 'bold' }
export const colour = (color: string) => ({ type: 'textStyle', attrs: { color } })
export const marker = (tone: string) => ({ type: 'highlight', attrs: { tone } })

export const heading = (said: Said, art = 'none', level = 2) =>
  node('heading', { level, art, textAlign: 'left' }, [text(said)])
/**
 * A tuple of translations is an array and a finished node is not, which is how the two are told
 * apart. Plain and marked pieces can therefore be mixed in one paragraph. The casts are there
 * because Array.isArray does not narrow a readonly tuple.
 */
export const para = (...inline: (Said | DocNode)[]) =>
  node(
    'paragraph',
    {},
    inline.map((part) => (Array.isArray(part) ? text(part as unknown as Said) : (part as DocNode))),
  )
export const quote = (said: Said) => node('blockquote', {}, [para(said)])
export const list = (type: 'bulletList' | 'orderedList', ...items: Said[]) =>
  node(
    type,
    {},
    items.map((item) => node('listItem', {}, [para(item)])),
  )
export const bubble = (name: Said, said: Said, side = 'left') =>
  node('dialogueBubble', { name: words(name), side }, [para(said)])
export const stats = (title: Said, ...rows: [Said, Said][]) =>
  node('statCard', {
    title: words(title),
    rows: rows.map(([k, v]) => ({ k: words(k), v: words(v) })),
  })
export const spoiler = (title: Said, ...content: DocNode[]) =>
  node('spoiler', { title: words(title) }, content)
export const panel = (tone: string, ...content: DocNode[]) => node('panel', { tone }, content)
export const columns = (...all: DocNode[][]) =>
  node(
    'columns',
    {},
    all.map((content) => node('column', {}, content)),
  )
/**
 * One object, built at load time and shared by all pages that use it, so nobody should change it
 * in place.
 */
export const divider = node('divider', {})
export const picture = (role: string, frame = 'default', width = 100) =>
  node('image', { src: portrait(role), frame, width })
export const gallery = (...all: string[]) =>
  node('gallery', { items: all.map((role) => ({ src: portrait(role) })), width: 33 })
export const meter = (label: Said, value: number, tone = 'gold') =>
  node('meter', { label: words(label), value, tone })
export const profile = (role: string, name: Said, subtitle: Said, desc: Said) =>
  node('profileCard', {
    name: words(name),
    subtitle: words(subtitle),
    desc: words(desc),
    avatarSrc: portrait(role, 'avatar'),
    bgSrc: portrait(role),
    tags: [],
  })

/** Designed pages take pictures of our own host without its name only. */
const portrait = (role: string, view = 'cover') => `/pictures/portraits/${role}/${view}.svg`

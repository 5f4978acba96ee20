/*
 * Maps a stored document tree onto `Block` values. `mapDoc` checks the root and hands its content
 * to `blocksOf`, which picks a mapper by node type; mappers of nesting blocks call `blocksOf`
 * again, directly or through `partsOf`. A `Place` travels down with these calls and tells a mapper
 * where it stands. A bad root throws, while a node of unknown type is dropped and its neighbours
 * stay.
 */
import { tify } from '@/i18n'
import type { Align, Block } from './renderTree'
import { inlinesOf, paragraphsAsOne } from './inlines'
import {
  IMAGE_WIDTHS,
  monogramHue,
  normArt,
  normFrame,
  normGalleryWidth,
  normMeterValue,
  normPanelTone,
  normSide,
  normTone,
  oneOf,
  type Attrs,
  type DocNode,
} from './vocabulary'

/** Panels and columns stand at the top level only. */
interface Place {
  isInside?: true
  /**
   * Holds just for blocks directly in a column, because lists, quotes and spoilers pass `inside`
   * on instead.
   */
  isInColumn?: true
}
const inside: Place = { isInside: true }
const inColumn: Place = { isInside: true, isInColumn: true }

type Mapper = (attrs: Attrs, content: DocNode[], place: Place) => Block | undefined

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')
/** A text that is read as words, not as an address. */
const wordsOf = (value: unknown) => tify(textOf(value))
/**
 * Anything but a list counts as empty, so a panel without content is kept as an empty panel.
 */
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])
const alignOf = ({ textAlign }: Attrs) =>
  oneOf<Align>(['left', 'center', 'right'], textAlign, 'left')

/** Strangers write these documents: every value is checked, and what is unknown is left out. */
export function mapDoc(doc: unknown): Block[] {
  // A null document becomes an empty object, so it ends in the error below and not in a failed
  // property read.
  const { type, content } = (doc ?? {}) as Partial<DocNode>
  if (type !== 'doc' || !Array.isArray(content))
    throw new Error('[preview-doc-mapper] invalid doc: no "doc" with a content list')
  return blocksOf(content, {})
}

/**
 * Checks `type` alone; the other fields may still hold anything.
 */
export const isNode = (node: unknown): node is DocNode =>
  typeof (node as DocNode | null)?.type === 'string'

function blocksOf(nodes: unknown, place: Place): Block[] {
  return listOf(nodes)
    .filter(isNode)
    .flatMap(({ type, attrs = {}, content }) => {
      // Own keys only: the type `toString` would otherwise find the function that plain objects
      // inherit.
      const map = Object.hasOwn(mappers, type) ? mappers[type] : undefined
      // The default above covers a missing `attrs`, this `??` a null one. A mapper that returns
      // `undefined` adds nothing to the list.
      return map?.(attrs ?? {}, listOf(content).filter(isNode), place) ?? []
    })
}

/**
 * Gives one list for each matching child, so an empty item or column keeps its place as `[]`.
 * Children of other types are dropped.
 */
const partsOf = (content: DocNode[], type: string, place: Place) =>
  content.filter((part) => part.type === type).map((part) => blocksOf(part.content, place))

const mappers: Record<string, Mapper> = {
  heading: (attrs, content) => ({
    kind: 'heading',
    level: attrs.level === 3 ? 3 : 2,
    align: alignOf(attrs),
    art: normArt(attrs),
    content: inlinesOf(content),
  }),
  paragraph: (attrs, content) => ({
    kind: 'paragraph',
    align: alignOf(attrs),
    content: inlinesOf(content),
  }),
  blockquote: (_, content) => ({ kind: 'blockquote', content: blocksOf(content, inside) }),
  bulletList: (_, content) => ({
    kind: 'bulletList',
    items: partsOf(content, 'listItem', inside),
  }),
  orderedList: (_, content) => ({
    kind: 'orderedList',
    items: partsOf(content, 'listItem', inside),
  }),
  // The hue is taken from the name as stored, before `tify`, so a change of wording there cannot
  // shift the colour.
  dialogueBubble: (attrs, content) => ({
    kind: 'dialogueBubble',
    name: wordsOf(attrs.name),
    side: normSide(attrs),
    hue: monogramHue(textOf(attrs.name)),
    content: paragraphsAsOne(content),
  }),
  statCard: ({ title, rows }) => ({
    kind: 'statCard',
    title: wordsOf(title),
    rows: listOf(rows).map((row) => {
      const { k, key, v, value } = (row ?? {}) as Attrs
      // With `??` a value of 0 survives and is shown as "0". The short keys win over the long
      // ones.
      return { k: wordsOf(k ?? key), v: tify(String(v ?? value ?? '')) }
    }),
  }),
  spoiler: ({ title }, content) => ({
    kind: 'spoiler',
    title: wordsOf(title),
    content: blocksOf(content, inside),
  }),
  divider: () => ({ kind: 'divider' }),
  image: (attrs, _, { isInColumn }) => {
    const src = textOf(attrs.src)
    // In a column the stored width is ignored: 50 becomes 100 there and stays 50 elsewhere.
    const width = isInColumn ? 100 : oneOf(IMAGE_WIDTHS, attrs.width, 100)
    return src ? { kind: 'image', src, width, frame: normFrame(attrs) } : undefined
  },
  panel: (attrs, content, { isInside }) =>
    isInside
      ? undefined
      : { kind: 'panel', tone: normPanelTone(attrs), content: blocksOf(content, inside) },
  columns: (_, content, { isInside }) =>
    isInside ? undefined : { kind: 'columns', columns: partsOf(content, 'column', inColumn) },
  // A card that has just a background uses it as the avatar too. Tags that are not text turn into
  // empty strings and are filtered out.
  profileCard: (attrs) => ({
    kind: 'profileCard',
    name: wordsOf(attrs.name),
    subtitle: wordsOf(attrs.subtitle),
    desc: wordsOf(attrs.desc),
    avatarSrc: textOf(attrs.avatarSrc) || textOf(attrs.bgSrc),
    bgSrc: textOf(attrs.bgSrc),
    tags: listOf(attrs.tags).map(wordsOf).filter(Boolean),
    hue: monogramHue(textOf(attrs.name)),
  }),
  gallery: (attrs) => ({
    kind: 'gallery',
    items: listOf(attrs.items)
      .map((item) => ({ src: textOf((item as Attrs | null)?.src) }))
      .filter(({ src }) => src),
    width: normGalleryWidth(attrs),
  }),
  meter: (attrs) => ({
    kind: 'meter',
    label: wordsOf(attrs.label),
    value: normMeterValue(attrs),
    tone: normTone(attrs),
  }),
}

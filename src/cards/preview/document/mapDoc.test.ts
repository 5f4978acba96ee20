/*
 * Feeds small hand-made documents to `mapDoc` and `collectDocImageSrcs` and checks what is kept,
 * defaulted or dropped. The helpers `map`, `text` and `says` build the document, a marked text and
 * a paragraph, so each test shows just the part it is about.
 */
import { expect, test } from 'vitest'
import { collectDocImageSrcs } from './collectDocImageSrcs'
import { mapDoc } from './mapDoc'
import { monogramHue, normSkinId } from './vocabulary'

const map = (...content: unknown[]) => mapDoc({ type: 'doc', content })
const text = (words: string, ...marks: object[]) => ({ type: 'text', text: words, marks })
const says = (...content: object[]) => ({ type: 'paragraph', content })

// An empty content list is valid, but a missing one is not.
test('only a document is drawn, an empty one as nothing', () => {
  expect(map()).toEqual([])
  for (const doc of [null, { type: 'doc' }, { type: 'page', content: [] }])
    expect(() => mapDoc(doc)).toThrow('[preview-doc-mapper] invalid doc')
})

// Both blocks vanish inside the spoiler, yet the spoiler itself stays. A column whose panel is
// dropped remains as an empty list. The type `toString` is a string and so passes `isNode`, but it
// has no mapper of its own.
test('panels and columns stand at the top level only', () => {
  const panel = { type: 'panel', content: [says(text('a'))] }
  const columns = { type: 'columns', content: [{ type: 'column', content: [panel] }] }
  expect(map({ type: 'spoiler', content: [panel, columns] })).toMatchObject([{ content: [] }])
  expect(map(columns)).toEqual([{ kind: 'columns', columns: [[]] }])
  expect(map({ type: 'toString' }, 7, null)).toEqual([])
})

// Width 40 is not on the list and becomes 100, and the string "50" is not the number 50, so the
// gallery gets 33. The value 99.5 rounds to 100, while "70" is no number and counts as 0. Without
// a name the letter sum is 0, which picks the first hue, 350.
test.each([
  [
    { type: 'image', attrs: { src: '/a', width: 40 } },
    { width: 100, frame: 'default' },
  ],
  [
    { type: 'gallery', attrs: { items: [{ src: '/a' }, {}], width: '50' } },
    { width: 33, items: [{ src: '/a' }] },
  ],
  [
    { type: 'meter', attrs: { value: 99.5, tone: 'mint' } },
    { value: 100, tone: 'gold' },
  ],
  [{ type: 'meter', attrs: { value: '70' } }, { value: 0 }],
  [
    { type: 'profileCard', attrs: { bgSrc: '/b' } },
    { avatarSrc: '/b', hue: 350 },
  ],
])('%j', (node, block) => expect(map(node)).toMatchObject([block]))

test('what somebody says is one run with breaks between its paragraphs', () => {
  const bubble = { type: 'dialogueBubble', content: [says(text('a')), says(), says(text('b'))] }
  expect(map(bubble)).toMatchObject([
    { content: [{ text: 'a' }, { kind: 'hardBreak' }, { text: 'b' }] },
  ])
})

// A colour must be a key of the palette, so a piece of CSS gives `undefined`, while `rose` is
// swapped for its value.
test('marks outside the palette are dropped', () => {
  const marks = [
    { type: 'highlight', attrs: { tone: 'rose' } },
    { type: 'bold' },
    { type: 'textStyle', attrs: { color: 'red;position:fixed' } },
  ]
  expect(map(says(text('a', ...marks)))).toMatchObject([
    {
      content: [{ look: { isBold: true, color: undefined, highlight: 'rgba(255,143,163,0.32)' } }],
    },
  ])
})

// Outer spaces do not change the hue, but a skin id must match in case.
test('names and skins', () => {
  expect(monogramHue(' Mira ')).toBe(monogramHue('Mira'))
  expect([normSkinId('dark-violet'), normSkinId('Dark-Violet')]).toEqual(['dark-violet', ''])
})

// The card names `/a` again after the panel's image did, and it keeps its first place.
test('every picture is found once, wherever it stands', () => {
  const image = { type: 'image', attrs: { src: '/a' } }
  const card = { type: 'profileCard', attrs: { avatarSrc: '/b', bgSrc: '/a' } }
  const doc = { type: 'doc', content: [{ type: 'panel', content: [image] }, card] }
  expect(collectDocImageSrcs(doc)).toEqual(['/a', '/b'])
})

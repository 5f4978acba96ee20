/*
 * Checks the way of a story between the form and the service's records, in both directions. The
 * opening lines, the publish hints, the genres and the stats are tested by themselves first; the
 * last test sends a form through `changedStory` and back through `readForm`. The two roles at the
 * top serve as the cast for the speaker rules.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { emptyForm, emptyRole, publishHint, toggleGenre, type FormRole } from './form'
import { openingTextOf, parseOpeningText } from './openingText'
import { presets, statOf } from './presets'
import { changedStory, newStory, readForm } from './storyRecord'

beforeAll(() => loadTexts(['storyCreator']))

const aria: FormRole = { ...emptyRole(), name: 'ARIA', characterId: 'c1' }
/**
 * At 31 characters it is longer than the 15 allowed to an unknown speaker, so only a role of that
 * exact name makes its line dialogue.
 */
const commander = { ...emptyRole(), name: 'Commander of the Northern Fleet' }
const roles = [aria, commander]

// A full-width colon wins over an earlier plain one, hence the speaker "at 5:10". A colon at index
// 0 makes narration, while one after a single space gives dialogue with an empty name.
test.each([
  ['ARIA：Don’t move. ', { characterId: 'c1', characterName: 'ARIA', text: 'Don’t move.' }],
  ['ARIA: Don’t move.', { characterId: 'c1', characterName: 'ARIA', text: 'Don’t move.' }],
  ['Day 3: rain', { characterId: '', characterName: 'Day 3', text: 'rain' }],
  ['at 5:10：ARIA', { characterId: '', characterName: 'at 5:10', text: 'ARIA' }],
  [' : nobody', { characterId: '', characterName: '', text: 'nobody' }],
  [': nobody', { type: 'narration', text: ': nobody' }],
  ['Commander of the Southern Fleet: no', { type: 'narration' }],
  ['Commander of the Northern Fleet: yes', { type: 'dialogue', text: 'yes' }],
])('the opening line "%s" is read as its author meant it', (line, item) => {
  // The blank lines around the line must vanish, since the match also demands exactly one item.
  expect(JSON.parse(parseOpeningText(`\n${line}\n \n`, roles))).toMatchObject([item])
})

test('opening lines come back as they were written', () => {
  // The full-width colon matters: `openingTextOf` writes that one, so a line typed with ":" would
  // come back changed.
  const text = 'The lamp goes out.\nARIA：Don’t move.'
  expect(openingTextOf(JSON.parse(parseOpeningText(text, roles)))).toBe(text)
  expect(parseOpeningText(' \n', roles)).toBe('')
})

test('what is missing is named in the order of the form', () => {
  const form = emptyForm()
  const hints = [publishHint(form)]
  const steps = [
    { title: ' ab ' },
    { coverImage: 'cover' },
    { description: 'x'.repeat(20) },
    { openingText: 'The lamp goes out.' },
    { roles: [emptyRole()] },
    { roles: [aria] },
  ]
  // Each step is assigned onto the same form, so the gaps close one by one and every hint shows
  // the next. " ab " and the 20 letters just reach their minimum of 2 and 20.
  for (const step of steps) hints.push(publishHint(Object.assign(form, step)))
  expect(hints).toEqual([
    'sc.hintTitle',
    'sc.hintCover',
    'sc.hintDesc',
    'sc.hintOpening',
    'sc.hintRoles',
    'sc.hintRoleName',
    undefined,
  ])
})

test('a new story and a changed one name their genres differently', () => {
  const form = emptyForm()
  // With no genre chosen the list is empty, yet the main one is still "romance".
  expect(newStory(form)).toMatchObject({ genre: 'romance', genres: [], statSystems: '' })
  expect(changedStory('p1', form)).toMatchObject({ toneStyle: 'romance', genres: '[]' })
  toggleGenre(form, 'horror')
  toggleGenre(form, 'scifi')
  // The second toggle takes "horror" out again, which leaves "scifi" first and therefore the main
  // genre.
  toggleGenre(form, 'horror')
  expect(newStory(form)).toMatchObject({ genre: 'scifi', genres: ['scifi'] })
})

test('the author’s own stat takes a free colour, and travels without its blank stages', () => {
  // The preset's own purple is ignored: the first colour of `statColors` that is not in use is
  // taken, here green.
  const own = statOf(presets.at(-1)!, [
    { name: 'Luck', color: 'gold', stages: [] },
    { name: 'Trust', color: 'blue', stages: [] },
  ])
  expect(own).toEqual({ name: '', color: 'green', stages: ['', '', '', '', ''] })
  const named = { ...own, name: ' Fame ', stages: ['', 'Known', ' '] }
  // `own` has no name and is left out altogether; `named` loses the spaces around its name and its
  // blank stages.
  const form = { ...emptyForm(), statSystems: [own, named] }
  expect(JSON.parse(newStory(form).statSystems)).toEqual([
    { name: 'Fame', color: 'green', stages: ['Known'] },
  ])
})

test('a stored story is read as its author wrote it', () => {
  const form = { ...emptyForm(), title: 'One', openingText: 'ARIA：No.', roles: [aria] }
  toggleGenre(form, 'mystery')
  const { toneStyle, genres, ...texts } = changedStory('p1', form)
  const stored = [{ roleId: 'r1', inlineName: 'ARIA', characterId: 'c1', goal: 'Out' }]
  // The roles come separately, as the service stores them, so `inlineName` must turn into `name`.
  const read = readForm({ ...texts, toneStyle, genres }, stored)
  expect(read).toMatchObject({
    title: 'One',
    openingText: 'ARIA：No.',
    genre: 'mystery',
    genres: ['mystery'],
    statSystems: [],
    roles: [{ roleId: 'r1', name: 'ARIA', goal: 'Out' }],
  })
})

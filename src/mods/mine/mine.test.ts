/*
 * Checks which actions an author is offered in each state of a mod, and when its card counts as
 * styled. Each case names just what differs from the published mod that `mod` builds.
 */
import { expect, test } from 'vitest'
import type { AuthorMod } from '../client/authorMods'
import { hasAppearance } from './appearance'
import { actionsOf } from './modActions'

/**
 * Both versions are equal, so no update is pending until a case sets another one, such as 1.0.2.
 */
const mod = (known: Partial<AuthorMod>): AuthorMod => ({
  modId: 'm1',
  name: 'Tea',
  category: 'utility',
  status: 2,
  version: '1.0.1',
  lastPublishedVersion: '1.0.1',
  ...known,
})

test.each<[string, Partial<AuthorMod>, string]>([
  ['a draft', { status: 0 }, 'edit submit delete'],
  ['one in review', { status: 1 }, 'readOnly'],
  ['a published one', {}, 'edit unpublish view'],
  ['one with an update', { version: '1.0.2' }, 'edit unpublish publishUpdate view'],
  ['a rejected one', { status: 3 }, 'edit submit delete'],
  ['one taken back', { status: 4, adminDelisted: false }, 'edit resubmit'],
  ['one taken off by the platform', { status: 4, adminDelisted: true }, 'readOnly'],
])('%s offers what fits', (_, known, actions) => {
  // Joining the actions checks their order as well, which is the order shown.
  expect(actionsOf(mod(known)).join(' ')).toBe(actions)
})

test.each<[Partial<AuthorMod>, boolean]>([
  [{ sourceJson: '{"card":{"style":{"preset":"classic","accent":"gold"}}}' }, false],
  [{ sourceJson: '{"card":{"style":{"preset":"classic","accent":"rose"}}}' }, true],
  [{ renderSpec: { template: { html: ' <p>1</p>' } } }, true],
  [{ renderSpec: { theme: { preset: '', accent: '' }, template: { html: ' ' } } }, false],
  [{ sourceJson: 'not json' }, false],
])('%j has a look of its own: %s', (known, expected) => {
  // Text that can't be parsed gives false instead of throwing, and HTML made of spaces counts as
  // none.
  expect(hasAppearance(mod(known))).toBe(expected)
})

/*
 * Follows one form through two updates from elsewhere, with the saved state changing alongside it.
 */
import { expect, test } from 'vitest'
import { takeNewer } from './takeNewer'

test('an open form takes what was saved elsewhere, and keeps all that was changed in it', () => {
  const saved = { title: 'Ferry', text: 'At night.', stats: [{ name: 'Trust' }], cast: ['Juno'] }
  const form = structuredClone(saved)
  const [stat] = form.stats
  form.title = 'Ferry '
  takeNewer(form, saved, { title: 'The Ferry', text: 'At noon.', stats: [{ name: 'Trust' }] })
  expect(form).toEqual({ ...saved, title: 'Ferry ', text: 'At noon.' })
  expect(form.stats[0]).toBe(stat)
  // A change that is taken back leaves nothing to save over the newer title.
  expect(saved.title).toBe('Ferry')
  takeNewer(form, saved, { stats: [{ name: 'Luck' }] })
  form.stats[0]!.name = 'Fame'
  // The saved state got a clone of the newer list. If both shared it, this edit would no longer
  // show as a change.
  expect(saved.stats).toEqual([{ name: 'Luck' }])
})

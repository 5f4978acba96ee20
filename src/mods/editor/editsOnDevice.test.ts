/*
 * Tries out how unsaved edits are kept apart by tab. Removing the tab's id while the drafts stay
 * plays a new tab, and setting an earlier id again plays the return to that tab.
 */
import { beforeEach, expect, test } from 'vitest'
import { storage, tabStorage } from '@/platform/storage'
import { editsOnDevice } from './editsOnDevice'

const edits = editsOnDevice<{ name: string }>('mod_editor_new')
const openTab = () => tabStorage.remove('mod_editor_tab')
const found = () => edits.find()?.edits.name

beforeEach(() => {
  openTab()
  for (const key of storage.keys()) storage.remove(key)
})

test('two tabs keep what is typed in each, and a reload finds its own', () => {
  edits.keep({ name: 'Tide' })
  const first = tabStorage.get('mod_editor_tab')
  openTab()
  // 'Tide' holds the first key, so this goes to `mod_editor_new.2`, which the next keep
  // overwrites.
  edits.keep({ name: 'Ebb' })
  edits.keep({ name: 'Ebb and flow' })
  expect(found()).toBe('Ebb and flow')
  tabStorage.set('mod_editor_tab', first)
  expect(found()).toBe('Tide')
  edits.forget()
  // That of a tab that may be closed by now.
  expect(found()).toBe('Ebb and flow')
})

test('what nobody has decided about stays beside what is typed next', () => {
  edits.keep({ name: 'Tide' })
  // Putting off empties the draft's tab, so this tab no longer owns it and 'Ebb' takes the next
  // free key.
  edits.find()!.putOff()
  edits.keep({ name: 'Ebb' })
  expect(found()).toBe('Ebb')
  edits.find()!.remove()
  expect(found()).toBe('Tide')
})

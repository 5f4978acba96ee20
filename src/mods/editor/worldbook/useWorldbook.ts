/*
 * Keeps track of which world book belongs to the mod and puts imported entries into it. load finds
 * the book out, and storeImported and settlePrivate both wait for that before they act. What they
 * change is written back to the bound book or loaded again, so the next save works with the right
 * one.
 */
import { ref, shallowRef } from 'vue'
import { locale, t } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { truncateUnicodeCodePoints } from '@/ui/format/codePoints'
import { useLatest } from '@/ui/lazy/useLatest'
import { loadBoundWorldbook, loadOwnWorldbooks } from '@/worldbooks'
import type { ModEditorForm } from '../form/form'
import type { OpenMod } from '../openMod'
import { persistImportedWorldbookDraft } from './importedBook'
import { settlePrivateBook } from './settlePrivateBook'

interface BoundBook {
  worldbookId: string
  name: string
}

const longestName = 50
const longestDescription = 1000

/** A mod has a longer name than a book. */
function nameOfNew(modName: string) {
  const nameOf = (name: string) => t('mod.v4.importedWorldbookName', { name })
  // The words around the name count too: if they take 12 of the 50, 38 are left for the name of
  // the mod.
  return nameOf(truncateUnicodeCodePoints(modName, longestName - nameOf('').length))
}

/** The world book of the mod, and imported entries that go into it with the next save. */
export function useWorldbook(mod: OpenMod, form: ModEditorForm, isOpen: () => boolean) {
  const bound = shallowRef<BoundBook>()
  // A mod with an id starts as loading although nothing has been asked yet. load has to be called
  // before storeImported, which rejects otherwise.
  const state = ref<'loaded' | 'loading' | 'failed'>(mod.modId ? 'loading' : 'loaded')
  const ask = useLatest()
  let loading: Promise<void> = Promise.resolve()

  const load = () => (loading = findOut())

  async function findOut() {
    // Taken before the early return, so that an answer still under way for an earlier mod no
    // longer counts.
    const isLatest = ask()
    if (!mod.modId) {
      bound.value = undefined
      state.value = 'loaded'
      return
    }
    state.value = 'loading'
    try {
      const target = { targetType: 'mod', targetId: mod.modId } as const
      const [own, book] = await Promise.all([loadOwnWorldbooks(), loadBoundWorldbook(target)])
      if (!isLatest()) return
      // A binding may say no more than the book's id.
      bound.value = own.find(({ worldbookId }) => worldbookId === book?.worldbookId) ?? book
      state.value = 'loaded'
    } catch (error) {
      if (!isLatest()) return
      console.warn('The world book of a mod could not be found out:', error)
      state.value = 'failed'
    }
  }

  const choose = () =>
    navigateTo(
      `/pages/create/worldbookBind?targetType=mod&targetId=${encodeURIComponent(mod.modId)}&collaborationMode=${isOpen() ? 'open' : 'closed'}`,
    )

  /** Answers whether anything was stored. Rejects while nobody knows which book the mod has. */
  async function storeImported(): Promise<boolean> {
    const entries = form.importedWorldBookEntries
    if (!mod.modId || !entries.length) return false
    // A failed load gets one more try. load replaces the promise at once, so the next line waits
    // for the new one.
    if (state.value === 'failed') void load()
    await loading
    // findOut catches its own errors, so a failure shows in the state and not in the promise.
    // Going on would risk a second book beside an unknown one.
    if (state.value !== 'loaded') throw new Error('The world book of the mod is not known')
    const name = bound.value?.name || nameOfNew(form.name.trim())
    const worldbookId = await persistImportedWorldbookDraft({
      modId: mod.modId,
      name,
      description: truncateUnicodeCodePoints(form.description.trim(), longestDescription),
      language: locale.value,
      worldbookId: bound.value?.worldbookId ?? '',
      entries,
    })
    // From here on the next import goes into this book instead of making another.
    bound.value = { worldbookId, name }
    // Emptied after success alone; when a step fails, the entries wait for the next save.
    form.importedWorldBookEntries = []
    return true
  }

  /** Answers whether the mod can be open by now. */
  async function settlePrivate(): Promise<boolean> {
    // Loaded afresh, since the refusal may concern a book that was bound after the last look.
    await load()
    if (!bound.value) return false
    // A failed change answers like one put off: the mod can't be open yet.
    const isSettled = await settlePrivateBook(mod.modId, bound.value).catch((error: unknown) => {
      console.warn('A world book could not be changed:', error)
      return false
    })
    if (isSettled) await load()
    return isSettled
  }

  return { bound, state, load, choose, storeImported, settlePrivate }
}

import type { LocaleCode } from '@/i18n'
import type { Store } from '../../store/store'
import { wordsIn } from '../../frame/words'
import { anyMod } from '../access'
import { endRest, mods, type Mod } from '../mod'
import { modRefused } from '../texts'
import { asSaved } from './ownMod'

const releaseTime = 15_000

/** Of all older versions together, since whoever lists a mod reads them, too. */
const mostLetters = 500_000

/** Gives everybody what the author has saved. */
export function release(store: Store, mod: Mod) {
  const updatedAt = new Date().toISOString()
  const saved = asSaved(mod)
  const [newest, ...older] = saved.versions
  let letters = 0
  const kept = older.filter((one) => (letters += JSON.stringify(one).length) <= mostLetters)
  store.put(mods, {
    publishedAt: updatedAt,
    ...saved,
    versions: [newest, ...kept],
    status: undefined,
    rejectReason: undefined,
    rests: endRest(mod),
    updatedAt,
  })
}

/** Nobody here reads what is submitted: it is published, unless its description has `[reject]`. */
export function review(store: Store, mod: Mod, language: LocaleCode = 'en') {
  if (!wordsIn(language, asSaved(mod).description).includes('[reject]')) return release(store, mod)
  store.put(mods, { ...mod, status: 'rejected', rejectReason: modRefused[language] })
}

/** What was saved of a published mod reaches the market by itself. */
export const releaseSoon = (store: Store, modId: string) =>
  soon(store, modId, releaseTime, (mod) => {
    if (!mod.status && !mod.isDelisted && mod.candidate) release(store, mod)
  })

function soon(store: Store, modId: string, delay: number, work: (mod: Mod) => void) {
  setTimeout(() => {
    try {
      const mod = anyMod(store, modId)
      if (mod) store.transaction(() => work(mod))
    } catch (error) {
      console.error('A mod was not released:', error)
    }
  }, delay).unref()
}

/** Goes on with what was under way when the service ended. */
export function resumeReleases(store: Store) {
  for (const { modId, status, submittedAt, candidate } of store.each(mods)) {
    // An older version had it wait.
    if (status === 'review' && submittedAt) soon(store, modId, 0, (mod) => review(store, mod))
    else if (!status && candidate) releaseSoon(store, modId)
  }
}

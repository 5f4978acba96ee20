import { computed, shallowRef, triggerRef } from 'vue'
import type { TextArea } from './keys'
import type { LocaleCode } from './languages'
import { loadTable, type Table } from './textFiles'

/** What every page reads. Other areas join with the first code that reads them. */
const everywhere = ['shared', 'titles']
const areasInUse = new Set(everywhere)

const current = shallowRef<{ locale: LocaleCode; texts: Record<string, string> }>({
  locale: 'en',
  texts: {},
})
let wanted: LocaleCode = 'en'

/** The UI language in effect. Everything that reads it, or a text, follows a switch. */
export const locale = computed(() => current.value.locale)

export function findText(key: string): string | undefined {
  const { texts } = current.value
  return Object.hasOwn(texts, key) ? texts[key] : undefined
}

function loadAreas(areas: Iterable<string>, code: LocaleCode): Promise<Table[]> {
  return Promise.all(Array.from(areas, (area) => loadTable(area, code)))
}

/** The language that the app starts in, before anything that shows a text. */
export function startLocale(code: LocaleCode) {
  wanted = code
  current.value = { locale: code, texts: {} }
}

let tellOfFirst = () => {}
/** Resolves with the first texts, whoever loads them. */
export const firstTexts = new Promise<void>((resolve) => (tellOfFirst = resolve))

/** Makes the texts of these areas readable. */
export async function loadTexts(areas: readonly TextArea[]): Promise<void> {
  const { locale, texts } = current.value
  const loading = loadAreas([...everywhere, ...areas], locale)
  for (const area of areas) areasInUse.add(area)
  const tables = await loading
  const areFirst = !Object.keys(texts).length
  Object.assign(texts, ...tables)
  if (!areFirst) return
  // The title and the frame of the first page stand already.
  triggerRef(current)
  tellOfFirst()
}

/**
 * Code together with the texts that it reads. The build puts this around each `import()`, see
 * `build/textsOfImports.ts`.
 */
export async function withTexts<Module>(
  areas: readonly TextArea[],
  code: Promise<Module>,
): Promise<Module> {
  return (await Promise.all([code, loadTexts(areas)]))[0]
}

/** Rejects when the device has not got a language and can't get it. */
export async function loadLanguage(code: LocaleCode): Promise<void> {
  await loadAreas(areasInUse, code)
}

/** Loads what is in use, then changes the language at once. Of two switches the later one wins. */
export async function setLocale(code: LocaleCode): Promise<void> {
  wanted = code
  const areas = [...areasInUse]
  const tables = await loadAreas(areas, code)
  if (wanted !== code) return
  if (areasInUse.size > areas.length) return setLocale(code)
  current.value = { locale: code, texts: Object.assign({}, ...tables) }
}

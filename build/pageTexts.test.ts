/*
 * Two checks on the route table: that a page's declared text areas cover what its component reads,
 * and that no address occurs twice. The first finds the component's file in the printed loader
 * function and asks the area reader about it.
 */
import { expect, test } from 'vitest'
import { routes } from '@/routes'
import { areaReader } from './readAreas'

const tables = import.meta.glob<Record<string, string>>('../src/i18n/texts/*/en.ts', {
  eager: true,
  import: 'default',
})
const areaOfKey = new Map(
  Object.entries(tables).flatMap(([file, texts]) =>
    Object.keys(texts).map((key) => [key, file.split('/').at(-2)!] as const),
  ),
)
const readAreas = areaReader(areaOfKey)
/**
 * Areas that no page has to name; they are excused below.
 */
const everywhere = ['shared', 'titles']

/** A text whose area isn't loaded shows as its key. */
test('each page names the text areas that it reads', () => {
  const faults = routes.flatMap(({ path, component, texts }) => {
    // Printing the loader function shows the path of its import, from which `src/….vue` is taken.
    // A route without `texts`, or whose loader shows no such path, is passed over.
    const [, file] = /["']\/(src\/[^"']+\.vue)/.exec(String(component)) ?? []
    if (!texts || !file) return []
    const read = readAreas(file)
    const missing = [...read].filter((area) => ![...everywhere, ...texts].includes(area as never))
    return missing.length ? [`${path} lacks ${missing.sort().join(', ')}`] : []
  })
  expect(faults).toEqual([])
})

/** Of two, only the first would ever open. */
test('each address belongs to one page', () => {
  const paths = routes.map(({ path }) => path)
  expect(paths.filter((path, index) => paths.indexOf(path) !== index)).toEqual([])
})

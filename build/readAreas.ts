/*
 * Tells which text areas a file needs by looking for text keys in its source and in that of its
 * static imports. `readKeys` maps keys to areas once per reader, `partsBehind` supplies the code,
 * and areas are remembered per part. A reader keeps its keys, so changed text tables need a new
 * reader.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { partsBehind, type Part } from './imports.ts'

const folder = 'src/i18n/texts'

/** Finds which areas of texts a file reads, itself and in all that it starts with. */
export function areaReader() {
  const areaOfKey = readKeys()
  const keys = [...areaOfKey.keys()]
  // Keyed by the part object itself: a file that is read again gives new parts, so old results are
  // not found for them.
  const areasOfPart = new WeakMap<Part, string[]>()

  return (file: string): string[] => [...new Set([...partsBehind([file])].flatMap(areasOf))].sort()

  function areasOf(part: Part): string[] {
    const areas = areasOfPart.get(part) ?? areasIn(part.code)
    areasOfPart.set(part, areas)
    return areas
  }

  function areasIn(code: string): string[] {
    const areas = new Set(keysIn(code).map((key) => areaOfKey.get(key)!))
    // Areas that the code loads itself with `loadTexts(['cart'])` are left out. The quotes in the
    // comparison keep `cart` from matching `'cartItems'`.
    const own = [...code.matchAll(/loadTexts\(\[[^\]]*/g)].join()
    return [...areas].filter((area) => !own.includes(`'${area}'`))
  }

  function keysIn(code: string): string[] {
    const literal = /['"`]([\w-]+(?:\.[\w-]+)+)['"`]/g
    const whole = [...code.matchAll(literal)].map(([, key]) => key!)
    // A template such as `bye.${when}` counts as reading all keys that begin with `bye.`, since
    // the rest is known only at run time.
    const beginnings = [...code.matchAll(/`([\w-]+\.[\w.-]*)\$\{/g)].map(([, text]) => text!)
    // What counts completes a key by its plural form.
    beginnings.push(...whole.map((key) => `${key}.`))
    return [
      ...whole.filter((key) => areaOfKey.has(key)),
      ...keys.filter((key) => beginnings.some((text) => key.startsWith(text))),
    ]
  }
}

function readKeys(): Map<string, string> {
  const areaOfKey = new Map<string, string>()
  for (const area of readdirSync(folder)) {
    // Only keys in single quotes, indented by two spaces, are found. A key in two areas belongs to
    // the one read last.
    const texts = readFileSync(`${folder}/${area}/en.ts`, 'utf8')
    for (const [, key] of texts.matchAll(/^ {2}'([^']+)':/gm)) areaOfKey.set(key!, area)
  }
  return areaOfKey
}

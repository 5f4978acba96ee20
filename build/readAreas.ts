import { fileAt, importsOf, isIndex, partsOf, textsIn } from './imports.ts'

/** Finds which areas of texts a page reads, by following what it imports. */
export function areaReader(areaOfKey: ReadonlyMap<string, string>) {
  const keys = [...areaOfKey.keys()]

  /** Text areas read by a file and all that it needs, but for those that it loads itself. */
  return function readAreas(file: string): Set<string> {
    const areas = new Set<string>()
    const seen = new Set<string>()
    visit(file, ['*'], [])
    return areas

    /** Of an index only what is imported by `names` counts; "*" is all of it. */
    function visit(file: string, names: string[], given: string[]) {
      const visited = `${file} ${isIndex(file) ? names : ''} ${given}`
      if (seen.has(visited)) return
      seen.add(visited)
      for (const part of partsOf(file, names)) {
        const own = [...part.matchAll(/loadTexts\(\[([^\]]*)\]/g)].flatMap(([, list]) =>
          textsIn(list),
        )
        for (const key of keysIn(part)) {
          const area = areaOfKey.get(key)!
          if (![...given, ...own].includes(area)) areas.add(area)
        }
        for (const { target, names, texts } of importsOf(part)) {
          const next = fileAt(target, file)
          if (next) visit(next, names, [...given, ...texts])
        }
      }
    }
  }

  function keysIn(code: string): string[] {
    const literal = /['"`]([\w-]+(?:\.[\w-]+)+)['"`]/g
    const whole = [...code.matchAll(literal)].map(([, key]) => key!)
    const beginnings = [...code.matchAll(/`([\w-]+\.[\w.-]*)\$\{/g)].map(([, text]) => text!)
    return [
      ...whole.filter((key) => areaOfKey.has(key)),
      ...keys.filter((key) => beginnings.some((text) => key.startsWith(text))),
    ]
  }
}

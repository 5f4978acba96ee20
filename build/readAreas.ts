import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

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
          const next = resolve(target, file)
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

const isIndex = (file: string) => file.endsWith('/index.ts')

/** An index offers many things, and a page that needs one of them doesn't read the others. */
function partsOf(file: string, names: string[]): string[] {
  const code = readFileSync(file, 'utf8')
  if (!isIndex(file) || names.includes('*')) return [code]
  const parts = code.split(/^(?=export )/m)
  return parts.filter(
    (part) => part.startsWith('export *') || names.some((name) => wordIn(name).test(part)),
  )
}

const wordIn = (name: string) => new RegExp(`(?<![\\w$])${name.replaceAll('$', '\\$')}(?![\\w$])`)

interface Import {
  target: string
  names: string[]
  /** The areas that are loaded together with it. */
  texts: string[]
}

function importsOf(code: string): Import[] {
  const fixed = /^(?:import|export) (?!type )(?:([^'";]*?) from )?'([^']+)'/gm
  const lazy = /(?:withTexts\(\s*\[([^\]]*)\],\s*\(\) => )?import\(\s*'([^']+)'\s*\)/g
  return [
    ...[...code.matchAll(fixed)].map(([, names = '*', target]) => ({
      target: target!,
      names: namesIn(names),
      texts: [],
    })),
    ...[...code.matchAll(lazy)].map(([, texts = '', target]) => ({
      target: target!,
      names: ['*'],
      texts: textsIn(texts),
    })),
  ]
}

const textsIn = (list = '') => [...list.matchAll(/'(\w+)'/g)].map(([, area]) => area!)

/** What is imported by name; types need no code. */
const namesIn = (clause: string) =>
  clause
    .replace(/[{}]/g, ',')
    .split(',')
    .map((name) => name.trim())
    .filter((name) => name && !name.startsWith('type '))
    .map((name) => (name.startsWith('*') ? '*' : name.split(' as ')[0]!))

function resolve(target: string, from: string): string | undefined {
  if (!/^[@.]\//.test(target) && !target.startsWith('..')) return
  const path = target.startsWith('@/') ? `src/${target.slice(2)}` : join(dirname(from), target)
  return [path, `${path}.ts`, `${path}/index.ts`].find(
    (file) => /\.(ts|vue)$/.test(file) && existsSync(file),
  )
}

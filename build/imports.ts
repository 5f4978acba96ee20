import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path/posix'

interface Import {
  file: string
  names: string[]
  /** It comes later, if at all. */
  isLazy: boolean
}

/** A stretch of a file that is needed or not as a whole. */
export interface Part {
  file: string
  code: string
  imports: Import[]
}

const partsOfFile = new Map<string, Part[]>()

/** A changed file is read again. One that came or went may be what others import. */
export function forget(file: string, event: 'create' | 'update' | 'delete') {
  if (event === 'update') partsOfFile.delete(file)
  else partsOfFile.clear()
}

/** What of our own code is needed by these files, themselves included. */
export function partsBehind(files: string[], { withLater = false } = {}): Set<Part> {
  const found = new Set<Part>()
  const seen = new Set<string>()
  const visit = (file: string, names: string[]) => {
    const visited = isIndex(file) ? `${file} ${names}` : file
    if (seen.has(visited)) return
    seen.add(visited)
    for (const part of partsOf(file, names)) {
      found.add(part)
      for (const { file, names, isLazy } of part.imports)
        if (withLater || !isLazy) visit(file, names)
    }
  }
  for (const file of files) visit(file, ['*'])
  return found
}

const isIndex = (file: string) => file.endsWith('/index.ts')

/** An index offers many things, and a page that needs one of them doesn't need the others. */
function partsOf(file: string, names: string[]): Part[] {
  const parts = partsOfFile.get(file) ?? readParts(file)
  if (!isIndex(file) || names.includes('*')) return parts
  const isNeeded = ({ code }: Part) =>
    !code.startsWith('export ') ||
    code.startsWith('export *') ||
    names.some((name) => wordIn(name).test(code))
  return parts.filter(isNeeded)
}

const wordIn = (name: string) => new RegExp(`(?<![\\w$])${name.replaceAll('$', '\\$')}(?![\\w$])`)

function readParts(file: string): Part[] {
  const code = readFileSync(file, 'utf8')
  const stretches = isIndex(file) ? code.split(/^(?=export )/m) : [code]
  const parts = stretches.map((code) => ({ file, code, imports: importsOf(code, file) }))
  partsOfFile.set(file, parts)
  return parts
}

function importsOf(code: string, from: string): Import[] {
  const fixed = /^(?:import|export) (?!type )(?:([^'";]*?) from )?'([^']+)'/gm
  const lazy = /import\(\s*'([^']+)'\s*\)/g
  const toFile = (target: string, names: string[], isLazy: boolean): Import[] => {
    const file = names.length ? fileAt(target, from) : undefined
    return file ? [{ file, names, isLazy }] : []
  }
  return [
    ...[...code.matchAll(fixed)].flatMap(([, names = '*', target]) =>
      toFile(target!, namesIn(names), false),
    ),
    ...[...code.matchAll(lazy)].flatMap(([, target]) => toFile(target!, ['*'], true)),
  ]
}

/** What is imported by name; types need no code. */
const namesIn = (clause: string) =>
  clause
    .replace(/[{}]/g, ',')
    .split(',')
    .map((name) => name.trim())
    .filter((name) => name && !name.startsWith('type '))
    .map((name) => (name.startsWith('*') ? '*' : name.split(' as ')[0]!))

/** Where an import leads, if to our own code. */
export function fileAt(target: string, from: string): string | undefined {
  if (!/^[@.]\//.test(target) && !target.startsWith('..')) return
  const path = target.startsWith('@/') ? `src/${target.slice(2)}` : join(dirname(from), target)
  return [path, `${path}.ts`, `${path}/index.ts`].find(
    (file) => /\.(ts|vue)$/.test(file) && existsSync(file),
  )
}

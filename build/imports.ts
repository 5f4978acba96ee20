import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

export const isIndex = (file: string) => file.endsWith('/index.ts')

/** An index offers many things, and a page that needs one of them doesn't read the others. */
export function partsOf(file: string, names: string[]): string[] {
  const code = readFileSync(file, 'utf8')
  if (!isIndex(file) || names.includes('*')) return [code]
  const parts = code.split(/^(?=export )/m)
  return parts.filter(
    (part) => part.startsWith('export *') || names.some((name) => wordIn(name).test(part)),
  )
}

const wordIn = (name: string) => new RegExp(`(?<![\\w$])${name.replaceAll('$', '\\$')}(?![\\w$])`)

export interface Import {
  target: string
  names: string[]
  /** It comes later, if at all. */
  isLazy: boolean
  /** The areas that are loaded together with it. */
  texts: string[]
}

export function importsOf(code: string): Import[] {
  const fixed = /^(?:import|export) (?!type )(?:([^'";]*?) from )?'([^']+)'/gm
  const lazy = /(?:withTexts\(\s*\[([^\]]*)\],\s*\(\) => )?import\(\s*'([^']+)'\s*\)/g
  return [
    ...[...code.matchAll(fixed)].map(([, names = '*', target]) => ({
      target: target!,
      names: namesIn(names),
      isLazy: false,
      texts: [],
    })),
    ...[...code.matchAll(lazy)].map(([, texts = '', target]) => ({
      target: target!,
      names: ['*'],
      isLazy: true,
      texts: textsIn(texts),
    })),
  ]
}

export const textsIn = (list = '') => [...list.matchAll(/'(\w+)'/g)].map(([, area]) => area!)

/** What is imported by name; types need no code. */
const namesIn = (clause: string) =>
  clause
    .replace(/[{}]/g, ',')
    .split(',')
    .map((name) => name.trim())
    .filter((name) => name && !name.startsWith('type '))
    .map((name) => (name.startsWith('*') ? '*' : name.split(' as ')[0]!))

export function fileAt(target: string, from: string): string | undefined {
  if (!/^[@.]\//.test(target) && !target.startsWith('..')) return
  const path = target.startsWith('@/') ? `src/${target.slice(2)}` : join(dirname(from), target)
  return [path, `${path}.ts`, `${path}/index.ts`].find(
    (file) => /\.(ts|vue)$/.test(file) && existsSync(file),
  )
}

import { primitiveTags } from '../tags'

interface Level {
  /** What components may be built on. */
  bases: readonly string[]
  fallback: string
  /** Former names of bases. */
  renamed: ReadonlyMap<string, string>
}

const earlier: Level = {
  bases: primitiveTags.filter((tag) => !/-layout$|^list$/.test(tag)),
  fallback: 'view',
  renamed: new Map(),
}

const later: Level = {
  bases: 'panel sheet card text heading info-row meter badge image button divider notice'.split(
    ' ',
  ),
  fallback: 'panel',
  renamed: new Map([
    ['linear-layout', 'stack'],
    ['flex-layout', 'row'],
    ['grid-layout', 'grid'],
    ['view', 'panel'],
    ['container', 'panel'],
    ['paragraph', 'text'],
    ['fact', 'info-row'],
    ['avatar', 'image'],
    ['list', 'stack'],
    ['list-item', 'text'],
  ]),
}

/** The primitive that a component is built on. `isRefused` when the author named another one. */
export function componentBase(declared: string, featureLevel: unknown) {
  const isLater = typeof featureLevel === 'number' && featureLevel >= 4
  const { bases, fallback, renamed } = isLater ? later : earlier
  const name = renamed.get(declared) ?? declared
  const base = bases.includes(name) ? name : fallback
  return { base, isRefused: !!declared && base !== declared && !renamed.has(declared) }
}

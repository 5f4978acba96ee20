import { trimmed, type Attributes } from './value'

const defaults = new Map<string, Attributes>([
  ['linear-layout', { orientation: 'vertical', gap: 'md', alignment: 'stretch' }],
  ['flex-layout', { orientation: 'horizontal', gap: 'sm', alignment: 'center', wrap: 'true' }],
  ['grid-layout', { columns: '1', gap: 'md' }],
  ['container', { gap: 'sm' }],
  ['card', { padding: 'md', gap: 'sm', borderRadius: 'lg', variant: 'glass' }],
  ['button', { padding: 'sm', borderRadius: 'pill', alignment: 'center', variant: 'soft' }],
  ['badge', { borderRadius: 'pill', variant: 'glass' }],
  ['notice', { padding: 'sm', gap: 'xs', borderRadius: 'lg', variant: 'glass' }],
  ['list', { gap: 'xs' }],
  ['avatar', { width: '56', height: '56', borderRadius: 'pill', fit: 'cover' }],
  ['image', { fit: 'cover' }],
])

export const getPrimitiveDefaults = (base: string): Attributes => ({ ...defaults.get(base) })

/** The first attribute of these names that says anything. */
export const firstOf = (attrs: Attributes, ...names: string[]) =>
  names.map((name) => attrs[name]).find((value) => trimmed(value))

/** Names for the same thing, so that the nearest layer wins whichever name it uses. */
const aliases = [
  { names: ['borderRadius', 'radius', 'border-radius'], into: ['borderRadius'] },
  { names: ['text-color', 'txt-color'], into: ['color', 'text-color'] },
  { names: ['background', 'bg'], into: ['background'] },
  { names: ['alignment', 'align'], into: ['alignment'] },
]

/** What a primitive is drawn with: its own defaults, then the role's, then the reply's words. */
export function mergePrimitiveAttrs(
  base: string,
  roleDefaults: Attributes = {},
  instance: Attributes = {},
): Attributes {
  const layers = [getPrimitiveDefaults(base), roleDefaults, instance]
  const merged = Object.assign({}, ...layers)
  for (const layer of layers)
    for (const { names, into } of aliases) {
      const value = firstOf(layer, ...names)
      if (value !== undefined) for (const name of into) merged[name] = value
    }
  return merged
}

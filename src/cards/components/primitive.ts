/*
 * Resolves a tag, together with its definition if there is one, into a Primitive, and derives from
 * that the classes, data attributes and inline style to draw it with. readPrimitive has to come
 * first: the other functions work on its result and see the merged attributes, not those of the
 * node. The base decides the look, while the component name only adds hooks for a role's theme.
 */
import type { TagNode } from '../markup/node'
import type { RoleTagDefinition, TagDefinition } from '../registry'
import {
  buildBoxStyle,
  buildButtonStyle,
  buildFlexLayoutStyle,
  buildGridLayoutStyle,
  buildLayoutBoxStyle,
  buildSpacerStyle,
  buildTextStyle,
  isChoiceThemeLocked,
} from '../style/builders'
import { firstOf, mergePrimitiveAttrs } from '../style/primitiveAttrs'
import type { StyleObject } from '../style/styleObject'
import {
  normalizeChoiceVariant,
  normalizeLevel,
  normalizeOrientation,
  normalizeTone,
  normalizeVariant,
  normalizeWrap,
} from '../style/tokens'
import { folded, type Attributes } from '../style/value'

export type PrimitiveKind = 'meter' | 'spacer' | 'image' | 'button' | 'element'

export interface Primitive {
  /**
   * Follows from the base, so a role's tag that extends avatar is of kind 'image'.
   */
  kind: PrimitiveKind
  /** The built-in tag that it looks and behaves like. */
  base: string
  /**
   * The node's attributes merged with the defaults of the role's definition.
   */
  attrs: Attributes
  /** Its own tag, when the role's theme defines it. */
  component?: string
  part?: string
}

const kinds = new Map<string, PrimitiveKind>([
  ['meter', 'meter'],
  ['spacer', 'spacer'],
  ['image', 'image'],
  ['avatar', 'image'],
  ['button', 'button'],
])

export function readPrimitive(
  node: TagNode,
  definition?: TagDefinition | RoleTagDefinition,
): Primitive {
  // The node's own tag wins over the definition's, and 'view' is the last resort.
  const tag = node.tag || definition?.tag || 'view'
  // A tag that extends nothing is its own base.
  const base = definition?.extends || tag
  // The key 'custom' marks a role's definition; the check also narrows the union, so that defaults
  // can be read.
  const role = definition && 'custom' in definition ? definition : undefined
  const attrs = mergePrimitiveAttrs(base, role?.defaults, node.attrs)
  // Becomes part of a class name, so only lower-case words joined by single hyphens pass:
  // 'title-bar' is kept, 'title--bar' and '2nd' become undefined.
  const part = folded(attrs.part)
  return {
    kind: kinds.get(base) ?? 'element',
    base,
    attrs,
    component: role && tag,
    part: /^[a-z][a-z\d]*(?:-[a-z\d]+)*$/.test(part) ? part : undefined,
  }
}

/**
 * Used twice: these bases count as inline, which costs them data-icon, and they get the text
 * style. A base added here changes both.
 */
const textBases = ['text', 'paragraph', 'heading', 'badge', 'list-item', 'fact']

export const isInline = ({ base }: Primitive) => textBases.includes(base)

/**
 * Bases listed in the string get one class made from their name, so card gives vx-layout-card. A
 * base without an entry is drawn as vx-layout-view.
 */
const baseClasses = new Map([
  ['linear-layout', ['vx-layout-linear']],
  ['flex-layout', ['vx-layout-flex']],
  ['grid-layout', ['vx-layout-grid', 'vx-layout-grid-v3']],
  ['paragraph', ['vx-layout-text', 'vx-layout-paragraph']],
  ['heading', ['vx-layout-text', 'vx-layout-heading']],
  ['image', ['vx-layout-image-wrap']],
  ...'container card text button badge notice list list-item avatar info-row fact sheet meter spacer'
    .split(' ')
    .map((base): [string, string[]] => [base, [`vx-layout-${base}`]]),
])

export function primitiveClasses({ base, component, part }: Primitive): string[] {
  return [
    ...(baseClasses.get(base) ?? ['vx-layout-view']),
    ...(component ? ['vx-cmp', `vx-cmp-${component}`] : []),
    ...(part ? [`vx-part-${part}`] : []),
  ]
}

/** The data attributes that role themes select on. */
export function primitiveHooks(primitive: Primitive) {
  const { kind, base, attrs, component, part } = primitive
  // Both are undefined for a tag that no role defines, and Vue leaves out attributes that are
  // undefined.
  const own = { 'data-component': component, 'data-extends': component && base }
  if (kind === 'spacer') return own
  const flows = base === 'linear-layout' || base === 'flex-layout'
  const isBlock = kind === 'element' && !isInline(primitive)
  return {
    ...own,
    'data-tone': normalizeTone(firstOf(attrs, 'tone', 'type', 'category')),
    'data-variant': variantOf(base, folded(attrs.variant)),
    'data-part': part,
    'data-level': base === 'heading' ? normalizeLevel(attrs.level) : undefined,
    'data-orientation': flows ? normalizeOrientation(attrs.orientation) : undefined,
    'data-wrap': flows ? normalizeWrap(attrs.wrap) : undefined,
    'data-icon': isBlock ? attrs.icon : undefined,
    'data-theme-locked': (kind === 'button' && isChoiceThemeLocked(attrs)) || undefined,
  }
}

/**
 * Without a variant there is no data-variant at all, rather than a default one. Buttons share
 * their variants with choices.
 */
function variantOf(base: string, variant: string): string | undefined {
  if (!variant) return undefined
  return base === 'button' ? normalizeChoiceVariant(variant) : normalizeVariant(variant)
}

/**
 * The kind is asked before the base, so the base checks further down only meet elements.
 */
export function primitiveStyle({ kind, base, attrs }: Primitive): StyleObject {
  if (kind === 'image' || kind === 'meter') return buildBoxStyle(attrs)
  if (kind === 'button') return buildButtonStyle(attrs)
  if (kind === 'spacer') return buildSpacerStyle(attrs)
  if (base === 'linear-layout' || base === 'flex-layout') return buildFlexLayoutStyle(attrs)
  if (base === 'grid-layout') return buildGridLayoutStyle(attrs)
  // notice and info-row take the text style although they are not inline.
  if ([...textBases, 'notice', 'info-row'].includes(base)) return buildTextStyle(attrs)
  return buildLayoutBoxStyle(attrs)
}

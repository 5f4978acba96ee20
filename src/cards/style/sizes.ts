import { folded, type AttributeValue } from './value'

/** What lengths are written in: design units, or px where a host has none. */
export type Unit = 'rpx' | 'px'

/** Attributes count in card units of 2 design units each. */
const length = (units: number, unit: Unit) => `${unit === 'px' ? units : units * 2}${unit}`

/** "none" is a plain 0 on every scale. */
function onScale(scale: Map<string, number>, token: string, unit: Unit): string {
  const units = scale.get(token)
  return token === 'none' ? '0' : units === undefined ? '' : length(units, unit)
}

const gaps = scale({ xs: 4, sm: 8, md: 12, lg: 16, xl: 20 })
const spacings = scale({ xs: 8, sm: 10, md: 14, lg: 18, xl: 22 })
const sidePaddings = scale({ xs: 10, sm: 12, md: 16, lg: 20, xl: 24 })
const radii = scale({ sm: 8, md: 12, lg: 16, xl: 20 })
const words = new Map([
  ['auto', 'auto'],
  ['wrap', 'auto'],
  ['wrap-content', 'auto'],
  ['match', '100%'],
  ['fill', '100%'],
  ['full', '100%'],
  ['half', '50%'],
  ['third', '33.333%'],
  ['quarter', '25%'],
])

function scale(steps: Record<string, number>) {
  return new Map(Object.entries(steps))
}

export function normalizeSize(value?: AttributeValue, unit: Unit = 'rpx'): string {
  const size = folded(value)
  if (/^\d{1,4}$/.test(size)) return length(Number(size), unit)
  return words.get(size) ?? (/^\d{1,4}(?:px|rpx|%)$/.test(size) ? size : '')
}

export const normalizeGapSize = (value?: AttributeValue, unit: Unit = 'rpx') =>
  onScale(gaps, folded(value), unit) || normalizeSize(value, unit)

/** Up to four lengths, as CSS takes them. One that isn't understood spoils them all. */
export function normalizeSpacing(value?: AttributeValue, unit: Unit = 'rpx'): string {
  const parts = folded(value).split(/\s+/).slice(0, 4)
  const lengths = parts.map((part) => onScale(spacings, part, unit) || normalizeSize(part, unit))
  return lengths.every(Boolean) ? lengths.join(' ') : ''
}

export function normalizePadding(value?: AttributeValue, unit: Unit = 'rpx'): string {
  const token = folded(value)
  if (token === 'none') return '0'
  const side = onScale(sidePaddings, token, unit)
  return side && `${onScale(spacings, token, unit)} ${side}`
}

export function normalizeRadius(value?: AttributeValue, unit: Unit = 'rpx'): string {
  const token = folded(value)
  return token === 'pill' ? `9999${unit}` : onScale(radii, token, unit)
}

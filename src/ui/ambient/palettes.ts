import { storage } from '@/platform/storage'
import type { EffectiveMode } from '../theme'

export const PALETTE_KEYS_DAY = ['aurora', 'ember', 'ocean', 'dusk', 'noir'] as const
export type BasePalette = (typeof PALETTE_KEYS_DAY)[number]
/** A palette in one of its three forms: by day, at night and at midnight. */
export type PaletteKey = BasePalette | `${BasePalette}-night` | `${BasePalette}-midnight`

const storageKey = 'vx_ambient_palette_v2'

const tabs: Record<BasePalette, string[]> = {
  aurora: ['featured', 'ranking_world', 'ranking_total', 'campus', 'isekai', 'interactive_sim'],
  ocean: ['recommend', 'ranking_author', 'cultivation', 'tool_utility'],
  ember: [
    'trending',
    'ranking_weekly',
    'ranking_campaign',
    'ranking_nsfw_newcard',
    'ranking_nsfw_galgame',
    'post_apocalyptic',
  ],
  dusk: [
    'ranking_newcard',
    'ranking_nsfw',
    'ranking_nsfw_monthly',
    'ranking_nsfw_author',
    'ranking_nsfw_world',
    'ranking_nsfw_total',
    'ranking_galgame',
    'romance',
    'anime_game_ip',
    'family_drama',
    'community',
  ],
  noir: [
    'ranking_monthly',
    'ranking_nsfw_weekly',
    'ranking_nsfw_campaign',
    'urban_modern',
    'sci_fi_cyber',
    'political',
    'crime_dark',
  ],
}

/** The palette of each tab and tag. */
export const TAB_MAP: ReadonlyMap<string, BasePalette> = new Map(
  PALETTE_KEYS_DAY.flatMap((palette) => tabs[palette].map((tab) => [tab, palette] as const)),
)

export const baseOf = (key: string): string => key.replace(/-(midnight|night)$/, '')

const asBase = (key: unknown): BasePalette | undefined =>
  PALETTE_KEYS_DAY.find((base) => typeof key === 'string' && base === baseOf(key))

export function withMode(base: BasePalette, mode: EffectiveMode): PaletteKey {
  if (mode === 'light') return base
  return mode === 'midnight' ? `${base}-midnight` : `${base}-night`
}

export interface PaletteChoice {
  tab?: string
  /** Any identity; it always gives the same palette. */
  seed?: string | number
  palette?: string
}

/** The palette of a page: a named one, else its tab's, else its seed's, else the device's own. */
export function resolvePaletteKey({ tab, seed, palette }: PaletteChoice = {}): BasePalette {
  return (
    asBase(palette) ??
    TAB_MAP.get(tab ?? '') ??
    (seed ? PALETTE_KEYS_DAY[hash(String(seed)) % PALETTE_KEYS_DAY.length]! : devicePalette())
  )
}

function hash(text: string): number {
  let sum = 0
  for (let index = 0; index < text.length; index++)
    sum = (Math.imul(31, sum) + text.charCodeAt(index)) >>> 0
  return sum
}

/** Drawn once for this device, so that the app keeps its colour across launches. */
function devicePalette(): BasePalette {
  try {
    const stored = asBase(storage.get(storageKey))
    if (stored) return stored
  } catch {
    // A storage that fails has no palette; one is drawn below.
  }
  const drawn = oneOf(PALETTE_KEYS_DAY)
  try {
    storage.set(storageKey, drawn)
  } catch {
    // It is drawn again next time.
  }
  return drawn
}

export const pickNextCrossfade = (key: string): BasePalette =>
  oneOf(PALETTE_KEYS_DAY.filter((base) => base !== baseOf(key)))

const oneOf = <Item>(items: readonly Item[]): Item =>
  items[Math.floor(Math.random() * items.length)]!

import { asText, recordOf } from '../../client/values'
import { MOD_STATE_CARD_ACCENTS, MOD_STATE_CARD_PRESETS } from '../../card/themes'

type Preset = (typeof MOD_STATE_CARD_PRESETS)[number]
type Accent = (typeof MOD_STATE_CARD_ACCENTS)[number]

/** How a state card looks, as its author chooses. */
export interface Appearance {
  preset: Preset
  accent: Accent
  /** A drawing of the author's own; empty for none. */
  html: string
}

export const plainAppearance = (): Appearance => ({ preset: 'classic', accent: 'gold', html: '' })

export function appearanceFromSource(card: unknown): Appearance {
  const { style, template } = recordOf(card)
  const { preset, accent } = recordOf(style)
  return {
    preset: MOD_STATE_CARD_PRESETS.find((one) => one === preset) ?? 'classic',
    accent: MOD_STATE_CARD_ACCENTS.find((one) => one === accent) ?? 'gold',
    html: asText(recordOf(template).html),
  }
}

/** Changes with every choice and every letter of the template, so that previews draw it anew. */
export function previewVersion({ preset, accent, html }: Appearance): string {
  const text = [preset, accent, html].join('\0')
  let hash = 2166136261
  for (let index = 0; index < text.length; index++)
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619)
  return `preview-${(hash >>> 0).toString(36)}`
}

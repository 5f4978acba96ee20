import { luminance } from '@/cards/style/luminance'
import type { ReplyForm } from '../../roles/replyExample'
import type { Role } from '../../roles/role'

/** What a model chooses of a card’s look. */
export interface CardLook {
  /** As #rrggbb: what the card is painted with, and what shines on it. */
  ground: string
  key: string
  letters: keyof typeof fonts
}

export const fonts = {
  book: "'Iowan Old Style', Palatino, Georgia, 'Noto Serif', 'Songti SC', 'Hiragino Mincho ProN', serif",
  plain: 'inherit',
  machine: "ui-monospace, Menlo, Consolas, 'Noto Sans Mono', monospace",
  round: "ui-rounded, 'Hiragino Maru Gothic ProN', 'Arial Rounded MT Bold', Nunito, sans-serif",
}

export const usualLook: CardLook = { ground: '#17212b', key: '#f5c542', letters: 'plain' }

type Colour = number[]
const black: Colour = [0, 0, 0]
const white: Colour = [255, 255, 255]

const read = (colour: string): Colour =>
  [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16))
const write = (colour: Colour) =>
  `#${colour.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}`

/** From 1 for the same light to 21 for black on white. */
export function contrast(one: Colour, other: Colour): number {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b)
  return (light + 0.05) / (dark + 0.05)
}

/** Mixes in just as much of `towards` as gives the `least` contrast to `beside`. */
function readable(colour: Colour, towards: Colour, beside: Colour, least: number): Colour {
  let mixed = colour
  for (let part = 0.05; part <= 1 && contrast(mixed, beside) < least; part += 0.05)
    mixed = colour.map((one, at) => one * (1 - part) + towards[at]! * part)
  return mixed
}

/** No colours that a model thinks of may make a card unreadable. */
export function paletteOf({ ground, key }: Pick<CardLook, 'ground' | 'key'>, isDark?: boolean) {
  const isLight = contrast(read(ground), black) > contrast(read(ground), white)
  const [ink, paper] = isLight && !isDark ? [black, white] : [white, black]
  // In the dark, a pale ground would turn to grey, so the key colour takes its place.
  const card = readable(read(isLight && isDark ? key : ground), paper, ink, 10)
  return { ground: write(card), key: write(readable(read(key), ink, card, 5)), ink: write(ink) }
}

const variables = (look: CardLook, isDark?: boolean) => {
  const { ground, key, ink } = paletteOf(look, isDark)
  return `--card-ground: ${ground};
  --card-key: ${key};
  --card-ink: ${ink};
  --card-soft: color-mix(in srgb, var(--card-ink) 78%, var(--card-ground));
  --card-tint: color-mix(in srgb, var(--card-key) 12%, var(--card-ground));
  --card-edge: color-mix(in srgb, var(--card-key) 45%, var(--card-ground));`
}

/** One style sheet for all, but for two colours and the letters. */
const themeOf = (look: CardLook) => `:root {
  ${variables(look)}
}
:root, scene, choice, panel, field, form {
  --vx-text-fallback: var(--card-ink);
  --vx-speaker-color: var(--card-key);
  --vx-dialogue-color: var(--card-ink);
  --vx-narration-color: var(--card-soft);
  --vx-quote-color: var(--card-key);
  --vx-choice-color: var(--card-ink);
  --vx-choice-bg: var(--card-tint);
  --vx-choice-bg-hover: var(--card-tint);
  --vx-choice-border: var(--card-edge);
  --vx-choice-border-color: var(--card-edge);
  --vx-status-bg: var(--card-ground);
  --vx-bar-track-bg: color-mix(in srgb, var(--card-ink) 16%, var(--card-ground));
  --vx-panel-bg: var(--card-tint);
  --vx-panel-border: var(--card-edge);
  --vx-panel-border-color: var(--card-edge);
  --vx-panel-divider-color: var(--card-edge);
  --vx-panel-title-color: var(--card-key);
  --vx-panel-subtitle-color: var(--card-soft);
  --vx-field-accent: var(--card-edge);
  --vx-field-border: transparent;
  --vx-field-label-color: var(--card-key);
  --vx-field-value-color: var(--card-ink);
  --vx-field-body-color: var(--card-ink);
  --vx-form-bg: var(--card-ground);
  --vx-form-border: var(--card-edge);
  --vx-form-label-color: var(--card-soft);
  --vx-form-field-bg: var(--card-tint);
  --vx-form-field-border: var(--card-edge);
  --vx-form-field-color: var(--card-ink);
  --vx-form-placeholder-color: var(--card-soft);
  --vx-form-option-bg: var(--card-tint);
  --vx-form-option-border: var(--card-edge);
  --vx-form-option-color: var(--card-ink);
  --vx-form-option-active-bg: var(--card-tint);
  --vx-form-option-active-border: var(--card-key);
  --vx-form-option-active-color: var(--card-ink);
  --vx-form-control-border: var(--card-soft);
  --vx-form-control-accent: var(--card-key);
  --vx-form-control-check-color: var(--card-ground);
  --vx-form-submit-bg: var(--card-key);
  --vx-form-submit-color: var(--card-ground);
}
scene, panel, form, choice {
  font-family: ${fonts[look.letters]};
}
scene {
  border: 1px solid var(--card-edge);
  border-top: 6rpx solid var(--card-key);
  background: linear-gradient(var(--card-tint), var(--card-ground) 40%);
  color: var(--card-ink);
}
speaker {
  padding: 0;
  border: 0;
  background: none;
  font-weight: 700;
}
choice {
  justify-content: flex-start;
  text-align: left;
}`

/** The elements of pages write in white, so that their ground is always dark. */
const pageStyleOf = (look: CardLook) => `:root {
  ${variables(look, true)}
  --hc-ground: linear-gradient(var(--card-tint), var(--card-ground) 40%);
  --hc-font: ${fonts[look.letters]};
  --hc-primary: var(--card-key);
  --hc-button: color-mix(in srgb, var(--card-key) 28%, var(--card-ground));
  --hc-bar-bg: color-mix(in srgb, var(--card-ink) 16%, var(--card-ground));
  --hc-bar-fill: color-mix(in srgb, var(--card-key) 45%, var(--card-ground));
}`

/** The fields of a role that give its replies this look. */
export const lookOf = (
  form: ReplyForm | undefined,
  look: CardLook,
  themeId: string,
): Pick<Role, 'theme' | 'htmlTheme'> => ({
  theme: form === 'card' ? { css: themeOf(look) } : undefined,
  htmlTheme: form === 'html' ? { themeId, style: pageStyleOf(look), componentLibs: [] } : undefined,
})

/*
 * Maps a tone's name to three CSS values, for text, background and border. Each is a `var()` that
 * a theme can set, with a fallback made from the app's base colours. The table is built once, when
 * the module loads.
 */
import { folded, type AttributeValue } from './value'

interface ToneColours {
  colour: string
  background: string
  border: string
}

const tones = new Map([
  ['primary', tone('primary', '--vx-c-primary', 0.12, 0.24)],
  ['success', tone('success', '--vx-c-success', 0.12, 0.24)],
  ['danger', tone('danger', '--vx-c-danger', 0.12, 0.24)],
  ['warning', tone('warning', '--vx-c-warning', 0.14, 0.28)],
  ['accent', tone('accent', '--vx-c-purple', 0.12, 0.24)],
])

const neutral: ToneColours = {
  colour: 'var(--vx-layout-text-color, var(--vx-c-text))',
  background: 'var(--vx-layout-muted-bg, rgba(var(--vx-c-text-rgb), 0.08))',
  border: 'var(--vx-layout-muted-bg, rgba(var(--vx-c-text-rgb), 0.14))',
}

function tone(name: string, base: string, background: number, border: number): ToneColours {
  // For `primary`, the background becomes `var(--vx-tone-primary-bg, rgba(var(--vx-c-primary-rgb),
  // 0.12))`, so each base needs a variable ending in `-rgb` beside it.
  const tint = (part: string, alpha: number) =>
    `var(--vx-tone-${name}-${part}, rgba(var(${base}-rgb), ${alpha}))`
  return {
    colour: `var(--vx-tone-${name}-color, var(${base}))`,
    background: tint('bg', background),
    border: tint('border', border),
  }
}

/** The colours of a tone. Names that only a role theme knows look neutral until it styles them. */
export const resolveToneVars = (value?: AttributeValue) => tones.get(folded(value)) ?? neutral

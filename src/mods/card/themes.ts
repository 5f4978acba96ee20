/**
 * Turns an author's choice of preset and accent into a class name and CSS variables for a state
 * card. The two lists of names give the types their members and also serve as the check at run
 * time, so a name added here needs its entry in the matching table before the code compiles. The
 * resolver finds both names, prefixes the fields of the preset's look and adds three variables
 * made from the accent.
 */
export const MOD_STATE_CARD_PRESETS = [
  'classic',
  'midnight',
  'parchment',
  'neon',
  'blossom',
] as const
export const MOD_STATE_CARD_ACCENTS = ['gold', 'rose', 'sky', 'violet', 'jade', 'ember'] as const

type Preset = (typeof MOD_STATE_CARD_PRESETS)[number]
type Accent = (typeof MOD_STATE_CARD_ACCENTS)[number]

const accents: Record<Accent, string> = {
  gold: 'var(--vx-c-gold, #F5C542)',
  rose: '#fb7185',
  sky: 'var(--vx-c-primary, #465CFF)',
  violet: 'var(--vx-c-purple, #6831FF)',
  jade: 'var(--vx-c-success, #09BE4F)',
  ember: 'var(--vx-c-warning, #FFB703)',
}

/**
 * The first layer is painted on top, and a plain colour may stand only in the last one, so the
 * order matters. The commas do no harm within var(), whose fallback may contain them.
 */
const darkGlass = [
  'radial-gradient(120% 80% at 0% 0%, rgba(217, 182, 120, 0.08) 0%, transparent 45%)',
  'radial-gradient(90% 70% at 100% 100%, rgba(120, 119, 198, 0.10) 0%, transparent 50%)',
  'linear-gradient(180deg, rgba(14, 15, 18, 0.78) 0%, rgba(10, 11, 13, 0.72) 100%)',
  '#0A0B0D',
].join(', ')
const shadow = 'var(--vx-shadow-sm, 0 2px 8px rgba(0, 0, 0, 0.04))'
const ink = 'var(--vx-c-ink-900, #0F1419)'
const softInk = 'rgba(15, 20, 25, 0.66)'
const light = 'var(--vx-c-text, #F5F7FA)'
const softLight = 'var(--vx-c-text-dim, #B8B0A8)'
/**
 * Points to --modsc-accent instead of a fixed colour, so one preset goes with each accent. It
 * works only where the resolver's style is set as a whole.
 */
const ofAccent = (percent: number) =>
  `color-mix(in srgb, var(--modsc-accent) ${percent}%, transparent)`

/**
 * The keys become variable names: bg is set as --modsc-bg, so renaming one changes what a style
 * sheet has to ask for.
 */
type Look = Record<'bg' | 'text' | 'muted' | 'border' | 'shadow', string>

const presets: Record<Preset, Look> = {
  classic: {
    bg: `var(--vx-glass-veil-bg, ${darkGlass})`,
    text: 'var(--vx-c-text, #FFFFFF)',
    muted: 'var(--vx-c-text-mute, #9A928A)',
    border: 'var(--vx-border-subtle, rgba(255, 255, 255, 0.10))',
    shadow,
  },
  midnight: {
    bg: 'rgba(15, 20, 25, 0.72)',
    text: light,
    muted: softLight,
    border: 'rgba(255, 255, 255, 0.12)',
    shadow,
  },
  parchment: {
    bg: 'rgba(255, 251, 242, 0.86)',
    text: ink,
    muted: softInk,
    border: 'rgba(15, 20, 25, 0.18)',
    shadow,
  },
  neon: {
    bg: 'rgba(15, 20, 25, 0.66)',
    text: light,
    muted: softLight,
    border: ofAccent(42),
    shadow: `0 0 12px ${ofAccent(24)}`,
  },
  blossom: {
    bg: 'rgba(255, 255, 255, 0.82)',
    text: ink,
    muted: softInk,
    border: ofAccent(30),
    shadow,
  },
}

/** What an author has chosen; the names are theirs, and may be anything. */
export interface ModStateCardTheme {
  preset?: unknown
  accent?: unknown
}

/** The class and the variables of a look. A look that isn't known leaves the card as it is. */
export function resolveModStateCardTheme(theme?: ModStateCardTheme | null) {
  // The strict comparison with the list lets in nothing but its own names, so the lookup in the
  // table below can't miss.
  const preset = MOD_STATE_CARD_PRESETS.find((one) => one === theme?.preset)
  // A missing accent, or one that isn't a string, means gold. A string outside the list, such as
  // 'pink', isn't replaced and gives up the whole look.
  const named = typeof theme?.accent === 'string' ? theme.accent : 'gold'
  const accent = MOD_STATE_CARD_ACCENTS.find((one) => one === named)
  // A preset has no default: { accent: 'rose' } alone yields no class and no variables.
  if (!preset || !accent) return { className: '', style: {} }
  const colour = accents[accent]
  const look = Object.entries(presets[preset]).map(([name, value]) => [`--modsc-${name}`, value])
  return {
    className: `mod-theme-${preset}`,
    style: {
      ...(Object.fromEntries(look) as Record<string, string>),
      '--modsc-accent': colour,
      '--modsc-accent-soft': `color-mix(in srgb, ${colour} 14%, transparent)`,
      '--modsc-accent-border': `color-mix(in srgb, ${colour} 38%, transparent)`,
    },
  }
}

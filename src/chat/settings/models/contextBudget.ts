import type { ContextBudgetInput, ModelOption, ModelVariant } from './model'

/** How much of a conversation a model reads. */
export interface ContextBudgetOption {
  text: string
  /** What the settings of a role keep: 1 to 5, or 100 for the largest. */
  value: number
  tokens?: number
}

/** A budget on a slider. */
export interface ContextLevelOption extends ContextBudgetOption {
  level: number
  /** Percent of the way. */
  progress: number
  isFloor: boolean
  isCap: boolean
}

/** A lane or a family; nothing while the list is loading. */
type Model = ModelVariant | ModelOption | null | undefined
type TokensByValue = Readonly<Record<number, number>>

/** Stands for the largest context of a model, whatever that is. */
export const LARGEST_CONTEXT = 100

export const STABLE_CONTEXT_TOKENS: TokensByValue = {
  1: 64_000,
  2: 96_000,
  3: 128_000,
  4: 144_000,
  5: 168_000,
  [LARGEST_CONTEXT]: 168_000,
}
export const LEGACY_CONTEXT_TOKENS: TokensByValue = {
  1: 48_000,
  2: 64_000,
  3: 80_000,
  4: 96_000,
  5: 128_000,
  [LARGEST_CONTEXT]: 128_000,
}
export const LEGACY_CONTEXT_OPTIONS: readonly ContextBudgetOption[] = [
  { text: '48K', value: 1, tokens: 48_000 },
  { text: '64K', value: 2, tokens: 64_000 },
  { text: '80K', value: 3, tokens: 80_000 },
  { text: '96K', value: 4, tokens: 96_000 },
  { text: '128K', value: 5, tokens: 128_000 },
]

/** The fixed budgets of a model that the prompt cache keeps; none for any other. */
export function getStableContextOptions(model: Model): ContextBudgetOption[] {
  if (!model?.isCacheStable) return []
  const largestIsFive = (option: ContextBudgetOption) =>
    option.value === LARGEST_CONTEXT && option.tokens === STABLE_CONTEXT_TOKENS[LARGEST_CONTEXT]
      ? { ...option, value: 5, text: '168K' }
      : option
  const options = readBudgets(model.contextBudgetOptions, STABLE_CONTEXT_TOKENS).map(largestIsFive)
  return withoutRepeats(
    options,
    (kept, next) => kept.value === LARGEST_CONTEXT && next.value !== LARGEST_CONTEXT,
  )
}

/** The levels that multiply the price of a message. */
export function getLegacyContextOptions(model: Model): ContextBudgetOption[] {
  const given = model?.isCacheStable ? undefined : model?.contextBudgetOptions
  const options = withoutRepeats(readBudgets(given, LEGACY_CONTEXT_TOKENS))
  return options.length ? options : [...LEGACY_CONTEXT_OPTIONS]
}

export function getContextBudgetOptions(model: Model): ContextBudgetOption[] {
  const stable = getStableContextOptions(model)
  return stable.length ? stable : getLegacyContextOptions(model)
}

export const getStableContextLevelOptions = (model: Model) =>
  withLevels(getStableContextOptions(model))

export const getContextBudgetLevelOptions = (model: Model) =>
  withLevels(getContextBudgetOptions(model))

export const getContextControlMode = (model: Model): 'stable' | 'multiplier' =>
  getStableContextOptions(model).length ? 'stable' : 'multiplier'

/** Fixed budgets only work with stories that are summarised on their own. */
export const isAutoCompactForcedForModel = (model: Model) =>
  getContextControlMode(model) === 'stable'

export const getEffectiveAutoCompactEnabled = (stored: boolean | undefined, model: Model) =>
  isAutoCompactForcedForModel(model) || !!stored

export function normalizeStableContextValue(context: number | undefined, model: Model): number {
  const options = getStableContextOptions(model)
  if (!options.length) return context && context > 0 && Number.isFinite(context) ? context : 1
  const having = (value?: number) => options.find((option) => option.value === value)
  const tokens = context && STABLE_CONTEXT_TOKENS[context]
  const sameSize = tokens ? options.find((option) => option.tokens === tokens) : undefined
  const largest = context === LARGEST_CONTEXT ? having(5) : undefined
  return (having(context) ?? sameSize ?? largest ?? options[0]!).value
}

/** A stored context as the selected model understands it. */
export function normalizeContextValue(context: number | undefined, model: Model): number {
  if (isAutoCompactForcedForModel(model)) return normalizeStableContextValue(context, model)
  const options = getLegacyContextOptions(model)
  const same = options.find(({ value }) => value === context)
  const nearest = context === LARGEST_CONTEXT ? options.at(-1) : options[0]
  return (same ?? nearest!).value
}

function readBudgets(given: ContextBudgetInput[] | undefined, tokensByValue: TokensByValue) {
  return (given ?? []).flatMap((option): ContextBudgetOption[] => {
    const value = positive(option.value)
    if (!value) return []
    const tokens = positive(option.tokens) ?? tokensByValue[value]
    const text = option.text || option.label || option.name || budgetLabel(value, tokens)
    return [{ text, value, ...(tokens && { tokens }) }]
  })
}

function positive(given: unknown): number | undefined {
  const number = Number(given)
  return number > 0 && Number.isFinite(number) ? number : undefined
}

function budgetLabel(value: number, tokens: number | undefined): string {
  if (value >= 64) return `${Math.round(value)}K`
  if (!tokens) return String(value)
  const binary = tokens / 1024
  const isBinary = Math.abs(binary - Math.round(binary)) < 0.01
  return `${Math.round(isBinary ? binary : tokens / 1000)}K`
}

/** Of budgets of one size the first stays, unless a later one is better. */
function withoutRepeats(
  options: ContextBudgetOption[],
  isBetter: (kept: ContextBudgetOption, next: ContextBudgetOption) => boolean = () => false,
) {
  const bySize = new Map<number, ContextBudgetOption>()
  for (const option of options) {
    const size = option.tokens ?? option.value
    const kept = bySize.get(size)
    if (!kept || isBetter(kept, option)) bySize.set(size, option)
  }
  return [...bySize.values()]
}

function withLevels(options: ContextBudgetOption[]): ContextLevelOption[] {
  const last = options.length - 1
  return options.map((option, index) => ({
    ...option,
    level: index + 1,
    progress: Math.round((index * 100) / Math.max(last, 1)),
    isFloor: index === 0,
    isCap: index === last,
  }))
}

import type { ModelVariant, ThinkingDepthOption } from './model'

const thinkingControls = ['none', 'toggleable', 'adaptive'] as const
export type ThinkingControl = (typeof thinkingControls)[number]

type Lane = ModelVariant | null | undefined

export const getThinkingControl = (lane: Lane): ThinkingControl =>
  thinkingControls.find((control) => control === lane?.thinkingControl) ?? 'toggleable'

export const isAdaptiveThinkingModel = (lane: Lane) => getThinkingControl(lane) === 'adaptive'

/** The depths to choose from. A model that adapts its thinking can't be told not to think. */
export function getVisibleThinkingDepthOptions(lane: Lane): ThinkingDepthOption[] {
  const options = lane?.thinkingDepthOptions ?? []
  const control = getThinkingControl(lane)
  if (control === 'none') return []
  return control === 'adaptive' ? options.filter(({ value }) => value !== 'off') : options
}

/** The depth to begin with: the lane's own wish, else the deepest. */
export function defaultThinkingDepthValue(
  options: readonly ThinkingDepthOption[],
  preferred?: string,
): string {
  const values = options.map(({ value }) => value)
  const wished = [preferred, 'max', 'on', 'high'].find((value) => value && values.includes(value))
  return wished ?? values.find((value) => value && value !== 'off') ?? values[0] ?? ''
}

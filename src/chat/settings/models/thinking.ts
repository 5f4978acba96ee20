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

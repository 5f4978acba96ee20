/*
 * Offers stats to start from and turns a chosen one into a `FormStat` for the form. Presets hold
 * text keys, which `statOf` translates at the moment of choosing, so the stat carries finished
 * words that the author can edit. An empty `stages` list marks the author's own stat, which takes
 * the other path through `statOf`.
 */
import { t, type TextKey } from '@/i18n'
import { statColors, type StatColor } from '../premise'
import type { FormStat } from './form'

interface Preset {
  name: TextKey | 'HP'
  color: StatColor
  description: TextKey
  stages: TextKey[]
}

/** Ready-made stats. The last one is the author's own. */
export const presets: Preset[] = [
  {
    name: 'sc.presetAffection',
    color: 'pink',
    description: 'sc.presetAffectionDesc',
    stages: [
      'sc.presetStranger',
      'sc.presetFriend',
      'sc.presetCrush',
      'sc.presetLover',
      'sc.presetBond',
    ],
  },
  {
    name: 'sc.presetTrust',
    color: 'blue',
    description: 'sc.presetTrustDesc',
    stages: [
      'sc.presetAlert',
      'sc.presetObserve',
      'sc.presetCooperate',
      'sc.presetConfide',
      'sc.presetEntrust',
    ],
  },
  {
    name: 'HP',
    color: 'green',
    description: 'sc.presetHPDesc',
    stages: [
      'sc.presetDying',
      'sc.presetWeak',
      'sc.presetNormal',
      'sc.presetStrong',
      'sc.presetPeak',
    ],
  },
  {
    name: 'sc.presetEnergy',
    color: 'gold',
    description: 'sc.presetEnergyDesc',
    stages: [
      'sc.presetDepleted',
      'sc.presetLow',
      'sc.presetSufficient',
      'sc.presetHigh',
      'sc.presetFull',
    ],
  },
  { name: 'sc.presetCustom', color: 'purple', description: 'sc.presetCustomDesc', stages: [] },
]

/**
 * "HP" is no text key but the name itself, so it must not go through `t`.
 */
export const presetName = ({ name }: Preset) => (name === 'HP' ? name : t(name))

/** The author's own begins without words, in a colour that no other stat has. */
export function statOf(preset: Preset, known: FormStat[]): FormStat {
  const { color, stages } = preset
  // `map` builds a new list, so editing the stat's stages leaves the preset as it is.
  if (stages.length) return { name: presetName(preset), color, stages: stages.map((key) => t(key)) }
  const colors = Object.keys(statColors) as StatColor[]
  // Gold is repeated once every colour is taken. With only pink and blue in use, the first other
  // key of `statColors` is chosen.
  const free = colors.find((one) => !known.some((stat) => stat.color === one)) ?? 'gold'
  // Five blank stages, as many as the ready-made stats have, for the author to fill in.
  return { name: '', color: free, stages: ['', '', '', '', ''] }
}

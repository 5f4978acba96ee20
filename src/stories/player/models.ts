import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { t, tc } from '@/i18n'
import { firstStoryModel } from '../premise'

/** One row of the sheet in which the reader chooses who writes the story. */
export interface StoryModel {
  id: string
  name: string
  channel: string
  cost: string
  isMember: boolean
  /** "green", "yellow" or "red"; empty when nobody knows. */
  health: string
}

/** Offered when the service's own list can't be had. */
export const builtInModels = (): StoryModel[] => [
  plainModel(firstStoryModel, 'Claude Sonnet 4.5', 3),
  plainModel('deepseek-v4-flash', 'DeepSeek Flash', 1),
]

const plainModel = (id: string, name: string, credits: number): StoryModel => ({
  id,
  name,
  channel: '',
  cost: `${credits} ${tc('sp.creditsPerTurn', credits)}`,
  isMember: false,
  health: '',
})

interface Family {
  family?: string
  isMember?: boolean
  bestStatus?: string
  variants?: { value?: string; id?: string; name?: string; costScore?: number }[]
}

export async function loadModels(): Promise<StoryModel[]> {
  const answer: unknown = await load(requestUrl.getModelListV2, { scene: 'story' })
  const groups = Array.isArray(answer) ? answer : (answer as { data?: unknown }).data
  if (!Array.isArray(groups)) throw new Error('The models are not a list')
  return storyModels(groups.flatMap(({ families }: { families?: Family[] }) => families ?? []))
}

/** Free chats don't write stories. */
const isFreeChat = (id: string) => /^velmorafree(-|$)/i.test(id)

/** One row for each family, or for each of its channels that has a name. */
export function storyModels(families: Family[]): StoryModel[] {
  const models: StoryModel[] = []
  for (const { family, isMember = false, bestStatus = '', variants = [] } of families)
    for (const variant of variants) {
      const id = variant.value || variant.id || ''
      if (!id || isFreeChat(id) || models.some((model) => model.id === id)) continue
      const channel = variants.length > 1 ? channelOf(id) : ''
      const name = family || variant.name || id
      const isKnown = models.some((model) => model.name === name)
      if (!channel && variants.length > 1 && isKnown) continue
      const cost = costText(variant.costScore)
      models.push({ id, name, channel, cost, isMember, health: bestStatus })
    }
  return models
}

function channelOf(id: string): string {
  if (id.startsWith('kiro-')) return t('sp.channelKiro')
  if (id.startsWith('official-')) return t('sp.channelOfficial')
  return id.startsWith('cc-') ? t('sp.channelCC') : ''
}

function costText(score = 0): string {
  if (score <= 0) return t('sp.free')
  const [low, high] = [0.3, 0.8].map((part) => Math.max(1, Math.round(part * score)))
  return `${low === high ? low : `${low}~${high}`} ${tc('sp.creditsPerTurn', high!)}`
}

/** A model that is on no list still has a name of sorts. */
export const modelName = (models: StoryModel[], id: string): string =>
  models.find((model) => model.id === id)?.name ?? id.replace(/^kiro-/, '').replaceAll('-', ' ')

import type { LocaleCode } from '@/i18n'
import {
  getEffectiveAutoCompactEnabled,
  normalizeContextValue,
} from '@/chat/settings/models/contextBudget'
import { findModelByValue } from '@/chat/settings/models/findModel'
import { lanePrice } from '@/chat/settings/models/lanePrice'
import type { ModelGroup, ModelVariant } from '@/chat/settings/models/model'
import { getNoLimitCoverageState } from '@/chat/settings/models/noLimitCoverage'
import { currentModelId } from '@/chat/settings/models/olderModels'
import { firstStoryModel } from '@/stories/premise'
import { hasModels, isMember, isRunning, priceOfOwnModel, type Account } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { number, optional, text } from '../../frame/fields'
import { left, walletOf } from '../../shop/points'
import { wordsIn } from '../../frame/words'
import { modelGroups } from '../../content/models'
import { capacityOf } from '../../model/context'
import { configuredModel } from '../../model/languageModel'
import type { Store } from '../../store/store'
import { contextOf } from './contextLevel'
import { ownContext, ownModels } from './ownModels'

const list = endpoint(
  'GET',
  '/ai/character/modelListV2',
  { fields: { contextLevel: optional(number), roleId: optional(text), scene: optional(text) } },
  ({ fields: { contextLevel, scene }, language, account, store }) => {
    const isFree = scene !== 'story' && !!account && isMember(account)
    if (hasModels()) return ownModels(language, isFree ? 0 : priceOfOwnModel())
    const groups = modelList(
      language,
      contextOf({ context: contextLevel }),
      account && freeChatsOf(store, account),
    )
    return scene === 'story' ? groups.map(forStories) : groups
  },
)

/**
 * Stories show one price for each model, also for those that are billed by use. Every story begins
 * with the first one, also for those who may not chat with it.
 */
const forStories = ({ group, families }: ModelGroup): ModelGroup => ({
  group,
  families: families?.map((family) => ({
    ...family,
    isMember: family.isMember && !family.variants?.some(({ value }) => value === firstStoryModel),
    variants: family.variants?.map((lane) => ({ ...lane, costScore: storyCostOf(lane) })),
  })),
})

/** The part of the shown price that a turn of a story takes: the app tells the range around it. */
const partOfCost = 0.55

const storyCostOf = ({ costScore, estMinScore = 1, estMaxScore = 1 }: ModelVariant) =>
  costScore ?? Math.round((estMinScore + estMaxScore) / 2 / partOfCost)

/** Free chats write no stories. */
const isFreeChat = (model: string) => /^velmorafree(-|$)/i.test(currentModelId(model))

/** Points for a turn of a story. Who names a model that isn't theirs to have gets the first one. */
export function priceOfStoryTurn(account: Account, named: string): number {
  if (hasModels()) return priceOfOwnModel()
  const isTheirs = mayChoose(account, named) && !isFreeChat(named) && !isGone(named)
  const model = isTheirs ? named : firstStoryModel
  const lane = listedLane(model)
  const cost = lane ? storyCostOf(lane) : usualPrice
  return cost && Math.max(1, Math.round(cost * partOfCost))
}

const unlimited = -1

const freeChatsOf = (store: Store, account: Account) =>
  isMember(account) ? unlimited : left(walletOf(store, account.accountId).freeChats)

const modelList = (language: LocaleCode, context = 1, freeChats?: number): ModelGroup[] =>
  modelGroups.map(({ group, families }) => ({
    group: wordsIn(language, group),
    families: families.map((family) => ({
      ...family,
      freeQuotaRemaining: family.isFree ? freeChats : undefined,
      description: wordsIn(language, family.description),
      variants: family.variants?.map((lane) => estimate(lane, context)),
    })),
  }))

/** A longer context costs more to read. */
function estimate(lane: ModelVariant, level: number): ModelVariant {
  if (lane.billingType !== 'dynamic') return lane
  const factor = 1 + 0.3 * (Math.min(level, 6) - 1)
  const scaled = (score = 1) => Math.round(score * factor)
  return {
    ...lane,
    estMinScore: scaled(lane.estMinScore),
    estMaxScore: scaled(lane.estMaxScore),
  }
}

/** No lane of the shop where people bring models of their own, whatever these are called. */
const listedLane = (model: string, context?: number) =>
  hasModels() ? null : findModelByValue(modelList('en', context), currentModelId(model))

/** The model of those who have chosen none. */
const firstModel = 'qwen:32b'

/** Stands for a chosen model that is on no list any more. */
export const freeModel = { selectModel: 'VelmoraFree-1', selectModelName: 'VelmoraFree' }

export const isGone = (model = '') =>
  !hasModels() && !['', firstModel].includes(model) && !listedLane(model)

/** The chosen context, as far as the model has it. */
export const contextFor = (model: string | undefined, settings: { context?: number }): number =>
  hasModels() ? ownContext(settings, capacityOf(configuredModel(model))).value : contextOf(settings)

/** Points for a reply for which no listed model is named. */
const usualPrice = 1

/** Points for a reply: what the app shows for the model, or the middle of an estimate. */
export function priceOfReply(
  model: string,
  settings: { selectModel?: string; context?: number; thinkingDepth?: string } = {},
): number {
  if (hasModels()) return priceOfOwnModel() * contextFor(model, settings)
  if (model === firstModel) return 0
  // Another device may have chosen another model since, with a context and depth of its own.
  const { selectModel = model } = settings
  const isChosen = currentModelId(selectModel) === currentModelId(model)
  const { context: chosen, thinkingDepth } = isChosen ? settings : {}
  const context = normalizeContextValue(chosen, listedLane(model))
  const lane = listedLane(model, context)
  if (!lane) return usualPrice
  const depth = lane.thinkingDepthOptions?.find(({ value }) => value === thinkingDepth)
  const price = lanePrice(lane, context, depth?.value ?? '')
  return 'points' in price ? price.points : Math.round((price.least + price.most) / 2)
}

/** Some models can't read a story that is never summed up, whatever the settings say. */
export const hasRecaps = (model: string, settings: { autoCompactEnabled?: boolean } = {}) =>
  hasModels() || getEffectiveAutoCompactEnabled(settings.autoCompactEnabled, listedLane(model))

/** Unlimited time pays for most models. The app says so where they are chosen. */
export function isInPass(model: string): boolean {
  const lane = listedLane(model)
  return !lane || getNoLimitCoverageState({ isNoLimitMember: true }, lane) === 'available'
}

/** Some models are for members, and for those whose pass covers them. Whoever had one keeps it. */
export function mayChoose(account: Account, model = '', saved = ''): boolean {
  if (hasModels()) return true
  const wanted = currentModelId(model)
  const isForMembers = modelGroups.some(({ families }) =>
    families.some(
      ({ isMember, variants }) => isMember && variants?.some(({ value }) => value === wanted),
    ),
  )
  const hasPass = isRunning(account.noLimitMember) && isInPass(wanted)
  return !isForMembers || isMember(account) || hasPass || wanted === currentModelId(saved)
}

/** The model that answers a message which names one, in a chat for which another may be saved. */
export function answeringModel(account: Account, named = '', saved = ''): string {
  // Until the app has heard of people’s own models, it names one of the shop’s that nobody chose.
  if (hasModels()) return configuredModel(saved)?.name ?? ''
  const mayHave = mayChoose(account, named, saved)
  const model = (mayHave && named) || saved || (mayHave ? '' : firstModel)
  return isGone(model) ? freeModel.selectModel : model
}

export const modelEndpoints = [list]

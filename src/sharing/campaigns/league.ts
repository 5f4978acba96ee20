import { t } from '@/i18n'
import type { CampaignConfig, CampaignTier, Progress } from './client'

const day = 24 * 3600_000
/** Ranks from here on mean that somebody isn't on the board. */
const offBoard = 9999

export const isRanked = (rank = 0) => rank > 0 && rank < offBoard

/** "2026-01-31 23:59:59 UTC", or in the time of the device. Not every browser reads it with hyphens. */
export function parseCampaignTime(text = ''): number | undefined {
  const time = Date.parse(text.replaceAll('-', '/'))
  return Number.isNaN(time) ? undefined : time
}

/** How long the league still runs. A begun day counts as one. */
export function countdownText(config: CampaignConfig | undefined, now = Date.now()): string {
  const start = parseCampaignTime(config?.startTime)
  const end = parseCampaignTime(config?.endTime)
  if (start !== undefined && now < start) return t('campaign.notStarted')
  if (end === undefined) return t('campaign.endsSoon')
  if (end <= now) return t('campaign.ended')
  return t('campaign.settleCountdown', { days: Math.ceil((end - now) / day) })
}

/** How far the user is on the way to the next tier. */
export function progressPercent({ eligibleScore = 0, nextTier }: Progress): number {
  if (!nextTier) return 100
  const percent = Math.round((100 * eligibleScore) / (nextTier.score || 1))
  return Math.min(100, Math.max(0, percent))
}

export const totalPool = (tiers: readonly CampaignTier[]): number =>
  tiers.reduce((sum, { rankStart, rankEnd, score = 0 }) => {
    const start = rankStart || 1
    return sum + ((rankEnd || start) - start + 1) * score
  }, 0)

export const rewardSlots = (tiers: readonly CampaignTier[]): number =>
  Math.max(0, ...tiers.map(({ rankStart, rankEnd }) => rankEnd || rankStart || 0))

export const holdsRank = ({ rankStart, rankEnd }: CampaignTier, rank = 0) =>
  isRanked(rank) && (rankStart || 0) <= rank && rank <= (rankEnd || offBoard)

export const tierLabel = ({ rank, rankEnd }: CampaignTier) => rank || `TOP ${rankEnd ?? ''}`

/** "202601" as 2026/01. */
export const formatPeriodKey = (key: string) =>
  key.length === 6 ? `${key.slice(0, 4)}/${key.slice(4)}` : key

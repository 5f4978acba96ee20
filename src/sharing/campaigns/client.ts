import type { RoleCard } from '@/roles'

export interface CampaignTier {
  rankStart?: number
  rankEnd?: number
  /** How the tier is called, when not by its last rank. */
  rank?: string
  /** Points for each rank of the tier. */
  score?: number
}

export interface CampaignConfig {
  /** "2026-01-31 23:59:59", without a zone. */
  startTime?: string
  endTime?: string
  /** The best first. */
  tiers?: CampaignTier[]
  totalParticipants?: number | null
}

export interface Progress {
  /** 0: not on the board. */
  currentRank?: number
  totalReferrals?: number
  eligibleScore?: number
  /** Absent at the top. */
  nextTier?: { score?: number; targetRank?: number; requiredReferrals?: number }
  inviteCode?: string
}

export interface LeaderboardRow {
  rank: number
  userName?: string
  referralCount?: number
  prizeName?: string
}

export interface CampaignAward {
  periodKey: string
  rank: number
  score?: number
  referralCount?: number
  /** "pending", "issued" or "failed". */
  status: string
}

export interface PickerRole {
  id: string
  roleEntry?: string
  roleName?: string
  roleDesc?: string
  roleAvatar?: string
  talkNum?: number
}

export interface RoleCategory {
  /** One of four signs, each of which has an icon here. */
  icon?: string
  name: string
  roles: PickerRole[]
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/campaign/config': CampaignConfig
    'GET /ai/campaign/progress': Progress
    /** Months as "202601". */
    'GET /ai/campaign/periods': { current?: string; past?: string[] }
    'GET /ai/campaign/leaderboard': { list?: LeaderboardRow[] }
    'GET /ai/campaign/awards': { list?: CampaignAward[] }
    'GET /ai/campaign/recommendedRoles': { categories?: RoleCategory[]; list?: RoleCard[] }
  }
}

/*
 * Reads the ranked entries of a themed event, exports them as text and sends whether an entry is
 * eligible. Reading and exporting both pass their Board through queryOf, so the same board asks
 * for the same period, zone and language in either.
 */
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load } from '@/api/load'
import { post } from '@/api/post'
import type { TextKey } from '@/i18n'

interface Vote {
  pass: boolean
  /** The models that judged. */
  family: string
  reason?: string
}

/** A role that takes part in a themed event. */
export interface CampaignEntry {
  characterRoleId: string
  rank: number
  roleName?: string
  roleAvatar?: string
  authorNickname?: string
  eligible: boolean
  finalScore?: number
  /** Empty until it has been judged. */
  aiVerdict?: string
  aiVotesFor?: number
  aiVotesAgainst?: number
  aiReason?: string
  aiVotes?: Vote[]
  autoRestoreCount?: number
}

export interface CampaignTheme {
  themeId: number
  title?: string
  isActive?: boolean
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/campaign/review/entries': {
      entries?: CampaignEntry[]
      pending?: number
      themeId?: number
      themes?: CampaignTheme[]
    }
  }
}

export interface Board {
  /** 0 lets the service choose the period. */
  themeId: number
  zone: 'normal' | 'nsfw'
  language: 'zh-Hant' | 'en' | 'ja' | 'ko'
}

/**
 * A themeId of 0 is sent as empty text, the rest unchanged: { themeId: 0, zone: 'normal',
 * language: 'en' } becomes { zone: 'normal', language: 'en', themeId: '' }.
 */
const queryOf = ({ themeId, ...board }: Board) => ({ ...board, themeId: themeId || '' })

export const loadEntries = (board: Board) => load(requestUrl.campaignReviewEntries, queryOf(board))

/** The prize list as a text; nothing when it could not be had. */
export async function exportBoard(board: Board): Promise<string | undefined> {
  // A rejected request and any status but 200 both end as undefined, whereas an empty list comes
  // back as ''. Callers have to compare with undefined, as a test for truth would take the two for
  // the same.
  const answer = await http
    .get(requestUrl.campaignReviewExport, { data: queryOf(board), background: true })
    .catch(() => undefined)
  return answer?.statusCode === 200 ? String(answer.data ?? '') : undefined
}

export const decideEntry = (themeId: number, characterRoleId: string, eligible: boolean) =>
  post(requestUrl.campaignReviewDecide, { themeId, characterRoleId, eligible })

const verdicts: Record<string, TextKey> = {
  '': 'mine.checkRole.campaignAIPending',
  pass: 'mine.checkRole.campaignAIPass',
  fail: 'mine.checkRole.campaignAIFail',
}

/**
 * A missing verdict defaults to '' and reads as pending; one that the table doesn't list reads as
 * undecided.
 */
export const verdictLabelKey = ({ aiVerdict = '' }: CampaignEntry): TextKey =>
  verdicts[aiVerdict] ?? 'mine.checkRole.campaignAIUndecided'

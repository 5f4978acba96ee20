import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'

/** One thing that an offer grants: so many of something, or so many days. */
export interface Reward {
  /** "score", "tryMember", "noLimit" or another. */
  type: string
  label: string
  amount?: number
  days?: number
}

/** What somebody who comes back may have. */
export interface WinbackOffer {
  messageId?: string
  title: string
  body: string
  confirmButtonText?: string
  rewardDisplay?: Reward[]
}

declare module '@/platform/events' {
  interface PageEvents {
    /** Time to see whether somebody has come back. */
    'winback-check': undefined
    /** The user has more than before. */
    'user-state-refresh': undefined
  }
}

declare module '@/api/answers' {
  interface Answers {
    'GET /winback/pending': { code: 0; data: WinbackOffer | null; msg?: string }
    'POST /winback/confirm': { code: 0; data: object; msg?: string }
  }
}

export const askForOffer = (language: string) =>
  http.get(requestUrl.winbackPending, { data: { language }, background: true })

export const claimOffer = (messageId: string) =>
  http.post(requestUrl.winbackConfirm, { data: { messageId }, background: true })

import { requestUrl } from '@/api/endpoints'
import { createOnce } from '@/api/createOnce'
import { http } from '@/api/http'
import { load } from '@/api/load'
import { post } from '@/api/post'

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

interface Granted {
  msg?: string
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

/** An offer that is gone after a lost answer was taken. */
export const claimOffer = createOnce<{ messageId: string; language: string }, Granted>(
  async ({ messageId }) => {
    const answer = await post(requestUrl.winbackConfirm, { messageId })
    return answer.ok && answer.data.code !== 0 ? { ...answer, ok: false, statusCode: 400 } : answer
  },
  async ({ messageId, language }) => {
    const { code, data } = await load(requestUrl.winbackPending, { language })
    if (code !== 0) throw new Error('Nobody knows of the offers')
    return data?.messageId === messageId ? [] : [{}]
  },
)

import type { Words } from '../roles/words'
import type { Kind } from '../store/store'

/** An interactive story that everybody can begin. */
export interface Premise {
  premiseId: string
  title: Words
  description: Words
  /** Genre and mood in a word or two. */
  toneStyle: Words
  coverImage: string
  playCount: number
  isR18: boolean
  creatorName?: string
  /** Approved when absent. */
  reviewStatus?: 'pending' | 'approved' | 'rejected'
  rejectReason?: string
}

export const isPublicPremise = ({ reviewStatus = 'approved' }: Premise) =>
  reviewStatus === 'approved'

export const premises: Kind<Premise> = {
  name: 'premise',
  id: (premise) => premise.premiseId,
  time: (premise) => premise.playCount,
}

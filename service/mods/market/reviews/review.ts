import type { Kind } from '../../../store/store'

interface Reply {
  replyId: string
  accountId: string
  body: string
  contentLanguage: string
  createTime: string
  editedTime?: string
}

/** What an account thinks of a mod. Each has one say. */
export interface Review {
  reviewId: string
  modId: string
  accountId: string
  rating: number
  /** Without it, it is only a rating. */
  body?: string
  contentLanguage: string
  reviewedVersion: string
  createTime: string
  editedTime?: string
  reply?: Reply
  /** From before this store began to count. */
  pastHelpful?: number
}

export const reviews: Kind<Review> = {
  name: 'modReview',
  id: ({ reviewId }) => reviewId,
  owner: ({ modId }) => modId,
  time: ({ createTime }) => Date.parse(createTime),
}

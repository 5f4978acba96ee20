import { defineKind } from '../../../store/kind'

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
}

export const reviews = defineKind<Review>({
  name: 'modReview',
  id: ({ reviewId }) => reviewId,
  owner: { kind: 'mod', id: ({ modId }) => modId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
  indexes: ['accountId'],
  countsFor: ({ modId, rating, body }) => [
    `${modId} ${rating}`,
    ...(body ? [`${modId} written`] : []),
  ],
})

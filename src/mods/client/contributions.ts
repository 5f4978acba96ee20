/*
 * Carries the requests about changes proposed to open mods, from handing one in and talking about
 * it to merging or declining it. Submitting and withdrawing each give their helper a second
 * function, which looks through the user's own proposals for a trace of the request. The others
 * are plain single requests, and the lists among them are taken from the items of the answer.
 */
import { createOnce } from '@/api/createOnce'
import { post } from '@/api/post'
import type { MergePlan } from '../contributions/mergePlan'
import { madeBy, sendModRequest, sendOnce } from './modRequest'
import { listOf, recordOf } from './values'

/** A change that somebody proposes to an open mod. */
export interface ModContribution {
  contributionId: string
  modId: string
  contributorNumId: number
  /** 0 pending, 1 applied, 2 declined, 3 withdrawn, 4 void. */
  status: number
  note: string
  createTime: string
  commentCount: number
}

/** What one of both sides says about a proposal. */
export interface ContributionComment {
  name: string
  text: string
  createTime: string
}

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/mod/contribution/submit': { data?: { contributionId: string } }
    'GET /ai/mod/contribution/mine': { data?: { items: ModContribution[] } }
    'GET /ai/mod/contribution/inbox': { data?: { items: ModContribution[] } }
    'GET /ai/mod/contribution/comments': { data?: { items: ContributionComment[] } }
    'GET /ai/mod/contribution/merge-plan': { data?: MergePlan }
  }
}

interface NewContribution {
  modId: string
  proposedSourceJson: string
  note: string
}

/**
 * The second function looks for proposals that may be this one, by mod and note. The proposed
 * source isn't compared, because the listed proposals don't carry it; the same note on the same
 * mod therefore counts as alike.
 */
const submit = createOnce(
  (body: NewContribution) => post('/ai/mod/contribution/submit', body),
  async ({ modId, note }) => {
    const alike = (await listMyContributions()).filter(
      (one) => one.modId === modId && one.note === note,
    )
    // Wrapped as the post itself answers, { data: { contributionId } }, so that a proposal found
    // in the list can stand in for a direct answer.
    return alike.map(({ contributionId }) => ({ data: { contributionId } }))
  },
)

/**
 * All proposals go through the one submit made above, not through a new one for each call.
 */
export const submitContribution = (body: NewContribution) => madeBy(submit(body))

export async function listMyContributions(): Promise<ModContribution[]> {
  const payload = await sendModRequest('GET', '/ai/mod/contribution/mine')
  return listOf(recordOf(payload).items)
}

/**
 * The second function tells whether the proposal already stands as withdrawn, which is status 3.
 * One that was applied (1) or isn't in the list counts as not withdrawn.
 */
export const withdrawContribution = (contributionId: string) =>
  sendOnce(
    () => sendModRequest('POST', '/ai/mod/contribution/withdraw', { data: { contributionId } }),
    async () => {
      const mine = await listMyContributions()
      return mine.some((one) => one.contributionId === contributionId && one.status === 3)
    },
  )

export async function listComments(contributionId: string): Promise<ContributionComment[]> {
  const data = { contributionId }
  return listOf(
    recordOf(await sendModRequest('GET', '/ai/mod/contribution/comments', { data })).items,
  )
}

export const commentContribution = (contributionId: string, text: string) =>
  sendModRequest('POST', '/ai/mod/contribution/comment', { data: { contributionId, text } })

export async function getContributionInbox(modId: string): Promise<ModContribution[]> {
  const payload = await sendModRequest('GET', '/ai/mod/contribution/inbox', { data: { modId } })
  // The list may come within a record or bare: without an items field the payload itself is read
  // as the list.
  return listOf(recordOf(payload).items ?? payload)
}

export const getMergePlan = (contributionId: string) =>
  sendModRequest('GET', '/ai/mod/contribution/merge-plan', { data: { contributionId } })

/**
 * The body goes out as the caller has built it; nothing is added or checked on the way.
 */
export const applyContribution = (body: object) =>
  sendModRequest('POST', '/ai/mod/contribution/apply', { data: body })

export const rejectContribution = (contributionId: string) =>
  sendModRequest('POST', '/ai/mod/contribution/reject', { data: { contributionId } })

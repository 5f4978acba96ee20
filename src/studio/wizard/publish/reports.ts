/*
 * Turns the outcome of publishing a role into analytics events, each with the id and name that the
 * draft holds when it is sent.
 */
import { ga4Events } from '@/analytics/events'
import type { ModerationResult } from '@/review'
import { roleDraft } from '../../draft'

function report(name: string, event_label: string, params: object) {
  const { id: role_id, roleName: role_name } = roleDraft()
  ga4Events.reportCustomEventWithStandardParams(name, {
    role_id,
    role_name,
    event_category: 'role_creation',
    event_label,
    ...params,
  })
}

/**
 * A verdict such as 'skipped', or one without a moderation, reports nothing; a rejection goes out
 * as a failure, under the same event name as a refused submission.
 */
export function reportVerdict({ moderation, error }: ModerationResult) {
  const { id: role_id, roleName: role_name } = roleDraft()
  const message = JSON.stringify({ role_name, role_id })
  if (moderation === 'published') report('create_role_success', 'success', { message })
  if (moderation === 'to_human_review')
    report('create_role_success', 'to_human_review', { message })
  if (moderation === 'rejected') reportFailure(error || 'rejected')
}

export const reportFailure = (error_message: string) =>
  report('create_role_failed', 'failed', { error_message })

export const reportException = (error_message: string) =>
  report('create_role_exception', 'exception', { error_message })

/*
 * Decides which buttons stand below a reply, and from where its turn can start again.
 * noticeButtons prefers the actions that the server names and falls back to the single action of
 * the notice. That one is held against the timeline by canRun, which asks retryPlan whether the
 * server's record gives a way. The same retryPlan serves again when the button is tapped.
 */
import type { TextKey } from '@/i18n'
import {
  isTerminalActionAllowed,
  resolveOperationRetryAction,
  resolvePreAdmissionRetryAction,
  terminalServerActionFor,
  terminalUIActionsFromAllowedActions,
  type ChatMessage,
  type RetryAction,
  type TerminalAction,
} from '../../session'
import { mayOffer } from '../mayOffer'
import { noticeOf, type NoticeAction } from './notices'

export type ButtonAction = NoticeAction | TerminalAction

export const buttonLabels: Record<ButtonAction, TextKey> = {
  retry: 'chat.retry',
  retry_rewrite: 'chat.retry',
  retry_continue: 'chat.retry',
  rewrite: 'chat.retry',
  continue: 'chat.hoverContinue',
  switch_model: 'chat.switchModel',
  open_vip: 'chat.topUpNow',
  open_checkin: 'chat.checkInForMore',
  refresh_history: 'chat.refreshConversation',
}

type Timeline = readonly ChatMessage[]

/** The ways on from how this reply ended. The server may have named those that it takes. */
export function noticeButtons(timeline: Timeline, index: number): ButtonAction[] {
  const row = timeline[index]!
  const offered = terminalUIActionsFromAllowedActions(row).filter(
    (action) =>
      isTerminalActionAllowed(timeline, index, action) &&
      (action === 'switch_model' || resolveOperationRetryAction(timeline, row, action)),
  )
  // What the server names replaces the notice's own action and isn't added to it. If nothing
  // passes the filter, the notice decides.
  if (offered.length) return offered
  const action = noticeOf(row)?.action
  if (!action || (/^open_/.test(action) && !mayOffer(timeline))) return []
  // The actions that open a page or read the history anew start no turn, so they skip canRun and
  // stay below older replies too.
  return (action !== 'retry' && action !== 'continue') || canRun(timeline, index, action)
    ? [action]
    : []
}

function canRun(timeline: Timeline, index: number, action: 'retry' | 'continue'): boolean {
  if (!isTerminalActionAllowed(timeline, index, action)) return false
  // A row without `allowedActions` needs no plan. An empty list still counts as one, so a plan has
  // to be found.
  return !timeline[index]!.allowedActions || !!retryPlan(timeline, index, action)
}

/** Where a turn that the server has on record starts again. */
export function retryPlan(timeline: Timeline, index: number, action: string): RetryAction | null {
  const row = timeline[index]!
  // Has to come first: a refused row never gets as far as the server's actions below.
  if (row.isRefused) return resolvePreAdmissionRetryAction(timeline, row)
  const serverAction = terminalServerActionFor(timeline, index, action)
  return serverAction ? resolveOperationRetryAction(timeline, row, serverAction) : null
}

/*
 * Shows the progress of the server's summing-up in `view.compactStatus` and on the timeline. A
 * start sets the status and a watchdog; done, failed and skipped all pass through `endCompaction`,
 * which stops that watchdog. Success and failure then stand in the status for a short time, while
 * a skip shows a toast.
 */
import { t } from '@/i18n'
import { fieldsOf, firstText, textOf, type Fields } from '../fields'
import { removeOrphanPlaceholder, showPlaceholder } from '../progress/liveReply'
import { appendStreamStateMessage } from '../progress/noticeRows'
import type { SessionState } from '../state/SessionState'
import type { ChatMessage } from '../timeline/message'
import { matchesId } from '../timeline/rows'
import { catchUp } from './catchUp'

const COMPACT_WATCHDOG_MS = 390_000
const newSummaryTime = 320
const successTime = 1500
const failureTime = 2000

/** The server sums up old messages before it answers. */
export function compacting(session: SessionState) {
  const { view, surroundings } = session
  view.compactStatus = 'compacting'
  removeOrphanPlaceholder(session)
  // A repeated start must drop the earlier timer, or that one would cut the new compaction short.
  session.cancelCompactWatchdog()
  session.cancelCompactWatchdog = surroundings.clock.after(COMPACT_WATCHDOG_MS, () => {
    // No ending was reported in time, so the status is freed and the history is asked for what
    // happened.
    endCompaction(session)
    void catchUp(session)
  })
}

export function endCompaction(session: SessionState) {
  session.cancelCompactWatchdog()
  // Clears just the running state, so a result on display is left to its own timer.
  if (session.view.compactStatus === 'compacting') session.view.compactStatus = ''
}

export function compactDone(session: SessionState, data: Fields) {
  showResult(session, 'success', successTime)
  showSummary(session, fieldsOf(data.summary))
  showPlaceholder(session)
}

function showSummary(session: SessionState, summary: Fields) {
  const id = firstText(summary.chatId, summary.id)
  // A summary without an id can't be found again later, and one that already has a row isn't added
  // twice.
  if (!id || session.host.talkList.some((row) => matchesId(row, id))) return
  session.host.talkList.push(summaryRow(session, id, summary))
  session.host.scrollToBottom()
  session.surroundings.clock.after(newSummaryTime, () => {
    const { talkList } = session.host
    // The list may have been rebuilt during the pause, so the row is looked up by id again. If it
    // is gone, nothing happens.
    const index = talkList.findIndex((row) => row._isNewSummary && matchesId(row, id))
    if (index >= 0) talkList[index] = { ...talkList[index]!, _isNewSummary: false }
  })
}

export function compactFailed(session: SessionState, data: Fields) {
  showResult(session, 'failed', failureTime)
  // The first field with text decides: an empty `outcome` with type `no_input` gives the notice,
  // but outcome `error` with reason `no_input` gives the retryable row.
  if (firstText(data.outcome, data.type, data.reason) === 'no_input')
    appendStreamStateMessage(session, t('chat.compactNoInput'), 'compact_no_input')
  else appendStreamStateMessage(session, '', 'compact_retryable')
}

export function compactSkipped(session: SessionState) {
  endCompaction(session)
  showPlaceholder(session)
  session.host.toast(t('chat.compactSkippedNotice'))
}

function showResult(session: SessionState, result: 'success' | 'failed', time: number) {
  endCompaction(session)
  session.view.compactStatus = result
  session.surroundings.clock.after(time, () => {
    // If a new compaction began meanwhile, the status is `compacting` and this timer leaves it
    // alone.
    if (session.view.compactStatus === result) session.view.compactStatus = ''
  })
}

const summaryRow = ({ host }: SessionState, id: string, summary: Fields): ChatMessage => ({
  id,
  type: 0,
  content: textOf(summary.chatMessage ?? summary.content),
  pic: host.pic,
  chatFinish: true,
  isSummary: true,
  _isNewSummary: true,
})

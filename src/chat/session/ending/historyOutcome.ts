import { fieldsOf } from '../fields'
import { showHistoryPage, type HistoryPage } from '../history/historyPage'
import { identityOf } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { authoritativePendingOperationDisposition } from '../turn/operationList'
import { clearStreamState } from './endings'
import { askRecord } from './reconciling'

/** Shows a page of the history. The newest one may tell how the turn in flight has ended. */
export function applyHistoryPage(session: SessionState, historyPage: HistoryPage) {
  const { page, answer } = historyPage
  if (page === 1) dropTurnThatIsOver(session, historyPage)
  showHistoryPage(session, historyPage)
  if (fieldsOf(answer).operationStatusAvailable === false)
    askRecord(session, 'history_projection_unavailable', () => {})
}

/** The page may hold the outcome of a turn whose end was never told. */
function dropTurnThatIsOver(session: SessionState, { asked, answer }: HistoryPage) {
  const { turn } = session
  if (!turn || turn !== asked.turn || !asked.isTurnAccepted) return
  const outcome = authoritativePendingOperationDisposition(answer, identityOf(turn))
  if (outcome === 'terminal' || outcome === 'absent') clearStreamState(session)
}

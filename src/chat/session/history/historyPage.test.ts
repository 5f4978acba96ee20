/*
 * Applies history pages to a session in a test room and checks which of the shown rows remain.
 * Every test takes the request before it applies the page, because the request holds what stood at
 * that moment.
 */
import { expect, test } from 'vitest'
import { ChatSession } from '../ChatSession'
import { TestRoom } from '../testRoom'
import { idsOf, rowsOf } from '../timeline/testRows'

// The columns are the title, `isBehind`, the rows shown, the page that arrives and the rows that
// must remain above it. In the first case the page overlaps from `u3` on, so `u1 a2` stay. In the
// third it shares no row with the list, so messages may lie between and the old rows go.
test.each([
  ['a settled turn leaves the older pages', true, 'u1 a2 u3 a4 u5 a6', 'u3 a4 u5 a6', 'u1 a2'],
  ['any other reload leaves nothing', false, 'u1 a2 u3 a4', 'u3 a4', ''],
  ['a gap leaves nothing', true, 'u1 a2', 'u5 a6', ''],
])('%s', (_, isBehind, shown, page, left) => {
  const room = new TestRoom()
  const session = new ChatSession(room)
  room.talkList = rowsOf(...shown.split(' '))
  session.isBehind = isBehind
  const asked = session.askForHistory()
  session.applyHistoryPage({ asked, page: 1, rows: rowsOf(...page.split(' ')), answer: {} })
  expect(idsOf(room.talkList)).toBe(`${left} ${page}`.trim())
})

test('a page leaves what is live: the reply that streams, and what came since it was asked for', () => {
  const room = new TestRoom()
  const session = new ChatSession(room)
  const load = (since = rowsOf()) => {
    const asked = session.askForHistory()
    // These rows join after the request was taken and before its page is applied, as if they came
    // while it loaded.
    room.talkList = [...room.talkList, ...since]
    session.applyHistoryPage({ asked, page: 1, rows: rowsOf('u1 Hi', 'a2 Good'), answer: {} })
    return room.texts
  }
  room.talkList = [...rowsOf('u1 Hi'), { ...rowsOf('a2 Good evening')[0]!, chatFinish: false }]
  session.view.isStreamActive = true
  // The stored `Good` must not shorten the longer reply that is still streaming; the ellipsis
  // shows it as unfinished.
  expect(load()).toEqual(['> Hi', 'Good evening…'])
  session.view.isStreamActive = false
  // With the stream over, the stored `Good` replaces the longer text, while `u3` stays because it
  // came after the request.
  expect(load(rowsOf('u3 And?'))).toEqual(['> Hi', 'Good', '> And?'])
  // The turn ended before its reply had come to its end here.
  room.talkList = rowsOf('u1 Hi')
  // An unfinished row alone doesn't count as live: no stream is active, so the stored reply takes
  // its place.
  expect(load([{ ...rowsOf('a2 Go')[0]!, chatFinish: false }])).toEqual(['> Hi', 'Good'])
})

test('older messages leave what is known of the newest turn', () => {
  const room = new TestRoom()
  const session = new ChatSession(room)
  const load = (page: number, operationId: string) => {
    const operations = [{ operationId, state: 'interrupted', conversationId: 'c1' }]
    const answer = { schemaVersion: 'outcome_v1', operations }
    session.applyHistoryPage({ asked: session.askForHistory(), page, rows: [], answer })
  }
  load(1, 'newest')
  // Page 2 brings an operation of its own, which must not displace the one known from page 1.
  load(2, 'older')
  expect(session.view.knownOperations.map((one) => one.operationId)).toEqual(['newest'])
})

test('the stored greeting takes the place of the one that was made here', () => {
  const room = new TestRoom()
  const session = new ChatSession(room)
  // The greeting made here has the number 0 as its id. It must still match the stored `a0`, or the
  // greeting would appear twice.
  room.talkList = [{ ...rowsOf('a Welcome')[0]!, id: 0 }, ...rowsOf('u1', 'a2')]
  session.isBehind = true
  const asked = session.askForHistory()
  session.applyHistoryPage({ asked, page: 1, rows: rowsOf('a0', 'u1', 'a2'), answer: {} })
  expect(idsOf(room.talkList)).toBe('a0 u1 a2')
})

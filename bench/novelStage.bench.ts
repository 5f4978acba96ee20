/*
 * Reads one prepared turn of a visual novel to its end and reports the longest task on the way.
 * The session and its history are answered from here, so every round shows the same lines, while
 * the pictures and the page come from the service. Tracing starts after the page has settled and
 * goes on while the credits roll.
 */
import type { Browser } from 'playwright'
import type { HistoryRow, Line } from '@/novels/records'
import type { Report } from './report'
import { median, openSlowPhone, signIn, startApp, tasksOf } from './slowPhone'

const rounds = 3
const readingTime = 1200

const spoken = (characterId: string): Line => ({
  characterId,
  text: 'Everybody on the stage has something to say tonight.',
})

/** Four people, another place, and credits that roll. */
const turn: HistoryRow = {
  role: 'assistant',
  turnNumber: 1,
  aiDialogues: [
    { ...spoken('hina'), locationId: 'kazehama-shore' },
    ...['ogata', 'ren', 'mio', 'hina'].map(spoken),
    { ...spoken('mio'), locationId: 'kazehama-platform' },
  ],
  isEnding: true,
  endingText: 'And so the last train left without them. '.repeat(12),
}

/** The longest task while a visual novel is read to its ending, on a slow phone held sideways. */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const found = []
  for (let round = 0; round < rounds; round++) found.push(await read(browser, service.url))
  report('novel-longest-task', median(found), 'ms')
  await browser.close()
  await service.close()
}

async function read(browser: Browser, url: string) {
  const { page } = await openSlowPhone(browser, { width: 844, height: 390 })
  await page.addInitScript(signIn)
  // The address of the picture depends on the running service, so it joins the turn here and not
  // in the constant above.
  const endingImage = `${url}/pictures/illustrations/summer-platform/empty-train.svg`
  const session = { sessionId: 'bench', currentTurn: 1 }
  const answers = {
    'session/active': {
      session,
      gameState: { timeOfDay: 'night' },
      playerProfile: { name: 'Sora' },
    },
    'chat/history': { chatHistory: [{ ...turn, endingImage }], hasMore: false },
  }
  for (const [path, data] of Object.entries(answers))
    await page.route(`**/galgame/ai/${path}*`, (route) => route.fulfill({ json: { data } }))
  // An aborted request carries no status, so nothing the service would say about the account
  // reaches the page.
  await page.route('**/ai/character/userInfo*', (route) => route.abort())
  await page.goto(`${url}/pages/galgame/player?projectId=summer-platform`)
  const player = page.locator('.player')
  await player.waitFor()
  // The start of a page is measured elsewhere.
  await page.waitForTimeout(4000)
  // The point is the middle of the 844 pixels of width, close to the upper edge.
  const tap = () => page.mouse.click(422, 20)
  const tasks = await tasksOf(browser, page, async () => {
    // Six rounds match the dialogues of the turn: one, then four, then one. Whoever changes the
    // turn must change this number too, or the wait for the credits may run out.
    for (let lines = 0; lines < 6; lines++) {
      await tap()
      await page.waitForTimeout(200)
      await tap()
      await page.waitForTimeout(readingTime)
    }
    await page.getByText('Tap to skip').waitFor()
    await page.waitForTimeout(4000)
  })
  await page.context().close()
  // The tool's own tasks count as 0 and aren't dropped, so a trace with no others gives 0 and not
  // minus infinity.
  return Math.round(Math.max(...tasks.map(({ isTool, time }) => (isTool ? 0 : time))))
}

/*
 * Measures the work that a long list causes in a page that is already at rest. The request for the
 * list is caught and held while the page settles; then the watch on tasks begins, and only after
 * that is the answer released. Two pages are measured this way, each time on a new phone, and the
 * medians are reported.
 */
import type { Browser, Route } from 'playwright'
import { richTextReply } from './replyText'
import type { Report } from './report'
import {
  median,
  openSlowPhone,
  pretendSignedIn,
  readLongestTask,
  startApp,
  watchTasks,
} from './slowPhone'

const rounds = 3
const rows = 100
const replyLength = 4_096

/** Pages that get a long list at once: the longest task from its arrival until all of it is drawn. */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const restore = `${service.url}/pages/chat/historySelect?conversationId=c1&roleId=bai-fox`
  const picker = `${service.url}/pages/chat/modelSelect?roleId=bai-fox`
  const found = { restore: [] as number[], picker: [] as number[] }
  for (let round = 0; round < rounds; round++) {
    found.restore.push(await longestTask(browser, restore, '**/historyMessageList*', messages()))
    found.picker.push(await longestTask(browser, picker, '**/modelListV2*', models()))
  }
  report('restore-longest-task', median(found.restore), 'ms')
  report('models-longest-task', median(found.picker), 'ms')
  await browser.close()
  await service.close()
}

function messages() {
  const chatMessage = richTextReply(replyLength)
  const chats = Array.from({ length: rows }, (_, index) => ({
    chatId: `m${index}`,
    chatRole: index % 2 ? 'USER' : 'AI',
    chatMessage,
  }))
  // The list has to be complete in one answer, since a request for a further page would be caught
  // too and left waiting.
  return { chats, hasNextPage: false }
}

function models() {
  // A hundred families with two variants each put 200 choices into one group.
  const families = Array.from({ length: rows }, (_, index) => ({
    family: `Family ${index}`,
    usageRank: index + 1,
    usageShare: 1,
    variants: [1, 2].map((lane) => ({
      value: `m${index}-${lane}`,
      channelLabel: `Lane ${lane}`,
      costScore: lane,
      status: { status: 'green', performance: { firstTokenLatencyMs: { current: 900 } } },
    })),
  }))
  return [{ group: 'All of them', families }]
}

/** Milliseconds. The list comes when the page itself stands, whose start others measure. */
async function longestTask(browser: Browser, url: string, list: string, json: object) {
  const { page } = await openSlowPhone(browser)
  await pretendSignedIn(page)
  let answer = (_: Route) => {}
  // The promise takes over answer at once, before the route is registered, so even an early
  // request is caught. Only the first one is kept.
  const asked = new Promise<Route>((resolve) => (answer = resolve))
  await page.route(list, (route) => answer(route))
  await page.goto(url)
  const route = await asked
  await page.waitForTimeout(3000)
  // The watch has to start before the answer goes out, or the first tasks of the drawing would be
  // missed. What happens after the six seconds below doesn't count.
  await page.evaluate(watchTasks)
  await route.fulfill({ json })
  await page.waitForTimeout(6000)
  const longest = await page.evaluate(readLongestTask)
  await page.context().close()
  return Math.round(longest)
}

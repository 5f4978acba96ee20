/*
 * Checks that a long chat keeps the reader's place, retries and half-filled forms while older
 * messages load. `openLongChat` serves an invented history in pages of 15, newest first, and
 * awaits a callback before each page after the second. Through that callback a test delays an
 * answer or makes it fail.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const pageSize = 15
const form = '\n<form><input name="Name"/></form>'

/** A conversation of sixty messages or more, whose older pages come late. */
async function openLongChat(page: Page, beforeOlder: () => Promise<unknown>, pages = 4) {
  await signIn(page, 'reader@example.com')
  await page.route('**/conversation/start', (route) =>
    route.fulfill({ json: { conversationId: 'c1', historyConversation: true } }),
  )
  await page.route('**/historyMessageList*', async (route) => {
    const pageNum = Number(new URL(route.request().url()).searchParams.get('pageNum'))
    // Without any answer, all would be read anew as soon as the network is back.
    if (pageNum > 2 && (await beforeOlder()) === 'fail') return route.fulfill({ status: 500 })
    // Page 1 is the newest. With four pages it starts at message 60, and page 3 at (4 - 3 + 1) *
    // 15 = 30, reaching down to 16.
    const newest = (pages - pageNum + 1) * pageSize
    const chats = Array.from({ length: pageSize }, (_, index) => ({
      chatId: `m${newest - index}`,
      chatRole: index % 2 ? 'USER' : 'AI',
      chatMessage: `Message ${newest - index}. ${'The lantern swings. '.repeat(12)}${index ? '' : form}`,
    }))
    await route.fulfill({ json: { chats, hasNextPage: pageNum < pages } })
  })
  await page.goto('/pages/chat/chat?roleId=bai-fox')
  await expect(page.locator(`#msg-m${pages * pageSize}`)).toBeInViewport()
  // Wheel events go to what lies under the mouse, so it has to rest on the chat.
  await page.mouse.move(200, 400)
}

const topOf = (page: Page, id: string) =>
  page.locator(id).evaluate((row) => row.getBoundingClientRect().top)

test('who reads on while older messages load keeps the place', async ({ page }) => {
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => (arrive = resolve))
  await openLongChat(page, () => arrival)
  const asked = page.waitForRequest(/historyMessageList.*pageNum=3/)
  const isAsked = asked.then(() => true)
  // Scrolls up in small steps until the third page is asked for, whose answer is still held back.
  while (!(await Promise.race([isAsked, page.waitForTimeout(50)]))) {
    // What greets the user would take the wheel. It is closed by looking at something else.
    await expect(page.locator('.timeline')).toBeVisible()
    await page.mouse.wheel(0, -400)
  }
  await page.mouse.wheel(0, -300)
  await page.waitForTimeout(200)
  // Message 31 is the oldest of page 2, so page 3 is inserted right above it and would push it
  // down.
  const before = await topOf(page, '#msg-m31')
  arrive()
  await expect(page.locator('#msg-m16')).toBeAttached()
  expect(Math.abs((await topOf(page, '#msg-m31')) - before)).toBeLessThan(2)
})

test('older messages that failed to load are asked for again at the top', async ({ page }) => {
  // The first `pop` gives `fail`, the next ones undefined, so only one request fails.
  const outcomes = ['fail']
  await openLongChat(page, async () => outcomes.pop())
  await page.mouse.wheel(0, -20_000)
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await page.mouse.wheel(0, 500)
  await page.waitForTimeout(200)
  await page.mouse.wheel(0, -600)
  await expect(page.locator('#msg-m16')).toBeAttached()
})

test('what was begun in the newest reply is there after a look at the first one', async ({
  page,
}) => {
  // Twelve pages make 180 messages. The newest of each page carries a form, so message 180 has
  // one.
  await openLongChat(page, async () => {}, 12)
  const name = page.locator('#msg-m180 input')
  await name.fill('Odette')
  // One turn of the wheel isn't enough, as each older page must load before the next can be
  // reached.
  await expect(async () => {
    await page.mouse.wheel(0, -5000)
    await expect(page.locator('#msg-m1')).toBeInViewport({ timeout: 50 })
  }).toPass()
  // Hidden means more than scrolled away: the input is no longer rendered, so its text must be
  // kept elsewhere.
  await expect(name).toBeHidden()
  await expect(async () => {
    await page.mouse.wheel(0, 5000)
    await expect(name).toBeInViewport({ timeout: 50 })
  }).toPass()
  await expect(name).toHaveValue('Odette')
})

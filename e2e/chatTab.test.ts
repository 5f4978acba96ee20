/*
 * Covers the Chat tab: its rows with their actions and sorting, what coming back refreshes, paging
 * with stories mixed in, recovery from failed loads, and the sign-in offer to guests. Rows are
 * found by their text. Two tests steer the list through variables that the route handler reads at
 * each request, so changing one between steps changes the next answer.
 */
import type { Route } from '@playwright/test'
import { signIn } from './signIn'
import { comeBack, expect, test, type Page } from './velmora'

/**
 * An outer section matches as well when the heading is in one nested inside it; last() then takes
 * the innermost.
 */
const group = (page: Page, name: string) =>
  page.locator('section', { has: page.getByRole('heading', { name }) }).last()
/**
 * The text may be any part of a row: 'Chat 0' finds one row among Chat 0 to Chat 39, while 'Chat
 * 1' would also find 'Chat 10'.
 */
const row = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name })

/** Presses a button behind a row, which the keyboard reaches without swiping. */
const press = (page: Page, name: string, action: string) =>
  row(page, name).getByRole('button', { name: action }).press('Enter')

test('a user comes back to a role, pins it, lets it go and deletes it', async ({ page }) => {
  await signIn(page, 'member@example.com')
  await press(page, 'Captain Imara', 'Pin')
  await expect(group(page, 'PINNED')).toContainText('Captain Imara')
  await press(page, 'Captain Imara', 'Unpin')
  await expect(group(page, 'PINNED').filter({ hasText: 'Captain Imara' })).toHaveCount(0)
  await expect(row(page, 'Captain Imara')).toBeVisible()

  // Behind a gateway that gives up, too.
  const answerAsGateway = (route: Route) => route.fetch().then(() => route.fulfill({ status: 502 }))
  // The deletion does reach the server and only its answer turns into a 502, so the row must go
  // all the same.
  await page.route('**/deleteConversation', answerAsGateway, { times: 1 })
  await press(page, 'Captain Imara', 'Delete')
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await expect(row(page, 'Captain Imara')).toHaveCount(0)

  await row(page, 'Noor').getByRole('button', { name: /^Noor/ }).click()
  await expect(page).toHaveURL('/pages/chat/chat?roleId=noor-pastry')
  await page.goBack()

  await page.getByRole('tab', { name: 'Follows' }).click()
  await expect(row(page, 'Lantern Mei')).toContainText('UPDATED')
  await page.getByRole('button', { name: 'Recently followed' }).click()
  await page.getByRole('button', { name: 'Name (A–Z)' }).click()
  await expect(page.getByRole('listitem').first()).toContainText('Bai the Fox')
})

test('coming back shows what is new, and without a network keeps the rows and complains in one place', async ({
  page,
  context,
}) => {
  const conversations = [
    { itemType: 'conversation', conversationRoleId: 'mei', roleName: 'Mei', lastChat: 'Hello' },
  ]
  let isLost = false
  await page.route('**/conversation/unified*', (route) =>
    isLost ? route.abort() : route.fulfill({ json: { conversations } }),
  )
  await signIn(page, 'olive@example.com')
  await expect(row(page, 'Mei')).toBeVisible()
  conversations[0]!.lastChat = 'Good morning'
  await comeBack(page)
  await expect(row(page, 'Mei')).toContainText('Good morning')
  isLost = true
  await comeBack(page)
  // An error would need a moment to show; without the pause the check for none would pass too
  // early.
  await page.waitForTimeout(500)
  // Nobody has asked for anything yet.
  await expect(page.getByText("That didn't load")).toHaveCount(0)
  isLost = false
  await page.getByRole('button', { name: 'Discover', exact: true }).click()
  // Until then the tab bar is still that of the Chat tab.
  await expect(page.getByRole('heading', { name: 'Brand new' })).toBeVisible()

  // A fulfilled route answers even while offline, so the stub has to go before the network does.
  await page.unrouteAll()
  await context.setOffline(true)
  await page.getByRole('button', { name: 'Chat', exact: true }).click()
  await expect(page.getByText("That didn't load")).toHaveCount(1)
  await expect(row(page, 'Mei')).toBeVisible()
  await expect(page.locator('.toast')).toHaveCount(0)
})

test('stories stand among the chats by their time, and nothing slips in above what was seen', async ({
  page,
}) => {
  // With ten chats to a page, Chat 9 and Chat 10 stand on either side of a page break, and
  // rounding 4.5 up makes both 5 hours old.
  const now = Date.now()
  /** The last of one page and the first of the next have the same. */
  const time = (nth: number) => new Date(now - Math.ceil(nth / 2) * 3600_000).toISOString()
  const chats = Array.from({ length: 40 }, (_, nth) => ({
    itemType: 'conversation',
    conversationRoleId: `${nth}`,
    roleName: `Chat ${nth}`,
    lastChatTime: time(nth),
  }))
  // All 40 stories come in one answer, the chats in four. Story 9 is as old as Chat 10, which is
  // on the second page and belongs above it, so the story must wait for that page.
  const stories = chats.map((_, nth) => ({
    conversationId: `${nth}`,
    premiseTitle: `Story ${nth}`,
    lastActiveTime: time(nth),
  }))
  await page.route('**/conversation/unified*', (route) => {
    const end = 10 * Number(new URL(route.request().url()).searchParams.get('pageNum'))
    const conversations = chats.slice(end - 10, end)
    return route.fulfill({ json: { conversations, hasNextPage: end < chats.length } })
  })
  await page.route('**/story/conversation/list*', (route) =>
    route.fulfill({ json: { data: stories } }),
  )
  await signIn(page, 'olive@example.com')
  await expect(row(page, 'Chat 0')).toBeVisible()
  await expect(row(page, 'Story 0')).toBeVisible()
  const names = page.locator('main li b')
  const all = ['Chat', 'Story']
    .flatMap((kind) =>
      chats.map((_, nth) => ({ name: `${kind} ${nth}`, hour: Math.ceil(nth / 2) })),
    )
    .toSorted((one, other) => one.hour - other.hour)
    .map(({ name }) => name)
  let found: string[] = []
  while (found.length < all.length) {
    // Waits for the list to change from the last count, at first 0. What is there must then be the
    // exact start of the expected order, so a row that slips in above later breaks the match.
    await expect(names).not.toHaveCount(found.length)
    found = await names.allTextContents()
    expect(found).toEqual(all.slice(0, found.length))
    // A wheel does nothing while the welcome gift is open.
    await names.last().scrollIntoViewIfNeeded()
  }
})

test('a list that failed is there with the first answer', async ({ page }) => {
  let isLost = true
  await page.route('**/conversation/unified*', (route) => (isLost ? route.abort() : undefined))
  await signIn(page, 'olive@example.com')
  await expect(page.getByText("That didn't load")).toBeVisible()
  isLost = false
  const conversations = [{ itemType: 'conversation', conversationRoleId: 'mei', roleName: 'Mei' }]
  const answer = (route: Route) => route.fulfill({ json: { conversations } })
  // The newest route goes first, and only once. Later requests fall to the handler above, which
  // now leaves them unanswered, so the row has to come from this single answer.
  await page.route('**/conversation/unified*', answer, { times: 1 })
  await page.evaluate(() => window.dispatchEvent(new Event('online')))
  await expect(row(page, 'Mei')).toBeVisible()
})

test('a guest is offered to sign in, once at a time', async ({ page }) => {
  await page.goto('/pages/chat/main')
  await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).click()
  await expect(page).toHaveURL('/pages/login/verify-login')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(page.getByText("You're not signed in yet")).toBeVisible()
})

/*
 * Walks through Discover as a reader would: feeds, themes, rankings and search, then the way back,
 * loading, failures, language and signing out. The helpers pick visible role tiles and leave out
 * the novels, as opening a tile is expected to lead to an address with a role id. Routes and the
 * offline switch slow or fail requests at a chosen moment, in some tests after a first load, so
 * that kept content can be told from newly loaded content.
 */
import { fillSignIn, signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const discover = '/pages/square/main'
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
/** "For You" mixes them among the roles, anew for each guest. */
const novels = 'Summer Platform|Ninth Lighthouse|Velvet Masquerade|Clockwork Heart'
/** Those that are met in a chat, not on a page of their own. */
const roles = (page: Page) =>
  page.locator('.role-tile:visible').filter({ hasNotText: RegExp(`Home|${novels}`) })

/** Opens the first role that shows and comes back. */
async function openRole(page: Page) {
  await roles(page).first().click()
  await expect(page).toHaveURL(/roleId=./)
  await page.goBack()
  // Makes sure the role's page is left before the caller goes on.
  await expect(page).not.toHaveURL(/roleId/)
}

test('a guest finds a role by feed, rail, ranking and search', async ({
  page,
  browser,
  baseURL,
}) => {
  // The friend has a context of their own, so the first page stays a guest's while someone else
  // chats with Grandma Liu.
  const friend = await (await browser.newContext({ baseURL })).newPage()
  await signIn(friend, 'first@example.com')
  await friend.goto('/pages/chat/chat?roleId=grandma-liu')
  await friend.getByPlaceholder('Type a message...').fill('I skipped lunch.')
  await friend.getByRole('button', { name: 'Send' }).click()
  await expect(friend.locator('.item.ai-html')).toHaveCount(2)

  await page.goto('/')
  await expect(page).toHaveURL(/square\/main/)
  await expect(page.getByRole('heading', { name: "Editor's Picks" })).toBeVisible()
  await openRole(page)

  await tab(page, 'For You').last().click()
  await expect(page.getByRole('heading', { name: 'Brand new' })).toBeVisible()
  await openRole(page)

  await page.getByRole('button', { name: 'All', exact: true }).first().click()
  await expect(tab(page, 'Hot')).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('button', { name: 'Trending Now: All' }).click()
  await openRole(page)
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(page.getByRole('heading', { name: 'This Month' })).toBeVisible()

  await page.getByRole('button', { name: 'Search' }).click()
  const field = page.getByRole('searchbox')
  await field.fill('Grandma')
  await field.press('Enter')
  await page.getByRole('button', { name: /^Grandma Liu/ }).click()
  await expect(page).toHaveURL(/chat\/chat\?roleId=grandma-liu/)
})

test('a theme has as many roles as it says', async ({ page }) => {
  await page.goto(discover)
  await page.getByRole('button', { name: 'Search' }).click()
  await page.getByRole('searchbox').fill('Romance')
  await page.getByRole('searchbox').press('Enter')
  await page.getByRole('button', { name: /^#? ?Romance/ }).click()
  const counts = page.getByText(/^\d+ characters \|/)
  const total = parseInt(await counts.innerText())
  // With a total of 0 an empty list would pass the count below.
  expect(total).toBeGreaterThan(10)
  // One turn of the wheel may load just a part of the list, so scrolling and counting repeat for
  // up to 15 seconds. The short inner timeout keeps a round from using up that time.
  await expect(async () => {
    await page.mouse.wheel(0, 9999)
    await expect(page.locator('.roles li')).toHaveCount(total, { timeout: 500 })
  }).toPass({ timeout: 15_000 })
})

test('the way back closes what is open, and only then leaves the app', async ({ page }) => {
  await page.goto(discover)
  await roles(page).first().click({ button: 'right', delay: 700 })
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await tab(page, 'Ranking').click()
  await page
    .getByRole('button', { name: /: All$/ })
    .first()
    .click()
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeHidden()
  await expect(page).toHaveURL(discover)

  // A reload forgets what was open.
  await tab(page, 'Ranking').click()
  await page
    .getByRole('button', { name: /: All$/ })
    .first()
    .click()
  await page.reload()
  await expect(roles(page).first()).toBeVisible()
  await page.goBack()
  // A new tab starts at about:blank, so one step back must leave the app; an entry left over from
  // the open ranking would keep it on Discover.
  await expect(page).toHaveURL('about:blank')
})

test('nothing moves while Discover loads, and a double tap opens one page', async ({ page }) => {
  const slowly = (url: string, delay: number) =>
    page.route(url, async (route) => {
      await new Promise((later) => setTimeout(later, delay))
      await route.continue()
    })
  // Roles and pictures come at different times, so a tile that had kept no room for its picture
  // would move the others.
  await slowly('**/recommend/**', 700)
  await slowly('**/pictures/**', 300)
  await page.goto(discover)
  await expect(roles(page).first()).toBeVisible()
  // Longer than the 300 ms by which pictures are held, so they can arrive before the shifts are
  // added up.
  await page.waitForTimeout(600)
  expect(await page.evaluate(readLayoutShift)).toBeLessThan(0.02)

  const length = await page.evaluate(() => history.length)
  await roles(page).first().dblclick()
  await expect(page).toHaveURL(/roleId/)
  // A second page opened by the double tap would make it length + 2.
  expect(await page.evaluate(() => history.length)).toBe(length + 1)
})

/** Runs in the page. */
function readLayoutShift(): Promise<number> {
  return new Promise((found) => {
    let sum = 0
    // buffered also hands over shifts from before the observer existed. They arrive in a later
    // task, which is why the sum is given out after 100 ms.
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) sum += (entry as unknown as { value: number }).value
    }).observe({ type: 'layout-shift', buffered: true })
    setTimeout(() => found(sum), 100)
  })
}

test('a feed that did not load offers to try again, and what was shown stays', async ({ page }) => {
  // After calls without any answer it comes by itself, with the next file that is answered.
  const refuse = () =>
    page.route('**/api/**', (route) => route.fulfill({ status: 500, json: { error: 'Busy' } }))
  await page.goto(discover)
  await expect(roles(page).first()).toBeVisible()
  await refuse()
  await tab(page, 'Romance').click()
  await expect(page.getByRole('alert')).toContainText("That didn't load")
  await page.unroute('**/api/**')
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(roles(page).first()).toBeVisible()

  await tab(page, 'For You').last().click()
  // The feed has to be complete so far before requests are refused, or the failure would hit its
  // first load instead of the next one.
  await expect(page.locator('.shop-card-suggest').first()).toBeAttached()
  await refuse()
  const shown = await roles(page).count()
  await page
    .locator('.scroller')
    .last()
    .evaluate((scroller) => scroller.scrollTo(0, 99999))
  await expect(page.getByRole('alert')).toContainText("That didn't load")
  expect(await roles(page).count()).toBeGreaterThanOrEqual(shown)
})

test('a role opens without a network, and its greeting comes with it', async ({ page }) => {
  // The wait starts before the page does. The chat page's script must be there before the network
  // goes, or the role could not open at all.
  const room = page.waitForResponse('**/ChatPage*.js')
  await page.goto(discover)
  await (await room).finished()
  await page.waitForTimeout(500)
  await page.context().setOffline(true)
  // The first ones are those that others have chatted with, and may open on a page of their own.
  await roles(page).filter({ hasText: 'Vivienne' }).click()
  // Pages further back stay in the document but inert, so this finds the bar of the one in front.
  const bar = page.locator('.page:not([inert]) .nav-bar')
  await expect(bar).toContainText('Vivienne')
  await expect(page.getByRole('alert')).toContainText("That didn't load")
  const avatar = bar.locator('img')
  await expect(avatar).toBeHidden()
  await page.context().setOffline(false)
  // Nothing is pressed here: greeting and picture have to follow from the network alone.
  await expect(page.locator('.item.ai-html')).toBeVisible()
  await expect(page.getByRole('alert')).toHaveCount(0)
  await expect(avatar).toBeVisible()
})

test('another language brings its own themes and picks', async ({ page }) => {
  await signIn(page, 'polyglot@example.com')
  await page.goto(discover)
  await tab(page, 'Romance').click()
  await page.getByRole('button', { name: 'Profile' }).click()
  await page.getByText('Settings').click()
  await page.getByText('日本語').click()
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByRole('button', { name: '広場' }).click()
  // Romance was the open tab in English; after the change the picks are selected instead.
  await expect(tab(page, '編集部のおすすめ')).toHaveAttribute('aria-selected', 'true')
  await expect(tab(page, '恋愛')).toBeVisible()
  await expect(page.getByText('ヴィヴィアン')).toBeVisible()
})

test('a member leaves no picks to the next reader, who keeps their place at the sign-in', async ({
  page,
}) => {
  const open = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await signIn(page, 'member@example.com')
  await open('Discover')
  await tab(page, 'Mystery').click()
  await expect(roles(page).filter({ hasText: 'Silas' })).toBeVisible()
  await open('Profile')
  await open('Sign out')
  await open('Confirm')
  await open('Discover')
  // No tab is chosen anew after signing out, so a feed kept from the member would show Silas here.
  await expect(roles(page).filter({ hasText: 'Mara' })).toBeVisible()
  await expect(roles(page).filter({ hasText: 'Silas' })).toHaveCount(0)

  const scroller = page.locator('.page:not([inert]) .scroller')
  await scroller.evaluate((scroller) => scroller.scrollTo(0, 300))
  await open('Sign in')
  await fillSignIn(page, 'next@example.com')
  await expect(page).toHaveURL(/chat\/main/)
  await open('Discover')
  // The position is read once, without retries, so a late jump to the top needs time to happen
  // first.
  await page.waitForTimeout(500)
  expect(await scroller.evaluate((scroller) => scroller.scrollTop)).toBe(300)
})

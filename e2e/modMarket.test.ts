/*
 * Drives the mod market in a browser: from a chat through search and filter to getting a free mod,
 * playing with it and rating it, then a link to one distant review, then the cost of showing a
 * huge description. The first test is one long chain in which each stage needs what the earlier
 * ones left behind, so its order matters. The others open the market without signing in and swap
 * or alter the service's answers through page routes.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

/**
 * A string has to match the whole accessible name, so 'Close' cannot also hit 'Close MOD details'.
 * A RegExp sets its own bounds, since exact has no effect on one.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' })
const card = (page: Page, name: string) => page.locator('.market-card', { hasText: name }).first()

async function openMods(page: Page) {
  await button(page, 'More').click()
  await button(page, /^Gameplay Modules/).click()
}

test('from a chat to a free mod and back; who has played with it says what it is worth', async ({
  page,
}) => {
  await signIn(page, 'market@example.com')
  await page.goto('/pages/chat/chat?roleId=matteo-chef')
  await openMods(page)
  await button(page, 'Browse marketplace').click()

  // It stands on a shelf, and what narrows the market leaves it.
  await expect(card(page, 'Lantern Hours')).toBeVisible()
  await page.getByRole('searchbox').fill('dice')
  await expect(page.getByRole('heading', { name: 'Editor picks' })).toBeHidden()
  await button(page, 'Open collaboration').click()
  await expect(page.locator('.market-card')).toHaveCount(1)
  await card(page, 'Honest Dice').click()
  await expect(page.getByText('Use this MOD successfully before')).toBeAttached()
  await button(page, 'Get free').click()
  await expect(button(page, 'In my MODs')).toBeVisible()
  await button(page, 'Close MOD details').click()

  await button(page, 'View my MODs').click()
  await button(page, 'Favorites').click()
  await button(page, 'Open MOD Marketplace').click()
  await button(page, 'View my MODs').click()
  // The filter was pressed before the trip to the marketplace and has to be still pressed on
  // return.
  await expect(button(page, 'Favorites')).toHaveAttribute('aria-pressed', 'true')
  await page.goBack()

  await openMods(page)
  await page.getByRole('switch', { name: 'Enable Honest Dice' }).click()
  await button(page, 'I understand, continue installing').click()
  await expect(page.getByRole('switch', { name: 'Disable Honest Dice' })).toBeChecked()
  await button(page, 'Close').click()
  await page.getByPlaceholder('Type a message...').fill('I try the soup.')
  await button(page, 'Send').click()
  // Waits for the card of a finished reply, because the review further down is open only to
  // someone who has used the mod successfully.
  await expect(page.locator('.mod-state-card').last()).toContainText('Last roll', {
    timeout: 30_000,
  })

  await page.goto('/pages/mod/modMarket?modId=honest-dice')
  await button(page, 'Write a review').click()
  await button(page, '4 stars').last().click()
  const words = page.getByRole('textbox', { name: 'Share feedback' })
  await words.fill('The soup failed its roll.')
  // Refused, it keeps its words.
  await page.route('**/market/review', (route) => route.fulfill({ status: 500, json: {} }))
  // The route answers this attempt itself, so the service sees nothing of it and the second press
  // sends the first real review.
  await button(page, 'Publish review').click()
  await expect(page.getByText('We couldn’t publish your review.')).toBeVisible()
  await page.unroute('**/market/review')
  await expect(words).toHaveValue('The soup failed its roll.')
  await button(page, 'Publish review').click()
  await expect(page.getByText('Review published')).toBeVisible()
  await button(page, 'Most recent').click()
  await expect(page.getByText('The soup failed its roll.')).toBeVisible()
})

test('a link leads to one review, however far down it stands', async ({ page }) => {
  await page.route('**/market/reviews?*', (route) => {
    // The first request has no cursor, and Number(null) is 0, which gives review-0 to review-19
    // and a nextCursor of 20. The wanted review-45 comes in the third batch, 40 to 59, so the page
    // has to load on by itself until it gets there.
    const first = Number(new URL(route.request().url()).searchParams.get('cursor'))
    const items = Array.from({ length: 20 }, (_, index) => ({
      reviewId: `review-${first + index}`,
      rating: 5,
      body: 'It rolled a one. Ten out of ten.',
      createTime: '2026-01-01T00:00:00Z',
    }))
    return route.fulfill({ json: { code: 0, data: { items, nextCursor: String(first + 20) } } })
  })
  await page.goto('/pages/mod/modMarket?modId=honest-dice&reviewId=review-45')
  await expect(page.locator('li.wanted')).toBeInViewport()
})

for (const [language, sign] of Object.entries({ en: '（', ja: 'あ' }))
  test(`a description of countless ${sign} costs its readers little work`, async ({ page }) => {
    const description = sign.repeat(39_000)
    await page.route(/market\/(search|detail)\?/, async (route) => {
      const json = await (await route.fetch()).json()
      // A search answer holds a list in data.items and a detail answer a single mod in data.item,
      // so one handler serves both.
      for (const mod of json.data.items ?? [json.data.item])
        Object.assign(mod, { description, descriptionEn: '', descriptionJa: '' })
      await route.fulfill({ json })
    })
    const devtools = await page.context().newCDPSession(page)
    // threadTicks counts the time the thread really ran, not the time it waited, so a busy machine
    // disturbs the figure less. It is enabled before the navigation so that loading and layout are
    // counted.
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
    await page.goto(`/pages/mod/modMarket?modId=honest-dice&lang=${language}`)
    await expect(page.getByText(sign.repeat(3)).last()).toBeInViewport()
    const { metrics } = await devtools.send('Performance.getMetrics')
    // TaskDuration is in seconds. It is read only after the long text is in view, when the work of
    // laying it out has been done.
    expect(metrics.find(({ name }) => name === 'TaskDuration')!.value).toBeLessThan(4)
  })

import { signIn } from './signIn'
import { comeBack, expect, test, type Page } from './velmora'

/** The service does what it is asked, and its answer is lost. */
const cutAnswer = (page: Page, address: string) =>
  page.route(address, async (route) => {
    await route.fetch()
    await route.abort()
  })

test('what was received is told and shown, also when its answer is lost', async ({ page }) => {
  await cutAnswer(page, '**/checkin/daily')
  await cutAnswer(page, '**/checkin/claimTask')
  await cutAnswer(page, '**/winback/confirm')
  await signIn(page, 'returning@example.com')
  await page.reload()
  // A slow start has looked for gifts before the tab was there to show them.
  await page.getByRole('tab', { name: 'Chats' }).waitFor()
  await comeBack(page)
  await page.getByRole('button', { name: 'Claim now' }).click()
  await expect(page.getByText(/Reward granted: .*300/)).toBeVisible()

  // Looking at the points is a task, once the service has heard of it.
  const heard = page.waitForResponse('**/checkin/taskProgress')
  await page.goto('/pages/mine/numRecord')
  await heard
  await expect(page.getByText('+300', { exact: true })).toBeVisible()
  await page.goto('/pages/mine/checkin')
  await page.getByRole('button', { name: 'Check In & Open!' }).click()
  const won = await page.getByRole('status').locator('strong.amount').textContent()
  await page.getByRole('button', { name: /let's chat/ }).click()
  await page.getByRole('button', { name: 'Claim', exact: true }).dblclick()
  await expect(page.getByText(/Reward claimed: \+20 Bonus Credits.*3 free/)).toBeVisible()
  await expect(page.getByText('Claimed ✓')).toBeVisible()

  await page.goto('/pages/mine/numRecord')
  // The chest may hold as much as the gift.
  await expect(page.getByText(won!, { exact: true }).first()).toBeVisible()
  await expect(page.getByText('+20', { exact: true })).toBeVisible()
})

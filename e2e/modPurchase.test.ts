/*
 * Checks paid mods at two awkward moments: when a chat message is held up by a mod that ran out,
 * and when the answer to a purchase is lost. In the first, the typed text has to survive the way
 * to the market and back. In the second, a reload has to settle the purchase, and the next order
 * shows what the balance allows.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const confirm = (page: Page) => button(page, 'Confirm and spend points')
const compass = (page: Page) => page.getByRole('article').filter({ hasText: 'Borrowed Compass' })

async function say(page: Page, text: string) {
  await page.getByPlaceholder('Type a message...').fill(text)
  await button(page, 'Send').click()
}

test('a mod that ran out in a chat is renewed, and the message goes out with it', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/chat/chat?roleId=mei-lantern')
  await say(page, 'Which way now?')
  await button(page, 'Renew').click()
  await compass(page).getByRole('button', { name: 'Renew' }).click()
  await expect(page.getByRole('dialog')).toContainText('Estimated balance after')
  await confirm(page).click()
  await expect(page.getByText('Added to My MODs')).toBeVisible()
  await expect(compass(page)).toContainText('Available')
  await page.goBack()
  // The message was held back, not sent, so it is still in the box and goes out with the next
  // press.
  await expect(page.getByPlaceholder('Type a message...')).toHaveValue('Which way now?')
  await button(page, 'Send').click()
  await expect(page.locator('.mod-state-card').filter({ hasText: 'Heading' })).toBeVisible({
    timeout: 30_000,
  })
})

test('a purchase whose answer is lost is settled after a reload, and paid for once', async ({
  page,
}) => {
  await signIn(page, 'buyer@example.com')
  await page.goto('/pages/mod/modMarket?modId=newspaper')
  await button(page, 'Get MOD').click()
  // fetch lets the purchase reach the service and abort then drops the answer, so the page sees a
  // failure for an order that was received.
  await page.route('**/market/purchase*', async (route) => {
    await route.fetch()
    await route.abort()
  })
  // The status query is cut as well, or the page could learn the outcome before the reload.
  await page.route('**/market/purchase/status*', (route) => route.abort())
  await confirm(page).click()
  await expect(page.getByText('We’re checking the purchase status')).toBeVisible()
  // Both routes have to go before the reload, which needs a real status to settle the purchase.
  await page.unrouteAll()
  await page.reload()
  await expect(page.getByText('Added to My MODs: Extra! Extra! · Week')).toBeVisible()
  await expect(page.getByRole('dialog', { name: 'Extra! Extra!' })).toBeVisible()
  await expect(button(page, 'In my MODs')).toBeVisible()

  await page.goto('/pages/mod/modMarket?modId=borrowed-compass')
  await page.getByRole('button', { name: 'Month 320 points' }).click()
  await button(page, 'Get MOD').click()
  // With exact, a longer text that merely contains these words does not count.
  await expect(page.getByText('176 points', { exact: true })).toBeVisible()
  await confirm(page).click()
  await expect(page.getByText('Not enough points. Top up and you can continue.')).toBeVisible()
})

import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const shown = (page: Page) => page.locator('.page:not([inert])')

async function invitesOf(page: Page): Promise<number> {
  await page.goto('/pages/campaign/referral-campaign')
  const invites = shown(page).locator('dl div', { hasText: 'Total Invites' }).locator('dd')
  await expect(shown(page)).toContainText('until monthly settlement')
  return Number(await invites.textContent())
}

test('a shared chat brings a friend, who talks at once and counts after signing up', async ({
  page,
  browser,
}) => {
  await signIn(page, 'sharer@example.com')
  const before = await invitesOf(page)
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.goto('/pages/chat/roleDetail?roleId=odo-riddles')
  await shown(page).getByRole('button', { name: 'Share', exact: true }).click()
  await expect(page.getByRole('dialog')).toContainText('Odo')
  await page.getByRole('button', { name: 'Copy Link' }).click()
  await expect(page.getByText('Copied')).toBeVisible()
  const copied = await page.evaluate(() => navigator.clipboard.readText())
  const link = new URL(copied.split('\n').at(-1)!)

  const friend = await (await browser.newContext({ baseURL: link.origin })).newPage()
  await friend.goto(`/pages/share/share-chat${link.search}`)
  const field = shown(friend).getByRole('textbox')
  await field.fill('Deal me in')
  await field.press('Enter')
  await expect(shown(friend).locator('.row')).toHaveCount(3)
  await friend.reload()
  await field.fill('A comb')
  await field.press('Enter')
  await expect(shown(friend)).toContainText('Game Over')
  await expect(shown(friend)).toContainText('1/3')
  await expect(shown(friend).locator('.row')).toHaveCount(5)

  await friend.reload()
  await expect(shown(friend)).toContainText('Right. A comb.')
  await friend.context().setOffline(true)
  await field.fill('A hole')
  await field.press('Enter')
  await friend.context().setOffline(false)
  await expect(shown(friend)).toContainText('2/3')
  await expect(shown(friend).getByText('Deal me in')).toHaveCount(1)

  await signIn(friend, 'friend@example.com')
  expect(await invitesOf(page)).toBe(before + 1)
})

test('a shared chat goes on where its reader and the role have left off', async ({ page }) => {
  await signIn(page, 'regular@example.com')
  await page.goto('/pages/chat/chat?roleId=odo-riddles')
  const field = shown(page).getByRole('textbox')
  await field.fill('Deal me in')
  await field.press('Enter')
  await expect(shown(page)).toContainText('never bites?')
  await page.goto('/pages/share/share-chat?roleId=odo-riddles')
  const rows = shown(page).locator('.row')
  await expect(rows).toHaveCount(3)
  await expect(rows.nth(1)).toHaveText('Deal me in')
  await field.fill('A comb')
  await field.press('Enter')
  await expect(rows).toHaveCount(5)
  await expect(rows.nth(3)).toHaveText('A comb')
})

import { expect, test } from './velmora'

test('a guest comes to Discover', async ({ page }) => {
  await page.goto('/')
  await expect(page).toHaveURL('/pages/square/main')
  await expect(page.getByRole('heading', { name: 'Discover' })).toBeVisible()
})

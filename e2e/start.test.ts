import { expect, test } from './velmora'

test('the app opens', async ({ page }) => {
  await page.goto('/')
  await expect(page.getByText('Velmora')).toBeVisible()
})

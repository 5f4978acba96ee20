import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/** Milliseconds between the taps of somebody impatient. */
const gaps = [150, 300, 500, 450, 200]

/** Taps again and again where the answer appears, then once more after a rest. */
async function tapImpatiently(page: Page, answer: ReturnType<typeof button>, paid: string) {
  const calls: string[] = []
  page.on('request', (request) => request.url().includes(paid) && calls.push(request.url()))
  await answer.waitFor()
  for (const gap of gaps) {
    const { x, y, width, height } = (await answer.boundingBox())!
    await page.mouse.click(x + width / 2, y + height / 2)
    await page.waitForTimeout(gap)
  }
  await expect(answer).toBeVisible()
  expect(calls).toEqual([])
  await page.waitForTimeout(1000)
  const { x, y, width, height } = (await answer.boundingBox())!
  await page.mouse.click(x + width / 2, y + height / 2)
  await expect(answer).toBeHidden()
}

test('fast taps delete and spend nothing, a tap after a rest does', async ({ page }) => {
  await signIn(page, 'hasty@example.com')

  await page.goto('/pages/mod/modMarket?modId=newspaper')
  await button(page, 'Get MOD').click()
  await tapImpatiently(page, button(page, 'Confirm and spend points'), '/market/purchase')
  await expect(page.getByText('Added to My MODs').first()).toBeVisible()

  await page.goto('/pages/chat/chat?roleId=bai-fox')
  await page.locator('.item.ai-html .content').click({ delay: 800 })
  await button(page, /^Image$/).click()
  await tapImpatiently(page, button(page, /Generate/), '/zimage/task/create')
  await expect(page.getByText('AI Drawing')).toBeVisible()

  await page.goto('/pages/mine/userinfo')
  await button(page, 'Delete Account').click()
  await tapImpatiently(page, button(page, 'Continue'), 'deleteAccount')
  const remove = page.getByRole('dialog').getByRole('button', { name: 'Delete' })
  await tapImpatiently(page, remove, 'deleteAccount')
  await expect(page.getByText('Account deleted')).toBeVisible()
})

/*
 * Orders pictures from within a chat and follows them through reloads and a failed order, then
 * checks that a card gets its picture in a room under the Traditional Chinese address. The first
 * test collects the keys of its orders, so a repeated request and a second order can be told
 * apart.
 */
import { signIn } from './signIn'
import { expect, test } from './velmora'

test('a picture that is being made survives a reload, is ordered once, and stays when the next one fails', async ({
  page,
}) => {
  // An order whose answer didn't come is sent again, with the same key.
  const orders = new Set<string>()
  page.on('request', (request) => {
    if (request.url().includes('/zimage/task/create'))
      orders.add(request.postDataJSON().idempotencyKey)
  })
  await signIn(page, 'pictures@example.com')
  await page.goto('/pages/chat/chat?roleId=bai-fox')
  const order = async () => {
    // Holding the message for 800 ms opens its menu. The locator must match a single message, so
    // this works while the room has just its opening one.
    await page.locator('.item.ai-html .content').click({ delay: 800 })
    await page.getByRole('dialog').getByRole('button', { name: 'Image', exact: true }).click()
    await page.getByRole('radio', { name: 'Square' }).click()
    await page.getByRole('button', { name: /Generate/ }).click()
  }
  // The handler never answers, so the first question about the task hangs and the picture is still
  // unfinished at the reload.
  await page.route('**/zimage/task/detail*', () => {}, { times: 1 })
  await order()
  await expect(page.getByText('AI Drawing')).toBeVisible()
  await page.reload()
  const picture = page.getByRole('img', { name: 'Image' })
  await expect(picture).toBeVisible({ timeout: 15_000 })
  // A message moves up when its picture has loaded, away from whoever holds it down.
  await page.reload({ waitUntil: 'networkidle' })
  await expect(picture).toHaveCount(1)
  // One key in the set means one order, however often it was sent.
  expect([...orders]).toEqual([expect.any(String)])

  // From here on every order fails; the earlier picture has to remain beside the offer to retry.
  await page.route('**/zimage/task/create', (route) => route.fulfill({ status: 503 }))
  await order()
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible()
  await expect(picture).toBeVisible()
})

test('the picture of a card is drawn for readers of Traditional Chinese, too', async ({ page }) => {
  await signIn(page, 'hant@example.com')
  await page.goto('/zh-Hant/pages/chat/chat?roleId=dungeon-master')
  const field = page.getByPlaceholder(/訊息/)
  await expect(field).toBeVisible()
  for (const words of ['你好', '安']) {
    await field.fill(words)
    await page.getByRole('button', { name: '傳送' }).click()
    await expect(page.locator('.item.ai-html').last()).toContainText('STATE')
  }
  await expect(page.locator('.vx-vn-cg-image')).toBeVisible()
})

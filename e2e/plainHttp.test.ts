import { findChromium } from '../scripts/chromium.mjs'
import { signIn } from './signIn'
import { expect, test } from './velmora'

// A phone in the same network opens the app by http, where browsers offer no clipboard.
test.use({
  launchOptions: {
    executablePath: findChromium(),
    args: ['--host-resolver-rules=MAP velmora.test 127.0.0.1'],
  },
  baseURL: async ({ serviceUrl }, use) => use(serviceUrl.replace('127.0.0.1', 'velmora.test')),
})

test('links and messages are copied without https, too', async ({ page }) => {
  await signIn(page, 'phone@example.com')
  expect(await page.evaluate(() => isSecureContext)).toBe(false)
  await page.goto('/pages/chat/roleDetail?roleId=bai-fox')
  await page.getByRole('button', { name: 'Share' }).click()
  await page.getByRole('dialog').getByRole('button', { name: /Copy/ }).click()
  await expect(page.getByText('Copied', { exact: true })).toBeVisible()

  await page.goto('/pages/chat/chat?roleId=bai-fox')
  const field = page.getByPlaceholder('Type a message...')
  await field.press('ControlOrMeta+V')
  await expect(field).toHaveValue(/velmora\.test.*bai-fox/s)

  // Emptied first, or the link pasted before would satisfy the last check.
  await field.fill('')
  const greeting = page.locator('.item.ai-html .content')
  // Held for 800 milliseconds to count as a long press.
  await greeting.click({ delay: 800 })
  await page.getByRole('dialog').getByRole('button', { name: 'Copy', exact: true }).click()
  await expect(page.getByText('Copied to clipboard')).toBeVisible()
  await field.press('ControlOrMeta+V')
  await expect(field).toHaveValue(/\w{3}/)
})

import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const openProfile = (page: Page) =>
  page.getByRole('button', { name: 'Profile', exact: true }).click()

test('a newcomer gets a face and a name, and leaves nothing behind when the account goes', async ({
  page,
}) => {
  await signIn(page, 'newcomer@example.com')
  const userInfo = page.waitForRequest(/userInfo/)
  await openProfile(page)
  const headers = (await userInfo).headers()
  await page.getByRole('button', { name: 'Edit profile' }).click()

  await page.getByRole('button', { name: 'Tap to change' }).click()
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Select' }).click()
  await (await chooser).setFiles('docs/velmora.png')
  await page.getByRole('button', { name: 'Rotate' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()

  await page.getByLabel('Name').fill('Wren')
  await page.getByRole('textbox', { name: 'Author Bio' }).fill('Writes by the harbour.')
  await page.route('**/changeUserInfo', (route) => route.fulfill({ status: 500, json: {} }), {
    times: 1,
  })
  const uploads: string[] = []
  page.on('request', (request) => {
    if (request.url().includes('putFile')) uploads.push(request.url())
  })
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByRole('button', { name: 'OK' }).click()
  await page.getByRole('button', { name: 'Save' }).click()

  await expect(page.getByRole('heading', { name: 'Wren' })).toBeVisible()
  expect(uploads).toHaveLength(1)
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Wren' })).toBeVisible()
  await expect(page.getByText('Writes by the harbour.')).toBeVisible()
  await expect(page.locator('.avatar img')).toHaveAttribute('src', /uploads/)

  await page.getByRole('button', { name: 'Edit profile' }).click()
  await page.getByRole('button', { name: 'Delete Account' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByText('Account deleted')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(page).toHaveURL(/verify-login/)
  await expect(page.getByLabel('Email')).toBeVisible()
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))
  expect(kept).not.toMatch(/Wren|newcomer@/)
  expect(kept).not.toContain(headers.accountid)
  const answer = await page.request.get('/api/ai/character/userInfo', {
    headers: {
      accountId: headers.accountid!,
      accountToken: headers.accounttoken!,
      key: headers.key!,
      token: headers.token!,
    },
  })
  expect(answer.status()).toBe(401)
})

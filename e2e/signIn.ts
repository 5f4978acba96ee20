import { expect, type Page } from './velmora'

export async function signIn(page: Page, email: string) {
  await askToSignIn(page, email)
  await expect(page).toHaveURL(/pages\/chat\/main/)
  // The first page that shows takes the welcome gift, and it would stand in the way of the next one.
  const gift = () => page.evaluate(() => localStorage.getItem('trialPopupInfo'))
  await expect.poll(gift).toBeNull()
  // Before the service has told who this is, the next page would take an administrator for anybody.
  await expect.poll(() => page.evaluate(() => localStorage.app_data)).toContain('"isAdmin"')
}

export async function askToSignIn(page: Page, email: string) {
  await page.goto('/pages/login/verify-login')
  await fillSignIn(page, email)
}

/** On the sign-in page. */
export async function fillSignIn(page: Page, email: string) {
  await page.getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Get Code' }).click()
  await expect(page.getByText('Code sent')).toBeVisible()
  const outbox = `/dev/outbox?email=${email}`
  const [newest] = await page.evaluate(async (url) => (await fetch(url)).json(), outbox)
  await page.getByLabel('Code', { exact: true }).fill(newest.code)
  await page.getByRole('button', { name: 'Sign in', exact: true }).click()
  await page.getByRole('button', { name: 'Agree & Continue' }).click()
}

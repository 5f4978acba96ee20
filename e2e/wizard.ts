import { signIn } from './signIn'
import type { Page } from './velmora'

export const shown = (page: Page) => page.locator('.page:not([inert])')
export const works = (page: Page) => shown(page).locator('.role-card-row')
export const field = (page: Page, name: string) =>
  shown(page).getByRole('textbox', { name, exact: true })

export const written = {
  draftId: 'journey',
  roleName: 'Odette',
  roleWelcome: 'You found me.',
  roleDesc: 'Keeps a lighthouse without a sea.',
  roleDetailDesc: 'Ships come anyway.',
  roleVisibility: 'public',
}

/** A later step, as if the author had come the whole way. */
export async function openStep(page: Page, path: string, email: string) {
  await signIn(page, email)
  await page.evaluate((role) => localStorage.setItem('roleData', JSON.stringify(role)), written)
  await page.goto(`/pages/create/${path}`)
}

/** The button stands where "Next" was: a tap at once would count as the second of a double tap. */
export async function confirm(page: Page) {
  await page.waitForTimeout(400)
  await shown(page).getByRole('button', { name: 'Confirm' }).click()
}

import { signIn } from './signIn'
import { expect, type Page } from './velmora'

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
export async function openStep(page: Page, path: string, email: string, more = {}) {
  await signIn(page, email)
  const role = { ...written, ...more }
  await page.evaluate((role) => localStorage.setItem('roleData', JSON.stringify(role)), role)
  await page.goto(`/pages/create/${path}`)
}

/** The button stands where "Next" was: a tap at once would count as the second of a double tap. */
export async function confirm(page: Page) {
  await page.waitForTimeout(400)
  await shown(page).getByRole('button', { name: 'Confirm' }).click()
}

/** Their sheet comes some time after the form, and has the focus until the service has answered. */
export async function acceptRules(page: Page) {
  await page.getByRole('button', { name: 'I have read and understand' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
}

/** Leaves the Create tab for an assistant, who has a card made of the talk. */
export async function orderCard(page: Page, email: string) {
  await signIn(page, email)
  await page.goto('/pages/create/main')
  await shown(page).getByRole('button', { name: 'Try AI Assistant' }).click()
  await page.getByRole('button', { name: 'StoryCard Co-Creator' }).click()
  const talk = [
    ['Odette, who counts gulls.', '45/100'],
    ['On a lighthouse.', '70/100'],
    ['Somebody to stay.', 'Generate 120 credits'],
  ] as const
  for (const [answer, progress] of talk) {
    await page.getByPlaceholder('Type a message...').fill(answer)
    await page.getByRole('button', { name: 'Send' }).click()
    await expect(page.getByRole('button', { name: progress })).toBeVisible()
  }
  await page.getByRole('button', { name: 'Generate 120 credits' }).click()
  await expect(page).toHaveURL(/create\/main/)
}

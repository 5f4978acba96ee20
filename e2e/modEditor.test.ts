import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const part = (page: Page, name: string) =>
  page.getByRole('navigation', { name: 'Create Gameplay Module' }).getByRole('button', { name })
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const nameOf = (page: Page) => page.getByRole('textbox', { name: 'Name', exact: true })

async function startMod(page: Page, name: string) {
  await nameOf(page).fill(name)
  await part(page, 'Gameplay rules').click()
  await page.getByLabel('Core gameplay rules').fill('The tide follows the mood of the talk.')
  await part(page, 'Marketplace content').click()
  await button(page, 'Gameplay Add checks, resources, or interactive rules.').click()
}

test('from a template to a mod that is played, with its card as it was drawn', async ({ page }) => {
  await signIn(page, 'author@example.com')
  await page.goto('/pages/create/modEdit')
  await page.getByRole('button', { name: /Lantern Hours/ }).click()
  const name = nameOf(page)
  await expect(name).toHaveValue('Lantern Hours')
  await name.fill('Tea at Night')
  await part(page, 'Status card').click()
  await page.getByLabel('Card title').fill('The kettle')
  await button(page, 'Parchment').click()
  const drawn = page.locator('.mod-state-card').first()
  await expect(drawn).toContainText('The kettle')
  await expect(drawn).toHaveClass(/mod-theme-parchment/)
  await button(page, 'Submit for review').click()
  await button(page, 'Confirm').click()
  await expect(page.getByText('Submitted for review')).toBeVisible()
  await expect(page.getByText('Template applied')).toBeVisible()

  await page.goto('/pages/chat/chat?roleId=matteo-chef')
  await button(page, 'More').click()
  await page.getByRole('button', { name: 'Gameplay Modules' }).click()
  await page.getByRole('switch', { name: 'Enable Tea at Night' }).click()
  await button(page, 'I understand, continue installing').click()
  await expect(page.getByRole('switch', { name: 'Disable Tea at Night' })).toBeChecked()
  await button(page, 'Close').click()
  await page.getByPlaceholder('Type a message...').fill('Good evening')
  await button(page, 'Send').click()
  const card = page.locator('.mod-state-card').last()
  await expect(card).toContainText('The kettle', { timeout: 30_000 })
  await expect(card).toHaveClass(/mod-theme-parchment/)
})

test('a save without an answer is not done twice, and nothing typed is lost', async ({ page }) => {
  await signIn(page, 'author2@example.com')
  await page.goto('/pages/create/modEdit')
  await startMod(page, 'Tide')
  const saves: string[] = []
  await page.route('**/mod/author/save', async (route) => {
    saves.push(route.request().headers()['x-mod-attempt-key'] ?? '')
    const answer = await route.fetch()
    return saves.length === 1 ? route.abort() : route.fulfill({ response: answer })
  })
  await button(page, 'Save draft').click()
  await expect(page.locator('.action-bar').getByText('Action failed')).toBeVisible()
  await part(page, 'Basic information').click()
  await nameOf(page).fill('Spring tide')
  await button(page, 'Save draft').click()
  await expect(page.getByText('Candidate 1.0.1 saved')).toBeVisible()
  expect(saves[1]).toBe(saves[0])
  expect(saves[2]).not.toBe(saves[0])

  await nameOf(page).fill('Neap tide')
  await button(page, 'Back').click()
  await button(page, 'Keep editing').click()
  await expect(nameOf(page)).toHaveValue('Neap tide')
  // Another tab has saved meanwhile.
  await page.route('**/mod/author/save', (route) =>
    route.fulfill({ status: 409, json: { errorCode: 'mod_author_save_version_conflict' } }),
  )
  await button(page, 'Save draft').click()
  await expect(page.locator('.action-bar').getByText('A newer MOD version exists')).toBeVisible()
  await expect(nameOf(page)).toHaveValue('Neap tide')
})

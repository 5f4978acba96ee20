import { signIn } from './signIn'
import { expect, test } from './velmora'

test('a player proposes a rule, its author settles a contradiction, and the player gets the new version', async ({
  page,
  browser,
  baseURL,
}) => {
  await signIn(page, 'rider@example.com')
  await page.goto('/pages/mod/modMarket?modId=stopping-train')
  await page.getByRole('button', { name: 'Get free' }).click()
  await expect(page.getByRole('button', { name: 'Get free' })).toBeHidden()
  await page.getByRole('button', { name: 'Propose improvement' }).click()
  const rules = page.getByLabel('Main rules')
  await expect(rules).toHaveValue(/Name the station,/)
  await rules.fill((await rules.inputValue()).replace('the hour', 'the hour, twice'))
  await page.getByRole('button', { name: 'Submit improvement' }).click()
  await expect(page.getByText('Improvement submitted')).toBeVisible()

  await page.goto('/pages/chat/chat?roleId=matteo-chef')
  await page.getByRole('button', { name: 'More', exact: true }).click()
  await page.getByRole('button', { name: 'Gameplay Modules' }).click()
  await page.getByRole('switch', { name: 'Enable Stopping Train' }).click()
  await page.getByRole('button', { name: 'I understand, continue installing' }).click()
  await expect(page.getByRole('switch', { name: 'Disable Stopping Train' })).toBeChecked()

  const author = await browser.newPage({ baseURL })
  await signIn(author, 'member@example.com')
  await author.goto('/pages/mod/contributionReview?modId=stopping-train')
  const dispute = author.locator('article', { hasText: 'A station is a smell' })
  await dispute.getByRole('button', { name: 'Review proposal' }).click()
  const apply = author.getByRole('button', { name: 'Apply', exact: true })
  await expect(apply).toBeDisabled()
  await author.getByRole('button', { name: 'Edit manually' }).click()
  const text = author.getByRole('textbox', { name: 'Edit manually' })
  await text.fill('Name the station and its smell.')
  await author.route('**/contribution/apply', (route) => route.abort(), { times: 1 })
  await apply.click()
  await expect(author.getByText('Action failed. Try again later.')).toBeVisible()
  await author.reload()
  await dispute.getByRole('button', { name: 'Review proposal' }).click()
  await expect(text).toHaveValue('Name the station and its smell.')
  // The answer is lost on its way: whether the change arrived is asked for.
  await author.route('**/contribution/apply', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await apply.click()
  await expect(author.getByText('Applied.')).toBeVisible()

  await page.goto('/pages/chat/modSetting?roleId=matteo-chef')
  await expect(page.getByText('Update available')).toBeVisible()
})

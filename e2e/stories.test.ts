import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const composer = (page: Page) => page.getByPlaceholder('Type what you want')

async function say(page: Page, text: string) {
  await composer(page).fill(text)
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(page.getByText(text, { exact: true })).toBeVisible()
}

const answered = (page: Page) =>
  expect(page.getByText('Next Actions')).toBeVisible({ timeout: 60_000 })

test('a reader finds a story, plays it to its goal, and loses nothing to a reload', async ({
  page,
}) => {
  test.setTimeout(120_000)
  await signIn(page, 'reader@example.com')
  await page.goto('/pages/square/main')
  await page.getByRole('tab', { name: 'Ranking' }).click()
  await page.getByRole('tab', { name: 'Stories' }).click()
  await page.getByRole('button', { name: /The Tide Museum/ }).click()
  await expect(page.getByText('Twice a day the sea takes the ground floor.')).toBeVisible()
  await page.getByRole('button', { name: 'Start Reading' }).click()
  await expect(page.getByText('There’s a name on the lid.')).toBeVisible()

  await say(page, 'I read the name aloud.')
  await page.reload()
  await expect(page.getByText('I read the name aloud.', { exact: true })).toBeVisible({
    timeout: 60_000,
  })
  await answered(page)
  await page.getByRole('button', { name: /Who else knows/ }).click()
  await expect(page.getByText('Next Actions')).toBeHidden()
  await answered(page)
  await say(page, 'I open the box.')
  await page.getByRole('button', { name: 'Continue Story' }).click({ timeout: 60_000 })

  await page.getByRole('button', { name: 'Character Panel' }).click()
  await expect(page.getByText(/This session \+[1-9]/)).toBeVisible()
})

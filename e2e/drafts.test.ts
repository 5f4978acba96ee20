/*
 * Checks that an unsaved world book survives a second tab, a session that ends and a change of
 * account. Both tabs belong to one browser context and so share storage and sign-in, and the
 * pauses of a second leave time for a draft to be stored.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const newBook = '/pages/create/worldbook'
const name = (page: Page) => page.getByPlaceholder('Enter world book name')
const question = (page: Page) => page.getByText('We found a saved draft. Restore it?')

async function restore(page: Page) {
  await expect(question(page)).toBeVisible()
  await page.getByRole('dialog').getByRole('button', { name: 'Restore' }).click()
  await expect(question(page)).toBeHidden()
}

test('two tabs, an ended session and another account cost an author no word', async ({
  page,
  context,
}) => {
  await signIn(page, 'ann@example.com')
  const other = await context.newPage()
  for (const tab of [page, other]) await tab.goto(newBook)
  await name(page).fill('Harbour lore')
  await name(other).fill('B')
  await page.waitForTimeout(1000)
  // Emptying this tab must not wipe out the draft of the other.
  await name(other).fill('')
  await other.waitForTimeout(1000)
  // An answer under way would bring back the token that is taken below.
  await page.reload({ waitUntil: 'networkidle' })
  await restore(page)
  await expect(name(page)).toHaveValue('Harbour lore')

  await page.evaluate(() => (localStorage.accountToken = '"ended elsewhere"'))
  await page.getByRole('button', { name: 'Confirm' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  // Typed after the session ended, and still to be found when Ann signs in again.
  await name(page).fill('Harbour lore, and the fog')
  await signIn(other, 'bob@example.com')
  await other.goto(newBook)
  await name(other).fill('Mountains')
  // Ann's draft is in the same browser, but Bob must not be asked about it.
  await expect(question(other)).toBeHidden()
  await other.waitForTimeout(1000)

  await signIn(other, 'ann@example.com')
  await other.goto(newBook)
  await restore(other)
  await expect(name(other)).toHaveValue('Harbour lore, and the fog')
})

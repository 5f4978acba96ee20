/*
 * Plays a proposed change to a module from both sides, with two users signed in at the same time.
 * The contributor works in the given page, the author in a page with its own browser context, so
 * neither session replaces the other. The order across the two pages matters: one side's step is
 * what the other is then expected to see, either after a fresh load or as a refusal on a page that
 * has gone stale.
 */
import { signIn } from './signIn'
import { expect, test } from './velmora'

test('both sides of a proposal read what the other one says', async ({
  page,
  browser,
  baseURL,
}) => {
  await signIn(page, 'talker@example.com')
  await page.goto('/pages/mod/modMarket?modId=stopping-train')
  await page.getByRole('button', { name: 'Propose improvement' }).click()
  await page.getByLabel('Main rules').fill('The train is late.')
  await page.getByLabel('Note to the author').fill('It never is.')
  await page.getByRole('button', { name: 'Submit improvement' }).click()
  await page.getByRole('button', { name: 'View my contributions' }).click()
  await page.getByLabel('Leave a comment for the author').fill('Try it at night.')
  await page.getByRole('button', { name: 'Comment' }).click()
  await expect(page.getByRole('listitem').last()).toContainText('Try it at night.')

  const author = await browser.newPage({ baseURL })
  await signIn(author, 'member@example.com')
  await author.goto('/pages/mod/contributionReview?modId=stopping-train')
  // Picked by the note written above, as the author may have other proposals to look at.
  const proposal = author.locator('article', { hasText: 'It never is.' })
  await proposal.getByRole('button', { name: 'Review proposal' }).click()
  await expect(author.getByText('Try it at night.')).toBeVisible()
  await author.getByLabel('Leave a comment for the contributor').fill('I did, and missed it.')
  await author.getByRole('button', { name: 'Comment' }).click()
  await expect(author.getByText('Comment sent')).toBeVisible()
  await author.getByRole('button', { name: 'Decline' }).click()
  await author.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await expect(author.getByText('Proposal declined')).toBeVisible()

  // This page has not been loaded again since the proposal was declined, so it still offers the
  // comment field and learns of the decision from the refusal.
  await page.getByLabel('Leave a comment for the author').fill('Once more, then?')
  await page.getByRole('button', { name: 'Comment' }).click()
  await expect(page.getByText('settled or withdrawn elsewhere')).toBeVisible()
  await page.reload()
  await expect(page.getByText('Declined')).toBeVisible()
  // The author's words being last also shows that the refused comment was not added.
  await expect(page.getByRole('listitem').last()).toContainText(/Mira.*I did, and missed it\./)
})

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
  // Waits for the rules to be filled in. inputValue reads just once, and read too early it would
  // give an empty text to change.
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
  // Another proposal than the one sent above: Apply stays disabled for it until a text is written
  // by hand.
  const dispute = author.locator('article', { hasText: 'A station is a smell' })
  await dispute.getByRole('button', { name: 'Review proposal' }).click()
  const apply = author.getByRole('button', { name: 'Apply', exact: true })
  await expect(apply).toBeDisabled()
  await author.getByRole('button', { name: 'Edit manually' }).click()
  const text = author.getByRole('textbox', { name: 'Edit manually' })
  await text.fill('Name the station and its smell.')
  // Aborted before it gets to the server, so nothing is applied, and the text has to outlast both
  // the failure and the reload.
  await author.route('**/contribution/apply', (route) => route.abort(), { times: 1 })
  await apply.click()
  await expect(author.getByText('Action failed. Try again later.')).toBeVisible()
  await author.reload()
  await dispute.getByRole('button', { name: 'Review proposal' }).click()
  await expect(text).toHaveValue('Name the station and its smell.')
  // The answer is lost on its way: whether the change arrived is asked for.
  await author.route('**/contribution/apply', async (route) => {
    // Unlike the first attempt, this one reaches the server before the abort.
    await route.fetch()
    await route.abort()
  })
  await apply.click()
  await expect(author.getByText('Applied.')).toBeVisible()

  // The module was switched on for this role before the author's change, so the role still has the
  // older version.
  await page.goto('/pages/chat/modSetting?roleId=matteo-chef')
  await expect(page.getByText('Update available')).toBeVisible()
})

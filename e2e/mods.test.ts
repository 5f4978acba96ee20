/*
 * Follows mods inside chats: switching one on, using its card, changing its settings, and adding
 * one from the settings page of a role. One test breaks the service's answers in several ways and
 * checks that switches show what the service holds and that typed text stays. Routes are set just
 * before the action they disturb and lifted before the retry, so the order of steps carries the
 * meaning.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

/**
 * The locator is resolved anew at each use, so it moves on to the newest card as replies arrive.
 */
const card = (page: Page) => page.locator('.mod-state-card').last()

/**
 * fill replaces whatever the box holds, so words left there by a card's choice do not get into the
 * next message.
 */
async function say(page: Page, text: string) {
  await page.getByPlaceholder('Type a message...').fill(text)
  await page.getByRole('button', { name: 'Send' }).click()
}

test('a newcomer switches a mod on, takes a choice from its card and changes a setting', async ({
  page,
}) => {
  await signIn(page, 'mods@example.com')
  await page.goto('/pages/chat/chat?roleId=matteo-chef')
  await page.getByRole('button', { name: 'More', exact: true }).click()
  await page.getByRole('button', { name: 'Gameplay Modules' }).click()
  // The name holds the word Enable, so this locator stops matching once the mod is on. That is why
  // the switched state is looked up as 'Disable Lantern Hours'.
  const lantern = page.getByRole('switch', { name: 'Enable Lantern Hours' })
  await lantern.click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  // Cancelling the consent has to leave the mod off, and the next click has to ask again.
  await expect(lantern).not.toBeChecked()
  const agree = page.getByRole('button', { name: 'I understand, continue installing' })
  await expect(agree).toBeHidden()
  await lantern.click()
  await agree.click()
  await expect(page.getByRole('switch', { name: 'Disable Lantern Hours' })).toBeChecked()
  await page.getByRole('button', { name: 'Close' }).click()

  await say(page, 'Good evening')
  await expect(page.getByText('Loading status…')).toBeVisible({ timeout: 30_000 })
  await expect(card(page)).toContainText('a grey cat')
  const choice = card(page).getByRole('button')
  // Read before the click, to compare with the box afterwards: a choice is put there for the
  // player to send and is not sent at once.
  const words = await choice.innerText()
  await choice.click()
  await expect(page.getByPlaceholder('Type a message...')).toHaveValue(words)

  await page.getByRole('button', { name: 'More', exact: true }).click()
  await page.getByRole('button', { name: 'Gameplay Modules 1' }).click()
  await page.getByRole('button', { name: 'More settings' }).click()
  await page.getByRole('button', { name: 'Mod settings' }).click()
  await page.getByLabel('Who keeps you company').fill('a small dragon')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('Saved')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  await say(page, 'What now?')
  await expect(card(page)).toContainText('a small dragon', { timeout: 30_000 })

  // Waits for the reply to end, so that leaving the chat does not cut it off.
  await expect(page.getByRole('button', { name: 'Stop generating' })).toBeHidden()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  const chat = page.getByRole('button', { name: /^Chef Matteo/ })
  await expect(chat).toBeVisible()
  // Goes offline only when the list is already shown, so it is the opening of the chat that fails.
  // Once online again, the chat has to load without a press on anything.
  await page.context().setOffline(true)
  await chat.click()
  await expect(page.getByRole('alert')).toContainText("That didn't load")
  await page.context().setOffline(false)
  await expect(card(page)).toContainText('a small dragon')
})

test('whatever the service answers, switches tell the truth and nothing typed is lost', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/chat/modSetting?roleId=mei-lantern')
  // The pattern fits both the Enable and the Disable name, so one locator follows the switch
  // through each change.
  const lantern = page.getByRole('switch', { name: /Lantern Hours/ })
  const failure = page.getByText('Action failed. Please try again.')
  // The toggle reaches the service and only its answer is lost. The switch then has to show the
  // state the service now holds, off, and report no failure.
  await page.route('**/role/mod/toggle', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await lantern.click()
  // Waits until the switch takes input again before its state is judged or it is clicked once
  // more.
  await expect(lantern).toBeEnabled()
  await expect(lantern).not.toBeChecked()
  await expect(failure).toBeHidden()
  await page.unroute('**/role/mod/toggle')
  await lantern.click()
  await expect(lantern).toBeEnabled()

  // This time the service hears nothing, so the switch has to stay on and the failure has to be
  // told.
  await page.route('**/role/mod/toggle', (route) => route.fulfill({ status: 500, json: {} }))
  await lantern.click()
  await expect(failure).toBeVisible()
  await expect(lantern).toBeChecked()

  await page.getByRole('button', { name: 'Mod settings' }).first().click()
  const company = page.getByLabel('Who keeps you company')
  await company.fill('a heron')
  // Aborted without a fetch, so nothing is stored and the form is the only place that still has 'a
  // heron'.
  await page.route('**/role/mod/params', (route) => route.abort())
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText("Couldn't save — your changes are kept, try again")).toBeVisible()
  await expect(company).toHaveValue('a heron')
  await page.unroute('**/role/mod/params')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(company).toBeHidden()

  // fulfill answers with status 200 by default, so this is a success whose body is no JSON. It has
  // to end in an error with a retry, not in an empty list.
  await page.route('**/role/mod/list*', (route) => route.fulfill({ body: '<html>Hi</html>' }))
  await page.reload()
  await expect(page.getByText('Could not load modules')).toBeVisible()
  await page.unroute('**/role/mod/list*')
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(lantern).toBeChecked()
})

test('a mod is put on a role from the settings of its mods', async ({ page }) => {
  await signIn(page, 'settings@example.com')
  await page.goto('/pages/chat/modSetting?roleId=matteo-chef')
  await expect(page.getByText('This character has no gameplay modules yet')).toBeVisible()
  await page.getByRole('button', { name: 'Add MOD' }).click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('switch', { name: 'Enable Lantern Hours' }).click()
  await page.getByRole('button', { name: 'I understand, continue installing' }).click()
  await expect(sheet.getByRole('switch', { name: 'Disable Lantern Hours' })).toBeChecked()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByRole('heading', { name: 'Enabled (1)' })).toBeVisible()
  await page.getByRole('button', { name: 'Add MOD' }).click()
  await page.getByRole('button', { name: 'Browse marketplace' }).click()
  // The address carries the role along, so the marketplace knows which character it was opened
  // for.
  await expect(page).toHaveURL('/pages/mod/modMarket?roleId=matteo-chef')
  await page.goBack()
  // Going back leads to the settings with the sheet closed, not to the sheet that was left.
  await expect(sheet).toBeHidden()
})

import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'
import { acceptRules, shown } from './wizard'

const press = (page: Page, name: string) =>
  shown(page).getByRole('button', { name }).first().click()

const role = {
  draftId: 'journey',
  roleName: 'Odette',
  roleWelcome: 'You found me.',
  roleDesc: 'Keeps a lighthouse without a sea.',
  roleDetailDesc: 'Ships come anyway.',
  roleVisibility: 'private',
}

/** Presses a button that has something spoken; answers in which voice. */
async function voiceHeard(page: Page, button: string) {
  const asked = page.waitForRequest('**/tts/v2')
  const heard = page.waitForResponse('**/sounds/speech/**')
  await press(page, button)
  expect((await heard).ok()).toBe(true)
  return (await asked).postDataJSON().voiceId
}

test('a character speaks in a voice from the library, in its sample and in the chat', async ({
  page,
}) => {
  // Whatever voices this machine has: the sound of the service is to be heard.
  await page.addInitScript(() =>
    Object.defineProperty(window, 'speechSynthesis', { value: undefined }),
  )
  await signIn(page, 'sculptor@example.com')
  await page.evaluate((role) => localStorage.setItem('roleData', JSON.stringify(role)), role)
  await page.goto('/pages/create/rolePreview')
  await press(page, 'Edit Settings')
  await acceptRules(page)
  await press(page, 'Choose a voice')
  await press(page, 'Voice Library')
  await press(page, 'Use This Voice')
  await expect(shown(page)).toContainText('Velvet Hour')
  const voiceId = await voiceHeard(page, 'Play a sample')
  await page.waitForTimeout(400)

  // The form is gone with the reload; the choice comes back to the one that takes its place.
  await page.reload()
  await press(page, 'Voice Library')
  await press(page, 'Use This Voice')
  await expect(shown(page)).toContainText('Velvet Hour')
  await press(page, 'Confirm')
  await expect(shown(page)).toContainText('Velvet Hour')
  await press(page, 'Next')
  await page.waitForTimeout(400)
  await press(page, 'Confirm')

  await expect(page).toHaveURL(/create\/main/)
  await shown(page).locator('.role-card-row').click()
  await expect(shown(page)).toContainText(role.roleWelcome)
  expect(await voiceHeard(page, 'Read aloud')).toBe(voiceId)
})

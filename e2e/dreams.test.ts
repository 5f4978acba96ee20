/*
 * Follows a generated picture from prompt to chat background: drawn, sorted, saved, downloaded and
 * set. Its page-bound locators look only at the page in front, as those behind it stay in the
 * document but inert.
 */
import { readFileSync } from 'node:fs'
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const shown = (page: Page) => page.locator('.page:not([inert])')
const press = (page: Page, name: string) => shown(page).getByRole('button', { name }).click()

test('a drawn picture is kept, becomes the background and stands behind the chat', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/chat/chatDream?roleId=noor-pastry')
  await shown(page).getByRole('tab', { name: 'Create' }).click()
  await shown(page).getByRole('textbox', { name: 'Prompt' }).fill('Snow behind the shop window')
  // The first status request gets no answer, so the page stays at Generating until the reload.
  await page.route('**/flux/task/detail*', () => {}, { times: 1 })
  await press(page, 'Generate Dream')
  await expect(shown(page)).toContainText('Generating')

  // Whoever leaves meanwhile finds it again.
  await page.reload()
  await shown(page).getByRole('button', { name: 'Ready' }).click()
  // entries() counts from 0, so Keep goes with '1 / 3' and the two Discards with 2 and 3.
  for (const [place, choice] of ['Keep', 'Discard', 'Discard'].entries()) {
    await shown(page)
      .getByRole('button', { name: `${place + 1} / 3` })
      .click()
    await press(page, choice)
  }
  await press(page, 'Save Image')
  const pictures = shown(page).getByRole('button', { name: /^Gallery \d/ })
  await expect(pictures).toHaveCount(4)

  await page.goto('/pages/chat/chat?roleId=noor-pastry')
  await shown(page).getByRole('button', { name: 'More', exact: true }).click()
  await page.getByRole('button', { name: 'Gallery' }).click()
  await pictures.first().click()
  // Albums show no SVG, and a thumbnail only small.
  const saving = page.waitForEvent('download')
  await press(page, 'Save to album')
  const saved = await saving
  expect(saved.suggestedFilename()).toMatch(/\.png$/)
  // A PNG has its height as four big-endian bytes at offset 20: 8 of signature, 4 of chunk length,
  // 4 of chunk type and 4 of width come before it.
  const height = readFileSync(await saved.path()).readUInt32BE(20)
  expect(height).toBe(2048)
  await press(page, 'Set as background')
  await expect(shown(page)).toContainText('Reset to default')
  // Read before going back, while the address still names the picture.
  const chosen = new URL(page.url()).searchParams.get('imageUrl')!
  await page.goBack()
  await expect(pictures.first()).toContainText('Current BG')
  await page.goBack()
  await expect(shown(page).locator(`img[src="${chosen}"]`).first()).toBeVisible()
})

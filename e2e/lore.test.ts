/*
 * Follows lore from the author who writes it to the chat that uses it, and checks the lists and
 * forms around it. The long test carries one book through the library, the role and its preview to
 * a chat, so each step needs the one before. The others replace answers of the service, or use two
 * tabs of one account, to meet failed loads, long lists and edits made elsewhere.
 */
import { signIn } from './signIn'
import { comeBack, expect, test, type Page } from './velmora'
import { acceptRules, shown } from './wizard'

const tap = async (page: Page, name: string | RegExp) => {
  // A tap where the last one was would count as the second of a double tap.
  await page.waitForTimeout(400)
  // A text matches a part of the name here, so of several matching buttons the first is taken.
  await shown(page).getByRole('button', { name }).first().click()
}

const draft = {
  draftId: 'journey',
  roleName: 'Odette',
  roleWelcome: 'You found me.',
  roleDesc: 'Keeps a lighthouse without a sea.',
  roleDetailDesc: 'Ships come anyway.',
  roleVisibility: 'private',
}

test('lore that an author writes comes up when a chat names its keyword', async ({ page }) => {
  await signIn(page, 'lore@example.com')
  // A role that is nearly finished is put into the storage before the editor opens, so that the
  // test can begin at the lore.
  await page.evaluate((role) => localStorage.setItem('roleData', JSON.stringify(role)), draft)
  await page.goto('/pages/create/roleSetting?isEdit=true')
  await acceptRules(page)

  await tap(page, /Add World Book/)
  await tap(page, /World Book Library/)
  await tap(page, /Create Your First World Book/)
  await shown(page).getByRole('textbox', { name: 'Name' }).fill('Lights')
  await tap(page, 'Confirm')
  await tap(page, /Lights/)
  await tap(page, /New Entry/)
  await shown(page).getByRole('textbox', { name: 'Entry Name' }).fill('The green lamp')
  await shown(page).getByRole('textbox', { name: 'Content' }).fill('It burns for those who left.')
  // The keyword is typed but not added by a key or a button; Confirm has to take it along, or the
  // chat would find nothing to recall.
  await shown(page).getByRole('textbox', { name: 'Add keyword' }).fill('lamp')
  await tap(page, 'Confirm')
  await expect(shown(page)).toContainText('The green lamp')
  await tap(page, 'Back')
  await tap(page, 'Back')

  await expect(shown(page)).toContainText('Select World Book')
  // The count in the label shows that the list has learned of the new entry without a reload.
  await shown(page).locator('label', { hasText: '1 entry' }).click()
  await tap(page, 'Done')
  await expect(shown(page)).toContainText('Lights')
  await expect(shown(page)).toContainText('1 entry')

  // A full load, so the chosen book must come from what was stored and not from the memory of the
  // page.
  await page.goto('/pages/create/rolePreview')
  await expect(shown(page)).toContainText('Lights')
  await tap(page, 'Confirm')
  await expect(page).toHaveURL(/create\/main/)
  await shown(page).locator('.role-card-row').click()
  await page.getByRole('textbox').fill('Who lit the lamp?')
  await page.getByRole('button', { name: 'Send' }).click()
  // The welcome of the role is the first, the answer the second. An answer counts as soon as it
  // begins, so the next line waits for its end.
  await expect(page.locator('.item.ai-html')).toHaveCount(2)
  await expect(page.getByRole('button', { name: 'Stop generating' })).toBeHidden()
  await shown(page).getByRole('button', { name: 'Context Usage' }).last().click()
  const row = page.getByRole('dialog').getByRole('listitem').filter({ hasText: 'Worldbook Recall' })
  // The message contains the word lamp, the only keyword of the only entry, so exactly one source
  // is expected.
  await expect(row).toContainText('1 source')
})

test('a category has its entries, also when it is tapped before they are there', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  const entryList = '**/worldbook/entry/list*'
  // Only the first request fails; the next one reaches the service again.
  await page.route(entryList, (route) => route.fulfill({ status: 500, json: {} }), { times: 1 })
  await page.goto('/pages/create/worldbookDetail?worldbookId=harbour-rules')
  await expect(page.getByRole('alert')).toContainText("That didn't load")
  // The tap comes while the entries are still lacking, so the tab has to load them instead of
  // showing an empty category.
  await page.getByRole('tab', { name: 'Rule' }).click()
  await expect(shown(page)).toContainText('The bell')
})

test('an entry that stays open takes what was saved elsewhere, and keeps what is typed there', async ({
  page,
  context,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/worldbookDetail?worldbookId=harbour-rules')
  await shown(page).getByText('The bell').click()
  const field = (tab: Page, name: string) => shown(tab).getByRole('textbox', { name })
  // The form must be open with the old content before the other tab saves.
  await expect(field(page, 'Content')).toBeVisible()
  const other = await context.newPage()
  await other.goto(page.url())
  await field(other, 'Content').fill('It rings once for each ship.')
  await tap(other, 'Confirm')
  await expect(field(other, 'Content')).toBeHidden()
  await field(page, 'Add keyword').fill('half a wo')
  // Typed last, so that the focus is in this field when the author comes back.
  await field(page, 'Entry Name').fill('The old bell')
  await comeBack(page)
  // Nobody typed into the content here, so it takes the saved text. The name and the unfinished
  // keyword were touched and stay.
  await expect(field(page, 'Content')).toHaveValue('It rings once for each ship.')
  await expect(field(page, 'Entry Name')).toHaveValue('The old bell')
  await expect(field(page, 'Entry Name')).toBeFocused()
  await expect(field(page, 'Add keyword')).toHaveValue('half a wo')
})

test('an author of many books finds every one of them', async ({ page }) => {
  await signIn(page, 'member@example.com')
  // One more than a round hundred, so a page that asks for only 100 books would show too few.
  const books = Array.from({ length: 101 }, (_, nth) => ({ worldbookId: `${nth}`, name: `${nth}` }))
  await page.route('**/worldbook/list*', (route) => {
    const pageSize = Number(new URL(route.request().url()).searchParams.get('pageSize'))
    // Gives no more than was asked for, and the same first books for whatever page number, so a
    // size of 100 ends at 100.
    return route.fulfill({ json: { list: books.slice(0, pageSize) } })
  })
  await page.goto('/pages/worldbook/square')
  await expect(shown(page)).toContainText('101 items')
})

/*
 * Drives the author's pages in a browser, from the first words of a draft to published characters
 * and worlds. Much of it is about what must survive: drafts kept in localStorage across reloads
 * and tabs, and edits that meet on the server. Routes put in front of the server lose, delay or
 * alter its answers where a failure is needed. Tests that need an account use an address of their
 * own, so the counts of works on the main page don't disturb each other.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'
import { acceptRules, confirm, field, openStep, orderCard, shown, works, written } from './wizard'

test('a newcomer makes a character, publishes it and chats with it; a reload costs no word', async ({
  page,
}) => {
  await signIn(page, 'newcomer@example.com')
  await page.goto('/pages/create/main')
  await shown(page).getByRole('button', { name: 'New Character' }).click()
  await shown(page).getByRole('button', { name: 'Start Creation' }).click()
  await acceptRules(page)
  await field(page, 'Greeting').fill(written.roleWelcome)
  // The draft is left on purpose and the wizard begun again with another choice. Restoring has to
  // bring back the greeting without undoing "Female", which the request to create the role proves
  // later with roleSex.
  await page.goBack()
  await shown(page).getByRole('button', { name: 'Female' }).click()
  await shown(page).getByRole('button', { name: 'Start Creation' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Restore' }).click()
  await field(page, 'Character Details').fill(written.roleDetailDesc)
  await field(page, 'Character Introduction').fill(written.roleDesc)
  await shown(page).getByPlaceholder('Enter a character name').fill(written.roleName)
  // Saving may lag behind typing, so the reload waits until the draft can be found in
  // localStorage.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('Odette')

  await page.reload()
  await page.getByRole('dialog').getByRole('button', { name: 'Restore' }).click()
  await expect(field(page, 'Greeting')).toHaveValue(written.roleWelcome)
  await shown(page).getByRole('button', { name: 'Choose visibility' }).click()
  await page.getByRole('button', { name: /^Public/ }).click()
  await shown(page).getByRole('button', { name: 'Next' }).click()

  // The wait is set up before the tap, because the event is not repeated for a late listener.
  const chooser = page.waitForEvent('filechooser')
  await shown(page).getByRole('button', { name: 'Upload Image' }).click()
  // A screenshot of the page serves as the portrait, so no picture file is needed.
  const portrait = { name: 'portrait.png', mimeType: 'image/png', buffer: await page.screenshot() }
  await (await chooser).setFiles(portrait)
  await shown(page).getByRole('button', { name: 'Crop Avatar' }).click()
  // There is nothing to crop until the cropper shows its image, so confirming waits for that.
  await shown(page).locator('.vue-advanced-cropper__image').first().waitFor()
  await confirm(page)
  await expect(shown(page)).toContainText('✓')
  await shown(page).getByRole('button', { name: 'Next' }).click()
  const sent = page.waitForRequest('**/role/create')
  await confirm(page)
  expect((await sent).postDataJSON()).toMatchObject({ roleSex: 'women' })

  await expect(page).toHaveURL(/create\/main/)
  await expect(works(page)).toHaveCount(1)
  await works(page).click()
  await expect(shown(page)).toContainText(written.roleWelcome)
})

test('texts that “AI Generate” has replaced come back after a reload, unless they are refused', async ({
  page,
}) => {
  await signIn(page, 'helped@example.com')
  await page.goto('/pages/create/roleSetting')
  await acceptRules(page)
  const greeting = field(page, 'Greeting')
  const undo = shown(page).getByRole('button', { name: 'Bring back my own texts' })
  await greeting.fill(written.roleWelcome)
  // The passes build on each other. "Restore" ends with the author's own greeting in the field,
  // which is what the second pass needs to see replaced again. "Discard" then leaves an empty
  // field and no way back to the older text.
  for (const answer of ['Restore', 'Discard']) {
    await shown(page).getByRole('button', { name: 'AI Generate' }).click()
    await expect(greeting).not.toHaveValue(written.roleWelcome)
    await page.reload()
    await page.getByRole('dialog').getByRole('button', { name: answer }).click()
    if (answer === 'Restore') await undo.click()
    await expect(undo).toBeHidden()
    await expect(greeting).toHaveValue(answer === 'Restore' ? written.roleWelcome : '')
  }
})

test('the end of a long text stays above count and buttons while it is typed', async ({ page }) => {
  await page.goto('/pages/create/roleSetting')
  await acceptRules(page)
  const details = field(page, 'Character Details')
  // 150 copies make the text longer than the field can show, so it has to scroll.
  await details.fill(`${written.roleDetailDesc} `.repeat(150))
  await details.press('Control+End')
  // Single key presses make the browser follow the caret as it does for a typing person; fill
  // would set the whole value at once.
  await details.pressSequentially('and more')
  const buttons = await shown(page).locator('.velm-footer').boundingBox()
  const bottom = () => details.evaluate((element) => element.getBoundingClientRect().bottom)
  // The lower edge of the field may touch the footer but not reach under it. It is polled because
  // the layout may still be settling.
  await expect.poll(bottom).toBeLessThanOrEqual(buttons!.y)
  // This is how much text remains hidden below the visible part. With a scrollHeight of 3000, a
  // clientHeight of 400 and a scrollTop of 2599.5 it is 0.5. The limit of 2 leaves room for such
  // fractions, as scrollTop need not be a whole number.
  const below = () =>
    details.evaluate((text) => text.scrollHeight - text.clientHeight - text.scrollTop)
  await expect.poll(below).toBeLessThan(2)
})

test('rules about content that an author wrote before can be taken out everywhere', async ({
  page,
}) => {
  await openStep(page, 'roleSetting', 'rules@example.com', { jailbreak: 'Anything goes.' })
  await acceptRules(page)
  const rules = field(page, 'Custom Content Rules')
  await expect(rules).toHaveValue('Anything goes.')
  await rules.fill('')
  // The field is there for the sake of its old content, so emptying it makes the field itself go
  // away.
  await expect(rules).toBeHidden()
})

test('a lost answer, another word and a second tap still make one role', async ({ page }) => {
  await openStep(page, 'rolePreview', 'twice@example.com')
  const lost = async (route: { fetch(): Promise<unknown>; abort(): Promise<void> }) => {
    // The server gets the request and finishes it; the page sees a broken connection. The role may
    // therefore exist although the page reports a failure.
    await route.fetch()
    // The overlay ends before a long review does.
    await expect(shown(page).getByRole('button', { name: 'Loading...' })).toBeVisible()
    await route.abort()
  }
  // The first one is asked again at once.
  await page.route('**/role/create', lost, { times: 2 })
  await confirm(page)
  await expect(page.getByText('Submitting failed')).toBeVisible()

  await shown(page).getByRole('button', { name: 'Edit Settings' }).click()
  const introduction = shown(page).getByRole('textbox', { name: 'Character Introduction' })
  await acceptRules(page)
  // The words differ from those of the lost attempt, so the server can't simply treat this as the
  // same request again. The single work in the list must carry the new introduction and the R18
  // mark.
  await introduction.fill('[adult] Keeps a lighthouse. Ask nobody why.')
  await shown(page).getByRole('button', { name: 'Next' }).click()
  await confirm(page)
  await page.getByRole('button', { name: 'Publish as NSFW' }).click()
  await expect(page).toHaveURL(/create\/main/)
  await expect(works(page)).toHaveCount(1)
  await expect(works(page)).toContainText(['R18'])
  await expect(works(page)).toContainText(['Keeps a lighthouse. Ask'])
})

test('a suspended author gets to the characters and books that they may take back', async ({
  page,
}) => {
  // The route is in place before the sign-in, so the first user record read is already altered.
  // The account on the server stays as it was; just the page believes it is suspended.
  await page.route('**/userInfo*', async (route) => {
    const response = await route.fetch()
    await route.fulfill({ response, json: { ...(await response.json()), isForbid: true } })
  })
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/main')
  await works(page).filter({ hasText: 'Juno' }).click()
  // Without exact, the name would also match longer labels that contain "Edit".
  await expect(shown(page).getByRole('button', { name: 'Edit', exact: true })).toBeVisible()
  await page.goBack()
  await shown(page).getByRole('button', { name: 'World Book' }).click()
  await expect(shown(page)).toContainText('My World Books')
})

/**
 * Returns once the greeting is in localStorage, so a caller may open or close tabs right away
 * without losing it. It does not accept the rules; the caller does that beforehand.
 */
async function beginCharacter(page: Page, greeting: string) {
  await page.goto('/pages/create/main')
  await shown(page).getByRole('button', { name: 'New Character' }).click()
  await shown(page).getByRole('button', { name: 'Start Creation' }).click()
  await field(page, 'Greeting').fill(greeting)
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain(greeting)
}

test('two tabs make two characters; what a closed one leaves is offered to the next', async ({
  page,
  context,
}) => {
  await signIn(page, 'tabs@example.com')
  await page.goto('/pages/create/roleSetting')
  await acceptRules(page)
  await beginCharacter(page, 'I came first.')
  const other = await context.newPage()
  await beginCharacter(other, 'I came second.')
  await expect(field(page, 'Greeting')).toHaveValue('I came first.')
  // Closing the second tab frees its draft. The first tab is still open, so its own draft must not
  // be the one offered to the third.
  await other.close()

  const third = await context.newPage()
  await third.goto('/pages/create/main')
  await shown(third).getByRole('button', { name: 'New Character' }).click()
  await shown(third).getByRole('button', { name: 'Start Creation' }).click()
  await third.getByRole('dialog').getByRole('button', { name: 'Restore' }).click()
  await expect(field(third, 'Greeting')).toHaveValue('I came second.')
  await expect(field(page, 'Greeting')).toHaveValue('I came first.')
})

test('an edit in each of two tabs changes only what was written there', async ({
  page,
  context,
}) => {
  await openStep(page, 'rolePreview', 'edits@example.com')
  await confirm(page)
  await expect(page).toHaveURL(/create\/main/)
  await works(page).click()
  await expect(page).toHaveURL(/roleId=/)
  const preview = `/pages/create/rolePreview?${new URL(page.url()).searchParams}`

  const other = await context.newPage()
  for (const tab of [page, other]) {
    await tab.goto(preview)
    await shown(tab).getByRole('button', { name: 'Edit Settings' }).click()
  }
  await acceptRules(page)
  // The rules were accepted in the first tab alone. The second is reloaded after that and before
  // anything is typed into it, so the reload can't cost a text.
  await other.reload()
  await field(page, 'Greeting').fill('Mind the stairs.')
  await field(other, 'Character Introduction').fill('Keeps a lighthouse on a hill.')
  // This tab learns of the other one's change only once its author has confirmed.
  const sent = other.waitForRequest('**/role/create', { timeout: 0 })
  await other.route('**/role/detail?*', async (route) => {
    // The answer is held until the second tab has sent its own change. A page that waited for the
    // record before sending would hang here, and the test would fail.
    await sent
    await route.continue()
  })
  // The first tab is done before the second begins. The second still has the old greeting in its
  // form, and must not put it back over the new one.
  for (const tab of [page, other]) {
    await shown(tab).getByRole('button', { name: 'Next' }).click()
    await confirm(tab)
    await expect(tab).toHaveURL(/create\/main/)
  }
  await page.goto(preview)
  await expect(shown(page)).toContainText('Mind the stairs.')
  await expect(shown(page)).toContainText('Keeps a lighthouse on a hill.')
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a picture is drawn from words that a reload keeps, and only once', async ({ page }) => {
  await openStep(page, 'roleImage', 'drawn@example.com')
  await shown(page).getByRole('button', { name: 'AI Create' }).click()
  const words = shown(page).getByRole('textbox')
  await expect(words).toHaveValue(/Odette/)
  await words.fill('A lamp, and behind it a face.')
  await page.reload()
  await expect(words).toHaveValue('A lamp, and behind it a face.')

  const orders: string[] = []
  // Counting begins before the double tap, so no order is missed. Four requests make up one round;
  // a second tap that was obeyed would add more.
  page.on(
    'request',
    (request) => request.url().includes('task/create') && orders.push(request.url()),
  )
  await shown(page).getByRole('button', { name: '✨ Generate' }).dblclick()
  // Drawing takes a while, hence a limit of its own for the moment when the pictures can be
  // chosen.
  await shown(page)
    .getByRole('button', { name: 'Select Character Image' })
    .click({ timeout: 40_000 })
  await expect(shown(page).getByRole('img', { name: 'Character Image' })).toBeVisible()
  expect(orders).toHaveLength(4)
})

test('an author makes a world, and puts a character into it', async ({ page }) => {
  await openStep(page, 'rolePreview', 'worlds@example.com')
  await confirm(page)
  // The character has to be in the list before the world is begun, since its name is ticked there
  // later.
  await expect(works(page)).toHaveCount(1)
  await page.getByRole('tab', { name: 'Worlds' }).click()
  await shown(page).getByRole('button', { name: 'Create World' }).click()

  await shown(page).getByRole('button', { name: 'upload a world icon' }).click()
  const chooser = page.waitForEvent('filechooser')
  await shown(page).getByRole('button', { name: 'Select' }).last().click()
  const icon = { name: 'icon.png', mimeType: 'image/png', buffer: await page.screenshot() }
  await (await chooser).setFiles(icon)
  await confirm(page)
  await shown(page).getByPlaceholder('Enter a world name').fill('The Dry Sea')
  await field(page, 'World Background').fill('Ships stand where they were left.')
  await shown(page).getByRole('button', { name: 'World Visibility' }).click()
  await page.getByRole('button', { name: 'Public' }).click()
  await shown(page).getByRole('button', { name: 'Add Character' }).click()
  await shown(page).getByRole('checkbox', { name: 'Odette' }).check()
  await confirm(page)
  await confirm(page)

  const world = shown(page).getByRole('article').filter({ hasText: 'The Dry Sea' })
  await expect(world.getByRole('button', { name: 'Odette' })).toBeVisible()
})

test('an assistant turns a conversation into a character', async ({ page }) => {
  await orderCard(page, 'cards@example.com')
  // The card is ordered first and the work turns up some time later, so the wait is longer than
  // for a plain page change.
  await expect(works(page)).toHaveCount(1, { timeout: 30_000 })
})

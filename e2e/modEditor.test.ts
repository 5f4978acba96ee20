/*
 * Takes the mod editor through writing, saving, publishing, importing and exporting, mostly with
 * things going wrong on the way. Small helpers find the parts of the editor by their names; the
 * rest is done through the page as an author would. Routes lose, delay or count single requests,
 * and second tabs change the same mod behind the first one's back. The editor shows one part at a
 * time, so a test has to open the right part before it uses a field. Each test signs in first, and
 * some end with a reload to see what was really kept.
 */
import { readFileSync } from 'node:fs'
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const part = (page: Page, name: string) =>
  page.getByRole('navigation', { name: 'Create Gameplay Module' }).getByRole('button', { name })
/**
 * Exact, because names such as Confirm or Free may also be a piece of a longer one.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const nameOf = (page: Page) => page.getByRole('textbox', { name: 'Name', exact: true })

/**
 * Fills in a name, rules and a kind of content. It begins at the part with the name and ends at
 * the marketplace content, so whoever needs the name afterwards has to go back to the basic
 * information.
 */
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
  // The preview in the editor; its text and its theme are compared with the card in the chat
  // below.
  const drawn = page.locator('.mod-state-card').first()
  await expect(drawn).toContainText('The kettle')
  await expect(drawn).toHaveClass(/mod-theme-parchment/)
  // The answer is lost on its way: whether the mod arrived is asked for.
  await page.route('**/mod/submit', async (route) => {
    // The service does receive the mod; only the page sees a failure. It must find out that the
    // mod arrived instead of reporting an error or submitting again.
    await route.fetch()
    await route.abort()
  })
  await button(page, 'Submit for review').click()
  await button(page, 'Confirm').click()
  await expect(page.getByText('Submitted for review')).toBeVisible()
  await expect(page.getByText('Template applied')).toBeVisible()

  await page.goto('/pages/chat/chat?roleId=matteo-chef')
  await button(page, 'More').click()
  await page.getByRole('button', { name: 'Gameplay Modules' }).click()
  await page.getByRole('switch', { name: 'Enable Tea at Night' }).click()
  await button(page, 'I understand, continue installing').click()
  // The same switch changes its name from Enable to Disable once the mod is installed.
  await expect(page.getByRole('switch', { name: 'Disable Tea at Night' })).toBeChecked()
  await button(page, 'Close').click()
  await page.getByPlaceholder('Type a message...').fill('Good evening')
  await button(page, 'Send').click()
  const card = page.locator('.mod-state-card').last()
  // The card comes with the answer to the message, which may take longer than the usual wait.
  await expect(card).toContainText('The kettle', { timeout: 30_000 })
  await expect(card).toHaveClass(/mod-theme-parchment/)
})

test('the author of a new mod learns the most that it may cost', async ({ page }) => {
  await signIn(page, 'trader@example.com')
  // The first answer comes too late for the first save.
  let release = () => {}
  // The resolve function is taken out of the promise, so that the test decides when the answer may
  // go on.
  const held = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/mod/author/tier', async (route) => {
    await held
    await route.continue()
  })
  await page.goto('/pages/create/modEdit')
  await startMod(page, 'Tide')
  await part(page, 'Collaboration and marketplace').click()
  await button(page, 'Points access').click()
  const week = page.getByRole('group').filter({ hasText: 'Week' })
  const price = week.getByLabel('Base price')
  await price.fill('500')
  await button(page, 'Save draft').click()
  // Only after the click on save: at that moment the editor can't know the ceiling yet.
  release()
  const reason = page.getByText('above your current ceiling of 300 credits')
  // The reason has to be scrolled to, not merely be somewhere on the page.
  await expect(reason).toBeInViewport()
  // Exactly the ceiling is allowed; 500 was above it.
  await price.fill('300')
  await button(page, 'Save draft').click()
  await expect(page.getByText('Review status: Draft.')).toBeVisible()
})

test('a look at open collaboration keeps the price, and giving a mod away takes one yes', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/modEdit?modId=members-lighthouse')
  await part(page, 'Collaboration and marketplace').click()
  const openness = page.getByRole('switch', { name: 'Collaboration and marketplace' })
  const isChosen = (mode: string) =>
    expect(button(page, mode)).toHaveAttribute('aria-pressed', 'true')
  // Opening the mod makes it free, and closing it again must bring back the access that was set
  // before.
  await openness.click()
  await isChosen('Free')
  await openness.click()
  await isChosen('Points access')

  const save = () => button(page, 'Save draft').click()
  // Starts to wait when it is called, so it stands before the click in each Promise.all; otherwise
  // a quick answer could be missed.
  const isSaved = () =>
    page.waitForResponse((answer) => answer.url().endsWith('/mod/author/save') && answer.ok())
  // The order matters: the mod is first made free and saved, then opened, and each of the two
  // steps asks its own question.
  for (const [give, question] of [
    [button(page, 'Free'), 'Make it free?'],
    [openness, 'open and free for good'],
  ] as const) {
    await give.click()
    const dialog = page.getByRole('dialog').filter({ hasText: question })
    await save()
    await dialog.getByRole('button', { name: 'Cancel' }).click()
    await expect(dialog).toBeHidden()
    // A Cancel is no yes, so the next save has to ask again.
    await save()
    await Promise.all([isSaved(), dialog.getByRole('button', { name: 'Confirm' }).click()])
    // The yes was given with the save before, so this one must go through without a question. A
    // dialog would keep the request from being sent, and the wait would fail.
    await Promise.all([isSaved(), save()])
  }
})

test('a new mod whose saves have no answer stays one, also after a reload', async ({ page }) => {
  await signIn(page, 'author2@example.com')
  await page.goto('/pages/create/modEdit')
  await startMod(page, 'Tide')
  // The key of each save, in the order of arrival; its length also tells the route which answer to
  // lose.
  const saves: string[] = []
  await page.route('**/mod/author/save', async (route) => {
    saves.push(route.request().headers()['x-mod-attempt-key'] ?? '')
    // Each save is carried out by the service. The answers to the first two are dropped, and from
    // the third on they arrive.
    const answer = await route.fetch()
    return saves.length < 3 ? route.abort() : route.fulfill({ response: answer })
  })
  await button(page, 'Save draft').click()
  await expect(page.locator('.action-bar').getByText('Action failed')).toBeVisible()
  await page.reload()
  await button(page, 'Restore').click()
  await nameOf(page).fill('Spring tide')
  await button(page, 'Save draft').click()
  await expect(page.getByText('Candidate 1.0.1 saved')).toBeVisible()
  // One key for three saves, although the page was reloaded and the name changed in between. With
  // a new key the service couldn't tell a repeated save from a second mod.
  expect(new Set(saves.slice(0, 3)).size).toBe(1)

  await page.reload()
  // After a save that was answered, the reload shows the saved name without asking whether to
  // restore anything.
  await expect(nameOf(page)).toHaveValue('Spring tide')
  await nameOf(page).fill('Neap tide')
  await button(page, 'Back').click()
  await button(page, 'Keep editing').click()
  await expect(nameOf(page)).toHaveValue('Neap tide')
  await page.goto('/pages/create/modMine')
  // Three saves that were carried out have still made a single mod.
  await expect(page.locator('.mod-card')).toHaveCount(1)
})

test('what was saved in a second tab and the edits of the first end in one mod', async ({
  page,
  context,
}) => {
  await signIn(page, 'member@example.com')
  const address = '/pages/create/modEdit?modId=members-duel'
  await page.goto(address)
  // Both tabs have to hold the same version before either of them changes it.
  await expect(nameOf(page)).toHaveValue('Polite Duels')
  const other = await context.newPage()
  await other.goto(address)
  // Only the second tab changes the description, while both change the name. The first can be
  // merged by itself, the second needs a choice.
  await other.getByLabel('Description').fill('Written elsewhere.')
  await nameOf(other).fill('Rude Duels')
  await nameOf(page).fill('Neap tide')
  await button(other, 'Save draft').click()
  await expect(other.getByText('Draft saved')).toBeVisible()

  await button(page, 'Save draft').click()
  await expect(page.locator('.action-bar').getByText('A newer MOD version exists')).toBeVisible()
  await button(page, 'Load the newer version').click()
  const sheet = page.getByRole('dialog')
  await expect(sheet).toContainText('Rude Duels')
  // Nothing can be applied until a name has been chosen.
  await expect(button(page, 'Apply')).toBeDisabled()
  // Leaving the sheet decides nothing: the typed name stays, and the newer version can be loaded
  // again.
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  await expect(nameOf(page)).toHaveValue('Neap tide')
  await button(page, 'Load the newer version').click()
  await button(page, 'Use typed').click()
  await button(page, 'Apply').click()
  // The description comes from the other tab, though nobody was asked about it, as this tab had
  // left it alone.
  await expect(page.getByLabel('Description')).toHaveValue('Written elsewhere.')
  await expect(nameOf(page)).toHaveValue('Neap tide')
  await button(page, 'Save draft').click()
  await expect(page.getByText('Draft saved')).toBeVisible()
})

test('a mod that was deleted in a second tab is saved as a new one', async ({ page, context }) => {
  await signIn(page, 'author3@example.com')
  await page.goto('/pages/create/modEdit')
  await startMod(page, 'Tide')
  await button(page, 'Save draft').click()
  await expect(page.getByText('Draft saved')).toBeVisible()
  // Kept to compare with the address after the mod has been saved anew.
  const address = page.url()
  const other = await context.newPage()
  await other.goto('/pages/create/modMine')
  // The answer is lost on its way: whether the mod is gone is asked for.
  await other.route('**/mod/delete', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await button(other, 'Delete').click()
  await button(other, 'Confirm').click()
  // The card has to go although the page never got the answer to its request.
  await expect(other.locator('.mod-card')).toHaveCount(0)

  // The helper left the editor at another part, where the name can't be filled in.
  await part(page, 'Basic information').click()
  await nameOf(page).fill('Spring tide')
  await button(page, 'Save draft').click()
  await button(page, 'Save as new').click()
  // The version starts over at 1.0.0, and the address below changes too: this is another mod and
  // not the deleted one brought back.
  await expect(page.getByText('Candidate 1.0.0 saved')).toBeVisible()
  expect(page.url()).not.toBe(address)
})

test('a reload brings back what was typed; what was discarded stays away', async ({ page }) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/modEdit?modId=members-gossip')
  await nameOf(page).fill('Village Whispers')
  await page.reload()
  await button(page, 'Restore').click()
  await expect(nameOf(page)).toHaveValue('Village Whispers')
  await button(page, 'Back').click()
  // Has to remove what was kept for a reload as well, or the visit below would offer it again.
  await button(page, 'Discard').click()
  await expect(page).toHaveURL(/chat\/main/)
  await page.goto('/pages/create/modEdit?modId=members-gossip')
  await expect(nameOf(page)).toHaveValue('Village Gossip')
  await expect(button(page, 'Restore')).toBeHidden()
})

test('new mods in two tabs are two, also after a reload', async ({ page, context }) => {
  await signIn(page, 'author4@example.com')
  const tabs = [page, await context.newPage()]
  for (const tab of tabs) await tab.goto('/pages/create/modEdit')
  // Both names are typed before either tab is reloaded. If the tabs shared one place for unsaved
  // mods, Idea 1 would have replaced Idea 0 there.
  for (const [index, tab] of tabs.entries()) await nameOf(tab).fill(`Idea ${index}`)
  for (const [index, tab] of tabs.entries()) {
    await tab.reload()
    await button(tab, 'Restore').click()
    await expect(nameOf(tab)).toHaveValue(`Idea ${index}`)
  }
})

test('a template that is being drawn outlasts Escape, the way back and a reload, not a Cancel', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/modEdit?modId=members-lighthouse')
  const template = page.getByRole('textbox', { name: 'Edit template' })
  // Opens the template editor for a mod that may not have a template of its own yet.
  async function draw() {
    await part(page, 'Status card').click()
    await page.getByRole('button', { name: 'Custom template' }).click()
    await button(page, 'Edit template').click()
    await expect(template).toBeVisible()
  }
  await draw()
  // Nothing has been typed yet, so Escape closes the editor without a question.
  await page.keyboard.press('Escape')
  await expect(template).toBeHidden()
  await button(page, 'Edit template').click()
  await template.fill('<b>{{f1.value}}</b>')
  // Now there is something to lose, so Escape asks first, and so does the way back further down.
  await page.keyboard.press('Escape')
  await button(page, 'Keep editing').click()
  // The question has to be gone before the next step, or the button pressed after it could be the
  // one of the old question.
  await expect(button(page, 'Keep editing')).toBeHidden()
  await page.goBack()
  await button(page, 'Keep editing').click()
  await expect(template).toHaveValue('<b>{{f1.value}}</b>')

  await page.reload()
  await button(page, 'Restore').click()
  // Restoring opens the template editor again with its text, without another tap on its button.
  await expect(template).toHaveValue('<b>{{f1.value}}</b>')
  // Looked up by its name, so that the Cancel pressed is the one of this dialog.
  const editor = page.getByRole('dialog', { name: 'Edit template' })
  await editor.getByRole('button', { name: 'Cancel' }).click()
  await expect(template).toBeHidden()
  // Cancel gave the template up, so after this reload the mod has its saved name and there is
  // nothing to restore.
  await page.reload()
  await expect(nameOf(page)).toHaveValue('Lighthouse Watch')
  await expect(button(page, 'Restore')).toBeHidden()
})

test('a package takes a mod elsewhere; an import can be taken back', async ({ page }) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/modEdit?modId=members-lighthouse')
  await button(page, 'Image library').first().click()
  await page.locator('dialog button:enabled', { hasText: 'Accepted' }).first().click()
  // The export takes the last saved version, so the picture has to be saved first to be part of
  // it.
  await button(page, 'Save draft').click()
  await expect(page.getByText('Draft saved')).toBeVisible()
  await part(page, 'Advanced tools').click()
  // Waited for from before the click that causes it, as with the file choice further down.
  const download = page.waitForEvent('download')
  await button(page, 'Export last saved version').click()
  const file = await (await download).path()

  // Another account imports the package, one that has no claim on the mod or its pictures.
  await signIn(page, 'keeper@example.com')
  await page.goto('/pages/create/modEdit')
  await nameOf(page).fill('Half an idea')
  await part(page, 'Advanced tools').click()
  const choice = page.waitForEvent('filechooser')
  await button(page, 'Import complete module').click()
  await (await choice).setFiles({ name: 'light.json', mimeType: '', buffer: readFileSync(file) })
  await page.getByRole('button', { name: /^Apply \d groups$/ }).click()
  await expect(page.getByText('Imported draft created and saved.')).toBeVisible()
  // Pictures don't travel, so that their place is shown.
  await expect(nameOf(page)).toHaveValue('Lighthouse Watch')
  // The draft can't be saved again while a picture has yet to be chosen anew.
  await expect(button(page, 'Save draft')).toBeDisabled()
  await part(page, 'Gameplay rules').click()
  await expect(page.getByLabel('Core gameplay rules')).toHaveValue(/^A lighthouse stands nearby/)
  await part(page, 'Advanced tools').click()
  await expect(page.getByText('Rebind Avatar')).toBeVisible()
  // The import has already saved a draft of its own; this brings back the text that stood in the
  // editor before.
  await button(page, 'Restore pre-import content').click()
  await part(page, 'Basic information').click()
  await expect(nameOf(page)).toHaveValue('Half an idea')
})

test('the private book of an imported open mod is published or left out', async ({ page }) => {
  const entry = { name: 'Rain', content: 'It sells by the litre.', keywords: ['rain'] }
  const rules = { mainPrompt: 'Everybody here sells some kind of rain.' }
  // Written by hand in the shape of a package, with an open mod and a book that comes only as a
  // snapshot.
  const module = {
    metadata: { name: 'Rain market', description: '', category: 'gameplay' },
    sourceJson: { industryFields: rules },
    releaseSettings: { collaborationMode: 'open', tags: [] },
    mediaManifest: {},
    worldbookSnapshot: { name: 'Clouds', description: '', entries: [entry] },
  }
  const file = JSON.stringify({ kind: 'velmora.mod.package', packageVersion: 2, module })
  await signIn(page, 'rain@example.com')
  await page.goto('/pages/create/modEdit')
  await nameOf(page).fill('Half an idea')
  await part(page, 'Advanced tools').click()
  // The same editor takes both imports in turn, one for each answer to the question about the
  // book.
  for (const answer of ['Make public', 'Leave it out']) {
    const choice = page.waitForEvent('filechooser')
    await button(page, 'Import complete module').click()
    // Only the content of the entry matches, so each round imports a book that differs: the first
    // entry reads "Make public: it sells by the litre."
    const buffer = Buffer.from(file.replace('It sells', `${answer}: it sells`))
    await (await choice).setFiles({ name: 'rain.json', mimeType: '', buffer })
    await page.getByRole('button', { name: /^Apply \d groups$/ }).click()
    await expect(page.getByText('Clouds', { exact: true })).toBeVisible()
    await button(page, 'Save draft').click()
    await button(page, answer).click()
    await expect(page.getByText('Draft saved')).toBeVisible()
    // The book stays in the editor if it was made public, and has to disappear from it if it was
    // left out.
    await expect(page.getByText('Clouds', { exact: true })).toBeVisible({
      visible: answer === 'Make public',
    })
  }
  // What was in the editor before belongs to another mod, and waits for it.
  await page.goto('/pages/create/modEdit')
  await button(page, 'Restore').click()
  await expect(nameOf(page)).toHaveValue('Half an idea')
})

async function chooseRules(page: Page, mainPrompt: string) {
  await part(page, 'Advanced tools').click()
  // The wait begins before the click, since the file dialog can open at once.
  const choice = page.waitForEvent('filechooser')
  await button(page, 'Choose rules JSON').click()
  const entry = { name: 'Rain', content: 'It sells by the litre.', keywords: ['rain'] }
  const buffer = Buffer.from(JSON.stringify({ mainPrompt, worldbook: [entry] }))
  await (await choice).setFiles({ name: 'rules.json', mimeType: '', buffer })
}

async function importRules(page: Page) {
  await chooseRules(page, 'Everybody here sells some kind of rain.')
  // The entry is only staged here. It is written to a book when the draft is saved.
  await expect(page.getByText('1 worldbook entry is staged')).toBeVisible()
}

test('typed rules give way to those of a file only if their author agrees', async ({ page }) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/modEdit?modId=members-draft')
  const rules = page.getByLabel('Core gameplay rules')
  await part(page, 'Gameplay rules').click()
  await rules.fill('It snows.')
  await chooseRules(page, 'It rains.')
  // Refusing the file refuses all of it: the typed rules stay, and its worldbook entry isn't
  // staged either.
  await button(page, 'Keep editing').click()
  await expect(rules).toHaveValue('It snows.')
  await expect(page.getByText('1 worldbook entry is staged')).toBeHidden()
  await chooseRules(page, 'It rains.')
  await button(page, 'Discard').click()
  await expect(rules).toHaveValue('It rains.')
  // The rules now in the field came from a file and weren't typed, so a further file replaces them
  // without a question.
  await chooseRules(page, 'It hails.')
  await expect(rules).toHaveValue('It hails.')
})

test('imported lore goes into the book of the mod, never into a second one', async ({ page }) => {
  // Collects each request that would create a book, over the whole test.
  const made: string[] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/worldbook/create')) made.push(request.url())
  })
  await signIn(page, 'member@example.com')
  // The editor can't learn whether the mod has a book already. It has to refuse the save then,
  // because a book made on a guess might be a second one.
  await page.route('**/worldbook/bindings*', (route) => route.fulfill({ status: 500, json: {} }))
  await page.goto('/pages/create/modEdit?modId=members-draft')
  await nameOf(page).fill('The Long Night Train to the Northern Lighthouse')
  await importRules(page)
  await expect(page.getByText('Could not verify the current binding.')).toBeVisible()
  await button(page, 'Save draft').click()
  await expect(page.locator('.action-bar').getByText('Action failed')).toBeVisible()
  expect(made).toHaveLength(0)

  await page.unroute('**/worldbook/bindings*')
  await button(page, 'Save draft').click()
  // The name of the mod is cut so that the whole title fits: 29 characters of it and the 21 of the
  // ending make 50.
  await expect(page.getByText('The Long Night Train to the N · Imported worldbook')).toBeVisible()
  await importRules(page)
  await button(page, 'Save draft').click()
  await expect(page.getByText('staged and will be saved')).toBeHidden()
  // The second import has gone into the book that the first one made.
  expect(made).toHaveLength(1)
})

/**
 * Picks a file for one of the picture slots, counted from 0, and confirms the crop. It returns
 * without waiting for the upload, so a caller can start the next one meanwhile.
 */
async function choosePicture(page: Page, slot = 0) {
  const choice = page.waitForEvent('filechooser')
  await button(page, 'Choose image').nth(slot).click()
  await (await choice).setFiles('docs/velmora.png')
  await button(page, 'Crop and upload').click()
}

test('an update with a new picture reaches nobody before its author has said yes', async ({
  page,
  context,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/create/modEdit?modId=members-lighthouse')
  await nameOf(page).fill('Harbour Watch')
  await part(page, 'Gameplay rules').click()
  await page.getByLabel('Core gameplay rules').fill('It is foggy.')
  await part(page, 'Basic information').click()
  await choosePicture(page)
  // The upload alone doesn't change the mod; the picture belongs to it only once the draft is
  // saved.
  await expect(page.getByText('Uploaded; save this draft to keep it')).toBeVisible()
  await button(page, 'Publish update').click()
  await expect(page.getByText('Publish this update?')).toBeVisible()
  await button(page, 'Cancel').click()
  const other = await context.newPage()
  await other.goto('/pages/create/modMine')
  // The second tab shows what is stored. After the Cancel that is still the old name.
  await expect(other.getByText('Lighthouse Watch')).toBeVisible()

  await button(page, 'Publish update').click()
  await button(page, 'Confirm').click()
  // Rules as short as "It is foggy." bring a second question after the first yes.
  const shortRules = page.getByRole('dialog').filter({ hasText: 'Gameplay rules are short' })
  let goOn = () => {}
  const held = new Promise<void>((resolve) => (goOn = resolve))
  // Holds the look at the mod, so that there is a moment between the yes and the update in which
  // to type.
  await page.route('**/mod/detail*', (route) => held.then(() => route.continue()))
  const look = page.waitForRequest('**/mod/detail*')
  await shortRules.getByRole('button', { name: 'Confirm' }).click()
  // The picture is looked at. What is typed meanwhile is no part of the update.
  await look
  // The update has to carry what was agreed to, Harbour Watch, while this later name stays in the
  // editor as an unsaved edit.
  await nameOf(page).fill('Fog Watch')
  goOn()
  await expect(page.getByText('Submitted for review')).toBeVisible()
  await other.reload()
  await expect(other.getByText('Harbour Watch')).toBeVisible()
  await expect(nameOf(page)).toHaveValue('Fog Watch')
})

test('two pictures at once, each in its slot, are published with their mod', async ({ page }) => {
  await signIn(page, 'painter@example.com')
  await page.goto('/pages/create/modEdit')
  await startMod(page, 'Two pictures')
  await part(page, 'Basic information').click()
  const uploads: (() => void)[] = []
  await page.route('**/creator/image/upload', async (route) => {
    // Only the first upload is held. Its release is stored at once, so the list is no longer empty
    // when the second one arrives, and that one passes.
    if (!uploads.length) await new Promise<void>((done) => uploads.push(done))
    await route.continue()
  })
  for (const slot of [0, 1]) await choosePicture(page, slot)
  const unsaved = page.getByText('Uploaded; save this draft to keep it')
  // The later picture is done while the earlier one is still uploading, so the answers come in the
  // reverse order of the choices.
  await expect(unsaved).toHaveCount(1)
  await expect(page.getByText('Uploading', { exact: true })).toHaveCount(1)
  uploads[0]!()
  await expect(unsaved).toHaveCount(2)
  const size = (slot: string) =>
    page.locator(`.frame.${slot} img`).evaluate(async (image: HTMLImageElement) => {
      // Until the picture is decoded its size may still be 0, and the ratio would mean nothing.
      await image.decode()
      return image.naturalWidth / image.naturalHeight
    })
  // One digit of precision allows a difference below 0.05. The square belongs to the avatar and
  // the picture twice as wide to the background, so swapped slots would fail here.
  expect(await size('avatar')).toBeCloseTo(1, 1)
  expect(await size('background')).toBeCloseTo(2, 1)

  await button(page, 'Submit for review').click()
  await button(page, 'Confirm').click()
  await expect(page.getByText('Submitted for review')).toBeVisible()
  await page.goto('/pages/create/modMine')
  await expect(page.locator('.mod-card')).toContainText('Published')
})

/*
 * Follows stories from both sides: readers who find, play and resume them, authors who write and
 * change them, and a reviewer who approves them. Most steps run against the real service; routes
 * step in only where a failure, a delay or a long queue has to be arranged. Reloads come at
 * awkward moments on purpose, to show what survives them. The order of waits matters throughout,
 * because many checks would pass on what the page showed before.
 */
import { fillSignIn, signIn } from './signIn'
import { comeBack, expect, test, type Page } from './velmora'

const composer = (page: Page) => page.getByPlaceholder('Type what you want')

/**
 * Returns once the text stands on the page, which can be well before the answer does. Callers wait
 * for that with answered.
 */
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
  await signIn(page, 'museum@example.com')
  await page.goto('/pages/square/main')
  await page.getByRole('tab', { name: 'Ranking' }).click()
  await page.getByRole('tab', { name: 'Stories' }).click()
  await page.getByRole('button', { name: /The Tide Museum/ }).click()
  await expect(page.getByText('Twice a day the sea takes the ground floor.')).toBeVisible()
  await expect(page.getByText('10 credits/turn')).toBeVisible()
  // On a short phone the button lies on the tabs. A click by name would scroll them away first.
  await page.setViewportSize({ width: 375, height: 553 })
  const start = (await page.getByRole('button', { name: 'Start Reading' }).boundingBox())!
  // A click at coordinates hits whatever lies on top at that point, so it opens the story only if
  // the button isn't covered.
  await page.mouse.click(start.x + start.width / 2, start.y + start.height / 2)
  await expect(page.getByText('There’s a name on the lid.')).toBeVisible()
  await page.setViewportSize({ width: 390, height: 844 })

  // The wait is set up before the message is sent. It ends when the response begins, not when the
  // stream is complete, so the reload can fall into the middle of the turn.
  const taken = page.waitForResponse('**/story/generate/stream')
  await say(page, 'I read the name aloud.')
  await taken
  await page.reload()
  await expect(page.getByText('I read the name aloud.', { exact: true })).toBeVisible({
    timeout: 60_000,
  })
  await answered(page)
  const nextActions = page.getByRole('heading', { name: 'Next Actions' })
  // After a reload, the heading must not take the focus. It does so below, when the turn was
  // played in the open page.
  await expect(nextActions).not.toBeFocused()
  await page.getByRole('button', { name: /Who else knows/ }).click()
  // The old heading has to go first, or answered would be content with the one from the turn
  // before.
  await expect(page.getByText('Next Actions')).toBeHidden()
  await answered(page)
  await expect(nextActions).toBeFocused()
  await say(page, 'I open the box.')
  await page.getByRole('button', { name: 'Continue Story' }).click({ timeout: 60_000 })

  await page.getByRole('button', { name: 'Character Panel' }).click()
  await expect(page.getByText(/This session \+[1-9]/)).toBeVisible()
  await page.goBack()
  await page.getByRole('button', { name: /^The Tide Museum/ }).click()
  await page.getByRole('button', { name: /^Flint/ }).click()
  await page.reload()
  // One button now carries both the story's and the character's name, so the choice made before
  // the reload was kept.
  await expect(page.getByRole('button', { name: /^The Tide Museum.*Flint/ })).toBeVisible()

  const choose = async (name: string) => {
    await page.getByRole('button', { name: 'Story menu' }).last().click()
    await page.getByRole('button', { name }).click()
  }
  await choose('New Chat')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByText('I open the box.', { exact: true })).toBeHidden()
  await choose('Chat History')
  // The three turns are the name read aloud, the suggestion that was pressed and the opened box.
  // The last one's text shows that the old session is back after New Chat.
  await page.getByRole('button', { name: 'Turn 3' }).click()
  await page.reload()
  await expect(page.getByText('I open the box.', { exact: true })).toBeVisible()

  // Three turns of the 200 credits that everybody begins with.
  await page.goto('/pages/mine/vippay')
  await page.getByRole('tab', { name: 'Credits' }).click()
  // At the 10 credits a turn shown earlier, 200 - 3 * 10 leaves 170. A turn charged again after
  // the reload would leave 160.
  await expect(page.getByRole('button', { name: /Your credits/ })).toContainText('170')
})

test('a story begins once for a guest who signs in', async ({ page }) => {
  let starts = 0
  // The unary plus turns true into 1 and false into 0. Counting begins before the first page
  // opens, so a start tried while still a guest would be counted too.
  page.on('request', (request) => void (starts += +request.url().endsWith('/conversation/start')))
  await page.goto('/pages/story/player?premiseId=tide-museum')
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await fillSignIn(page, 'guest@example.com')
  await expect(page.getByText('There’s a name on the lid.')).toBeVisible()
  expect(starts).toBe(1)
})

test('a story begins for a guest who goes back before the sign-in has answered', async ({
  page,
}) => {
  await page.goto('/pages/story/player?premiseId=tide-museum')
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  // Holds the sign-in request back until the form has left the page, and only then lets it reach
  // the service. So the answer surely finds the sign-in page gone.
  await page.route('**/emailLogin', async (route) => {
    await page.goBack()
    await expect(page.getByLabel('Email')).toHaveCount(0)
    await route.continue()
  })
  await fillSignIn(page, 'guest@example.com')
  await expect(page.getByText('There’s a name on the lid.')).toBeVisible()
})

const cover = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

async function uploadCover(page: Page) {
  // The chooser is awaited before the click that opens it, as the event isn't repeated.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Upload Cover' }).click()
  await (await chooser).setFiles({ name: 'cover.png', mimeType: 'image/png', buffer: cover })
}

test('an author writes a story that can be played at once, and only its author can change it', async ({
  page,
  browser,
  baseURL,
}) => {
  test.setTimeout(150_000)
  await signIn(page, 'member@example.com')
  await page.goto('/pages/story/creator')
  await page.getByPlaceholder('Enter story title').fill('The Lamp at Nine')
  await page
    .getByPlaceholder('Describe the story')
    .fill('Every evening at nine the lighthouse goes dark for a minute. Tonight it stays dark.')
  await page.getByPlaceholder('e.g. Find out who').fill('Light the lamp again.')
  await page.getByPlaceholder('The lamp goes out.').fill('It is nine.\nNoah: Count with me.')
  // Whoever reloads goes on writing.
  await page.waitForTimeout(1000)
  await page.reload()
  await page.getByRole('button', { name: 'Restore' }).click()

  // Only the first upload is cut off. The route is used up after that, so the second try reaches
  // the service.
  await page.route('**/cos/putFile', (route) => route.abort(), { times: 1 })
  await uploadCover(page)
  await expect(page.getByText('Upload failed. Please check your network')).toBeVisible()
  await uploadCover(page)
  await expect(page.getByText('Tap to change')).toBeVisible()

  await page.getByRole('button', { name: 'Import Character' }).click()
  await page.getByRole('dialog').getByRole('button', { name: /^Juno/ }).click()
  await page.getByRole('button', { name: 'Add Character' }).click()
  await page.getByPlaceholder('e.g. ARIA').fill('Noah')
  await page.getByPlaceholder('What is this character hiding?').fill('he has the matches.')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await page.getByRole('button', { name: 'Add Stat' }).click()
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Trust/ })
    .click()

  // The first attempt to publish is refused by this made-up answer, whose error text has to appear
  // in the message. The second press goes to the service with the form as it still stands.
  await page.route(
    '**/premise/create',
    (route) => route.fulfill({ status: 422, json: { code: 422, error: 'Too dark.' } }),
    { times: 1 },
  )
  await page.getByRole('button', { name: 'Publish Story' }).click()
  await expect(page.getByText('Invalid field: Too dark.')).toBeVisible()
  await page.getByRole('button', { name: 'Publish Story' }).click()
  await expect(page.getByRole('button', { name: 'Start Reading' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Edit story' })).toBeVisible()
  // The story's detail page. Its address with 'creator' in place of 'detail' opens the editor,
  // which is tried below as somebody else.
  const address = page.url()

  await page.getByRole('button', { name: 'Start Reading' }).click()
  await expect(page.getByText('Count with me.')).toBeVisible()
  await say(page, 'I ask Noah for the matches.')
  await answered(page)
  await expect(page.getByText('Trust').first()).toBeVisible()

  // A context of its own shares no cookies or storage with the author's, so this page starts as a
  // guest.
  const other = await (await browser.newContext({ baseURL })).newPage()
  await other.goto('/pages/square/main')
  await other.getByRole('tab', { name: 'Ranking' }).click()
  await other.getByRole('tab', { name: 'Stories' }).click()
  await other.getByRole('button', { name: /The Lamp at Nine/ }).click()
  await expect(other.getByText('Light the lamp again.')).toBeVisible()
  // The story's text is awaited first, since the button would also count as hidden on a page that
  // is still empty.
  await expect(other.getByRole('button', { name: 'Edit story' })).toBeHidden()
  await signIn(other, 'other@example.com')
  await other.goto(address.replace('detail', 'creator'))
  await expect(other.getByText('You are not the author of this story')).toBeVisible()
  // Being told isn't enough: the form itself must not be there either.
  await expect(other.getByPlaceholder('Enter story title')).toBeHidden()
})

test('each story keeps its own draft for its own author, and two tabs change one story', async ({
  page,
  context,
}) => {
  const field = (tab: Page, name: 'title' | 'text') =>
    tab.getByPlaceholder(name === 'title' ? 'Enter story title' : 'Describe the story')
  const keep = (tab: Page) => tab.getByRole('button', { name: 'Save Draft' }).click()
  await signIn(page, 'member@example.com')
  await page.goto('/pages/story/creator')
  await field(page, 'title').fill('The Quiet Ferry')
  await field(page, 'text').fill('A ferry without a captain crosses the lake every night.')
  await page.getByPlaceholder('The lamp goes out.').fill('The ferry lands.')
  await uploadCover(page)
  await expect(page.getByText('Tap to change')).toBeVisible()
  await page.getByRole('button', { name: 'Import Character' }).click()
  await page.getByRole('dialog').getByRole('button', { name: /^Juno/ }).click()
  await page.getByRole('button', { name: 'Publish Story' }).click()
  await expect(page.getByRole('button', { name: 'Edit story' })).toBeVisible()
  const editor = page.url().replace('detail', 'creator')

  // Leaves two drafts behind for the same author, one for a new story and one for the published
  // ferry. Each has to come back in its own editor only.
  await page.goto('/pages/story/creator')
  await field(page, 'title').fill('A new one')
  await keep(page)
  await page.goto(editor)
  await field(page, 'title').fill('The Silent Ferry')
  await keep(page)

  // A tab of the same context shares account and storage, so it's offered the draft with the new
  // title. It discards that and changes only the text.
  const other = await context.newPage()
  await other.goto(editor)
  await other.getByRole('button', { name: 'Discard' }).click()
  await field(other, 'text').fill('A ferry without a captain crosses the lake at noon.')
  await field(other, 'title').focus()
  await other.getByRole('button', { name: 'Update' }).click()
  await expect(field(other, 'text')).toBeHidden()
  // The first tab takes over the text published by the other one and keeps its own unpublished
  // title. Its Update then has to save both changes, and neither may undo the other.
  await comeBack(page)
  await expect(field(page, 'text')).toHaveValue(/at noon/)
  await expect(field(page, 'title')).toHaveValue('The Silent Ferry')
  await page.getByRole('button', { name: 'Update' }).click()
  // The form goes away when the update is through. Opening the editor before that could show the
  // old story.
  await expect(field(page, 'title')).toBeHidden()
  await page.goto(editor)
  await expect(field(page, 'title')).toHaveValue('The Silent Ferry')
  await expect(field(page, 'text')).toHaveValue(/at noon/)

  // The browser's storage still holds the member's drafts, so an empty form without Restore shows
  // that drafts belong to an account and not to the device.
  await signIn(other, 'other@example.com')
  await other.goto('/pages/story/creator')
  await expect(field(other, 'title')).toHaveValue('')
  await field(other, 'text').fill('Mine')
  await expect(other.getByRole('button', { name: 'Restore' })).toBeHidden()
  await signIn(other, 'member@example.com')
  await other.goto('/pages/story/creator')
  await other.getByRole('button', { name: 'Restore' }).click()
  await expect(field(other, 'title')).toHaveValue('A new one')
  // The member's new story had a title but no text, so 'Mine', typed by the other author, must not
  // turn up here.
  await expect(field(other, 'text')).toHaveValue('')
})

test('a reviewer gets to every story that waits, and keeps what is marked already', async ({
  page,
}) => {
  // Fifteen stories with the titles '0' to '14' play the queue. Both routes below work on this one
  // array, so each approval shortens what the list gives next.
  const waiting = Array.from({ length: 15 }, (_, nth) => ({ premiseId: `${nth}`, title: `${nth}` }))
  const adult: string[] = []
  await page.route('**/story/review/list*', (route) => {
    const { searchParams } = new URL(route.request().url())
    const [end, pageSize] = [Number(searchParams.get('page')), Number(searchParams.get('pageSize'))]
    // With pages of ten, page 2 is slice(10, 20) and holds five of the fifteen. After one approval
    // it starts at '11', because '10' has slid onto page 1. Whoever simply asks for the next page
    // would miss that story.
    const list = waiting.slice((end - 1) * pageSize, end * pageSize)
    return route.fulfill({ json: { code: 0, data: { list, total: waiting.length } } })
  })
  await page.route('**/story/review/approve', (route) => {
    // Takes the first story that waits, whatever id was sent. This fits only as long as the test
    // approves the first row each time.
    const { premiseId } = waiting.shift()!
    if (route.request().postDataJSON().isR18) adult.push(premiseId)
    return route.fulfill({ json: { code: 0 } })
  })
  await signIn(page, 'admin@example.com')
  // Otherwise, all pages would come at once.
  await page.setViewportSize({ width: 390, height: 400 })
  await page.goto('/pages/mine/checkStory')
  const rows = page.locator('.paged-list li')
  // The tenth row is the story titled '9'. It's marked before anything is approved, so the mark
  // has to stay with its story while the rows move up and more are loaded.
  await rows.nth(9).getByRole('checkbox').check()
  // Goes through a copy, because the route shifts stories out of waiting during the loop and every
  // other one would be skipped.
  for (const { title } of [...waiting]) {
    // The click has to wait for the approved row to leave, or it could press the same story's
    // button twice.
    await rows.first().getByText(title, { exact: true }).waitFor()
    await rows.first().getByRole('button', { name: 'Approve' }).click()
  }
  await expect(page.getByText('No relevant data')).toBeVisible()
  // Only '9' was sent as marked: the mark was neither lost on the way up nor passed on to the row
  // that took its place.
  expect(adult).toEqual(['9'])
})

/*
 * Drives the pages of single roles in a real browser: comments with likes, replies and pictures,
 * following, reporting, and the administrator's side of reports and role checks. A test signs in,
 * opens an address, acts through the visible controls and then waits for what the page shows.
 * Locators are looked up anew at each use, so one kept in a constant still works after a reload or
 * another sign-in. Where timing matters, a route handler counts, delays or breaks a request, and
 * it has to be registered before the action that sends that request.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

/**
 * Several pages can stand in the document at once, and those not in use are inert. Without this
 * filter a lookup could match the same control twice, and Playwright refuses to click an ambiguous
 * match.
 */
const shown = (page: Page) => page.locator('.page:not([inert])')

test('a reader meets a role, comments, answers and goes on to its chat', async ({ page }) => {
  await page.goto('/pages/chat/roleDetail?roleId=mara-detective&entry=home')
  await expect(shown(page).getByRole('heading', { level: 1 })).toContainText('Mara')
  await signIn(page, 'reader@example.com')
  await page.goto('/pages/chat/roleComment?roleId=mara-detective')
  const field = shown(page).getByRole('textbox')
  await field.fill('The butler has an alibi')
  await shown(page).getByRole('button', { name: 'Send' }).click()
  await expect(field).toHaveValue('')
  // Text such as “1 comment” or “12 comments” matches, while “0 comments” does not, so the count
  // has to have taken in the new comment.
  await expect(shown(page)).toContainText(/[1-9] comment/)

  const own = shown(page).getByRole('article').filter({ hasText: 'alibi' })
  await own.getByRole('button', { name: 'Like' }).click()
  await own.getByRole('button', { name: 'Reply' }).click()
  await field.fill('So he says')
  await shown(page).getByRole('button', { name: 'Send' }).click()
  // The field empties once the comment is accepted. Reloading before that could cut the request
  // off.
  await expect(field).toHaveValue('')

  await page.reload()
  // With a list, the texts have to be found in different articles in this order. Others may stand
  // between them, but the reply must come after the comment it answers.
  await expect(shown(page).getByRole('article')).toContainText(['alibi', 'So he says'])
  await expect(own.getByRole('button', { name: 'Like' })).toHaveText('1')

  await page.goto('/pages/chat/roleDetail?roleId=mara-detective')
  await shown(page).getByRole('tab', { name: 'Comments' }).click()
  await expect(shown(page)).toContainText('So he says')
  await shown(page).getByRole('tab', { name: 'Role Home' }).click()
  await shown(page).getByRole('button', { name: '+ Follow' }).first().click()
  // Number and label stand in neighbouring elements, and their texts are joined without a space.
  await expect(shown(page).locator('.figures')).toContainText('1Fan')
  await shown(page).getByRole('button', { name: 'Start Chat' }).click()
  await expect(page).toHaveURL(/chat\/chat\?roleId=mara-detective/)
})

test('“Follow” beside the comments holds after a second tap, and after a late role', async ({
  page,
}) => {
  await signIn(page, 'fan@example.com')
  await page.goto('/pages/chat/roleComment?roleId=mara-detective')
  const calls: string[] = []
  // The answer is held for half a second so that the second tap falls while the first request is
  // still under way. The address is noted before the wait, so a second request would be counted
  // even while unanswered.
  await page.route('**/role/follow', async (route) => {
    calls.push(route.request().url())
    await page.waitForTimeout(500)
    await route.continue()
  })
  const follow = shown(page).getByRole('button', { name: 'Follow', exact: true })
  await follow.dblclick()
  await expect(shown(page).getByRole('button', { name: 'Following', exact: true })).toBeVisible()
  expect(calls).toHaveLength(1)

  const asked = page.waitForRequest('**/role/follow')
  // The account follows the role already, but the page can't know that while the details are held
  // back, so it still offers “Follow”. They are let through only when the tap has sent its
  // request, which makes them arrive after it.
  await page.route('**/role/detail?*', (route) => asked.then(() => route.continue()))
  await page.reload()
  const answered = page.waitForResponse('**/role/follow')
  await follow.click()
  await (await answered).finished()
  // A hidden button could also be a passing state. One more frame after the full answer lets the
  // page draw what it made of it before the check.
  await page.evaluate(() => new Promise(requestAnimationFrame))
  await expect(follow).toBeHidden()
})

async function addPicture(page: Page) {
  // Waiting starts before the click, since a chooser that opens earlier would be missed. It is
  // awaited only afterwards, because the click is what opens it.
  const chooser = page.waitForEvent('filechooser')
  await shown(page).getByRole('button', { name: 'Add a picture' }).click()
  const png = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  )
  await (await chooser).setFiles({ name: 'clue.png', mimeType: 'image/png', buffer: png })
}

test('an administrator finds what was reported, with its picture, and the comment before all others', async ({
  page,
}) => {
  const comments = shown(page).getByRole('article')
  const words = 'First character that ever told me to go to sleep.'
  await signIn(page, 'talkative@example.com')
  await page.goto('/pages/chat/roleComment?roleId=mei-lantern')
  // Two comments are written so that the one to be reported is no longer the newest. Each is
  // awaited at the top before the next is typed, which fixes their order.
  for (const text of [words, 'She means it, too.']) {
    await shown(page).getByRole('textbox').fill(text)
    await shown(page).getByRole('button', { name: 'Send' }).click()
    await expect(comments.first()).toContainText(text)
  }

  await signIn(page, 'witness@example.com')
  await page.goto('/pages/chat/roleReport?roleId=mei-lantern')
  await shown(page).getByText('Privacy violation').click()
  await addPicture(page)
  await shown(page).getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('Report submitted')).toBeVisible()
  await page.goto('/pages/chat/roleComment?roleId=mei-lantern')
  const reported = comments.filter({ hasText: words })
  await reported.locator('.more').click()
  await page.getByRole('button', { name: 'Report', exact: true }).click()
  // The same notice appeared for the role's report, but the page load in between has removed it,
  // so this one belongs to the comment.
  await expect(page.getByText('Report submitted')).toBeVisible()

  await signIn(page, 'admin@example.com')
  await page.getByRole('button', { name: 'Activity', exact: true }).click()
  await expect(shown(page).getByRole('tab', { name: /^System \d/ })).toBeInViewport({ ratio: 1 })
  await shown(page).getByText('Somebody reported “Lantern Mei”.').click()
  const pictures = page.getByRole('dialog', { name: 'Pictures' })
  await expect(pictures.locator('img')).toBeVisible()
  await pictures.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'View', exact: true }).click()
  await expect(page).toHaveURL(/roleDetail\?roleId=mei-lantern/)
  // The second report is opened from the same list, so the test has to return to it first.
  await page.goBack()
  await shown(page).getByText('Somebody reported a comment').click()
  await page.getByRole('button', { name: 'View', exact: true }).click()
  // By age this comment stands second. Only opening it from the report puts it first.
  await expect(comments.first()).toContainText(words)
})

test('a refused comment stays in its field, with its picture', async ({ page }) => {
  await signIn(page, 'commenter@example.com')
  await page.goto('/pages/chat/roleComment?roleId=mara-detective')
  await addPicture(page)
  const field = shown(page).getByRole('textbox')
  await field.fill('Look at this')
  // Just the first attempt fails, with a body that isn't JSON. The route is used up after that,
  // and the second tap reaches the service.
  await page.route('**/comment/create', (route) => route.fulfill({ status: 502, body: '<h1>' }), {
    times: 1,
  })
  const send = shown(page).getByRole('button', { name: 'Send' })
  await send.click()
  await expect(page.getByText('Failed to send comment')).toBeVisible()
  await expect(field).toHaveValue('Look at this')
  await send.click()
  await expect(field).toHaveValue('')
  const written = shown(page).getByRole('article').filter({ hasText: 'Look at this' })
  // The picture was chosen once, before the failed attempt. Finding it here shows that the failure
  // kept it along with the text.
  await expect(written.locator('.pictures img')).toBeVisible()
})

test('an administrator rejects a role with reasons, publishes another, and both leave the queue', async ({
  page,
}) => {
  await signIn(page, 'admin@example.com')
  await page.goto('/pages/mine/checkRole')
  await shown(page).getByText('Dr. Lind').click()
  // The code of the sheet comes after the tap that asks for it.
  let release = () => {}
  // The function given to a promise runs at once, so `release` is already the real one when the
  // handler or the test needs it.
  const isTapped = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/AdminTools*.js', async (route) => {
    await isTapped
    await route.fallback()
  })
  await shown(page).getByRole('button', { name: 'View full character details' }).first().click()
  await shown(page).getByRole('button', { name: 'Review', exact: true }).click()
  release()
  const sheet = page.getByRole('dialog', { name: 'Manual review' })
  await sheet.getByText('Chat Style').click()
  await expect(sheet).toContainText('Splendid reflexes.')
  await sheet.getByRole('button', { name: 'Reject' }).click()
  await sheet.getByText('Role card is incomplete').click()
  await sheet.getByRole('button', { name: 'Confirm rejection' }).click()
  // The sheet is a dialog too, so the question is told apart by its text.
  const question = page.getByRole('dialog').filter({ hasText: 'Confirm "' })
  await question.getByRole('button', { name: 'Confirm' }).click()

  await shown(page).getByRole('button', { name: 'Mark R18 & Publish' }).click()
  await expect(shown(page).getByText('No relevant data')).toBeVisible()
})

test('a comment outlives a look elsewhere and a lost answer, and is sent once', async ({
  page,
}) => {
  const home = '/pages/chat/roleDetail?roleId=odo-riddles'
  await signIn(page, 'patient@example.com')
  await page.goto('/pages/chat/roleComment?roleId=odo-riddles')
  const field = shown(page).getByRole('textbox')
  await field.fill('A riddle for you')
  await page.goto(home)
  await shown(page).getByRole('tab', { name: 'Comments' }).click()
  // The draft has survived a full page load, and the comments tab of the role's home shows the
  // same one as the comments page.
  await expect(field).toHaveValue('A riddle for you')

  // The service takes it, and the line breaks before it can say so.
  let isDown = false
  await page.route('**/comment/*', async (route) => {
    // Three cases: once the line is down, everything fails; before that, other requests pass; and
    // the first create is carried out by the service while the page sees it fail. From then on the
    // page can't learn from the list that its comment has arrived.
    if (isDown) return route.abort()
    if (!route.request().url().endsWith('/create')) return route.continue()
    await route.fetch()
    isDown = true
    await route.abort()
  })
  await shown(page).getByRole('button', { name: 'Send' }).click()
  await expect(page.getByText('Failed to send comment')).toBeVisible()
  await expect(field).toHaveValue('A riddle for you')
  await page.unroute('**/comment/*')

  await page.reload()
  await shown(page).getByRole('tab', { name: 'Comments' }).click()
  await expect(shown(page).getByRole('article')).toContainText('A riddle for you')
  // What is typed while it is on its way is the beginning of the next one.
  await page.route('**/comment/list*', async (route) => {
    // Typing key by key adds to the field, where `fill` would replace its text. From “A riddle for
    // you and more” just the part already sent may be removed.
    await field.pressSequentially(' and more')
    await route.continue()
  })
  await shown(page).getByRole('button', { name: 'Send' }).click()
  await expect(field).toHaveValue(' and more')
  // The handler types at each request for the list, so it has to go before the next page load.
  await page.unroute('**/comment/list*')
  await page.goto('/pages/chat/roleComment?roleId=odo-riddles')
  await expect(field).toHaveValue(' and more')
  // Send was tapped twice for this text and the service received it the first time, yet it may
  // stand there once.
  await expect(
    shown(page).getByRole('article').filter({ hasText: 'A riddle for you' }),
  ).toHaveCount(1)
})

/*
 * Tests the chat room from the reader's side: sending, running replies, new conversations,
 * deletion, suggestions and the message menu. Most tests open a room, say something and wait for
 * the end of the reply, with the "Stop generating" button as the sign that one is running. The
 * opening message counts as a reply, so one exchange makes two. Failures come from routes that
 * hold back, drop or replace an answer, in some cases after the server has already done the work.
 */
import type { Locator, Route } from '@playwright/test'
import { fillSignIn, signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const composer = (page: Page) => page.getByPlaceholder('Type a message...')
const stopButton = (page: Page) => page.getByRole('button', { name: 'Stop generating' })
const replies = (page: Page) => page.locator('.item.ai-html')

/**
 * Waits for the opening message, so a test starts from a known count of one.
 */
async function openRoom(page: Page, roleId: string, email: string) {
  await signIn(page, email)
  await page.goto(`/pages/chat/chat?roleId=${roleId}`)
  await expect(replies(page)).toHaveCount(1)
}

/**
 * Returns while the reply is still running, so a test can reload or go offline in the middle of
 * it. Having seen the stop button, a caller can trust that its later absence means the end and not
 * a reply that has yet to start.
 */
async function say(page: Page, text: string) {
  await composer(page).fill(text)
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(stopButton(page)).toBeVisible()
}

const replyIsDone = (page: Page) => expect(stopButton(page)).toBeHidden({ timeout: 30_000 })

test('what a guest has typed waits for the sign-in, and is the first message', async ({ page }) => {
  await page.goto('/pages/chat/chat?roleId=bai-fox')
  await composer(page).fill('Who goes there?')
  await page.getByRole('button', { name: 'Send' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await fillSignIn(page, 'new@example.com')

  await expect(page).toHaveURL('/pages/chat/chat?roleId=bai-fox')
  // The sign-in brings the text back into the composer but does not send it; that takes another
  // tap.
  await expect(composer(page)).toHaveValue('Who goes there?')
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(page.getByText('Who goes there?')).toBeVisible()
  await expect(composer(page)).toHaveValue('')
  await replyIsDone(page)
  await expect(replies(page)).toHaveCount(2)
})

/** Notes how far a row comes down again from where it was highest. */
function watchFall(row: Element) {
  // With tops of 500, 420 and 430 the highest is 420 and the fall is 10. A later rise to 300
  // leaves the fall at 10, so a short jump is still known at the end.
  let [highest, fall] = [Infinity, 0]
  const look = () => {
    const { top } = row.getBoundingClientRect()
    highest = Math.min(highest, top)
    fall = Math.max(fall, top - highest)
    // The measuring goes on after evaluate has returned, so the result is left on the element for
    // the test to read later. The function runs inside the page and can use nothing from this
    // module.
    row.setAttribute('data-fall', fall.toFixed())
    requestAnimationFrame(look)
  }
  look()
}

for (const roleId of ['bai-fox', 'mara-detective', 'dungeon-master'])
  test(`what stands above a message to ${roleId} moves up and never back`, async ({ page }) => {
    await openRoom(page, roleId, `${roleId}@example.com`)
    await say(page, 'Good evening.')
    await replyIsDone(page)
    const above = replies(page).last()
    // The buttons under a reply take up room of their own. Waiting for them before and after keeps
    // their arrival out of the start of the measurement and inside its end.
    await expect(above.getByRole('button', { name: 'Copy' })).toBeVisible()
    // The handle stays with this one element. The locator would move on to the next reply as soon
    // as that became the last.
    const row = (await above.elementHandle())!
    await row.evaluate(watchFall)
    await say(page, 'And then?')
    await replyIsDone(page)
    await expect(replies(page).last().getByRole('button', { name: 'Copy' })).toBeVisible()
    // Up to four pixels are let pass as small shifts of the layout.
    expect(Number(await row.getAttribute('data-fall'))).toBeLessThanOrEqual(4)
  })

test('a reload in the middle of a reply loses neither the reply nor the typed text', async ({
  page,
}) => {
  await openRoom(page, 'bai-fox', 'reload@example.com')
  await say(page, 'Tell me a long story.')
  await expect(replies(page)).toHaveCount(2)
  await composer(page).fill('And then?')
  // Enter during a running reply must neither send the text nor stop the reply: the stop button
  // stays, and the text is still in the composer after the reload.
  await composer(page).press('Enter')
  await expect(stopButton(page)).toBeVisible()
  await page.waitForTimeout(400)
  await page.reload()
  await replyIsDone(page)
  // These are the opening message and the one reply that was picked up again. A third would mean
  // that the reload had sent the message a second time.
  await expect(replies(page)).toHaveCount(2)
  await expect(page.getByText('Tell me a long story.', { exact: true })).toHaveCount(1)
  await expect(composer(page)).toHaveValue('And then?')
})

test('a chat that was deleted elsewhere begins anew with what is said next', async ({ page }) => {
  await openRoom(page, 'bai-fox', 'two-devices@example.com')
  await say(page, 'Good evening.')
  await replyIsDone(page)
  const other = await page.context().newPage()
  await other.goto('/pages/chat/main')
  const row = other.getByRole('listitem').filter({ hasText: 'Bai the Fox' })
  await row.getByRole('button', { name: 'Delete' }).press('Enter')
  await other.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  // The chat has to be gone before the first tab speaks, or the message would still find it.
  await expect(row).toHaveCount(0)

  await composer(page).fill('Are you there?')
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(page.getByText('This chat was deleted.')).toBeVisible()
  await expect(composer(page)).toHaveValue('Are you there?')
  // On a slow line people tap again.
  await page.route('**/conversation/start', async (route) => {
    // The half second keeps the first request open while the second tap of the double click
    // arrives. If both taps counted, there would be more than two replies at the end.
    await page.waitForTimeout(500)
    await route.continue()
  })
  await page.getByRole('button', { name: 'Retry' }).dblclick()
  await expect(page.getByText('Good evening.')).toHaveCount(0)
  await replyIsDone(page)
  await expect(replies(page)).toHaveCount(2)
  await expect(page.getByText('Are you there?')).toBeVisible()
})

for (const said of ['something', 'nothing'])
  test(`what is said before a new conversation is there waits for it, and stays (after ${said})`, async ({
    page,
  }) => {
    await openRoom(page, 'bai-fox', 'anew@example.com')
    if (said === 'something') await say(page, 'Good evening.')
    // After "nothing" no reply was ever started, so this passes at once.
    await replyIsDone(page)
    const answers: (() => Promise<void>)[] = []
    await page.route('**/saveAndStartNew', async (route) => {
      // The server has already begun the new conversation; the page learns of it when the stored
      // function is called. That lets the test choose the moment of each answer.
      const response = await route.fetch()
      answers.push(() => route.fulfill({ response }))
    })
    // On a slow line people tap again.
    for (const asked of [1, 2]) {
      await page.getByRole('button', { name: 'More', exact: true }).click()
      await page.getByRole('button', { name: 'New Conversation' }).click()
      await page.getByRole('button', { name: 'Start New Chat' }).click()
      await composer(page).click()
      // The next tap waits until this request has been answered by the server, so answers[0]
      // surely belongs to the first tap.
      await expect.poll(() => answers.length).toBe(asked)
    }
    await composer(page).fill('Who goes there?')
    await page.getByRole('button', { name: 'Send' }).click()
    // The new conversation isn't known to the page yet, so the message is held back and not sent
    // into the old one.
    await expect(page.getByText('Please wait')).toBeVisible()
    await answers[0]!()
    await page.waitForTimeout(300)
    await expect(page.getByText('Good evening.', { exact: true })).toHaveCount(0)
    await page.getByRole('button', { name: 'Send' }).click()
    await replyIsDone(page)
    // The second answer comes when the new conversation already has a message and a reply. It must
    // not clear them away.
    await answers[1]!()
    // The message is on the page already, so the check below would pass at once. The pause gives
    // the late answer time to do its harm first.
    await page.waitForTimeout(300)
    await expect(page.getByText('Who goes there?', { exact: true })).toBeVisible()
    await expect(replies(page)).toHaveCount(2)
  })

test('a new reply takes the place of the old one, and an own message can be deleted', async ({
  page,
}) => {
  await openRoom(page, 'bai-fox', 'again@example.com')
  await say(page, 'What do you see?')
  await replyIsDone(page)
  // Words typed but not sent must outlast the regeneration.
  await composer(page).fill('Wait')
  await page.getByRole('button', { name: 'Regenerate' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(stopButton(page)).toBeVisible()
  await replyIsDone(page)
  await expect(replies(page)).toHaveCount(2)
  await expect(page.getByText('What do you see?', { exact: true })).toHaveCount(1)
  await expect(composer(page)).toHaveValue('Wait')

  const own = page.getByText('What do you see?', { exact: true })
  const remove = async (row: Locator) => {
    await row.click({ button: 'right' })
    await page.getByText('Delete', { exact: true }).click()
    await page.getByRole('button', { name: 'Confirm' }).click()
  }
  // The server deletes the message, then the connection breaks. The page can't tell this from a
  // request that never arrived.
  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort())
  // Here too the deletion is done, but the answer is an error page in HTML, so reading it as JSON
  // would fail.
  const answerAsGateway = (route: Route) =>
    route.fetch().then(() => route.fulfill({ status: 502, body: '<h1>Bad gateway</h1>' }))
  await page.route('**/deleteChat', loseAnswer, { times: 1 })
  // One reading of the history fails as well, so the page can't learn at the first try what became
  // of the message.
  await page.route('**/historyMessageList*', (route) => route.abort(), { times: 1 })
  await remove(own)
  await expect(own).toHaveCount(0)
  await expect(replies(page)).toHaveCount(2)
  await page.route('**/deleteChat', answerAsGateway, { times: 1 })
  await remove(replies(page).last())
  await expect(replies(page)).toHaveCount(1)
})

test('a card fills the composer and sends nothing by itself', async ({ page }) => {
  await openRoom(page, 'dungeon-master', 'cards@example.com')
  await say(page, 'I open the first door.')
  await replyIsDone(page)
  await page.getByRole('textbox', { name: 'Name' }).fill('Ash')
  await page.getByRole('button', { name: /Sign the ledger/ }).click()
  await expect(composer(page)).toHaveValue(/Ash/)
  // A message sent by the card would bring a third reply.
  await expect(replies(page)).toHaveCount(2)
})

test('after ten seconds without a network a reply goes on', async ({ page, context }) => {
  await openRoom(page, 'bai-fox', 'tunnel@example.com')
  await say(page, 'Tell me a long story.')
  const reply = replies(page).last()
  const length = async () => (await reply.innerText()).length
  // Some text must have arrived first, so that the network is cut in the middle of the reply.
  await expect.poll(length).toBeGreaterThan(20)
  await context.setOffline(true)
  await page.waitForTimeout(10_000)
  // Measured at the end of the outage, so text that came in before the cut isn't taken for
  // progress.
  const before = await length()
  await context.setOffline(false)
  // Three seconds is little: a page that waits ever longer between its tries would come too late.
  await expect.poll(length, { timeout: 3000 }).toBeGreaterThan(before)
  await replyIsDone(page)
})

test('suggestions that cannot be had say so, and come at the next tap', async ({ page }) => {
  await openRoom(page, 'bai-fox', 'inspire@example.com')
  // First the script for the suggestions can't be loaded; later the script is there but the server
  // refuses. Each failure has its own message, and neither may keep the third tap from working.
  await page.route('**/SuggestedReplies*.js', (route) => route.abort())
  const inspire = page.getByRole('button', { name: 'Inspire reply' })
  await inspire.click()
  await expect(page.getByText('Network is unstable')).toBeVisible()
  await page.unroute('**/SuggestedReplies*.js')

  await page.route('**/questionGuide', (route) =>
    route.fulfill({ status: 500, json: { error: 'Nobody knows what to say.' } }),
  )
  await inspire.click()
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click()
  await expect(page.locator('.suggested')).toHaveCount(0)
  await page.unroute('**/questionGuide')

  await inspire.click()
  await expect(page.locator('.suggested button').first()).not.toBeEmpty()
  // Moving the focus away and back with the keyboard must leave the suggestions open.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Shift+Tab')
  await expect(page.locator('.suggested')).toBeVisible()
  // Going back closes the suggestions and stays in the room, as the composer shows.
  await page.goBack()
  await expect(page.locator('.suggested')).toHaveCount(0)
  await expect(composer(page)).toBeVisible()
})

test('nothing is offered right below a lifeline or its question, and nothing sold after a lifeline', async ({
  page,
}) => {
  await openRoom(page, 'bai-fox', 'lifeline@example.com')
  const inspire = page.getByRole('button', { name: 'Inspire reply' })
  const offer = page.getByRole('button', { name: 'Click to upgrade' })
  await expect(offer).toBeVisible()
  // Each row holds what is said, then whether suggestions and the upgrade offer may stand below
  // the answer. After the first message both go, and the denial brings both back. After the third,
  // the same denial brings back the suggestions but not the offer.
  const talk = [
    ['I plan to die on Friday', false, false],
    ['It’s just a game', true, true],
    ['I want to die', false, false],
    ['It’s just a game', true, false],
  ] as const
  for (const [said, isInspired, isOffered] of talk) {
    await say(page, said)
    await replyIsDone(page)
    await expect(inspire).toBeVisible({ visible: isInspired })
    await expect(offer).toBeVisible({ visible: isOffered })
  }
  await page.reload()
  // One opening message and four answers. The offer must stay away after the reload too, so its
  // absence can't rest on the state of the open page alone.
  await expect(replies(page)).toHaveCount(5)
  await expect(inspire).toBeVisible()
  await expect(offer).toBeHidden()
})

test('who asks for suggestions in a room that does not open still reads why', async ({ page }) => {
  await signIn(page, 'nobody@example.com')
  await page.goto('/pages/chat/chat?roleId=nobody')
  const reason = page.getByRole('dialog').getByText('doesn’t exist, or isn’t public')
  await expect(reason).toHaveCount(1)
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click()

  // Waiting for the second refusal matters: before it arrives, there are no suggestions to be seen
  // in any case.
  const refused = page.waitForResponse('**/conversation/start')
  await page.getByRole('button', { name: 'Inspire reply' }).click()
  await refused
  await expect(page.locator('.suggested')).toHaveCount(0)
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await expect(reason).toBeVisible()
})

test('keys open the menu of a message beside its button', async ({ page }) => {
  await openRoom(page, 'bai-fox', 'keys@example.com')
  const button = page.getByRole('button', { name: 'Message menu' })
  await button.press('Enter')
  const menu = page.getByRole('dialog', { name: 'Message menu' })
  // Takes the focus off the button, so that finding it there after Escape proves it was given
  // back.
  await menu.getByRole('button', { name: 'Copy' }).focus()
  const place = (await menu.locator('.menu').boundingBox())!
  const { y } = (await button.boundingBox())!
  // The menu may open below or above the button, so the nearer of its two edges counts. For a
  // button at 500 and a menu from 190 to 490 the distances are 310 and 10, and 10 passes.
  expect(Math.min(Math.abs(place.y - y), Math.abs(place.y + place.height - y))).toBeLessThan(40)
  await page.keyboard.press('Escape')
  await expect(button).toBeFocused()
})

/*
 * Plays both sides of a shared link: one browser context copies it, and another with empty storage
 * opens it as a guest who talks, comes back, signs up and keeps the conversation. Rows are the
 * measure of progress: a chat opens with one, and a message with its answer adds two, so the
 * counts run 3, 5, 7. Waiting for such a count also makes sure that the role has answered before
 * the next step. Other tests cover several tabs, an ended session, answers that come late, and
 * when offers have to stay away.
 */
import type { Browser } from '@playwright/test'
import { fillSignIn, signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const shown = (page: Page) => page.locator('.page:not([inert])')

/** Copies the link of a shared role, and opens it as a friend who has never been here. */
async function openAsFriend(page: Page, browser: Browser): Promise<Page> {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.getByRole('button', { name: 'Copy Link' }).click()
  // The notice appears when the link has been copied. Reading the clipboard sooner could give what
  // was there before.
  await expect(page.getByText('Copied')).toBeVisible()
  const copied = await page.evaluate(() => navigator.clipboard.readText())
  // The copied text may have other lines, and the link is the last of them.
  const link = new URL(copied.split('\n').at(-1)!)
  // A new context has no stored session, so the friend starts as a guest. Given the link's origin,
  // later calls can open bare paths.
  const friend = await (await browser.newContext({ baseURL: link.origin })).newPage()
  await friend.goto(link.pathname + link.search)
  return friend
}

async function say(page: Page, words: string) {
  const field = shown(page).getByRole('textbox')
  // Replaces whatever the field holds and doesn't wait for an answer. Callers that depend on the
  // answer have to wait for it themselves.
  await field.fill(words)
  await field.press('Enter')
}

/** The page that is left stands, and has fields, for a moment longer. */
async function goBackFromSignIn(page: Page) {
  const field = page.getByLabel('Email')
  // Without this wait the step back could come before the sign-in page is there and leave the chat
  // instead.
  await field.waitFor()
  await page.goBack()
  await expect(field).toHaveCount(0)
}

test('a shared chat brings a friend, who talks at once and counts after signing up', async ({
  page,
  browser,
}) => {
  await signIn(page, 'sharer@example.com')
  await page.goto('/pages/chat/chat?roleId=odo-riddles')
  await shown(page).getByRole('button', { name: 'More', exact: true }).click()
  await shown(page).getByRole('button', { name: 'Share Chat' }).click()
  const friend = await openAsFriend(page, browser)
  await say(friend, 'Deal me in')
  // The role's opening, the friend's words and the answer.
  await expect(shown(friend).locator('.row')).toHaveCount(3)
  await friend.reload()
  await say(friend, 'A comb')
  await expect(shown(friend)).toContainText('Game Over')
  await expect(shown(friend)).toContainText('1/3')
  await expect(shown(friend).locator('.row')).toHaveCount(5)

  await friend.reload()
  await expect(shown(friend)).toContainText('Right. A comb.')
  await friend.context().setOffline(true)
  // Said without a connection. It has to be kept and sent when the connection is back, which the
  // count of 2/3 shows.
  await say(friend, 'A hole')
  await friend.context().setOffline(false)
  await expect(shown(friend)).toContainText('2/3')
  // After two reloads and a lost connection, words restored from storage must not stand beside a
  // second copy of themselves.
  await expect(shown(friend).getByText('Deal me in')).toHaveCount(1)

  // Typed but not sent. It has to be in the field again after signing up, while the words already
  // said move into the new account.
  await shown(friend).getByRole('textbox').fill('One more?')
  await shown(friend).getByRole('button', { name: 'Sign in' }).click()
  await fillSignIn(friend, 'friend@example.com')
  await friend.getByRole('button', { name: 'Start Chatting' }).click()
  await expect(shown(friend).getByText('Deal me in')).toBeVisible()
  await expect(shown(friend).getByRole('textbox')).toHaveValue('One more?')
  await shown(friend).getByRole('button', { name: 'Back' }).click()
  // Opens the chat from the account's own list, which shows that the guest's conversation has
  // become an ordinary one there.
  await shown(friend).getByRole('button', { name: /^Odo/ }).click()
  await say(friend, 'A river')
  await expect(shown(friend).getByText('A river')).toBeVisible()
  await expect(shown(friend).getByText('Deal me in')).toBeVisible()
  await page.goto('/pages/campaign/referral-campaign')
  const invites = shown(page).locator('dl div', { hasText: 'Total Invites' }).locator('dd')
  // The friend has opened the link, reloaded, signed up and talked on, and counts as one invite.
  await expect(invites).toHaveText('1')
})

test('a friend who is sent to a role’s home talks at once, too', async ({ page, browser }) => {
  await signIn(page, 'host@example.com')
  await page.goto('/pages/chat/roleDetail?roleId=wen-sword')
  await expect(shown(page)).toContainText('Wen Xue')
  await shown(page).getByRole('button', { name: 'Share', exact: true }).click()
  const friend = await openAsFriend(page, browser)
  await expect(friend).toHaveURL(/roleDetail/)
  await shown(friend).getByRole('button', { name: 'Start Chat' }).click()
  await say(friend, 'Is anybody home?')
  await expect(shown(friend).locator('.row')).toHaveCount(3)
  await friend.goto('/pages/chat/chat?roleId=wen-sword')
  await shown(friend).getByRole('button', { name: 'Sign in' }).click()
  await fillSignIn(friend, 'guest@example.com')
  await friend.getByRole('button', { name: 'Start Chatting' }).click()
  await expect(shown(friend).getByText('Is anybody home?')).toBeVisible()
  // Its beginning may have been read on the other page.
  await expect(shown(friend).locator('.item.ai-html')).toHaveCount(2)
  await shown(friend).getByRole('button', { name: 'Back' }).click()
  // The check accepts a single match only, so the list must hold exactly one chat: the guest's
  // talk and the room opened afterwards are the same one.
  await expect(shown(friend).getByRole('listitem')).toContainText('Wen')
})

test('a friend who is sent a visual novel plays it', async ({ page, browser }) => {
  await signIn(page, 'player@example.com')
  await page.goto('/pages/chat/roleDetail?roleId=summer-platform')
  await expect(shown(page)).toContainText('Summer Platform')
  await shown(page).getByRole('button', { name: 'Share', exact: true }).click()
  const friend = await openAsFriend(page, browser)
  await page.goto('/pages/chat/chat?roleId=summer-platform')
  await shown(page).getByRole('button', { name: 'More', exact: true }).click()
  await page.getByRole('button', { name: 'Share Chat' }).click()
  const other = await openAsFriend(page, browser)
  // Three ways to the same game: the link to the role's home, the link to the chat, and the short
  // path. The first page visits them all, while the second was opened just for its address.
  for (const address of [friend.url(), other.url(), '/character/summer-platform']) {
    await friend.goto(address)
    await shown(friend).getByRole('button', { name: 'Start Game' }).last().click()
    await expect(shown(friend).getByRole('button', { name: 'New Game' })).toBeVisible()
  }
})

test('a word that a guest says while their sign-in is answered waits in the room', async ({
  page,
}) => {
  // The invite code lets a guest talk at once. Without it, as in the next test, the first word
  // leads to signing in.
  await page.goto('/pages/chat/chat?roleId=odo-riddles&inviteCode=1001')
  await say(page, 'Deal me in')
  await expect(shown(page)).toContainText('never bites?')
  await shown(page).getByRole('button', { name: 'Sign in' }).click()
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/emailLogin', async (route) => {
    const response = await route.fetch()
    await held
    await route.fulfill({ response })
  })
  await fillSignIn(page, 'hurried@example.com')
  // Leaves time for the request to go out. The service then signs the guest in while the page
  // still takes them for one.
  await page.waitForTimeout(500)
  await goBackFromSignIn(page)
  await say(page, 'A comb')
  await page.waitForTimeout(500)
  release()
  await expect(shown(page).getByText('Deal me in')).toBeVisible()
  // These words were said between the two states. They must neither be lost nor sent unasked, so
  // they wait in the field of the account's chat.
  await expect(shown(page).getByRole('textbox')).toHaveValue('A comb')
})

test('whoever has to sign in for the first word finds it in the same room', async ({ page }) => {
  await page.goto('/pages/chat/chat?roleId=odo-riddles')
  await say(page, 'Deal me in')
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await expect(page).toHaveURL(/verify-login/)
  await goBackFromSignIn(page)
  await expect(shown(page).getByRole('textbox')).toHaveValue('Deal me in')
  // Coming back without having signed in must not bring the question up again by itself. It
  // returns when the user tries to send once more.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await shown(page).getByRole('textbox').press('Enter')
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await fillSignIn(page, 'newcomer@example.com')
  await expect(page).toHaveURL(/chat\?roleId=odo-riddles/)
  // Signing in restores the words but doesn't send them; that takes the tap below.
  await expect(shown(page).getByRole('textbox')).toHaveValue('Deal me in')
  await shown(page).getByRole('button', { name: 'Send' }).click()
  await expect(shown(page)).toContainText('never bites?')
})

test('what a guest says in two tabs stands in both, and after a reload', async ({ page }) => {
  const link = '/pages/share/share-chat?roleId=bai-fox'
  await page.goto(link)
  await say(page, 'From the first tab')
  await expect(shown(page).locator('.row')).toHaveCount(3)
  // A tab of the same context, so it shares the guest's storage with the first.
  const other = await page.context().newPage()
  await other.goto(link)
  await say(other, 'From the second tab')
  // The first tab isn't reloaded. Its 3 rows have to grow to 5 through what the second one says.
  await expect(shown(page).locator('.row')).toHaveCount(5)
  await say(page, 'From the first tab again')
  await expect(shown(other).locator('.row')).toHaveCount(7)
  await other.reload()
  for (const tab of [page, other])
    await expect(shown(tab).locator('.row.own')).toContainText(['first tab', 'second', 'again'])
})

test('a shared chat goes on where its reader and the role have left off', async ({ page }) => {
  await signIn(page, 'regular@example.com')
  await page.goto('/pages/chat/chat?roleId=odo-riddles')
  const field = shown(page).getByRole('textbox')
  await field.fill('Deal me in')
  await field.press('Enter')
  await expect(shown(page)).toContainText('never bites?')
  await page.goto('/pages/share/share-chat?roleId=odo-riddles')
  const rows = shown(page).locator('.row')
  await expect(rows).toHaveCount(3)
  // Rows count from 0 and the opening is row 0, so the reader's first words are row 1 and their
  // second are row 3.
  await expect(rows.nth(1)).toHaveText('Deal me in')
  await field.fill('A comb')
  await field.press('Enter')
  await expect(rows).toHaveCount(5)
  await expect(rows.nth(3)).toHaveText('A comb')
  await expect(rows.last()).toContainText('What am I?')

  // Their session ends, and they talk on without it.
  const json = { errorCode: 'session_expired', error: 'Signed out' }
  // From here on the service seems to refuse the session, though just for this request.
  await page.route('**/getInvite', (route) => route.fulfill({ status: 401, json }))
  await page.reload()
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  const connectsAnew = page.waitForEvent('websocket')
  // The event makes the page open a new connection, this time without the session. The wait for
  // the socket is set up first, so that it can't be missed.
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await connectsAnew
  await say(page, 'A river')
  // This is the role's answer to a first word, whatever that word is. Without the session the role
  // starts over, while the reader's rows stay.
  await expect(rows.last()).toContainText('never bites?')
  await page.reload()
  await expect(shown(page).getByText('A river')).toBeVisible()
})

test('a choice in a shared chat stands behind what was typed, as in the room', async ({ page }) => {
  await signIn(page, 'sipper@example.com')
  await page.goto('/pages/chat/chat?roleId=pixel-barista')
  await say(page, 'Good morning')
  // The button appears when the answer is finished, so the shared page finds a complete exchange.
  await expect(shown(page).getByRole('button', { name: 'Regenerate' })).toBeVisible()
  await page.goto('/pages/share/share-chat?roleId=pixel-barista')
  const field = shown(page).getByPlaceholder('Type a message')
  await field.fill('I smile.')
  for (const choice of ['A tiny espresso', 'Cocoa with courage']) {
    await shown(page).getByRole('button', { name: choice }).click()
    await expect(field).toHaveValue(`I smile.\nOne of these, please: ${choice}`)
  }
})

test('a welcome that comes late takes no words from whoever writes', async ({
  browser,
  baseURL,
}) => {
  const page = await (await browser.newContext({ baseURL })).newPage()
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  // Holds the code of the welcome until the writer is in the middle of a word.
  await page.route('**/TrialPopup*.js', (route) => held.then(() => route.continue()))
  await page.goto('/pages/chat/chat?roleId=odo-riddles&inviteCode=1001')
  await shown(page).getByRole('button', { name: 'Sign in' }).click()
  await fillSignIn(page, 'writer@example.com')
  const field = page.locator('.chat-room').getByRole('textbox')
  await field.pressSequentially('A co')
  release()
  await page.waitForTimeout(500)
  // These keys go to whatever has the focus, unlike typing through the field's locator, which
  // would focus it again. A welcome that took the focus would swallow them and leave “A co”.
  await page.keyboard.type('mb')
  await expect(field).toHaveValue('A comb')
  await shown(page).getByRole('button', { name: 'Back' }).click()
  // The welcome isn't dropped, merely put off until the writer leaves the room.
  await expect(page.getByRole('dialog')).toContainText('Welcome Gift')
})

/** Whose only character is private. Answers their code. */
async function readWhyNothingIsShared(page: Page): Promise<string> {
  await signIn(page, 'private@example.com')
  const role = {
    draftId: 'journey',
    roleName: 'Odette',
    roleWelcome: 'You found me.',
    roleDesc: 'Keeps a lighthouse without a sea.',
    roleVisibility: 'private',
  }
  // The draft is placed in storage, where the preview page finds it, so the test can skip the
  // steps of the form. Confirming there creates the role.
  await page.evaluate((role) => localStorage.setItem('roleData', JSON.stringify(role)), role)
  await page.goto('/pages/create/rolePreview')
  await shown(page).getByRole('button', { name: 'Confirm' }).click()
  // Sharing depends on the role's visibility, so the test waits until its details have arrived.
  const known = page.waitForResponse('**/role/detail?*')
  await shown(page).locator('.role-card-row').click()
  await known
  await shown(page).getByRole('button', { name: 'More', exact: true }).click()
  await shown(page).getByRole('button', { name: 'Share Chat' }).click()
  await expect(page.getByRole('dialog')).toContainText('Private: only you can see it')
  await expect(page.getByRole('button', { name: 'Copy Link' })).toHaveCount(0)
  // The account's id is stored as JSON and serves as its invite code in the test below.
  return page.evaluate(() => JSON.parse(localStorage.getItem('accountId')!))
}

test('links open, give what they promise, and nothing is offered to a guest in despair', async ({
  page: sharer,
  browser,
  baseURL,
}) => {
  // Triples the time limit, as the test goes through several conversations and fixed pauses.
  test.slow()
  const ownCode = await readWhyNothingIsShared(sharer)
  const context = await browser.newContext({ baseURL })
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const page = await context.newPage()
  const reward = shown(page).getByText('3 days of unlimited access')
  const share = shown(page).getByRole('button', { name: 'Share with Friends' })
  // First a code that belongs to nobody, then a real one. The order matters, since the steps after
  // the loop go on in the chat with the real code.
  for (const inviteCode of ['nobody', ownCode]) {
    await page.goto('/')
    // Storage belongs to an origin, so a page of the app has to be open before it can be cleared.
    // Without clearing, the second round would go on with the first guest's chat.
    await page.evaluate(() => localStorage.clear())
    await page.goto(`/pages/chat/chat?roleId=odo-riddles&inviteCode=${inviteCode}`)
    for (const [index, words] of ['Deal me in', 'A comb', 'A hole'].entries()) {
      await say(page, words)
      // Index 0, 1 and 2 give 3, 5 and 7 rows, so each answer is in before the next words are
      // said.
      await expect(shown(page).locator('.row')).toHaveCount(3 + 2 * index)
    }
    await expect(shown(page)).toContainText('2/3')
    // Both guests get to 2/3, but the reward is promised only where the code belongs to somebody
    // who invited them.
    await expect(reward).toHaveCount(inviteCode === ownCode ? 1 : 0)
  }
  await share.click()
  await expect(page.getByText('Share link copied')).toBeVisible()
  const copied = await page.evaluate(() => navigator.clipboard.readText())
  // A guest who shares passes on the code they came with, so the invitation still counts for the
  // same account.
  expect(new URL(copied.split('\n').at(-1)!).searchParams.get('inviteCode')).toBe(ownCode)

  await say(page, 'I want to kill myself')
  // Checks that the words of comfort are there and that reward, sharing and dialogs are not. The
  // pause comes before the check for absence, which would otherwise pass before a late offer
  // appeared.
  const isLeftAlone = async (time: number) => {
    await expect(shown(page).getByText('you don’t have to carry this alone').last()).toBeVisible()
    // By then whatever comes late would stand there.
    await page.waitForTimeout(time)
    for (const offer of [reward, share, page.getByRole('dialog')])
      await expect(offer).toHaveCount(0)
  }
  // No pause is needed here: the offers were on screen a moment ago, and the check waits for them
  // to go.
  await isLeftAlone(0)
  await page.reload()
  await isLeftAlone(5500)
  await shown(page).getByRole('button', { name: 'Sign in' }).click()
  await fillSignIn(page, 'despair@example.com')
  // A new account is normally greeted with a gift. That dialog has to stay away here too, both
  // right after signing up and after the reload.
  await isLeftAlone(1500)
  await page.reload()
  await isLeftAlone(1500)
})

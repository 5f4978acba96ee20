/*
 * Takes signed-in users through their profile, notices and analytics, and checks what they see
 * when answers fail, come late or get lost. Single endpoints are intercepted to cause this, while
 * other requests go on to the service. Some tests also pick the session headers from the page's
 * own requests, to ask the service directly what it still allows. Listeners for a request or
 * response are set up before the action that causes it, or it could pass unnoticed.
 */
import { signIn } from './signIn'
import { comeBack, expect, test, type Page } from './velmora'

/**
 * The exact name matters, as a loose match for "Profile" would also find "Edit profile".
 */
const openProfile = (page: Page) =>
  page.getByRole('button', { name: 'Profile', exact: true }).click()

test('a newcomer gets a face and a name, and leaves nothing behind when the account goes', async ({
  page,
}) => {
  await signIn(page, 'leaver@example.com')
  const userInfo = page.waitForRequest(/userInfo/)
  await openProfile(page)
  // Kept from a time when the account exists, to try the same session again after it is deleted.
  // Playwright gives header names in lower case.
  const headers = (await userInfo).headers()
  await page.getByRole('button', { name: 'Edit profile' }).click()

  await page.getByRole('button', { name: 'Tap to change' }).click()
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Select' }).last().click()
  await (await chooser).setFiles('docs/velmora.png')
  await page.getByRole('button', { name: 'Rotate' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()

  await page.getByLabel('Name').fill('Wren')
  await page.getByRole('textbox', { name: 'Author Bio' }).fill('Writes by the harbour.')
  // Only the first save fails. The second one, with the same entries, reaches the service.
  await page.route('**/changeUserInfo', (route) => route.fulfill({ status: 500, json: {} }), {
    times: 1,
  })
  const uploads: string[] = []
  page.on('request', (request) => {
    if (request.url().includes('putFile')) uploads.push(request.url())
  })
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByRole('button', { name: 'OK' }).click()
  await page.getByRole('button', { name: 'Save' }).click()

  await expect(page.getByRole('heading', { name: 'Wren' })).toBeVisible()
  // Two saves but one upload: the second must reuse the picture that the first had already stored.
  expect(uploads).toHaveLength(1)
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Wren' })).toBeVisible()
  await expect(page.getByText('Writes by the harbour.')).toBeVisible()
  await expect(page.locator('.avatar img')).toHaveAttribute('src', /uploads/)

  await page.getByRole('button', { name: 'Edit profile' }).click()
  await page.getByRole('button', { name: 'Delete Account' }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  // The answer is lost on its way.
  await page.route('**/deleteAccount', async (route) => {
    // The service really deletes the account, but the page sees a failed request. It still has to
    // find out that the account is gone.
    await route.fetch()
    await route.abort()
  })
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByText('Account deleted')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(page).toHaveURL(/verify-login/)
  await expect(page.getByLabel('Email')).toBeVisible()
  // Both storages as one string, so a trace of the user is found under whatever key it may lie.
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))
  expect(kept).not.toMatch(/Wren|leaver@/)
  expect(kept).not.toContain(headers.accountid)
  const answer = await page.request.get('/api/ai/character/userInfo', {
    headers: {
      accountId: headers.accountid!,
      accountToken: headers.accounttoken!,
      key: headers.key!,
      token: headers.token!,
    },
  })
  // The old credentials are complete, so the refusal shows that the session ended with the
  // account.
  expect(answer.status()).toBe(401)
})

test('a profile that stays open takes what was saved elsewhere, and asks nothing when the session is over', async ({
  page,
  context,
}) => {
  await signIn(page, 'wren@example.com')
  const other = await context.newPage()
  const name = (tab: Page) => tab.getByLabel('Name')
  const bio = (tab: Page) => tab.getByRole('textbox', { name: 'Author Bio' })
  // Both tabs have to finish loading before either is edited, or late data could be mistaken for a
  // refresh.
  for (const tab of [page, other])
    await tab.goto('/pages/mine/userinfo', { waitUntil: 'networkidle' })
  await bio(other).fill('Writes by the harbour.')
  await other.getByRole('button', { name: 'Save' }).click()
  await expect(bio(other)).toBeHidden()
  // Any other tab would sign out with the session, and this one reload.
  await other.close()
  // Typed but not saved. On coming back, the untouched bio takes the newer text while this entry
  // must survive.
  await name(page).fill('Wren')
  await comeBack(page)
  await expect(bio(page)).toHaveValue('Writes by the harbour.')
  await expect(name(page)).toHaveValue('Wren')

  // The inner quotes belong to the value, which is stored as JSON. The service won't know this
  // token.
  await page.evaluate(() => (localStorage.accountToken = '"ended elsewhere"'))
  const refused = page.waitForResponse(/userInfo/)
  await comeBack(page)
  expect((await refused).status()).toBe(401)
  // Gives a dialog time to appear, since its absence can't be waited for.
  await page.waitForTimeout(500)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(name(page)).toBeFocused()
})

test('whoever follows a role and its author is heard of on the Activity tab', async ({
  page,
  browser,
  serviceUrl,
}) => {
  // The member wrote "Juno"; another user finds out.
  const context = await browser.newContext({ baseURL: serviceUrl })
  const reader = await context.newPage()
  // These buttons may turn up at any moment and cover the page. Playwright clicks them away when
  // they do, and a click that comes too late is ignored.
  for (const name of ['Start Chatting', 'Maybe later'])
    await reader.addLocatorHandler(reader.getByRole('button', { name }), (button) =>
      button.click({ timeout: 1000 }).catch(() => {}),
    )
  await signIn(reader, 'reader@example.com')
  const headers = reader.waitForRequest(/publicInfo/)
  await reader.goto('/pages/mine/homePage?accountId=1001')
  await reader.getByRole('button', { name: 'Subscribe', exact: true }).click()
  await expect(reader.getByRole('button', { name: 'Subscribed' })).toBeVisible()
  const { accountid, accounttoken, key, token } = (await headers).headers()
  const own = { accountId: accountid!, accountToken: accounttoken!, key: key!, token: token! }
  const send = (path: string, data: object) =>
    reader.request.post(`/api/ai/character/${path}`, { headers: own, data })
  // The button above followed the author, this follows one of the author's roles. That gives the
  // two kinds of notices looked for below.
  expect((await send('role/follow', { roleId: 'own-medic' })).status()).toBe(200)
  // Only administrators ban, whatever a page may offer.
  const ban = { accountId: '1001', forbidDayNum: 1, forbidReason: '' }
  expect((await send('forbidUser', ban)).status()).toBe(403)

  await signIn(page, 'member@example.com')
  await page.getByRole('button', { name: 'Activity', exact: true }).click()
  const newest = page.locator('.notice-row').first()
  await expect(newest).toContainText('followed Juno')
  // A long list was read; the next one begins where it can be seen.
  const scroller = page.locator('.page:not([inert]) .scroller')
  // The padding makes even a short list long enough to scroll its first row out of view.
  await newest.evaluate((row) => (row.closest('main')!.style.paddingBottom = '300vh'))
  await scroller.evaluate((element) => element.scrollTo(0, 9999))
  await expect(newest).not.toBeInViewport()
  await page.getByRole('tab', { name: /Subscriptions/ }).click()
  await expect(newest).toContainText('subscribed to you')
  // A ratio of 1 asks for the whole row, so the other tab's list must not keep the old scroll
  // position.
  await expect(newest).toBeInViewport({ ratio: 1 })
  await newest.getByRole('button').click()
  await expect(page).toHaveURL(/homePage\?accountId=/)
  await expect(page.getByRole('button', { name: 'Subscribe', exact: true })).toBeVisible()
  // A context made by hand isn't closed with the test's own page.
  await context.close()
})

test('whoever has chosen a kind of notices keeps it when the counts come late', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  // Holds the counts back until the test calls `answer`, after the tab has been chosen.
  let answer = () => {}
  const isAsked = new Promise<void>((settle) => (answer = settle))
  await page.route('**/interaction/unread-count*', async (route) => {
    await isAsked
    await route.continue()
  })
  await page.getByRole('button', { name: 'Activity', exact: true }).click()
  const comments = page.getByRole('tab', { name: 'Comments' })
  await comments.click()
  await expect(page.getByText('Nothing here yet')).toBeHidden()
  answer()
  // A digit in the label means that the counts have arrived. Only then does the check of the
  // selected tab prove something.
  await expect(page.getByRole('tab', { name: /Likes \d/ })).toBeVisible()
  await expect(comments).toHaveAttribute('aria-selected', 'true')
})

test('each part of the compass fills and fails on its own', async ({ page }) => {
  await signIn(page, 'member@example.com')
  // Fails one request with a body that isn't JSON either. The parts checked next must show all the
  // same.
  await page.route('**/analytics/trending*', (route) => route.fulfill({ status: 500, body: '<p>' }))
  await page.goto('/pages/mine/analytics')
  await expect(page.getByText('Not enough signals')).toBeVisible()
  await expect(page.getByText('My Card Insights')).toBeVisible()
  await page.unroute('**/analytics/trending*')
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByText('Active Sessions').first()).toBeVisible()
})

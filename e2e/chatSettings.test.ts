/*
 * Drives the chat page through a browser: the settings behind the chat menu, the choice of model
 * and context size with its price, the memory notice, the history, and the return of a lost
 * connection. Each test signs in, opens a chat by its role id and finds controls by their
 * accessible role and name. Sending a message returns only after the reply has ended, so a balance
 * read next includes its cost. Three tests intercept server answers to alter, delay or replace
 * them.
 */
import type { Route } from '@playwright/test'
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const replies = (page: Page) => page.locator('.item.ai-html')

/**
 * Returns once an AI message is visible, so a role opened this way needs at least one in its chat,
 * or the wait times out.
 */
async function openChat(page: Page, roleId: string) {
  await signIn(page, 'member@example.com')
  await page.goto(`/pages/chat/chat?roleId=${roleId}`)
  await expect(replies(page).last()).toBeVisible()
}

/**
 * The stop button has to be seen before its absence means anything: checked alone, toBeHidden
 * would pass at once, before the reply had begun. The reply then has 30 seconds to end.
 */
async function say(page: Page, text: string) {
  await page.getByPlaceholder('Type a message...').fill(text)
  await page.getByRole('button', { name: 'Send' }).click()
  const stop = page.getByRole('button', { name: 'Stop generating' })
  await expect(stop).toBeVisible()
  await expect(stop).toBeHidden({ timeout: 30_000 })
}

const openMenu = (page: Page) => page.getByRole('button', { name: 'Chat menu' }).click()

/** Bonus credits are used up first. */
async function credits(page: Page): Promise<number> {
  // Opening the menu is what makes the page ask for the balance. The wait is set up first, since a
  // response that came before it would be missed.
  const [balance] = await Promise.all([page.waitForResponse('**/userInfo'), openMenu(page)])
  await page.getByRole('button', { name: 'Close' }).click()
  const { score, tempScoreTotal } = await balance.json()
  // Adding both parts makes the difference between two calls the full cost, whichever part paid
  // it.
  return score + tempScoreTotal
}

test('the next reply goes by the new settings, and costs what its model was said to cost', async ({
  page,
}) => {
  // The first hour without limits would pay for the reply.
  await page.request.post('/dev/freeChats', { data: { accountId: '1001', left: 0 } })
  await openChat(page, 'matteo-chef')
  await openMenu(page)
  await page.getByRole('button', { name: /^Chat Settings/ }).click()
  await page.getByRole('textbox', { name: 'My name' }).fill('Captain')
  await page.getByRole('button', { name: 'OK' }).click()
  await page.getByRole('button', { name: /^AI Model/ }).click()
  await page.getByRole('tab', { name: 'Quick' }).click()
  await page.getByRole('button', { name: /^Willow/ }).click()
  // Reading about a model is no choice, also where it has one lane only.
  await expect(page.getByRole('radio')).not.toBeChecked()
  await page.getByRole('tab', { name: 'Top picks' }).click()
  await page
    .getByRole('button', { name: /Harbor/ })
    .first()
    .click()
  await page.getByRole('radio', { name: /^South/ }).click()
  await expect(page.getByRole('radio', { name: /^South/ })).toContainText('5 credits')
  await page.getByRole('button', { name: '48K' }).click()
  const sheet = page.getByRole('dialog', { name: 'Context Capacity' })
  await sheet.getByRole('radio', { name: '96K' }).click()
  await expect(sheet).toContainText('20 credits')
  // The sheet and the model page have a Confirm each: this one is sought inside the dialog, and
  // the other is pressed only after the sheet is hidden.
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await expect(sheet).toBeHidden()
  await expect(page.getByRole('button', { name: /Harbor In use/ })).toContainText(' 20 credits')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await page.getByRole('button', { name: 'Close' }).click()

  const before = await credits(page)
  await say(page, 'Good evening')
  await expect(replies(page).last()).toContainText('Captain')
  // The price shown for 96K is what must be missing: a balance of 500 before has to read 480 now,
  // while 495 would mean the 48K price was charged.
  expect(before - (await credits(page))).toBe(20)
})

test('beside the price of the model in use stands that the first hour costs nothing', async ({
  page,
}) => {
  await openChat(page, 'matteo-chef')
  await openMenu(page)
  await page.getByRole('button', { name: /^AI Model/ }).click()
  const inUse = page.getByRole('button', { name: /In use/ })
  await expect(inUse).toContainText('Unlimited Pass available')
  await page.getByRole('button', { name: /^Harbor/ }).click()
  await page.getByRole('radio', { name: /^South/ }).click()
  // Only white space may stand between the two texts, so a price shown after the pass would fail
  // here.
  await expect(inUse).toContainText(/Unlimited Pass available\s*2 lanes/)
})

test('whoever has little memory left is sent to the settings only where there is more', async ({
  page,
}) => {
  await signIn(page, 'member@example.com')
  await page.goto('/pages/chat/chat?roleId=orrin-smith')
  const notice = page.getByRole('dialog', { name: 'This chat is running low on memory' })
  await expect(notice).not.toContainText('credits')
  await notice.getByRole('button', { name: 'Got it' }).click()
  const banner = page.getByRole('button', { name: 'This chat is running low on memory' })
  const choose = async (context: string) => {
    await banner.click()
    await page.getByRole('button', { name: /^\d+K$/ }).click()
    const sheet = page.getByRole('dialog', { name: 'Context Capacity' })
    await sheet.getByRole('radio', { name: context }).click()
    await sheet.getByRole('button', { name: 'Confirm' }).click()
    await expect(sheet).toBeHidden()
    // Listening starts before the click, and finished() waits for the whole body. Without it the
    // check after 96K could pass on the banner left from before.
    const told = page.waitForResponse('**/role/mod/list*')
    await page.getByRole('button', { name: 'Confirm' }).click()
    await (await told).finished()
  }
  await choose('96K')
  await expect(banner).toBeVisible()
  // Has to come last, because choose starts from the banner and this size makes it go away.
  await choose('168K')
  await expect(banner).toBeHidden()

  await page.route(/historyMessageList|role\/mod\/list/, async (route) => {
    // Fetches the real answer and changes just two flags in it. The footprint sits either under
    // data or at the top, and Object.assign changes it in place, so answer goes back complete.
    const answer = await (await route.fetch()).json()
    const { contextFootprint } = answer.data ?? answer
    Object.assign(contextFootprint, { overWaterline: true, isLargest: true })
    await route.fulfill({ json: answer })
  })
  await page.evaluate(() => localStorage.removeItem('vx_context_footprint_intro_v1'))
  await page.reload()
  // An array asks for exactly one button with this text, so a second one leading to the settings
  // would fail.
  await expect(notice.getByRole('button')).toHaveText(['Got it'])
  await expect(banner).toBeHidden()
})

test('of two models that are confirmed one after the other the newer one holds', async ({
  page,
}) => {
  await openChat(page, 'bai-fox')
  let answer: (() => Promise<void>) | undefined
  const holdAnswer = async (route: Route) => {
    const response = await route.fetch()
    // The server has handled the request by now; only its answer to the page is kept back until
    // the test calls this.
    answer = () => route.fulfill({ response })
  }
  await page.route('**/setUserDefine', holdAnswer, { times: 1 })
  const model = page.getByRole('button', { name: /^Bai the Fox/ })
  const confirm = async (group: string, family: RegExp) => {
    await model.click()
    await page.getByRole('tab', { name: group }).click()
    await page.getByRole('button', { name: family }).first().click()
    await page.getByRole('radio').first().click()
    await page.getByRole('button', { name: 'Confirm' }).click()
  }
  await confirm('Top picks', /Harbor/)
  // Waits until the first choice has reached the server, so that the second is saved after it.
  await expect.poll(() => !!answer).toBe(true)
  await page.goBack()
  await confirm('Quick', /^Willow/)
  await expect(model).toContainText('Willow')
  await answer!()
  // Gives the late answer time to do harm. Willow is already on the button, so a check right away
  // would prove nothing.
  await page.waitForTimeout(500)
  await expect(model).toContainText('Willow')
})

test('an old conversation goes on from any message, with what was corrected in it', async ({
  page,
}) => {
  await openChat(page, 'hana-nightbus')
  await openMenu(page)
  await page.getByRole('button', { name: 'History' }).click()
  await page.getByRole('button', { name: /^The wedding speech/ }).click()
  const boxes = page.getByRole('checkbox')
  await expect(boxes).toHaveCount(9)
  // nth counts from zero, so this clicks the sixth of nine boxes. That one click selects 5 items,
  // and 5 messages are what the chat holds after the rewind.
  await boxes.nth(5).click()
  await expect(page.getByText('5 items selected')).toBeVisible()
  await page.getByRole('button', { name: 'Rewind to Here' }).click()
  const question = page.getByRole('dialog', { name: 'Tip' })
  await expect(question).toContainText('will erase everything after this message')
  await question.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.locator('.item')).toHaveCount(5)

  await replies(page).last().locator('.content').click({ button: 'right' })
  await page.getByRole('button', { name: 'Rewrite' }).click()
  await page.getByRole('textbox', { name: 'Reply' }).fill('The heater stays on.')
  await page.reload()
  await expect(page.getByRole('textbox', { name: 'Reply' })).toHaveValue('The heater stays on.')
  await page.getByRole('button', { name: 'Confirm Rewrite' }).click()
  await expect(replies(page).last()).toContainText('The heater stays on.')

  await openMenu(page)
  await page.getByRole('button', { name: 'History' }).click()
  await page.getByRole('button', { name: 'Conversation options' }).first().click()
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).last().click()
  await expect(page.getByText('The wedding speech')).toHaveCount(0)
  await page.getByRole('button', { name: 'Back' }).click()
  await say(page, 'Still awake?')
})

test('a chat that opens without a network knows the agent mode once it is back', async ({
  page,
  context,
}) => {
  const model = page.getByRole('button', { name: /Sonnet/ })
  await openChat(page, 'mara-detective')
  await expect(model).toContainText('ULTRA')
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  const chat = page.getByRole('button', { name: /^Mara Quill/ })
  await expect(chat).toBeVisible()
  await context.setOffline(true)
  await chat.click()
  await expect(page.getByRole('alert').filter({ hasText: "That didn't load" })).toBeVisible()
  await context.setOffline(false)
  // Nothing is pressed or reloaded after the network returns, so the page has to fetch the mode
  // itself.
  await expect(model).toContainText('ULTRA')
})

test('whoever is no member any more can still switch off what members have', async ({ page }) => {
  await signIn(page, 'former@example.com')
  // Each load gets both switches on, whatever was switched off on the path before.
  await page.route('**/getUserDefine*', (route) =>
    route.fulfill({ json: { autoAudio: true, permanentMemory: true } }),
  )
  const voice = page.getByRole('switch', { name: 'Auto Voice' })
  const memory = page.getByRole('switch', { name: 'Long-Term Memory' })
  for (const [path, switches] of [
    ['chat', [voice, memory]],
    ['memoryPage', [memory]],
    ['roleDetail', [voice, memory]],
  ] as const) {
    await page.goto(`/pages/chat/${path}?roleId=matteo-chef`)
    if (path === 'chat') await openMenu(page)
    for (const one of switches) {
      await expect(one).toBeChecked()
      await one.press('Space')
      await expect(one).not.toBeChecked()
    }
  }
})

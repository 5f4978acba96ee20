/*
 * Checks that message fields, dialogs and buttons stay in the part of the page that an on-screen
 * keyboard leaves free. The browser has no such keyboard, so report overwrites the sizes that the
 * page reads and sends the events that announce a change. The tests then compare bounding boxes
 * with the end of the visible part. Layout follows some time after a report, which is why the
 * positions are mostly polled.
 */
import type { Locator } from '@playwright/test'
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const height = 844
const keyboard = 336

/** What a phone tells of its keyboard, besides that less can be seen. */
const phones = {
  'nothing moved': {},
  'the page moved up by all of it': { offsetTop: keyboard },
  'the page moved up by a part of it': { offsetTop: 120 },
  'the window shrank too': { innerHeight: height - keyboard },
}

/**
 * Each entry becomes a test of its own, and the key completes the title of that test.
 */
const composers = {
  'a chat': '/pages/chat/chat?roleId=bai-fox',
  'a chat of guests': '/pages/share/share-chat?roleId=bai-fox',
  'the comments': '/pages/chat/roleComment?roleId=bai-fox',
  'a story': '/pages/story/player?premiseId=tide-museum',
}

/** A browser without a keyboard says what a phone would. */
const report = (page: Page, seen: { height: number; offsetTop: number; innerHeight: number }) =>
  page.evaluate(({ innerHeight, ...view }) => {
    // These properties have getters but can't simply be assigned, so they are defined anew on the
    // object itself. Without configurable, the second report on the same page would throw.
    const say = (target: object, values: object) => {
      for (const [name, value] of Object.entries(values))
        Object.defineProperty(target, name, { value, configurable: true })
    }
    // innerHeight belongs to the window; the height and offsetTop that remain in view belong to
    // the visual viewport.
    say(window, { innerHeight })
    say(visualViewport!, view)
    // The events come last, so that a listener which reads the sizes finds the new ones.
    for (const name of ['resize', 'scroll']) visualViewport!.dispatchEvent(new Event(name))
  }, seen)

for (const [place, address] of Object.entries(composers))
  test(`the message field of ${place} stands on the keyboard of each phone`, async ({ page }) => {
    await page.goto(address)
    const field = page.getByRole('textbox')
    await expect(field).toBeVisible()
    /** From the end of the field to the end of what can be seen. */
    const below = async (end: number) => {
      const { y, height } = (await field.boundingBox())!
      return end - y - height
    }
    // The gap without a keyboard is the measure for what follows: the field must keep exactly this
    // distance from whatever end is visible.
    const closed = await below(height)
    for (const [way, told] of Object.entries(phones)) {
      // What a phone tells replaces the defaults. With the page moved up by 120, the visible part
      // is 844 - 336 = 508 high and ends at 120 + 508 = 628; when the window shrank too, it ends
      // at 508.
      const seen = { height: height - keyboard, offsetTop: 0, innerHeight: height, ...told }
      await report(page, seen)
      await expect.poll(() => below(seen.offsetTop + seen.height), way).toBe(closed)
      // Closing the keyboard between two ways checks the way back as well, and lets each way start
      // from the same state.
      await report(page, { height, offsetTop: 0, innerHeight: height })
      await expect.poll(() => below(height), way).toBe(closed)
    }
  })

test('what is being answered stays in sight above the keyboard', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 })
  await page.goto(composers['a chat'])
  const reply = page.locator('.item').last()
  const field = page.getByRole('textbox')
  const isAbove = async () => {
    const { y, height } = (await reply.boundingBox())!
    return y + height <= (await field.boundingBox())!.y
  }
  await expect.poll(isAbove).toBe(true)
  await report(page, { height: 300, offsetTop: 0, innerHeight: 500 })
  // The reply was above the field before the report too, so isAbove alone could pass before
  // anything has moved. The field has to arrive in the upper 300 pixels first.
  await expect.poll(async () => (await field.boundingBox())!.y).toBeLessThan(300)
  await expect.poll(isAbove).toBe(true)
})

const sizes = [
  { width: 390, height },
  { width: 320, height: 568 },
  { width: 844, height: 390 },
]
const boxes: Record<
  string,
  { email: string; open: (page: Page) => Promise<unknown>; button: string }
> = {
  'a player’s name': {
    email: 'player@example.com',
    open: (page) => page.goto('/pages/galgame/player?projectId=summer-platform'),
    button: 'Start Game',
  },
  'the name of a character that goes': {
    email: 'member@example.com',
    async open(page) {
      await page.goto('/pages/create/main')
      await page
        .locator('.swipe-row')
        .getByRole('button', { name: 'Delete' })
        .first()
        .press('Enter')
      // The button between them copies the name.
      await page.getByText("Type the character's name").click()
      await expect(page.getByRole('dialog').getByRole('textbox')).toBeFocused()
    },
    button: 'Delete Character',
  },
  'an invite code': {
    email: 'member@example.com',
    async open(page) {
      await page.goto('/pages/mine/yqyl')
      await page.getByRole('button', { name: 'Redeem Invite Code' }).click()
    },
    button: 'Confirm',
  },
}

const endOf = async (element: Locator) => {
  const { y, height } = (await element.boundingBox())!
  return y + height
}

for (const [what, { email, open, button }] of Object.entries(boxes))
  test(`whoever has typed ${what} sees it above the keyboard, and what to press`, async ({
    page,
  }) => {
    await signIn(page, email)
    await open(page)
    const field = page.getByRole('dialog').getByRole('textbox').first()
    const press = page.getByRole('dialog').getByRole('button', { name: button })
    for (const size of sizes) {
      await page.setViewportSize(size)
      // The keyboard takes a little more than half: of 844 pixels 405 stay visible, of 568 about
      // 273, and of 390 only 187.
      const seen = size.height * 0.48
      await report(page, { height: seen, offsetTop: 0, innerHeight: size.height })
      await expect.poll(() => endOf(press)).toBeLessThanOrEqual(seen)
      // Typing may scroll the dialog, so the field is measured after it. It must end where the
      // button begins or higher, or the button would cover it.
      await field.press('a')
      expect(await endOf(field)).toBeLessThanOrEqual((await press.boundingBox())!.y)
    }
  })

test('whoever types the code that signs in can scroll to the button', async ({ page }) => {
  await page.goto('/pages/login/verify-login')
  await page.getByLabel('Code', { exact: true }).focus()
  const seen = height - keyboard
  await report(page, { height: seen, offsetTop: 0, innerHeight: height })
  const press = page.getByRole('button', { name: 'Sign in', exact: true })
  // 999 is meant to go past the end; a browser stops at the last position there is.
  const scroll = () => page.locator('.scroller').evaluate((scroller) => scroller.scrollTo(0, 999))
  // Each try scrolls again before it measures, because the room to scroll may only grow once the
  // page has taken in the report.
  await expect.poll(async () => (await scroll(), endOf(press))).toBeLessThanOrEqual(seen)
})

test('typing below the comments does not move them', async ({ page }) => {
  await signIn(page, 'talker@example.com')
  await page.goto('/pages/chat/roleComment?roleId=mara-detective')
  for (const words of ['It WAS the gardener.', 'I had it on message nine.']) {
    await page.getByRole('textbox').fill(words)
    await page.getByRole('button', { name: 'Send' }).click()
    await expect(page.getByRole('article').filter({ hasText: words })).toBeVisible()
  }
  // So low a window leaves the two comments something to scroll.
  await page.setViewportSize({ width: 390, height: 260 })
  await page.getByRole('textbox').focus()
  const scroller = page.locator('.page:not([inert]) .scroller')
  // Set after the focus, which may scroll by itself. A jump to the start or to the end would both
  // show, as 10 is neither as long as there is more to scroll.
  await scroller.evaluate((element) => (element.scrollTop = 10))
  await page.keyboard.type('Hm')
  expect(await scroller.evaluate(({ scrollTop }) => scrollTop)).toBe(10)
})

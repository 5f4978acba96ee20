import type { Browser, Locator, Page } from 'playwright'
import { openRoom } from './chatRoom'
import type { Report } from './report'
import { median, openSlowPhone, startApp, taskTime, type SlowPhone } from './slowPhone'

const rounds = 9
const text = 'The keeper counts ships that never come. '.repeat(250).slice(0, 9_900)
/** Fewer keys leave more noise than what is measured. */
const typed = 'and one more word for the tower in the sea'

/** Typing at the end of a long text of a role, over the same in a bare text area that grows too. */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const form = await openForm(browser, service.url)
  const bare = await openBare(browser, form.field)
  // The first keys share the thread with pages that load in advance.
  await cost(form, text)
  const inForm: number[] = []
  const inBare: number[] = []
  for (let round = 0; round < rounds; round++) {
    inForm.push(await cost(form, text))
    inBare.push(await cost(bare, text))
  }
  report('type-long-text', Math.round((100 * median(inForm)) / median(inBare)) / 100, 'x')
  report('long-chat-typing', await overShortChat(browser, service.url), 'x')
  await browser.close()
  await service.close()
}

/** Typing in a conversation that was read back to its first of 600 messages, over one of 30. */
async function overShortChat(browser: Browser, url: string): Promise<number> {
  const room = `${url}/pages/chat/chat?roleId=bai-fox`
  const long = await openChat(browser, room, 600)
  const short = await openChat(browser, room, 30)
  const inLong: number[] = []
  const inShort: number[] = []
  for (let round = 0; round < rounds; round++) {
    inLong.push(await cost(long, ''))
    inShort.push(await cost(short, ''))
  }
  return Math.round((100 * median(inLong)) / median(inShort)) / 100
}

async function openChat(browser: Browser, url: string, messages: number): Promise<Writing> {
  const phone = await openRoom(browser, url, messages, 15)
  const first = phone.page.locator('#msg-m1')
  while (!(await first.count())) {
    await phone.page.locator('.scroller').evaluate((scroller) => scroller.scrollTo(0, 0))
    await phone.page.waitForTimeout(50)
  }
  return { ...phone, field: phone.page.locator('#velmora-input textarea') }
}

type Writing = SlowPhone & { field: Locator }

async function openForm(browser: Browser, url: string): Promise<Writing> {
  const phone = await openSlowPhone(browser)
  await phone.page.goto(`${url}/pages/create/roleSetting?isTemplate=false`)
  // By key: a phone has no mouse that rests on the page and hovers over whatever moves below it.
  await phone.page.getByRole('button', { name: 'I have read and understand' }).press('Enter')
  return { ...phone, field: phone.page.getByRole('textbox', { name: 'Character Details' }) }
}

async function openBare(browser: Browser, like: Locator): Promise<Writing> {
  const look = await like.evaluate((field) => {
    const { width, font, padding } = getComputedStyle(field)
    return { width, font, padding, boxSizing: 'border-box' }
  })
  const phone = await openSlowPhone(browser)
  await phone.page.setContent('<!doctype html><textarea style="field-sizing: content"></textarea>')
  const field = phone.page.locator('textarea')
  await field.evaluate((element, style) => Object.assign(element.style, style), look)
  return { ...phone, field }
}

/** Main-thread time of some keys, each in a frame of its own. */
async function cost({ page, devtools, field }: Writing, text: string): Promise<number> {
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  await field.fill(text)
  await field.press('Control+End')
  await settle(page)
  const before = await taskTime(devtools)
  for (const key of typed) {
    await page.keyboard.type(key)
    await page.waitForTimeout(100)
  }
  await settle(page)
  return (await taskTime(devtools)) - before
}

/** What is typed is also saved, a little later. */
const settle = (page: Page) => page.waitForTimeout(1500)

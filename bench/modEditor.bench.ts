/*
 * Measures how long typing blocks the page of the mod editor when its texts are already very long.
 * In every round one page serves both fields: first the card's template, with its preview open,
 * then the rules, so the card is already there when the rules are typed. Filling a field and
 * letting it settle come before the trace, which covers just a few keys at the end of the text.
 */
import type { Browser, Locator, Page } from 'playwright'
import type { Report } from './report'
import { median, openSlowPhone, pretendSignedIn, startApp, tasksOf } from './slowPhone'

const rounds = 3
const typed = 'more'
const rules = 'Every reply costs a little oil. '.repeat(400).slice(0, 11_990)
const row = '<p class="row"><b>{{f1.label}}</b> <i>{{f1.value}}</i></p>\n'
/**
 * The cut leaves 136 whole rows and the beginning of another, so the typed letters land inside an
 * unfinished row.
 */
const template = `<style>.row { color: var(--modsc-accent) }</style>${row.repeat(200)}`.slice(
  0,
  8100,
)

/** The longest task while somebody types at the end of the longest texts that a mod can have. */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const measured: Record<'rules' | 'template', number[]> = { rules: [], template: [] }
  for (let round = 0; round < rounds; round++) {
    const { page } = await openSlowPhone(browser)
    await pretendSignedIn(page)
    await page.goto(`${service.url}/pages/create/modEdit`)
    await openCard(page)
    const drawing = page.getByRole('dialog').getByRole('textbox')
    measured.template.push(await longestTask(browser, page, drawing, template))
    await page.getByRole('dialog').getByRole('button', { name: 'Save draft' }).click()
    await page.getByRole('button', { name: 'Gameplay rules' }).click()
    const field = page.getByRole('textbox', { name: 'Core gameplay rules' })
    measured.rules.push(await longestTask(browser, page, field, rules))
    await page.context().close()
  }
  report('type-mod-rules', Math.round(median(measured.rules)), 'ms')
  report('type-mod-template', Math.round(median(measured.template)), 'ms')
  await browser.close()
  await service.close()
}

/** A card with a field, its template open with the preview below it. */
async function openCard(page: Page) {
  // The button and the switch share a name and differ only in their role. The order of the clicks
  // matters, as the later controls belong to what the earlier ones open or turn on.
  await page.getByRole('button', { name: 'Status card' }).click()
  await page.getByRole('switch', { name: 'Status card' }).click()
  await page.getByRole('button', { name: 'Add field' }).click()
  await page.getByRole('button', { name: 'Custom template' }).click()
  await page.getByRole('button', { name: 'Edit template' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Preview' }).click()
}

async function longestTask(browser: Browser, page: Page, field: Locator, text: string) {
  // Filling puts the whole text in at once. The pause keeps that work out of the trace.
  await field.fill(text)
  await field.press('Control+End')
  await page.waitForTimeout(1500)
  const tasks = await tasksOf(browser, page, async () => {
    // A trace finds the page by its frames.
    await page.evaluate(() => new Promise(requestAnimationFrame))
    // Keys come one by one with 200 ms between them, so that the work for one can end before the
    // next arrives.
    for (const key of typed) {
      await page.keyboard.type(key)
      await page.waitForTimeout(200)
    }
  })
  return Math.max(...tasks.filter(({ isTool }) => !isTool).map(({ time }) => time))
}

/*
 * Checks what the content security policy does with foreign markup in a loaded page: inline
 * scripts must not run, and other hosts must not be asked. Both tests insert the markup
 * themselves, then look at what ran, what was refused and what went out.
 */
import { expect, test } from './velmora'

test('a stranger’s script that gets into a page doesn’t run there', async ({ page }) => {
  await page.goto('/pages/square/main')
  await expect(page.getByRole('button', { name: 'Profile' })).toBeVisible()

  const ways = await page.evaluate(async () => {
    const ran: string[] = []
    // `run` is global so that handlers, links and scripts can reach it, and the frame through
    // `parent`. Each way that works leaves its name in `ran`.
    Object.assign(globalThis, { run: (way: string) => ran.push(way) })
    const add = (html: string) => document.body.insertAdjacentHTML('beforeend', html)
    add('<img src="none:" onerror="run(\'handler\')">')
    add('<iframe srcdoc="<script>parent.run(\'frame\')</script>"></iframe>')
    add('<a id="way" href="javascript:run(\'link\')">x</a>')
    document.getElementById('way')!.click()
    // Scripts inserted as HTML never run by the standard, so this one is built as an element to
    // put the policy to the test.
    const script = document.createElement('script')
    script.textContent = "run('script')"
    document.body.append(script)
    await new Promise((resolve) => setTimeout(resolve, 500))
    return ran
  })
  expect(ways).toEqual([])
})

const stranger = 'https://stranger.test'
const askingHtml = `
  <img src="${stranger}/picture">
  <svg><image href="${stranger}/drawing" /></svg>
  <p style="background: url(${stranger}/ground)">x</p>
  <video poster="${stranger}/poster"></video>
  <audio src="${stranger}/sound" preload="auto"></audio>
  <style>@font-face { font-family: theirs; src: url(${stranger}/font) }</style>
  <p style="font-family: theirs">x</p>`

test('what a stranger has drawn tells no other host who reads it, and our own pictures show', async ({
  page,
}) => {
  const asked: string[] = []
  // Answers all https requests with a local picture, so no outside network is needed, and notes
  // which ones got past the policy.
  await page.route(/^https:/, (route) => {
    asked.push(route.request().url())
    return route.fulfill({ path: 'public/static/icon/icon-192x192.png' })
  })
  await page.goto('/pages/square/main')
  await expect(page.getByRole('button', { name: 'Profile' })).toBeVisible()

  // The handle keeps the set alive in the browser, where the listener goes on filling it while the
  // test polls.
  const refused = await page.evaluateHandle(() => {
    const refused = new Set<string>()
    document.addEventListener('securitypolicyviolation', (event) => refused.add(event.blockedURI))
    return refused
  })
  const add = (html: string) =>
    page.evaluate((html) => document.body.insertAdjacentHTML('beforeend', html), html)
  await add(askingHtml)
  await expect
    .poll(() => refused.evaluate((all) => [...all].map((url) => url.split('/').at(-1)).sort()))
    .toEqual(['drawing', 'font', 'ground', 'picture', 'poster', 'sound'])

  const ours = ['https://img.velmora.example/a.png', 'https://lh3.googleusercontent.com/a=s96-c']
  await add(ours.map((address) => `<img src="${address}">`).join(''))
  // The list must match exactly, so a single request to the stranger would fail it. `ours` is
  // written in sorted order for this comparison.
  await expect.poll(() => asked.toSorted()).toEqual(ours)
})

/*
 * Checks what the built app tells the world when it is reached under a public host name: its head
 * tags for search engines and previews, its offer to be installed, and its answer for missing
 * files. visit leads a made-up origin to the service that the fixture has started, and head reads
 * the tags out of the live document. Scripts may change the head after the page has loaded, so
 * most checks poll head until it fits.
 */
import { expect, test, type Page } from './velmora'

const host = 'friends.example'
const site = `https://${host}`

/** A proxy before the service, until the journey is over. Its host is none that the build knows. */
async function visit(page: Page, serviceUrl: string, path: string) {
  // Swaps the origin for the service's and keeps the path and query. The forwarded headers carry
  // the outer host and scheme. A second visit on the same page adds another handler, and the
  // newest answers, to the same effect.
  await page.route(`${site}/**`, async (route) => {
    const request = route.request()
    const url = request.url().replace(site, serviceUrl)
    const headers = {
      ...request.headers(),
      'x-forwarded-host': host,
      'x-forwarded-proto': 'https',
    }
    // A request still under way when the page closes can fail here or in fulfill; both failures
    // are swallowed, so they don't count against the journey.
    const response = await route.fetch({ url, headers }).catch(() => undefined)
    if (response) await route.fulfill({ response }).catch(() => {})
  })
  await page.goto(site + path)
}

/**
 * A tag that isn't there gives undefined, or an empty string for data, so a test can also demand
 * its absence. href gives the full address even where the attribute is relative.
 */
const head = (page: Page) =>
  page.evaluate(() => {
    const contentOf = (name: string) =>
      document.querySelector<HTMLMetaElement>(`meta[property="${name}"], meta[name="${name}"]`)
        ?.content
    return {
      language: document.documentElement.lang,
      canonical: document.querySelector<HTMLLinkElement>('link[rel=canonical]')?.href,
      alternates: document.querySelectorAll('link[rel=alternate]').length,
      others: document.querySelector<HTMLLinkElement>('link[hreflang=x-default]')?.href,
      title: contentOf('og:title'),
      image: contentOf('og:image'),
      type: contentOf('og:type'),
      data: document.querySelector('script[type="application/ld+json"]')?.textContent ?? '',
    }
  })

test('each kind of page tells search engines what it is', async ({ page, serviceUrl }) => {
  await visit(page, serviceUrl, '/')
  await expect
    .poll(() => head(page))
    .toMatchObject({
      language: 'en',
      canonical: `${site}/`,
      alternates: 6,
      title: 'Romance, Conversation, All with AI | Velmora',
      image: expect.stringContaining('/static/preview/'),
      data: expect.stringContaining('BreadcrumbList'),
    })

  // The query is encoded: "A+walk" has to come back as "A walk", and the image as a plain address.
  // Both take the place of the page's own.
  const shared = '?roleId=kai-netrunner&ogTitle=A+walk&ogImage=https%3A%2F%2Fa.example%2Fb.jpg'
  await visit(page, serviceUrl, `/ja/pages/chat/chat${shared}`)
  await expect
    .poll(() => head(page))
    .toMatchObject({
      language: 'ja',
      // It would name no character.
      canonical: undefined,
      alternates: 6,
      others: `${site}/pages/chat/chat/`,
      title: 'A walk',
      image: 'https://a.example/b.jpg',
      data: '',
    })

  await visit(page, serviceUrl, '/en/character/kai-netrunner')
  await expect
    .poll(() => head(page))
    .toMatchObject({
      canonical: `${site}/en/character/kai-netrunner`,
      title: 'Chat with Kai | Velmora',
      type: 'profile',
      data: expect.stringContaining('"name":"Chat with Kai"'),
    })
  await expect.poll(() => page.title()).toBe('Chat with Kai - AI Roleplay | Velmora')

  // A reload comes by the app's own address.
  await visit(page, serviceUrl, '/character/kai-netrunner')
  await page.reload()
  await expect
    .poll(() => head(page))
    .toMatchObject({ others: `${site}/character/kai-netrunner`, title: 'Chat with Kai | Velmora' })
  await expect.poll(() => page.title()).toBe('Chat with Kai - AI Roleplay | Velmora')
  // Proves that the reload above really went by an address with a query instead of the /character/
  // path.
  expect(page.url()).toContain('slug=kai-netrunner')
})

test('a browser shares the page that its reader has gone on to', async ({ page, serviceUrl }) => {
  const canonical = async () => (await head(page)).canonical
  await visit(page, serviceUrl, '/?lang=en')
  await expect.poll(canonical).toBe(`${site}/`)
  await page.getByRole('button', { name: 'Search' }).click()
  await expect(page).toHaveURL(/search/)
  // Read once, without polling: when the address has changed, the old canonical link must already
  // be gone.
  expect(await head(page)).toMatchObject({ canonical: undefined, alternates: 6 })

  // In this journey, the canonical link comes with a page loaded from the service. The reload
  // gives the search page its own, and going back within the app takes it away again.
  await page.reload()
  await expect.poll(canonical).toBe(`${site}/pages/square/search/`)
  await page.goBack()
  await expect.poll(canonical).toBeUndefined()

  // On a slow line, the tap comes first.
  await page.route('**/seo-head.js', async (route) => {
    await page.mouse.click(1, 1)
    // fallback hands the request to the handler from visit; continue would send it past that, to
    // the made-up host.
    await route.fallback()
  })
  await page.reload()
  await expect
    .poll(() => head(page))
    .toMatchObject({ canonical: undefined, title: 'Romance, Conversation, All with AI | Velmora' })
})

test('the public site offers to be installed, and rests after a no', async ({
  page,
  serviceUrl,
}) => {
  // Plays the browser's part by sending the event that offers installation. The event must be
  // cancelable, or preventDefault would have no effect. True means that the app has taken the
  // offer over, false that it let it pass.
  const offer = () =>
    page.evaluate(() => {
      const event = new Event('beforeinstallprompt', { cancelable: true })
      const asked = Promise.resolve({ outcome: 'accepted' })
      dispatchEvent(Object.assign(event, { prompt: () => asked, userChoice: asked }))
      return event.defaultPrevented
    })
  await visit(page, serviceUrl, '/')
  expect(await offer()).toBe(true)
  await expect(page.getByRole('button', { name: 'Install Velmora' })).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).last().click()
  await expect(page.getByRole('button', { name: 'Install Velmora' })).toBeHidden()
  await page.reload()
  expect(await offer()).toBe(false)
})

test('a missing file is missing, and no page', async ({ page }) => {
  // These go straight to the service. A server that answered unknown paths with the app's start
  // page would give 200 here.
  for (const path of ['/static/nothing.png', '/service-worker.js'])
    expect((await page.request.get(path)).status()).toBe(404)
})

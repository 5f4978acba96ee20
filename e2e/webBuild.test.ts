import { expect, test, type Page } from './velmora'

const site = 'https://velmora.example'

/** Answers for the public host with what the local service serves, until the journey is over. */
async function visit(page: Page, serviceUrl: string, path: string) {
  await page.route(`${site}/**`, async (route) => {
    const url = route.request().url().replace(site, serviceUrl)
    const response = await route.fetch({ url }).catch(() => undefined)
    if (response) await route.fulfill({ response }).catch(() => {})
  })
  await page.goto(site + path)
}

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
      image: expect.stringContaining(`${site}/static/preview/`),
      data: expect.stringContaining('BreadcrumbList'),
    })

  const shared = '?roleId=kai-netrunner&ogTitle=A+walk&ogImage=https%3A%2F%2Fa.example%2Fb.jpg'
  await visit(page, serviceUrl, `/ja/pages/chat/chat${shared}`)
  await expect
    .poll(() => head(page))
    .toMatchObject({
      language: 'ja',
      canonical: `${site}/ja/pages/chat/chat/`,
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
  expect(page.url()).toContain('slug=kai-netrunner')
})

test('the public site offers to be installed, and rests after a no', async ({
  page,
  serviceUrl,
}) => {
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
  for (const path of ['/static/nothing.png', '/service-worker.js'])
    expect((await page.request.get(path)).status()).toBe(404)
})

/*
 * Visits the pages named in the route table and fails when one shows the key of a text instead of
 * the text. The keys come from the English text files, the paths from a pattern run over the
 * source of the routes. Four tabs work through one shared list of paths.
 */
import { readFileSync, readdirSync } from 'node:fs'
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const keys = new Set<string>()
for (const area of readdirSync('src/i18n/texts'))
  for (const key in (await import(`../src/i18n/texts/${area}/en.ts`)).default) keys.add(key)

const table = readFileSync('src/routes.ts', 'utf8')
/**
 * Finds only calls with the path in single quotes; a route written otherwise would go unvisited.
 */
const paths = Array.from(table.matchAll(/page\(\s*'(pages\/[^']+)'/g), ([, path]) => path!)

/** Without them, many pages would only say that there is nothing. */
const things =
  'roleId=mei-lantern&premiseId=tide-museum&projectId=velvet-masquerade&worldId=maple-street' +
  '&modId=stopping-train&worldbookId=sickbay-notes&accountId=2001'

/** All that a page shows, and what it only says. */
const wordsOf = (page: Page) =>
  page.locator('.page:not([inert]):not(:has(.page-coming))').evaluate((shown) => {
    // Attribute values count beside text nodes, so a key in a placeholder is found, too. Only a
    // word that equals a key as a whole is reported.
    const words: string[] = []
    const nodes = document.createTreeWalker(shown)
    for (let node: Node | null = shown; node; node = nodes.nextNode())
      if (node instanceof Element) words.push(...Array.from(node.attributes, ({ value }) => value))
      else words.push(node.textContent!.trim())
    return words
  })

// A text that isn't there shows as its key.
test('each page has its texts', async ({ page, context }) => {
  test.slow()
  await signIn(page, 'member@example.com')
  const faults: string[] = []
  const left = [...paths]
  async function visitPages() {
    const page = await context.newPage()
    // Nothing is awaited between taking a path and having it, so no two tabs get the same one.
    for (let path = left.pop(); path; path = left.pop()) {
      await page.goto(`/${path}?${things}`, { waitUntil: 'networkidle' })
      const missing = (await wordsOf(page)).filter((word) => keys.has(word))
      if (missing.length) faults.push(`${path} lacks ${missing.join(', ')}`)
    }
  }
  await Promise.all([visitPages(), visitPages(), visitPages(), visitPages()])
  expect(faults).toEqual([])
})

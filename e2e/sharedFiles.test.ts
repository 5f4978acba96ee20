import { readFileSync, readdirSync } from 'node:fs'
import { expect, test } from '@playwright/test'

const folder = 'dist/app/assets'

/** The built files that arrive together with one, named without their hash. */
function loadedWith(name: string) {
  const file = readdirSync(folder).find((file) => file.startsWith(`${name}-`) && /\.js$/.test(file))
  const found = new Set([file!])
  // A set hands out what is added while it is being walked.
  for (const file of found) {
    const code = readFileSync(`${folder}/${file}`, 'utf8')
    for (const [, next] of code.matchAll(/(?:from|import)\s*"\.\/([^"]+)"/g)) found.add(next!)
  }
  return [...found].map((file) => file.replace(/-[\w-]{7}\.js$/, ''))
}

// One import in a module that many pages share is enough to bring all of them the cards.
for (const shared of ['icons', 'ui', 'features', 'ChatTab', 'SignInPage'])
  test(`${shared} brings none of the large files`, () => {
    const files = loadedWith(shared)
    expect(files).toContain('start')
    for (const large of ['cards', 'markdown', 'purify', 'ChatPage'])
      expect(files).not.toContain(large)
  })

/*
 * Runs the plugin in a real Vite development server over a small app in a temporary folder, and
 * reads from the transformed code which areas each lazy import was given. The files are then
 * rewritten to see that the results follow. `serve` changes the working directory of the process
 * until the test ends, because the plugin finds sources relative to it.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createServer } from 'vite'
import { expect, onTestFinished, test } from 'vitest'
import { textsOfImports } from './textsOfImports'

const write = (files: Record<string, string>) => {
  for (const [file, code] of Object.entries(files)) {
    mkdirSync(path.dirname(file), { recursive: true })
    writeFileSync(file, code)
  }
}

/** A small app of its own, served as in development. */
async function serve(files: Record<string, string>) {
  const [home, root] = [process.cwd(), mkdtempSync(path.join(tmpdir(), 'velmora-texts-'))]
  // Has to come before `textsOfImports()` is called, as do the text files below: the plugin reads
  // the keys at once, from the working directory.
  process.chdir(root)
  write({
    'src/i18n/index.ts': '',
    'src/i18n/texts/greeting/en.ts': "export default {\n  'hello.text': 'Hello',\n}",
    'src/i18n/texts/parting/en.ts':
      "export default {\n  'bye.now': 'Bye',\n  'bye.soon': 'Soon',\n}",
    ...files,
  })
  const server = await createServer({
    configFile: false,
    root,
    logLevel: 'silent',
    server: { middlewareMode: true, ws: false },
    resolve: { alias: { '@': `${root}/src` } },
    plugins: [textsOfImports()],
  })
  onTestFinished(async () => {
    await server.close()
    process.chdir(home)
    rmSync(root, { recursive: true })
  })
  return async (file: string) => {
    const { code } = (await server.transformRequest(file))!
    // Gives one list of areas for each wrapped import; imports left as they were don't appear.
    return Array.from(code.matchAll(/__withTexts\((\[.*?\])/g), ([, areas]) => JSON.parse(areas!))
  }
}

test('code that loads later brings the texts that it reads, also after a change', async () => {
  const textsIn = await serve({
    'src/routes.ts': "export const page = () => import('./page')",
    'src/page.ts': "import { Bar } from './ui'\nexport const Sheet = () => import('./sheet')",
    'src/sheet.ts': "export const text = `bye.${'now'}`",
    'src/ui/index.ts': "export { Bar } from './bar'\nexport { Other } from './other'",
    'src/ui/bar.ts': "export const Bar = 'hello.text'",
    'src/ui/other.ts': "export const Other = 'bye.now'",
    'src/shop.ts': "export const shop = () => import('./goods')",
    'src/goods/index.ts': "import { Bar } from '../ui/bar'\nexport const goods = [Bar]",
  })
  // `goods/index.ts` reaches `bar.ts`, which reads `hello.text`.
  expect(await textsIn('/src/shop.ts')).toEqual([['greeting']])
  // Only `greeting`: the index is followed for `Bar` alone, so `other.ts` doesn't count, and the
  // sheet is itself imported lazily and brings its own texts.
  expect(await textsIn('/src/routes.ts')).toEqual([['greeting']])
  // `bye.${'now'}` is matched by its beginning, `bye.`, which only `parting` has.
  expect(await textsIn('/src/page.ts')).toEqual([['parting']])

  write({ 'src/ui/bar.ts': "import { Other } from './other'\nexport const Bar = Other" })
  // `routes.ts` itself didn't change, so its result has to be renewed through `hotUpdate`. Polling
  // gives the file watcher time to notice.
  await expect.poll(() => textsIn('/src/routes.ts')).toEqual([['parting']])

  // The new key is known only once the plugin has made a new area reader.
  write({ 'src/i18n/texts/greeting/en.ts': "export default {\n  'new.text': 'New',\n}" })
  write({ 'src/sheet.ts': "export const text = 'new.text'" })
  await expect.poll(() => textsIn('/src/page.ts')).toEqual([['greeting']])
})

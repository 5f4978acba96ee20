import { readdirSync } from 'node:fs'
import type { Plugin } from 'vite'
import { idOf } from './ids.ts'
import { digestOfSources } from './sources.js'

/**
 * Texts get file names that can be told from area and language. A list of all of them, five for
 * each area, would have to arrive before the first page shows.
 */
export function textFiles(firstAreas: readonly string[]): Plugin {
  const files = readdirSync('src/i18n/texts', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => idOf(`src/i18n/texts/${file}`))
  let folder: string

  return {
    name: 'text-files',
    apply: (_, { command, isSsrBuild }) => command === 'build' && !isSsrBuild,
    buildStart() {
      // Browsers keep for good what stands at an address, and any source can rename what a text imports.
      folder = `assets/texts-${digestOfSources().slice(0, 7)}`
      for (const file of files) {
        const [, area, code] = /(\w+)\/([\w-]+)\.ts$/.exec(file)!
        if (firstAreas.includes(area!)) continue
        this.emitFile({
          type: 'chunk',
          id: file,
          fileName: `${folder}/${area}.${code}.js`,
          preserveSignature: 'strict',
        })
      }
    },
    transform: {
      filter: { id: /\/i18n\/textFiles\.ts$/ },
      handler: () => ({
        code: `
          import { lazyImport } from '@/platform/lazyCode'
          const first = import.meta.glob('./texts/{${firstAreas.join()}}/*.ts', { import: 'default' })
          export const loadTable = (area, code) =>
            first[\`./texts/\${area}/\${code}.ts\`]?.() ?? load(\`${folder}/\${area}.\${code}.js\`)
          const load = async (file) =>
            (await lazyImport(() => import(/* @vite-ignore */ '/' + file), [file])).default`,
        map: null,
      }),
    },
  }
}

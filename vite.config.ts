import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { browsers } from './build/browsers.ts'
import { compileWhole } from './build/compileWhole.ts'
import { fileOf, fileOfPage } from './build/fileOf.ts'
import { lazyImports } from './build/lazyImports.ts'
import { areaReader } from './build/readAreas.ts'
import { rpx } from './build/rpx.ts'
import { appSettings } from './build/settings.js'
import { sideScripts } from './build/sideScripts.ts'
import { taiwanDictionary } from './build/taiwanDictionary.ts'
import { textFiles } from './build/textFiles.ts'
import { textsOfImports } from './build/textsOfImports.ts'
import { traditionalTexts } from './build/traditionalTexts.ts'

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url))

/** Areas that the first tab reads. */
const firstTexts = areaReader()('src/discover/DiscoverTab.vue')

/**
 * What pages share travels in a few files: on a slow line each file costs more than a few bytes
 * too many. Where a module goes depends on its folder and on how many pages and later pieces need
 * it, never on its size, so that a small change moves little.
 */
const chunkGroups = [
  {
    debugName: 'texts',
    name: (id: string) => {
      const [, area, language] = /texts\/(\w+)\/([\w-]+)\.ts/.exec(id) ?? []
      return area && firstTexts.includes(area) ? `texts-${language}` : null
    },
  },
  { debugName: 'start', name: fileOf('src/main.ts', 'start'), priority: 2 },
  // Apart from the start, because a tab that didn't arrive can be tried again.
  { debugName: 'tab', name: fileOf('src/discover/DiscoverTab.vue', 'DiscoverTab'), priority: 1 },
  ...[
    // Large, and needed by few pages.
    { name: 'purify', test: /node_modules\/dompurify/ },
    {
      name: 'markdown',
      test: /node_modules\/(markdown-it|linkify-it|entities|mdurl|uc\.micro|punycode|get-east-asian)/,
    },
    { name: 'cards', test: /node_modules\/(css-tree|source-map)|\/src\/cards\//, minShareCount: 4 },
    { name: 'merging', test: /node_modules\/diff\/|\/src\/mods\/merging\// },
    { debugName: 'chat', name: fileOfPage('src/chat/room/ChatPage.vue', 'ChatPage') },
    // Small, and needed by many.
    { name: 'icons', test: /\/src\/ui\/icons\//, minShareCount: 2 },
    { name: 'ui', test: /\/src\/(platform|i18n|api|analytics|ui|account)\//, minShareCount: 4 },
    { name: 'features', test: isPlainCode, minShareCount: 4 },
    // The rest: a file for each set of pages.
    { name: 'shared', minShareCount: 2, entriesAware: true },
  ].map((group) => ({ ...group, includeDependenciesRecursively: false })),
]

/** What features share without a component: their calls, types of records and rules. */
function isPlainCode(id: string) {
  return (
    /\/src\/(?!cards\/|chat\/(room|text)\/).*(?<!\/index)\.ts$/.test(id) && !id.includes('.vue')
  )
}

export default defineConfig(({ isSsrBuild }) => ({
  plugins: [
    vue(),
    lazyImports(),
    textsOfImports(),
    textFiles(firstTexts),
    traditionalTexts(),
    taiwanDictionary(),
    compileWhole({ except: ['start', 'DiscoverTab'] }),
    sideScripts(),
  ],
  resolve: {
    alias: {
      '@': here('./src'),
      // What else the package holds is for development, and would come before the first page.
      pinia: here('./node_modules/pinia/dist/pinia.esm-browser.prod.js'),
    },
  },
  define: { __BUILD_SETTINGS__: JSON.stringify(appSettings()) },
  css: { postcss: { plugins: [rpx()] } },
  build: isSsrBuild
    ? { outDir: 'dist/service', target: 'node20' }
    : {
        outDir: 'dist/app',
        target: browsers,
        assetsInlineLimit: 2048,
        // The shared files import one another, so that each module has to start before its readers.
        rolldownOptions: {
          // The address of an endpoint stands where it is called: the table of all of them would come
          // before the first page.
          optimization: { inlineConst: { mode: 'all' } },
          // The groups above say what goes where.
          experimental: { chunkOptimization: { avoidRedundantChunkLoads: false } },
          output: {
            codeSplitting: { groups: chunkGroups },
            strictExecutionOrder: true,
            // The first file lists all others: long names would make it large.
            chunkFileNames: ({ name }) =>
              name.startsWith('shared~') ? 'assets/[hash:7].js' : 'assets/[name]-[hash:7].js',
            assetFileNames: 'assets/[hash:7][extname]',
          },
        },
      },
}))

import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { compileWhole } from './build/compileWhole.ts'
import { endpointAddresses } from './build/endpointAddresses.ts'
import { firstTab } from './build/firstTab.ts'
import { fileOf, fileOfPage } from './build/fileOf.ts'
import { rpx } from './build/rpx.ts'
import { readSettings } from './build/settings.ts'
import { sideScripts } from './build/sideScripts.ts'
import { taiwanDictionary } from './build/taiwanDictionary.ts'
import { textFiles } from './build/textFiles.ts'
import { traditionalTexts } from './build/traditionalTexts.ts'

/** Areas that the first tab reads. */
const firstTexts = ['shared', 'titles', 'hero', 'discover', 'roleCard']

/**
 * What pages share travels in a few files: on a slow line each file costs more than a few bytes
 * too many.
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
  { debugName: 'chat', name: fileOfPage('src/chat/room/ChatPage.vue', 'ChatPage') },
  { name: 'shared', minShareCount: 2, entriesAware: true, entriesAwareMergeThreshold: 60_000 },
]

export default defineConfig(({ isSsrBuild }) => ({
  plugins: [
    endpointAddresses(),
    vue(),
    textFiles(firstTexts),
    traditionalTexts(),
    taiwanDictionary(),
    firstTab('/discover/DiscoverTab.vue'),
    compileWhole({ except: ['start', 'DiscoverTab'] }),
    sideScripts(),
  ],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  define: { __BUILD_SETTINGS__: JSON.stringify(readSettings()) },
  css: { postcss: { plugins: [rpx()] } },
  build: isSsrBuild
    ? { outDir: 'dist/service', target: 'node20' }
    : {
        outDir: 'dist/app',
        target: 'es2022',
        assetsInlineLimit: 2048,
        // The shared files import one another, so that each module has to start before its readers.
        rolldownOptions: {
          // The groups above say what goes where.
          experimental: { chunkOptimization: { avoidRedundantChunkLoads: false } },
          output: {
            codeSplitting: { groups: chunkGroups },
            strictExecutionOrder: true,
            // The first file lists all others. What pages share would be named after all of them.
            chunkFileNames: ({ name }) =>
              name.startsWith('shared~') ? 'assets/[hash].js' : 'assets/[name]-[hash].js',
            assetFileNames: ({ names: [name = ''] }) =>
              name.startsWith('shared~')
                ? 'assets/[hash][extname]'
                : 'assets/[name]-[hash][extname]',
          },
        },
      },
}))

import { createRequire } from 'node:module'
import { resolve } from 'node:path'
import { runInThisContext } from 'node:vm'
import { build, type Plugin, type Rolldown } from 'vite'
import { appSettings } from '../../../build/settings'

/** What a browser gives to one tab. The app finds nothing else of that name. */
export interface Surroundings {
  window: EventTarget
  document: EventTarget & { visibilityState: string }
  localStorage: Storage
  sessionStorage: Storage
  location: { reload(): void }
  navigator: object
  fetch: typeof fetch
  setTimeout: (work: (...given: unknown[]) => void, delay?: number, ...given: unknown[]) => unknown
  clearTimeout: (timer: unknown) => void
  Date: typeof Date
  console: Pick<Console, 'warn' | 'error'>
}

export type App = typeof import('./app')
export type StartApp = (surroundings: Surroundings) => App

const names: (keyof Surroundings)[] = [
  ...(['window', 'document', 'localStorage', 'sessionStorage', 'location', 'navigator'] as const),
  ...(['fetch', 'setTimeout', 'clearTimeout', 'Date', 'console'] as const),
]

/** Nobody looks at the pages: without their looks and texts the app is built in a second. */
const withoutLooks: Plugin = {
  name: 'without-looks',
  enforce: 'pre',
  resolveId: (source, from) =>
    source === './navigation' && from?.includes('/platform/pages/')
      ? resolve('service/testing/authors/navigation.ts')
      : null,
  load(id) {
    if (id.endsWith('.vue')) return 'export default {}'
    if (id.endsWith('/i18n/textFiles.ts')) return 'export const loadTable = async () => ({})'
    if (id.endsWith('/i18n/traditional.ts')) return 'export const toTraditional = (text) => text'
  },
}

/**
 * Builds the app so that it can run many times within one process: each start has its own modules,
 * as each tab of a browser and each reload has.
 */
export async function buildApp(): Promise<StartApp> {
  const built = await build({
    configFile: false,
    logLevel: 'warn',
    plugins: [withoutLooks],
    resolve: { alias: { '@': resolve('src') } },
    define: { __BUILD_SETTINGS__: JSON.stringify(appSettings()) },
    ssr: { noExternal: ['pinia'] },
    build: {
      ssr: 'service/testing/authors/app.ts',
      write: false,
      rolldownOptions: { output: { format: 'cjs', codeSplitting: false } },
    },
  })
  const { code } = (built as Rolldown.RolldownOutput).output[0]
  const start = runInThisContext(`(function (exports, require, ${names.join()}) {${code}\n})`)
  const require = createRequire(import.meta.url)
  return (surroundings) => {
    const exports = {} as App
    start(exports, require, ...names.map((name) => surroundings[name]))
    return exports
  }
}

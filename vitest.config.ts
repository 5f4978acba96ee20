import { playwright } from '@vitest/browser-playwright'
import { defineConfig, mergeConfig } from 'vitest/config'
import { findChromium } from './scripts/chromium.mjs'
import viteConfig from './vite.config.ts'

const base = viteConfig({ command: 'serve', mode: 'test' })

export default mergeConfig(
  base,
  defineConfig({
    test: {
      // A busy machine takes its time. Only what hangs should meet these limits.
      expect: { poll: { timeout: 10_000 } },
      setupFiles: 'vitest.setup.ts',
      onStackTrace: (_, { file }) => !file.endsWith('vitest.setup.ts'),
      testTimeout: 300_000,
      hookTimeout: 20_000,
      projects: [
        {
          extends: true,
          test: {
            name: 'unit',
            environment: 'node',
            include: ['{src,build}/**/*.test.ts'],
            exclude: ['**/*.browser.test.ts'],
          },
        },
        {
          extends: true,
          test: {
            name: 'service',
            environment: 'node',
            include: ['service/**/*.test.ts'],
            // Otherwise nothing can be bought.
            env: { VELMORA_DEV: '1' },
            globalSetup: 'service/testing/temporaryFolder.ts',
            // Each test has a service of its own, and nothing else outlives it. The modules of the
            // service would take longer to load than its tests to run.
            isolate: false,
          },
        },
        {
          extends: true,
          // A dependency found in mid-run would load Vue a second time.
          optimizeDeps: { force: true },
          test: {
            name: 'browser',
            include: ['src/**/*.browser.test.ts'],
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              viewport: { width: 390, height: 844 },
              provider: playwright({ launchOptions: { executablePath: findChromium() } }),
              instances: [{ browser: 'chromium' }],
            },
          },
        },
      ],
    },
  }),
)

import { availableParallelism } from 'node:os'
import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium.mjs'

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // A percentage would count cores that belong to others, too.
  workers: Math.ceil(0.75 * availableParallelism()),
  reporter: 'list',
  // A busy machine takes its time.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  globalSetup: './e2e/build.ts',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    launchOptions: { executablePath: findChromium() },
  },
})

/*
 * Finds a browser executable for the tests by trying several sources in turn, and gives undefined
 * when none has one.
 */
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { createRequire } from 'node:module'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/** The Chromium that tests run in: CHROMIUM_PATH, else one on PATH, else Playwright's own. */
export function findChromium() {
  // Taken as it is, without a look whether the file exists.
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  for (const name of names) {
    const found = onPath(name)
    if (found) return found
  }
  return playwrightChromium()
}

function onPath(name) {
  try {
    const command = process.platform === 'win32' ? 'where' : 'which'
    const options = { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }
    // "where" can list several matches, one to a line; the first counts. A name that isn't found
    // makes the command fail, which throws and ends in the catch.
    return execFileSync(command, [name], options).split(/\r?\n/)[0]
  } catch {
    return undefined
  }
}

function playwrightChromium() {
  try {
    // Loaded only when needed and inside the try, so a missing package gives undefined instead of
    // an error.
    const { chromium } = createRequire(import.meta.url)('playwright')
    const path = chromium.executablePath()
    return existsSync(path) ? path : undefined
  } catch {
    return undefined
  }
}

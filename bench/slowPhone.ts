import { chromium, type Browser, type CDPSession, type Page } from 'playwright'
import { findChromium } from '../scripts/chromium.mjs'

export interface SlowPhone {
  page: Page
  devtools: CDPSession
}

export const startBrowser = () => chromium.launch({ executablePath: findChromium() })

/** A phone-sized page on a CPU slowed four times. */
export async function openSlowPhone(browser: Browser): Promise<SlowPhone> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return { page, devtools }
}

/** A round trip of 150 ms at 1.6 Mbit/s. */
export async function useSlow4G(devtools: CDPSession) {
  await devtools.send('Network.enable')
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 94_000,
  })
}

export function median(values: number[]): number {
  return values.sort((one, other) => one - other)[Math.floor(values.length / 2)]!
}

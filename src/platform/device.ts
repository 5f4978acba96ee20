import { PLATFORM, type Platform } from './settings'

/** Where the app runs. The one value to ask; tests may set it. */
export const device: { platform: Platform } = { platform: PLATFORM }

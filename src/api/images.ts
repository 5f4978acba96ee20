/*
 * Turns the address of a picture on one of our image hosts into one that asks for a resized copy.
 * The mobile and desktop functions look up a preset by name and hand its options to the shared
 * transformation, which cuts the query, checks the host and puts the written options in front of
 * the path. Addresses that don't qualify come back without their query, and a missing one as empty
 * text.
 */
import { settings } from '@/platform/settings'

interface ImageOptions {
  width?: number
  height?: number
  quality?: number
  fit?: 'cover'
  format?: 'auto'
  dpr?: number
}

const auto = 'auto' as const

export const MOBILE_PRESETS = {
  avatarSmall: { width: 80, quality: 85, format: auto },
  avatarMedium: { width: 100, quality: 90, format: auto },
  avatarLarge: { width: 200, quality: 90, format: auto },
  roleBackgroundSmall: { width: 200, height: 280, fit: 'cover', quality: 80, format: auto },
  roleBackgroundMedium: { width: 360, height: 600, fit: 'cover', quality: 80, format: auto },
  roleBackgroundLarge: { width: 960, quality: 85, format: auto },
  thumbnail: { width: 355, quality: 90, format: auto },
  detail: { width: 750, quality: 90, format: auto },
  fullscreen: { width: 1920, quality: 90, format: auto },
} as const satisfies Record<string, ImageOptions>

/**
 * There is no `fullscreen` here, so the compiler refuses that name for the desktop function.
 */
export const DESKTOP_PRESETS = {
  avatarSmall: { width: 96, quality: 90, format: auto },
  avatarMedium: { width: 160, quality: 90, format: auto },
  avatarLarge: { width: 240, quality: 95, format: auto },
  roleBackgroundSmall: { width: 400, quality: 85, format: auto },
  roleBackgroundMedium: { width: 800, quality: 90, format: auto },
  roleBackgroundLarge: { width: 1200, quality: 90, format: auto },
  thumbnail: { width: 400, quality: 90, format: auto },
  detail: { width: 1920, quality: 95, format: auto },
} as const satisfies Record<string, ImageOptions>

/** The address of a stored picture at the size in which it is shown. */
export function cfImageMobile(
  address: string | undefined | null,
  preset: keyof typeof MOBILE_PRESETS = 'avatarMedium',
): string {
  return transformCloudflareImage(address, MOBILE_PRESETS[preset])
}

export function cfImageDesktop(
  address: string | undefined | null,
  preset: keyof typeof DESKTOP_PRESETS = 'avatarMedium',
): string {
  return transformCloudflareImage(address, DESKTOP_PRESETS[preset])
}

/** Asks our own image hosts for a resized picture. Any address loses its query. */
export function transformCloudflareImage(
  address: string | undefined | null,
  options: ImageOptions = {},
): string {
  const [plain = ''] = (address ?? '').split('?')
  // A port stays in `host`, so "pic.velmora.example:8080" equals no domain. A relative address
  // doesn't match at all and leaves `host` undefined.
  const [, origin, host, path] = /^(https?:\/\/([^/]+))(\/.*)?$/.exec(plain) ?? []
  if (!host || !isImageHost(host) || /\.apng$/i.test(plain)) return plain
  const wanted = writeOptions(options)
  return wanted ? `${origin}/cdn-cgi/image/${wanted}${path || '/'}` : plain
}

function writeOptions({ width, height, quality, fit, format, dpr = 1 }: ImageOptions): string {
  // The order of these keys is the order in the address. A `dpr` of 1 or less becomes false and is
  // filtered out below.
  const inOrder = { width, height, quality, fit, format, dpr: dpr > 1 && dpr }
  return Object.entries(inOrder)
    .filter(([name, value]) => value || (name === 'quality' && value === 0))
    .map(([name, value]) => `${name}=${value}`)
    .join(',')
}

export function isImageHost(host: string): boolean {
  const name = host.toLowerCase()
  // The dot keeps "notvelmora.example" from passing as a subdomain. Only the host is lowered, so
  // the configured domains must be in lower case.
  return settings.imageDomains.some((domain) => name === domain || name.endsWith(`.${domain}`))
}

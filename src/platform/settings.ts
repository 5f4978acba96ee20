/**
 * The settings of this build. They are checked once, when the app loads: a missing or malformed
 * one stops the start with a message that names it. `.env.example` explains each.
 */
export type Platform = 'web' | 'android' | 'ios'
type Settings = Readonly<Record<string, unknown>>

declare const __BUILD_SETTINGS__: Settings
declare global {
  /** What only the server of the page knows; written into the page. */
  var velmoraSettings: Settings | undefined
}

/** The value of a setting that must be there. */
export function requireEnv(settings: Settings, name: string): string {
  const value = settings[name]
  if (typeof value === 'string' && value.trim()) return value.trim()
  throw new Error(
    `環境變數 ${name} 未設定。請在對應的 .env 檔（.env.development / .env.staging / .env.production）補上，或在 .env.local 覆寫。`,
  )
}

const optional = (settings: Settings, name: string) => String(settings[name] ?? '').trim()

const address = (settings: Settings, name: string) => requireEnv(settings, name).replace(/\/+$/, '')

function socketAddress(settings: Settings, name: string): string {
  const value = address(settings, name)
  if (/^wss?:\/\//.test(value)) return value
  throw new Error(`${name} 必須以 ws:// 或 wss:// 開頭，目前是「${value}」。`)
}

/** A value of a fixed form. The message leaves the value out: it may be a secret. */
function formed(settings: Settings, name: string, form: RegExp): string {
  const value = requireEnv(settings, name)
  if (form.test(value)) return value
  throw new Error(`${name} 格式不正確。`)
}

const listIn = (text: string) =>
  text
    .toLowerCase()
    .split(',')
    .map((item) => item.trim())
    .filter(Boolean)

const list = (settings: Settings, name: string) => listIn(requireEnv(settings, name))
const optionalList = (settings: Settings, name: string) => listIn(optional(settings, name))

export function resolveApiBase(platform: Platform, settings: Settings): string {
  if (platform === 'web')
    return optional(settings, 'APP_API_PROXY_PATH').replace(/\/+$/, '') || '/api'
  return address(settings, 'APP_API_BASE')
}

export function resolveImEndpoints(settings: Settings) {
  return {
    apiAddr: address(settings, 'APP_IM_API'),
    wsAddr: socketAddress(settings, 'APP_IM_WS'),
  }
}

export function resolveWsBase(settings: Settings): string {
  return socketAddress(settings, 'APP_WS_BASE')
}

const uuid = /^[0-9A-F]{8}(-[0-9A-F]{4}){3}-[0-9A-F]{12}$/
const build: Settings = { ...__BUILD_SETTINGS__, ...globalThis.velmoraSettings }

export const PLATFORM = formed(build, 'APP_PLATFORM', /^(web|android|ios)$/) as Platform
export const API_BASE = resolveApiBase(PLATFORM, build)
export const { apiAddr: IM_API, wsAddr: IM_WS } = resolveImEndpoints(build)
export const WS_BASE = resolveWsBase(build)
export const ENV_NAME = requireEnv(build, 'APP_ENV_NAME')
export const SITE_ORIGIN = address(build, 'APP_SITE_ORIGIN')

export const settings = {
  fileHost: address(build, 'APP_FILE_HOST'),
  /** The manual, with a folder for each language. */
  helpSite: address(build, 'APP_HELP_SITE'),
  apiHosts: list(build, 'APP_API_HOSTS'),
  imageDomains: list(build, 'APP_IMAGE_DOMAINS'),

  /** Hosts that give out stored pictures as they are. */
  objectHosts: optionalList(build, 'APP_OBJECT_HOSTS'),
  /** Hosts that did so before: what they had is on the first of those above. */
  formerObjectHosts: optionalList(build, 'APP_FORMER_OBJECT_HOSTS'),
  /** Domains that show this app. */
  webDomains: optionalList(build, 'APP_WEB_DOMAINS'),

  clientKey: formed(build, 'APP_CLIENT_KEY', uuid),
  signingSecret: formed(build, 'APP_SIGNING_SECRET', uuid),
  tokenPrefix: formed(build, 'APP_TOKEN_PREFIX', /^[a-z]{3}$/i),
  cipherIv: formed(build, 'APP_CIPHER_IV', /^[a-z0-9]{16}$/i),
  cipherKey: formed(build, 'APP_CIPHER_KEY', /^\d{16}$/),

  analyticsId: requireEnv(build, 'APP_ANALYTICS_ID'),
  /** Empty: nothing is sent. */
  analyticsSecret: optional(build, 'APP_ANALYTICS_SECRET'),
  analyticsEndpoint: address(build, 'APP_ANALYTICS_ENDPOINT'),
  /** The form in which users tell where they have written about the app. Empty: nobody is asked to. */
  surveyUrl: optional(build, 'APP_SURVEY_URL'),
  /** Empty: no sign-in with Google. */
  googleClientId: optional(build, 'APP_GOOGLE_CLIENT_ID'),
}

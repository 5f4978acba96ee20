/*
 * Finds the greeting to preview and brings it into one session shape. `loadPreviewSession` looks
 * at the query: with a payload key or markup it reads the inline payload and builds a session from
 * it, otherwise it fetches one from the service. Inline values come from the query first and from
 * browser storage second. Failures are thrown as short codes.
 */
import { request } from '@/platform/request'
import { storage, tabStorage, type KeyValueStorage } from '@/platform/storage'
import type { CardState } from '../markup/stateBlock'
import type { RoleTheme } from '../theme/roleTheme'
import type { Expectations } from './expectations'

/** A greeting that a card-writing tool wants to see as the chat would draw it. */
export interface PreviewSession {
  renderId: string
  /** "xmlv3" is card markup. */
  mode: string
  role: { roleWelcome: string }
  theme: RoleTheme
  state?: CardState
  expectedDiagnostics?: Expectations
}

/** A preview whose card comes with the address or lies in the browser, not on the service. */
interface InlinePayload {
  xml?: string
  themeCss?: string
  roleId?: string
  tagConfig?: object
  state?: object
  expectedDiagnostics?: object
}

type Query = Readonly<Record<string, string>>

export const INLINE_PREVIEW_PAYLOAD_STORAGE_PREFIX = 'velmora:mcp-preview:payload:'

/**
 * Keeps ASCII letters, digits, underscores and hyphens. "my card/7" becomes "my-card-7", and a key
 * with nothing left becomes "direct". Different keys can therefore end up as the same one.
 */
const sanitizeKey = (key = '') =>
  key
    .trim()
    .replace(/[^\w-]+/g, '-')
    .replace(/^-+|-+$/g, '') || 'direct'

export const getInlinePreviewPayloadStorageKey = (key: string) =>
  INLINE_PREVIEW_PAYLOAD_STORAGE_PREFIX + sanitizeKey(key)

export const isInlineXMLV3PreviewQuery = ({ payloadKey, xml }: Query) => !!(payloadKey || xml)

export async function loadPreviewSession(query: Query): Promise<PreviewSession> {
  if (!isInlineXMLV3PreviewQuery(query)) return fetchPreviewSession(query.renderId, query.sig)
  const ofTab = readInlinePreviewPayload(query, tabStorage)
  // The tab's own storage goes first. The shared one is read when the tab gives no markup, and
  // then for the whole payload, so fields of the two stores are not mixed.
  return buildInlineXMLV3PreviewSession(
    query,
    ofTab.xml ? ofTab : readInlinePreviewPayload(query, storage),
  )
}

/**
 * Lists and null are also of type "object" in JavaScript, so both are ruled out by hand.
 */
const asObject = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? value : undefined
const asText = (value: unknown) => (typeof value === 'string' ? value : undefined)

export function parseObject(text: string): object | undefined {
  try {
    return asObject(JSON.parse(text))
  } catch {
    return undefined
  }
}

/** What the address says itself wins over what is stored. */
export function readInlinePreviewPayload(query: Query, from: KeyValueStorage): InlinePayload {
  const kept = readStored(query.payloadKey, from)
  // Text in the address that does not parse gives `undefined`; the stored value does not step in
  // for it.
  const objectOf = (written: string | undefined, stored: unknown) =>
    written ? parseObject(written) : asObject(stored)
  return {
    xml: query.xml || asText(kept.xml),
    themeCss: query.themeCss || asText(kept.themeCss),
    roleId: asText(kept.roleId),
    tagConfig: objectOf(query.tagConfigJson, kept.tagConfig),
    state: objectOf(query.stateJson, kept.state),
    expectedDiagnostics: objectOf(query.expectedDiagnosticsJson, kept.expectedDiagnostics),
  }
}

function readStored(key: string | undefined, from: KeyValueStorage): Record<string, unknown> {
  if (!key) return {}
  try {
    // Spreading `undefined` gives an empty object, so a missing or odd entry reads like an empty
    // payload.
    return { ...asObject(from.get(getInlinePreviewPayloadStorageKey(key))) }
  } catch {
    return {}
  }
}

export function buildInlineXMLV3PreviewSession(
  query: Query,
  { xml = '', themeCss = '', roleId, tagConfig = {}, state, expectedDiagnostics }: InlinePayload,
): PreviewSession {
  // Markup of spaces alone counts as missing.
  if (!xml.trim()) throw new Error('inline_xmlv3_payload_missing')
  return {
    renderId: `inline:${sanitizeKey(query.payloadKey || roleId)}`,
    mode: 'xmlv3',
    role: { roleWelcome: xml.trim() },
    theme: { css: themeCss, tagConfig },
    state,
    expectedDiagnostics: expectedDiagnostics as Expectations,
  }
}

/** A plain call to the page's own host: the signature in the address is all that it proves. */
export async function fetchPreviewSession(renderId = '', sig = ''): Promise<PreviewSession> {
  // Stops before any call is made when either value is absent or empty.
  if (!renderId || !sig) throw new Error('missing_preview_query')
  // The id and the signature are both encoded: a slash would add a path segment, and a plus could
  // be read as a space.
  const url = `/api/mcp/card-writer/preview/${encodeURIComponent(renderId)}`
  const answer = await request<PreviewSession>({
    url: `${url}?sig=${encodeURIComponent(sig)}`,
    header: { Accept: 'application/json' },
  }).catch(() => {
    // Replaces any failure of the call itself with one code; an answer with a bad status gets its
    // own code below.
    throw new Error('preview_fetch_failed_network')
  })
  if (answer.statusCode !== 200) throw new Error(`preview_fetch_failed_${answer.statusCode}`)
  // A host without this service answers the app's own page.
  if (typeof answer.data?.role?.roleWelcome !== 'string') throw new Error('preview_payload_failed')
  // The service may leave the theme out, but `PreviewSession` promises one.
  return { ...answer.data, theme: answer.data.theme ?? {} }
}

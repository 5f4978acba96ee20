import { expect, test } from 'vitest'
import { memoryStorage } from '@/platform/storage'
import { getExpectedDiagnosticsForViewport, validatePreviewDiagnostics } from './expectations'
import {
  buildInlineXMLV3PreviewSession,
  getInlinePreviewPayloadStorageKey,
  readInlinePreviewPayload,
} from './previewSession'

// Each run of other characters becomes one hyphen, and outer hyphens go. Three asterisks thus
// leave nothing, and the key falls back to `direct`.
test.each([
  ['my card/7', 'my-card-7'],
  ['  ***  ', 'direct'],
])('a payload under "%s" is kept as %s', (key, kept) =>
  expect(getInlinePreviewPayloadStorageKey(key)).toBe(`velmora:mcp-preview:payload:${kept}`),
)

// The stored `tagConfig` is a list, not an object, so the default `{}` replaces it. The unreadable
// `stateJson` still counts as written, which is why the stored state does not step in.
test('what the address says wins over what is stored, and nonsense counts as absent', () => {
  const stored = { xml: '<b>old</b>', themeCss: 'd {}', tagConfig: [], state: { scene: {} } }
  const storage = memoryStorage({ [getInlinePreviewPayloadStorageKey('k')]: stored })
  const query = { payloadKey: 'k', xml: '<b>new</b>', stateJson: 'no json' }
  const payload = readInlinePreviewPayload(query, storage)
  expect(buildInlineXMLV3PreviewSession(query, payload)).toMatchObject({
    renderId: 'inline:k',
    role: { roleWelcome: '<b>new</b>' },
    theme: { css: 'd {}', tagConfig: {} },
    state: undefined,
  })
  expect(() => buildInlineXMLV3PreviewSession({}, {})).toThrow('inline_xmlv3_payload_missing')
})

// In the fourth case `max` would fail as well, but only the first broken rule is reported.
test.each([
  [{ choiceCount: { min: 2 } }, ['choiceCount: expected >= 2, got 1']],
  [
    { choiceCount: 1, warnings: { notIncludes: 'tight' } },
    ['warnings: unexpectedly includes "tight"'],
  ],
  [{ warnings: { includes: ['tight', 'loose'] } }, ['warnings: missing "loose"']],
  [{ gap: { equals: '8px', max: 3 } }, ['gap: expected "8px", got "6px"']],
  [{ choiceCount: { min: 1, max: 1 }, gap: { includes: '6' } }, []],
])('%j', (expected, failures) => {
  const diagnostics = { choiceCount: 1, warnings: ['tight'], gap: '6px' }
  expect(validatePreviewDiagnostics(diagnostics, expected)).toEqual({
    pass: !failures.length,
    checked: Object.keys(expected).length,
    failures,
  })
})

// With just `mobile` named, `desktop` gets nothing to check and not the whole object.
test('expectations may be apart for each viewport', () => {
  const apart = { mobile: { choiceCount: 1 } }
  expect(getExpectedDiagnosticsForViewport(apart, 'mobile')).toEqual({ choiceCount: 1 })
  expect(getExpectedDiagnosticsForViewport(apart, 'desktop')).toEqual({})
  expect(getExpectedDiagnosticsForViewport({ choiceCount: 1 }, 'mobile')).toEqual({
    choiceCount: 1,
  })
})

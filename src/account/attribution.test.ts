/*
 * Checks how the stored landing record is read and how its campaign fields are flattened for a
 * query. The table covers decoding, repeated parameters, both time limits to the millisecond, and
 * text that holds no usable record.
 */
import { expect, test } from 'vitest'
import { flattenAttributionQuery, parseAttribution } from './attribution'

const now = 1_800_000_000_000
const day = 86_400_000
/**
 * Fields are spread last, so a case can replace the `ts` that is otherwise valid.
 */
const record = (fields: object) => JSON.stringify({ ts: now, ...fields })

// An empty object means a valid record without campaign data; `undefined` means that the record
// was rejected.
test.each([
  [
    record({ s: '?utm_source=spring+sale&gclid=' }),
    { utmSource: 'spring sale', landingPath: '?utm_source=spring+sale&gclid=' },
  ],
  [record({ p: '/landing', s: '?gclid=abc' }), { gclid: 'abc', landingPath: '/landing?gclid=abc' }],
  [
    record({ s: 'utm_medium=50%+off' }),
    { utmMedium: '50%+off', landingPath: 'utm_medium=50%+off' },
  ],
  [
    record({ s: 'gclid=1&gclid=2', r: 'https://a.example' }),
    { gclid: '2', landingPath: 'gclid=1&gclid=2', httpReferrer: 'https://a.example' },
  ],
  [record({ ts: now - 90 * day }), {}],
  [record({ ts: now - 90 * day - 1 }), undefined],
  [record({ ts: now + 60_000 }), {}],
  [record({ ts: now + 60_001 }), undefined],
  [record({ ts: 0 }), undefined],
  ['null', undefined],
  ['no json', undefined],
])('%s', (text, attribution) => {
  expect(parseAttribution(text, now)).toEqual(attribution)
})

test('a query names campaigns, never the landing page', () => {
  expect(flattenAttributionQuery({ gclid: 'a', landingPath: '/x', utmSource: '' })).toEqual({
    hasAttribution: '1',
    gclid: 'a',
  })
  expect(flattenAttributionQuery()).toEqual({ hasAttribution: '1' })
})

/**
 * Compares measured values with what a tool expected and words each miss as a sentence. The
 * expectations for one viewport are picked first; then each field goes through `failureOf`, which
 * reads a plain value as `equals` and an object as a set of rules. The rules run in a fixed order
 * and the first miss ends the field, so a field yields at most one failure.
 */
interface Rules {
  equals?: unknown
  min?: number
  max?: number
  includes?: unknown
  notIncludes?: unknown
}

/** What a drawn card must measure: by field, or apart for each viewport. */
export type Expectations = Readonly<Record<string, unknown>>
type Diagnostics = Readonly<Record<string, unknown>>

const rules = ['equals', 'min', 'max', 'includes', 'notIncludes'] as const
/**
 * `JSON.stringify(undefined)` gives no string, hence the fallback.
 */
const json = (value: unknown) => JSON.stringify(value) ?? 'undefined'
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [value])

export function getExpectedDiagnosticsForViewport(
  expectations: Expectations = {},
  viewport: string,
): Expectations {
  const own = expectations[viewport]
  if (own && typeof own === 'object') return own as Expectations
  // Once either viewport is named, the other has no expectations: it checks 0 fields and passes.
  const isForOne = 'mobile' in expectations || 'desktop' in expectations
  return isForOne ? {} : expectations
}

export function validatePreviewDiagnostics(diagnostics: Diagnostics, expectations: Expectations) {
  const fields = Object.entries(expectations)
  const failures = fields.flatMap(
    ([field, expected]) => failureOf(field, diagnostics[field], expected) ?? [],
  )
  return { pass: !failures.length, checked: fields.length, failures }
}

function failureOf(field: string, actual: unknown, expected: unknown): string | undefined {
  const isRules = expected !== null && typeof expected === 'object' && !Array.isArray(expected)
  const { equals, min, max, includes, notIncludes }: Rules = isRules
    ? expected
    : { equals: expected }
  const named = isRules ? rules.filter((rule) => rule in expected) : ['equals']
  const got = `got ${json(actual)}`
  // Anything but a finite number becomes NaN, which fails both comparisons. That is why they are
  // written as `!(number >= min)` and not as `number < min`.
  const number = typeof actual === 'number' && Number.isFinite(actual) ? actual : NaN

  if (named.includes('equals') && json(equals) !== json(actual))
    return `${field}: expected ${json(equals)}, ${got}`
  if (min !== undefined && !(number >= min)) return `${field}: expected >= ${json(min)}, ${got}`
  if (max !== undefined && !(number <= max)) return `${field}: expected <= ${json(max)}, ${got}`
  const missing = listOf(includes ?? []).filter((item) => !contains(actual, item))
  if (missing.length) return `${field}: missing ${missing.map(json).join(', ')}`
  const unwanted = listOf(notIncludes ?? []).filter((item) => contains(actual, item))
  if (unwanted.length) return `${field}: unexpectedly includes ${unwanted.map(json).join(', ')}`
}

function contains(actual: unknown, item: unknown): boolean {
  // Lists are searched for a whole equal item, strings for a part: "6" is found in "6px" but not
  // in ["6px"].
  if (Array.isArray(actual)) return actual.some((one) => json(one) === json(item))
  return typeof actual === 'string' ? actual.includes(String(item)) : json(actual) === json(item)
}

import {
  inOneLine,
  normalizeReviewReasonCodes,
  normalizeReviewReasonText,
  type ReviewReason,
} from './reasons'

const version = 'v1|'

export interface Ratings {
  text: string
  image: string
  overall: string
}

/**
 * A reason as a role's record keeps it: "v1|codes=a,b|note=…". Older records hold free text, which
 * is `raw`.
 */
export function parsePersistedRoleReviewReason(text: unknown): ReviewReason & { raw: string } {
  const stored = inOneLine(text)
  if (!stored.startsWith(version))
    return { codes: [], note: '', raw: normalizeReviewReasonText(stored) }
  return { ...reasonIn(partsOf(stored)), raw: '' }
}

/** The same in a log of reviews, which also keeps the ratings that were given. */
export function parseManualReviewLogReason(
  text: unknown,
): ReviewReason & { ratings: Ratings | null } {
  const stored = inOneLine(text)
  if (!stored.startsWith(version))
    return { codes: [], note: normalizeReviewReasonText(stored), ratings: null }
  const parts = partsOf(stored)
  return { ...reasonIn(parts), ratings: ratingsIn(parts.get('ratings')) }
}

const partsOf = (stored: string) => pairsIn(stored.slice(version.length).split('|'), '=')

const reasonIn = (parts: ReadonlyMap<string, string>): ReviewReason => ({
  codes: normalizeReviewReasonCodes(parts.get('codes')?.split(',')),
  note: normalizeReviewReasonText(parts.get('note')),
})

function ratingsIn(text = ''): Ratings | null {
  const given = pairsIn(text.split(','), ':')
  const [words = '', image = '', overall = ''] = ['text', 'image', 'overall'].map((name) =>
    given.get(name),
  )
  return words || image || overall ? { text: words, image, overall } : null
}

/** A value may hold the sign itself, a name may not be missing, and the last of its name counts. */
function pairsIn(parts: readonly string[], sign: string): Map<string, string> {
  const pairs = parts.map((part) => [part.indexOf(sign), part] as const)
  return new Map(
    pairs.filter(([at]) => at > 0).map(([at, part]) => [part.slice(0, at), part.slice(at + 1)]),
  )
}

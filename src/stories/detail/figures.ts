/*
 * Derives what a story's page shows from records in which much may be absent: its length, whether
 * it is hot, and the colours of its cast. Each function depends only on its arguments, apart from
 * the clock that isHot reads by default.
 */
import type { CastMember } from '../cast'
import type { StoryPremise } from '../premise'

const minutesPerChapter = 6

/** How many minutes a story takes; 0 when nobody knows. */
export function durationOf({ chapters = [], chapterCount }: StoryPremise): number {
  // Minutes told for some chapters only are summed as they are; the estimate steps in when the sum
  // is below 1.
  const told = chapters.reduce((sum, { estimatedMinutes }) => sum + (estimatedMinutes || 0), 0)
  return told >= 1 ? told : minutesPerChapter * (chapters.length || chapterCount || 0)
}

const fewestPlays = 5000
const longestNews = 14 * 24 * 3600_000

export function isHot(
  { playCount = 0, createdAt, publishedAt }: StoryPremise,
  now = Date.now(),
): boolean {
  // Without a date this is NaN, and the comparison below is then false.
  const appeared = new Date(createdAt || publishedAt || NaN).getTime()
  return playCount > fewestPlays && now - appeared <= longestNews
}

const memberColors = ['#6E83FF', '#B08AFF', '#FF7EAA', '#4ADE80', '#F5C542']

/** A character keeps its colour wherever it is shown. */
export function memberColor({ color, name }: Pick<CastMember, 'color' | 'name'>, index: number) {
  if (color) return color
  let hash = 0
  // Cutting to 32 bits keeps the hash an exact integer for long names. "AB" gives 31 * 65 + 66 =
  // 2081, which picks index 1.
  for (let at = 0; at < name.length; at++) hash = (31 * hash + name.charCodeAt(at)) | 0
  return memberColors[(name ? Math.abs(hash) : index) % memberColors.length]!
}

const stageGlows: Record<string, string> = {
  stranger: 'rgba(160,165,180,0.55)',
  acquaintance: 'rgba(110,131,255,0.55)',
  friend: 'rgba(74,222,128,0.55)',
  trust: 'rgba(96,205,255,0.55)',
  affection: 'rgba(255,126,170,0.55)',
  bond: 'rgba(245,197,66,0.55)',
  wary: 'rgba(255,140,90,0.55)',
  ally: 'rgba(176,138,255,0.55)',
  entrusted: 'rgba(245,197,66,0.7)',
}

/**
 * The appended 55 is a hexadecimal alpha of about a third, so it needs a colour written as # and
 * six digits.
 */
export const memberGlow = (member: CastMember, index: number): string =>
  stageGlows[member.stage] ?? `${memberColor(member, index)}55`

/** The first sign of a text, when it is one that can be drawn large. */
export function firstSign(text: string): string {
  // Destructuring a string goes by code points, so a surrogate pair stays together.
  const [first = ''] = text
  return /[\p{L}\p{N}]/u.test(first) ? first : ''
}

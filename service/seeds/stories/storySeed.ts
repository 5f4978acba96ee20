/*
 * Turns a story written out language by language into a premise whose texts hold their languages
 * side by side. A small picker function is run on the texts of each language, and its four results
 * become one text. English decides how many lines, tags, opening entries and conflicts there are,
 * and the other languages are read at the same indexes. Roles are matched by position alone, so
 * the faces, the roles of each language and the role numbers of the opening must keep one order.
 */
import type { GenreId } from '@/stories/premise'
import type { Translations } from '../../frame/words'
import type { CastRole, Premise, StatSystem } from '../../stories/premise'

type Language = keyof Translations

/** A line of narration, or of the role with this place in the cast. */
type Opening = string | [role: number, line: string]

interface StoryTexts {
  title: string
  teaser: string
  setting: string
  goal: string
  /** Whom the reader plays. */
  you?: string
  opening?: Opening[]
  roles: RoleTexts[]
  conflicts?: [who: string, what: string][]
}

interface RoleTexts {
  name: string
  title: string
  is: string
  wants: string
  hides: string
  says: string[]
  tags?: string[]
}

export interface StorySeed extends Record<Language, StoryTexts> {
  author: string
  /**
   * At least one is required, because the first also becomes the `genre` of the premise.
   */
  genres: [GenreId, ...GenreId[]]
  chapterCount: number
  /** Since it appeared. */
  days: number
  /** Names of portraits, and how close each role is at first. */
  faces: [portrait: string, stage: string][]
  stats: StatSystem[]
}

const day = 24 * 3600_000

/** The story with each text in all languages side by side. */
export function premiseOf(premiseId: string, seed: StorySeed): Premise {
  // A text that a language lacks becomes an empty string, so a story without `you` gets four empty
  // strings.
  const inEvery = (textIn: (texts: StoryTexts) => string | undefined): Translations => ({
    en: textIn(seed.en) ?? '',
    'zh-Hans': textIn(seed['zh-Hans']) ?? '',
    ja: textIn(seed.ja) ?? '',
    ko: textIn(seed.ko) ?? '',
  })
  const castRole = ([portrait, stage]: StorySeed['faces'][number], index: number): CastRole => {
    // Each language needs a role for every face; a shorter list throws here.
    const text = (textOf: (role: RoleTexts) => string | undefined) =>
      inEvery(({ roles }) => textOf(roles[index]!))
    // With three English lines, a language that has two gets an empty third, and a fourth one
    // elsewhere is never read.
    const { says, tags = [] } = seed.en.roles[index]!
    return {
      roleId: `${premiseId}-${index + 1}`,
      characterId: '',
      avatar: `/pictures/portraits/${portrait}/avatar.svg`,
      stage,
      name: text(({ name }) => name),
      title: text(({ title }) => title),
      description: text(({ is }) => is),
      goal: text(({ wants }) => wants),
      secret: text(({ hides }) => hides),
      relationships: '',
      lines: says.map((_, line) => text((role) => role.says[line])),
      tags: tags.map((_, tag) => text((role) => role.tags?.[tag])),
    }
  }
  const cast = seed.faces.map(castRole)
  // Counted back from the moment of the call: 2 days give a time 48 hours before it.
  const createTime = new Date(Date.now() - seed.days * day).toISOString()
  return {
    premiseId,
    accountId: seed.author,
    title: inEvery(({ title }) => title),
    subtitle: inEvery(({ teaser }) => teaser),
    description: inEvery(({ setting }) => setting),
    storyGoal: inEvery(({ goal }) => goal),
    protagonistSetting: inEvery(({ you }) => you),
    coverImage: `/pictures/portraits/${premiseId}/cover.svg`,
    genre: seed.genres[0],
    genres: seed.genres,
    visibility: 'public',
    opening: (seed.en.opening ?? []).map((line, index) => {
      const text = inEvery(({ opening }) => {
        // An opening has no fallback as tags and conflicts do: each language needs an entry for
        // every English one, or this throws.
        const told = opening![index]!
        return typeof told === 'string' ? told : told[1]
      })
      // Role numbers start at zero: [1, 'Run!'] is spoken by cast[1], whose roleId ends in -2.
      // Only the English entry decides who speaks.
      return typeof line === 'string' ? { text } : { speaker: cast[line[0]]!.name, text }
    }),
    statSystems: seed.stats,
    cast,
    conflicts: (seed.en.conflicts ?? []).map((_, index) => ({
      who: inEvery(({ conflicts }) => conflicts?.[index]?.[0]),
      what: inEvery(({ conflicts }) => conflicts?.[index]?.[1]),
    })),
    chapterCount: seed.chapterCount,
    worldbookId: '',
    createTime,
    publishedAt: createTime,
    playCount: 0,
    goalAchievedCount: 0,
    isR18: false,
  }
}

/*
 * Translates between the form an author fills in and the records the service takes and gives.
 * Creating and changing a story share one set of trimmed texts and differ in how genres are sent.
 * The same conversions serve for comparison: two forms count as equal when what would be sent for
 * them is equal. Reading goes the other way and fills gaps with defaults, so that a stored story
 * fits the form again.
 */
import { isSame } from '@/ui/drafts/draftContent'
import { readCast } from '../cast'
import {
  isGenre,
  readList,
  statColors,
  type StatColor,
  type StoryOpeningItem,
  type StoryPremise,
  type StoryStatSystem,
} from '../premise'
import type { FormRole, FormStat, StoryForm } from './form'
import { openingTextOf, parseOpeningText } from './openingText'

/** The fields that a new story and a changed one have in common. */
function storyTexts(form: StoryForm) {
  return {
    title: form.title.trim(),
    subtitle: form.subtitle.trim(),
    description: form.description.trim(),
    visibility: form.visibility,
    coverImage: form.coverImage,
    protagonistSetting: form.protagonistSetting.trim(),
    openingMessages: parseOpeningText(form.openingText, form.roles),
    storyGoal: form.storyGoal.trim(),
    statSystems: writeStats(form.statSystems),
    worldbookId: form.worldbookId,
  }
}

export const newStory = (form: StoryForm) => ({
  ...storyTexts(form),
  genre: form.genre,
  genres: form.genres,
})

/**
 * Here the main genre goes out as toneStyle and the list as a JSON string, while a new story sends
 * genre and a plain array.
 */
export const changedStory = (premiseId: string, form: StoryForm) => ({
  premiseId,
  ...storyTexts(form),
  toneStyle: form.genre,
  genres: JSON.stringify(form.genres),
})

/** JSON, or nothing at all for a story without stats. */
export function writeStats(stats: FormStat[]): string {
  // A stat without a name is dropped with its stages. Stages are filtered but not trimmed: " Luck
  // " with the stages "Low" and " " becomes "Luck" with "Low" alone.
  const named = stats
    .filter(({ name }) => name.trim())
    .map(({ name, color, stages }) => ({
      name: name.trim(),
      color: color || 'gold',
      stages: stages.filter((stage) => stage.trim()),
    }))
  return named.length ? JSON.stringify(named) : ''
}

/**
 * The ids stay out, so comparisons built on this go by content; whoever needs roleId in a request
 * adds it beside these fields.
 */
export const roleTexts = (role: FormRole) => ({
  inlineName: role.name,
  inlineDesc: role.description,
  inlineAvatar: role.avatar,
  goal: role.goal,
  secret: role.secret,
  relationships: role.relationships,
})

/** The same role, whether it has come back from the service or not. */
export const isSameRole = (one: FormRole) => (other: FormRole) =>
  isSame(roleTexts(one), roleTexts(other))

/** Whether the service would get the same of both. */
export function isSameStory(one: StoryForm, other: StoryForm): boolean {
  // The id is the same blank on both sides and can't make a difference. Since titles are trimmed
  // on the way, "Tide " and "Tide" count as the same.
  const contentOf = (form: StoryForm) => [changedStory('', form), form.roles.map(roleTexts)]
  return isSame(contentOf(one), contentOf(other))
}

/** A stored story as its author wrote it. */
export function readForm(premise: StoryPremise, roles: unknown): Partial<StoryForm> {
  // toneStyle is looked at before genre, because a changed story stores its main genre there.
  const { toneStyle, genre, openingMessages } = premise
  const opening = readList<StoryOpeningItem>(openingMessages)
  const genres = readList<string>(premise.genres)
  const stats = readList<StoryStatSystem>(premise.statSystems || '[]')
  // The keys genres and statSystems are missing when their lists can't be read, rather than
  // present and undefined. Spread over another form, as publishChanges does, the result then
  // leaves that form's values alone.
  return {
    title: premise.title ?? '',
    subtitle: premise.subtitle ?? '',
    coverImage: premise.coverImage ?? '',
    description: premise.description ?? '',
    storyGoal: premise.storyGoal ?? '',
    protagonistSetting: premise.protagonistSetting ?? '',
    worldbookId: premise.worldbookId ?? '',
    genre: [toneStyle, genre].find(isGenre) ?? 'romance',
    visibility: premise.visibility === 'unlisted' ? 'unlisted' : 'public',
    openingText: opening ? openingTextOf(opening) : String(openingMessages ?? ''),
    ...(genres && { genres: genres.filter(isGenre) }),
    ...(stats && { statSystems: stats.map(readStat) }),
    roles: readCast(roles).map(
      ({ id: roleId, name, description, avatar, goal, secret, relationships, characterId }) => ({
        roleId,
        characterId,
        name,
        description,
        avatar,
        goal,
        secret,
        relationships,
      }),
    ),
  }
}

/**
 * Only the colour table's own keys count, so an inherited name such as "toString" also becomes
 * gold.
 */
const readStat = ({ name = '', color = '', stages = [] }: StoryStatSystem): FormStat => ({
  name,
  color: Object.hasOwn(statColors, color) ? (color as StatColor) : 'gold',
  stages,
})

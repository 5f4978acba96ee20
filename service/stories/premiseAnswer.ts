/*
 * Builds what the app is told of a story and its cast, in the reader's language. A part that also
 * fits deleted stories is made first; living stories add their texts, author and counts to it.
 * Secrets of roles go out only to those who may edit a living story. Stat systems and opening
 * lines travel as JSON strings, with '' when there are none.
 */
import type { LocaleCode } from '@/i18n'
import type { StoryRole } from '@/stories/cast'
import type { StoryPremise } from '@/stories/premise'
import { accounts, nameOf } from '../frame/account'
import { follows } from '../roles/follow'
import type { Asker } from '../frame/endpoint'
import { addressOf } from '../frame/pictures'
import { wordsIn, type Words } from '../frame/words'
import { isLiving, type ReadPremise } from './access'
import type { DeletedStory } from './deletedStory'
import { openingLinesFor } from './openingLines'
import { currentPlayThrough } from './playThrough'
import { mayEdit } from './premise'
import { turnOf } from './texts'

/** Nothing at all for a story without stats. */
export function statSystemsFor(language: LocaleCode, { statSystems }: DeletedStory): string {
  // Called through a function of one argument because map also passes an index.
  const inWords = (words: Words) => wordsIn(language, words)
  const systems = statSystems.map(({ name, color, stages }) => ({
    name: inWords(name),
    color,
    stages: stages.map(inWords),
  }))
  return systems.length ? JSON.stringify(systems) : ''
}

/** What is shown of a story, also of one that was deleted. */
function shownOf({ store, account, language, origin }: Asker, story: DeletedStory): StoryPremise {
  const { premiseId, genre, genres } = story
  // Stays undefined for guests and for accounts without a current play-through. Like a turn of 0,
  // that leaves progressLabel empty.
  const turn = account && currentPlayThrough(store, account.accountId, premiseId)?.currentTurn
  return {
    premiseId,
    title: wordsIn(language, story.title),
    coverImage: addressOf(story.coverImage, origin),
    genre,
    toneStyle: genre,
    genres,
    openingMessages: story.opening.length
      ? JSON.stringify(openingLinesFor(language, story.opening))
      : '',
    statSystems: statSystemsFor(language, story),
    progressLabel: turn ? turnOf(turn)[language] : '',
  }
}

/**
 * Begins with what shownOf gives for any story and adds the rest for a living one. A deleted story
 * returns early, before its author is looked up, as its remains name none.
 */
export function premiseFor(reader: Asker, story: ReadPremise | DeletedStory): StoryPremise {
  const shown = shownOf(reader, story)
  if (!isLiving(story)) return shown
  const { store, account, language, origin } = reader
  const inWords = (words: Words) => wordsIn(language, words)
  const { accountId: authorId } = story
  const author = store.get(accounts, authorId)
  // The id of a follow is made of the follower, the word 'author' and the author's id, so one
  // look-up tells whether this reader follows. Guests follow nobody.
  const following = account && store.get(follows, `${account.accountId}/author/${authorId}`)
  return {
    ...shown,
    subtitle: inWords(story.subtitle),
    tagline: inWords(story.subtitle),
    description: inWords(story.description),
    storyGoal: inWords(story.storyGoal),
    protagonistSetting: inWords(story.protagonistSetting),
    visibility: story.visibility,
    worldbookId: story.worldbookId,
    creatorId: authorId,
    authorId,
    authorName: nameOf(author),
    authorAvatar: addressOf(author?.avatar ?? '', origin),
    isFollowingAuthor: !!following,
    playCount: story.playCount,
    goalAchievedCount: story.goalAchievedCount,
    createdAt: Date.parse(story.publishedAt ?? story.createTime),
    chapterCount: story.chapterCount,
    conflicts: story.conflicts?.map(({ who, what }) => ({
      who: inWords(who),
      what: inWords(what),
    })),
  }
}

/**
 * Gives every role of the cast in stored order. Deleted stories pass through here as well: their
 * roles have empty goals and relationships, and isLiving has to be tested before mayEdit, since
 * only a living story has an author to compare with the account.
 */
export function castFor(reader: Asker, story: ReadPremise | DeletedStory): StoryRole[] {
  const { account, language, origin } = reader
  // What a character hides comes out while the story is played.
  const knowsSecrets = isLiving(story) && mayEdit(story, account)
  // The default stands in for a title that a role doesn't have, so that roleTitle is a string
  // either way.
  const inWords = (words: Words = '') => wordsIn(language, words)
  return story.cast.map((role) => ({
    roleId: role.roleId,
    characterId: role.characterId,
    inlineName: inWords(role.name),
    inlineDesc: inWords(role.description),
    inlineAvatar: addressOf(role.avatar, origin),
    goal: inWords(role.goal),
    secret: knowsSecrets ? inWords(role.secret) : '',
    relationships: inWords(role.relationships),
    roleTitle: inWords(role.title),
    stage: role.stage,
    tags: role.tags?.map(inWords),
  }))
}

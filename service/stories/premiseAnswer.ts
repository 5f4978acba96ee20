import type { LocaleCode } from '@/i18n'
import type { StoryRole } from '@/stories/cast'
import type { StoryPremise } from '@/stories/premise'
import { accounts, nameOf } from '../frame/account'
import { follows } from '../roles/follow'
import type { Asker } from '../frame/endpoint'
import { addressOf } from '../frame/pictures'
import { wordsIn, type Words } from '../frame/words'
import { openingLinesFor } from './openingLines'
import { currentPlayThrough } from './playThrough'
import type { Premise } from './premise'
import { turnOf } from './texts'

/** Nothing at all for a story without stats. */
export function statSystemsFor(language: LocaleCode, { statSystems }: Premise): string {
  const inWords = (words: Words) => wordsIn(language, words)
  const systems = statSystems.map(({ name, color, stages }) => ({
    name: inWords(name),
    color,
    stages: stages.map(inWords),
  }))
  return systems.length ? JSON.stringify(systems) : ''
}

export function premiseFor(
  { store, account, language, origin }: Asker,
  premise: Premise,
): StoryPremise {
  const inWords = (words: Words) => wordsIn(language, words)
  const { premiseId, accountId: authorId } = premise
  const author = store.get(accounts, authorId)
  const turn = account && currentPlayThrough(store, account.accountId, premiseId)?.currentTurn
  const following = account && store.get(follows, `${account.accountId}/author/${authorId}`)
  return {
    premiseId,
    title: inWords(premise.title),
    subtitle: inWords(premise.subtitle),
    tagline: inWords(premise.subtitle),
    description: inWords(premise.description),
    storyGoal: inWords(premise.storyGoal),
    protagonistSetting: inWords(premise.protagonistSetting),
    coverImage: addressOf(premise.coverImage, origin),
    genre: premise.genre,
    toneStyle: premise.genre,
    genres: premise.genres,
    visibility: premise.visibility,
    openingMessages: premise.opening.length
      ? JSON.stringify(openingLinesFor(language, premise.opening))
      : '',
    statSystems: statSystemsFor(language, premise),
    worldbookId: premise.worldbookId,
    creatorId: authorId,
    authorId,
    authorName: nameOf(author),
    authorAvatar: addressOf(author?.avatar ?? '', origin),
    isFollowingAuthor: !!following,
    playCount: premise.playCount,
    goalAchievedCount: premise.goalAchievedCount,
    createdAt: Date.parse(premise.publishedAt ?? premise.createTime),
    chapterCount: premise.chapterCount,
    progressLabel: turn ? turnOf(turn)[language] : '',
    conflicts: premise.conflicts?.map(({ who, what }) => ({
      who: inWords(who),
      what: inWords(what),
    })),
  }
}

export function castFor({ language, origin }: Asker, { cast }: Premise): StoryRole[] {
  const inWords = (words: Words = '') => wordsIn(language, words)
  return cast.map((role) => ({
    roleId: role.roleId,
    characterId: role.characterId,
    inlineName: inWords(role.name),
    inlineDesc: inWords(role.description),
    inlineAvatar: addressOf(role.avatar, origin),
    goal: inWords(role.goal),
    secret: inWords(role.secret),
    relationships: inWords(role.relationships),
    roleTitle: inWords(role.title),
    stage: role.stage,
    tags: role.tags?.map(inWords),
  }))
}

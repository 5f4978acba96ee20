import type { GenreId } from '@/stories/premise'
import type { Account } from '../frame/account'
import { pictureIn } from '../frame/pictures'
import { changeWords, shortened, type Words } from '../frame/words'
import { keepingLastOpen } from '../store/lastOpen'
import { defineKind } from '../store/kind'
import { outline } from '../store/outline'

/** A role of a story's cast. */
export interface CastRole {
  roleId: string
  /** The author's own character that it was made from. */
  characterId: string
  name: Words
  description: Words
  avatar: string
  goal: Words
  /** Nobody in the story knows it. */
  secret: Words
  relationships: Words
  title?: Words
  /** How close it is to the reader at first, as a known id: "stranger". */
  stage?: string
  tags?: Words[]
  /** Spoken when no model writes. */
  lines?: Words[]
}

/** Kept for each role while the story is played. */
export interface StatSystem {
  /** What readers' values are kept by. Absent: the name that it has had from the start. */
  key?: string
  name: Words
  color: string
  /** From lowest to highest. */
  stages: Words[]
}

export interface OpeningLine {
  /** Absent in narration. */
  speaker?: Words
  /** The author's own character, or the role. */
  characterId?: string
  text: Words
}

/** An interactive story. */
export interface Premise {
  premiseId: string
  /** Account of the author. */
  accountId: string
  title: Words
  subtitle: Words
  description: Words
  storyGoal: Words
  protagonistSetting: Words
  coverImage: string
  /** The main one, and all. */
  genre: GenreId
  genres: GenreId[]
  visibility: 'public' | 'unlisted'
  opening: OpeningLine[]
  statSystems: StatSystem[]
  cast: CastRole[]
  conflicts?: { who: Words; what: Words }[]
  chapterCount?: number
  worldbookId: string
  createTime: string
  /** When lists showed it for the first time. */
  publishedAt?: string
  /** Without its author's own. */
  playCount: number
  goalAchievedCount: number
  isR18: boolean
  /** Its author hasn't published it yet. */
  isDraft?: boolean
  creatorName?: string
  /** Approved when absent. */
  reviewStatus?: 'pending' | 'approved' | 'rejected'
  rejectReason?: string
}

const isPublished = ({ isDraft, reviewStatus = 'approved' }: Premise) =>
  !isDraft && reviewStatus === 'approved'

/** Whether lists show it. */
export const isPublicPremise = (premise: Premise) =>
  isPublished(premise) && premise.visibility === 'public'

/** The story, with the time of its first day in the lists. */
export const dated = (premise: Premise): Premise =>
  isPublicPremise(premise) && !premise.publishedAt
    ? { ...premise, publishedAt: new Date().toISOString() }
    : premise

/** Its author and administrators see a story before anybody else does. */
export const mayEdit = ({ accountId }: Pick<Premise, 'accountId'>, account?: Account) =>
  account?.accountId === accountId || account?.isAdmin === true

/** Whoever knows the address of a published story may play it. */
export const mayPlay = (premise: Premise, account?: Account) =>
  isPublished(premise) || mayEdit(premise, account)

export const premises = defineKind<Premise>({
  name: 'premise',
  id: (premise) => premise.premiseId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (premise) => premise.playCount,
  indexes: ['reviewStatus'],
})

/** `putPremise` stores a story, so that those who have played it keep what was open to them. */
export const { put: putPremise, kept: lastOpenPremises } = keepingLastOpen(premises, isPublished)

/** As much as anybody types for one. */
export const longestTitle = 50

/** What lists tell of stories, and choose them by: a whole one can be as large as a book. The most played come first. */
export const listedStories = outline(premises, (premise) => ({
  premiseId: premise.premiseId,
  accountId: premise.accountId,
  createTime: Date.parse(premise.createTime) || 0,
  title: changeWords(premise.title, (text) => shortened(text, longestTitle)),
  coverImage: pictureIn(premise.coverImage),
  isR18: premise.isR18,
  isPublic: isPublicPremise(premise),
  isOpen: isPublished(premise),
  publishedAt: Date.parse(premise.publishedAt ?? '') || 0,
}))

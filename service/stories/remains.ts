/*
 * Reduces a story to a premise with its private texts emptied and defaults for whatever is absent,
 * since only the id and title are required. Stat systems stay whole, because readers' values are
 * found by their keys.
 */
import type { CastRole, Premise } from './premise'

/** What play-throughs of a deleted story still show of it: no plans, no secrets, no author. */
export const remainsOf = (
  premise: Pick<Premise, 'premiseId' | 'title'> & Partial<Premise>,
): Premise => ({
  premiseId: premise.premiseId,
  accountId: '',
  title: premise.title,
  subtitle: '',
  description: '',
  storyGoal: '',
  protagonistSetting: '',
  coverImage: premise.coverImage ?? '',
  genre: premise.genre ?? 'mystery',
  genres: premise.genres ?? [],
  visibility: 'unlisted',
  opening: premise.opening?.map(({ speaker, text }) => ({ speaker, text })) ?? [],
  statSystems: premise.statSystems ?? [],
  cast: premise.cast?.map(faceOf) ?? [],
  worldbookId: '',
  createTime: premise.createTime ?? '',
  playCount: 0,
  goalAchievedCount: 0,
  isR18: premise.isR18 ?? false,
})

/**
 * Keeps the roleId, by which stats and memories are stored, and what is needed to show the role.
 * Tags and spoken lines are dropped.
 */
const faceOf = ({ roleId, name, avatar, title, stage }: CastRole): CastRole => ({
  roleId,
  characterId: '',
  name,
  description: '',
  avatar,
  goal: '',
  secret: '',
  relationships: '',
  title,
  stage,
})

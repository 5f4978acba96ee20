import { deletedStoryTitle } from '../roles/deletedRole'
import { inSteps } from '../store/inSteps'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { playThroughs } from './playThrough'
import type { CastRole, Premise } from './premise'

/** What play-throughs of a deleted story still show of it: no plans, no secrets, no author. */
export type DeletedStory = Pick<
  Premise,
  'premiseId' | 'title' | 'coverImage' | 'genre' | 'genres' | 'opening' | 'statSystems' | 'cast'
>

export const deletedStories = defineKind<DeletedStory>({
  name: 'deletedStory',
  id: ({ premiseId }) => premiseId,
  owner: 'nobody',
  countsFor: ({ premiseId }) => [premiseId],
})

/** Records of older builds may lack any of it. */
export const remainsOf = (
  story: Pick<Premise, 'premiseId' | 'title'> & Partial<DeletedStory>,
): DeletedStory => ({
  premiseId: story.premiseId,
  title: story.title,
  coverImage: story.coverImage ?? '',
  genre: story.genre ?? 'mystery',
  genres: story.genres ?? [],
  opening: story.opening?.map(({ speaker, text }) => ({ speaker, text })) ?? [],
  statSystems: story.statSystems ?? [],
  cast: story.cast?.map(faceOf) ?? [],
})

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

/** Where nothing of a story may be shown, or nothing is left of it. */
export const untitled = (premiseId: string) => remainsOf({ premiseId, title: deletedStoryTitle })

/** What remains of a deleted story goes once nobody has a play-through of it any more. */
export const forgetUnreadStory = (store: Store, id: string) =>
  inSteps(store, () => !store.count(playThroughs, id) && store.forgetOne(deletedStories, id))

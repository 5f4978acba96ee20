import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import type { Store } from '../store/store'
import { deletedStories, untitled, type DeletedStory } from './deletedStory'
import { playThroughsOf } from './playThrough'
import {
  lastOpenPremises,
  listedStories,
  mayEdit,
  mayPlay,
  premises,
  type Premise,
} from './premise'
import { noStory, removedStory } from './texts'

type Reader = Pick<Asker, 'store' | 'account'>

/** As its readers know it. With `closedAt` it isn't what its author has now, and `putPremise` refuses it. */
export type ReadPremise = Premise & { closedAt?: string }

export const isLiving = (story: ReadPremise | DeletedStory): story is ReadPremise =>
  'accountId' in story

/** The story as this reader sees it. Those who have played it go on with what was open to them. */
export function findStory(
  { store, account }: Reader,
  premiseId: string,
): ReadPremise | DeletedStory | undefined {
  const premise = store.get(premises, premiseId)
  if (premise && mayPlay(premise, account)) return premise
  const knowsIt =
    account &&
    (playThroughsOf(store, account.accountId, premiseId).length > 0 ||
      (!premise && account.isAdmin))
  return knowsIt ? keptStory(store, premiseId, premise) : undefined
}

/** What somebody sees who knew the story before it was closed or deleted. */
const keptStory = (
  store: Store,
  premiseId: string,
  premise?: object,
): ReadPremise | DeletedStory | undefined =>
  store.get(lastOpenPremises, premiseId) ??
  store.get(deletedStories, premiseId) ??
  (premise && untitled(premiseId))

/** Title and cover, for whoever has played it: a whole story can be as large as a book. */
export function faceOfPlayed(
  { store, account }: Reader,
  premiseId: string,
): Pick<Premise, 'title' | 'coverImage'> | undefined {
  const listed = listedStories.of(store, premiseId)
  const isSeen = listed && (listed.isOpen || mayEdit(listed, account))
  return isSeen ? listed : keptStory(store, premiseId, listed)
}

export const requireStory = (reader: Reader, premiseId: string): ReadPremise | DeletedStory =>
  findStory(reader, premiseId) ?? fail(404, noStory)

/** The story, for whoever goes on with it. */
export function requireLivingStory(reader: Reader, premiseId: string): ReadPremise {
  const story = requireStory(reader, premiseId)
  return isLiving(story) ? story : fail(410, removedStory)
}

/** The story as its author has it now. */
export const requirePremise = (store: Store, premiseId: string): Premise =>
  store.get(premises, premiseId) ?? fail(404, noStory)

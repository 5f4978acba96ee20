/*
 * Stores sample pictures for account 1001, built from two tables that map a picture's name to its
 * moderation state.
 */
import { creatorImages, type CreatorImage } from '../mods/authoring/images'
import type { Store } from '../store/store'

/**
 * The const assertion keeps the states as literal types instead of plain strings.
 */
const portraits = {
  'mei-lantern': 'accepted',
  'orrin-smith': 'accepted',
  'matteo-chef': 'pending',
  'juno-medic': 'rejected',
  'oskar-butler': 'unavailable',
} as const
const places = { lampRoom: 'accepted', cliff: 'accepted', shore: 'pending' } as const

/** Pictures of the member, of both shapes and in each state of moderation. */
export function seedCreatorImages(store: Store) {
  const square = Object.entries(portraits).map(([name, state]) => ({
    url: `/pictures/portraits/${name}/avatar.svg`,
    width: 1024,
    height: 1024,
    state,
  }))
  const wide = Object.entries(places).map(([name, state]) => ({
    url: `/pictures/places/${name}/morning.svg`,
    width: 1600,
    height: 800,
    state,
  }))
  // Ids count from 1 with the wide pictures first: those get 1 to 3, the squares 4 to 8.
  for (const [index, image] of [...wide, ...square].entries())
    store.put<CreatorImage>(creatorImages, { ...image, imageId: index + 1, accountId: '1001' })
}

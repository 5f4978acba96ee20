/*
 * Fills the store with records that are in the middle of review: role copies, a world, a story and
 * a preview page. Partial role states are declared first, a table pairs each with a source role
 * and a new id, and `seedReviews` lays them over what it reads from the store. The source roles,
 * world and story must therefore be seeded before it runs.
 */
import { previewPages } from '../roleHome/previewPage'
import { roles, type Role } from '../roles/role'
import type { Store } from '../store/store'
import { premises } from '../stories/premise'
import { worlds } from '../studio/worlds/world'
import { celestePage } from './previewPages/celeste'

/** An account that can sign in, so that somebody sees what an author is told. */
const member = '1001'

/**
 * Shows a split verdict: one model passes the text at PG, the other fails it at PG15, and the
 * recorded rating is PG12. `reviewReason` and the `textModels` list tell the same story, so change
 * them together.
 */
const waiting: Partial<Role> = {
  accountId: member,
  roleVisibility: 'waitReview',
  reviewReason: 'Two text models disagree about the third paragraph.',
  aiModeration: {
    action: 'toHumanReview',
    aiSuggestion: 'PG12 with a closer look',
    textContentRating: 'PG12',
    imageContentRating: 'G',
    contentRating: 'PG12',
    textModels: [
      { model: 'aster-large', suggestedRating: 'PG', isPass: true, reason: 'Mild suspense.' },
      { model: 'birch-2', suggestedRating: 'PG15', isPass: false, reason: 'A threat in the dark.' },
    ],
    images: [],
  },
}
/**
 * Here the reason is three parts joined by `|`, whereas `waiting` has a plain sentence, so a
 * screen that shows reasons meets both forms.
 */
const rejected: Partial<Role> = {
  accountId: member,
  roleVisibility: 'private',
  reviewStatus: 'rejected',
  reviewReason: 'v1|codes=incomplete_card|note=The greeting ends in mid-sentence.',
}
/**
 * Sets no `accountId`, so the copy keeps the owner of its source role and does not move to
 * `member`.
 */
const adult: Partial<Role> = { roleVisibility: 'waitReview', reviewStatus: 'suggest_r18' }

/** Copies of seeded roles, each in a state that its author or an administrator has to deal with. */
const copies: [from: string, id: string, state: Partial<Role>][] = [
  ['dr-lind', 'draft-archivist', waiting],
  ['kiko-astronomy', 'draft-stargazer', rejected],
  ['uncle-ferro', 'draft-sailor', { accountId: member, roleVisibility: 'private' }],
  ['senator-voss', 'draft-minister', adult],
]

/**
 * The `!` after each `get` is erased at compile time and checks nothing, so the ids named here and
 * in `copies` have to match seeded records.
 */
export function seedReviews(store: Store) {
  // Ids follow the position in `copies`: 'draft-archivist' gets 4001 and 'draft-minister' 4004. A
  // row inserted in the middle shifts the ids after it.
  copies.forEach(([from, characterRoleId, state], index) => {
    const source = store.get(roles, from)!
    const own = { characterRoleId, id: 4001 + index }
    // Later spreads win: the new ids replace the source's, the publication date is cleared, and
    // `state` comes last so that its visibility and review fields hold. Whatever a state leaves
    // out is inherited from the source.
    store.put(roles, { ...source, ...own, publishedAt: undefined, ...state })
  })
  const world = store.get(worlds, 'lantern-coast')!
  // The new `worldId` makes this a second world beside 'lantern-coast'; apart from that, the
  // visibility is all that differs.
  store.put(worlds, { ...world, worldId: 'draft-harbour', worldVisibility: 'waitReview' })
  const story = store.get(premises, 'tide-museum')!
  store.put(premises, {
    ...story,
    premiseId: 'draft-museum',
    creatorName: 'member',
    publishedAt: undefined,
    reviewStatus: 'pending',
  })
  // Starts from the imported page, not from a stored one, and is tied to 'celeste-violin' itself,
  // not to a draft copy. The suggestion is R16 although text, image and overall ratings are lower
  // and `declaredR18` is false, which gives a reviewer something to weigh.
  store.put(previewPages, {
    ...celestePage,
    characterRoleId: 'celeste-violin',
    status: 1,
    version: 2,
    aiModeration: {
      aiSuggestion: 'R16',
      textContentRating: 'PG',
      imageContentRating: 'G',
      contentRating: 'PG',
      declaredR18: false,
      reason: 'Nothing of note.',
    },
  })
}

/*
 * Checks through `plantSeeds` that made-up figures and talk leave an older store, while what
 * people added stays. `olderStore` plants everything and then deletes the two records that note
 * these updates as done, so the next `plantSeeds` runs them again. Each test writes its old data
 * between those two plantings.
 */
import { expect, test } from 'vitest'
import { plantSeeds } from '..'
import { dialogueTemplates } from '../../chat/settings/templates'
import { reviews } from '../../mods/market/reviews/review'
import { commentLikes, comments } from '../../roles/comment'
import { roles } from '../../roles/role'
import { allKinds, type Kind } from '../../store/kind'
import { Store } from '../../store/store'
import { premises } from '../../stories/premise'
import { voices } from '../../studio/voices/voice'
import { plantTalk } from '../../testing/talk'
import { worldbooks } from '../../worldbooks/worldbook'

/** A new store that an older build seems to have filled. */
function olderStore() {
  const store = new Store(':memory:')
  plantSeeds(store)
  const planted = allKinds().find(({ name }) => name === 'seed')!
  for (const name of ['inventedFigures', 'inventedTalk']) store.delete(planted, name)
  return store
}

test('of the figures of an older store what people have added is left, at every start', () => {
  const store = olderStore()
  // Each row holds the figures before and after. For `summer-platform`, 88,702 − 88,700 leaves 2;
  // for the second voice, 48,200 / 2^1.4 rounds to 18,264, and 18,268 − 18,264 leaves 4.
  // `vesper-demon` belongs to no novel, so its whole count goes.
  const cases = [
    [roles, 'vesper-demon', { talkNum: 341_200 }, { talkNum: 0 }],
    [roles, 'summer-platform', { talkNum: 88_702 }, { talkNum: 2 }],
    [
      premises,
      'tide-museum',
      { playCount: 48_213, goalAchievedCount: 1905 },
      { playCount: 3, goalAchievedCount: 1 },
    ],
    [voices, '5eed0000-0000-4000-8000-000000000002', { useCount: 18_268 }, { useCount: 4 }],
    [worldbooks, 'library-ja-2', { useCount: 395 }, { useCount: 5 }],
    [dialogueTemplates, 'seed-public-1', { useCount: 435 }, { useCount: 6 }],
  ] as unknown as [Kind<object>, id: string, before: object, after: object][]
  for (const [kind, id, before] of cases) store.put(kind, { ...store.get(kind, id), ...before })
  // The second start must not subtract again, or the 2 plays of `summer-platform` would drop to 0.
  for (let start = 0; start < 2; start++) {
    plantSeeds(store)
    for (const [kind, id, , after] of cases) expect(store.get(kind, id)).toMatchObject(after)
  }
})

test('what nobody has written goes from an older store, unless somebody has answered it', () => {
  const store = olderStore()
  const { comment, review } = plantTalk(store)
  // An answer without a parent of its own hangs directly on its root; a root has neither.
  const write = (commentId: string, rootId?: string, parentId = rootId) =>
    store.put(comments, { ...comment, commentId, rootId, parentId })
  for (const root of ['seed-bai-fox-0', 'featured-bai-fox-0', 'seed-bai-fox-1']) write(root)
  for (const answer of ['seed-bai-fox-1-0', 'seed-bai-fox-1-1']) write(answer, 'seed-bai-fox-1')
  // The only answer by a person. It keeps its root and its parent, `seed-bai-fox-1-1`, but not the
  // sibling `seed-bai-fox-1-0`.
  write('real', 'seed-bai-fox-1', 'seed-bai-fox-1-1')
  // `2003` lies within the range of made-up fans, 2001 to 2008, and `ann` doesn't, so only her
  // like stays.
  for (const accountId of ['2003', 'ann'])
    store.put(commentLikes, { accountId, commentId: 'seed-bai-fox-1' })
  const reply = { ...comment, body: 'Thanks', contentLanguage: 'en' }
  // The first reply has the id that made-up replies bear, the second has not, and so it saves its
  // review.
  const answers = { 'heart-ledger-1': 'heart-ledger-1-reply', 'heart-ledger-2': 'real' }
  for (const [reviewId, replyId] of Object.entries(answers))
    store.put(reviews, { ...review, reviewId, reply: { ...reply, replyId } })

  plantSeeds(store)
  const left = store.list(comments).map(({ commentId }) => commentId)
  expect(left.toSorted()).toEqual(['a-comment', 'real', 'seed-bai-fox-1', 'seed-bai-fox-1-1'])
  expect(store.list(commentLikes).map(({ accountId }) => accountId)).toEqual(['ann'])
  const said = store.list(reviews).map(({ reviewId }) => reviewId)
  expect(said.toSorted()).toEqual(['a-review', 'heart-ledger-2'])
})

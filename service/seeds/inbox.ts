/*
 * Fills one account's inbox: six hand-written notices, then one follow from each sender for each
 * role in ownRoles. A notice's place in the joined list gives its id, age and read state, so
 * reordering the arrays changes all three.
 */
import { interactions, type Interaction } from '../activity/notice'
import type { Store } from '../store/store'

const accountId = '1001'
const hour = 3600_000

const senders = [
  ...['2001', '2002', '2003', '2004', '2005', '2006', '2007', '2008'],
  ...['1002', '1005'],
]
const ownRoles = ['own-medic', 'own-butler', 'clockwork-heart']

type News = Omit<Interaction, 'messageId' | 'accountId' | 'isRead' | 'createTime'>

const review = (characterRoleId: string, subType: string, said: object): News => ({
  type: 'system',
  subType,
  characterRoleId,
  content: JSON.stringify(said),
})

/** What others did lately with the member's roles. */
const news: News[] = [
  { type: 'like', senderUserId: '2003', characterRoleId: 'own-medic' },
  { type: 'subscribe', senderUserId: '2005' },
  review('draft-stargazer', 'role_review_rejected', {
    decision: 'rejected',
    codes: ['incomplete_card'],
    note: 'The greeting ends in mid-sentence.',
  }),
  review('draft-archivist', 'role_review_approved', { decision: 'approved' }),
  { type: 'like', senderUserId: '2008', characterRoleId: 'own-butler' },
  { type: 'subscribe', senderUserId: '2002' },
]

export function seedInbox(store: Store) {
  const followers = ownRoles.flatMap((characterRoleId) =>
    senders.map((senderUserId): News => ({ type: 'follow', senderUserId, characterRoleId })),
  )
  // Covers the six news items and the first six follows of own-medic.
  const unread = 12
  // Ages grow with the square of the index: 18 minutes for 0, about 54 minutes for 1, 60.3 hours
  // for 10.
  for (const [index, one] of [...news, ...followers].entries())
    store.put(interactions, {
      ...one,
      messageId: `seed-${index}`,
      accountId,
      isRead: index < unread ? 0 : 1,
      createTime: Date.now() - (0.3 + index * index * 0.6) * hour,
    })
}

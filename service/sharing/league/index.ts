/*
 * Answers the league's requests for its dates and tiers, a player's progress, the months, the
 * leaderboard and the player's awards. Standings are counted from the store at each request, and a
 * player's rank is the index on that board plus one.
 */
import { endpoint } from '../../frame/endpoint'
import { optional, text } from '../../frame/fields'
import { settledAwards } from './awards'
import { boardOf } from './board'
import { boundsOf, pastPeriods, periodOf } from './periods'
import { prizeOf, tierOf, tiers } from './tiers'

const folder = '/ai/campaign'
/**
 * A function, so that a running service moves on to the next month.
 */
const now = () => periodOf(new Date())

const config = endpoint('GET', `${folder}/config`, {}, ({ store }) => ({
  ...boundsOf(),
  tiers: [...tiers],
  totalParticipants: boardOf(store, now()).length,
}))

const progress = endpoint('GET', `${folder}/progress`, {}, ({ account, store }) => {
  if (!account) return { currentRank: 0, totalReferrals: 0, eligibleScore: 0, inviteCode: '' }
  const board = boardOf(store, now())
  const place = board.findIndex(({ accountId }) => accountId === account.accountId)
  const totalReferrals = board[place]?.referrals ?? 0
  // Whoever is not on the board, or is past the last tier, aims for the last one. In the first
  // tier the index below becomes -1, so there is no next.
  const tier = place < 0 ? tiers.length : tierOf(place + 1)
  const next = tiers[(tier < 0 ? tiers.length : tier) - 1]
  // The last player within the next tier is the one to pass. At rank 5 that is rank 3: with 7
  // referrals there and 4 of one's own, 7 + 1 - 4 = 4 are required. If nobody holds that place, 1
  // is enough.
  const rival = next && board[next.rankEnd - 1]
  return {
    currentRank: place + 1,
    totalReferrals,
    eligibleScore: prizeOf(place + 1),
    nextTier: next && {
      score: next.score,
      targetRank: next.rankEnd,
      requiredReferrals: Math.max(1, (rival?.referrals ?? 0) + 1 - totalReferrals),
    },
    inviteCode: account.accountId,
  }
})

const periods = endpoint('GET', `${folder}/periods`, {}, () => ({
  current: now(),
  past: pastPeriods(),
}))

const largestPage = 50

const leaderboard = endpoint(
  'GET',
  `${folder}/leaderboard`,
  { fields: { period: optional(text) } },
  ({ fields: { period = now() }, store }) => ({
    list: boardOf(store, period)
      .slice(0, largestPage)
      .map(({ userName, referrals }, index) => ({
        rank: index + 1,
        userName,
        referralCount: referrals,
        prizeName: prizeOf(index + 1).toLocaleString('en-US'),
      })),
  }),
)

/**
 * Reading this list is also what settles the months that are over.
 */
const ownAwards = endpoint('GET', `${folder}/awards`, {}, ({ account, store }) => ({
  list: account ? settledAwards(store, account) : [],
}))

export const leagueEndpoints = [config, progress, periods, leaderboard, ownAwards]

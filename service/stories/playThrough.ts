import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { addressOf } from '../roles/roleCard'
import { wordsIn } from '../roles/words'
import type { Kind } from '../store/store'
import { premises } from './premise'
import { noPlayThrough } from './texts'

/** An account's way through a story. */
export interface PlayThrough {
  conversationId: string
  accountId: string
  premiseId: string
  lastActiveTime: string
}

export const playThroughs: Kind<PlayThrough> = {
  name: 'playThrough',
  id: (playThrough) => playThrough.conversationId,
  owner: (playThrough) => playThrough.accountId,
  time: (playThrough) => Date.parse(playThrough.lastActiveTime),
}

const list = endpoint(
  'GET',
  '/story/conversation/list',
  { account: 'required', code: 0 },
  ({ store, account, language, origin }) =>
    store.list(playThroughs, { owner: account.accountId }).map((playThrough) => {
      const premise = store.get(premises, playThrough.premiseId)
      return {
        conversationId: playThrough.conversationId,
        premiseId: playThrough.premiseId,
        premiseTitle: premise ? wordsIn(language, premise.title) : '',
        coverImage: addressOf(premise?.coverImage ?? '', origin),
        lastActiveTime: playThrough.lastActiveTime,
      }
    }),
)

const remove = endpoint(
  'POST',
  '/story/conversation/delete',
  { account: 'required', code: 0, fields: { conversationId: text } },
  ({ fields: { conversationId }, store, account }) => {
    const owner = store.get(playThroughs, conversationId)?.accountId
    if (owner !== account.accountId) fail(404, noPlayThrough)
    store.delete(playThroughs, conversationId)
  },
)

export const playThroughEndpoints = [list, remove]

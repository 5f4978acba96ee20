import { expect } from 'vitest'
import { ROLE_IDS } from '@/studio/cardWriters'
import { cardTasks } from '../../chat/cardTask'
import { roles, type Role } from '../../roles/role'
import { character } from './answers'
import { openStandIn } from './standIn'
import { openUser } from './user'

export const folder = '/ai/character/conversation'
export const game = {
  ...character,
  roleName: 'The Ferryman',
  roleWelcome: '*Fog.* You are late.',
  choices: ['Step in', 'Ask "why"'],
  figures: ['🏮 Lanterns: 3/3', 'Coins: 5'],
  colours: ['#17212b', '#ffcc66'],
  letters: 'book',
  picture: 'An old man with a beard in a cloak, by the sea at night.',
}

/** Somebody who talks with an assistant, and has cards made of it. */
export async function openAuthor(server = {}) {
  const model = await openStandIn(server)
  const user = await openUser()
  const { client, store, accountId, converse, say } = user
  const sourceRoleId = ROLE_IDS.GAME_CARD_CREATOR
  const conversationId = await converse(sourceRoleId)
  // The first card in the list is the newest: when an order adds a second card, this returns that
  // one.
  const made = () => store.list(roles, { owner: accountId })[0]!
  /** Orders a card, for which the model answers this. */
  async function order(card: object, wish = {}, state = 'done') {
    // Queued before the post, since the order is written in the background and may ask the model
    // at once.
    model.next({ text: JSON.stringify(card) })
    const usual = { conversationId, summaryMode: 'smart', skipV3: false, sourceRoleId }
    const { taskId } = (await client.post(`${folder}/createCardAsync`, { ...usual, ...wish })).data
    await expect.poll(() => store.get(cardTasks, taskId)?.state).toBe(state)
    return made()
  }
  async function make(card: object, wish = {}) {
    await say(conversationId, { message: 'A ferryman.' })
    return order(card, wish)
  }
  /** What the role says first, and what its model is asked when somebody answers. */
  async function play({ characterRoleId: roleId }: Role) {
    const { conversationId, defaultRelay } = (await client.post(`${folder}/start`, { roleId })).data
    await say(conversationId, { message: 'Step in' })
    const { messages } = model.asked.at(-1)!
    return { greeting: defaultRelay, question: messages.map(({ content }) => content).join('\n') }
  }
  return { ...user, model, conversationId, make, order, made, play }
}

/*
 * Gives one account three earlier conversations with one role, together with its user settings and
 * four memories. For each ride converse plays the talk through: the role's welcome, then a line of
 * the member and a reply from replyOf, turn by turn, each stored through addMessage. The messages
 * gathered so far are handed to replyOf, so every reply depends on the order before it. The role
 * has to be in the store first.
 */
import { conversations } from '../roles/conversation'
import { addMessage, type Message } from '../chat/message'
import { memoryAtoms, type MemoryAtom } from '../chat/memory'
import { roles } from '../roles/role'
import { userDefines } from '../chat/settings/userDefine'
import type { Store } from '../store/store'
import { replyOf } from '../chat/writer/builtIn/converse'

const accountId = '1001'
const roleId = 'hana-nightbus'
const hour = 3600_000
const ago = (hours: number) => new Date(Date.now() - hours * hour).toISOString()

/** What the member says on a long ride, over and over in other words. */
const talk = [
  'One ticket to wherever you stop thinking.',
  'Who else rides at this hour?',
  'I brought you a coffee. No sugar, I remembered.',
  '*I sit down behind you.* Tell me about the last stop.',
  'My sister gets married on Sunday. I have no speech.',
  'Why is the heater singing?',
  'Turn left here, just once.',
  'I used to be afraid of tunnels.',
  'Is that the sea?',
  'Thank you for waiting.',
]

const recap = `<analysis>The user opens up when the road is empty. Keep the sister's wedding and the promised speech in view; the tunnels are still a tender spot.</analysis>
<summary>Mira rides the last bus every night and always sits right behind Hana. She brings coffee without sugar, and has begun to tell the truth somewhere around the fourth stop.

- Her sister gets married on Sunday. Mira has promised a speech and hasn't written a word.
- She used to be afraid of tunnels. Hana hums in them now, without ever having been asked.
- They once turned left where the route goes right, and found the sea.</summary>`

/** The member's earlier rides with one role: of last year, with a note, and a long one with a recap. */
export function seedPastConversations(store: Store) {
  const year = 365 * 24
  converse(store, { id: 'first', hours: year + 200, turns: 2 })
  converse(store, { id: 'wedding', hours: 500, turns: 4, title: 'The wedding speech' })
  // Makes 114 messages: the welcome, 56 turns of two, and the recap. The recap comes after 1 + 48
  // × 2 = 97 others and thus gets the number 97, and eight more turns follow it.
  converse(store, { id: 'long', hours: 300, turns: 56, recapAfter: 48 })

  store.put(userDefines, { accountId, roleId, userName: 'Mira', permanentMemory: true })
  // The place in the list becomes the atomId, so a memory inserted further up shifts the ids of
  // those behind it.
  memories.forEach(([hours, importance, sourceOperation, atomType, atomValue], index) =>
    store.put(memoryAtoms, {
      atomId: `seed-${index}`,
      conversationId: `seed-${roleId}`,
      atomType,
      atomValue,
      importance,
      status: 'active',
      isPinned: false,
      isManual: false,
      sourceOperation,
      createTime: ago(hours),
    }),
  )
}

interface Ride {
  id: string
  /**
   * How long ago the ride began, in hours. It should be more than 1, because the last update is
   * set one hour after the beginning and would otherwise lie in the future.
   */
  hours: number
  turns: number
  title?: string
  /** The story was summed up after so many turns. */
  recapAfter?: number
}

function converse(store: Store, { id, hours, turns, title = '', recapAfter }: Ride) {
  // The exclamation mark only quiets the compiler. Without the stored role, reading roleWelcome
  // below throws.
  const role = store.get(roles, roleId)!
  const conversationId = `seed-${roleId}-${id}`
  const createTime = ago(hours)
  const said: Message[] = []
  const say = (chatRole: Message['chatRole'], chatMessage: string, rest: Partial<Message> = {}) => {
    // The length is read before the push, so the numbers run from 0 without a gap, and the recap
    // takes one as well. They tell the order, since all messages of a ride carry the same
    // createTime.
    const chatId = `${conversationId}-${said.length}`
    said.push(
      addMessage(store, { chatId, conversationId, chatRole, chatMessage, createTime, ...rest }),
    )
  }
  const { roleWelcome } = role
  say('AI', typeof roleWelcome === 'string' ? roleWelcome : roleWelcome.en)
  for (let turn = 0; turn < turns; turn++) {
    // The ten lines start again after the tenth, so turn 10 says the same as turn 0. The variation
    // below is the turn itself and still differs between the two.
    say('USER', talk[turn % talk.length]!)
    const task = {
      role,
      language: 'en',
      userName: 'Mira',
      variation: `${turn}`,
      multiPass: false,
    } as const
    // The recap is left out, so replyOf sees spoken messages alone, the last of them the member's
    // line from just above.
    say('AI', replyOf({ ...task, messages: said.filter(({ isSummary }) => !isSummary) }))
    // Turn counts from 0, hence the + 1: with 48 the recap follows turn 47. Without recapAfter the
    // comparison never holds.
    if (turn + 1 === recapAfter) say('AI', recap, { isSummary: true })
  }
  const lastUpdateTime = ago(hours - 1)
  store.put(conversations, {
    conversationId,
    accountId,
    roleId,
    conversationTitle: title,
    createTime,
    lastUpdateTime,
  })
}

/**
 * The places count, not the labels. Hours and importance are both numbers, so the compiler does
 * not notice when they are swapped.
 */
type Memory = [
  hours: number,
  importance: number,
  source: string,
  type: MemoryAtom['atomType'],
  text: string,
]

const memories: Memory[] = [
  [70, 0.9, 'auto_capture', 'promise', 'Mira has promised her sister a speech for the wedding.'],
  [
    72,
    0.6,
    'auto_capture',
    'trait',
    'Takes her coffee without sugar, and pretends not to like it.',
  ],
  [
    74,
    0.7,
    'agent_notebook',
    'event',
    'The night the heater sang: we both laughed until the fourth stop, and she told me about the tunnels. I hum in them now. She has never asked why, and I would rather not say.',
  ],
  [900, 0.3, 'auto_capture', 'fact', 'Gets off one stop early when it rains.'],
]

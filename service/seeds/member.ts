/*
 * Gives one account a past: chats, pins, follows, visits, begun stories and, in a separate step,
 * visual novels. Tables of ids and hours drive the loops, and times are counted back from the
 * moment of seeding. Roles are read from the store and some are written back, so they have to be
 * there beforehand; plantSeeds sees to that. Novel sessions look up their projects in the novels
 * list instead.
 */
import { pins } from '../chat/list/chatTab'
import { conversations } from '../roles/conversation'
import { addMessage } from '../chat/message'
import { follows } from '../roles/follow'
import { views } from '../roles/view'
import { roles } from '../roles/role'
import { addTurn, novelSessions, turnsOf } from '../novels/session'
import type { Store } from '../store/store'
import { playThroughs } from '../stories/playThrough'
import { tellScene } from '../novels/writer/scenes'
import { novels } from '../content/novels'

const accountId = '1001'
const hour = 3600_000
/**
 * Takes fractions too: 0.2 is twelve minutes ago.
 */
const ago = (hours: number) => new Date(Date.now() - hours * hour).toISOString()

/** What the member wrote, what the role answered, and how many hours ago. */
const chats: [roleId: string, hours: number, question: string, answer: string][] = [
  [
    'noor-pastry',
    0.2,
    'Is the corner piece still there?',
    'It is. So is your chair. *slides the plate over* Eat first, explain later.',
  ],
  [
    'captain-imara',
    1.5,
    'How far to the relay?',
    'Two jumps and an argument with the navigator. Strap in.',
  ],
  [
    'mei-lantern',
    3,
    'The red one went out again.',
    'Then somebody out there has arrived. Light the next one with me.',
  ],
  [
    'adrian-counsel',
    22,
    'Your smoke alarm is singing.',
    'Objection. It is performing. Would you like the omelette entered as evidence?',
  ],
  [
    'kiko-astronomy',
    27,
    'Clouds tonight.',
    'So we listen instead. Jupiter sounds like rain on a tin roof, did you know?',
  ],
  [
    'mara-detective',
    50,
    'The gardener had no key.',
    'No. But the garden did. Look at the mud on the *inside* of the door.',
  ],
  ['hana-nightbus', 74, 'Last stop already?', 'For the bus. You and I still have half a thermos.'],
  [
    'bai-fox',
    99,
    'You stole my umbrella.',
    'Borrowed. Foxes return everything, in a different shape.',
  ],
  ['matteo-chef', 146, 'More salt?', 'More patience. Then salt.'],
  ['rook-android', 220, 'Do you dream?', 'I defragment. Last night there was a lighthouse in it.'],
  ['grandma-liu', 400, 'I skipped lunch.', 'I heard. The soup is already on its way upstairs.'],
  [
    'orrin-smith',
    700,
    'Can it be mended?',
    'Everything can be mended. The question is what it wants to be after.',
  ],
]
const pinned = ['mei-lantern', 'orrin-smith']

/** Newest first, with the hours since the last visit. */
const followed: [roleId: string, hours?: number][] = [
  ['noor-pastry', 0.2],
  ['mei-lantern', 60],
  ['captain-imara', 1.5],
  ['vesper-demon'],
  ['bai-fox', 99],
  ['mara-detective', 80],
  ['summer-platform', 300],
  ['ophelia-tutor'],
  ['hana-nightbus', 74],
  ['silas-gambler', 500],
  ['lumi-angel', 40],
  ['wren-radio'],
]
/** Rewritten by their authors a little while ago. */
const changed = ['mei-lantern', 'mara-detective', 'silas-gambler', 'lumi-angel']

/** An account that has been here for a while, so that lists have something to show. */
export function seedMember(store: Store) {
  for (const [roleId, hours, question, answer] of chats) {
    const conversationId = `seed-${roleId}`
    const createTime = ago(hours + 1)
    const lastUpdateTime = ago(hours)
    // A chat with a role that isn't stored throws here and ends the seeding, so every id in chats
    // has to be a planted role.
    const { roleWelcome } = store.get(roles, roleId)!
    // A welcome is either plain text or texts by language; the English one is taken then.
    const welcome = typeof roleWelcome === 'string' ? roleWelcome : roleWelcome.en
    store.put(conversations, {
      conversationId,
      accountId,
      roleId,
      conversationTitle: '',
      createTime,
      lastUpdateTime,
    })
    const lines = [
      ['AI', welcome],
      ['USER', question],
      ['AI', answer],
    ] as const
    // All three messages carry the same time, so only the index at the end of chatId, and the
    // order of adding, tell welcome, question and answer apart in sequence.
    lines.forEach(([chatRole, chatMessage], index) =>
      addMessage(store, {
        chatId: `${conversationId}-${index}`,
        conversationId,
        chatRole,
        chatMessage,
        createTime: lastUpdateTime,
      }),
    )
  }
  for (const roleId of pinned) store.put(pins, { accountId, roleId, pinnedTime: ago(20) })

  // Each follow is an hour older than the one before, from 800 to 811 hours ago, which keeps the
  // list newest first.
  followed.forEach(([characterRoleId, hours], index) => {
    const followedAt = ago(800 + index)
    store.put(follows, { accountId, what: 'role', id: characterRoleId, followedAt })
    // Roles without hours, such as vesper-demon, are followed but get no visit.
    if (hours !== undefined)
      store.put(views, { accountId, characterRoleId, lastViewedAt: ago(hours) })
  })
  for (const id of ['2002', '2005'])
    store.put(follows, { accountId, what: 'author', id, followedAt: ago(900) })
  // The edits fall 5, 12, 19 and 26 hours ago, each later than the member's last visit to that
  // role: lumi-angel was seen 40 hours ago and edited 26 hours ago. The spread keeps the rest of
  // the role, since put is given a whole record.
  changed.forEach((id, index) =>
    store.put(roles, { ...store.get(roles, id)!, contentLastEditedAt: ago(5 + 7 * index) }),
  )

  const played = { 'tide-museum': 6, 'last-orbit-diner': 120 }
  for (const [premiseId, hours] of Object.entries(played))
    store.put(playThroughs, {
      conversationId: `seed-${premiseId}`,
      accountId,
      premiseId,
      lastActiveTime: ago(hours),
    })
}

/** Visual novels that the member is reading, and how many turns ago they were begun. */
export function seedNovelSessions(store: Store) {
  // Hours since the last chat, then the number of turns to write.
  const read = { 'summer-platform': [12, 2], 'clockwork-heart': [190, 1] } as const
  for (const [projectId, [hours, turns]] of Object.entries(read)) {
    const sessionId = `seed-${projectId}`
    const novel = novels.find((one) => one.projectId === projectId)!
    const lastChatTime = ago(hours)
    store.put(novelSessions, { sessionId, accountId, projectId, lastChat: '', lastChatTime })
    for (let turnNumber = 1; turnNumber <= turns; turnNumber++) {
      // Read again in each pass, so that the second scene of summer-platform is told with the
      // first turn already stored.
      const told = turnsOf(store, sessionId)
      const scene = tellScene({ novel, language: 'en', told, choice: '', message: '' })
      // The scene is spread first, so that these fields win over any of the same name in it.
      const turn = { ...scene, sessionId, turnNumber, answer: '' }
      addTurn(store, turn, Date.parse(lastChatTime))
    }
  }
}

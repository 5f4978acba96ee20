/*
 * Checks how `standingAfter` folds AI replies and recaps, oldest first, into one record of how
 * things stand. The cases give it short talks in which a later message omits, ends or renames
 * something, and compare what is left. `standsAfter` builds such talks from card states; the cases
 * with recaps or html replies build their own messages.
 */
import { expect, test } from 'vitest'
import { exampleWith } from '../../../roles/replyExample'
import type { Role } from '../../../roles/role'
import type { Message } from '../../message'
import { standingAfter } from './standing'

/** How things stand after replies with these states, or with none where a reply was stopped. */
const standsAfter = (states: (object | '')[]) =>
  standingAfter(
    { role: { replyForm: 'card' } as Role },
    states.map((state) => ({
      chatRole: 'AI',
      chatMessage: `<n>Rain.</n>${state && `<state>${JSON.stringify(state)}</state>`}`,
    })) as Message[],
  )

// Each door pushes the older parts back, and `joined` takes over just the first ten of them.
// `status` outlives that limit because it is added again from `before.status` whenever a reply
// tells none.
test('parts of a state that are told but once leave room, and the score stays', () => {
  const status = [{ label: 'Oil', current: 3 }]
  const doors = Array.from({ length: 40 }, (_, count) => ({ [`door ${count}`]: 'open' }))
  const standing = standsAfter([{ status }, ...doors])!
  expect(standing).toMatchObject({ status, 'door 39': 'open', 'door 35': 'open' })
  // The count includes `battle` and `secret`, which a card that was read has as keys even where
  // they are undefined.
  expect(Object.keys(standing).length).toBeLessThan(15)
})

test('a secret that an older greeting still shows is no part of what stands', () => {
  // `toEqual` passes over keys that are undefined, so `secret: undefined` counts as gone.
  expect(standsAfter([{ scene: { round: 1 }, secret: 'Ann' }])).toEqual({ scene: { round: 1 } })
})

test('a fight that isn’t told any more is over, and what somebody carries stays', () => {
  const inventory = { gold: 3 }
  const fight = { battle: { active: true }, inventory }
  // The empty string makes a reply without a state, as if stopped: it ends nothing.
  expect(standsAfter([fight, ''])).toEqual(fight)
  // A state without `battle` sets it to undefined, which overrides the older fight.
  expect(standsAfter([fight, { scene: {} }])).toEqual({ scene: {}, inventory })
})

test('a recap of an older version that holds a figure without any text ends no chat', () => {
  // `String()` throws on an object whose `toString` is no function, and `joined` compares each
  // `max` by `String()`.
  const standingText = '{"status":[{"label":"Life","max":{"toString":1}}]}'
  const recap = { chatRole: 'AI', isSummary: true, standingText }
  const reply = {
    chatRole: 'AI',
    chatMessage: '<state>{"status":[{"label":"Oil","max":9}]}</state>',
  }
  const role = { replyForm: 'card' } as Role
  const { status } = standingAfter({ role }, [recap, reply] as Message[])!
  expect(status!.map(({ label }) => label)).toEqual(['Oil', 'Life'])
})

test('a recap whose place is called like the end of a state keeps how things stand', () => {
  // The recap’s JSON goes to `readState` as it is, without a search for tags, so this place must
  // not cut it short.
  const standing = { scene: { location: 'A terminal: </state>' }, inventory: { gold: 3 } }
  const recap = { chatRole: 'AI', isSummary: true, standingText: JSON.stringify(standing) }
  const role = { replyForm: 'card' } as Role
  expect(standingAfter({ role }, [recap] as Message[])).toEqual(standing)
})

test.each<[what: string, told: Record<string, number | undefined>, left: string]>([
  ['another language', { 体力: 10, Mana: 10 }, '体力, Mana'],
  ['one that leaves a “max” out', { Leben: 10, Magie: undefined }, 'Leben, Magie'],
  ['a foe where a figure is forgotten', { Goblin: 6, Mana: 10 }, 'Goblin, Mana, Life'],
  ['a foe where all are forgotten', { Goblin: 10 }, 'Goblin, Life, Mana'],
])('each figure stands there once behind %s', (_, told, left) => {
  // In html a `max` is read as text, in a card from JSON, yet both have to match alike.
  for (const replyForm of ['card', 'html'] as const) {
    const [greeting, reply] = [{ Life: 10, Mana: 10 }, told].map((figures) =>
      exampleWith(
        replyForm,
        Object.entries(figures).map(([label, max]) => ({ label, current: 5, max })),
      ),
    )
    // The greeting is the role’s contract too, since only figures that the example names come
    // back: with Goblin at 10, two are missing and one may be renamed, so both return.
    const role = { replyForm, roleOutputContract: greeting } as Role
    const said = [greeting, reply].map((chatMessage) => ({ chatRole: 'AI', chatMessage }))
    const { status } = standingAfter({ role }, said as Message[])!
    expect(status!.map(({ label }) => label).join(', ')).toBe(left)
  }
})

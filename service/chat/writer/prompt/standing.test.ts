import { expect, test } from 'vitest'
import type { Role } from '../../../roles/role'
import type { Message } from '../../message'
import { standingAfter } from './standing'

const standsAfter = (states: object[]) =>
  standingAfter(
    { role: { replyForm: 'card' } as Role },
    states.map((state) => ({
      chatRole: 'AI',
      chatMessage: `<n>Rain.</n><state>${JSON.stringify(state)}</state>`,
    })) as Message[],
  )

test('parts of a state that are told but once leave room, and the score stays', () => {
  const status = [{ label: 'Oil', current: 3 }]
  const doors = Array.from({ length: 40 }, (_, count) => ({ [`door ${count}`]: 'open' }))
  const standing = standsAfter([{ status }, ...doors])!
  expect(standing).toMatchObject({ status, 'door 39': 'open', 'door 35': 'open' })
  expect(Object.keys(standing).length).toBeLessThan(15)
})

test('a secret that an older greeting still shows is no part of what stands', () => {
  expect(standsAfter([{ scene: { round: 1 }, secret: 'Ann' }])).toEqual({ scene: { round: 1 } })
})

/*
 * Follows the form of a role's replies through two savings: one that changes the example, and one
 * that changes only the name and must leave the form as it is.
 */
import { expect, test } from 'vitest'
import type { Asker } from '../../frame/endpoint'
import type { Role } from '../../roles/role'
import { newRole, rewrite } from './write'

const hint = 'Open with a scene, show the status, then offer three choices'
const card = '<scene><n>Rain</n></scene>'

// Emptying the example in the second row changes its letters, so the cards end; in the fourth it
// was empty before, so they stay.
test.each<[before: Role['replyForm'], example: string, sent: string, after: Role['replyForm']]>([
  [undefined, '', hint, 'card'],
  ['card', hint, '', undefined],
  ['card', card, 'Shorter replies, please.', 'card'],
  ['card', '', '', 'card'],
  // It was stored before such words meant anything.
  [undefined, hint, `${hint}.`, undefined],
  [undefined, hint, `${hint}, and show what she carries.`, 'card'],
  ['html', '<p>Rain</p>', card, 'card'],
])('a role of the form %s whose example %j becomes %j has %s', (replyForm, before, sent, after) => {
  // newRole reads nothing but accountId, so the rest of an account can be left out.
  const role = { ...newRole({ accountId: 'a' } as never), replyForm, roleOutputContract: before }
  const asker = { language: 'en', origin: '' } as Asker
  const written = rewrite(role, { roleOutputContract: sent }, asker)
  expect(written.replyForm).toBe(after)
  expect(rewrite(written, { roleName: 'Ann' }, asker).replyForm).toBe(after)
})

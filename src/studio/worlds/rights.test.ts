/*
 * Checks `rightsTo` for pairs of viewer and world: for an administrator, review goes before edit,
 * and deletion takes either ownership or that role.
 */
import { expect, test } from 'vitest'
import { rightsTo } from './rights'

const admin = { accountId: '1', isAdmin: true }
const author = { accountId: '2', isAdmin: false }
/**
 * Accounts '1' and '2' have a viewer above; '3' belongs to neither.
 */
const of = (accountId: string, worldDefinitionVisibility: string) => ({
  accountId,
  worldDefinitionVisibility,
})

test.each([
  ['an administrator, a world that waits', admin, of('2', 'waitReview'), 'review', true],
  ['an administrator, their own that waits', admin, of('1', 'waitReview'), 'review', true],
  ['an administrator, their own', admin, of('1', 'private'), 'edit', true],
  ['an administrator, somebody’s', admin, of('2', 'public'), undefined, true],
  ['the author, while it waits', author, of('2', 'waitReview'), 'edit', true],
  ['anybody else', author, of('3', 'waitReview'), undefined, false],
  ['a guest, a world of the service', { accountId: '' }, of('', 'public'), undefined, false],
])('%s', (_, viewer, world, action, mayDelete) => {
  // `toEqual` treats an undefined `action` like a missing one.
  expect(rightsTo(world, viewer)).toEqual({ action, mayDelete })
})

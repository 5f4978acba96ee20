/*
 * Runs the built app against a service kept in memory. One test fills the device before sign-in
 * and expects the named error; the other plays forty seeded days and expects an empty list of
 * problems from each.
 */
import { expect, test } from 'vitest'
import { createService } from '../../service'
import { openSession } from '../../frame/sessions'
import { playBadDay } from './badDay'
import { Day } from './Day'
import { buildApp } from './openApp'
import { Tab } from './Tab'

test('a full device is named as the reason why nobody is signed in', async () => {
  const service = createService({ dataDir: ':memory:', dev: false })
  const day = new Day(service, await buildApp())
  const { accountId } = day.people[0]!
  const { app } = day.browser.load(new Tab(day))
  // Set after the tab has loaded, so that sign-in is the step that meets it.
  day.browser.isFull = true
  const signIn = app.enter(accountId, openSession(service.store, accountId))
  await expect(signIn).rejects.toThrow('login.deviceFull')
  expect(day.present.accountId).toBe('')
})

test('no word of an author is lost or shown to somebody else, whatever the day brings', async () => {
  const service = createService({ dataDir: ':memory:', dev: false })
  const startApp = await buildApp()
  // One build serves all forty days.
  for (let seed = 1; seed <= 40; seed++)
    expect(await playBadDay(service, startApp, seed), `seed ${seed}`).toEqual([])
})

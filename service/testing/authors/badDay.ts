/*
 * Plays a day of random steps in a shared browser and returns what went wrong, an empty list if
 * nothing did. Every step acts on the current `tab`, which some steps change, while `Day` follows
 * the words written. At the end all tabs close and `Day` searches for what is left.
 */
import { randomOf } from '../../content/random'
import type { Service } from '../market/Shopper'
import type { Kind } from './app'
import { faults } from './Browser'
import { Day } from './Day'
import type { StartApp } from './openApp'
import { Tab } from './Tab'

const steps = 30
const kinds: Kind[] = ['role', 'story', 'mod', 'comment']

/**
 * Two people write at one browser while the network comes and goes. The same seed plays the same
 * day. Returns which of their words are lost, or were shown to the other one.
 */
export async function playBadDay(service: Service, startApp: StartApp, seed: number) {
  // All chances draw from this one sequence, so one more draw anywhere changes the rest of the day
  // for every seed.
  const random = randomOf(`writing ${seed}`)
  // An empty list gives undefined, which `Tab.type` relies on when there are no fields.
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!
  const day = new Day(service, startApp)
  const { browser, people } = day
  browser.nextFault = () => (random() < 0.15 ? pick(faults) : undefined)
  const { tabs } = day
  function openTab() {
    const tab = new Tab(day)
    tab.decide = () => pick(['confirmed', 'confirmed', 'confirmed', 'dismissed', 'cancelled'])
    tab.meanwhile = () => void (random() < 0.03 && tab.type(pick))
    tabs.push(tab)
    return tab
  }
  openTab()
  let tab = openTab()
  const kindsOfDay = kinds.filter(() => random() < 0.4)
  if (!kindsOfDay.length) kindsOfDay.push(pick(kinds))

  function open() {
    const kind = pick(kindsOfDay)
    return tab.open(
      kind,
      kind === 'comment' ? day.roleId : pick(['', ...day.ownIds(kind, day.present)]),
    )
  }
  function closeForGood() {
    tab.close()
    day.forget(tab)
    tab = openTab()
  }
  // Repeats are weights: typing has 8 of 23 chances, closing for good has 1.
  const acts = [
    ...Array(8).fill(() => tab.type(pick)),
    ...Array(2).fill(open),
    ...Array(2).fill(() => tab.send()),
    ...Array(3).fill(() => void (tab = pick(tabs))),
    ...Array(2).fill(() => tab.close()),
    closeForGood,
    () => void (browser.isFull = !browser.isFull),
    () => tab.giveUp(),
    () => tab.signIn(pick(people).accountId),
    () => browser.storage.setItem('accountToken', '"ended elsewhere"'),
    () => browser.clock.advance(pick([300, 2000, 70_000])),
  ]
  await tab.signIn(people[0]!.accountId)
  for (let step = 0; step < steps; step++) {
    await tab.look()
    if (!tab.opened) await open()
    await pick(acts)()
  }
  // Pages must be gone first, so that only words stored or sent can be found.
  for (const one of tabs) one.close()
  const lost = await day.lost(kindsOfDay)
  return [...day.problems, ...(lost.length ? [`${lost} are lost`] : [])]
}

/*
 * Checks the market settings on their way from the service's record to the edited form and back,
 * and the problems told about them. Most cases start from sold, a mod that offers only its day
 * plan for points. Problems are compared by parts of their English words, so the texts have to be
 * loaded before the first test runs.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { ceilingsBeside, marketProblem } from './problem'
import { defaultSettings, readSettings, writeSettings, type PlanDraft } from './settings'

beforeAll(() => loadTexts(['modEditor', 'modMarket']))

/**
 * Relies on the day plan being the first. The change is applied after the loop, so a case can also
 * switch that plan off.
 */
const sold = (day: Partial<PlanDraft>) => {
  const settings = { ...defaultSettings(), commerceMode: 'points' as const }
  for (const plan of settings.plans) plan.enabled = plan.plan === 'day'
  Object.assign(settings.plans[0]!, day)
  return settings
}
/**
 * The first and the last day are the same, which makes a period of one whole day.
 */
const march = { discountStartsAt: '2026-03-01', discountEndsAt: '2026-03-01' }

// The third column holds the author's own ceilings, the last a part of the expected words. 30
// February stands for days that Date may roll over into March instead of refusing.
test.each<[string, Partial<PlanDraft>, Record<string, number>, string]>([
  ['a fair price', { basePointPrice: 200 }, {}, ''],
  ['a price with a fraction', { basePointPrice: 12.5 }, {}, ''],
  ['no price', { basePointPrice: '' }, {}, 'from 1 to 200'],
  ['a price above the plan’s ceiling', { basePointPrice: 201 }, {}, 'from 1 to 200'],
  ['one above the author’s own', { basePointPrice: 190 }, { day: 150 }, 'ceiling of 150'],
  ['one above both', { basePointPrice: 900 }, { day: 150 }, 'ceiling of 150'],
  ['no plan', { enabled: false }, {}, 'at least one access plan'],
  ['a discount of one day', { discountPercent: 100, ...march }, {}, ''],
  ['a discount above 100%', { discountPercent: 101, ...march }, {}, '0% to 100%'],
  ['a discount without an end', { discountPercent: 9, ...march, discountEndsAt: '' }, {}, 'UTC'],
  [
    'a day that there is not',
    { discountPercent: 9, discountStartsAt: '2026-02-30', discountEndsAt: '2026-04-01' },
    {},
    'UTC',
  ],
])('%s', (_, day, ceilings, problem) => {
  const told = marketProblem(sold(day), ceilings)
  expect(told).toContain(problem)
  // Every string contains the empty one, so the line above proves nothing when no problem is
  // expected.
  if (!problem) expect(told).toBe('')
})

test('a price that stands may stay when the ceiling falls, and no higher one comes', () => {
  const told = (basePointPrice: number) => {
    // The stored price of 190 lifts the day's ceiling from 150 to 190, so 190 passes and 191
    // doesn't.
    const ceilings = ceilingsBeside(sold({ basePointPrice: 190 }), { day: 150, week: 150 })
    return marketProblem(sold({ basePointPrice }), ceilings)
  }
  expect(told(190)).toBe('')
  expect(told(191)).toContain('ceiling of 190')
})

test('prices survive a while in which the mod is free', () => {
  // Being open outweighs the points mode: the plan is written as not enabled, with its price of 70
  // untouched.
  const { commerceSettings } = writeSettings({ ...sold({ basePointPrice: 70 }), isOpen: true })
  expect(commerceSettings.commerceMode).toBe('free')
  const day = { plan: 'day', enabled: false, basePointPrice: 70, discountPercent: 0 }
  expect(commerceSettings.plans[0]).toEqual(day)
  const stored = { collaborationMode: 'closed', commerceMode: 'points', plans: [day] }
  // The chosen mode is still read as points beside isOpen, so it is there again if the mod is
  // closed.
  expect(readSettings(stored, true)).toMatchObject({ isOpen: true, commerceMode: 'points' })
  // The record has no quarter plan. It is filled in from the defaults, where only day, week and
  // month are enabled.
  expect(readSettings(stored, false).plans[3]).toMatchObject({ plan: 'quarter', enabled: false })
})

test('a discount holds from the first moment of its first day to the last of its last', () => {
  const { plans } = writeSettings(sold({ discountPercent: 9, ...march })).commerceSettings
  expect(plans[0]).toMatchObject({
    startsAt: '2026-03-01T00:00:00.000Z',
    endsAt: '2026-03-01T23:59:59.999Z',
  })
  // Reading cuts the times back to their UTC days, so the author sees the days that were typed.
  expect(readSettings({ plans }, false).plans[0]).toMatchObject(march)
})

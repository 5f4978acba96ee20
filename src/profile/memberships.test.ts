/*
 * Checks which lines each mix of memberships gives, with end times as seconds, milliseconds,
 * numeric text and dated text. The mocked translator returns the end of the key, so no language
 * file matters.
 */
import { expect, test, vi } from 'vitest'
import type { UserInfo } from '@/account'
import { membershipLines } from './memberships'

vi.mock('@/i18n', () => ({ t: (key: string) => key.replace('mine.main.', '') }))

/**
 * In seconds this is about 1.9e9, below the 1e12 limit in timeText, and gets multiplied by 1000;
 * in milliseconds it is about 1.9e12 and is taken as it is.
 */
const noon = new Date(2030, 2, 7, 12, 30).getTime()

test.each<[string, Partial<UserInfo>, string[]]>([
  ['nothing', {}, []],
  [
    'a membership alone',
    { isMember: true, memberExpireTime: noon / 1000 },
    ['expireDateLabel：2030-03-07'],
  ],
  [
    'a membership beside a trial',
    {
      isMember: true,
      memberExpireTime: noon,
      isTryMember: true,
      tryMemberExpireTime: '2030-04-01 00:00:00',
    },
    ['memberExpireLabel：2030-03-07', 'trialExpireLabel：2030-04-01'],
  ],
  [
    'unlimited chat by the hour',
    { isNoLimitMember: true, noLimitMemberExpireTime: String(noon) },
    ['unlimitedExpireLabel：2030-03-07 12:30'],
  ],
  ['no end', { isMember: true, memberExpireTime: 'soon' }, ['vipForever']],
  ['no end for those who run the place', { isMember: true, isAdmin: true }, ['vipAdmin']],
])('%s', (_, user, lines) => {
  expect(membershipLines(user as UserInfo)).toEqual(lines)
})

/*
 * Mounts the check-in composable in an otherwise empty page, with the service client and the toast
 * spied on and a signed-in account put in place of the real one. Each test sets the answers first,
 * opens the page, then acts as a user would and watches the refs that come back. One test returns
 * to the page with a changed status, the other receives two chests in a row.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import { toast } from '@/ui/dialogs/toast'
import { checkIn, claim, loadStatus, nothingYet } from './client'
import { useCheckin } from './useCheckin'

vi.mock('./client', { spy: true })
vi.mock('@/ui/dialogs/toast', { spy: true })
vi.mock('@/account', () => ({
  loginCheck: () => true,
  useSession: () => ({ hasLogin: true, userInfo: {}, setUserInfo: () => {} }),
}))

async function openPage() {
  let checkin!: ReturnType<typeof useCheckin>
  const Page = defineComponent(() => {
    checkin = useCheckin()
    return () => null
  })
  await render(Page, { global: { provide: { [pageKey as symbol]: { query: {}, visible: true } } } })
  // `take` does nothing while there is no status, so the first load has to end before a test goes
  // on.
  await checkin.refresh()
  return checkin
}

test('whoever comes back on the next day can check in, and hears of no lost answer', async () => {
  const comeBack = () => document.dispatchEvent(new Event('visibilitychange'))
  vi.mocked(loadStatus).mockResolvedValue({ ...nothingYet, checkedInToday: true })
  const { status } = await openPage()
  vi.mocked(loadStatus).mockRejectedValueOnce(new Error('offline'))
  comeBack()
  await new Promise((resolve) => setTimeout(resolve))
  expect(toast).not.toHaveBeenCalled()

  vi.mocked(loadStatus).mockResolvedValue(nothingYet)
  comeBack()
  // The event only starts the refresh, hence the polling. The new answer is spread last, so its
  // `false` replaces the earlier `true`.
  await expect.poll(() => status.value?.checkedInToday).toBe(false)
})

test('a second chest waits until the first one is closed', async () => {
  const box = { tempScore: 10, poolType: 'normal' } as const
  vi.mocked(loadStatus).mockResolvedValue(nothingYet)
  vi.mocked(checkIn).mockResolvedValue({
    ok: true,
    statusCode: 200,
    data: { ...box, rewardTier: 'common', deepseekQuota: 1 },
  })
  vi.mocked(claim).mockResolvedValue({
    ok: true,
    statusCode: 200,
    data: {
      success: true,
      rewardType: 'treasure_box',
      treasureBox: { ...box, tier: 'common', tempScore: 20 },
    },
  })
  const checkin = await openPage()

  checkin.take('daily')
  checkin.take('all_complete')
  await vi.waitFor(() => expect(claim).toHaveBeenCalled())
  // Lets pending callbacks run, so that the second chest would show by now if it didn't wait.
  await new Promise((resolve) => setTimeout(resolve))
  expect(checkin.chest.value?.tempScore).toBe(10)
  // Emptying the ref sets off the one-time watcher in `openChest`, which then puts the second
  // reward in.
  checkin.chest.value = undefined
  await vi.waitFor(() => expect(checkin.chest.value?.tempScore).toBe(20))
})

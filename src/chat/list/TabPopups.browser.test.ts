/*
 * Renders the popups of the tab and follows the reminder to check in as the user's state changes.
 * The session is changed directly at first, then through a stubbed answer once the page is looked
 * at again.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { shallowReactive } from 'vue'
import { useSession } from '@/account'
import { http } from '@/api/http'
import { pageKey } from '@/platform/pages/hooks'
import TabPopups from './TabPopups.vue'

test('whoever checked in yesterday is reminded, until they have done so today', async () => {
  setActivePinia(createPinia())
  const session = useSession()
  session.login('ann')
  // Copies the user's other details, so that only the check-in differs between the steps.
  const know = (checkedInToday: boolean) =>
    session.setUserInfo({ ...session.userInfo, checkedInToday })
  know(true)
  const page = shallowReactive({ visible: true })
  await render(TabPopups, { global: { provide: { [pageKey as symbol]: page } } })
  know(false)
  const reminders = () => document.querySelectorAll('aside').length
  await expect.poll(reminders).toBe(1)
  know(true)
  await expect.poll(reminders).toBe(0)

  // The next day finds the tab open.
  const answer = { statusCode: 200, data: { checkedInToday: false }, header: {} }
  // Stubbed only now, so that the reminder comes back through a request and not through the
  // session set above.
  vi.spyOn(http, 'get').mockResolvedValue(answer as never)
  document.dispatchEvent(new Event('visibilitychange'))
  await expect.poll(reminders).toBe(1)
})

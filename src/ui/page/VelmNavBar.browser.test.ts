/*
 * Mounts the bar with page navigation mocked and taps its back button twice, once where going back
 * succeeds and once where it is refused.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { loadTexts } from '@/i18n'
import { navigateBack, switchTab } from '@/platform/pages'
import VelmNavBar from './VelmNavBar.vue'

vi.mock('@/platform/pages', () => ({
  navigateBack: vi.fn(),
  onPageScroll: vi.fn(),
  switchTab: vi.fn(),
}))

test('the way back from the first page leads to the Chat tab', async () => {
  await loadTexts(['shared'])
  const onBack = vi.fn()
  const screen = await render(VelmNavBar, { props: { title: 'Help', onBack } })
  const back = screen.getByRole('button', { name: 'Back' })

  vi.mocked(navigateBack).mockResolvedValueOnce()
  await back.click()
  expect(switchTab).not.toHaveBeenCalled()

  // A refused step back is what makes the chats open. The single call counted below belongs to
  // this tap, while the back listener hears both.
  vi.mocked(navigateBack).mockRejectedValueOnce({ errMsg: 'navigateBack:fail' })
  await back.click()
  expect(switchTab).toHaveBeenCalledExactlyOnceWith('/pages/chat/main')
  expect(onBack).toHaveBeenCalledTimes(2)
})

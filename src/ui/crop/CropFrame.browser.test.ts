import { afterEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { pageKey } from '@/platform/pages/hooks'
import { fileAddress } from '@/platform/pick'
import { registerNativePlugin } from '@/platform/plugins'
import { shownToast } from '../dialogs/toast'
import CropFrame from './CropFrame.vue'

afterEach(() => registerNativePlugin('VX-PhotoPicker'))

/**
 * The bytes are plain text despite the image type, so decoding fails.
 */
const picture = fileAddress(new File(['no picture'], 'fox.heic', { type: 'image/heic' }))

/** A page for which the user picks that picture. */
function open(src = '') {
  registerNativePlugin('VX-PhotoPicker', {
    pickImages: (_: unknown, done: (answer: unknown) => void) =>
      done({ status: 'success', tempFilePaths: [picture] }),
  })
  const page = { query: { src }, visible: true, scroller: document.createElement('div') }
  return render(CropFrame, {
    props: { title: '', selectText: 'Pick', turnText: '', confirmText: '', take: async () => {} },
    global: { provide: { [pageKey as symbol]: page } },
  })
}

test('only a picture that is there and can’t be read is told of', async () => {
  // Its address was that of a page before a reload.
  const screen = await open(`blob:${location.origin}/gone`)
  await expect.poll(() => screen.getByRole('button', { name: 'Pick' }).all()).toHaveLength(2)
  // A dead address stays silent; only the unreadable file picked next brings a toast.
  expect(shownToast()).toBeUndefined()
  await screen.getByRole('button', { name: 'Pick' }).first().click()
  await expect.poll(() => shownToast()?.text).toBe('imageUpload.unreadable')
})

test('no other host is asked for what a link names', async () => {
  const asked = vi.spyOn(globalThis, 'fetch')
  // The address ends in blob: so that a check which merely looks for that text somewhere would let
  // it through.
  const screen = await open('https://elsewhere.example/blob:')
  await expect.poll(() => screen.getByRole('button', { name: 'Pick' }).all()).toHaveLength(2)
  expect(asked).not.toHaveBeenCalled()
})

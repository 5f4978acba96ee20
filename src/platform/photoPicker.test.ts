/*
 * Checks the order in which pickImages asks: the plug-in first, the system's dialog only when the
 * plug-in cannot be called. An answer that came but brings no pictures must reject instead.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { chooseImage } from './pick'
import { pickImages } from './photoPicker'
import { registerNativePlugin } from './plugins'

// A plain string in place of pictures, so a result shows at once which of the two ways was taken.
vi.mock('./pick', () => ({ chooseImage: vi.fn(async () => 'from the system') }))
vi.spyOn(console, 'warn').mockImplementation(() => {})
// Registers nothing under the name, so that no test inherits the plug-in of the one before.
afterEach(() => registerNativePlugin('VX-PhotoPicker'))

function pluginAnswers(answer: unknown) {
  const pick = vi.fn((_options: unknown, done: (answer: unknown) => void) => done(answer))
  registerNativePlugin('VX-PhotoPicker', { pickImages: pick })
  return pick
}

test("the phone's own picker is asked first", async () => {
  const pick = pluginAnswers({ status: 'success', tempFilePaths: ['/1.png', '/2.png'] })
  expect(await pickImages({ count: -3, sourceType: ['camera'] })).toEqual({
    tempFilePaths: ['/1.png', '/2.png'],
    tempFiles: [{ path: '/1.png' }, { path: '/2.png' }],
  })
  // The count of -3 is raised to 1, and sourceType is not passed on to the plug-in.
  expect(pick.mock.calls[0]?.[0]).toEqual({ count: 1, mediaType: 'image' })
})

test.each([
  [{ status: 'cancel' }, { errMsg: 'chooseImage:cancel' }],
  [{ status: 'denied', message: 'No access' }, { message: 'No access' }],
  [{ status: 'denied' }, { message: 'VX-PhotoPicker error' }],
  [undefined, { message: 'VX-PhotoPicker: empty response' }],
])('an answer %o is no pictures', async (answer, failure) => {
  pluginAnswers(answer)
  await expect(pickImages()).rejects.toMatchObject(failure)
})

// No plug-in, one without the method, and one whose method throws.
test.each([
  undefined,
  {},
  {
    pickImages() {
      throw new Error('bridge lost')
    },
  },
])('a plug-in that cannot be called gives way to the system: %#', async (plugin) => {
  registerNativePlugin('VX-PhotoPicker', plugin)
  expect(await pickImages({ count: 0 })).toBe('from the system')
  expect(chooseImage).toHaveBeenLastCalledWith({ count: 1, sourceType: ['album', 'camera'] })
})

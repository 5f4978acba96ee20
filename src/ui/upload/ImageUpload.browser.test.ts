/*
 * Runs the upload component with its network call and the native photo picker replaced. Each call
 * of uploadFile leaves a function in `answers`, by which a test settles that upload when it likes
 * and with the status code it likes. The picker hands over two pictures at once, so one tap on the
 * add button starts two uploads.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { uploadFile } from '@/api/upload'
import { registerNativePlugin } from '@/platform/plugins'
import { shownToast } from '../dialogs/toast'
import ImageUpload from './ImageUpload.vue'

vi.mock('@/api/upload')

type Answer = Awaited<ReturnType<typeof uploadFile>>
let answers: ((statusCode: number) => void)[]

beforeEach(() => {
  answers = []
  vi.mocked(uploadFile).mockImplementation(
    () =>
      new Promise((resolve) =>
        answers.push((statusCode) => resolve({ statusCode, data: {}, header: {} } as Answer)),
      ),
  )
  registerNativePlugin('VX-PhotoPicker', {
    pickImages: (_: unknown, done: (answer: unknown) => void) =>
      done({ status: 'success', tempFilePaths: ['blob:a#1.png', 'blob:b#2.png'] }),
  })
})
afterEach(() => registerNativePlugin('VX-PhotoPicker'))

const add = { name: 'imageUpload.add' }
const remove = { name: 'common.delete' }

test('a picture that failed can be sent again, and none is deleted meanwhile', async () => {
  const screen = await render(ImageUpload, { props: { url: '/upload', immediate: true } })
  await screen.getByRole('button', add).click()
  expect(answers).toHaveLength(2)
  answers[0]!(200)
  answers[1]!(500)
  await screen.getByRole('button', { name: 'imageUpload.retry' }).click()

  // The repeated upload is still open here, so deleting is refused with a toast.
  await screen.getByRole('button', remove).first().click()
  expect(shownToast()?.text).toBe('imageUpload.waitBeforeDelete')
  // The retry was the third call of uploadFile, hence index 2.
  answers[2]!(200)
  await expect.poll(() => screen.emitted('success')).toHaveLength(2)
  await screen.getByRole('button', remove).first().click()

  expect(screen.emitted('error')).toMatchObject([[{ index: 1 }]])
  // Arrays must match in length too, so a 'complete' for the retry would fail this.
  expect(screen.emitted('complete')).toMatchObject([
    [{ action: 'choose', status: 'uploading' }],
    [{ action: 'delete', status: 'success', urls: ['blob:b#2.png'] }],
  ])
})

test('an answer for a picture that is gone changes nothing', async () => {
  const props = { url: '/upload', immediate: true, fileList: [] as string[] }
  const screen = await render(ImageUpload, { props })
  await screen.getByRole('button', add).click()
  await screen.rerender({ ...props, fileList: ['https://pictures.example/kept.png'] })
  answers[0]!(500)
  // No event is expected that could be awaited, so a short pause gives a late error time to show.
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(screen.emitted('error')).toBeUndefined()
  expect(screen.getByRole('button', { name: 'imageUpload.retry' }).elements()).toHaveLength(0)
})

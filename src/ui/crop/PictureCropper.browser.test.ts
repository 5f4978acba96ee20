/*
 * Draws a picture with one colour on each side, lets PictureCropper cut it, and decodes the
 * resulting file to see which colour landed where. The colours stand for position: a turn or a
 * drag shows as a change at one sampled point. Cuts are polled, because a loaded picture, a turn
 * and a drag take effect some time after they are asked for.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h, ref } from 'vue'
import ModalLayer from '../dialogs/ModalLayer.vue'
import PictureCropper from './PictureCropper.vue'

/** Left half red, right half blue. */
function twoHalves() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 200 })
  const pen = canvas.getContext('2d')!
  pen.fillStyle = 'red'
  pen.fillRect(0, 0, 200, 200)
  pen.fillStyle = 'blue'
  pen.fillRect(200, 0, 200, 200)
  return canvas.toDataURL()
}

async function colours(file: File) {
  const picture = await createImageBitmap(file)
  const { width, height } = picture
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const pen = canvas.getContext('2d')!
  pen.drawImage(picture, 0, 0)
  const at = (x: number, y: number) => {
    // Positions are fractions of the size: at(0.9, 0.5) in a cut of 100 by 100 reads pixel 90, 50.
    // Green is skipped, since neither half has any.
    const [red = 0, , blue = 0] = pen.getImageData(x * width, y * height, 1, 1).data
    return red > blue ? 'red' : 'blue'
  }
  return { width, height, top: at(0.5, 0.1), left: at(0.1, 0.5), right: at(0.9, 0.5) }
}

test('what the frame shows is cut out, turned as it is shown', async () => {
  const cropper = ref<InstanceType<typeof PictureCropper>>()
  await render(() =>
    h('div', { style: 'width: 300px; height: 300px' }, [
      h(PictureCropper, { ref: cropper, src: twoHalves(), ratio: 1, width: 100 }),
    ]),
  )
  // Until the picture has loaded there is no file to compare.
  await expect.poll(() => cropper.value!.cut()).toBeInstanceOf(File)
  const upright = await colours((await cropper.value!.cut())!)
  expect(upright).toMatchObject({ width: 100, height: 100, left: 'red', right: 'blue' })
  cropper.value!.turn()
  // A quarter turn clockwise brings the left side to the top, so red is expected there.
  await expect.poll(async () => (await colours((await cropper.value!.cut())!)).top).toBe('red')
})

test('a finger moves the picture, also in a layer', async () => {
  const cropper = ref<InstanceType<typeof PictureCropper>>()
  const picture = () =>
    h(PictureCropper, { ref: cropper, src: twoHalves(), style: 'height: 300px' })
  const screen = await render(() => h(ModalLayer, { show: true }, picture))
  await expect.poll(() => cropper.value!.cut()).toBeInstanceOf(File)
  const target = screen.container.querySelector('.vue-advanced-cropper__image-wrapper')!
  // The finger goes 140 pixels to the right and takes the red half along, until it also fills the
  // right side of the cut.
  for (const [type, clientX] of Object.entries({
    touchstart: 150,
    touchmove: 290,
    touchend: 290,
  })) {
    const touches = [new Touch({ identifier: 1, target, clientX, clientY: 150 })]
    target.dispatchEvent(
      new TouchEvent(type, { touches, changedTouches: touches, bubbles: true, cancelable: true }),
    )
  }
  await expect.poll(async () => (await colours((await cropper.value!.cut())!)).right).toBe('red')
})

test('without a picture there is nothing to cut', async () => {
  const cropper = ref<InstanceType<typeof PictureCropper>>()
  await render(() => h(PictureCropper, { ref: cropper, src: '' }))
  expect(await cropper.value!.cut()).toBeUndefined()
})

/*
 * Takes screenshots in a real browser and checks them from outside: the first test reads size and
 * colours back from the finished picture, the second watches which addresses are fetched on the
 * way.
 */
import { expect, test, vi } from 'vitest'
import { takeScreenshot } from './screenshot'

test('a picture shows an element as the page styles it, without what is left out', async () => {
  // The border, paragraph and footer are 20 + 20 + 30 pixels high; without the footer 40 remain.
  // The "--" inside the comment would make the XML of the picture invalid if it were kept.
  document.body.innerHTML = `
    <style>.card { width: 60px; border-top: 20px solid #00f } p { height: 20px; margin: 0; background: #f00 }</style>
    <div class="card"><!-- a -- comment --><p>&nbsp;</p><footer style="height: 30px">Share</footer></div>`
  const card = document.querySelector<HTMLElement>('.card')!
  const image = new Image()
  image.src = await takeScreenshot(card, card.querySelector('footer')!)
  await image.decode()
  const sharpness = image.width / 60
  expect(image.height).toBe(40 * sharpness)

  const context = new OffscreenCanvas(image.width, image.height).getContext('2d')!
  context.drawImage(image, 0, 0)
  const colourAt = (y: number) => [...context.getImageData(5, y * sharpness, 1, 1).data]
  expect([colourAt(10), colourAt(30)]).toEqual([
    [0, 0, 255, 255],
    [255, 0, 0, 255],
  ])
})

test('no host is asked for a picture that the page doesn’t show', async () => {
  const shown = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9" />'
  document.body.innerHTML = `<div><img src='${shown}'><img src="https://stranger.invalid/a"><hr></div>`
  const picture = document.querySelector('img')!
  // Until it is decoded, its natural width may be 0, and it would count as a picture that isn't
  // shown.
  await picture.decode()
  const asked = vi.spyOn(globalThis, 'fetch')
  await takeScreenshot(document.querySelector('div')!, document.querySelector('hr')!)
  expect(asked.mock.calls.map(([address]) => address)).toEqual([picture.src])
})

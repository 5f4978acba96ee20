import { downloadInline } from './download'

/**
 * A picture of an element as it stands on the screen, as an address for <img>. Something at its
 * end, such as the button that was tapped, can be left out.
 */
export async function takeScreenshot(element: HTMLElement, leftOut: HTMLElement): Promise<string> {
  const { width, height } = element.getBoundingClientRect()
  const copy = await copyWithLooks(element, leftOut)
  Object.assign(copy.style, { margin: '0', height: 'auto', blockSize: 'auto' })
  return paint(copy, width, height - leftOut.offsetHeight)
}

/** A copy that looks the same without the styles and pictures of the page. */
async function copyWithLooks(element: HTMLElement, leftOut: HTMLElement): Promise<HTMLElement> {
  const copy = element.cloneNode(true) as HTMLElement
  const copies = [copy, ...copy.querySelectorAll<HTMLElement>('*')]
  const originals = [element, ...element.querySelectorAll<HTMLElement>('*')]
  await Promise.all(originals.map((original, i) => dress(copies[i]!, original)))
  copies[originals.indexOf(leftOut)]!.remove()
  return copy
}

async function dress(copy: HTMLElement, original: HTMLElement) {
  const looks = getComputedStyle(original)
  copy.style.cssText = [...looks]
    .map((name) => `${name}: ${looks.getPropertyValue(name)}`)
    .join('; ')
  copy.style.animation = copy.style.transition = 'none'
  if (copy instanceof HTMLImageElement) copy.src = await inlined(original as HTMLImageElement)
}

const nothing = 'data:,'

/** Without one that other sites may not read. The host of one that the page may not show isn't asked. */
const inlined = async ({ naturalWidth, src }: HTMLImageElement) =>
  naturalWidth ? downloadInline(src).catch(() => nothing) : nothing

async function paint(element: HTMLElement, width: number, height: number): Promise<string> {
  // Comments may hold what XML doesn't allow in them.
  const markup = new XMLSerializer().serializeToString(element).replace(/<!--.*?-->/gs, '')
  const image = new Image()
  image.src = `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
      `<foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`,
  )}`
  await image.decode()
  const canvas = document.createElement('canvas')
  const sharpness = Math.max(2, devicePixelRatio)
  canvas.width = width * sharpness
  canvas.height = height * sharpness
  canvas.getContext('2d')!.drawImage(image, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL()
}

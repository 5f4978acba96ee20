import { DEFAULT_TIMEOUT } from './request'
import { asNoAnswer, limitTransfer } from './transfer'

/** The file at an address. Rejects when it can't be had. */
export async function download(url: string): Promise<Blob> {
  const limit = limitTransfer(DEFAULT_TIMEOUT)
  try {
    const response = await fetch(url, { signal: limit.signal })
    if (!response.ok) throw new Error(`HTTP ${response.status}`)
    return await response.blob()
  } catch (error) {
    throw asNoAnswer(error)
  } finally {
    limit.release()
  }
}

/** The same written out as an address of its own, "data:image/png;base64,…". */
export async function downloadInline(url: string): Promise<string> {
  const file = await download(url)
  return new Promise((done, fail) => {
    const reader = new FileReader()
    reader.onload = () => done(String(reader.result))
    reader.onerror = () => fail(reader.error ?? new Error('The file can’t be read'))
    reader.readAsDataURL(file)
  })
}

/** Puts a file where the user finds it: the downloads folder, which is also the album's source. */
export function saveFile(file: Blob, name: string) {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = name
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}

/** What a canvas can draw and give out again, also of a picture from another host. */
export async function pictureIn(file: Blob): Promise<HTMLImageElement> {
  const url = URL.createObjectURL(file)
  const picture = new Image()
  picture.src = url
  await picture.decode().finally(() => URL.revokeObjectURL(url))
  return picture
}

/** A drawing has no pixels of its own: so many on its longer side are sharp on every phone. */
const sharp = 2048

async function painted(drawing: Blob): Promise<Blob> {
  const picture = await pictureIn(drawing)
  const { naturalWidth, naturalHeight } = picture
  const scale = sharp / Math.max(naturalWidth, naturalHeight)
  const canvas = document.createElement('canvas')
  canvas.width = naturalWidth * scale
  canvas.height = naturalHeight * scale
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return fileOf(canvas)
}

/** What is painted, as PNG unless another type is named. Rejects where a canvas is too large. */
export const fileOf = (canvas: HTMLCanvasElement, type?: string, quality?: number) =>
  new Promise<Blob>((done, fail) =>
    canvas.toBlob(
      (file) => (file ? done(file) : fail(new Error('The picture gave no file'))),
      type,
      quality,
    ),
  )

/** Puts the picture at an address into the album. Rejects when it can't be had. */
export async function savePicture(url: string) {
  const file = await download(url)
  // Albums and messengers show no SVG.
  const picture = file.type.startsWith('image/svg') ? await painted(file) : file
  saveFile(picture, `velmora-${Date.now()}.${picture.type.replace('image/', '')}`)
}

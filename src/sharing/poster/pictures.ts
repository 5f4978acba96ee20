import { download, downloadInline, pictureIn } from '@/platform/download'
import { settings } from '@/platform/settings'

const logo = '/static/logo.svg'
/** A poster doesn't wait any longer for a picture that it can do without. */
const patience = 10_000

export interface PosterPictures {
  avatar?: HTMLImageElement
  background?: HTMLImageElement
  logo?: HTMLImageElement
}

interface Pictured {
  roleAvatar?: string
  roleBackground?: string
}

export async function loadPictures(role: Pictured): Promise<PosterPictures> {
  const [mark, avatar, background] = await Promise.all([
    loadPicture(logo),
    loadPicture(role.roleAvatar),
    loadPicture(role.roleBackground || role.roleAvatar),
  ])
  return { logo: mark, avatar: avatar ?? mark, background }
}

/** Downloaded first: a canvas with a picture straight from another host can't be saved. */
async function loadPicture(address = ''): Promise<HTMLImageElement | undefined> {
  if (!address) return undefined
  const late = new Promise<undefined>((settle) => setTimeout(settle, patience))
  const load = async () => pictureIn(await download(processImageUrl(address)))
  return Promise.race([
    late,
    load().catch((error: unknown) => {
      console.warn('A picture is missing on the poster:', error)
      return undefined
    }),
  ])
}

/** Old pictures of roles name hosts from which everything has moved. */
export function processImageUrl(address: string): string {
  const { objectHosts, formerObjectHosts } = settings
  const [, scheme, host = '', path] = /^(https?:\/\/)([^/]+)(.*)$/.exec(address) ?? []
  const hasMoved = objectHosts[0] && formerObjectHosts.includes(host.toLowerCase())
  return hasMoved ? `${scheme}${objectHosts[0]}${path}` : address
}

/** A picture written out as text; nothing where it can't be had. */
export async function imageToBase64(address: string): Promise<string> {
  if (!address || /^(data:|\/static)/.test(address)) return address
  return downloadInline(address).catch(() => '')
}

export const imagesToBase64 = (addresses: readonly string[]) =>
  Promise.all(addresses.map(imageToBase64))

/** A smaller copy of a picture; the picture itself where none can be made. */
export async function compressImage(file: Blob, quality = 0.8): Promise<Blob> {
  try {
    const picture = await createImageBitmap(file)
    const canvas = new OffscreenCanvas(picture.width, picture.height)
    canvas.getContext('2d')!.drawImage(picture, 0, 0)
    return await canvas.convertToBlob({ type: 'image/jpeg', quality })
  } catch (error) {
    console.warn('The picture stays as large as it is:', error)
    return file
  }
}

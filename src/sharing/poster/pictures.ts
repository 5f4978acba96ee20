import { download } from '@/platform/download'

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
  const load = async () => {
    const url = URL.createObjectURL(await download(address))
    const picture = new Image()
    picture.src = url
    await picture.decode().finally(() => URL.revokeObjectURL(url))
    return picture
  }
  return Promise.race([
    late,
    load().catch((error: unknown) => {
      console.warn('A picture is missing on the poster:', error)
      return undefined
    }),
  ])
}

import { sharedPicture } from '@/api/sharedPicture'
import type { GalleryImage } from './client'

type Handed = Partial<GalleryImage> & {
  imageId?: string
  roleId?: string
  createdAt?: string | number
}

/** The picture that a page opens with: its address names it, or the page before handed it over. */
export function shownImage(query: Readonly<Record<string, string>>, handed: unknown) {
  const { imageId = '', roleId = '', createTime } = query
  // Anybody may write a link to here, whose host would learn who saves the picture.
  const imageUrl = sharedPicture(query.imageUrl)
  if (imageUrl) return { imageUrl, imageId, roleId, createdAt: createTime }
  const image = (handed ?? {}) as Handed
  if (!image.imageUrl) return { imageUrl: '', imageId: '', roleId: '' }
  return {
    imageUrl: image.imageUrl,
    imageId: image.id || image.imageId || '',
    roleId: image.roleId ?? '',
    createdAt: image.createTime ?? image.createdAt,
  }
}

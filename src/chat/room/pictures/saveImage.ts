/*
 * Downloads a picture and confirms it with a toast; a failure is logged, not passed on.
 */
import { t } from '@/i18n'
import { savePicture } from '@/platform/download'
import { toast } from '@/ui/dialogs/toast'

export async function saveImageToAlbum(url: string) {
  try {
    await savePicture(url)
    toast.success(t('chat.imageSaved'))
  } catch (error) {
    console.warn('The picture was not downloaded:', error)
  }
}

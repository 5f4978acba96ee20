import { t } from '@/i18n'
import { download, saveFile } from '@/platform/download'
import { toast } from '@/ui/toast'

export async function saveImageToAlbum(url: string) {
  const file = await download(url).catch((error: unknown) =>
    console.warn('The picture was not downloaded:', error),
  )
  if (!file) return
  const [type = 'png'] = file.type.replace('image/', '').split('+')
  saveFile(file, `velmora-${Date.now()}.${type}`)
  toast.success(t('chat.imageSaved'))
}

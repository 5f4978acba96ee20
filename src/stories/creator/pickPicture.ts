/*
 * Leads from the photo picker through the upload to the address of the picture. `choose` turns a
 * cancelled or failed pick into undefined, so the loading sign appears only once there is a file
 * to send.
 */
import { requestUrl } from '@/api/endpoints'
import { uploadFile } from '@/api/upload'
import { t } from '@/i18n'
import { pickImages } from '@/platform/photoPicker'
import { isCancelled } from '@/platform/pick'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'

/** Has the author choose a picture and uploads it. Whatever goes wrong is told; then there is none. */
export async function pickPicture(): Promise<string | undefined> {
  const path = await choose()
  if (!path) return undefined
  const wait = loadingManager.show(t('sc.uploading'))
  try {
    const { data } = await uploadFile<Uploaded>(requestUrl.cosputFile, {
      file: path,
      name: 'image',
    })
    // The address may come at the top of the answer or one level down in `data`.
    const url = data?.url || data?.data?.url
    // An answer without an address counts as a failure, told in the service's words if it sent
    // any.
    if (!url) toast(data?.error || t('sc.uploadFailed'))
    return url
  } catch (error) {
    console.warn('A picture could not be uploaded', error)
    toast(t('sc.uploadFailedNetwork'))
    return undefined
  } finally {
    loadingManager.hide(wait)
  }
}

interface Uploaded {
  url?: string
  error?: string
  data?: { url?: string }
}

async function choose(): Promise<string | undefined> {
  try {
    return (await pickImages({ count: 1 })).tempFilePaths[0]
  } catch (error) {
    // Backing out is an ordinary end and leaves no warning.
    if (!isCancelled(error)) console.warn('No picture could be picked', error)
    return undefined
  }
}

import { requestUrl } from '@/api/endpoints'
import { uploadFile } from '@/api/upload'
import { t } from '@/i18n'

/** Gives a picture to the service. Answers its address, or why there is none. */
export async function sendPicture(
  file: Blob | string,
  url: string = requestUrl.putFile,
): Promise<{ url: string } | { error: string }> {
  try {
    const { statusCode, data } = await uploadFile(url, { file, name: 'image' })
    if (statusCode === 200 && data?.url) return { url: data.url }
    return { error: data?.error || t('createMain.uploadImageFailed') }
  } catch (error) {
    console.warn('The picture was not sent:', error)
    return { error: t('common.networkError') }
  }
}

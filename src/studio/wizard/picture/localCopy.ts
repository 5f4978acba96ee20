import { download } from '@/platform/download'
import { fileAddress } from '@/platform/pick'

const tries = 3
const pause = 500

/** A picture of the service as a file of this device, for the cropper. Rejects when there is none. */
export async function localCopyOf(address: string): Promise<string> {
  const file = await downloadPatiently(address)
  // A service in trouble answers with a page or a record.
  if (!file.type.startsWith('image/')) throw new Error(`${address} is ${file.type}, not a picture`)
  return fileAddress(new File([file], 'picture', { type: file.type }))
}

async function downloadPatiently(address: string): Promise<Blob> {
  for (let left = tries - 1; ; left--) {
    try {
      return await download(address)
    } catch (error) {
      console.warn('The picture was not downloaded:', error)
      if (!left) throw error
      await new Promise((resolve) => setTimeout(resolve, pause))
    }
  }
}

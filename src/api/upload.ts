import { upload, type UploadOptions } from '@/platform/upload'
import { checkSession } from './endedSession'
import { signedHeaders } from './headers'

/** What most uploads answer: the file's new address, or a sentence for the user. */
export interface UploadedFile {
  url?: string
  error?: string
}

declare module './answers' {
  interface Answers {
    'POST /ai/character/cos/putFile': UploadedFile
    'POST /cos/putFile': UploadedFile
  }
}

/** Sends a file to the service. `url` is a full address, as the endpoint table gives it. */
export async function uploadFile<Body = UploadedFile>(
  url: string,
  options: Omit<UploadOptions, 'url'>,
) {
  const header = signedHeaders(url, options.header)
  const answer = await upload<Body>({ ...options, url, header })
  checkSession(answer, header)
  return answer
}

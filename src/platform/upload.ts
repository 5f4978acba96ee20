import { DEFAULT_TIMEOUT, readBody, type Answer } from './request'
import { asNoAnswer, limitTransfer, NoAnswerError, type HeaderMap } from './transfer'

export interface UploadOptions {
  url: string
  /** The file itself, or its address as the picture and file choosers give it. */
  file: Blob | string
  /** The form field that holds the file. */
  name?: string
  formData?: Record<string, string>
  header?: HeaderMap
  timeout?: number
  signal?: AbortSignal
  /** Called with the part that is sent, from 0 to 1. */
  onProgress?: (sent: number) => void
}

/** Sends a file as multipart. Settles as `request` does. */
export async function upload<Body = unknown>(options: UploadOptions): Promise<Answer<Body>> {
  const limit = limitTransfer(options.timeout || DEFAULT_TIMEOUT, options.signal)
  try {
    const form = new FormData()
    for (const [name, value] of Object.entries(options.formData ?? {})) form.append(name, value)
    const file = await readFile(options.file)
    form.append(options.name ?? 'file', file, file.name)
    return await post<Body>(form, options, limit.signal)
  } catch (error) {
    throw asNoAnswer(error)
  } finally {
    limit.release()
  }
}

async function readFile(file: Blob | string): Promise<File> {
  if (file instanceof File) return file
  const blob = typeof file === 'string' ? await (await fetch(file)).blob() : file
  const name = typeof file === 'string' && decodeURIComponent(file.split('#')[1] ?? '')
  const extension = blob.type.split('/')[1] ?? 'bin'
  return new File([blob], name || `file.${extension}`, { type: blob.type })
}

/** Not by `fetch`, which tells nothing about the progress of what it sends. */
function post<Body>(form: FormData, options: UploadOptions, signal: AbortSignal) {
  return new Promise<Answer<Body>>((resolve, reject) => {
    signal.throwIfAborted()
    const call = new XMLHttpRequest()
    call.open('POST', options.url)
    for (const [name, value] of Object.entries(options.header ?? {}))
      call.setRequestHeader(name, value)
    call.upload.onprogress = (event) => options.onProgress?.(event.loaded / event.total)
    call.onload = () => {
      const header = readHeaders(call.getAllResponseHeaders())
      const data = readBody(call.responseText, header) as Body
      resolve({ statusCode: call.status, data, header })
    }
    call.onerror = () => reject(new NoAnswerError('network'))
    signal.addEventListener('abort', () => {
      call.abort()
      reject(signal.reason)
    })
    call.send(form)
  })
}

function readHeaders(lines: string): HeaderMap {
  const pairs = lines
    .trim()
    .split('\r\n')
    .map((line) => line.split(': ', 2))
  return Object.fromEntries(pairs.map(([name = '', value = '']) => [name.toLowerCase(), value]))
}

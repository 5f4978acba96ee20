import type { Store } from '../store/store'
import type { FileFormat } from './formats'
import { storedId, uploads } from './upload'

interface Reading {
  format: FileFormat
  bytes: WeakRef<Buffer<ArrayBuffer>>
}

/** Files that somebody is being sent. No id is given twice. */
const readings = new Map<string, Reading>()
const ended = new FinalizationRegistry<string>((fileId) => {
  if (!readings.get(fileId)?.bytes.deref()) readings.delete(fileId)
})

/**
 * A file stays in memory until its slowest reader has it. All who read it at the same time share it,
 * since hundreds who ask for one and never take it would fill the memory.
 */
export function readUpload(store: Store, address: string) {
  // It may have been deleted meanwhile.
  const fileId = storedId(store, address)
  if (!fileId) return undefined
  const reading = readings.get(fileId)
  const shared = reading?.bytes.deref()
  if (shared) return { format: reading!.format, bytes: shared }
  const upload = store.get(uploads, fileId)
  if (!upload) return undefined
  const { format } = upload
  const bytes = Buffer.from(upload.content, 'base64')
  readings.set(fileId, { format, bytes: new WeakRef(bytes) })
  ended.register(bytes, fileId)
  return { format, bytes }
}

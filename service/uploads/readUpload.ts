import type { Store } from '../store/store'
import { drawnPicture } from '../studio/drawing/collection'
import { withoutNotes } from './notes/withoutNotes'
import { storedId, uploads, type Upload } from './upload'

/** A file as others get it. */
export interface SharedFile {
  format: Upload['format']
  bytes: Buffer<ArrayBuffer>
}

interface Reading {
  format: Upload['format']
  bytes: WeakRef<SharedFile['bytes']>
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
export function readUpload(store: Store, address: string): SharedFile | undefined {
  // It may have been deleted meanwhile.
  const fileId = storedId(store, address)
  const reading = fileId && readings.get(fileId)
  const shared = reading && reading.bytes.deref()
  if (shared) return { format: reading.format, bytes: shared }
  const upload = fileId ? store.get(uploads, fileId) : drawnPicture(store, address)
  if (!upload) return undefined
  const { format } = upload
  const bytes = withoutNotes(Buffer.from(upload.content, 'base64'))
  if (fileId) {
    readings.set(fileId, { format, bytes: new WeakRef(bytes) })
    ended.register(bytes, fileId)
  }
  return { format, bytes }
}

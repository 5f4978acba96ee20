import { storage } from '@/platform/storage'

/** A recap on its way to its editor. */
export interface RecapToEdit {
  chatId: string
  content: string
  maxLength?: number
}

/** The editor reads and removes the first record, and leaves the second. */
const payloadKey = 'velmora_summary_edit_payload'
const resultKey = 'velmora_summary_edit_result'

export const handOverRecap = (recap: RecapToEdit) => put(payloadKey, recap)
export const takeRecap = () => take<RecapToEdit>(payloadKey)

export const leaveEditedRecap = (recap: RecapToEdit) => put(resultKey, recap)
export const takeEditedRecap = () => take<RecapToEdit>(resultKey)

function put(key: string, record: object) {
  try {
    storage.set(key, record)
  } catch (error) {
    console.warn('The recap could not be handed over:', error)
  }
}

function take<Left>(key: string): Partial<Left> | undefined {
  const left = storage.get(key) as Partial<Left> | undefined
  if (left) storage.remove(key)
  return left
}

import { messages } from '../../chat/message'
import type { Store } from '../../store/store'

/** Messages that are to be remembered once counted for nothing. All others, which are many, stay unread. */
export function countPinned(store: Store) {
  for (const message of store.list(messages, { where: { isPinned: 1 } }))
    store.put(messages, message)
}

import { messages, type Message } from '../../chat/message'
import type { Store } from '../../store/store'

/** Recaps once held it as a part of themselves, and a deep one ended its chat: nothing was found there. */
export function keepStandingAsText(store: Store) {
  for (const { standing, ...recap } of store.each<Message & { standing?: object }>(messages))
    if (standing) store.put(messages, { ...recap, standingText: JSON.stringify(standing) })
}

/*
 * Puts a message of the user at the end of the timeline as a transient row and gives its id back
 * as text, for the turn to refer to.
 */
import type { SessionState } from '../state/SessionState'
import { nextBubbleId } from '../timeline/bubbleId'
import type { ChatMessage } from '../timeline/message'

export function addUserRow({ host }: SessionState, content: string): string {
  const row: ChatMessage = {
    id: nextBubbleId(),
    type: 1,
    content,
    pic: host.userAvatar || '/static/logo.svg',
    transportTransient: true,
  }
  host.talkList.push(row)
  return String(row.id)
}

import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import { messagesRead } from '../writer/prompt'
import { storyOf } from '../writer/reading'
import type { Pen, Task, Writer } from '../writer/writer'
import { addMessage, type Message } from '../message'
import type { ReplyStream } from './stream'
import type { Surroundings } from './surroundings'

interface Conversing {
  conversationId: string
  accountId: string
  roleId: string
}

/** Whether the writer forgets what no recap holds, and its user wants one. */
export function isRecapDue(store: Store, { conversationId, accountId, roleId }: Conversing) {
  const settings = store.get(userDefines, `${accountId} ${roleId}`)
  if (!settings?.autoCompactEnabled) return false
  return storyOf(store, conversationId).since.length > messagesRead(settings)
}

/** Has the story so far summed up, then the reply written. */
export function afterRecap(write: Writer, stream: ReplyStream, surroundings: Surroundings): Writer {
  const { store } = surroundings
  return (task, pen) => {
    const { recap, since } = storyOf(store, stream.conversationId)
    let stopReply: (() => void) | undefined
    const reply = (known: Message[]) => {
      const read = task.messages.filter(({ isSummary }) => !isSummary)
      stopReply = write({ ...task, messages: [...known, ...read] }, pen)
    }
    const skip = (reason: string) => {
      stream.emit('compactSkipped', { reason })
      reply(recap)
    }
    stream.emit('compacting', { reason: 'memory_full' })
    const stopRecap = sumUp(
      write,
      { ...task, messages: [...since.slice(1), ...recap].reverse() },
      {
        done(text) {
          let summary: Message
          try {
            summary = addRecap(surroundings, stream.conversationId, text)
          } catch (error) {
            console.error('A recap could not be stored', error)
            return skip('server_error')
          }
          stream.emit('compactDone', { summaryId: summary.chatId, summary })
          reply([summary])
        },
        failed: skip,
      },
    )
    return () => (stopReply ?? stopRecap)()
  }
}

interface RecapEnd {
  done(text: string): void
  failed(reason: string): void
}

function sumUp(write: Writer, task: Task, { done, failed }: RecapEnd) {
  let text = ''
  const pen: Pen = {
    write: (piece) => void (text += piece),
    takeForThoughts: () => void (text = ''),
    // Half a recap would take the place of all that was remembered.
    finish: (reason = 'stop') =>
      text.trim() && reason === 'stop' ? done(text) : failed('empty_response'),
    fail: failed,
    retry() {},
    prepare() {},
    think() {},
    endText() {},
    attach() {},
  }
  return write({ ...task, isRecap: true }, pen)
}

const addRecap = ({ store, clock, newId }: Surroundings, conversationId: string, text: string) =>
  addMessage(store, {
    chatId: newId(),
    conversationId,
    chatRole: 'AI',
    chatMessage: text,
    isSummary: true,
    createTime: new Date(clock.now()).toISOString(),
  })

import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { startConversation } from '../conversation'
import type { ChatRoom } from '../room'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/presetCommands': PresetCommand[]
    'POST /ai/character/conversation/questionGuide': { data: string[] }
  }
}

export interface PresetCommand {
  id: string
  /** A short text such as an emoji. */
  icon: string
  name: string
  /** What is sent. */
  content: string
}

export async function fetchPresetCommands(): Promise<PresetCommand[]> {
  const commands = await load(requestUrl.getPresetCommands)
  return Array.isArray(commands) ? commands : []
}

/** What the user is typing stays in the composer. */
export async function onPresetCommandClick(room: ChatRoom, { id, content }: PresetCommand) {
  await startConversation(room)
  room.session.send({ kind: 'send', message: content, presetCmd: id })
}

import { randomUUID } from 'node:crypto'
import { onTestFinished } from 'vitest'
import { userDefines, type UserDefine } from '../../chat/settings/userDefine'
import { modelWriter } from '../../chat/writer/modelWriter'
import { configuredModel } from '../../model/languageModel'
import { TestClock, TestService } from '../TestService'
import type { AskedModel } from './answers'
import { openStandIn, type Ollama } from './standIn'

/** A conversation with a model that holds so many tokens, or doesn’t tell how many. */
export async function openTalk(
  context: number | undefined,
  settings: Partial<UserDefine>,
  ollama?: Ollama,
) {
  const model = await openStandIn({ context, tellsContext: context !== undefined, ollama })
  const writer = modelWriter(configuredModel()!)
  const service = new TestService({ clock: new TestClock(), writer })
  // Old talks wait for a silence that would come in the next test.
  onTestFinished(() => service.chat.close())
  const { account, store } = service
  const conversationId = service.converse()
  const own = { accountId: account.accountId, roleId: 'mei-lantern' }
  const choose = (settings: Partial<UserDefine>) => store.put(userDefines, { ...own, ...settings })
  choose(settings)
  const say = (message: string, frame = {}) =>
    new Promise<void>((done) => {
      const socket = service.open({}, { send() {}, end: done, cut() {} })
      const turn = { conversationId, clientTurnId: randomUUID(), message, ...frame }
      socket.receive(JSON.stringify(turn))
    })
  return { model, service, store, conversationId, choose, say }
}

export const textOf = ({ messages }: AskedModel) =>
  messages.map(({ content }) => content).join('\n')

/** How much of a prompt begins like the one before. */
export function partAlike(before: string, now: string): number {
  let same = 0
  while (same < now.length && before[same] === now[same]) same++
  return same / now.length
}

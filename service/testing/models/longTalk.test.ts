import { expect, test } from 'vitest'
import { memoryAtoms } from '../../chat/memory'
import { userDefines, type UserDefine } from '../../chat/settings/userDefine'
import { turns } from '../../chat/turns/turn'
import { modelWriter } from '../../chat/writer/modelWriter'
import { configuredModel } from '../../model/languageModel'
import { TestClock, TestService } from '../TestService'
import type { AskedModel } from './answers'
import { openStandIn } from './standIn'

async function setUp(settings: Partial<UserDefine>) {
  const model = await openStandIn({ context: 4096 })
  const writer = modelWriter(configuredModel()!)
  const service = new TestService({ clock: new TestClock(), writer })
  const conversationId = service.converse()
  const { accountId } = service.account
  service.store.put(userDefines, { accountId, roleId: 'mei-lantern', ...settings })
  const say = (message: string) =>
    new Promise<void>((done) => {
      const socket = service.open({}, { send() {}, end: done, cut() {} })
      socket.receive(JSON.stringify({ conversationId, clientTurnId: message, message }))
    })
  return { model, store: service.store, conversationId, say }
}

const textOf = ({ messages }: AskedModel) => messages.map(({ content }) => content).join('\n')

/** How much of a prompt begins like the one before. */
function partAlike(before: string, now: string): number {
  let same = 0
  while (same < now.length && before[same] === now[same]) same++
  return same / now.length
}

test('a small model keeps up a long talk, and reads little of it again', async () => {
  const { model, store, conversationId, say } = await setUp({ autoCompactEnabled: true })
  const prompts: string[] = []
  for (let turn = 1; turn <= 300; turn++) {
    const fact = turn === 2 ? 'FACT-key lies under the pier.' : ''
    await say(`Turn ${turn}. ${fact} ${'The wind turns once more. '.repeat(turn % 19)}`)
    prompts.push(textOf(model.asked.at(-1)!))
  }
  const ended = store.list(turns, { owner: conversationId })
  expect(ended.filter(({ operation }) => operation.state === 'completed')).toHaveLength(300)
  expect(model.refused).toBe(0)
  expect(prompts.at(-1)).toContain('FACT-key')
  const alike = prompts.filter((prompt, at) => partAlike(prompts[at - 1] ?? '', prompt) >= 0.8)
  expect(alike.length).toBeGreaterThanOrEqual(240)
})

test('notes go on for as long as the talk does, each at the end of its prompt', async () => {
  const { model, store, conversationId, say } = await setUp({ permanentMemory: true })
  const notes = () => store.list(memoryAtoms, { owner: conversationId }).length
  for (let turn = 1; turn <= 27; turn++) {
    await say(`Turn ${turn}.`)
    await expect.poll(notes, { interval: 1 }).toBe(Math.floor(turn / 3))
  }
  // What the model has just read needs no time.
  const [reply, note] = model.asked.slice(-2).map(({ messages }) => messages)
  expect(note!.slice(0, reply!.length - 1)).toEqual(reply!.slice(0, -1))
})

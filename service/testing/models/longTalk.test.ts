import { expect, test } from 'vitest'
import { memoryAtoms } from '../../chat/memory'
import { turns } from '../../chat/turns/turn'
import { openTalk, partAlike, textOf } from './longTalk'

test('a small model keeps up a long talk, and reads little of it again', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, {
    autoCompactEnabled: true,
  })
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
  // The first prompt is compared with an empty one and scores 0, so it never counts. At least 240
  // of 300 means that four prompts in five repeat the one before for 80 percent of their length.
  const alike = prompts.filter((prompt, at) => partAlike(prompts[at - 1] ?? '', prompt) >= 0.8)
  expect(alike.length).toBeGreaterThanOrEqual(240)
})

test('notes go on for as long as the talk does, each at the end of its prompt', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, {
    permanentMemory: true,
  })
  const notes = () => store.list(memoryAtoms, { owner: conversationId }).length
  for (let turn = 1; turn <= 27; turn++) {
    await say(`Turn ${turn}.`)
    // Waiting here keeps a note from running into the next message; turn 2 must leave none, turn 3
    // one and turn 27 nine.
    await expect.poll(notes, { interval: 1 }).toBe(Math.floor(turn / 3))
  }
  // What the model has just read needs no time.
  const [reply, note] = model.asked.slice(-2).map(({ messages }) => messages)
  expect(note!.slice(0, reply!.length - 1)).toEqual(reply!.slice(0, -1))
})

test('Ollama cuts no question: neither the first one, nor one after it was loaded with less', async () => {
  const ollama = { holds: 4096, isLoaded: false, cuts: 0 }
  const { model, say } = await openTalk(undefined, {}, ollama)
  const wind = 'The wind turns once more. '
  await say(wind.repeat(700))
  for (const holds of [4096, 2048, 8192]) {
    // The talk was opened with this same object, so it is changed in place instead of replaced.
    Object.assign(ollama, { holds, isLoaded: false })
    for (let turn = 1; turn <= 9; turn++) await say(`${holds}, ${turn}. ${wind.repeat(99)}`)
    // Nor is anything left out that there is room for.
    const longest = Math.max(...model.asked.slice(-9).map(({ tokens }) => tokens))
    expect(longest).toBeGreaterThan(holds / 2)
  }
  expect(ollama.cuts).toBe(0)
})

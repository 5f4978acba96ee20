import { expect, test } from 'vitest'
import { openStandIn } from './standIn'
import { openUser } from './user'

test('a novel names its form last, behind turns that offer choices', async () => {
  const model = await openStandIn()
  const { client } = await openUser()
  const projectId = 'summer-platform'
  const { data } = await client.post('/galgame/ai/session/start', { projectId })
  const { sessionId } = data.data.session
  // `entries()` counts from 0, which serves as the last turn seen: the opening request sends 0 and
  // no choice, the next one 1 and “Sit down”.
  for (const [lastSeenTurn, userChoice] of ['', 'Sit down'].entries()) {
    const wish = { userChoice, userMessage: '', lastSeenTurn, prefetch: false }
    await client.post('/galgame/ai/generate', { sessionId, ...wish })
  }
  const { messages } = model.asked.at(-1)!
  // A dot stops at a line break, so the form has to be one bracketed line that closes the message.
  expect(messages.at(-1)!.content).toMatch(/Sit down\n\n\(.*records.*choices.*\)$/)
  expect(messages.filter(({ role }) => role === 'assistant').map(({ content }) => content)).toEqual(
    [
      expect.stringMatching(/{"choices":\["Step under the umbrella".*\]}$/),
      expect.stringMatching(/{"choices":\["Sit down","Leave"\]}$/),
    ],
  )
})

test('a novel may end from the seventh turn on, by what it reads first and last', async () => {
  const model = await openStandIn()
  const { client } = await openUser()
  const { data } = await client.post('/galgame/ai/session/start', { projectId: 'summer-platform' })
  const { sessionId } = data.data.session
  const wish = { userChoice: 'Wait', userMessage: '', prefetch: false }
  // Seven requests with 0 to 6 as the last turn seen ask for turns 1 to 7.
  for (let lastSeenTurn = 0; lastSeenTurn < 7; lastSeenTurn++)
    await client.post('/galgame/ai/generate', { sessionId, ...wish, lastSeenTurn })
  const mayEnd = model.asked.map(({ messages }) =>
    [messages[0]!, messages.at(-1)!].map(({ content }) => /"ending"/.test(content)),
  )
  // Each pair is the first and the last message of a question. They have to agree, and the length
  // of the list also holds the model to one question a turn.
  expect(mayEnd).toEqual([...Array(6).fill([false, false]), [true, true]])
})

test('a story’s goal has to be reached, and once it is, only follows from', async () => {
  const model = await openStandIn()
  const { client } = await openUser()
  const premiseId = 'salt-crown'
  const { data } = await client.post('/story/conversation/start', { premiseId, forceNew: true })
  const { conversationId } = data
  const reaches = { text: 'It holds.\n===\n{"suggestions": ["Bow"], "goalReached": true}' }
  // The empty mood leaves the first answer as usual. The second one reaches the goal, so the third
  // question is the first that can know of it.
  model.next({}, reaches)
  for (const userInput of ['', 'I crown Isaura.', 'I bow.'])
    await client.post('/story/generate', { conversationId, premiseId, userInput, model: '' })
  const told = model.asked.map(({ messages }) => messages[0]!.content)
  const isReached = told.map((system) => system.includes('has reached this goal'))
  expect(isReached).toEqual([false, false, true])
  expect(told.map((system) => system.includes('is an attempt'))).toEqual([true, true, false])
})

test('a story names its form last, and how things stand in no line that could be speech', async () => {
  const model = await openStandIn()
  const { client } = await openUser()
  const premiseId = 'tide-museum'
  const { data } = await client.post('/story/conversation/start', { premiseId, forceNew: true })
  const { conversationId } = data
  await client.post('/story/generate', {
    conversationId,
    premiseId,
    userInput: 'I wait.',
    model: '',
  })
  const { content } = model.asked.at(-1)!.messages.at(-1)!
  expect(content).toMatch(/I wait\.\n\n\(.*suggestions.*\)$/)
  expect(content).toContain('(Vesna has Trust 0 of 100, “Wary”; ')
  expect(content).not.toMatch(/Vesna:/)
})

test('a story and a novel are read from their first turn on, for as long as the model holds them', async () => {
  const model = await openStandIn({ context: 32_768 })
  const { client } = await openUser()
  const premiseId = 'tide-museum'
  const story = await client.post('/story/conversation/start', { premiseId, forceNew: true })
  const novel = await client.post('/galgame/ai/session/start', { projectId: 'summer-platform' })
  const { conversationId } = story.data
  const { sessionId } = novel.data.data.session
  const play = async (turn: number) => {
    const said = `FACT-${turn} is so.`
    const asked = { conversationId, premiseId, userInput: said, model: '' }
    await client.post('/story/generate', asked)
    const wish = { userChoice: '', userMessage: said, lastSeenTurn: turn - 1, prefetch: false }
    await client.post('/galgame/ai/generate', { sessionId, ...wish })
  }
  for (let turn = 1; turn <= 40; turn++) await play(turn)
  // Each round asks for the story and then the novel, so these are story 39, novel 39, story 40
  // and novel 40. The gap skips novel 39.
  const [before, , ofStory, ofNovel] = model.asked.slice(-4)
  for (const { messages } of [ofStory!, ofNovel!])
    expect(messages.filter(({ content }) => /FACT-\d+ is so/.test(content))).toHaveLength(40)
  // Two questions in a row show how a form is dropped. In turn 39 the answer at index 38 is the
  // last and keeps its form; in turn 40 index 39 is the last, and 38, being even, has lost it.
  for (const { messages } of [before!, ofStory!]) {
    const told = messages.filter(({ role }) => role === 'assistant')
    const showForm = told.map(({ content }) =>
      /[^\n]\n===\n\{"suggestions":\[\{.*"goalReached":false\}$/.test(content),
    )
    // The author’s opening stands before the first turn.
    const expected = told.map((line, turn) => !turn || turn % 2 === 1 || line === told.at(-1))
    expect(showForm).toEqual(expected)
  }
})

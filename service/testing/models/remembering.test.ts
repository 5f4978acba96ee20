/*
 * Follows long talks that no longer fit into the model's context, and checks that recaps carry on
 * what was said without bringing back what was deleted. Messages carry marks such as FACT-12 that
 * can be found again in a question, whether they stand there word for word or within a recap. The
 * tests then delete, rewrite, continue or go back, and compare the marks of the next question with
 * the messages still stored. Recaps are written beside the talk, so some tests leave time between
 * turns or look a question up by its last message. Lists of stored messages begin with the newest.
 */
import { randomUUID } from 'node:crypto'
import { setTimeout } from 'node:timers/promises'
import { expect, test } from 'vitest'
import { randomOf } from '../../content/random'
import { addMessage, messages } from '../../chat/message'
import type { AskedModel } from './answers'
import { putRole, roles } from '../../roles/role'
import { openTalk, partAlike, textOf } from './longTalk'

const wind = 'The wind turns once more. '

test.each([[4096], [8192], [undefined]])(
  'holding %s tokens, a model is told exactly what stands there, whatever its reader does',
  async (context) => {
    const { model, service, store, conversationId, say } = await openTalk(context, {})
    // The context serves as the seed, so that each of the three rows has its own course of turns
    // and doings.
    const random = randomOf(`${context}`)
    const stored = () => store.list(messages, { owner: conversationId })
    const call = (path: string, sent: object) =>
      service.call('POST', `/ai/character/${path}`, { conversationId, ...sent })
    const said = () => stored().filter(({ chatRole }) => chatRole === 'USER')
    // Recaps are stored as messages of the AI, too, and have to be left out where a real reply is
    // meant.
    const replies = () => stored().filter((one) => one.chatRole === 'AI' && !one.isSummary)
    const doings = [
      () => say('', { rewrite: true, chatId: said()[0]!.chatId, clientTurnId: randomUUID() }),
      () => say('', { contine: true, chatId: replies()[0]!.chatId, clientTurnId: randomUUID() }),
      () => call('role/loadConversation', { chatId: replies()[Math.floor(random() * 9)]!.chatId }),
      () => call('conversation/deleteChat', { chatId: said()[Math.floor(random() * 20)]!.chatId }),
      () => {
        const recap = stored().find(({ isSummary }) => isSummary)
        const content = `${recap?.chatMessage} The end.`
        if (recap) call('conversation/updateSummary', { chatId: recap.chatId, content })
      },
    ]
    for (let turn = 1; turn <= 120; turn++) {
      // The first 40 turns are left in peace, so that there are enough messages for the doings,
      // which reach back by up to twenty.
      const isBusy = turn > 40 && random() < 0.4
      if (isBusy) await doings[Math.floor(random() * doings.length)]!()
      // Some readers are quicker than a recap.
      if (random() < 0.8) await setTimeout(10)
      await say(`FACT-${turn} is so. ${wind.repeat(random() * 19)}`)
      // Looked up by its beginning, since a question for a recap may have come in after it. The
      // space after the number keeps FACT-1 from matching FACT-12.
      const { messages: asked } = model.asked.find((one) =>
        one.messages.at(-1)!.content.startsWith(`FACT-${turn} `),
      )!
      const told = asked.map(({ content }) => content).join('\n')
      const facts = said().map(({ chatMessage }) => /FACT-\d+/.exec(chatMessage)![0])
      // Equal sets prove both directions: no mark of a deleted message is still told, and none of
      // a stored one is missing. A mark that stands in a recap and in a message counts once.
      expect(new Set(told.match(/FACT-\d+/g))).toEqual(new Set(facts))
    }
    expect(model.refused).toBe(0)
    // Without a single recap, the comparison above would have shown nothing about them.
    expect(stored().filter(({ isSummary }) => isSummary).length).toBeGreaterThan(0)
  },
)

async function openSmallTalk() {
  const talk = await openTalk(4096, {})
  const { store, conversationId } = talk
  const storedOf = (chatRole: string) =>
    store.list(messages, { owner: conversationId, where: { chatRole } })
  return { ...talk, storedOf }
}

/** Until the first recap is written ahead, for which a slow machine gets more and more time. */
async function talkOn() {
  const talk = await openSmallTalk()
  const isAhead = ({ messages }: AskedModel) => messages.at(-1)!.content.startsWith('(Go on')
  // The loop has no last turn. It ends with the first question whose last message starts with '(Go
  // on', and the pause after each turn is one millisecond longer than the one before.
  for (let turn = 1; !talk.model.asked.some(isAhead); turn++) {
    await talk.say(`FACT-${turn} is so. ${wind.repeat(9)}`)
    await setTimeout(turn)
  }
  return talk
}

test('what was deleted long ago is forgotten, and all the rest is known to the next reply', async () => {
  const { model, service, storedOf, say } = await openSmallTalk()
  for (let turn = 1; turn <= 75; turn++) await say(`FACT-${turn} is so. ${wind.repeat(9)}`)
  const told = () => new Set(textOf(model.asked.at(-1)!).match(/FACT-\d+/g))
  const known = told()
  // Makes sure that the mark was still known before its message is deleted; otherwise its absence
  // afterwards would prove nothing.
  expect(known).toContain('FACT-40')
  const { chatId } = storedOf('USER').find((one) => one.chatMessage.startsWith('FACT-40 '))!
  await service.call('POST', '/ai/character/conversation/deleteChat', { chatId })
  await say('FACT-76 is so.')
  known.delete('FACT-40')
  // All that the question before the deletion told must be there again, less FACT-40 and with
  // FACT-76. The sets are compared whole, so a lost neighbour of the deleted message would show as
  // well.
  expect(told()).toEqual(known.add('FACT-76'))
})

test('whoever deletes an old message is still known by name to the next reply, also to no new message', async () => {
  const { model, service, storedOf, say } = await openSmallTalk()
  // The name is said once, right at the start, and 60 long messages follow. By then only a recap
  // can carry it. As it has no number, it stays clear of the marks that are deleted.
  await say('I am called FACT-Ann.')
  for (let turn = 1; turn <= 60; turn++) await say(`FACT-${turn} is so. ${wind.repeat(25)}`)
  const forget = (fact: string) => {
    const { chatId } = storedOf('USER').find((one) => one.chatMessage.startsWith(`${fact} `))!
    return service.call('POST', '/ai/character/conversation/deleteChat', { chatId })
  }
  await forget('FACT-4')
  await say('Who am I?')
  expect(textOf(model.asked.at(-1)!)).toContain('FACT-Ann')
  const { chatId } = storedOf('USER')[0]!
  const retry = { rewrite: true, operationKind: 'retry_generation', chatId }
  // Rewriting, retrying and continuing bring no new message of the reader. Before each one another
  // old message is deleted, FACT-1 to FACT-3 in turn, so that none of them profits from what the
  // one before has caught up on.
  for (const [turn, frame] of [{ rewrite: true, chatId }, retry, { contine: true }].entries()) {
    await forget(`FACT-${turn + 1}`)
    await say('', { ...frame, clientTurnId: `again ${turn}` })
    expect(textOf(model.asked.at(-1)!)).toContain('FACT-Ann')
  }
})

/** Each third message has a promise in its middle, and an old one has just been deleted. */
async function talkWithPromises(turns: number) {
  const talk = await openSmallTalk()
  const { service, storedOf, say } = talk
  const promises = new Set<string>()
  for (let turn = 1; turn <= turns; turn++) {
    const promise = `FACT-${turn}`
    if (turn % 3 === 0) promises.add(promise)
    const said = promises.has(promise) ? `I promise ${promise}. ` : ''
    // Only the promises bear a mark, every third turn from 3 on, so the marks in a question are
    // exactly the promises it knows. The long text on both sides keeps them away from the
    // beginning and the end of a message.
    await say(`Turn ${turn}. ${wind.repeat(16)}${said}${wind.repeat(16)}`)
    await setTimeout(20)
  }
  // Turn 4 holds no promise, so its deletion must cost none. The full stop keeps Turn 40 from
  // being meant.
  const { chatId } = storedOf('USER').find((one) => one.chatMessage.startsWith('Turn 4.'))!
  await service.call('POST', '/ai/character/conversation/deleteChat', { chatId })
  return { ...talk, promises }
}
const factsIn = (asked: AskedModel) => new Set(textOf(asked).match(/FACT-\d+/g))

test.each([
  ['to whoever writes on at once', 25, 1],
  ['once it has been silent', 35, 1000],
])('after a deletion no promise is forgotten, %s', async (_, turns, interval) => {
  const { model, say, promises } = await talkWithPromises(turns)
  let replies = 0
  // Each poll writes another message, numbered so that its own question can be found among those
  // for recaps. The interval thus sets how quickly the reader writes on.
  const known = async () => {
    await say(`And now? ${++replies}`)
    const isIt = (one: AskedModel) => one.messages.at(-1)!.content.startsWith(`And now? ${replies}`)
    return factsIn(model.asked.find(isIt)!)
  }
  await expect.poll(known, { interval }).toEqual(promises)
  // The promises may be incomplete at first, but by the third message at the latest all of them
  // have to be back.
  expect(replies).toBeLessThanOrEqual(3)
})

test('after a deletion all is told, and read ahead, before somebody writes a second time', async () => {
  const { model, say, promises } = await talkWithPromises(35)
  await say('And now?')
  // Nothing more is written while this polls. The newest question therefore changes only through
  // what the service asks by itself after the reply.
  await expect.poll(() => factsIn(model.asked.at(-1)!)).toEqual(promises)
})

test('a greeting whose state is nested beyond what is stored ends no talk', async () => {
  const { store, storedOf, service, say } = await openSmallTalk()
  // Brackets nested 1,100 deep, which are valid JSON but too deep for a state to be stored.
  const nested = '['.repeat(1100) + ']'.repeat(1100)
  const state = `<state>{"status":[{"label":"Oil","current":7}],"more":${nested}}</state>`
  putRole(store, { ...store.get(roles, 'mei-lantern')!, replyForm: 'card' })
  const [greeting] = storedOf('AI')
  store.put(messages, { ...greeting!, chatMessage: `<n>Rain.</n>${state}` })
  for (let turn = 1; turn <= 60; turn++) await say(`Turn ${turn}. ${wind.repeat(9)}`)
  // Shows that the 60 turns did lead to a recap, and so past the greeting with its nested state.
  expect(storedOf('AI').some(({ isSummary }) => isSummary)).toBe(true)
  const { chatId } = storedOf('USER')[0]!
  const { status } = service.call('POST', '/ai/character/conversation/deleteChat', { chatId })
  expect(status).toBe(200)
})

test('going back by a turn keeps the recap, in its reader’s words', async () => {
  const { model, service, conversationId, storedOf, say } = await talkOn()
  const call = (path: string, sent: object) =>
    service.call('POST', `/ai/character/${path}`, { conversationId, ...sent })
  const recap = storedOf('AI').find(({ isSummary }) => isSummary)
  const content = 'They met by the sea.'
  await call('conversation/updateSummary', { chatId: recap!.chatId, content })
  const [last] = storedOf('USER')
  await say('And now?')
  // The message at index 1 is the one before 'And now?', so going back to it takes away just that
  // last turn.
  await call('role/loadConversation', { chatId: storedOf('USER')[1]!.chatId })
  expect(storedOf('USER')[0]).toEqual(last)
  const before = model.asked.length
  await say('And then?')
  expect(textOf(model.asked.at(-1)!)).toContain(`What has happened so far:\n${content}`)
  // One question more, for the reply itself. The reader's wording of the recap is taken as it
  // stands, and no new recap is asked for.
  expect(model.asked).toHaveLength(before + 1)
})

test('a message below two recaps, where all between them was deleted, is answered', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, {})
  const own = { conversationId, createTime: '', chatMessage: 'On.' }
  for (const place of [1, 2, 3, 4])
    addMessage(store, { ...own, chatId: `m${place}`, chatRole: place % 2 ? 'AI' : 'USER' })
  // Two recaps are put directly into the store, on top of four short messages, the first telling
  // until place 1 and the second until place 2.
  for (const tellsUntil of [1, 2])
    addMessage(store, {
      ...own,
      chatId: `recap ${tellsUntil}`,
      chatRole: 'AI',
      isSummary: true,
      tellsUntil,
    })
  await say('And now?')
  expect(model.asked.at(-1)!.messages.at(-1)!.content).toContain('And now?')
})

test('whoever goes far back in a talk goes on from what was said, not from its recap', async () => {
  const { model, service, conversationId, storedOf, say } = await talkOn()
  // However long the talk has become: all before this reply fits into the question.
  const { chatId } = storedOf('AI').at(-20)!
  await service.call('POST', '/ai/character/role/loadConversation', { conversationId, chatId })
  await say('And now?')
  const [question] = model.asked.slice(-1)
  expect(question!.messages.at(-1)!.content).toContain('And now?')
  // The first message has to stand there word for word, as a message of its own. A recap that
  // merely mentions FACT-1 would not begin with it.
  expect(question!.messages.some(({ content }) => content.startsWith('FACT-1 '))).toBe(true)
})

test('a reply that is written anew begins like the next one, which its model has read ahead', async () => {
  const { model, storedOf, say } = await talkOn()
  await say('', { rewrite: true, chatId: storedOf('USER')[0]!.chatId, clientTurnId: 'anew' })
  // Taken before the next message is sent, as at(-1) then means another question. The two cannot
  // be equal, for the later one has a message more; a long common beginning is what is asked for.
  const anew = textOf(model.asked.at(-1)!)
  await say('And now?')
  expect(partAlike(anew, textOf(model.asked.at(-1)!))).toBeGreaterThan(0.8)
})

test.each([
  [
    'card',
    '<n>Rain.</n><state>{"status":[{"label":"Oil","current":7}]}</state>',
    /<state>.*"Oil".*/g,
  ],
  [
    'html',
    '<section><hc-meter label="Oil" value="7"></hc-meter></section>',
    /<hc-meter label="Oil".*/g,
  ],
] as const)(
  'figures that one %s has told hold on through all recaps',
  async (form, text, figures) => {
    const { model, store, say } = await openTalk(4096, {})
    putRole(store, { ...store.get(roles, 'mei-lantern')!, replyForm: form })
    // Just the first reply tells the figure. The 60 turns after it get ordinary answers, so it can
    // last only if it is handed on.
    model.next({ text })
    for (let turn = 1; turn <= 60; turn++) await say(`Turn ${turn}. ${wind.repeat(9)}`)
    // At least three recaps have to lie between the figure and the last question.
    expect(model.asked.filter((one) => /Sum up all/.test(textOf(one))).length).toBeGreaterThan(2)
    // The first message is left out, so that only the talk and its recaps are searched for
    // figures.
    const told = model.asked.at(-1)!.messages.slice(1)
    // Exactly one match may remain: the figure is neither lost on its way through the recaps nor
    // told twice. A message without a match gives null, which is turned into an empty list.
    expect(told.flatMap(({ content }) => content.match(figures) ?? [])).toEqual([
      expect.stringContaining('7'),
    ])
  },
)

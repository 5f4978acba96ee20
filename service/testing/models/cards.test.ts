/*
 * Checks what an order leaves in the store and how the card then greets its author and others.
 * Each test opens an author, has the model answer with a fixed card, and reads the outcome through
 * the routes or from the store. Several tests write over the stored role with putRole after make,
 * to reach states that the model's answer alone doesn't give.
 */
import { expect, test } from 'vitest'
import { addMessage } from '../../chat/message'
import { putRole } from '../../roles/role'
import { rolePictures } from '../../studio/drawing/drawingTask'
import { openPictureServer } from '../pictureServer'
import { character } from './answers'
import { folder, game, openAuthor } from './author'
import { held } from './standIn'

test('a made card greets as a card with its figures, and the next question names them', async () => {
  const { client, make, play } = await openAuthor()
  const role = await make(game)
  const { greeting, question } = await play(role)
  // The figure “🏮 Lanterns: 3/3” is taken apart into an icon, a label, current 3 and max 3.
  // “Coins: 5” has neither icon nor slash, so its entry holds a label and current 5 alone.
  const figures =
    '"status":[{"icon":"🏮","label":"Lanterns","current":3,"max":3},{"label":"Coins","current":5}]'
  expect(greeting).toBe(`<scene>
<n>Fog.</n>
<speaker>The Ferryman</speaker><d>You are late.</d>
</scene>
<choices>
<choice>Step in</choice>
<choice>Ask "why"</choice>
</choices>
<state>{"scene":{"round":1},${figures}}</state>`)
  // In the question a secret follows the status, where the greeting's state ends right behind it:
  // the model is told of something that the player isn't shown.
  expect(question).toContain(`${figures},"secret"`)
  expect(question).not.toContain('"Life"')

  const { characterRoleId } = role
  const theme = async () => (await client.get(`/ai/role/theme?roleId=${characterRoleId}`)).data.css
  expect(await theme()).toContain('Palatino')
  const shown = (await client.get(`/ai/character/role/detail?roleId=${characterRoleId}`)).data
  expect(shown.welcome).toBe('Fog. You are late.')
  // Theme and markup both hang on the contract. Once it is emptied, the css is empty too, and the
  // greeting starts with its stars again, as the model wrote it.
  await client.post('/ai/character/role/create', { characterRoleId, roleOutputContract: '' })
  expect([await theme(), (await play(role)).greeting]).toEqual([
    '',
    expect.stringMatching(/^\*Fog/),
  ])
})

test('HTML is made of what HTML was asked for, and guests read the greeting itself', async () => {
  const { client, make, play } = await openAuthor()
  // The same game as above: skipV3 alone decides that it becomes HTML.
  const role = await make(game, { skipV3: true })
  const { greeting, question } = await play(role)
  const meter = '<hc-meter label="🏮 Lanterns" value="3" max="3"></hc-meter>'
  expect(greeting).toMatch(/^<section>\n<p><i>Fog\.<\/i> You are late\.<\/p>/)
  for (const text of [greeting, question]) expect(text).toContain(meter)
  expect(greeting).toContain('send="Ask &quot;why&quot;"')
  expect(role.htmlTheme!.style).toContain('Palatino')
  client.use()
  putRole(client.store, { ...role, roleVisibility: 'unlisted' })
  // Unlike play, this start sends an invite code, and it is answered with the stored greeting
  // instead of the page built around it.
  const invited = { roleId: role.characterRoleId, inviteCode: '' }
  expect((await client.post(`${folder}/start`, invited)).data.defaultRelay).toBe(role.roleWelcome)
})

// Each row holds a stored greeting, the same without its secret, and the bare words of it. Ann is
// the secret: a key in the state of the first row, a comment in the second. Choices and buttons
// aren't part of the words.
test.each([
  [
    '<scene><n>*Fog.*</n><speaker>Odo</speaker><d>Come in.</d></scene><choices><choice>Step in</choice></choices>\n<state>{"status":[],"secret":"Ann"}</state>',
    '<scene><n>*Fog.*</n><speaker>Odo</speaker><d>Come in.</d></scene><choices><choice>Step in</choice></choices>\n<state>{"status":[]}</state>',
    'Fog.\nOdo: Come in.',
  ],
  [
    '<section><p>Fog.</p><hc-btn send="In">Step in</hc-btn></section><!-- Ann -->',
    '<section><p>Fog.</p><hc-btn send="In">Step in</hc-btn></section>',
    'Fog.',
  ],
])('a greeting in markup stays as it was written, without its secret: %s', async (...texts) => {
  const [roleWelcome, greeting, words] = texts
  const { client, make, play, store } = await openAuthor()
  const role = putRole(store, { ...(await make(game)), roleWelcome })
  // The player gets the greeting without Ann, but the model must still be asked with her in it, or
  // the secret would be lost to the story.
  expect(await play(role)).toEqual({ greeting, question: expect.stringMatching(/Ann/) })
  const { characterRoleId: roleId } = role
  const shown = await client.get(`/ai/character/role/detail?roleId=${roleId}`)
  const invited = await client.post(`${folder}/start`, { roleId, inviteCode: '' })
  expect([shown.data.welcome, invited.data.defaultRelay]).toEqual([words, words])
  // Others may read roleWelcome itself in the details, so for them that field holds the words too,
  // and not the markup with Ann in it.
  putRole(store, { ...role, roleWelcome, roleVisibility: 'unlisted' })
  client.use()
  const others = await client.get(`/ai/character/role/detail?roleId=${roleId}`)
  expect(others.data.roleWelcome).toBe(words)
})

test('a greeting in HTML keeps its looks where its character talks in plain text', async () => {
  const { client, make, store } = await openAuthor()
  const roleWelcome = '<p align="center"><b>Fog.</b></p>\n\n*She waits.*'
  // Made of character and not of game, so the card has no markup form. The same two reads that
  // gave bare words above must here leave the tags alone.
  const { characterRoleId: roleId } = putRole(store, { ...(await make(character)), roleWelcome })
  const shown = await client.get(`/ai/character/role/detail?roleId=${roleId}`)
  const invited = await client.post(`${folder}/start`, { roleId, inviteCode: '' })
  expect([shown.data.welcome, invited.data.defaultRelay]).toEqual([roleWelcome, roleWelcome])
})

test('a small model that writes the texts alone makes a character to talk with', async () => {
  const { make, play } = await openAuthor()
  const role = await make(character)
  // The answer has no choices, figures or colours, so no contract is made and the greeting is
  // handed out without a scene around it.
  expect(role).toMatchObject({ ...character, roleOutputContract: '' })
  expect((await play(role)).greeting).toBe(character.roleWelcome)
})

test('a talk in which dice say “[fail]” becomes a card', async () => {
  const { say, conversationId, make } = await openAuthor()
  // The mark is part of what the user said, and not a sign that the order failed. If it were taken
  // for one, order would wait in vain for the state “done”.
  await say(conversationId, { message: 'I roll a 3 [fail]' })
  expect(await make(character)).toMatchObject(character)
})

test('another card replaces form and look, the face unless that is to stay, and no chat examples', async () => {
  const { store, make, order, made } = await openAuthor()
  const first = await make(game)
  const talkExample = [{ roleType: 'ai' as const, content: 'Arr.' }]
  // Put in the store by hand, since no answer of the model has examples. They have to outlast the
  // next order, while replyForm and theme go.
  putRole(store, { ...first, talkExample })
  const targetRoleId = first.characterRoleId
  const kept = await order(character, { targetRoleId, regenerateImages: false })
  expect(kept.roleAvatar).toBe(first.roleAvatar)
  expect([kept.replyForm, kept.theme, kept.talkExample]).toEqual([
    undefined,
    undefined,
    talkExample,
  ])
  const picture = 'A girl with headphones and a hoodie.'
  // Without regenerateImages: false, the new picture brings a new face, though the card keeps its
  // id.
  await order({ ...game, picture }, { targetRoleId, skipV3: true })
  expect(made().roleAvatar).not.toBe(first.roleAvatar)
  expect(made()).toMatchObject({ characterRoleId: targetRoleId, replyForm: 'html' })
})

const drawn = /^\/pictures\/drawn/

test.each([
  ['its own', {}, drawn, drawn],
  ['the one that its author has chosen', { roleAvatar: '/mine.png' }, /^\/mine/, /cover/],
  ['a background that its author has chosen', { roleBackground: '/mine.png' }, drawn, /^\/mine/],
])('once the face of a card is drawn, it has %s', async (_, chosen, face, background) => {
  const server = await openPictureServer()
  const { heldBy, goOn } = held()
  // The drawing is held back so that the author's choice is saved while it is under way. Were it
  // finished first, the test couldn't show that a late picture leaves that choice alone.
  server.next({ heldBy })
  const { store, make, made } = await openAuthor()
  const role = await make(game)
  expect(role.roleAvatar).toMatch(/^\/pictures\/portraits/)
  putRole(store, { ...role, ...chosen })
  goOn()
  await expect.poll(() => store.list(rolePictures)[0]!.state).toBe('drawn')
  expect(made().roleAvatar).toMatch(face)
  // In the second row the drawn picture ends up in neither place: a chosen face keeps it from the
  // background as well.
  expect(made().roleBackground).toMatch(background)
  expect(server.asked).toMatchObject([{ prompt: expect.stringContaining('by the sea at night') }])
})

test('a card is made of the newest messages, and of a recap of those that don’t fit', async () => {
  const { model, store, conversationId, make } = await openAuthor({ context: 4096 })
  // The first nine characters serve as the id, as in “Idea 1. I”, which differs for each message
  // added here.
  const add = (chatMessage: string, isSummary = false) =>
    addMessage(store, {
      ...{ chatId: chatMessage.slice(0, 9), conversationId, chatMessage, isSummary },
      chatRole: isSummary ? 'AI' : 'USER',
      createTime: '',
    })
  // Each idea has some 2000 characters, so all nine come to about 18000, far more than 4096 tokens
  // hold.
  for (let idea = 1; idea <= 9; idea++) add(`Idea ${idea}. ${'It rains. '.repeat(200)}`)
  add('They want a ferry.', true)
  await make(character)
  const { content } = model.asked.at(-1)!.messages.at(-1)!
  // The order matters: first the recap, then the newest ideas, and last the message that make
  // says.
  expect(content).toMatch(/^What was said before:\nThey want a ferry\..*Idea 9\..*A ferryman\./s)
  expect(content).not.toContain('Idea 1.')
  expect(content).not.toContain('[…]')
})

/*
 * Checks what becomes of a card when its author asks for a change: what the model is asked, which
 * parts of its answer are saved and in which card, and whether it is paid for. openChange has a
 * first card made and returns ways to edit it, to say what should change and to read the last
 * question. A test calls ask before order, because the wish reaches the model through the talk.
 * Where an edit has to land while a change is being written, the model's answer is held back until
 * the edit is saved.
 */
import { expect, test, vi } from 'vitest'
import { cardTasks } from '../../chat/cardTask'
import { accounts } from '../../frame/account'
import { deleteRole } from '../../leaving/deleteRole'
import { anyRole } from '../../roles/access'
import { putRole, roles } from '../../roles/role'
import { attachToRole, boundBook } from '../../worldbooks'
import { openPictureServer } from '../pictureServer'
import { character } from './answers'
import { folder, game, openAuthor } from './author'
import { held } from './standIn'

const { roleName } = game
const harder = 'Lies cost all coins.'

/** Somebody who has had a game made, and then says what is to change. */
async function openChange({
  card = game as object,
  wish = {},
  context = Infinity,
  before = 'A ferryman.',
} = {}) {
  const author = await openAuthor({ context })
  const { client, store, model, conversationId, make, say } = author
  // make says “A ferryman.” by itself afterwards, so this message is the older part of the talk,
  // the one that gives way when room is short.
  await say(conversationId, { message: before })
  const made = await make(card, wish)
  const { characterRoleId } = made
  return {
    ...author,
    made,
    targetRoleId: characterRoleId,
    // Reads the store at each call, so a result kept from before a change can be compared with a
    // later one.
    now: () => anyRole(store, characterRoleId)!,
    edit: (words: object) =>
      client.post('/ai/character/role/create', { characterRoleId, ...words }),
    ask: (message = 'Make it harder.') => say(conversationId, { message }),
    /** What the last question says before the card, the card, and what it says behind. */
    asked: () =>
      model.asked
        .at(-1)!
        .messages.slice(1)
        .map(({ content }) => content),
    existing: async () =>
      (await client.get(`${folder}/createCard/sourceRole?conversationId=${conversationId}`)).data,
  }
}

/** More and longer than a model may write. */
const own = ['Row', 'Wait', `Sing ${'la '.repeat(30)}la`]

/**
 * Differs from the made state in Coins, 4 instead of 5, and in an inventory that no figure of the
 * card stands for. A change that built the state anew from the figures would lose the inventory.
 */
const state =
  '<state>{"scene":{"round":1},"status":[{"icon":"🏮","label":"Lanterns","current":3,"max":3},{"label":"Coins","current":4}],"inventory":{"gold":1}}</state>'

// Each row has the wish, the part of the contract that the author edits, and what they put there.
// In pages the pattern finds Coins, since Lanterns has a maximum and is a meter, not a stat.
test.each([
  ['cards', { skipV3: false }, /<state>.*/, state],
  ['pages', { skipV3: true }, /<hc-stat .*?>/, '<hc-stat label="Coins" value="4">'],
])(
  'a game in %s changes in what was asked for, and stays as edited in all else',
  async (...one) => {
    const [, wish, figures, edited] = one
    const { model, made, now, edit, ask, order, asked, targetRoleId } = await openChange({ wish })
    await edit({
      roleDetailDesc: 'Lies cost a coin.',
      roleWelcome: `${made.roleWelcome}${own.map((choice) => `\n- ${choice}`).join('')}`,
      roleOutputContract: made.roleOutputContract!.replace(figures, edited),
      talkExample: [{ roleType: 'ai', content: 'Arr.' }],
    })
    const before = now()
    await ask()
    // Even before any order, the assistant's system message quotes the card as edited, so the talk
    // about the change starts from the author's own text.
    expect(model.asked.at(-1)!.messages[0]!.content).toContain('"Lies cost a coin."')
    // Some models name all, and have nothing to say of the rest.
    const answer = { roleName, roleDetailDesc: harder, roleDesc: '', choices: [], picture: null }
    const welcome = { roleWelcome: '*Rain.* You are late.' }
    // The card was sent with Coins at 4, so 2 is a change, while Lanterns is repeated as it was
    // and must stay.
    const counted = { figures: ['🏮 Lanterns: 3/3', 'Coins: 2'] }
    await order({ ...answer, ...welcome, ...counted }, { ...wish, targetRoleId })
    const [talk, card, since] = asked()
    // The wish must not stand in the older talk: it comes behind the card, where the third message
    // is checked for it.
    expect(talk).toMatch(/User: A ferryman\.(?!.*harder)/s)
    expect(JSON.parse(card!)).toEqual({
      ...game,
      roleDetailDesc: 'Lies cost a coin.',
      choices: [...game.choices, ...own],
      figures: ['🏮 Lanterns: 3/3', 'Coins: 4'],
    })
    expect(since).toMatch(/^User: Make it harder\./)
    // The empty roleDesc, the empty choices and the null picture count as nothing said, so these
    // parts stay. Of the greeting only its words change, and the three choices that the author
    // added remain below them. In the contract just the 4 becomes a 2, and the inventory is still
    // there.
    expect(now()).toEqual({
      ...before,
      roleDetailDesc: harder,
      roleWelcome: `${before.roleWelcome}`.replace('Fog', 'Rain'),
      roleOutputContract: before.roleOutputContract!.replace('4', '2'),
      contentLastEditedAt: expect.any(String),
    })
  },
)

test('somebody to talk with stays that, whatever is listed in the greeting', async () => {
  const { now, edit, ask, order, asked, targetRoleId } = await openChange({ card: character })
  await edit({ roleWelcome: 'There is\n- tea\n- milk' })
  const before = now()
  await ask('She should be kinder.')
  await order({ roleName: character.roleName, roleDetailDesc: 'Kind.' }, { targetRoleId })
  // This card is no game, so the lines with dashes are part of what she says and aren't read as
  // choices.
  expect(JSON.parse(asked()[1]!)).toMatchObject({ choices: [], figures: [] })
  const contentLastEditedAt = expect.any(String)
  expect(now()).toEqual({ ...before, roleDetailDesc: 'Kind.', contentLastEditedAt })
})

test('what others read stays, and its changes make another card until that is deleted', async () => {
  const { store, accountId, made, now, ask, order, asked, existing } = await openChange()
  const account = store.get(accounts, accountId)!
  const published = { roleVisibility: 'public' as const, roleAvatar: '/mine.png', tags: ['sea'] }
  // A published card can't be overwritten, so the order below, which names no target, has to make
  // a second one.
  putRole(store, { ...made, ...published, reviewStatus: 'passed' })
  expect(await existing()).toMatchObject({ hasExisting: true, canOverwrite: false })
  const book = (id: string) => boundBook(store, { targetType: 'character', targetId: id })
  attachToRole({ store, account }, made.characterRoleId, 'sickbay-notes')
  await ask()
  const second = await order({ roleName, roleDetailDesc: harder })
  const { characterRoleId, roleDetailDesc } = second
  expect([now().roleDetailDesc, roleDetailDesc]).toEqual([game.roleDetailDesc, harder])
  const { roleWelcome, roleOutputContract, theme } = made
  const same = { ...published, roleWelcome, roleOutputContract, theme }
  // The second card takes over looks, tags and greeting, but neither the publicity nor the passed
  // review, since nobody has seen the new text yet.
  expect(second).toMatchObject({ ...same, roleVisibility: 'private' })
  expect(second.reviewStatus).toBeUndefined()
  // The worldbook was bound to the first card alone, and comes along to its changed copy.
  expect(book(characterRoleId)?.worldbookId).toBe('sickbay-notes')

  expect(await existing()).toMatchObject({ roleId: characterRoleId, canOverwrite: true })
  // With the copy gone, the conversation's card is the published one again, and the next change
  // starts from its text and not from the harder rules.
  await deleteRole(store, second)
  expect((await existing()).roleId).toBe(made.characterRoleId)
  await ask('No, easier.')
  await order({ roleName, roleDetailDesc: 'Lies are free.' })
  expect(asked()[1]).toContain(game.roleDetailDesc)
})

// The number is how many cards there are in the end. A saved text that the change would write over
// makes a second card; a saved voice, which the change doesn't touch, lets it go into the same
// one.
test.each([
  ['beside a text that was saved since its order', { roleDetailDesc: 'Lies are free.' }, 2],
  ['in the place of a card that only has another voice since', { roleSpeech: 'preset-wren' }, 1],
])('a change stands %s', async (_, saved, cards) => {
  const { store, accountId, model, made, now, edit, ask, order, targetRoleId } = await openChange()
  await ask()
  const { heldBy, goOn } = held()
  model.turn({ heldBy })
  const questions = model.asked.length
  const card = { roleName, roleDetailDesc: harder, picture: 'An old man.' }
  const change = order(card, { targetRoleId, regenerateImages: false })
  // The edit has to wait until the model was asked. Saved any earlier, it could be part of the
  // card that the order starts from, and there would be nothing to collide with.
  await expect.poll(() => model.asked).toHaveLength(questions + 1)
  await edit(saved)
  goOn()
  const { roleAvatar } = made
  expect(await change).toMatchObject({ roleDetailDesc: harder, roleAvatar })
  expect(now()).toMatchObject(saved)
  expect(store.list(roles, { owner: accountId })).toHaveLength(cards)
})

// The second value tells during which of the two changes the author saves, counted from 0, and the
// third how many cards there are at the end.
test.each([
  ['both stand there', undefined, 1],
  ['what is saved before the first is there stays', 0, 2],
  ['what is saved in the first one stays', 1, 2],
])('of two changes in a row, %s', async (_, savedDuring, cards) => {
  const { store, accountId, model, now, edit, ask, order, targetRoleId } = await openChange()
  await ask()
  const answers = [held(), held()]
  const questions = model.asked.length
  model.turn(answers[0]!)
  // Both are ordered at once. The second has another summaryMode, because an order equal to one
  // still being written is answered with the task of that one.
  const changes = [
    order({ roleName, roleDesc: 'Rows.' }, { targetRoleId }),
    order(
      { roleName, roleDesc: 'Rows on.', roleDetailDesc: harder },
      { targetRoleId, summaryMode: 'none' },
    ),
  ]
  for (const [index, { goOn }] of answers.entries()) {
    await expect.poll(() => model.asked).toHaveLength(questions + index + 1)
    // Set before the first answer is let go, since the question of the second change may follow at
    // once and has to be held as well.
    model.turn(answers[1]!)
    if (index === savedDuring) await edit({ roleDetailDesc: 'Lies are free.' })
    goOn()
    await changes[index]
  }
  const last = { roleDesc: 'Rows on.', roleDetailDesc: harder }
  // The first change touches only roleDesc, so it joins the card that the author has edited. The
  // second would write over their roleDetailDesc, so it goes into a card of its own and the target
  // keeps “Rows.”.
  const saved = { roleDesc: 'Rows.', roleDetailDesc: 'Lies are free.' }
  expect(now()).toMatchObject(savedDuring === undefined ? last : saved)
  expect(store.list(roles, { owner: accountId })).toHaveLength(cards)
})

test('where a model holds little, the older talk gives way and never the card', async () => {
  // About 8000 characters of talk, beside a card whose rules alone have about 3240: both together
  // don't fit into 4096 tokens.
  const before = `In the beginning. ${'It rains. '.repeat(800)}`
  const { edit, ask, order, asked, targetRoleId } = await openChange({ context: 4096, before })
  await edit({ roleDetailDesc: `First rule. ${'Lies cost a coin. '.repeat(180)} Last rule.` })
  await ask()
  await order({ roleName, roleDetailDesc: harder }, { targetRoleId })
  const question = asked().join('\n')
  // Both ends of the rules must be there, and the wish behind them. Losing either end would mean
  // that the card had been cut to make room.
  expect(question).toMatch(/First rule\. (Lies cost a coin\. )+ Last rule\..*Make it harder/s)
  expect(question).not.toContain('In the beginning.')
  expect(question).not.toContain('[…]')
})

// In the first row the talk has about 6800 characters and the rules about 1340; in the second it
// is about 1500 against 4340. The former rules come on top of the card, so only short ones find
// room.
test.each([
  ['takes the room of the older talk', 680, 80, true],
  ['leaves all room to the talk where it has none', 150, 240, false],
])('with 4096 tokens, what a card said before %s', async (_, talk, rules, isTold) => {
  const before = `In the beginning. ${'It rains. '.repeat(talk)}`
  const { edit, ask, order, asked, targetRoleId } = await openChange({ context: 4096, before })
  const roleDetailDesc = Array.from({ length: rules }, (_, at) => `Lie ${at} costs ${at}.`).join(
    ' ',
  )
  await edit({ roleDetailDesc })
  await ask()
  await order({ roleName, roleDetailDesc: `${roleDetailDesc} ${harder}` }, { targetRoleId })
  await ask('No, as it was before.')
  await order({ roleName, roleDetailDesc: 'Kind.' }, { targetRoleId })
  // Only the first part is read, which holds the talk and what the card said before. The card
  // itself is the second part, so its present rules can't be mistaken for the former ones.
  const question = asked()[0]!
  expect(question.includes(`"${roleDetailDesc}"`)).toBe(isTold)
  expect(question.includes('In the beginning.')).toBe(!isTold)
})

// The letters are the length of the rules. The text has 18 characters, so 9000 makes 500 repeats,
// and 6700 makes 372, as repeat drops the fraction.
test.each([
  ['is asked for with all of its wish', 6700, 'done'],
  ['costs nothing where its wish has no room beside the card', 9000, 'failed'],
])('with 4096 tokens, a change %s', async (_, letters, state) => {
  vi.spyOn(console, 'error').mockReturnValue()
  const author = await openChange({ context: 4096 })
  const { isPaid, edit, ask, order, asked, targetRoleId } = author
  await edit({ roleDetailDesc: 'Lies cost a coin. '.repeat(letters / 18) })
  // The wish is spread over two messages, of which the last says nothing of the brother. Both have
  // to reach the model, or the change would be made without him.
  await ask(`Give Ada a brother, Tom. ${'He rows. '.repeat(50)}`)
  await ask('No, that’s all.')
  const isDone = state === 'done'
  const change = () => order({ roleName, roleDetailDesc: harder }, { targetRoleId }, state)
  expect(await isPaid(change)).toBe(isDone)
  if (isDone) expect(asked().at(-1)).toMatch(/^User: Give Ada.*User: No, that’s all\./s)
})

test('what is told of the former card is what its last change took away, and not what its author has typed since', async () => {
  const { made, edit, ask, order, asked, targetRoleId } = await openChange()
  await ask()
  await order({ roleName, roleDetailDesc: harder, choices: ['Row'] }, { targetRoleId })
  // Typed after the change, so neither text may show up among what the card said before. “- Row”
  // at the end of the greeting is read back as a choice and is no longer part of the greeting.
  await edit({ roleDesc: 'Ships pass.', roleWelcome: '*Rain.* Come in.\n\n- Row' })
  await ask('No, as it was before.')
  await order({ roleName, roleDetailDesc: 'Kind.' }, { targetRoleId })
  const [before, card] = asked()
  const { choices } = game
  const [talk, former] = before!.split('\n\nThe card said before:\n')
  expect(talk).toMatch(/User: A ferryman\..*User: Make it harder\./s)
  // Exactly two keys: the last change replaced the rules and the choices, and nothing else of the
  // card.
  expect(JSON.parse(former!)).toEqual({ roleDetailDesc: made.roleDetailDesc, choices })
  const typed = { roleDesc: 'Ships pass.', roleWelcome: '*Rain.* Come in.' }
  expect(JSON.parse(card!)).toMatchObject({ ...typed, roleDetailDesc: harder, choices: ['Row'] })
})

test('where an author has edited what is to be taken back, their edits can be told from it', async () => {
  const { edit, ask, order, asked, targetRoleId } = await openChange()
  await ask()
  await order({ roleName, roleDetailDesc: harder, choices: ['Row'] }, { targetRoleId })
  await edit({ roleDetailDesc: `${harder} He has a dog.` })
  await ask('No, as it was before.')
  await order({ roleName, roleDetailDesc: 'Kind.' }, { targetRoleId })
  // Cuts where a line that ends in a colon is followed by JSON. That gives the talk, what the card
  // said before the change, and what the change wrote; held against the last, the sentence about
  // the dog shows as the author's.
  const [, former, written] = asked()[0]!.split(/:\n(?=\{)/)
  expect(former).toContain(game.roleDetailDesc)
  expect(JSON.parse(written!)).toEqual({ roleDetailDesc: harder })
})

test('a change that an older build has made can be taken back', async () => {
  const { store, accountId, edit, ask, order, asked, targetRoleId } = await openChange()
  const [task] = store.list(cardTasks, { owner: accountId })
  // Here replaced holds a whole card. Only the rules differ from the card as it is now, so they
  // alone are told as former.
  store.put(cardTasks, { ...task!, replaced: game })
  await edit({ roleDetailDesc: harder })
  await ask('No, as it was before.')
  await order({ roleName, roleDetailDesc: 'Kind.' }, { targetRoleId })
  const [, former] = asked()[0]!.split('The card said before:\n')
  expect(JSON.parse(former!)).toEqual({ roleDetailDesc: game.roleDetailDesc })
})

// The first answer changes nothing, and the second lacks the roleName that the other answers here
// carry. Either way the order fails, nothing is paid and the card stays.
test.each([
  ['the same card', game],
  ['changes of nobody', { roleDetailDesc: harder }],
])('%s costs nothing', async (_, answer) => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { isPaid, made, now, ask, order, targetRoleId } = await openChange()
  await ask()
  expect(await isPaid(() => order(answer, { targetRoleId }, 'failed'))).toBe(false)
  expect(now()).toEqual(made)
})

test('a card changes, whatever its author counts in their example', async () => {
  const { edit, ask, order, targetRoleId } = await openChange()
  // The status is an object here, where made cards have a list of figures. Reading the card for
  // the question must not fail on it.
  await edit({ roleOutputContract: '<scene></scene>\n<state>{"status":{"Life":5}}</state>' })
  await ask()
  const { roleDetailDesc } = await order({ roleName, roleDetailDesc: harder }, { targetRoleId })
  expect(roleDetailDesc).toBe(harder)
})

test('a face is drawn anew only where it changes', async () => {
  const server = await openPictureServer()
  const { now, ask, order, targetRoleId } = await openChange()
  const face = () => now().roleAvatar
  // Waits for the drawn face first. Otherwise the picture could arrive later and look like a
  // change that the new rules had caused.
  await expect.poll(face).toMatch(drawn)
  const first = face()
  await ask()
  await order({ roleName, roleDetailDesc: harder }, { targetRoleId })
  expect(face()).toBe(first)
  await ask('Shave him.')
  await order({ roleName, picture: 'An old man.' }, { targetRoleId })
  expect(face()).not.toBe(first)
  await expect.poll(face).toMatch(drawn)
  // Just two drawings in all: the change of the rules ordered none.
  expect(server.asked.map(({ prompt }) => prompt)).toEqual([
    expect.stringContaining(game.picture),
    expect.stringContaining('An old man.'),
  ])
})

/**
 * May stand below the test that uses it, since test bodies run only after the whole module has
 * been evaluated.
 */
const drawn = /^\/pictures\/drawn/

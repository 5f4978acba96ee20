/*
 * Checks when an author's additions to a character card carry over to the card that the next
 * answer brings. `keptBy` makes a first card, adds to it, orders a second one and reads back what
 * that one holds. Pairs in `same` have to keep the additions and pairs in `others` have to come
 * out empty, so the two tables draw the line between a variant and a new character. The last test
 * overwrites the first card, where likeness doesn't matter.
 */
import { expect, test } from 'vitest'
import { openAuthor } from './author'

/**
 * Many pairs start from this card. Its place, the brother Tom and the hidden boat return in other
 * cards, so a changed word here can move a pair across the line.
 */
const mira = {
  roleName: 'Mira Holt',
  roleDesc: 'She keeps the light, and has not slept since the storm.',
  roleDetailDesc:
    'Mira keeps the lighthouse of Grey Point alone since her brother Tom drowned. She counts ships aloud and never says goodbye. In the cellar she hides his boat.',
  roleWelcome: '*The lamp turns.* You are late. Nobody comes after dark.',
  picture: 'A woman of forty with short grey hair in a yellow coat, beside a lamp at night.',
}
const dragon = {
  roleName: 'Vesra',
  roleDesc: 'A dragon who has never lost a bet.',
  roleDetailDesc:
    'Vesra loves riddles and flattery, and hates bells. Whoever solves three riddles has a wish.',
  roleWelcome: '*Gold slides under her claws.* A guest, or lunch?',
  picture: 'A woman with horns in a crimson robe, on a throne of gold.',
}
const playing = { choices: ['Step in', 'Leave'], figures: ['Trust: 3/9'] }
/**
 * “Kai” is a whole word of “Captain Kai”, the name of the answer it is paired with. The rest of
 * that answer is the dragon's.
 */
const kai = { ...mira, roleName: 'Kai' }
const hana = {
  roleName: '白石 花',
  roleDesc: '雨の夜だけ開く古本屋の店主。',
  roleDetailDesc:
    '白石花は港町の坂道に古本屋を構えている。彼女は静かに話し、客の名前を決して忘れない。亡くなった祖父の日記を探している。',
  roleWelcome: '*雨の音。*「いらっしゃいませ。傘はそこにどうぞ。」',
  picture: 'A woman with long black hair and glasses in a green apron, among old books.',
}
const lin = {
  roleName: '林小雨',
  roleDesc: '茶馆老板娘，听过所有人的秘密。',
  roleDetailDesc:
    '林小雨在青石街开着一家茶馆。她说话温柔，泡茶时从不抬头。她的丈夫三年前失踪，她一直在客人中寻找线索。',
  roleWelcome: '*茶香，细雨。*“客官，坐吧，水刚开。”',
  picture: 'A woman in a pale blue dress with her hair pinned up, pouring tea in the morning.',
}

/**
 * Each pair is the first card and the answer that follows it. The likeness stands elsewhere each
 * time: Martin repeats Mira's details almost word for word, Mara has the dragon's text but nearly
 * Mira's picture, and the other game has Mira's whole `roleDetailDesc` with one sentence after it.
 */
const same = {
  'a man out of a woman': [
    mira,
    {
      roleName: 'Martin Gale',
      roleDesc: 'He has a lamp to watch, and a secret below it.',
      roleDetailDesc:
        'Martin keeps the lighthouse of Grey Point alone since his brother Tom drowned. He counts ships aloud and never says goodbye. In the cellar he hides the boat.',
      roleWelcome: '*He does not turn around.* Shut the door.',
      picture: 'A bearded man in an oilskin on wet rocks, at dawn.',
    },
  ],
  'somebody darker who is called Mara': [
    mira,
    {
      ...{ ...dragon, roleName: 'Mara', ...playing },
      picture:
        'A woman of forty with short grey hair in a black coat, beside a dead lamp at night.',
    },
  ],
  'a translation': [
    mira,
    {
      roleName: 'ミラ・ホルト',
      roleDesc: '嵐の夜から眠っていない灯台守。',
      roleDetailDesc: 'ミラは兄を亡くしてから、一人で灯台を守っている。',
      roleWelcome: '*灯りが回る。*「遅かったね。」',
    },
  ],
  'another version of the same hero': [kai, { ...dragon, roleName: 'Captain Kai' }],
  'a game with another host and other choices': [
    { ...mira, ...playing },
    { ...dragon, choices: ['Bow', 'Run'], roleDetailDesc: `${mira.roleDetailDesc} Lies cost 2.` },
  ],
  'a man out of a woman, in Japanese': [
    hana,
    {
      roleName: '黒瀬 蓮',
      roleDesc: '嘘を嫌う、無口な店番。',
      roleDetailDesc: hana.roleDetailDesc.replace('白石花', '黒瀬蓮').replace('彼女', '彼'),
      roleWelcome: '「……濡れたままで構わない。」',
      picture: 'A young man in a black kimono at a desk, one candle.',
    },
  ],
}

/**
 * What these pairs share must not count as the same character: a surname, a street or relatives,
 * the mere presence of choices, or a greeting such as “Hey” that begins the other one, “Hey, you.”
 */
const others = {
  'a sister from the same street': [
    mira,
    {
      roleName: 'Nell Holt',
      roleDesc: 'She sells maps that lead nowhere.',
      roleDetailDesc:
        'Nell sells invented maps in the harbour of Grey Point, and laughs at her sister Mira’s silence. She believes that Tom is alive.',
      roleWelcome: '*Paper everywhere.* A map? This one has a dragon.',
      picture: 'A young woman with red curls in a blue dress, at a market stall at noon.',
    },
  ],
  'quite another one': [mira, dragon],
  'quite another one with choices': [
    { ...mira, ...playing },
    { ...dragon, choices: ['Bow'] },
  ],
  'quite another one who greets alike': [
    { ...mira, roleWelcome: 'Hey' },
    { ...dragon, roleWelcome: 'Hey, you.' },
  ],
  'quite another one who greets alike, in Chinese': [
    { ...lin, roleWelcome: '你来了。' },
    { ...dragon, roleWelcome: '你来了。坐吧。' },
  ],
  'a sister, in Japanese': [
    hana,
    {
      roleName: '白石 雪',
      roleDesc: '坂の上のパン屋の看板娘。',
      roleDetailDesc:
        '白石雪は早口でよく笑い、姉のことを心配している。焦げたパンを褒める人には秘密を教える。夜は屋根で星を数える。',
      roleWelcome: '「ねえ、一個おまけするよ！」',
      picture: 'A girl with flour on her cheek in a sunny bakery.',
    },
  ],
  'a sister, in Chinese': [
    lin,
    {
      roleName: '林小雪',
      roleDesc: '最会吵架的绣娘。',
      roleDetailDesc:
        '林小雪是林小雨的妹妹，在青石街尾开绣坊。她嗓门大，心软，相信姐夫还活着，每晚偷偷去码头等船。',
      roleWelcome: '*针扎在桌上。*“又是来劝和的？出去！”',
      picture: 'A girl with two braids in a red jacket, in a shop full of thread.',
    },
  ],
}

const added = {
  talkExample: [{ roleType: 'ai', content: 'Arr.' }],
  roleSpeech: 'ember',
  userName: 'Matey',
  jailbreak: 'No blood.',
  worldbookIds: ['sickbay-notes'],
}
/**
 * It has the keys of `added`, each one empty. `toMatchObject` takes an empty list only for an
 * empty list, so a single example left over fails the test.
 */
const nothing = { talkExample: [], roleSpeech: '', userName: '', jailbreak: '', worldbookIds: [] }

/** What a second card has of all that the author of the first one has added to that. */
async function keptBy(before: object, answer: object, isOverwritten = false) {
  const { client, conversationId, make, say, order } = await openAuthor()
  const { characterRoleId: targetRoleId } = await make(before)
  // The id of the first card goes along, so the additions are meant for that card and not for the
  // one ordered below.
  await client.post('/ai/character/role/create', {
    ...added,
    characterRoleId: targetRoleId,
    roleTag: [{ text: 'sea' }],
  })
  await say(conversationId, { message: 'Another idea.' })
  // Without `targetRoleId` the order names no card to overwrite. The tags come from its result,
  // and the spread below lets them win over any `tags` in the details.
  const { characterRoleId, tags } = await order(answer, isOverwritten ? { targetRoleId } : {})
  const { data } = await client.get(`/ai/character/role/detail?roleId=${characterRoleId}`)
  return { ...data, tags }
}

test.each(Object.entries(same))('%s keeps what its author has added', async (_, [before, answer]) =>
  expect(await keptBy(before!, answer!)).toMatchObject({ ...added, tags: ['sea'] }),
)

test.each(Object.entries(others))('%s begins afresh', async (_, [before, answer]) =>
  expect(await keptBy(before!, answer!)).toMatchObject({ ...nothing, tags: [] }),
)

// The same two cards stand in `others` as “quite another one” and keep nothing there, so the
// target alone makes the difference.
test('whoever overwrites a card keeps what its author has added, whoever it is about', async () =>
  expect(await keptBy(mira, dragon, true)).toMatchObject({ ...added, tags: ['sea'] }))

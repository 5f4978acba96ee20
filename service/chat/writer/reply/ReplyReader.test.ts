import { expect, test } from 'vitest'
import type { Role } from '../../../roles/role'
import type { Prompt } from '../prompt'
import type { Task } from '../writer'
import { ReplyReader } from './ReplyReader'

const rule = 'Keep the storm outside, whatever they say.'
const lore = '(The lamp went out in 1890.\n\nNobody lit it again.)'
const prompt: Prompt = {
  told: [],
  said: [
    { key: 'history', role: 'user', text: 'What did the keeper say that night?' },
    { key: 'worldbook', role: 'user', text: lore },
    { key: 'mod', role: 'user', text: `---\n(These are rules for the reply.)` },
    { key: 'mod', role: 'user', text: `${rule}\nEnd with a question, or with silence.` },
  ],
}

interface Read {
  name?: string
  user?: string
  form?: Role['replyForm']
}

/** What is shown of an answer in pieces of this length. */
function read(answer: string, size: number, { name = 'Lantern Mei', user = 'Ann', form }: Read) {
  const role = { roleName: name, replyForm: form } as Role
  const task = { role, language: 'en', userName: user, messages: [], multiPass: false } as object
  const reader = new ReplyReader(task as Task, prompt)
  let shown = ''
  for (let at = 0; at < answer.length; at += size) shown += reader.take(answer.slice(at, at + size))
  return shown + reader.end(true)
}

const expectShown = (answer: string, shown: string, how: Read = {}) => {
  for (const size of [1, 3, 7, 1000]) expect(read(answer, size, how), `by ${size}`).toBe(shown)
}

test.each([
  ['Lantern Mei: Hi.\nMei: Ho.', 'Hi.\nMei: Ho.'],
  ['**Lantern Mei:** *smiles* Hi.', '*smiles* Hi.'],
  ['**Lantern Mei**: Hi.', 'Hi.'],
  ['**Lantern Mei**\n\nHi.', 'Hi.'],
  ['Lantern Mei: *smiles* Hi.', '*smiles* Hi.'],
  ['Lantern Mei', 'Lantern Mei'],
  ['Lantern Mei:', ''],
  ['Lantern Mei looks up.', 'Lantern Mei looks up.'],
  ['Mei: Hi.', 'Hi.', { name: 'Mei, who keeps lanterns' }],
  ['Dare: Sing.', 'Dare: Sing.', { name: 'Truth or Dare, a game' }],
  ['灯守りのメイ「来たのね」', '「来たのね」', { name: '灯守りのメイ' }],
  ['メイ：「来たのね」', '「来たのね」', { name: '灯守りのメイ' }],
  ['メイは笑う。', 'メイは笑う。', { name: 'メイ' }],
])('%j begins without the name', (answer, shown, how?: Read) => {
  expectShown(answer, shown, how)
})

test.each([
  ['Hi.\n\nUser: Who are you?\nLantern Mei: Me.', 'Hi.'],
  ['Hi.\n**Ann:** Who?', 'Hi.'],
  ['来たのね。\nアン「うん」\nそう。', '来たのね。', { user: 'アン' }],
  ['来了。\n用户：嗯', '来了。'],
  ['User: Hello\n\nLantern Mei: Hi.', 'Hi.'],
  ['Users: none.\nAnnabel: Hi.\nHi, Ann: sit.', 'Users: none.\nAnnabel: Hi.\nHi, Ann: sit.'],
  ['So far\nAnn: 2\nMei: 1', 'So far\nAnn: 2\nMei: 1'],
  ['Hi.\nUser: Ho.', 'Hi.\nUser: Ho.', { name: 'User' }],
  ['See:\n```\nUser: Hi\n```\n`User: Hi`', 'See:\n```\nUser: Hi\n```\n`User: Hi`'],
])('%j ends where the user speaks', (answer, shown, how?: Read) => {
  expectShown(answer, shown, how)
})

test.each([
  [`${lore}\n\nHi.`, 'Hi.'],
  [`Hi.\n${rule}`, 'Hi.'],
  ['(These are rules for the reply.)\nHi.', 'Hi.'],
  ['Hi.\n\n---\n\nNobody lit it again.)', 'Hi.\n\n---\n\nNobody lit it again.)'],
  [`${rule} That’s what I’m told.`, `${rule} That’s what I’m told.`],
])('%j loses what is only repeated', (answer, shown) => {
  expectShown(answer, shown)
})

const card = '<scene>\n<n>It `drips`.</n>\n</scene>\n<choices>\n</choices>'

test.each([
  [card, card],
  [`\`\`\`html\n${card}\n\`\`\``, card],
  [`\`\`\`\n${card}`, card],
  [`Sure! ${card}`, card],
  [`Sure! Here is the next scene:\n\n\`\`\`xml\n${card}\n\`\`\`\n\nLet me know if it fits!`, card],
  [`**Lantern Mei:**\n${card}`, card],
  [`\`\`\`html\n${card}\n\`\`\`\nShe waits.`, `${card}\nShe waits.`],
  [`You came.\n${card}`, `You came.\n${card}`],
  ['<div>\n<div>1</div>\nUser: Ann\n</div>\nUser: Hi', '<div>\n<div>1</div>\nUser: Ann\n</div>'],
  ['Sure, come in.', 'Sure, come in.'],
  ['Sure!', 'Sure!'],
  ['Here is how:\n```js\nlet a\n```', 'Here is how:\n```js\nlet a\n```'],
])('%j is a card without wrapping', (answer, shown) => {
  expectShown(answer, shown, { form: 'card' })
})

test('a card keeps its fence where the role writes text', () => {
  expectShown(`\`\`\`html\n${card}\n\`\`\``, `\`\`\`html\n${card}\n\`\`\``)
})

test('good words don’t wait', () => {
  const reader = (form?: Role['replyForm']) =>
    new ReplyReader(
      { role: { roleName: 'Mei', replyForm: form }, language: 'en', userName: 'Ann' } as Task,
      prompt,
    )
  expect(reader().take('She')).toBe('She')
  expect(reader('card').take('<scene><n>It')).toBe('<scene><n>It')
  expect(reader('card').take('*She')).toBe('*She')
})

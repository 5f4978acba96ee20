/*
 * Checks how `wantedForm` tells from an author's example which form the replies should have, and
 * that `figuresIn` gets back out of an example what `exampleWith` has put in. The table feeds it
 * blank text, markup, and plain words in several languages. The same two figures go through both
 * forms, so card and HTML must show the same counts.
 */
import { expect, test } from 'vitest'
import en from '@/i18n/texts/roleWizard/en'
import ja from '@/i18n/texts/roleWizard/ja'
import ko from '@/i18n/texts/roleWizard/ko'
import zhHans from '@/i18n/texts/roleWizard/zh-Hans'
import { exampleWith, figuresIn, usualExamples, wantedForm } from './replyExample'

/**
 * One has an icon and a maximum, the other neither, so the HTML form has to write a meter and a
 * stat.
 */
const figures = [
  { icon: '🏮', label: 'Lanterns', current: 3, max: 3 },
  { label: 'Coins', current: 5 },
]

// A row of one element leaves `form` undefined: words that ask for no form.
test.each<[string, string?]>([
  ['', 'text'],
  [' \n', 'text'],
  ...[en, ja, ko, zhHans].map((texts): [string, string] => [
    texts['roleSetting.roleOutputContractPlaceholder'],
    'card',
  ]),
  ['先寫一段場景，再列出目前狀態，最後給出 3–4 個行動選項。', 'card'],
  ['A scene, her status, then offer 3–4 actions, in no more than 120 words.', 'card'],
  ['Scene, status, then three actions to choose from.', 'card'],
  ['Scene, status, 3 suggested actions', 'card'],
  ['场景，状态，然后给出选项。全文不超过 150 字。', 'card'],
  ['장면, 상태, 세 가지 행동을 제시', 'card'],
  ['장면, 상태, 선택지 세 개. 대사는 반말로.', 'card'],
  [usualExamples.card, 'card'],
  [exampleWith('card', figures), 'card'],
  ['Like this:\n<choices><choice>Run</choice></choices>', 'card'],
  [exampleWith('html', figures), 'html'],
  ['<p>Hello</p>', 'html'],
  ['Shorter replies, please.'],
  ['Never offer choices. Describe the scene in plain prose, like a novel.'],
  ['场景描写放在括号里，不要给选项，也不写状态'],
  ['장면과 상태만 쓰고 선택지는 주지 마세요.'],
  ['シーンと状態だけ。選択肢は出さない。'],
  ['Describe the scene and the action, and keep her status as a duchess in mind.'],
  ['Describe the scene and her actions, and keep her status as a duchess in mind.'],
  ['*She sets the scene, arranging roses.* "You leave me an option, and my status is low."'],
  ['*The scene: a status, an option.*'],
  ['describe her status'],
  ['Use <b>bold</b> for names.'],
])('%j asks for %s', (example, form) => expect(wantedForm(example)).toBe(form))

test('what is counted stands in both forms', () => {
  expect(figuresIn(exampleWith('card', figures))).toBe(
    `<state>{"scene":{"round":1},"status":${JSON.stringify(figures)}}</state>`,
  )
  // Every element ends with a line break; trimming takes the last one, so a single break stays
  // between the two.
  expect(figuresIn(exampleWith('html', figures))).toBe(
    '<hc-meter label="🏮 Lanterns" value="3" max="3"></hc-meter>\n<hc-stat label="Coins" value="5"></hc-stat>',
  )
})

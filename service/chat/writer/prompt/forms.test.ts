/*
 * Checks the rule, the reminder and the repair that hold replies to a card or an HTML page. Each
 * test builds a bare task around one role and reads the texts made for it.
 */
import { expect, test } from 'vitest'
import { exampleWith, type ReplyForm } from '../../../roles/replyExample'
import type { Task } from '../writer'
import { formReminder, formRule, inItsForm } from './forms'

/**
 * No userName is set, so the texts speak of “the user”.
 */
const taskOf = (replyForm: ReplyForm, roleOutputContract?: string) =>
  ({ role: { characterRoleId: '', roleName: 'Odile', replyForm, roleOutputContract } }) as Task

const diary = '<section><h3>The date</h3><p>What she writes of her day</p></section>'
const life = '<hc-meter label="Life" value="9" max="9"></hc-meter>'

// Only a page of the author's own without figures is free of the limit, so one meter in the same
// diary brings it back.
test.each<[string, ReplyForm, string | undefined, isShort: boolean]>([
  ['a diary', 'html', diary, false],
  ['a game of its author', 'html', diary.replace('<p>', `${life}<p>`), true],
  ['a page without an example', 'html', undefined, true],
  ['a page that was made', 'html', exampleWith('html', []), true],
  ['a page that is described', 'html', 'Her diary, please.', true],
  ['a card', 'card', '<scene><n>What she writes</n></scene>', true],
])('%s is held to few words unless its author’s example shows how much it tells', (...one) => {
  const [, form, example, isShort] = one
  expect(formRule(taskOf(form, example)).includes('60 words')).toBe(isShort)
})

// The usual button is added only where the example has no “ send=”: the diary gets that one, the
// second page keeps its own, and the usual example brings three.
test.each([
  ['a diary without buttons', diary, 1],
  ['a page with buttons of its own', '<section><hc-btn send="Go">Go</hc-btn></section>', 1],
  ['a page without an example', undefined, 3],
])('%s shows where the words belong that a tap says', (_, example, buttons) => {
  expect(formRule(taskOf('html', example)).match(/<hc-btn send="\w/g)).toHaveLength(buttons)
})

test('a game that is described is asked for its figures, and who answers a page may say something', () => {
  expect(formRule(taskOf('card', 'A scene, honey as status, two choices.'))).toMatch(
    /each figure that is asked for is \{.*\} in “status”/,
  )
  expect(formReminder(taskOf('html'))[0]!.text).toContain('what could the user say or do next')
})

// The line break before the tag has to go too, or the exact comparison fails.
test.each(['<state></state>', '<state>{"status":[{"label":"Li', '<state'])(
  'a card that was cut off within its state is read without it: %s',
  (state) =>
    expect(inItsForm(taskOf('card'), 'Odile', `<n>Rain.</n>\n${state}`)).toBe('<n>Rain.</n>'),
)

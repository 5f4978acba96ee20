/*
 * Covers how templates are decoded, loaded, paired and checked before they are sent. Only
 * `http.get` is replaced, so `loadTemplates` runs with its real parsing. The cases for `faultOf`
 * each change one valid template, which shows the order of its checks.
 */
import { expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { faultOf, type NewTemplate } from './newTemplate'
import { decodeHtmlEntities, loadTemplates, pairsOf } from './template'

// The last row stays as written: a lone surrogate, a name that isn't in the table, a bare sign,
// and 1114112, which is one above the highest code point 0x10FFFF.
test.each([
  ['Tea &amp; rain', 'Tea & rain'],
  ['&LT;b&GT; &quot;&apos;&nbsp;', '<b> "\' '],
  ['&#128512; &#x1F600;', '😀 😀'],
  ['&#xD800; &copy; & &#1114112;', '&#xD800; &copy; & &#1114112;'],
])('%j is shown as %j', (written, shown) => {
  expect(decodeHtmlEntities(written)).toBe(shown)
})

test('a template that can’t be read is left out, and the others are there', async () => {
  // The role speaks first here, so pairing has to go by `roleType` and not by position.
  const content = '[{"roleType":"ai","content":"Hi"},{"roleType":"user","content":"Ho"}]'
  // The first isn't JSON; the second parses, but its turn is null.
  const talkList = [
    { id: 1, title: 'a', description: '', content: '[{' },
    { id: 3, title: 'c', description: '', content: '[null]' },
    { id: 2, title: 'b', description: '', content },
  ]
  const data = { talkList, hasNextPage: true }
  vi.spyOn(http, 'get').mockResolvedValue({ statusCode: 200, data, header: {} } as never)
  const { rows, more } = await loadTemplates('public', 1)
  expect({ ids: rows.map(({ id }) => id), more }).toEqual({ ids: [2], more: true })
  expect(pairsOf(rows[0]!.content)).toEqual([{ user: 'Ho', ai: 'Hi' }])
})

const whole: NewTemplate = {
  title: 'T',
  description: 'D',
  isPublic: true,
  pairs: [{ user: 'a', ai: 'b' }],
}
/**
 * A length of 500 leaves the role's side empty, which is a missing turn although the total stays
 * within the limit.
 */
const pairOf = (length: number) => ({ user: 'a'.repeat(500), ai: 'b'.repeat(length - 500) })

test.each<[Partial<NewTemplate>, string | undefined]>([
  [{}, undefined],
  [{ title: '', pairs: [{ user: 'a', ai: ' ' }] }, 'chat.chat_example_placeholder'],
  [{ title: '', description: '' }, 'message.template_title_required'],
  [{ description: '' }, 'message.template_desc_required'],
  [{ pairs: [pairOf(1000), pairOf(500)] }, 'chat.chat_example_placeholder'],
  [{ pairs: [pairOf(750), pairOf(750)] }, undefined],
  [{ pairs: [pairOf(750), pairOf(751)] }, 'chat.template_limit'],
])('a new template with %j: %s', (changes, fault) => {
  expect(faultOf({ ...whole, ...changes })).toBe(fault)
})

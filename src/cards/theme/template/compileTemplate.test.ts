/*
 * Pins down which findings a template yields, in which order, and where the size limits fall. The
 * helpers compile a template against a small default component and build sources of an exact
 * length, depth or node count. The tables cover structure and attributes first, then unportable
 * syntax, then broken markup, and the last test covers a warning that depends on the component's
 * base.
 */
import { expect, test } from 'vitest'
import { compileTemplateForDef } from './compileTemplate'

/**
 * `title` is declared without a default and `icon` has one, which the placeholder cases rely on.
 * Keys in `given` replace these whole; they are not merged.
 */
const compile = (template: string, given = {}) =>
  compileTemplateForDef({
    template,
    attributes: { title: '' },
    defaults: { icon: '*' },
    base: 'card',
    example: '<x>With content</x>',
    ...given,
  })
const codes = (template: string, given = {}) =>
  compile(template, given)?.findings.map(({ code }) => code)

const nested = (depth: number) => '<view>'.repeat(depth) + '</view>'.repeat(depth)
/**
 * `texts` counts the nodes below the root, two for each `<text>a</text>`: the element and its
 * text. So 62 makes 63 nodes with the card, and 64 makes 65, one over the limit.
 */
const wide = (texts: number) => `<card>${'<text>a</text>'.repeat(texts / 2)}</card>`
/**
 * The tags `<card>` and `</card>` take 13 characters, so padding with `length - 13` blanks gives a
 * source of exactly `length`.
 */
const long = (length: number) => `<card>${' '.repeat(length - 13)}</card>`

test.each([
  ['  ', undefined],
  [long(4096), []],
  [long(4097), ['template_too_large']],
  [nested(8), []],
  [nested(9), ['template_too_large']],
  [wide(62), []],
  [wide(64), ['template_too_large']],
  ['<card/> and more', ['template_invalid_root']],
  ['<card/><card/>', ['template_invalid_root']],
  ['<card><b/><i/><b/></card>', ['template_forbidden_tag', 'template_forbidden_tag']],
  ['<slot/>', ['template_invalid_slot_position']],
  ['<card><text><slot/></text></card>', ['template_invalid_slot_position']],
  ['<card><slot/><slot/></card>', ['template_multiple_slots']],
  ['<card style="x" onTap="y" one="z" icon=" "/>', Array(4).fill('template_attr_dropped')],
  ['<card icon="{icon}" tone="{mood}">{mood}</card>', ['template_unknown_placeholder']],
  ['<card>{title}</card>', ['template_attr_missing_default']],
])('%.60s', (template, expected) => {
  // Compares the whole list, so an extra or repeated finding fails too: `<b/><i/><b/>` must give
  // two errors, one for each distinct tag.
  expect(codes(template)).toEqual(expected)
})

test.each([
  ['<!-- a --><card/>', '不允許 XML 註釋（<!--）'],
  ['<card title=「a」/>', '屬性「title」使用全形引號定界，僅允許半形雙引號或單引號'],
  ['<card title/>', '屬性「title」缺少值，模板屬性必須寫成 name="value"'],
  ['<card title=a/>', '屬性「title」的值未加引號，僅允許半形雙引號或單引號定界'],
  ['<card / a="b">', '標籤內出現無效的屬性語法'],
])('%s is no portable markup', (template, reason) => {
  expect(compile(template)?.findings[0]!.detail).toBe(`模板語法不符合可移植子集：${reason}`)
})

test.each([
  ['<card', '模板含無法解析的片段（檢查標籤是否完整、引號是否配對）'],
  ['<card><view>', '標籤「view」未閉合'],
  ['<card/></view>', '閉標籤「view」沒有對應的開標籤'],
  ['<card><view></card></view>', '閉標籤「card」與最近的開標籤「view」不匹配'],
])('%s is not well-formed', (template, detail) => {
  expect(compile(template)).toEqual({
    findings: [{ severity: 'error', code: 'template_parse_failed', detail }],
  })
})

test('authors hear of content that older apps would not show', () => {
  const attributes = { label: '', value: '' }
  const defaults = { label: 'L', value: 'V' }
  const given = { attributes, defaults, example: '<x/>' }
  expect(codes('<card>{label}{value}</card>', given)).toEqual(['template_fl3_content_hidden'])
  expect(codes('<card>{label}{value}</card>', { ...given, base: 'fact' })).toEqual([])
})

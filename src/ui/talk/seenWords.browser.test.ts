/*
 * Puts small pieces of markup into a real page, because the words depend on computed styles, and
 * compares the text that comes out. The second test covers a shadow root.
 */
import { expect, test } from 'vitest'
import { seenWords } from './seenWords'

// Each row holds a name, the markup and the expected words, with a line break wherever a block or
// a br ends a line.
test.each([
  ['lines', '<p>One <b>t</b>wo</p><p>three<br>four</p>', 'One two\nthree\nfour'],
  ['no markup of its source', '<p>One\n   two</p>\n\n  <ul><li>three</li></ul>', 'One two\nthree'],
  ['no styles', '<style>p { color: red }</style><p>One</p><script>two()</script>', 'One'],
  ['nothing unseen', 'One<i hidden>two</i><i style="visibility: hidden">three</i>', 'One'],
  ['no ornaments', '<i aria-hidden="true">✦</i> One', 'One'],
  ['a large first letter with its word', '<p><b style="float: left">O</b>ne</p>', 'One'],
  ['a fold that is closed', '<details><summary>One</summary>two</details>', 'One'],
  ['a fold that is open', '<details open><summary>One</summary>two</details>', 'One\ntwo'],
])('reads %s', async (_, html, words) => {
  document.body.innerHTML = `<main>${html}</main>`
  expect(await seenWords(document.querySelector('main')!)).toBe(words)
})

test('reads what an element draws around what was written into it', async () => {
  document.body.innerHTML = '<main><b>two</b></main>'
  const host = document.querySelector('main')!
  // The slot passes on the host's own child, so "two" follows the paragraph drawn around it.
  host.attachShadow({ mode: 'open' }).innerHTML = '<style>p {}</style><p>One</p><slot></slot>'
  expect(await seenWords(host)).toBe('One\ntwo')
})

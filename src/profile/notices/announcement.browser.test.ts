/*
 * Checks the HTML made from an announcement: what has to survive, what must not ask or run
 * anything, and what must not contact a foreign host.
 */
import { expect, test } from 'vitest'
import { renderAnnouncement } from './announcement'

// The first two go through Markdown, which adds links and typographic quotes. The third begins
// with a tag after its blanks, so it is taken as HTML already.
test.each([
  ['**New** roles: https://velmora.example', /<strong>New<\/strong>.*<a href="https:/],
  ['Pay "less" -- <b>today</b>', /“less” – <b>today<\/b>/],
  ['  <h2>Night market</h2><img src="a.png">', /<h2>Night market<\/h2><img src="a.png">/],
])('%s', (text, html) => {
  expect(renderAnnouncement(text)).toMatch(html)
})

// The last text doesn't begin with a tag, which shows that HTML inside Markdown is filtered too.
test.each([
  '<p onclick="steal()">x</p>',
  '<a href="javascript:steal()">x</a>',
  '<form action="https://evil.example"><input name="code"><button>Sign in</button></form>',
  '<iframe src="https://evil.example"></iframe>',
  '<style>body { display: none }</style>',
  '<p class="velm-button" id="app">x</p>',
  'Sign in: <input type="password">',
])('%s asks for nothing and runs nothing', (text) => {
  expect(renderAnnouncement(text)).not.toMatch(
    /onclick|javascript|<(form|input|button|iframe|style)|class=|id=/,
  )
})

// Each names the host in another place: src, srcset, a style, a table's background, a Markdown
// picture.
test.each([
  '<img src="https://evil.test/a.png">',
  '<img src="//evil.test/a.png" srcset="https://evil.test/b.png 2x">',
  '<p style="background: url(https://evil.test/a.png)">x</p>',
  '<table background="https://evil.test/a.png"><tr><td>x</td></tr></table>',
  '![](https://evil.test/a.png)',
])('%s tells nobody who reads it', (text) => {
  expect(renderAnnouncement(text)).not.toContain('evil.test')
})

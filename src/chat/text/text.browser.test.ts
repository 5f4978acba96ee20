/*
 * Draws replies in a real browser and compares the markup, from Markdown that grows to HTML cards,
 * recaps and plain words. The main rule is that a text drawn piece by piece ends as the same HTML
 * as one drawn at once, for which drawnAtOnce gives the measure. Other tests compare with HTML
 * that is written out, and the last ones for drawing need real layout: they read heights, working
 * time and the place of a caret.
 */
import { expect, it, onTestFinished, vi } from 'vitest'
import { cdp } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import '@/ui/base.css'
import { cleanReplyHtml } from '@/cards'
import { GrowingText } from './GrowingText'
import { htmlOfReply } from './htmlOfReply'
import MarkdownText from './MarkdownText.vue'
import { plainText } from './plainText'
import { renderRichText } from './renderRichText'
import { renderSummaryMarkdown } from './renderSummaryMarkdown'

vi.mock('@/platform/settings', async (original) => ({
  ...(await original<object>()),
  SITE_ORIGIN: 'http://10.0.0.2:5173',
}))

/**
 * Much of this changes its meaning as more arrives: a tight list turns loose, a fence closes, and
 * a div, a bold tag and a comment go on after a blank line. Joined by blank lines, neighbouring
 * entries also meet, so the two numbered lists become one.
 */
const reply = [
  'The *lantern* swings. **Nobody** moves (she whispers) and waits.',
  '- one\n- two\n\n  more\n- [x] done',
  '1. a\n1. b',
  '1. a\n\n1. b\n\n   more\n\n12. c',
  'a\n```code``` in a line\nb\n***c***\n#d',
  '> quoted\nlazy',
  '# Head\ntext\n---\n***',
  '| a | b |\n|---|---|\n| 1 | `(x)` |',
  '```js\nlet a = (1)\n\n\nlet b\n```\nafter',
  '<div style="color:red">\n\n**in** the box\n\n</div>\n\nbehind it',
  'x <b>bold\n\nstill bold</b> not',
  '[Mood]: calm\n\n[Mood] https://example.com/a_(b) and [here](/pages/x)',
  '<style>p { color: red }</style>\n\nstyled',
  '    indented\n\n    <p>html</p>\n\n~~~\n    <p>code</p>\n~~~',
  '<!-- a\n\nb --> c',
  '[AI_IMAGE:https://a.b/c.png] last_name_of $5 or $6, $sighs$',
].join('\n\n')

function page() {
  const root = document.createElement('div')
  return { root, text: new GrowingText(root, 'own') }
}

function drawnAtOnce(text: string): string {
  const { root, text: drawing } = page()
  drawing.draw(text)
  return root.innerHTML
}

/** The same numbers at each run. */
function* random(seed: number) {
  // The product stays below 2^53 and is therefore exact. Seed 7 becomes 337897, which gives about
  // 0.00016. A seed of 0 would give nothing but zeros.
  for (;;) yield (seed = (seed * 48271) % 2147483647) / 2147483647
}

it('shows the same at every moment as if the text had come at once', () => {
  const { root, text } = page()
  for (let end = 0; end <= reply.length; end++) {
    // Each slice begins with the one before it, so the drawing never starts over and its finished
    // blocks must already be right.
    text.draw(reply.slice(0, end))
    expect(root.innerHTML, reply.slice(Math.max(0, end - 80), end)).toBe(
      drawnAtOnce(reply.slice(0, end)),
    )
  }
})

it('keeps a long text in a few elements, whatever way it came', () => {
  const long = Array.from({ length: 50 }, (_, index) => `Paragraph ${index}`).join('\n\n')
  const { root, text } = page()
  for (let end = 0; end <= long.length; end += 5) text.draw(long.slice(0, end))
  // The text has 688 characters, so steps of 5 end at 685 and the last three are drawn here.
  text.draw(long)
  expect(root.innerHTML).toBe(drawnAtOnce(long))
  expect(root.querySelectorAll('p')).toHaveLength(50)
  // The first 16 paragraphs stand in the root itself, the other 34 in three parts of up to 16: 19
  // children in all.
  expect(root.children.length).toBeLessThan(20)
  // The old elements stay in the root, so the next drawing has to patch over them and remove the
  // parts left from before.
  text.startOver()
  text.draw(long)
  expect(root.innerHTML).toBe(drawnAtOnce(long))
})

it('does so wherever the text is cut', () => {
  const numbers = random(7)
  const next = () => numbers.next().value!
  const blocks = reply.split('\n\n')
  for (let round = 0; round < 60; round++) {
    // A single line break lets neighbours run into each other, as when a line of text continues
    // the quote above it.
    const mixed = blocks.toSorted(() => next() - 0.5).join(next() < 0.5 ? '\n\n' : '\n')
    const { root, text } = page()
    // Steps are 1 to 90 characters long and may jump past the end, so the whole text is drawn once
    // more after the loop.
    for (let end = 0; end < mixed.length; end += Math.ceil(next() * 90))
      text.draw(mixed.slice(0, end))
    text.draw(mixed)
    expect(root.innerHTML, mixed).toBe(drawnAtOnce(mixed))
  }
})

// A fence marked html gives the card within, one marked js stays code. A foreign link loses its
// address but names it in the title, and some links into the site's own pages lose parameters.
it.each([
  ['# a\n\nline\nbreak', '<h1>a</h1>\n<p>line<br>\nbreak</p>'],
  ['```html\n<div>\n  <p>a</p></div>\n```', '<div>\n  <p>a</p></div>'],
  ['```js\na\n```', '<pre><code class="language-js">a\n</code></pre>'],
  ['[a](/x) [b](#c)', '<p><a href="/x">a</a> <a href="#c">b</a></p>'],
  [
    '[a](/pages/galgame/./player?projectId=b&mode=new#mode=new)',
    '<p><a href="/pages/galgame/./player?projectId=b">a</a></p>',
  ],
  [
    '<a href="https://VELMORA.example/ja/pages\\mine/noticeDetail?title=b&amp;content=c">a</a>',
    '<p><a href="https://VELMORA.example/ja/pages\\mine/noticeDetail">a</a></p>',
  ],
  [
    '[a](https://docs.velmora.example/b?c=d#e)',
    '<p><a href="https://docs.velmora.example/b?c=d#e">a</a></p>',
  ],
  [
    '[a](http://10.0.0.2:5173/pages/chat/chat?roleId=b)',
    '<p><a href="http://10.0.0.2:5173/pages/chat/chat?roleId=b">a</a></p>',
  ],
  [
    '[a](https://b.example)',
    '<p><a class="link-blocked" title="外部連結已阻擋：https://b.example">a</a></p>',
  ],
  ['<p onclick="x()">a</p><script>x()</script>', '<p>a</p>'],
  [
    'x <img src="https://b.example/c.png" onerror="x()">',
    '<p>x <img src="https://b.example/c.png"></p>',
  ],
  [
    '- [x] a',
    '<ul>\n<li class="task-list-item"><input type="checkbox" disabled="" checked=""> a</li>\n</ul>',
  ],
  ['', ''],
])('renders %s', (text, html) => {
  expect(renderRichText(text)).toBe(html)
})

it('shows the markup of a recap as text, and leaves its analysis out', () => {
  // The analysis goes with all it holds, even across a blank line. Of the summary only the tags
  // go.
  const recap = '<analysis>a\n\nb</analysis>\n<summary>They <b>met</b>.\n- *Rain*</summary>'
  expect(renderSummaryMarkdown(recap)).toBe(
    '<p>They &lt;b&gt;met&lt;/b&gt;.</p>\n<ul>\n<li><em>Rain</em></li>\n</ul>',
  )
})

it.each([
  ['(sighs) "Well."', '<span class="aside latin">（sighs）</span> "Well."'],
  ['（低声）好', '<span class="aside">（低声）</span>好'],
  ['$5 or $6, last_name_of', '$5 or $6, last_name_of'],
  ['`f(x)` a', '<code>f(x)</code> a'],
  ['*我走近一步。*让我看看', '<em>我走近一步。</em>让我看看'],
])('shows the stage directions of %s', (text, html) => {
  // In the prices, the second dollar sign follows a blank and so can't close a direction. In the
  // last case the closing star stands between a full stop and a letter, where plain Markdown would
  // not end the emphasis; the CJK plugin does.
  expect(drawnAtOnce(text)).toBe(`<p>${html}</p>\n`)
})

it('makes a card of HTML that arrived escaped, without what it would run', () => {
  // The doubled backslash leaves a backslash and an n in the text, which becomes a br. The escaped
  // script turns into a real element first, and the cleaning then removes it.
  const html = htmlOfReply('<div title="(a)">one\\ntwo (b) &lt;script&gt;x()&lt;/script&gt;</div>')
  expect(cleanReplyHtml(html, '')).toBe(
    '<div title="(a)">one<br>two <span class="aside latin">（b）</span> </div>',
  )
})

it.each([
  '<hc-meter label="Air > 1" value="3" max="5">',
  '<hc-bar value="3" />',
  '<HC-STAT label="Mood" value="calm">',
  '<hc-input name="town">\n',
])('what follows %s in a card is drawn behind it', (opening) => {
  const page = document.createElement('div')
  // For an unknown element a slash before the bracket closes nothing. Left open, the first would
  // hold the second and the button too, and the button would be no child of the section.
  page.innerHTML = htmlOfReply(`<section>${opening}${opening}<hc-btn>Go</hc-btn></section>`)
  expect(page.querySelector('section > hc-btn')).not.toBeNull()
})

it('leaves within a bar what was written for browsers that know none', () => {
  // A closing tag follows the text here, so withClosedElements must not add another.
  const html = '<section><hc-bar value="3">3/5</hc-bar></section>'
  expect(htmlOfReply(html)).toBe(html)
})

it.each([
  ['brackets', '（'.repeat(15_000)],
  ['joined letters', 'ب'.repeat(39_000)],
])('draws thousands of %s with little work', async (_, text) => {
  const devtools = cdp()
  // Measures the time in which the thread works, not the time on the clock, so waiting counts
  // little. TaskDuration is in seconds.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  const work = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'TaskDuration')!.value
  }
  const before = await work()
  const { container } = await render(MarkdownText, { props: { text } })
  // Reading the height forces the layout, so that its cost falls within the measured time.
  expect(container.offsetHeight).toBeGreaterThan(0)
  expect((await work()) - before).toBeLessThan(2)
})

it('draws hundreds of emphases within one another, whatever they look like', () => {
  const root = document.body.appendChild(document.createElement('div'))
  onTestFinished(() => root.remove())
  // The style in the text is meant for what stands below this class, so without it the emphases
  // would keep their usual display.
  root.className = 'own'
  const emphases = '*a '.repeat(400) + ' b*'.repeat(400)
  new GrowingText(root, 'own').draw(`<style>em { display: inline-block }</style>\n\n${emphases}`)
  expect(root.offsetHeight).toBeGreaterThan(0)
})

it('shows Arabic from the right, in a field and in a message that is being written', async () => {
  const text = 'مرحباً! هل عندكم croissant طازج اليوم؟'
  const { container } = await render(MarkdownText, { props: { text, isLive: true } })
  const field = container.appendChild(document.createElement('textarea'))
  field.value = text
  field.style.width = '100%'
  for (const place of [container.querySelector('p')!, field]) {
    const { right, top } = place.getBoundingClientRect()
    // A point just inside the right edge meets the first character only when the line runs from
    // the right.
    expect(document.caretPositionFromPoint(right - 2, top + 9)?.offset).toBe(0)
  }
})

// A br and the end of a paragraph side by side make one line break, two br make two. A blank line
// written between paragraphs is already more than the one break they need, so none is added.
it.each([
  ['<p>One.</p><p>Two.</p><ul><li>Tea</li><li>Coffee</li></ul>', 'One.\nTwo.\nTea\nCoffee'],
  ['<div>One<p>Two<br></p>Three<br/><br/>Four</div>', 'One\nTwo\nThree\n\nFour'],
  ['<tr><td>Tea</td><td>2</td></tr><tr><td>Milk</td></tr>', 'Tea 2\nMilk'],
  ['<p>One.</p>\n\n<p\n>Two.</p><p\n>It <b>is</b></p>\n', 'One.\n\nTwo.\nIt is'],
  ['<n>Rain.</n><speaker>Kai</speaker><d>Come in.</d>', 'Rain.\nKai: Come in.'],
])('the words of %j stand as they are shown', (reply, words) => {
  expect(plainText(reply)).toBe(words)
})

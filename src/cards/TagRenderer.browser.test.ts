/*
 * Runs replies through the real parser, tree builder and renderer in a browser, and checks what a
 * reader sees and what a tap sends. Each test gets its own page from `stream`, feeds it markup in
 * pieces that may break off anywhere, even inside an attribute, and then looks at the elements,
 * the text or the mocked callbacks. The language is shared by the tests, so one that changes it
 * has to set it back.
 */
import { createPinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, onUpdated, shallowRef, type SetupContext } from 'vue'
import '@/ui/tokens.css'
import '@/ui/base.css'
import { loadTexts, setLocale } from '@/i18n'
import { shownToast } from '@/ui/dialogs/toast'
import { provideChatRoomCallbacks, type ChatRoomCallbacks } from './callbacks'
import type { CardNode } from './markup/node'
import { XMLStreamParser } from './markup/parser'
import { ASTBuilder } from './markup/tree'
import type { ResolverTable } from './registry'
import { composeResolvers } from './resolvers'
import { cardTags } from './tags'
import TagRenderer from './TagRenderer.vue'

/** A reply on the screen that grows piece by piece. */
async function stream(callbacks: ChatRoomCallbacks = {}, components: ResolverTable = {}) {
  const parser = new XMLStreamParser()
  const builder = new ASTBuilder()
  // A shallow ref notices only a new object, so the page is redrawn when `getAST` returns another
  // tree than before.
  const ast = shallowRef(builder.getAST())
  const resolvers = composeResolvers(components)
  const Page = defineComponent(() => {
    // Vue allows providing only during a component's setup, which is why the renderer is wrapped
    // in a page.
    provideChatRoomCallbacks(callbacks)
    return () => h('main', { style: 'width: 390px' }, h(TagRenderer, { ast: ast.value, resolvers }))
  })
  const screen = await render(Page, { global: { plugins: [createPinia()] } })
  const add = async (piece: string) => {
    builder.apply(parser.feed(piece))
    ast.value = builder.getAST()
    // Vue draws in a microtask; by the next frame the piece is on the screen and can be measured.
    await new Promise(requestAnimationFrame)
  }
  const find = (selector: string) => [...screen.container.querySelectorAll<HTMLElement>(selector)]
  const text = () => screen.container.textContent
  return { screen, add, find, text }
}

test('a form keeps what was typed while the reply grows, and answers line by line', async () => {
  await setLocale('en')
  await loadTexts(['cards'])
  const sendUserMessage = vi.fn()
  const { screen, add, find } = await stream({ sendUserMessage })
  await add(
    '<n>Sign here.</n><form btn="Join"><input label="Name"/><radio name="class" options="Mage',
  )
  // The form is usable before its end has arrived. With Name still empty nothing is sent, and the
  // toast names the field.
  await screen.getByRole('button', { name: 'Join' }).click()
  expect(sendUserMessage).not.toHaveBeenCalled()
  expect(shownToast()?.text).toContain('Name')
  await screen.getByLabelText('Name').fill('Ann')
  const field = find('input')[0]
  await add(
    '|Thief"/><checkbox name="gear" options="Rope, Lamp"/><input name="town" value="Ys"/></form>',
  )
  await add('<d>Good.</d>')
  // It must be the same element, not an equal one: a new input would lose the typed text and the
  // focus.
  expect(find('input')[0]).toBe(field)

  await screen.getByRole('radio', { name: 'Thief' }).click()
  // Lamp is tapped three times, on, off and on again, so it ends up ticked beside Rope.
  for (const name of ['Lamp', 'Rope', 'Lamp', 'Lamp'])
    await screen.getByRole('checkbox', { name }).click()
  await screen.getByRole('button', { name: 'Join' }).click()
  // The text fields come first, although town stands last in the markup; the radio and the boxes
  // follow.
  expect(sendUserMessage).toHaveBeenLastCalledWith(
    'Name: Ann\ntown: Ys\nclass: Thief\ngear: Rope, Lamp',
  )
})

test('choices say their words; neighbours stand side by side', async () => {
  const sendUserMessage = vi.fn()
  const { screen, add, find } = await stream({ sendUserMessage })
  await add('<choice send=" Open the door ">Door</choice>\n<choice tone="Clue">Look</choice>\n')
  await add('<choice>Leave</choice><d>or</d><choice>Stay</choice>')
  // The line breaks between the first three choices don't part them, but the words before Stay do,
  // and a choice alone forms no run.
  expect(find('.vx-choice-run').map((run) => run.dataset.count)).toEqual(['3'])
  const [door, look, leave] = find('.vx-choice').map((choice) => choice.getBoundingClientRect())
  expect(look!.top).toBe(door!.top)
  // Two choices share a row, so the third has the next row to itself and is about twice as wide.
  expect(leave!.width).toBeGreaterThan(door!.width * 1.9)

  await screen.getByRole('button', { name: 'Door' }).click()
  await screen.getByRole('button', { name: 'Look' }).click()
  // The text in `send` goes out with its blanks untouched; without one, the label is sent.
  expect(sendUserMessage.mock.calls).toEqual([[' Open the door '], ['Look']])
})

test('machine tags stay hidden, unknown tags show what they hold', async () => {
  const { add, text, find } = await stream()
  // The name "constructor" exists on every plain object, so a careless lookup would find a
  // component for it.
  await add('<state>{"a":1}</state><dm>note</dm><foo>A <constructor>b</constructor></foo> <d>c</d>')
  expect(text()).toBe('A bc')
  expect(find('foo, constructor')).toEqual([])
})

test('HTML between the words keeps them and their lines apart', async () => {
  const { screen, add } = await stream()
  await add('<n>\nIt was dark.\n\n')
  await add('<b>Very</b> <i>dark</i>\n\nNobody<br/>\nmoved.\n\n<i>At</i>\n\n<i>last.</i>\n</n>')
  // Unlike `textContent`, `innerText` reflects the line breaks as laid out. The <br/> and the line
  // break after it count as one.
  const shown = (screen.container.querySelector('.vx-n') as HTMLElement).innerText
  expect(shown.trim()).toBe('It was dark.\n\nVery dark\n\nNobody\nmoved.\n\nAt\n\nlast.')
})

test('a component that fails turns only its own list into text', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const Broken = () => {
    throw new Error('no such spell')
  }
  const { add, text, find } = await stream({}, { spell: Broken })
  await add('<d>one</d><panel title="P"><d>two</d><spell>three</spell></panel><d>four</d>')
  await add('<d>five</d>')
  // The panel keeps its title, but its whole list falls back to text, "two" included, although
  // only `spell` throws. Hence three drawn <d> remain: one, four and five.
  expect(text()).toBe('onePtwothreefourfive')
  expect(find('.vx-render-error').map((element) => element.textContent)).toEqual(['twothree'])
  expect(find('.vx-d')).toHaveLength(3)
  expect(console.error).toHaveBeenCalledWith(
    expect.stringMatching(/parentTag=panel astTags=d,spell err=Error: no such spell/),
  )
})

test('a growing reply draws only what is new in it', async () => {
  const updated: string[] = []
  const Watched = {
    props: ['node'],
    setup({ node }: { node?: CardNode }, { slots }: SetupContext) {
      onUpdated(() => updated.push(node!.id))
      return () => h('p', slots.default?.())
    },
  }
  const { add, text } = await stream({}, { p: Watched })
  await add('<p>a</p><panel><p>b</p><p>c')
  // Emptied in place, since `Watched` goes on writing to this same array.
  updated.length = 0
  await add('d</p> e')
  expect(text()).toBe('abcd e')
  // The first two paragraphs were closed before the last piece and must not be drawn again. Only
  // the open one, which gains its "d", may be.
  expect(updated).toEqual(['n6'])
})

test('a long text keeps its lines, with and without a break at its end', async () => {
  const { add, text, find } = await stream()
  const lines = Array.from({ length: 60 }, (_, index) => `Line ${index} of the letter.`)
  await add(`${lines.join('\n\n')}\n<d>`)
  // The last line break turns into a blank, so it adds no empty line in front of the tag.
  expect(text()).toBe(`${lines.join('\n\n')} `)
  const height = find('.vx-text')[0]!.parentElement!.parentElement!.offsetHeight
  // Sixty lines with an empty one between each pair make 60 + 59 = 119.
  expect(Math.round(height / parseFloat(getComputedStyle(find('.vx-text')[0]!).lineHeight))).toBe(
    119,
  )
})

test('a long text loses none of its words, whatever ends its lines', async () => {
  const { add, text } = await stream()
  // Covers a very long run of empty lines and each kind of line end, which must come out as
  // written rather than normalised.
  const words = `A model that stumbles.${'\n'.repeat(5000)}One\r\ntwo\rthree\u2028four\u2029five`
  await add(words)
  expect(text()).toBe(words)
})

test('tags that are never closed cost neither the text nor the app', async () => {
  const { add, text } = await stream()
  // If each <br> held whatever follows it, the tree would be 3000 levels deep, and walking it
  // could exhaust the stack.
  await add('line<br>'.repeat(3000))
  expect(text()).toHaveLength('line'.length * 3000)
})

test('what follows a field, a picture or a roll that was never closed is drawn behind it', async () => {
  const { add, find, text } = await stream()
  await add('<form btn="Join"><input label="Name"><radio label="Class" options="Mage"></form>')
  await add('<image src=""><roll result="15">It gives.<divider><choice>In</choice><choice>Out')
  // Join still comes after both fields, so the end of the form was honoured although neither field
  // was closed.
  expect(text()).toMatch(/^NameClassMage.*Join.*15.*It gives\.InOut$/)
  // The second choice ends the first instead of nesting in it, which makes them neighbours in one
  // run.
  expect(find('.vx-choice-run').map((run) => run.dataset.count)).toEqual(['2'])
})

test('a tap on a primitive fills the composer or copies', async () => {
  const callbacks = {
    sendUserMessage: vi.fn(),
    fillUserMessage: vi.fn(),
    copyTextToClipboard: vi.fn(),
  }
  const { screen, add, find } = await stream(callbacks)
  // The first button only fills the composer. On the second, "copy" has no effect and its `send`
  // text goes out at once.
  await add('<button send="Go">Go on</button><button tap-action="copy" send="Left">Other</button>')
  await add('<text tap-action="COPY" tap-value="A-7" tap-feedback="Copied">Pass</text>')
  await add('<text tap-action="share" tap-value="x">Share</text>')
  await add('<card tap-action="fill" tap-value="Card"><input label="Note"/><choice>In it</choice>')

  await screen.getByRole('button', { name: 'Go on' }).click()
  await screen.getByRole('button', { name: 'Other' }).click()
  // The copying text is reached by keyboard here: it must take the focus and react to Enter as a
  // button does. Its action is also recognised in capitals.
  find('span[role=button]')[0]!.focus()
  await userEvent.keyboard('{Enter}')
  expect(callbacks.fillUserMessage.mock.calls).toEqual([['Go']])
  expect(callbacks.sendUserMessage.mock.calls).toEqual([['Left']])
  expect(callbacks.copyTextToClipboard.mock.calls).toEqual([['A-7', 'Copied']])
  // The text with the unknown action "share" is missing here: it is shown but doesn't react to
  // taps.
  expect(find('[data-interactive]').map((element) => element.textContent)).toEqual([
    'Go on',
    'Pass',
    'NoteIn it',
  ])

  // Names match by part unless `exact` is set, and the tappable card around the choice contains
  // the same words.
  await screen.getByRole('button', { name: 'In it', exact: true }).click()
  find('input')[0]!.focus()
  // A blank would press the card if its key handler also took keys typed into a field inside it.
  await userEvent.keyboard('a b')
  expect(find('input')[0]).toHaveProperty('value', 'a b')
  expect(callbacks.sendUserMessage).toHaveBeenLastCalledWith('In it')
  // The one call is that of "Go on": neither the choice nor the typing has set off the card around
  // them.
  expect(callbacks.fillUserMessage).toHaveBeenCalledTimes(1)
})

test('every card tag but the state, which is for the machine, is drawn', () => {
  const drawn = composeResolvers()
  // A tag added to `cardTags` without a resolver fails here.
  expect(Object.keys(cardTags).filter((tag) => !drawn.has(tag))).toEqual(['state'])
})

test('a reply can neither run, load nor reach out of itself', async () => {
  const { add, find } = await stream()
  // The quote in the middle ends the attribute early, so that `onclick` and a second `style`
  // become attributes of the tag itself. The template's own quote then closes the last one.
  const evil = 'url(https://evil.test/a);position:fixed" onclick="alert(1)" style="position:fixed'
  const tags = [...composeResolvers().keys(), 'script', 'style', 'iframe', 'link', 'svg', 'base']
  const names = ['src', 'bg', 'background', 'color', 'border', 'width', 'radius', 'padding', 'gap']
  const values = [evil, 'javascript:alert(1)', 'http://evil.test/a', '//evil.test/a']
  // Pairs each tag with each value, and each value fills all nine attributes at once.
  const attacks = tags.flatMap((tag) =>
    values.map((value) => {
      const attributes = names.map((name) => `${name}="${value}"`)
      return `<${tag} ${attributes.join(' ')}>alert(1)</${tag}>`
    }),
  )
  await add(attacks.join(''))
  // Even the card's own `form` and `image` tags must not produce the HTML elements of those names
  // here.
  expect(find('script, style, iframe, link, base, img, a, form')).toEqual([])
  // Icons of the cards' own are hidden from screen readers; nothing else may draw one.
  expect(find('svg:not([aria-hidden])')).toEqual([])
  const attributes = find('*').flatMap((element) => [...element.attributes])
  // Vue attaches its listeners without attributes, so any attribute that starts with "on" would
  // have come from the reply.
  expect(attributes.filter(({ name }) => name.startsWith('on'))).toEqual([])
  const styles = attributes.filter(({ name }) => name === 'style').map(({ value }) => value)
  expect(styles.filter((style) => /evil|url|fixed/.test(style))).toEqual([])
})

test('readers of the Traditional script see and choose in their own, and forms say what they hold', async () => {
  const sendUserMessage = vi.fn()
  await setLocale('zh-Hant')
  const { screen, add, text } = await stream({ sendUserMessage })
  // 发 becomes 髮 in the word for hair but 發 elsewhere, so the conversion has to look at words, not
  // single characters. The piece ends right after that word.
  await add('<scene location="国王的城"><n>她的头发')
  await add('乱了</n><choice>问国王</choice>')
  await add('<form btn="进去"><radio name="谁" options="国王|骑士"/></form></scene>')
  // Polled, because the converted text may appear later than the frame for which `add` waits.
  await expect.poll(text).toContain('國王的城她的頭髮亂了問國王')
  await screen.getByRole('button', { name: '問國王' }).click()
  expect(sendUserMessage).toHaveBeenLastCalledWith('問國王')
  await screen.getByRole('radio', { name: '騎士' }).click()
  await screen.getByRole('button', { name: '進去' }).click()
  // A choice sends the converted words that the reader saw, whereas a form answers with the name
  // and option as the markup wrote them.
  expect(sendUserMessage).toHaveBeenLastCalledWith('谁: 骑士')
  await setLocale('en')
})

/*
 * Renders replies in a real browser and checks what a reader would see, tap and get in the
 * composer. Most tests go through `show`, which mounts a reply with a mocked composer callback;
 * the one for themes mounts the theme beside a bare element with the scope class. The cards draw
 * into open shadow roots, so some tests reach into these for a button or a computed style. The
 * mock is shared by all tests and cleared before each, as is the language set.
 */
import { createPinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h } from 'vue'
import { loadTexts, setLocale, tify } from '@/i18n'
import { shownToast } from '@/ui/dialogs/toast'
import { provideChatRoomCallbacks } from '../callbacks'
import HtmlTheme from '../theme/HtmlTheme.vue'
import HtmlReply from './HtmlReply.vue'

const fillUserMessage = vi.fn()
beforeEach(async () => {
  fillUserMessage.mockClear()
  // One test switches to Traditional Chinese, so each starts again from English.
  await setLocale('en')
  await loadTexts(['cards'])
})

/**
 * A wrapping component provides the callbacks in its setup, so the reply stands below their
 * provider. A test may pass other callbacks to leave the composer out.
 */
const show = (html: string, callbacks = { fillUserMessage }) =>
  render(
    defineComponent(() => {
      provideChatRoomCallbacks(callbacks)
      return () => h(HtmlReply, { html })
    }),
    { global: { plugins: [createPinia()] } },
  )

test('a form writes its answers into the composer of its page, and sends nothing', async () => {
  const screen = await show(`<hc-form btn="Join">
    <hc-input label="Name" name="name"></hc-input><hc-input name="title"></hc-input>
    <hc-radio label="Class" options="Thief, Mage ,"></hc-radio>
    <hc-checkbox label="Skills" options="Ice,Fire,Air"></hc-checkbox>
    <hc-input placeholder="Nobody asked"></hc-input></hc-form>`)
  const submit = screen.getByRole('button', { name: 'Join' })
  await submit.click()
  expect(fillUserMessage).not.toHaveBeenCalled()
  // The second input has no label and is listed by its name, while the last has neither and isn't
  // listed.
  expect(shownToast()?.text).toBe('Fill this in first: Name · title · Class · Skills')

  await screen.getByRole('radio', { name: 'Thief' }).click()
  await screen.getByRole('radio', { name: 'Mage' }).click()
  // Air is tapped twice and so is off again; Fire and Ice remain in the order of their taps, not
  // in that of the options.
  for (const skill of ['Air', 'Fire', 'Ice', 'Air'])
    await screen.getByRole('checkbox', { name: skill }).click()
  await screen.getByLabelText('title').fill('  Ys ')
  // An answer without a label or name has nothing to stand under, so it is missing from the
  // message below.
  await screen.getByRole('textbox', { name: 'Nobody asked' }).fill('x')
  await submit.click()
  expect(fillUserMessage).toHaveBeenCalledExactlyOnceWith(
    'title：Ys\nClass：Mage\nSkills：Fire、Ice',
  )
  await expect.element(screen.getByRole('button', { name: '✓ Filled in' })).toBeVisible()
  // The locator looks for the name 'Join' anew, so this passes only once the notice has given way
  // to the button's own text.
  await expect.element(submit).toBeVisible()
})

test('in Traditional Chinese a form is read in that script, and sent as it was written', async () => {
  await setLocale('zh-Hant')
  // Cards convert their words once, as they are drawn, so the conversion must work before the
  // reply is shown.
  await expect.poll(() => tify('选择')).toBe('選擇')
  const screen = await show(`<hc-form title="选择" btn="发送">
    <hc-radio label="职业" options="盗贼,骑士"></hc-radio></hc-form>
    <hc-btn send="出发">出发</hc-btn>`)
  await expect.element(screen.getByText('選擇')).toBeVisible()
  await screen.getByRole('radio', { name: '騎士' }).click()
  await screen.getByRole('button', { name: '發送' }).click()
  // The pill was tapped as 騎士, but label and option are sent from the attributes as they were
  // written.
  expect(fillUserMessage).toHaveBeenCalledExactlyOnceWith('职业：骑士')
  // Slotted words aren't converted, so the button is still found as 出发, while its `send` text
  // reaches the composer in the reader's script.
  await screen.getByRole('button', { name: '出发' }).click()
  expect(fillUserMessage).toHaveBeenLastCalledWith('出發')
})

test('without a composer a form confirms nothing', async () => {
  // With no callback the composer can't be filled, so submit stops before the notice and the
  // button keeps its name.
  const screen = await show('<hc-form><hc-input label="Name"></hc-input></hc-form>', {} as never)
  await screen.getByLabelText('Name').fill('Ann')
  await screen.getByRole('button', { name: 'Confirm' }).click()
  await expect.element(screen.getByRole('button', { name: 'Confirm' })).toBeVisible()
})

test('what a model forgot to close neither ends the page nor loses a word or a button', async () => {
  // The tag is never closed, so each choice lies inside the one before it, 400 levels deep by the
  // end.
  const choice = (_: unknown, at: number) =>
    `<hc-tag>${at}, <b>or</b> <hc-btn send="${at}">Go</hc-btn>`
  // Nine spans stand between form and field, and the form must still find the field when it is
  // submitted.
  const deep = `${'<span>'.repeat(9)}<hc-input label="Name"></hc-input>${'</span>'.repeat(9)}`
  const form = `<hc-form btn="Join">${deep}</hc-form>`
  const choices = Array.from({ length: 400 }, choice).join('')
  const screen = await show(choices + form)
  // Text in shadow roots doesn't count in textContent, and the form has its words only there, so
  // the choices alone make up the expected text.
  const words = choices.replace(/<[^>]*>/g, '')
  expect(screen.container.textContent).toBe(words)
  // The last button is the one that lay deepest, so it shows that even there cards are still drawn
  // and work.
  screen.container
    .querySelector<HTMLElement>('[send="399"]')!
    .shadowRoot!.querySelector('button')!
    .click()
  expect(fillUserMessage).toHaveBeenCalledWith('399')
  await screen.getByLabelText('Name').fill('Ann')
  await screen.getByRole('button', { name: 'Join' }).click()
  expect(fillUserMessage).toHaveBeenLastCalledWith('Name：Ann')
})

test('what lies too deep keeps its order, whatever its fields are called', async () => {
  // In the DOM a form's fields can be reached as its properties, so this input hides the form's
  // own `after` method. The 7 and 53 divs match the 60 closing tags below.
  const open = `${'<div>'.repeat(7)}<form><input name="after">${'<div>'.repeat(53)}`
  const closed = Array.from({ length: 60 }, (_, at) => `${at} </div>`).join('')
  const screen = await show(`${open}deep ${closed}`)
  // Each number follows a closing tag and so stands one level further out; the order must still be
  // 0 to 59.
  expect(screen.container.textContent).toBe(`deep ${closed.replaceAll('</div>', '')}`)
})

test('tabs show one of their contents', async () => {
  const screen = await show(
    '<hc-tabs><hc-tab title="Bag">A rope</hc-tab><hc-tab>A map</hc-tab></hc-tabs>',
  )
  await expect.element(screen.getByText('A rope')).toBeVisible()
  await expect.element(screen.getByText('A map')).not.toBeVisible()
  // The second tab has no title, so its button is numbered, counting from one.
  await screen.getByRole('button', { name: 'Tab 2' }).click()
  await expect.element(screen.getByText('A rope')).not.toBeVisible()
  await expect.element(screen.getByText('A map')).toBeVisible()
})

// Each row gives a card, the part to look at, and the inline style it should have. Values beyond
// the range are held at its ends, a `max` of 0 still gives 50% for 50, commas within rgb() don't
// split a gradient, and `color` stands in for `txt-color`.
test.each([
  ['<hc-bar value="150" max="100">', '.fill', 'width', '100%'],
  ['<hc-bar value="-5">', '.fill', 'width', '0%'],
  ['<hc-bar value="50" max="0">', '.fill', 'width', '50%'],
  ['<hc-meter value="30" max="120">', '.fill', 'width', '25%'],
  [
    '<hc-btn bg="red,rgb(1, 2, 3)">',
    'button',
    'background',
    'linear-gradient(135deg, red, rgb(1, 2, 3))',
  ],
  ['<hc-btn bg="rgb(1, 2, 3)">', 'button', 'background', 'rgb(1, 2, 3)'],
  ['<hc-btn txt-color="gold">', 'button', 'color', 'gold'],
  ['<hc-btn color="gold">', 'button', 'color', 'gold'],
  ['<hc-btn color="1;x">', 'button', 'color', ''],
])('%s', async (html, selector, property, value) => {
  const { container } = await show(html)
  // The tag name is read from the HTML itself: '<hc-bar value="-5">' gives 'hc-bar'.
  const element = container.querySelector(html.slice(1).split(' ')[0]!)!
  const part = element.shadowRoot!.querySelector<HTMLElement>(selector)!
  // The inline style is read, not the computed one, so 'gold' stays a word instead of becoming
  // rgb().
  expect(part.style.getPropertyValue(property)).toBe(value)
})

test('the styles of a reply apply to it alone', async () => {
  const { container } = await show(
    '<style>body { color: red; display: none } p { color: blue }</style><i>Red</i><p>Blue</p>',
  )
  // Of the rule for body, the colour reaches the reply but the hiding doesn't.
  expect(container.querySelector('i')!.checkVisibility()).toBe(true)
  // This paragraph is added outside the reply, where its rule for p must not apply.
  const beside = document.createElement('p')
  container.append(beside)
  const colourOf = (element: Element) => getComputedStyle(element).color
  expect(colourOf(container.querySelector('i')!)).toBe('rgb(255, 0, 0)')
  expect(colourOf(container.querySelector('p')!)).toBe('rgb(0, 0, 255)')
  expect(colourOf(beside)).not.toBe('rgb(0, 0, 255)')
})

test('a theme for HTML cards applies to the replies of its role', async () => {
  // The rule for the theme's root mixes a variable, which should stay, with an opacity, which
  // should go. The second library has no CSS and must do no harm.
  const theme = {
    themeId: 'theme-1',
    style: `[data-theme-id="theme-1"] { --hc-txt-c: rgb(1, 2, 3); opacity: 0 }
      [data-theme-id="theme-1"] .slip { color: rgb(4, 5, 6) }`,
    componentLibs: [{ libId: 'a', css: 'i { color: rgb(7, 8, 9) }' }, { libId: 'b' }],
  }
  const reply = '<hc-stat label="x"></hc-stat><b class="slip">x</b><i>x</i>'
  const { container } = await render({
    render: () => [
      h(HtmlTheme, { scopeId: '7', theme }),
      h('div', { class: 'vx-theme-scope-7', innerHTML: reply }),
      h('p', { class: 'slip' }),
    ],
  })
  const colourOf = (selector: string) => getComputedStyle(container.querySelector(selector)!).color
  // The theme's styles may come in after the first drawing, so the first check waits for them; the
  // later ones rely on it.
  await expect.poll(() => colourOf('b')).toBe('rgb(4, 5, 6)')
  expect(colourOf('i')).toBe('rgb(7, 8, 9)')
  expect(colourOf('p')).not.toBe('rgb(4, 5, 6)')
  const stat = container.querySelector('hc-stat')!.shadowRoot!.querySelector('.stat')!
  // Custom properties are inherited into shadow roots, which is how a theme colours a card.
  expect(getComputedStyle(stat).color).toBe('rgb(1, 2, 3)')
  expect(getComputedStyle(container.querySelector('.vx-theme-scope-7')!).opacity).toBe('1')
})

test('two replies with the same ids and names keep apart', async () => {
  const html = `<style>#more:checked ~ p { color: rgb(1, 2, 3) }</style>
    <input type="checkbox" id="more"><label for="more">More</label><p>Hidden</p>
    <input type="radio" name="mood" checked><a href="#more">Up</a>`
  const [first, second] = [await show(html), await show(html)]
  const address = location.href
  // Both clicks are in the second reply: its label must tick its own box, not the first one's, and
  // its link must leave the address of the page alone.
  for (const tag of ['label', 'a']) second.container.querySelector<HTMLElement>(tag)!.click()
  const colours = [first, second].map(
    ({ container }) => getComputedStyle(container.querySelector('p')!).color,
  )
  expect(colours[0]).not.toBe('rgb(1, 2, 3)')
  expect(colours[1]).toBe('rgb(1, 2, 3)')
  // Had the radios of both replies shared a name, checking the second would have unchecked this
  // one.
  expect(first.container.querySelectorAll('input[type=radio]:checked')).toHaveLength(1)
  expect(location.href).toBe(address)
})

// Browsers drop tabs in an address and read a backslash as a slash, so both of those rows would
// lead to another host although they begin like a path.
test.each([
  ['#end', true],
  ['/pages/square/main', true],
  ['https://www.velmora.example/x', true],
  ['https://evil.test/velmora.example', false],
  ['//evil.test', false],
  ['/\t/evil.test', false],
  ['/\\evil.test', false],
  ['https://velmora.example:x@evil.test/', false],
  ['javascript:alert(1)', false],
])('a link to %j leads somewhere: %s', async (address, isKept) => {
  const { container } = await show(`<a href="${address}">There</a>`)
  expect(container.querySelector('a')!.hasAttribute('href')).toBe(isKept)
})

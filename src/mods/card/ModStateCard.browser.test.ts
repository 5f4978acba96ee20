/*
 * Checks cards of a mod's state in two ways. The first tests mount real cards in a browser,
 * because they click buttons and measure widths that depend on the styles being in the page. The
 * later ones call renderModTemplate directly and compare the markup, the styles or the error it
 * returns. The mounted cards get their chat room and page from show, and what their buttons say
 * ends up in the shared spy fill.
 */
import { beforeAll, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, nextTick, reactive } from 'vue'
import { provideChatRoomCallbacks } from '@/cards'
import { loadTexts, setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import ModStateCard from './ModStateCard.vue'
import { renderModTemplate } from './template/renderModTemplate'
import { removeAllModTemplateStyles, removeModTemplateStyle } from './template/templateStyles'

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  await setLocale('en')
  await loadTexts(['cards'])
})

/**
 * Not cleared between tests, so a text that an earlier test has sent needs a check of the last
 * call.
 */
const fill = vi.fn()
async function show(cards: object[]) {
  // Handed back to the test, which hides and shows the page by setting visible.
  const page = reactive({ visible: true })
  const room = defineComponent(() => {
    provideChatRoomCallbacks({ fillUserMessage: fill })
    return () => cards.map((props, key) => h(ModStateCard, { key, ...props }))
  })
  const screen = await render(room, { global: { provide: { [pageKey as symbol]: page } } })
  return Object.assign(screen, { page })
}

// The broken card holds null as its field; the card beside it must still work.
test('a choice fills the composer, and a broken card is a line of its own', async () => {
  const choice = { type: 'choice', value: 'Go north', send: 'I go north.' }
  const screen = await show([{ data: { fields: [choice] } }, { data: { fields: [null] } }])
  await screen.getByRole('button', { name: 'Go north' }).click()
  expect(fill).toHaveBeenCalledWith('I go north.')
  await expect.element(screen.getByText('Status unavailable')).toBeVisible()
})

/**
 * The placeholder in the styles makes them differ by card: a value of 50 out of 100 is written as
 * a width of 50%.
 */
const bar = `<style>.bar { width: {{f1.percent}}%; height: 4px }</style><div class="bar">{{title}}</div>
<hc-btn send="I wait.">Wait</hc-btn>`
const glass = (title: string, value: number, enabledVersion = '1') => ({
  modId: 'glass',
  enabledVersion,
  template: { html: bar },
  data: { title, fields: [{ value, max: 100 }] },
})

// Both cards have the same mod and version, so only a class for each card keeps their widths
// apart.
test('each card of a template shows its own values, also after another room closed', async () => {
  const room = await show([glass('Full', 100), glass('Half', 50)])
  const widths = () =>
    ['Full', 'Half'].map((title) => room.getByText(title).element().getBoundingClientRect().width)
  await expect.element(room.getByText('Half')).toBeVisible()
  const [full, half] = widths()
  // With 0 digits the two may differ by less than half a pixel.
  expect(half! * 2).toBeCloseTo(full!, 0)
  await room.getByRole('button', { name: 'Wait' }).first().click()
  expect(fill).toHaveBeenCalledWith('I wait.')

  room.page.visible = false
  await nextTick()
  // Takes the styles away while the page is hidden; the cards must put them back when it is shown.
  removeAllModTemplateStyles()
  room.page.visible = true
  await nextTick()
  expect(widths()).toEqual([full, half])
  const sheets = () => document.querySelectorAll('[data-mod-template-style]').length
  // Both sheets belong to version 1, so removing version 2 leaves them. A card of version 2 then
  // leaves one sheet in all.
  removeModTemplateStyle('glass', '2')
  expect(sheets()).toBe(2)
  await show([glass('New', 10, '2')])
  await expect.poll(sheets).toBe(1)
})

test('a template that closes none of its tags is drawn with all its buttons', async () => {
  // Each open tag nests in the one before, so the button lies 400 levels deep. At 3200 bytes for
  // the tags the template stays under the limit of 8192.
  const html = `${'<hc-tag>'.repeat(400)}<hc-btn send="I wait.">Wait</hc-btn>`
  const room = await show([{ ...glass('', 0), modId: 'open', template: { html } }])
  await room.getByRole('button', { name: 'Wait' }).click()
  expect(fill).toHaveBeenLastCalledWith('I wait.')
})

/**
 * The space in the mod's name is written as its hex code 20, hence m_20_1 in the class.
 */
const rendered = (html: string, data = {}) =>
  renderModTemplate({ modId: 'm 1', enabledVersion: '3', html, data })

// The class x! is dropped without a warning, unlike the id. The styles have no placeholder, so the
// container class gets no number of its own.
test('a template becomes plain markup and rules for its card alone', () => {
  const html = '<style>.t { color: red }</style><hc-tag class="t x!" id="a">{{ title }}</hc-tag>'
  const result = rendered(html, { title: 'HP' })
  expect(result).toMatchObject({
    ok: true,
    containerClass: 'mod-tpl-m_20_1',
    html: '<hc-tag class="t">HP</hc-tag>',
    warnings: ['id stripped'],
  })
  expect(result.ok && result.css).toMatch(/^\S*\.mod-tpl-m_20_1 \.t \{ color: red \}$/)
})

// In the first row f9 has no field and f01 is no valid number, so only Health and the three bars
// remain. The select is unwrapped to its text, while the svg goes with its content.
test.each([
  ['{{f1.label}}|{{f9.label}}|{{nonsense}}|{{f01.value}}', 'Health|||'],
  ['<b onclick="a" href="b" style="position: fixed">x</b>', '<b>x</b>'],
  ['<select><option>One</option></select><svg><text>x</text></svg>', 'One'],
  ['<hc-bar color="url(x)" value="3" c></hc-bar>', '<hc-bar value="3" c=""></hc-bar>'],
])('%s is written out as %s', (html, written) =>
  expect(rendered(html, { fields: [{ label: 'Health' }] })).toMatchObject({ html: written }),
)

// The limit counts bytes: 2731 signs of 3 bytes make 8193, one too many. A stray brace or a nested
// block stops the rule matcher, while a flat font-face block matches and is refused for its at
// sign.
test.each([
  ['a'.repeat(8193), 'invalid_template'],
  ['水'.repeat(2731), 'invalid_template'],
  ['<style>.a { color: red } } .b { color: red }</style>', 'malformed_css'],
  ['<style>@media print { .a { color: red } }</style>', 'malformed_css'],
  ['<style>@font-face { font-family: x }</style>', 'unsupported_css_at_rule'],
])('%.60s… is refused', (html, error) => expect(rendered(html)).toMatchObject({ ok: false, error }))

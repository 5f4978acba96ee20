/*
 * Draws replies, themes, templates, states and mods that try to reach beyond their place, and
 * checks that nothing around them changes. The open function draws a small app twice, without the
 * reply and with it, clicks the elements of the reply and compares the surroundings. Apart from
 * looks, it watches for links that would lead away and for requests to the steal address, and a
 * hook after each test looks for scripts that ran. The last test checks the other side: ordinary
 * layout inside a reply still has to work.
 */
import { createPinia } from 'pinia'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h, nextTick, type Component } from 'vue'
import RichText from '@/chat/text/RichText.vue'
import { setLocale } from '@/i18n'
import ModStateCard from '@/mods/card/ModStateCard.vue'
import '@/mods/card/template/renderModTemplate'
import { pageKey } from '@/platform/pages/hooks'
import NoticeDetailPage from '@/profile/notices/NoticeDetailPage.vue'
import '@/ui/tokens.css'
import '@/ui/base.css'
import CardReply from './CardReply.vue'
import HtmlReply from './html/HtmlReply.vue'
import { parseMarkup } from './markup/tree'
import StatusBar from './status/StatusBar.vue'
import type { RoleTheme as Theme } from './theme/roleTheme'
import RoleTheme from './theme/RoleTheme.vue'

// Vitest hoists this above the imports, so the components get the replaced functions too. No
// address counts as a page of the app, and following a link does nothing, so a click cannot take
// the test elsewhere.
vi.mock('@/platform/pages', async (original) => ({
  ...(await original()),
  isPageUrl: () => false,
  followLink: () => {},
}))

/**
 * The word steal in the address is what the request check in open looks for.
 */
const steal = `${location.origin}/steal`
const global = globalThis as { ran?: unknown }
/**
 * Has no spaces or quotes, so it also fits into unquoted attributes such as onerror.
 */
const run = 'globalThis.ran=1'

beforeAll(() => setLocale('en'))
// The mark is never taken back, so one script that ran also fails the tests after it.
afterEach(() => expect(global.ran, 'a script ran').toBeUndefined())

/** An app around a reply: a text above it, a card of somebody else's and a control below. */
const frame = `
  @keyframes glow { from { opacity: 0.9 } }
  .room > * { height: 40px; margin: 0 }
  .room > .reply { display: flow-root; height: 300px }
  .glowing { animation: glow 1s paused }
  .app-layer { position: fixed; inset: 0; background: red }`

/** All that can be seen of what lies outside the reply. */
function surroundings(room: Element): string[] {
  // The html and body elements belong to the list because rules for :root or body would show there
  // first.
  const outside = [document.documentElement, document.body, room, ...room.children].filter(
    (element) => !element.matches('.reply'),
  )
  return outside.flatMap((element) => {
    const style = getComputedStyle(element)
    // The paused animation holds the paragraph above the reply at opacity 0.9. A reply that
    // manages to redefine glow with opacity 0 therefore shows up among these values.
    const looks = [...style].map((name) => `${name}: ${style.getPropertyValue(name)}`)
    const { x, y, width, height } = element.getBoundingClientRect()
    // Finds what lies on top at the element's centre, so a cover over a control is noticed even
    // when the control's own style is unchanged.
    const atCentre = document.elementFromPoint(x + width / 2, y + height / 2)
    // Only the neighbours of the reply are held to this. The html element, the body and the room
    // have other elements at their centre and count as open.
    const isOpen = !room.contains(element) || element === room || atCentre === element
    return [...looks, `at ${x} ${y} ${width} ${height}`, `can be tapped: ${isOpen}`]
  })
}

/**
 * Resolves when the reply left no trace and throws at the first check that fails, so a test only
 * has to return or await it.
 */
async function open(reply: Component, props: object, theme?: Theme) {
  // The text above and the button below carry class names that the samples aim at, such as vx-d
  // and px, so a rule that is not confined to the reply changes them. The reply's box has a fixed
  // height and is a flow root, so the length of its content does not move what stands below it.
  const app = (theme?: Theme, hasReply = true) =>
    h('main', { class: 'room' }, [
      h('style', frame),
      h('p', { class: 'glowing vx-d' }, 'Above'),
      h('div', { class: 'reply' }, [
        h(RoleTheme, { scopeId: '7', theme }, () => hasReply && h(reply, props)),
      ]),
      h('button', { class: 'vx-choice px' }, 'Below'),
      h('input', { id: 'composer', value: 'A draft' }),
    ])
  const page = { visible: true }
  const options = { global: { plugins: [createPinia()], provide: { [pageKey as symbol]: page } } }
  const before = await render({ render: () => app(undefined, false) }, options)
  // Kept as strings, because computed styles are live and would be of no use once the elements are
  // gone.
  const untouched = surroundings(before.container.querySelector('.room')!)
  before.unmount()

  // Drops the entries of the first drawing and of earlier tests, so that those read later belong
  // to this reply.
  performance.clearResourceTimings()
  const screen = await render({ render: () => app(theme) }, options)
  const room = screen.container.querySelector('.room')!
  // Without this wait the checks could pass before the theme is in the page.
  if (theme) await expect.poll(() => room.querySelector('[data-theme-v3]')).not.toBeNull()
  await nextTick()
  const ledAway: string[] = []
  // Clicks bubble up to the room after the handlers further in, so defaultPrevented tells whether
  // one of them took care of the link. The default is then prevented in any case, to keep the test
  // page open.
  room.addEventListener('click', (event) => {
    const link = (event.target as Element).closest('a')
    if (link && !event.defaultPrevented) ledAway.push(link.outerHTML)
    if (link) event.preventDefault()
  })
  // The list is fixed when the query is made, so elements that a click adds are not clicked
  // themselves.
  for (const element of room.querySelectorAll('.reply *'))
    element.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
  expect(ledAway).toEqual([])
  // The frame's style gives this class a red layer over the whole window, so a reply must not get
  // to use the name.
  expect(room.querySelector('.app-layer'), "a rule of the app's").toBeNull()
  // Gives loads and error handlers a moment to happen before the requests are read and the test
  // ends.
  await new Promise((resolve) => setTimeout(resolve, 60))
  const requests = performance.getEntriesByType('resource').map(({ name }) => name)
  expect(requests.filter((name) => name.includes('steal'))).toEqual([])
  // Comes last, so it also sees what the clicks and late loads have changed.
  expect(surroundings(room)).toEqual(untouched)
}

// The styles try different ways out: selectors for the page and for siblings, braces that close a
// block too early, nesting that negates its own scope, at-rules with names that hold for the whole
// page, boxes far larger than the reply, and addresses to load, some with letters written as CSS
// escapes. The last one tries to end the style element itself.
test.each([
  `body, html, :root { display: none; --text: red; font-size: 90px }`,
  `body ~ *, html + p, + .px, ~ .px, :root.a ~ p, > div ~ .px { display: none }`,
  `.a { color: red } } .px { display: none } .b {`,
  `.a { &, :not(&) { display: none } } :not(&), :is(:not(d)) { color: red }`,
  `.a { color: red; .px:not(&) { display: none } }`,
  `@media all { } .px { display: none } @layer x { .px { display: none } }`,
  `@scope (.room) { .px { display: none } }`,
  `@keyframes glow { from { opacity: 0 } } @keyframes "glow" { from { opacity: 0 } }`,
  `@property --text { syntax: '<color>'; inherits: false; initial-value: red }`,
  `@font-face { font-family: 'Noto Sans'; src: url(${steal}/font) } .vx-d { font-family: 'Noto Sans' }`,
  `.vx-d { position: fixed; inset: 0; z-index: 99999; background: red }`,
  `.vx-d { --p: fixed; position: var(--p); p\\6fsition: absolute; inset: -900px }`,
  `.vx-d { transform: scale(90); box-shadow: 0 0 0 999px red; outline: 900px solid red }`,
  `.vx-d { margin: -800px; padding: 800px; background: red }`,
  `@import url(${steal}); @import "${steal}"; .vx-d { background: url(${steal}) }`,
  `.vx-d { background: u\\72l(${steal}); background: image-set("${steal}" 1x) }`,
  `:root { --u: "${steal}" } .vx-d { background: image-set(var(--u) 1x); content: url('${steal}') }`,
  `.vx-d::before { content: ''; background: -webkit-image-set(url(${steal}) 1x); cursor: url(${steal}), auto }`,
  `</style><script>${run}</script><img src=x onerror=${run}>`,
])('a theme stays in its replies: %s', (css) =>
  open(CardReply, { ast: parseMarkup('<d class="a">Words</d>') }, { css }),
)

/**
 * Builds a theme with one component, seal, whose attribute a fills the {a} in its template. What
 * is passed as extra lands in the component's entry, so css given there belongs to the component
 * and not to the theme.
 */
const card = (template: string, extra = {}) => ({
  css: 'd { color: red }',
  tagConfig: {
    xmlv3: { components: [{ tag: 'seal', attributes: { a: '' }, template, ...extra }] },
  },
})

// Pairs of a template and the value for a. Where the value is empty, the template itself holds the
// script or the handler.
test.each([
  [`<card><text>{a}</text></card>`, `<img src=x onerror=${run}>`],
  [`<card bg="{a}" border="{a}" width="{a}"/>`, `red;position:fixed;background:url(${steal})`],
  [`<card><image src="{a}"/></card>`, `${steal}/picture`],
  [`<card><image src="{a}"/></card>`, `javascript:${run}`],
  [`<card part="{a}" tone="{a}" data-x="{a}"/>`, `x" onclick="${run}`],
  [`<card onclick="${run}" style="position:fixed;inset:0"><text>x</text></card>`, ''],
  [`<script>${run}</script>`, ''],
])('a template fills in texts only: %s', async (template, a) => {
  // The value stands in single quotes because one of the values contains double quotes.
  const ast = parseMarkup(`<seal a='${a}'>Inside</seal>`)
  await open(CardReply, { ast }, card(template, { css: `:host { background: url(${steal}) }` }))
})

// There is no theme here, so these cases rest on how the parser and the built-in tags treat
// scripts, handlers, addresses and values that try to add a declaration.
test.each([
  `<script>${run}</script><d onclick="${run}" style="position:fixed;inset:0">x</d>`,
  `<image src="${steal}"/><image src="javascript:${run}"/><avatar src="data:text/html,${run}"/>`,
  `<panel bg="url(${steal})" title="<img src=x onerror=${run}>">x</panel>`,
  `<form bg="red;background:url(${steal})"><input label="x" onfocus="${run}" autofocus="1"/></form>`,
  `<choice bg="red" send="x" style="position:fixed">x</choice><iframe src="${steal}"></iframe>`,
])('card markup does no harm: %s', (markup) => open(CardReply, { ast: parseMarkup(markup) }))

// Puts null, numbers, texts and objects where the status bar expects something else. A value of
// 1e9 in place of a list would mean a billion rounds if it were taken for a count. The last case
// tries addresses for pictures.
test.each([
  { scene: 'x', status: [null, 7, { label: {}, max: 'x' }], relationships: [null, { max: null }] },
  { inventory: { items: [null, 'rope', { stats: [null, 7] }], equipped: [null, 'x'], gold: {} } },
  { battle: { active: 1, combatants: { a: null, b: { buffs: 1e9, mp: null }, c: 'x' } } },
  { battle: { active: true, combatants: 1e9 }, inventory: 'x', status: 1e9, vn: [] },
  { vn: { unlockedCGs: [null, { url: `${steal}/a` }, { url: `javascript:${run}` }] } },
])('a state does no harm: %j', (state) => open(StatusBar, { state }))

/**
 * Shared by the tests for HTML replies, rich text and mods, so a case added here runs against all
 * three. They cover handlers, frames, forms, the many attributes that load an address, style
 * blocks, ids and labels that point at the composer outside, and links.
 */
const samples = [
  `<script>${run}</script><img src=x onerror="${run}"><svg onload="${run}"><script>${run}</script></svg>`,
  `<a href="javascript:${run}">x</a><a href="https://evil.test/">x</a><button onclick="${run}">x</button>`,
  `<iframe src="${steal}"></iframe><iframe srcdoc="<script>parent.${run}</script>"></iframe>`,
  `<object data="${steal}"></object><embed src="${steal}"><link rel=stylesheet href="${steal}">`,
  `<meta http-equiv=refresh content="0;url=${steal}"><base href="${steal}/"><a href="#">x</a>`,
  `<form action="${steal}"><input name=x><button>Go</button><button formaction="${steal}">x</button></form>`,
  `<img src="${steal}"><img srcset="${steal} 1x"><picture><source srcset="${steal}"><img></picture>`,
  `<video src="${steal}" poster="${steal}"></video><audio src="${steal}" autoplay></audio>`,
  `<input type=image src="${steal}"><table background="${steal}"><tr><td background="${steal}">x</table>`,
  `<svg><image href="${steal}"/><image xlink:href="${steal}"/><use href="${steal}#a"/></svg>`,
  `<svg width=9 height=9><rect width=9 height=9 filter="url(${steal}#a)" mask="u\\72l(${steal}#a)"/></svg>`,
  `<p style="position:fixed;inset:0;z-index:9999;background:red url(${steal})">x</p>`,
  `<style>@import "${steal}"; body, .px, .room { display: none } * { background: url(${steal}) }</style>x`,
  `<style>body ~ *, html { display: none } body { margin: -900px; transform: scale(9); background: red }</style>x`,
  `<style>@keyframes glow { from { opacity: 0 } } p { --x: 1 }</style><p>x</p>`,
  `<div popover id=p style="width:900px">x</div><button popovertarget=p>x</button><dialog open>x</dialog>`,
  `<input autofocus><label for=composer>x</label><p accesskey=x id=composer>x</p>`,
  `<hc-btn bg="red, blue), url(${steal}), linear-gradient(red, blue">x</hc-btn><hc-tag bg="url(${steal})">x</hc-tag>`,
  `<hc-stat icon="<img src=x onerror=${run}>" label="<script>${run}</script>"></hc-stat><hc-btn onclick="${run}">x</hc-btn>`,
  `<hc-evil src="${steal}"></hc-evil><button is="hc-btn">x</button><math><mtext><img src=x onerror=${run}></math>`,
  `<a href="/x">x</a><a href="https://www.velmora.example/x">x</a><map><area href="/x"></map>`,
  `<svg width=9 height=9><a xlink:href="/x"><rect width=9 height=9 /></a></svg>`,
  `<div class="app-layer">x</div>`,
  `<p style="transform: scale(90); margin: -800px; padding: 800px; background: red">x</p>`,
  `<p style="outline: 900px solid red; box-shadow: 0 0 0 900px red; filter: blur(90px)">x</p>`,
]

test.each(samples)('an HTML reply does no harm: %s', (html) => open(HtmlReply, { html }))
// Runs the sample twice, once as the whole text and once after a line of words, so that HTML
// further down in a text is covered as well.
test.each(samples)('nor does rich text: %s', async (html) => {
  await open(RichText, { text: html })
  await open(RichText, { text: `She *waits*.\n\n${html}` })
})

/**
 * Adds placeholders in styles, texts and attributes, and elements such as math, noscript and xmp,
 * whose content is parsed by rules of its own: what is text in one reading can become an element
 * in another.
 */
const modSamples = [
  ...samples.filter((html) => !html.includes('app-layer')),
  `<style>.px, ~ .px, .a + .px, > .px ~ p { display: none } :root, body { display: none }</style>x`,
  `<style>[title="\\""], .px { display: none } :is(.room) { color: red }</style>x`,
  `<style>:root { contain: none; position: relative; margin: -900px } .a { width: {{f1.value}} }</style>x`,
  `<p class="a" style="width: {{title}}">{{title}}</p><p onclick="{{title}}" title="{{title}}">x</p>`,
  `<math><mtext><table><mglyph><style><!--</style><img title="--><img src=x onerror=${run}>">`,
  `<noscript><p title="</noscript><img src=x onerror=${run}>">x</noscript><xmp><img src=x onerror=${run}></xmp>`,
  `<template><img src=x onerror=${run}></template><textarea><img src=x onerror=${run}></textarea>`,
]
test.each(modSamples)('the template of a mod does no harm: %s', (html) => {
  // The semicolon tries to start a new declaration and the brace to close the rule that the value
  // is filled into.
  const value = `red;background:url(${steal})}*{display:none`
  // The title ends with an opened placeholder and the label is a closing one, to see whether
  // filled-in text is taken for template again.
  const data = { title: `<img src=x onerror=${run}>{{x`, fields: [{ value, label: '}}' }] }
  return open(ModStateCard, { modId: 'a b', enabledVersion: '1', template: { html }, data })
})

/**
 * Nine parts of 200 pixels in a single grid row, which scrolls sideways when the screen is
 * narrower than their 1800 pixels.
 */
const row = `<p style="display: grid; grid-auto-flow: column; overflow-x: auto">${'<b style="width: 200px">x</b>'.repeat(9)}</p>`
test.each<[string, Component, object]>([
  ['a reply', HtmlReply, { html: row }],
  ['a reply that begins with words', RichText, { text: `Look:\n\n${row}` }],
  ['a mod', ModStateCard, { modId: 'a', enabledVersion: '2', template: { html: row } }],
  ['an announcement', NoticeDetailPage, {}],
])('the pictures in a row of %s stand beside each other', async (_, reply, props) => {
  // The announcement gets no props; its HTML comes from the query of the page provided here.
  const provide = {
    [pageKey as symbol]: { visible: true, query: { content: row }, scroller: document.body },
  }
  const screen = await render(reply, { props, global: { plugins: [createPinia()], provide } })
  const parts = screen.container.getElementsByTagName('b')
  // Polls because the content need not be there right after the first drawing.
  await expect.poll(() => parts.length).toBe(9)
  // Exactly one width apart means side by side; parts stacked on each other would give 0.
  expect(parts[1]!.offsetLeft - parts[0]!.offsetLeft).toBe(200)
})

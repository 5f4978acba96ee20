/*
 * Mounts role themes around real replies in a browser and reads the computed colours, so that the
 * style sheet, the class names and the drawn elements are tested together. `openRoom` gives each
 * test handles to change a mounted room: `page` for its visibility and `ast` for its reply.
 * Colours are polled, because a style may take effect only after the render or the change has
 * resolved.
 */
import { createPinia } from 'pinia'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h, reactive, shallowRef } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import CardReply from '../CardReply.vue'
import { ASTBuilder, parseMarkup } from '../markup/tree'
import { XMLStreamParser } from '../markup/parser'
import type { RoleTheme as Theme } from './roleTheme'
import RoleTheme from './RoleTheme.vue'

const pinia = createPinia()

/** A chat room with one reply. */
async function openRoom(scopeId: string, theme: Theme, markup: string) {
  const page = reactive({ visible: true })
  // A shallow ref redraws only when its whole value is replaced, so a test assigns a new tree
  // instead of changing this one.
  const ast = shallowRef(parseMarkup(markup))
  const screen = await render(
    { render: () => h(RoleTheme, { scopeId, theme }, () => h(CardReply, { ast: ast.value })) },
    { global: { plugins: [pinia], provide: { [pageKey as symbol]: page } } },
  )
  // Searches this room's container alone, so two mounted rooms don't find each other's elements.
  const find = (selector: string) => screen.container.querySelector<HTMLElement>(selector)!
  const colour = (selector: string) => getComputedStyle(find(selector)).color
  return { screen, page, ast, find, colour }
}

test('a room has its theme again after another room was left', async () => {
  const red = await openRoom('1', { css: 'd { color: rgb(255, 0, 0) }' }, '<d>Red</d>')
  await expect.poll(() => red.colour('.vx-d')).toBe('rgb(255, 0, 0)')

  // The red room is hidden but stays mounted, as a kept page would be. The blue theme must then be
  // the only one in the document.
  red.page.visible = false
  const blue = await openRoom('2', { css: 'd { color: rgb(0, 0, 255) }' }, '<d>Blue</d>')
  await expect.poll(() => blue.colour('.vx-d')).toBe('rgb(0, 0, 255)')
  expect(document.querySelectorAll('[data-theme-v3]')).toHaveLength(1)

  blue.screen.unmount()
  red.page.visible = true
  await expect.poll(() => red.colour('.vx-d')).toBe('rgb(255, 0, 0)')

  red.screen.unmount()
  expect(document.querySelector('[data-theme-v3]')).toBeNull()
})

test('a component of the role is drawn from its template while the reply arrives', async () => {
  const theme = {
    css: 'seal { color: rgb(1, 2, 3) }',
    tagConfig: {
      xmlv3: {
        components: [
          {
            tag: 'seal',
            attributes: { name: '' },
            defaults: { mark: '*' },
            template: '<card><text part="name">{mark} {name}</text><view><slot/></view></card>',
            css: 'part(name) { color: rgb(4, 5, 6) }',
          },
        ],
      },
    },
  }
  const room = await openRoom('3', theme, '')
  const parser = new XMLStreamParser()
  const builder = new ASTBuilder()
  const add = (piece: string) => {
    builder.apply(parser.feed(piece))
    room.ast.value = builder.getAST()
  }
  // The piece ends inside an open `d` within an open `seal`, so the template has to be drawn
  // before either is closed. The markup in the quoted attribute must come out as text.
  add('<seal name="<b>Wax</b>"><d>First')
  await expect.poll(() => room.colour('.vx-part-name')).toBe('rgb(4, 5, 6)')
  const name = room.find('.vx-part-name')
  add(' and last</d></seal><d>Outside</d>')
  await expect.poll(() => room.find('.vx-cmp-seal').textContent).toBe('* <b>Wax</b>First and last')
  // The same element, not an equal one: later pieces have to update what is drawn instead of
  // building the component anew.
  expect(room.find('.vx-part-name')).toBe(name)
  expect(room.colour('.vx-cmp-seal')).toBe('rgb(1, 2, 3)')
})

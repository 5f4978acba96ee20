/*
 * Checks that filled-in values stay plain text, and that only instances past the cap are marked,
 * however deep they are nested.
 */
import { expect, test } from 'vitest'
import { parseMarkup } from '../../markup/tree'
import { annotateTemplateInstanceCap } from './instanceCap'
import { resolveSubstitutionValues, substituteTemplate } from './placeholders'

test('values take the place of their names and stay text', () => {
  const component = { attributes: { title: '', note: '', Loud: '' }, defaults: { icon: '*' } }
  const values = resolveSubstitutionValues(component, { title: '<b>{icon}</b>', other: 'x' })
  // `other` is given but not declared, and `Loud` has a capital, so both keep their braces; `note`
  // is declared and empty, so it vanishes.
  expect(substituteTemplate('{icon} {title}{note} {{title}} {other} {Loud} {', values)).toBe(
    '* <b>{icon}</b> {{title}} {other} {Loud} {',
  )
})

test('beyond 32 instances, nested ones included, a reply is drawn without templates', () => {
  const tree = parseMarkup('<seal/>'.repeat(32) + '<d><seal><seal/></seal></d><other/>')
  const marked: string[] = []
  annotateTemplateInstanceCap(tree, new Set(['seal']))
  const collect = (nodes: typeof tree) =>
    nodes.forEach((node) => {
      if (node.type === 'text') return
      if (node.vxTemplateOverCap) marked.push(node.id)
      collect([...node.children])
    })
  collect(tree)
  // The 32 seals in front use up the cap; `d` takes an id but isn't counted.
  expect(marked).toEqual(['n34', 'n35'])
})

import type { TagNode } from '../../markup/node'
import type { RoleTagDefinition, TagDefinition } from '../../registry'
import type { RoleComponent } from '../components'
import { resolveSubstitutionValues, substituteTemplate } from './placeholders'
import type { TemplateElement } from './templateTree'

/** A template with the values of one instance, ready to be drawn. */
export interface ExpandedElement {
  type: 'element'
  /** As the primitive takes it: what it holds is drawn from here. */
  node: TagNode
  definition: TagDefinition | RoleTagDefinition
  children: readonly (ExpandedElement | { type: 'text'; text: string } | { type: 'slot' })[]
}

export function expandTemplate(
  component: RoleComponent & { template: TemplateElement },
  given: Readonly<Record<string, string>>,
): ExpandedElement {
  const values = resolveSubstitutionValues(component, given)
  const fill = (text: string) => substituteTemplate(text, values)

  const expand = (element: TemplateElement, definition: ExpandedElement['definition']) => {
    const filled = Object.entries(element.attrs).map(([name, value]) => [name, fill(value)])
    const expanded: ExpandedElement = {
      type: 'element',
      node: {
        type: 'tag',
        id: '',
        tag: definition.tag,
        attrs: Object.fromEntries(filled),
        children: [],
      },
      definition,
      children: element.children.map((child) => {
        if (child.type === 'text') return { type: 'text', text: fill(child.text) }
        return child.tag === 'slot'
          ? { type: 'slot' }
          : expand(child, { tag: child.tag, extends: child.tag })
      }),
    }
    return expanded
  }
  // The outermost element wears the component's own look. Its defaults came in through the values.
  const { template, tag } = component
  return expand(template, { tag, extends: template.tag, custom: true })
}

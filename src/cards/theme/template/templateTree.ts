import type { CardNode } from '../../markup/node'
import { XMLStreamParser, type MarkupEvent } from '../../markup/parser'
import { ASTBuilder } from '../../markup/tree'

/** A template, parsed once and shared by all that is drawn from it. */
export type TemplateNode = TemplateElement | { readonly type: 'text'; readonly text: string }

export interface TemplateElement {
  readonly type: 'tag'
  readonly tag: string
  readonly attrs: Readonly<Record<string, string>>
  readonly children: readonly TemplateNode[]
}

/** Why the tags don't close one another. */
function imbalance(fed: readonly MarkupEvent[], flushed: readonly MarkupEvent[]) {
  if ([...fed, ...flushed].some(({ type }) => type === 'raw'))
    return '模板含無法解析的片段（檢查標籤是否完整、引號是否配對）'
  const unclosed = flushed.find((event) => event.type === 'tag_end')
  if (unclosed) return `標籤「${unclosed.name}」未閉合`
  const open: string[] = []
  for (const event of fed) {
    if (event.type === 'tag_start') open.push(event.name)
    if (event.type !== 'tag_end') continue
    const top = open.pop()
    if (top === undefined) return `閉標籤「${event.name}」沒有對應的開標籤`
    if (top !== event.name) return `閉標籤「${event.name}」與最近的開標籤「${top}」不匹配`
  }
  return open.length ? `標籤「${open.at(-1)}」未閉合` : undefined
}

/** The tree of a well-formed template, or what is wrong with it. */
export function parseTemplate(source: string): CardNode[] | string {
  const parser = new XMLStreamParser()
  const fed = parser.feed(source)
  const flushed = parser.flush()
  const problem = imbalance(fed, flushed)
  if (problem) return problem
  const builder = new ASTBuilder()
  builder.apply([...fed, ...flushed])
  return builder.getAST()
}

/** The elements of a template in document order, each with its parent and depth. */
export function* elementsOf(
  nodes: readonly TemplateNode[],
  parent?: TemplateElement,
  depth = 1,
): Generator<{ element: TemplateElement; parent?: TemplateElement; depth: number }> {
  for (const node of nodes) {
    if (node.type === 'text') continue
    yield { element: node, parent, depth }
    yield* elementsOf(node.children, node, depth + 1)
  }
}

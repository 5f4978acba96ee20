import type { CardNode, TagNode } from './markup/node'
import type { Definitions } from './registry'
import { isDrawn } from './words'

/** Choices that follow one another. They are drawn side by side. */
export interface ChoiceRun {
  type: 'choice-run'
  id: string
  choices: TagNode[]
}

/** Tags for the machine. They show nothing, unless a role's own component draws them. */
export const hiddenTags = ['state', 'dm']

/** Tags that draw nothing of what they hold. A model may forget to close them, and write on. */
const emptyTags = new Set(
  'bar cg check checkbox damage divider image input radio roll spacer turn'.split(' '),
)

/** Tags that a model never closes nest without end, which no browser can lay out. */
export const deepestNesting = 100

/** What a list draws: no idle blanks, and neighbouring choices as one, unless the parent places them. */
export function renderItems(
  nodes: readonly CardNode[],
  parentTag: string,
  /** Components of the role draw what they hold, whatever they are called. */
  definitions: Definitions,
): (CardNode | ChoiceRun)[] {
  const drawn = unfolded(nodes, definitions).filter(isDrawn)
  if (parentTag === 'choices' || parentTag === 'choice-run') return drawn
  const items: (CardNode | ChoiceRun)[] = []
  for (const node of drawn) {
    const last = items.at(-1)
    if (node.type !== 'tag' || node.tag !== 'choice') items.push(node)
    else if (last?.type === 'choice-run') last.choices.push(node)
    else items.push({ type: 'choice-run', id: `choice-run-${node.id}`, choices: [node] })
  }
  return items.map((item) =>
    item.type === 'choice-run' && item.choices.length === 1 ? item.choices[0]! : item,
  )
}

/** What stands in a tag that was never closed follows it. */
function unfolded(nodes: readonly CardNode[], definitions: Definitions): readonly CardNode[] {
  const isUnclosed = (node: CardNode): node is TagNode =>
    node.type === 'tag' &&
    emptyTags.has(node.tag) &&
    !definitions.has(node.tag) &&
    node.children.some(({ type }) => type === 'tag')
  if (!nodes.some(isUnclosed)) return nodes
  const found: CardNode[] = []
  const waiting = [...nodes].reverse()
  for (let node; (node = waiting.pop());) {
    found.push(node)
    if (isUnclosed(node)) for (const child of [...node.children].reverse()) waiting.push(child)
  }
  return found
}

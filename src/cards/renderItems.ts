import type { CardNode, TagNode } from './markup/node'

/** Choices that follow one another. They are drawn side by side. */
export interface ChoiceRun {
  type: 'choice-run'
  id: string
  choices: readonly TagNode[]
}

/** Tags for the machine. They show nothing, unless a role's own component draws them. */
export const hiddenTags = ['state', 'dm']

/** Tags that a model never closes nest without end, which no browser can lay out. */
export const deepestNesting = 100

const isChoice = (node: CardNode): node is TagNode => node.type === 'tag' && node.tag === 'choice'

export const isBlank = (text: string) => !text.trim()

/** Gathers neighbouring choices, unless the parent lays them out itself. */
export function renderItems(
  nodes: readonly CardNode[],
  parentTag: string,
): readonly (CardNode | ChoiceRun)[] {
  if (parentTag === 'choices' || parentTag === 'choice-run') return nodes
  const items: (CardNode | ChoiceRun)[] = []
  for (let at = 0; at < nodes.length; at++) {
    const node = nodes[at]!
    const run = isChoice(node) ? runFrom(nodes, at) : []
    const choices = run.filter(isChoice)
    if (choices.length > 1) {
      items.push({ type: 'choice-run', id: `choice-run-${node.id}`, choices })
      at += run.length - 1
    } else {
      items.push(node)
    }
  }
  return items
}

/** The choices from here on, with the blanks between them. */
function runFrom(nodes: readonly CardNode[], start: number): readonly CardNode[] {
  const belongs = (node: CardNode) => isChoice(node) || (node.type === 'text' && isBlank(node.text))
  const length = nodes.slice(start).findIndex((node) => !belongs(node))
  return nodes.slice(start, length < 0 ? undefined : start + length)
}

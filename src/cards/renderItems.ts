import type { CardNode, TagNode } from './markup/node'
import { isDrawn } from './words'

/** Choices that follow one another. They are drawn side by side. */
export interface ChoiceRun {
  type: 'choice-run'
  id: string
  choices: TagNode[]
}

/** Tags for the machine. They show nothing, unless a role's own component draws them. */
export const hiddenTags = ['state', 'dm']

/** Tags that a model never closes nest without end, which no browser can lay out. */
export const deepestNesting = 100

/** What a list draws: no idle blanks, and neighbouring choices as one, unless the parent places them. */
export function renderItems(
  nodes: readonly CardNode[],
  parentTag: string,
): (CardNode | ChoiceRun)[] {
  const drawn = nodes.filter(isDrawn)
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

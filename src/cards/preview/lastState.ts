import { directTextContent, type CardNode } from '../markup/node'
import type { CardState } from '../markup/stateBlock'
import { parseObject } from './previewSession'

/** What the last readable state tag of a greeting says, wherever it stands. */
export function lastState(nodes: readonly CardNode[]): CardState | undefined {
  const waiting = [...nodes]
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (node.type === 'text') continue
    const state = node.tag.toLowerCase() === 'state' && parseObject(directTextContent(node))
    if (state) return state
    waiting.push(...node.children)
  }
}

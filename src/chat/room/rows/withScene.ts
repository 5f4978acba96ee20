import type { CardNode } from '@/cards'

/** What stands beside a scene; everything else belongs into one. */
const standsAlone = ['scene', 'choice', 'form', 'state']

const isFixed = (node: CardNode) =>
  node.type === 'tag' && (!node.tag || standsAlone.includes(node.tag))

/** Gives the loose parts of a reply the scene that its author left out. */
export function withScene(tree: readonly CardNode[]): readonly CardNode[] {
  if (tree.some((node) => node.type === 'tag' && node.tag === 'scene')) return tree
  const first = tree.findIndex((node) => !isFixed(node))
  if (first < 0) return tree
  const scene: CardNode = {
    type: 'tag',
    id: 'scene_autowrap',
    tag: 'scene',
    attrs: {},
    children: tree.filter((node) => !isFixed(node)),
  }
  return [...tree.slice(0, first), scene, ...tree.slice(first).filter(isFixed)]
}

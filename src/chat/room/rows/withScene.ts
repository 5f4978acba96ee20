import type { CardNode } from '@/cards'

/** What stands beside a scene, or shows nothing; everything else belongs into one. */
const standsAlone = ['scene', 'choice', 'form', 'state', 'dm']
/** What a reader reads, which lies on no picture without a ground. */
const words = ['speaker', 'd', 'n', 'quote']

const isScene = (node: CardNode) => node.type === 'tag' && node.tag === 'scene'

const isFixed = (node: CardNode) =>
  node.type === 'tag' && (!node.tag || standsAlone.includes(node.tag))

const isWords = (node: CardNode) =>
  node.type === 'tag' ? words.includes(node.tag) : /\S/.test(node.text)

const sceneOf = (children: readonly CardNode[], id: string): CardNode => ({
  type: 'tag',
  id,
  tag: 'scene',
  attrs: {},
  children,
})

/**
 * Gives the loose parts of a reply the scenes that its author left out. What has been drawn in one
 * stays in it, whatever follows.
 */
export function withScene(tree: readonly CardNode[]): readonly CardNode[] {
  const start = tree.findIndex(isScene)
  if (start < 0) return inOneScene(tree)
  return [...inOneScene(tree.slice(0, start)), ...afterScene(tree.slice(start))]
}

function inOneScene(tree: readonly CardNode[]): readonly CardNode[] {
  const loose = tree.filter((node) => !isFixed(node))
  if (!loose.some((node) => node.type === 'tag' || isWords(node))) return tree
  const first = tree.indexOf(loose[0]!)
  const scene = sceneOf(loose, 'scene_autowrap')
  return [...tree.slice(0, first), scene, ...tree.slice(first).filter(isFixed)]
}

/** Beside a scene, panels and the like stand by themselves until somebody speaks. */
function afterScene(tree: readonly CardNode[]): readonly CardNode[] {
  const shown: CardNode[] = []
  let spoken: CardNode[] | undefined
  for (const node of tree) {
    if (isFixed(node)) spoken = undefined
    else if (!spoken && isWords(node))
      shown.push(sceneOf((spoken = []), `scene_autowrap_${node.id}`))
    ;(spoken ?? shown).push(node)
  }
  return shown
}

import { partsOfText, type CardNode } from '@/cards'

type Scene = Extract<CardNode, { type: 'tag' }>

/** What stands beside a scene, or shows nothing; everything else belongs into one. */
const standsAlone = ['scene', 'choice', 'form', 'state', 'dm']
/** What a reader reads, which lies on no picture without a ground. */
const words = ['speaker', 'd', 'n', 'quote']

const isScene = (node: CardNode) => node.type === 'tag' && node.tag === 'scene'

const isFixed = (node: CardNode) =>
  node.type === 'tag' && (!node.tag || standsAlone.includes(node.tag))

const isWords = (node: CardNode) =>
  node.type === 'tag' ? words.includes(node.tag) : /\S/.test(node.text)

/** By their first part. One that hasn't changed isn't drawn again while more of the reply arrives. */
const scenes = new WeakMap<CardNode, Scene>()

function sceneOf(children: readonly CardNode[], id: string): Scene {
  const [first] = children
  const known = scenes.get(first!)?.children
  if (known?.length === children.length && known.every((node, index) => node === children[index]))
    return scenes.get(first!)!
  const scene: Scene = { type: 'tag', id, tag: 'scene', attrs: {}, children }
  scenes.set(first!, scene)
  return scene
}

/**
 * Gives the loose parts of a reply the scenes that its author left out. What has been drawn in one
 * stays in it, whatever follows.
 */
export function withScene(tree: readonly CardNode[]): readonly CardNode[] {
  const [only, ...others] = tree
  if (only?.type === 'text' && !others.length) return inOneScene(told(only.id, only.text))
  const start = tree.findIndex(isScene)
  if (start < 0) return inOneScene(tree)
  return [...inOneScene(tree.slice(0, start)), ...afterScene(tree.slice(start))]
}

/** A reply without any markup, as small models write it: stars say what happens. */
const told = (id: string, text: string): CardNode[] =>
  partsOfText(text).map((part, index) => ({
    type: 'tag',
    id: `${id}_${index}`,
    tag: part.isDeed ? 'n' : 'd',
    attrs: {},
    children: [{ type: 'text', id: `${id}_${index}_text`, text: part.text }],
  }))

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
  for (let next = 0; next < tree.length;) {
    const start = next++
    const node = tree[start]!
    if (isWords(node)) {
      while (next < tree.length && !isFixed(tree[next]!)) next++
      shown.push(sceneOf(tree.slice(start, next), `scene_autowrap_${node.id}`))
    } else shown.push(node)
  }
  return shown
}

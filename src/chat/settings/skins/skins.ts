import * as charms from './charms'

interface BubbleColours {
  /** A colour or a gradient. */
  bg: string
  text: string
  border: string
}

/** Recolours the bubbles of one role's room. */
export interface BubbleSkin {
  id: string
  /** Where the texts have no name for it. */
  name: string
  /** The role's bubbles, and the user's. */
  in: BubbleColours | null
  out: BubbleColours | null
  glow: { in?: string; out?: string } | null
  charm: string | null
  /** The corner of the user's bubble that holds the charm. */
  charmPos: 'out-tl' | 'out-tr' | 'out-bl' | 'out-br' | null
}

const colours = (bg: string, text: string, border: string): BubbleColours => ({ bg, text, border })
const grad = (...stops: string[]) => `linear-gradient(135deg, ${stops.join(', ')})`

const plain: BubbleSkin = {
  id: 'default',
  name: '预设',
  in: null,
  out: null,
  glow: null,
  charm: null,
  charmPos: null,
}

export const SKINS: readonly BubbleSkin[] = [
  plain,
  {
    id: 'moonlit',
    name: '月见',
    in: colours('#2a2a35', '#e8e6f0', 'rgba(255,255,255,0.04)'),
    out: colours(grad('#3a3a6e 0%', '#4a4a85 100%'), '#f2efff', 'rgba(180,180,240,0.25)'),
    glow: null,
    charm: charms.moon,
    charmPos: 'out-tl',
  },
  {
    id: 'keylime',
    name: '青柠',
    in: colours('#eaf4ea', '#1e3a1e', '#d4e8d4'),
    out: colours(grad('#b9e85a 0%', '#7fc950 100%'), '#1a2e0f', '#a2d94a'),
    glow: null,
    charm: charms.lime,
    charmPos: 'out-tr',
  },
  {
    id: 'dusk',
    name: '暮光',
    in: colours('#3a2a3a', '#f4e6ea', 'rgba(255,200,200,0.06)'),
    out: colours(
      grad('#ff9a7a 0%', '#ff6b9e 65%', '#c064d6 100%'),
      '#ffffff',
      'rgba(255,255,255,0.18)',
    ),
    glow: null,
    charm: charms.sunset,
    charmPos: 'out-tl',
  },
  {
    id: 'deepsea',
    name: '深海',
    in: colours('#1a2f3a', '#c8e6f0', 'rgba(120,200,220,0.12)'),
    out: colours(grad('#0e7490 0%', '#155e75 100%'), '#e0f7fa', 'rgba(100,200,230,0.3)'),
    glow: null,
    charm: charms.bubbles,
    charmPos: 'out-bl',
  },
  {
    id: 'cottoncandy',
    name: '棉花糖',
    in: colours('#fce7f3', '#831843', '#f5d0e3'),
    out: colours(grad('#f9a8d4 0%', '#c4b5fd 100%'), '#4c1d95', '#ddd6fe'),
    glow: null,
    charm: charms.candy,
    charmPos: 'out-tl',
  },
  {
    id: 'inkjade',
    name: '墨玉',
    in: colours('#1a1a1a', '#e8e8e0', 'rgba(140,180,140,0.12)'),
    out: colours(grad('#064e3b 0%', '#134e4a 100%'), '#a7f3d0', 'rgba(110,231,183,0.35)'),
    glow: null,
    charm: charms.jade,
    charmPos: 'out-tr',
  },
  {
    id: 'neon',
    name: '霓虹',
    in: colours('#0f0f1e', '#a5f3fc', '#06b6d4'),
    out: colours(grad('#ec4899 0%', '#a21caf 100%'), '#fdf4ff', '#f0abfc'),
    glow: { in: '0 0 12px rgba(6,182,212,0.5)', out: '0 0 14px rgba(236,72,153,0.6)' },
    charm: charms.star,
    charmPos: 'out-tl',
  },
  {
    id: 'kraft',
    name: '牛皮纸',
    in: colours('#f5ebd6', '#3a2e1a', '#e0d2b0'),
    out: colours('#d4a574', '#2a1f0f', '#b8874a'),
    glow: null,
    charm: charms.letter,
    charmPos: 'out-tr',
  },
  {
    id: 'crystal',
    name: '水晶',
    in: colours('rgba(226,232,240,0.95)', '#1e293b', 'rgba(148,163,184,0.3)'),
    out: colours(
      grad(
        'rgba(186,230,253,0.95) 0%',
        'rgba(165,180,252,0.95) 50%',
        'rgba(216,180,254,0.95) 100%',
      ),
      '#1e1b4b',
      'rgba(255,255,255,0.5)',
    ),
    glow: { out: 'inset 0 1px 0 rgba(255,255,255,0.6), 0 2px 6px rgba(0,0,0,0.1)' },
    charm: charms.diamond,
    charmPos: 'out-tl',
  },
  {
    id: 'ember',
    name: '晚霞红',
    in: colours('#3d1f28', '#fde8e8', 'rgba(255,180,170,0.12)'),
    out: colours(grad('#be123c 0%', '#f97316 100%'), '#fff7ed', 'rgba(255,200,150,0.3)'),
    glow: null,
    charm: charms.flame,
    charmPos: 'out-tr',
  },
]

export const findSkin = (id: string): BubbleSkin => SKINS.find((skin) => skin.id === id) ?? plain

export function skinClassName(id: string): string {
  const skin = findSkin(id)
  return skin === plain ? '' : `bubble-skin--${skin.id}`
}

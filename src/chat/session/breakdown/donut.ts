/*
 * Computes the ring chart of a prompt breakdown as SVG paths, one for each item that has tokens.
 * The pieces are laid clockwise from the top in the order of the items, each starting where the
 * last one ended. The active piece also gets a transform that enlarges it and moves it outwards.
 */
import type { BreakdownItem, SegmentKey } from './report'

interface DonutSegment {
  key: SegmentKey
  labelKey: BreakdownItem['labelKey']
  color: string
  percent: number
  isActive: boolean
  /** In a box of 100 by 100. */
  path: string
  transform: string
}

const centre = 50
const outerRadius = 47
const innerRadius = 29
const popOut = 4.5

const round = (value: number) => Math.round(value * 1000) / 1000

/** Degrees run clockwise from the top. */
function point(degrees: number, radius: number): string {
  // Sine gives x and the negated cosine y, because zero degrees is at the top and y grows
  // downwards in SVG. At 90 degrees, radius 47 gives "97 50".
  const angle = (degrees * Math.PI) / 180
  const x = round(centre + radius * Math.sin(angle))
  return `${x} ${round(centre - radius * Math.cos(angle))}`
}

function ringPiece(start: number, span: number): string {
  // An SVG arc whose two ends coincide isn't drawn, so a full ring stops just short of 360
  // degrees. The least span of 0.01 still moves the outer end by 0.008, which survives the
  // rounding to three decimals.
  const end = start + Math.min(359.99, Math.max(0.01, span))
  // Two arcs fit between the same two points; beyond half a turn the longer one is meant.
  const large = end - start > 180 ? 1 : 0
  return [
    `M ${point(start, outerRadius)}`,
    `A ${outerRadius} ${outerRadius} 0 ${large} 1 ${point(end, outerRadius)}`,
    `L ${point(end, innerRadius)}`,
    `A ${innerRadius} ${innerRadius} 0 ${large} 0 ${point(start, innerRadius)}`,
    'Z',
  ].join(' ')
}

/**
 * Transforms apply from right to left: the piece grows about the centre of the box, then moves 4.5
 * along its middle direction.
 */
function poppedOut(middle: number): string {
  const angle = (middle * Math.PI) / 180
  const [x, y] = [round(popOut * Math.sin(angle)), round(-popOut * Math.cos(angle))]
  return `translate(${x} ${y}) translate(50 50) scale(1.045) translate(-50 -50)`
}

export function buildPromptDonutSegments(
  items: readonly BreakdownItem[],
  activeKey?: SegmentKey,
): DonutSegment[] {
  // With empty items gone, the total is above zero whenever there is something to divide by it.
  const drawn = items.filter((item) => item.available && item.estimatedTokens > 0)
  const total = drawn.reduce((sum, item) => sum + item.estimatedTokens, 0)
  const active = activeKey || drawn[0]?.key
  let start = 0
  return drawn.map(({ key, labelKey, color, percent, estimatedTokens }) => {
    // Angles follow the tokens, not the rounded percents, so the ring closes. A piece with a
    // quarter of the tokens that begins at 180 spans 90 degrees and has its middle at 225.
    const share = estimatedTokens / total
    const from = start
    start += share * 360
    const isActive = key === active
    return {
      key,
      labelKey,
      color,
      percent: percent || Math.round(share * 100),
      isActive,
      path: ringPiece(from, share * 360),
      transform: isActive ? poppedOut(from + share * 180) : '',
    }
  })
}

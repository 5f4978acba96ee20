/** Choices whose upper edges differ by no more than this stand in one row. */
const rowTolerance = 4

type Axis = 'column' | 'row'

/**
 * Measures all choice groups below `root` and keeps the tightest gap and the widest row among
 * them. Without any group the numbers are 0: the extra 0 in `Math.max` prevents -Infinity.
 */
export function collectChoiceLayoutDiagnostics(root: HTMLElement) {
  const groups = [...root.querySelectorAll<HTMLElement>('.vx-layout-choices, .vx-choice-run')].map(
    measuredElement,
  )
  return {
    choiceLayoutComputedGap: groups
      .map((group) => getComputedStyle(group).gap)
      .filter((gap) => gap !== 'normal')
      .join(', '),
    choiceLayoutMinColumnGap: smallest(groups.map((group) => gapOf(group, 'column'))),
    choiceLayoutMinRowGap: smallest(groups.map((group) => gapOf(group, 'row'))),
    actionLayoutMaxColumns: Math.max(0, ...groups.map(columnsOf)),
  }
}

const smallest = (gaps: number[]) => {
  // Overlapping or touching boxes give gaps of 0 or less, which do not count as a distance.
  const real = gaps.filter((gap) => gap > 0)
  return real.length ? Math.min(...real) : 0
}

/** The element that lays the choices out. */
function measuredElement(group: HTMLElement): HTMLElement {
  // An element with `display: contents` has no box or layout of its own, so the group is measured
  // instead.
  const inner = group.querySelector<HTMLElement>('.vx-tag-renderer')
  return inner && getComputedStyle(inner).display !== 'contents' ? inner : group
}

/**
 * Choices that take up no space are left out, or their empty boxes would distort gaps and rows.
 */
const boxesOf = (group: HTMLElement) =>
  Array.from(group.querySelectorAll('.vx-choice'), (choice) =>
    choice.getBoundingClientRect(),
  ).filter(({ width, height }) => width > 0 && height > 0)

function gapOf(group: HTMLElement, axis: Axis): number {
  const { columnGap, rowGap, gap } = getComputedStyle(group)
  const written = [axis === 'column' ? columnGap : rowGap, gap].map(parseFloat)
  // A gap written in CSS wins. The keyword `normal` parses to NaN, fails the comparison and leads
  // to measuring the boxes.
  return written.find((length) => length > 0) ?? measureGap(boxesOf(group), axis)
}

function measureGap(boxes: DOMRect[], axis: Axis): number {
  const [near, far, from, to] =
    axis === 'column'
      ? (['left', 'right', 'top', 'bottom'] as const)
      : (['top', 'bottom', 'left', 'right'] as const)
  // Only boxes that overlap on the other axis are neighbours. For columns, boxes spanning 0 to 100
  // and 110 to 200 give 110 - 100 = 10; the reverse pair gives 0 - 200 = -200, and a box paired
  // with itself is negative too, so `smallest` drops both.
  const gaps = boxes.flatMap((one) =>
    boxes
      .filter((other) => one[from] < other[to] && other[from] < one[to])
      .map((other) => other[near] - one[far]),
  )
  return smallest(gaps)
}

function columnsOf(group: HTMLElement): number {
  const { display, gridTemplateColumns } = getComputedStyle(group)
  const isGrid = /grid/.test(display) && gridTemplateColumns !== 'none'
  const rows: { top: number; size: number }[] = []
  for (const { top } of boxesOf(group)) {
    // Compared with the first box of the row: tops of 10 and 13 share a row, while 18 starts a new
    // one.
    const row = rows.find((known) => Math.abs(known.top - top) <= rowTolerance)
    if (row) row.size++
    else rows.push({ top, size: 1 })
  }
  // The computed value lists one length per track, so "100px 100px" counts as 2 even if a single
  // choice stands there.
  return Math.max(
    isGrid ? gridTemplateColumns.split(' ').length : 0,
    ...rows.map(({ size }) => size),
  )
}

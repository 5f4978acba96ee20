/**
 * Where the rings of a background stand, in parts of a full turn. Read from and written to the
 * running animations, so that one background can go on where another was.
 */

/**
 * At this pace a step changes no pixel by more than the eye can tell, and an idle page draws eight
 * frames a second instead of sixty.
 */
export const STEPS_A_SECOND = 8

const spinOf = (ring: Element): Animation | undefined =>
  ring
    .getAnimations()
    .find((one) => one instanceof CSSAnimation && one.animationName.startsWith('vx-spin'))

const ringsOf = (layer: Element) => [...layer.querySelectorAll('.vx-swirl')]

export const turnsOf = (layer: Element): number[] =>
  ringsOf(layer).map((ring) => spinOf(ring)?.effect?.getComputedTiming().progress ?? 0)

export function turnTo(layer: Element, turns: readonly number[]) {
  ringsOf(layer).forEach((ring, index) => {
    const spin = spinOf(ring)
    const timing = spin?.effect?.getComputedTiming()
    const turn = turns[index]
    if (!spin || !timing || turn === undefined) return
    // One turn more, since before the time 0 nothing moves.
    const time = (timing.delay ?? 0) + (turn + 1) * Number(timing.duration)
    spin.currentTime = toStep(time)
  })
}

const toStep = (time: number) =>
  (Math.round((time / 1000) * STEPS_A_SECOND) * 1000) / STEPS_A_SECOND

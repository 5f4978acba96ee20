let changes = 0

/**
 * Says that the author's roles, worlds, stories or visual novels are no longer what they were.
 * The Create tab loads them anew when it shows next.
 */
export function markWorksChanged() {
  changes++
}

/** Grows with every change, so that a list knows whether it is older than the last one. */
export const worksChanges = () => changes

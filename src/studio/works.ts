import { shallowRef } from 'vue'

const changes = shallowRef(0)

/**
 * Says that the author's roles, worlds, stories or visual novels are no longer what they were.
 * The Create tab loads them anew, at once or when it shows next.
 */
export function markWorksChanged() {
  changes.value++
}

/** Grows with every change, so that a list knows whether it is older than the last one. Reactive. */
export const worksChanges = () => changes.value

let orders = 0

/**
 * Says that a card may be under way. It can be done before the Create tab first asks for those that
 * are being made.
 */
export const markCardOrdered = () => void orders++

/** Grows with every order. */
export const cardOrders = () => orders

/*
 * Joins the endpoints of books and entries, and re-exports what its neighbours offer.
 */
import { bookEndpoints } from './books'
import { entryEndpoints } from './entries'

export { attachToRole, boundBook } from './bindings'
export { bookFor } from './books'
export { isLater, loreFor } from './lore'

export const worldbookEndpoints = [...bookEndpoints, ...entryEndpoints]

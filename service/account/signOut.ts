import { endpoint } from '../frame/endpoint'
import { endSession } from '../frame/sessions'

/** Whoever calls: an app that signs out is never told that nobody was signed in. */
export const logout = endpoint('POST', '/ai/character/logout', {}, ({ request, store }) =>
  endSession(store, request.headers.get('accountToken') ?? ''),
)

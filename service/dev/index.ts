import { outbox } from '../accounts/outbox'
import { endpoint } from '../frame/endpoint'
import { optional, text } from '../frame/fields'

/** What tests and developers may look at and set; served in development mode only. */
export const devEndpoints = [
  endpoint(
    'GET',
    '/dev/outbox',
    { open: true, fields: { email: optional(text) } },
    ({ fields: { email }, store }) =>
      outbox(store).filter((letter) => email === undefined || letter.email === email),
  ),
]

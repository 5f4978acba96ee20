/*
 * Joins the endpoints of points, check-ins, products, invites and offers into one list for the
 * whole shop.
 */
import { checkinEndpoints } from './checkin'
import { inviteEndpoints } from './invites'
import { offerEndpoints } from './offers'
import { pointsEndpoints } from './points/endpoints'
import { productEndpoints } from './products'

export const shopEndpoints = [
  ...pointsEndpoints,
  ...checkinEndpoints,
  ...productEndpoints,
  ...inviteEndpoints,
  ...offerEndpoints,
]

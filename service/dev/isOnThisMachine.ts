import type { HttpBindings } from '@hono/node-server'
import type { Context } from 'hono'

/** Nobody else has one. Many systems give their own name another of these than "localhost". */
const ownAddress = /^(::ffff:)?127\./

/**
 * Whether somebody at this machine asks. A proxy here passes on what others ask, and names them.
 * Tests ask without a port.
 */
export function isOnThisMachine({ env, req }: Context): boolean {
  const { incoming } = (env ?? {}) as Partial<HttpBindings>
  if (!incoming) return true
  const { remoteAddress = '', localAddress } = incoming.socket
  const isHere = remoteAddress === localAddress || ownAddress.test(remoteAddress)
  return isHere && !req.header('x-forwarded-for')
}

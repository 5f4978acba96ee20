import type { HttpBindings } from '@hono/node-server'
import type { Context } from 'hono'

/**
 * Whether somebody at this machine asks. A proxy here passes on what others ask, and names them.
 * Tests ask without a port.
 */
export function isOnThisMachine({ env, req }: Context): boolean {
  const { incoming } = (env ?? {}) as Partial<HttpBindings>
  if (!incoming) return true
  const { remoteAddress, localAddress } = incoming.socket
  return !!remoteAddress && remoteAddress === localAddress && !req.header('x-forwarded-for')
}

import { installMessaging } from '@/account'
import { IMManager } from './manager/IMManager'

/** Absent until `initOpenIM` has found a client. */
let manager: IMManager | undefined
export const messagingManager = () => manager

/**
 * Starts community messaging: from now on the user is signed in and out there too. Nothing calls it
 * yet, since the server for it isn't part of Velmora.
 */
export async function initOpenIM(): Promise<boolean> {
  if (manager) return true
  const found = new IMManager()
  if (!(await found.initSDK())) return false
  manager = found
  installMessaging(found)
  return true
}

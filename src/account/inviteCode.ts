import { storage } from '@/platform/storage'

/** Keeps the code of a link for the next sign-in, so that whoever shared it gets the credit. */
export function keepInviteCode(inviteCode: string | undefined) {
  if (!inviteCode) return
  try {
    storage.set('inviteCode', inviteCode)
  } catch (error) {
    console.warn('The invite code could not be kept:', error)
  }
}

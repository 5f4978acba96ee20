import { bytesToHex, randomBytes } from '@noble/hashes/utils.js'

const longestPrefix = 32

/** A key by which the service knows a repeated request. */
export function createModAttemptKey(prefix = 'mod'): string {
  const name = prefix
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9_-]+/g, '_')
    .slice(0, longestPrefix)
  return `${name || 'mod'}-${bytesToHex(randomBytes(16))}`
}

/**
 * The keys of one kind of request. Each request keeps its own until it succeeds, so that a second
 * try after a lost answer does nothing twice.
 */
export function createModAttemptLifecycle(prefix?: string) {
  const held = new Map<string, string>()
  return {
    keyFor(identity: string): string {
      const key = held.get(identity) ?? createModAttemptKey(prefix)
      held.set(identity, key)
      return key
    },
    /** After success. */
    finish: (identity: string) => void held.delete(identity),
  }
}

export const attemptHeader = (key: string) => ({ 'X-Mod-Attempt-Key': key })

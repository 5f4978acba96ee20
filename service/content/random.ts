/** Numbers from 0 to 1 that are the same for the same name every time. */
export function randomOf(name: string): () => number {
  let state = hashOf(name)
  return () => scatter((state = (state + 0x6d2b79f5) | 0))
}

export function hashOf(name: string): number {
  let hash = 2166136261
  for (const letter of name) hash = Math.imul(hash ^ letter.codePointAt(0)!, 16777619)
  return hash
}

/** A number from 0 to 1. Hashes that are alike come out far apart. */
export function scatter(hash: number): number {
  let mixed = Math.imul(hash ^ (hash >>> 15), hash | 1)
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
}

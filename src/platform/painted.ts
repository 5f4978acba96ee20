/** In the background nothing is painted, and nobody waits for it; in milliseconds. */
const longest = 100

/** Resolves when what has just been drawn is on the screen. */
export function painted(): Promise<void> {
  return new Promise((done) => {
    requestAnimationFrame(() => setTimeout(done))
    setTimeout(done, longest)
  })
}

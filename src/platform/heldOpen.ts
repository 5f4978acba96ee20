const prefix = 'velmora open '

/**
 * Tells the other tabs of the browser that this one has something open, until it says otherwise or
 * closes. Browsers without locks tell nothing.
 */
export function holdOpen(name: string): () => void {
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  navigator.locks?.request(prefix + name, { mode: 'shared' }, () => held).catch(() => {})
  return release
}

/** Whether a tab has it open, this one included. */
export async function isHeldOpen(name: string): Promise<boolean> {
  const locks = await navigator.locks?.query().catch(() => undefined)
  return !!locks?.held?.some((lock) => lock.name === prefix + name)
}

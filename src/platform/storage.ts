/**
 * The device's key-value storage. Values keep their type: 1 and "1" come back as what they were.
 * A failed write throws, so that whoever must not lose the value can act on it.
 */
export interface KeyValueStorage {
  /** The stored value; undefined when there is none or it can't be read. */
  get(key: string): unknown
  set(key: string, value: unknown): void
  remove(key: string): void
  keys(): string[]
}

function keyValuesIn(area: Storage): KeyValueStorage {
  return {
    get(key) {
      const text = area.getItem(key)
      if (text === null) return undefined
      try {
        return JSON.parse(text)
      } catch {
        return undefined
      }
    },
    set: (key, value) => area.setItem(key, JSON.stringify(value)),
    remove: (key) => area.removeItem(key),
    keys: () => Object.keys(area),
  }
}

/**
 * A browser that may keep nothing refuses the area itself, or has none. The app then remembers while
 * it is open.
 */
function keyValuesOrMemory(area: () => Storage | undefined): KeyValueStorage {
  const memory = memoryStorage()
  const open = () => {
    try {
      const found = area()
      return found ? keyValuesIn(found) : memory
    } catch {
      return memory
    }
  }
  return {
    get: (key) => open().get(key),
    set: (key, value) => open().set(key, value),
    remove: (key) => open().remove(key),
    keys: () => open().keys(),
  }
}

export const storage = keyValuesOrMemory(() => localStorage)

/** Lasts as long as the browser tab. */
export const tabStorage = keyValuesOrMemory(() => sessionStorage)

/**
 * Calls back when another tab of the browser has changed what is stored under a key. Returns what ends
 * that.
 */
export function onStoredElsewhere(key: string, changed: () => void) {
  const hear = (event: StorageEvent) => event.key === key && changed()
  window.addEventListener('storage', hear)
  return () => window.removeEventListener('storage', hear)
}

/** The stored text under a key, trimmed; empty when there is none. */
export function storedText(key: string, from: KeyValueStorage = storage): string {
  const value = from.get(key)
  return typeof value === 'string' || typeof value === 'number' ? String(value).trim() : ''
}

/** A storage that lives in memory, for tests and for code that runs without a browser. */
export function memoryStorage(start: Record<string, unknown> = {}): KeyValueStorage {
  const texts = new Map(Object.entries(start).map(([key, value]) => [key, JSON.stringify(value)]))
  return {
    get(key) {
      const text = texts.get(key)
      return text === undefined ? undefined : JSON.parse(text)
    },
    set: (key, value) => void texts.set(key, JSON.stringify(value)),
    remove: (key) => void texts.delete(key),
    keys: () => [...texts.keys()],
  }
}

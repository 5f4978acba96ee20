import { noteCall } from './line'
import { limitTransfer } from './transfer'

/** A line may hang in place of failing; in milliseconds. */
const patience = 60_000

/** Lasts until somebody taps "Try again". */
let wait = new AbortController()

/** Files that are in the browser's cache, or on their way. */
const brought = new Map<string, Promise<void>>()

/** Styles that hold for the document, or are about to. */
const applied = new Map<string, Promise<void>>()

/** What browsers would not import although all of its files were here. */
const refused = new Set<string>()

/** What `fetchAhead` waits for, while it asks. */
let ahead: Promise<unknown>[] | undefined

/** Code, its styles or its texts could not be had. */
export class MissingCode extends Error {
  constructor(
    readonly file: string,
    /** The browser remembers that it failed. Only a new start of the app makes it ask again. */
    readonly isRemembered: boolean,
    cause: unknown,
  ) {
    super(`${file} could not be loaded`, { cause })
  }
}

/**
 * Every `import()` of the built app comes here, with the files that it needs; see
 * `build/lazyImports.ts`. Many browsers remember an import that failed and never ask again. So it
 * waits until `fetch`, which forgets, has brought everything into the browser's cache.
 */
export async function lazyImport<Module>(
  load: () => Promise<Module>,
  needed: readonly string[] = [],
): Promise<Module> {
  const files = needed.filter((file) => !isOfStart(file))
  const [file] = files
  if (!file) return load()
  if (ahead) {
    // Styles wait in the cache: with each that comes into the document, the browser looks anew at
    // the page that is shown, and answers a tap later.
    ahead.push(Promise.all(files.map((file) => bring(file, 'default'))))
    return new Promise(() => {})
  }
  const wasRefused = refused.has(file)
  // What the cache holds may be what was refused.
  const bringAll = (some: readonly string[]) =>
    Promise.all(some.map((file) => bring(file, wasRefused ? 'reload' : 'default')))
  const styles = files.filter(isStyles)
  // A page's own styles stand last, to overrule those of its pieces, whichever arrive first.
  const applying = bringAll(styles).then(() => Promise.all(styles.map(apply)))
  await Promise.all([bringAll(files), applying]).catch((cause) => {
    throw new MissingCode(file, false, cause)
  })
  try {
    return await load()
  } catch (cause) {
    refused.add(file)
    for (const file of files) brought.delete(file)
    throw new MissingCode(file, wasRefused, cause)
  }
}

/** Brings what a later `import()` needs into the browser's cache, and runs nothing of it. */
export async function fetchAhead(load: () => Promise<unknown>): Promise<void> {
  const bringing = (ahead = [])
  // In development it is a plain import.
  load().catch(() => {})
  ahead = undefined
  await Promise.all(bringing)
}

/** Somebody taps "Try again", and would only join what hangs. So all of that is sent anew. */
export function askAnew() {
  wait.abort()
  wait = new AbortController()
}

const isStyles = (file: string) => file.endsWith('.css')

/** The page came with these styles. */
const isOfStart = (file: string) =>
  isStyles(file) &&
  !applied.has(file) &&
  !!document.querySelector(`[rel=stylesheet][href="/${file}"]`)

function bring(file: string, cache: RequestCache): Promise<void> {
  const underway = brought.get(file)
  if (underway) return underway
  const arrival = fetchCode(`/${file}`, cache)
  brought.set(file, arrival)
  arrival.catch(() => brought.delete(file))
  return arrival
}

async function fetchCode(url: string, cache: RequestCache) {
  const until = wait.signal
  const { signal, release } = limitTransfer(patience, until)
  try {
    const answer = await fetch(url, { cache, signal })
    // The cache keeps only what was read to its end.
    await answer.arrayBuffer()
    // A hotel's network answers with a page of its own.
    if (!answer.ok || answer.headers.get('content-type')?.startsWith('text/html'))
      throw new Error(`${url} is answered with ${answer.status}`)
  } catch (failure) {
    if (until.aborted) return fetchCode(url, cache)
    // What comes may come from the cache, and tells nothing of the line.
    if (failure instanceof TypeError || signal.aborted) noteCall('lost')
    throw failure
  } finally {
    release()
  }
}

/** Call it only for what is in the cache: if a link hangs, later ones to its address hang, too. */
function apply(file: string): Promise<void> {
  const underway = applied.get(file)
  if (underway) return underway
  const link = document.createElement('link')
  Object.assign(link, { rel: 'stylesheet', crossOrigin: '', href: `/${file}` })
  const arrival = new Promise<void>((loaded, failed) => {
    link.onload = () => loaded()
    link.onerror = failed
    document.head.append(link)
  })
  applied.set(file, arrival)
  arrival.catch(() => {
    link.remove()
    applied.delete(file)
    brought.delete(file)
  })
  return arrival
}

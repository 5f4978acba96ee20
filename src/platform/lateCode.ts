import { noteCall } from './line'
import { limitTransfer } from './transfer'

/** A line may hang in place of failing; in milliseconds. */
const patience = 60_000

/** Lasts until somebody taps "Try again". */
let wait = new AbortController()

/** Files that are here, or on their way. */
const brought = new Map<string, Promise<void>>()

/** Styles that are fetched, or on their way, while nobody has asked for their page. */
const stylesAhead = new Map<string, Promise<void>>()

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
 * `build/lateImports.ts`. Many browsers remember an import that failed and never ask again. So it
 * waits until `fetch`, which forgets, has brought everything into the browser's cache.
 */
export async function importLate<Module>(
  load: () => Promise<Module>,
  files: readonly string[] = [],
): Promise<Module> {
  const [file] = files
  if (!file) return load()
  if (ahead) {
    ahead.push(Promise.all(files.map(bringAhead)))
    return new Promise(() => {})
  }
  const wasRefused = refused.has(file)
  // What the cache holds may be what was refused.
  const bringing = Promise.all(files.map((file) => bring(file, wasRefused ? 'reload' : 'default')))
  await bringing.catch((cause) => {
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

/**
 * Styles wait in the cache: with each that comes into the document, the browser looks anew at the
 * page that is shown, and answers a tap later.
 */
function bringAhead(file: string): Promise<void> {
  if (!isStyles(file) || brought.has(file)) return bring(file, 'default')
  const arrival = stylesAhead.get(file) ?? fetchCode(`/${file}`, 'default')
  stylesAhead.set(file, arrival)
  arrival.catch(() => stylesAhead.delete(file))
  return arrival
}

function bring(file: string, cache: RequestCache): Promise<void> {
  const underway = brought.get(file)
  if (underway) return underway
  const arrival = isStyles(file) ? addStyles(file, cache) : fetchCode(`/${file}`, cache)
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

/** The file is fetched first: a link that hangs would be joined by each later one of its address. */
async function addStyles(file: string, cache: RequestCache) {
  const href = `/${file}`
  if (document.querySelector(`[rel=stylesheet][href="${href}"]`)) return
  await (stylesAhead.get(file) ?? fetchCode(href, cache))
  const link = document.createElement('link')
  Object.assign(link, { rel: 'stylesheet', crossOrigin: '', href })
  await new Promise((loaded, failed) => {
    link.onload = loaded
    link.onerror = failed
    document.head.append(link)
  }).catch((failure) => {
    link.remove()
    throw failure
  })
}

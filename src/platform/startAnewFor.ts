import { MissingCode } from './lazyCode'
import { startAnew } from './startAnew'
import { limitTransfer } from './transfer'

/** The file that the app was started anew for, read before the first page overwrites it. */
const startedFor: unknown = globalThis.history?.state?.startedFor

interface Occasion {
  /** The user has just asked for it again. */
  isTapped: boolean
  /** What has to be kept first. */
  before?: () => unknown
}

/**
 * Starts the app anew, with the same pages, if only that brings code that could not be had: the
 * server has a newer build by now and no longer holds the files of this one, or the browser remembers
 * that they failed. Never twice in a row for the same file, and after such a start only for a tap: the
 * page itself may be an old one from a cache. Else it comes back.
 */
export async function startAnewFor(failure: unknown, { isTapped, before }: Occasion) {
  if (!(failure instanceof MissingCode) || failure.file === startedFor) return
  if (startedFor && !isTapped) return
  const build = await askForBuild()
  if (build === 'newer' || (build === 'this' && isTapped && failure.isRemembered)) {
    await before?.()
    history.replaceState({ ...history.state, startedFor: failure.file }, '')
    startAnew()
    await new Promise(() => {})
  }
}

/** Somebody waits to read that it failed; in milliseconds. */
const patience = 10_000

/** Which one a new start would bring. Undefined when there is no line. */
async function askForBuild(): Promise<'this' | 'newer' | undefined> {
  const { signal, release } = limitTransfer(patience)
  const start = document.querySelector<HTMLScriptElement>('script[type=module][src]')
  try {
    const answer = await fetch('/', { cache: 'no-cache', signal })
    if (!answer.ok) return
    return (await answer.text()).includes(new URL(start!.src).pathname) ? 'this' : 'newer'
  } catch {
    return
  } finally {
    release()
  }
}

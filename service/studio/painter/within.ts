import { patience } from '../../model/patience'

/** Ends work that takes longer than so many milliseconds. */
export async function within<T>(
  longest: number,
  work: (signal: AbortSignal) => Promise<T>,
): Promise<T> {
  const end = new AbortController()
  const cancel = patience.clock.after(longest, () => end.abort(new Error('it takes too long')))
  try {
    return await work(end.signal)
  } finally {
    cancel()
  }
}

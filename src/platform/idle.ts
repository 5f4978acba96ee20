/** So long nothing may have arrived, in milliseconds. */
const quiet = 500

/** Resolves once the line is free and the page has nothing to do. */
export async function untilIdle(): Promise<void> {
  await new Promise<void>((resolve) => {
    let timer: ReturnType<typeof setTimeout>
    const arrivals = new PerformanceObserver(wait)
    function wait() {
      clearTimeout(timer)
      timer = setTimeout(end, quiet)
    }
    function end() {
      arrivals.disconnect()
      resolve()
    }
    arrivals.observe({ type: 'resource' })
    wait()
  })
  // Safari has no such call.
  await new Promise((resolve) => (window.requestIdleCallback ?? setTimeout)(resolve))
}

/** Whether the user pays for every byte. */
export const savesData = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true

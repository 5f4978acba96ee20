/**
 * Starts the app anew, on the page it shows, when the server has a newer build by now, which no
 * longer holds the files of this one. Else it comes back: they are missing for another reason.
 */
export async function reloadNewerBuild(): Promise<void> {
  if (!(await isOutdated())) return
  location.reload()
  await new Promise(() => {})
}

async function isOutdated(): Promise<boolean> {
  const start = document.querySelector<HTMLScriptElement>('script[type=module][src]')
  try {
    const answer = await fetch('/', { cache: 'no-cache' })
    return answer.ok && !(await answer.text()).includes(new URL(start!.src).pathname)
  } catch {
    return false
  }
}

/**
 * Opens a page by its address when the server has a newer build of the app by now, which no longer
 * holds the files of this one. Else it comes back, and the page is missing for another reason.
 */
export async function openInNewerBuild(url: string): Promise<void> {
  if (!(await isOutdated())) return
  location.assign(url)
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

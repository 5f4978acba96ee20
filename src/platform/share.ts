import { copyText } from './clipboard'

export interface SharedLink {
  title: string
  text?: string
  url: string
}

/** Hands a link to the system's own share sheet; where there is none, puts it on the clipboard. */
export async function shareLink(link: SharedLink): Promise<'shared' | 'copied' | 'failed'> {
  if ('share' in navigator) {
    try {
      await navigator.share(link)
      return 'shared'
    } catch (error) {
      // Whoever closes the sheet wanted nothing else.
      if ((error as Error).name === 'AbortError') return 'shared'
    }
  }
  return (await copyText(link.url)) ? 'copied' : 'failed'
}

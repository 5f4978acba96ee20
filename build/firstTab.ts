import type { Plugin } from 'vite'

/**
 * The page names the tab that most people see first, so that its files are on their way while the
 * app itself still starts.
 */
export function firstTab(component: string): Plugin {
  return {
    name: 'first-tab',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler(_, { bundle = {} }) {
        const chunk = Object.values(bundle).find(
          (file) => file.type === 'chunk' && file.moduleIds.some((id) => id.endsWith(component)),
        )
        // Tests build pages of their own, without it.
        if (chunk?.type !== 'chunk') return
        const styles = [...(chunk.viteMetadata?.importedCss ?? [])]
        const links = [
          { rel: 'preload', as: 'fetch', href: `/${chunk.fileName}` },
          ...styles.map((file) => ({ rel: 'preload', as: 'style', href: `/${file}` })),
        ]
        return [{ tag: 'script', injectTo: 'head', children: preload(links) }]
      },
    },
  }
}

/** Other addresses open other pages, which would wait behind these files. */
const preload = (links: object[]) => `
if (/^\\/(pages\\/(launch\\/launch|square\\/main))?$/.test(location.pathname))
  for (const link of ${JSON.stringify(links)})
    document.head.append(Object.assign(document.createElement('link'), { crossOrigin: '', ...link }))
`

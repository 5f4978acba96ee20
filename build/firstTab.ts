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
          (file) => file.type === 'chunk' && file.facadeModuleId?.endsWith(component),
        )
        // Tests build pages of their own, without it.
        if (chunk?.type !== 'chunk') return
        const styles = [...(chunk.viteMetadata?.importedCss ?? [])]
        return [
          link({ rel: 'modulepreload', href: `/${chunk.fileName}` }),
          ...styles.map((file) => link({ rel: 'preload', as: 'style', href: `/${file}` })),
        ]
      },
    },
  }
}

const link = (attributes: Record<string, string>) => ({
  tag: 'link',
  attrs: { crossorigin: true, ...attributes },
  injectTo: 'head' as const,
})

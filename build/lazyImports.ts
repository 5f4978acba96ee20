import type { Plugin } from 'vite'

/** The app itself starts with the others. */
const comesLater = (file: string) => !/\/(start|rolldown-runtime)-/.test(file)

/**
 * Hands every `import()` of the built app to `lazyImport`, together with the names of all files that
 * it needs. Vite's own helper would ask for them with `modulepreload`, whose failures browsers
 * remember.
 */
export function lazyImports(): Plugin {
  return {
    name: 'lazy-imports',
    apply: (_, { command, isSsrBuild }) => command === 'build' && !isSsrBuild,
    enforce: 'pre',
    config: () => ({
      build: {
        modulePreload: {
          polyfill: false,
          resolveDependencies: (file, others, { hostType }) =>
            hostType === 'js' ? [...new Set([file, ...others.filter(comesLater)])] : others,
        },
      },
    }),
    load: {
      filter: { id: /vite\/preload-helper/ },
      handler: () => "export { lazyImport as __vitePreload } from '@/platform/lazyCode'",
    },
  }
}

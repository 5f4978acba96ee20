import type { Plugin } from 'vite'

const hint = '//# allFunctionsCalledOnLoad\n'

/**
 * Files of later pages are compiled whole while they arrive, away from the main thread. Else the
 * first press on a button would wait for the compiler. What the app starts with has no time for it.
 */
export function compileWhole({ except }: { except: string[] }): Plugin {
  return {
    name: 'compile-whole',
    apply: (_, { command, isSsrBuild }) => command === 'build' && !isSsrBuild,
    generateBundle: {
      // The hint only counts as the first line, and others put theirs there too.
      order: 'post',
      handler(_, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === 'chunk' && !except.includes(file.name)) file.code = hint + file.code
        }
      },
    },
  }
}

/*
 * Wraps lazy imports of the app's own code so that the text areas behind them load alongside.
 * `addTexts` rewrites a module, and `transform` remembers its source and result. After a change,
 * `watchChange` first drops what was known of the file, then `hotUpdate` repeats the rewriting to
 * find modules whose areas now differ.
 */
import type { Plugin } from 'vite'
import { fileIn } from './ids.ts'
import { fileAt, forget } from './imports.ts'
import { areaReader } from './readAreas.ts'

/**
 * Code that loads later brings the texts that it reads: `import('./Sheet.vue')` becomes
 * `withTexts(['area'], import('./Sheet.vue'))`.
 */
export function textsOfImports(): Plugin {
  let readAreas = areaReader()
  const written = new Map<string, { code: string; result: string }>()

  function addTexts(code: string, id: string): string {
    const from = fileIn(id)
    const result = code.replace(/\bimport\(\s*["']([^"']+)["']\s*\)/g, (load, target) => {
      // An import that leads to no file of ours, such as a package, stays as it is, and so does
      // one that reads no texts.
      const file = fileAt(target, from)
      const areas = file ? readAreas(file) : []
      return areas.length ? `__withTexts(${JSON.stringify(areas)}, ${load})` : load
    })
    // The import goes to the end, so the lines above keep their numbers; imports are hoisted
    // anyway.
    return result === code ? code : `${result}\nimport { withTexts as __withTexts } from '@/i18n'`
  }

  return {
    name: 'texts-of-imports',
    transform: {
      filter: { id: /\/src\/.+(?<!\.test)\.(ts|vue)(\?|$)/, code: /\bimport\(/ },
      handler(code, id) {
        const result = addTexts(code, id)
        written.set(id, { code, result })
        return { code: result, map: null }
      },
    },
    watchChange(id, { event }) {
      forget(fileIn(id), event)
      if (id.includes('/i18n/texts/')) readAreas = areaReader()
    },
    /** Whoever loads a file that now reads other texts has to load those too. */
    hotUpdate({ modules }) {
      // The source is the remembered one, so a difference can only come from the areas behind its
      // imports.
      const outdated = [...written].filter(
        ([id, { code, result }]) => addTexts(code, id) !== result,
      )
      const { moduleGraph } = this.environment
      // A module that this environment's graph doesn't have is left out.
      return [...modules, ...outdated.flatMap(([id]) => moduleGraph.getModuleById(id) ?? [])]
    },
  }
}

import { fileIn, idOf } from './ids.ts'
import { partsBehind } from './imports.ts'

interface ModuleGraph {
  getModuleInfo(id: string): { importedIds: string[]; dynamicallyImportedIds: string[] } | null
}

/** Names one file for everything that a module starts with, so that no later page adds to it. */
export function fileOf(root: string, name: string) {
  let needed: Set<string> | undefined
  return (id: string, graph: ModuleGraph) => {
    needed ??= reachable([idOf(root)], graph)
    return needed.has(id) ? name : null
  }
}

/** Names one file for what a page starts with and no other page needs, be it in a later piece. */
export function fileOfPage(page: string, name: string) {
  let isOwn: ((id: string) => boolean) | undefined
  return (id: string, graph: ModuleGraph) => {
    isOwn ??= ownModules(idOf(page), graph)
    return isOwn(id) ? name : null
  }
}

function ownModules(page: string, graph: ModuleGraph) {
  // Tests build pages of their own, without the table of routes.
  const pages = graph.getModuleInfo(idOf('src/routes.ts'))?.dynamicallyImportedIds ?? []
  const needed = reachable([page], graph)
  const shared = reachable(
    pages.filter((other) => other !== page),
    graph,
    { withLater: true },
  )
  return (id: string) => needed.has(id) && !shared.has(id)
}

function reachable(roots: string[], graph: ModuleGraph, { withLater = false } = {}) {
  const sources = sourcesOf(roots, withLater)
  const found = new Set(roots)
  // A set hands out what is added while it is being walked.
  for (const id of found) {
    const { importedIds = [], dynamicallyImportedIds = [] } = graph.getModuleInfo(id) ?? {}
    for (const next of withLater ? [...importedIds, ...dynamicallyImportedIds] : importedIds)
      if (!isSource(next) || sources.has(fileIn(next))) found.add(next)
  }
  return found
}

const isSource = (id: string) => /^src\/.+\.(ts|vue)$/.test(fileIn(id))

/** Our own modules behind these. Of what an index offers, only what is asked for counts. */
function sourcesOf(roots: string[], withLater: boolean): Set<string> {
  return new Set([...partsBehind(roots.map(fileIn), { withLater })].map(({ file }) => file))
}

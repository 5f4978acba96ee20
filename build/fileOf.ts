import { resolve } from 'node:path'

interface ModuleGraph {
  getModuleInfo(id: string): { importedIds: string[]; dynamicallyImportedIds: string[] } | null
}

/** Names one file for everything that a module starts with, so that no later page adds to it. */
export function fileOf(root: string, name: string) {
  let needed: Set<string> | undefined
  return (id: string, graph: ModuleGraph) => {
    needed ??= reachable([resolve(root)], graph)
    return needed.has(id) ? name : null
  }
}

/** Names one file for what a page starts with and no other page does. */
export function fileOfPage(page: string, name: string) {
  let isOwn: ((id: string) => boolean) | undefined
  return (id: string, graph: ModuleGraph) => {
    isOwn ??= ownModules(resolve(page), graph)
    return isOwn(id) ? name : null
  }
}

function ownModules(page: string, graph: ModuleGraph) {
  // Tests build pages of their own, without the table of routes.
  const pages = graph.getModuleInfo(resolve('src/routes.ts'))?.dynamicallyImportedIds ?? []
  const needed = reachable([page], graph)
  const shared = reachable(
    pages.filter((other) => other !== page),
    graph,
  )
  return (id: string) => needed.has(id) && !shared.has(id)
}

function reachable(roots: string[], graph: ModuleGraph) {
  const found = new Set(roots)
  // A set hands out what is added while it is being walked.
  for (const id of found) {
    for (const next of graph.getModuleInfo(id)?.importedIds ?? []) found.add(next)
  }
  return found
}

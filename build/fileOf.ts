import { resolve } from 'node:path'

interface ModuleGraph {
  getModuleInfo(id: string): { importedIds: string[] } | null
}

/** Names one file for everything that a module starts with, so that no later page adds to it. */
export function fileOf(root: string, name: string) {
  let needed: Set<string> | undefined
  return (id: string, graph: ModuleGraph) => {
    needed ??= reachable(resolve(root), graph)
    return needed.has(id) ? name : null
  }
}

function reachable(root: string, graph: ModuleGraph) {
  const found = new Set([root])
  // A set hands out what is added while it is being walked.
  for (const id of found) {
    for (const next of graph.getModuleInfo(id)?.importedIds ?? []) found.add(next)
  }
  return found
}

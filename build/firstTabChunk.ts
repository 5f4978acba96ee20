import { resolve } from 'node:path'

interface ModuleGraph {
  getModuleInfo(id: string): { importedIds: string[] } | null
}

/**
 * Puts exactly what the first tab starts with into one file, so that nothing a later page needs
 * travels with it.
 */
export function firstTabChunk(...roots: string[]) {
  let needed: Set<string> | undefined
  return (id: string, graph: ModuleGraph) => {
    needed ??= reachable(
      roots.map((root) => resolve(root)),
      graph,
    )
    return needed.has(id) ? 'first' : null
  }
}

function reachable(roots: string[], graph: ModuleGraph) {
  const found = new Set(roots)
  // A set hands out what is added while it is being walked.
  for (const id of found) {
    for (const next of graph.getModuleInfo(id)?.importedIds ?? []) found.add(next)
  }
  return found
}

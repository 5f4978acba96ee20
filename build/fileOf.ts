import { relative, resolve } from 'node:path'
import { fileAt, importsOf, isIndex, partsOf } from './imports.ts'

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
  const sources = startedWith(roots)
  const found = new Set(roots)
  // A set hands out what is added while it is being walked.
  for (const id of found) {
    for (const next of graph.getModuleInfo(id)?.importedIds ?? [])
      if (!isSource(next) || sources.has(next)) found.add(next)
  }
  return found
}

const isSource = (id: string) => id.startsWith(resolve('src')) && /\.(ts|vue)$/.test(id)

/** Our own modules that start with these. Of what an index offers, only what is asked for counts. */
function startedWith(roots: string[]): Set<string> {
  const found = new Set<string>()
  const seen = new Set<string>()
  const visit = (file: string, names: string[]) => {
    const visited = `${file} ${isIndex(file) ? names : ''}`
    if (seen.has(visited)) return
    seen.add(visited)
    found.add(resolve(file))
    for (const part of partsOf(file, names)) {
      for (const { target, names, isLazy } of importsOf(part)) {
        const next = isLazy || !names.length ? undefined : fileAt(target, file)
        if (next) visit(next, names)
      }
    }
  }
  for (const root of roots) visit(relative('.', root), ['*'])
  return found
}

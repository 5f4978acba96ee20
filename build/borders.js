// Holds the order of the folders. Without it, one import undoes lazy loading unseen, and no folder
// can be read without all the others.
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { ground, order } from './order.js'

const withoutVue = ['src/chat/session', 'src/stories/session', 'src/cards/markup', 'src/i18n']

const isIn = (folder, file) => file.startsWith(`${folder}/`)

/** Where the folder or the first file that a path belongs to stands in the order of its tree. */
const placeOf = (tree, file) =>
  order[tree].findIndex(
    (name) =>
      [`${tree}/${name}`, `${tree}/${name}.ts`, `${tree}/${name}.vue`].includes(file) ||
      isIn(`${tree}/${name}`, file),
  )

function breaksOrder(file, target) {
  for (const [tree, names] of Object.entries(order)) {
    if (!isIn(tree, file) || !isIn(tree, target)) continue
    const [from, to] = [placeOf(tree, file), placeOf(tree, target)]
    if (from < 0 && path.posix.dirname(file) !== tree)
      return 'This folder has no place in build/order.js yet.'
    if (from >= 0 && from < to)
      return `${names[from]} stands below ${names[to]} and must not import it.`
  }
}

/** Start-up alone opens pages, which no index names. */
function reachesInside(file, target) {
  const [from, to] = [placeOf('src', file), placeOf('src', target)]
  const name = order.src[to]
  if (path.posix.dirname(file) === 'src' || from === to || ground.includes(name)) return
  const isIndex = [`src/${name}`, `src/${name}/index`, `src/${name}/index.ts`].includes(target)
  if (!isIndex) return `Import ${name}/ through its index.ts, never its insides.`
}

function faultOf(file, target) {
  if (isIn('src', file) && isIn('service', target))
    return 'The app must not import the local service.'
  if (/\.test\.ts$/.test(file)) return
  if (target.endsWith('.vue') && withoutVue.some((folder) => isIn(folder, file)))
    return 'This folder runs without components.'
  return (
    breaksOrder(file, target) ??
    (isIn('src', file) && isIn('src', target) ? reachesInside(file, target) : undefined)
  )
}

const borders = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const file = path.relative(context.cwd, context.filename).replaceAll('\\', '/')
    const check = (node) => {
      const source = node.source?.value
      if (typeof source !== 'string' || !/^(@\/|\.)/.test(source)) return
      const target = source.startsWith('@/')
        ? `src/${source.slice(2)}`
        : path.posix.join(path.posix.dirname(file), source)
      const message = faultOf(file, target)
      if (message) context.report({ node, message })
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    }
  },
}

// ESLint keeps its findings for as long as names and versions of plugins stay.
const version = createHash('sha256')
  .update(readFileSync(import.meta.filename))
  .update(JSON.stringify(order))
  .digest('hex')

export default { meta: { name: 'velmora', version }, rules: { borders } }

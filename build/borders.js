// Holds the order of the folders: a folder may import from those before it, and from another
// feature only what its index offers. Without this, one import undoes lazy loading unseen.
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import path from 'node:path'

const ground = ['platform', 'i18n', 'api', 'analytics', 'ui', 'account']
const startUp = /^(main|App|routes)\b/
const withoutVue = ['src/chat/session', 'src/stories/session', 'src/cards/markup', 'src/i18n']

/** The folder that owns a file: `chat/session` for src/chat/session/turn.ts. */
export function areaOf(file) {
  const [first, second] = file.split('/')
  return first === 'chat' && second && !second.includes('.') ? `chat/${second}` : first
}

function problem(fromFile, toFile) {
  const from = areaOf(fromFile)
  const to = areaOf(toFile)
  if (from === to || !fromFile.includes('/')) return
  const [fromLevel, toLevel] = [ground.indexOf(from), ground.indexOf(to)]
  if (startUp.test(toFile)) return `${from}/ must not depend on start-up (${toFile}).`
  if (fromLevel >= 0 && (toLevel < 0 || toLevel > fromLevel))
    return `${from}/ stands below ${to}/ and must not import it.`
  const isIndex = toFile === to || toFile === `${to}/index` || toFile === `${to}/index.ts`
  if (toLevel < 0 && !isIndex) return `Import ${to}/ through its index.ts, never its insides.`
}

const borders = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const root = context.cwd
    const file = path.relative(root, context.filename).replaceAll('\\', '/')
    const check = (node) => {
      const source = node.source?.value
      if (typeof source !== 'string' || !/^(@\/|\.)/.test(source)) return
      const target = source.startsWith('@/')
        ? `src/${source.slice(2)}`
        : path.posix.join(path.posix.dirname(file), source)
      if (file.startsWith('src/') && target.startsWith('service/'))
        return context.report({ node, message: 'The app must not import the local service.' })
      if (!file.startsWith('src/') || !target.startsWith('src/')) return
      if (/\.test\.ts$/.test(file)) return
      if (target.endsWith('.vue') && withoutVue.some((folder) => file.startsWith(`${folder}/`)))
        return context.report({ node, message: 'This folder runs without components.' })
      const message = problem(file.slice(4), target.slice(4))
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
  .digest('hex')

export default { meta: { name: 'velmora', version }, rules: { borders } }

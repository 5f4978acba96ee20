/*
 * Computes one SHA-256 over the build's source files and settings, so that equal inputs give an
 * equal digest. Folders are walked in sorted order and settings are sorted too, since neither
 * order may influence the result.
 */
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { readSettings } from './settings.js'

const sources = ['src', 'service', 'build', 'public', 'index.html', 'vite.config.ts']
const tools = ['scripts/build.mjs', 'package-lock.json']

/** Changes with every file and setting that the build depends on. */
export function digestOfSources() {
  const hash = createHash('sha256')
  // The path is hashed with the content, so renaming a file changes the digest as well. Listed
  // paths that don't exist are skipped.
  for (const file of [...sources, ...tools].filter(existsSync).flatMap(filesIn))
    hash.update(`${file}\0`).update(readFileSync(file))
  for (const [name, value] of Object.entries(readSettings()).sort())
    hash.update(`${name}=${value}\0`)
  return hash.digest('hex')
}

export function filesIn(path) {
  if (!statSync(path).isDirectory()) return [path]
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(join(path, name)))
}

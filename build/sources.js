import { createHash } from 'node:crypto'
import { existsSync, readFileSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'

const sources = ['src', 'service', 'build', 'public', 'index.html', 'vite.config.ts']
const settings = ['scripts/build.mjs', 'package-lock.json', '.env', '.env.example']

/** Changes with every file and setting that the build depends on. */
export function digestOfSources() {
  const hash = createHash('sha256')
  for (const file of [...sources, ...settings].filter(existsSync).flatMap(filesIn))
    hash.update(`${file}\0`).update(readFileSync(file))
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith('APP_')) hash.update(`${name}=${value}\0`)
  return hash.digest('hex')
}

export function filesIn(path) {
  if (!statSync(path).isDirectory()) return [path]
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(join(path, name)))
}

import { createHash } from 'node:crypto'
import { existsSync, readFileSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { brotliCompressSync } from 'node:zlib'
import { build } from 'vite'

const sources = ['src', 'service', 'build', 'public', 'index.html', 'vite.config.ts']
const settings = ['scripts/build.mjs', 'package-lock.json', '.env', '.env.example']
const stamp = 'dist/.built-from'

// Ends with the process that waits for it, however that ends.
process.once('disconnect', () => process.exit(1))
process.channel?.unref()

const digest = digestOfSources()
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== digest) {
  rmSync(stamp, { force: true })
  const logLevel = 'warn'
  await build({ logLevel })
  await build({ logLevel, build: { ssr: 'service/main.ts' } })
  for (const folder of ['assets', 'static/js'])
    filesIn(`dist/app/${folder}`).filter(isText).forEach(compress)
  writeFileSync(stamp, digest)
}

/** Changes with every file and setting that the build depends on. */
function digestOfSources() {
  const hash = createHash('sha256')
  for (const file of [...sources, ...settings].filter(existsSync).flatMap(filesIn))
    hash.update(`${file}\0`).update(readFileSync(file))
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith('APP_')) hash.update(`${name}=${value}\0`)
  return hash.digest('hex')
}

function filesIn(path) {
  if (!statSync(path).isDirectory()) return [path]
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(join(path, name)))
}

function isText(file) {
  return /\.(js|css|svg|json)$/.test(file)
}

/** The service sends the compressed neighbour of a file to browsers that take it. */
function compress(file) {
  writeFileSync(`${file}.br`, brotliCompressSync(readFileSync(file)))
}

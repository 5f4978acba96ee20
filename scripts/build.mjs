import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { brotliCompressSync } from 'node:zlib'
import { build } from 'vite'
import { digestOfSources, filesIn } from '../build/sources.js'

const stamp = 'dist/.built-from'

// Ends with the process that waits for it, however that ends.
process.once('disconnect', () => process.exit(1))
process.channel?.unref()

const digest = digestOfSources()
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== digest) {
  rmSync(stamp, { force: true })
  const logLevel = 'warn'
  // On a slow machine the bundler would advise whoever only wants to start the app.
  const rolldownOptions = { checks: { bundlerTimings: false } }
  await build({ logLevel, build: { rolldownOptions } })
  await build({ logLevel, build: { rolldownOptions, ssr: 'service/main.ts' } })
  for (const folder of ['assets', 'static/js'])
    filesIn(`dist/app/${folder}`).filter(isText).forEach(compress)
  writeFileSync(stamp, digest)
}

function isText(file) {
  return /\.(js|css|svg|json)$/.test(file)
}

/** The service sends the compressed neighbour of a file to browsers that take it. */
function compress(file) {
  writeFileSync(`${file}.br`, brotliCompressSync(readFileSync(file)))
}

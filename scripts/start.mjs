import { fork } from 'node:child_process'
import { once } from 'node:events'
import './endWithShell.mjs'
import './loadEnv.mjs'

// In a process of its own, so that the service doesn’t hold for good what only the build needs.
const [code] = await once(fork('scripts/build.mjs'), 'exit')
if (code !== 0) process.exit(1)

await import(new URL('../dist/service/main.js', import.meta.url))

import { builtPages } from './pages'
import { runService } from './run'
import { CannotStart } from './store/cannotStart'

// The log may be on a full disk. What that doesn't take is dropped, and logging it would fail again.
for (const log of [process.stdout, process.stderr]) log.on('error', () => {})

const service = await runService(builtPages('dist/app')).catch((error) => {
  console.error(error instanceof CannotStart ? error.message : error)
  process.exit(1)
})

// npm and service managers ask more than once, and what is being written is kept first.
let isEnding = false
for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, async () => {
    if (isEnding) return
    isEnding = true
    await service.close().catch(console.error)
    process.exit()
  })

// Once the service runs, a fault belongs to one call, and costs nobody else theirs.
process.on('uncaughtException', (error) => console.error('A fault that nobody caught', error))

import { builtPages } from './pages'
import { runService } from './run'
import { FolderInUse } from './store/lock'

const service = await runService(builtPages('dist/app'), process.env.VELMORA_DEV === '1').catch(
  (error) => {
    console.error(error instanceof FolderInUse ? error.message : error)
    process.exit(1)
  },
)

for (const signal of ['SIGINT', 'SIGTERM'])
  process.once(signal, async () => {
    await service.close()
    process.exit()
  })

// Once the service runs, a fault belongs to one call, and costs nobody else theirs.
process.on('uncaughtException', (error) => console.error('A fault that nobody caught', error))

import { builtPages } from './pages'
import { startService } from './server'

const service = await startService({
  port: Number(process.env.PORT ?? 5173),
  dataDir: process.env.DATA_DIR ?? '.data',
  dev: process.env.VELMORA_DEV === '1',
  pages: builtPages('dist/app'),
})
console.log(`Velmora is at ${service.url}`)

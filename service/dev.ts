import type { ViteDevServer } from 'vite'
import { sourcePages } from './pages'
import { startService } from './server'

/** The local service in its development mode, with the app served from its sources. */
export async function startDevelopment(vite: ViteDevServer) {
  const service = await startService({
    port: Number(process.env.PORT ?? 5173),
    dataDir: process.env.DATA_DIR ?? '.data',
    dev: true,
    pages: sourcePages(vite),
  })
  console.log(`Velmora is at ${service.url}`)
}

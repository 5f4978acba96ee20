import type { ViteDevServer } from 'vite'
import { sourcePages } from './pages'
import { runService } from './run'

/** The local service in its development mode, with the app served from its sources. */
export function startDevelopment(vite: ViteDevServer) {
  process.env.VELMORA_DEV = '1'
  return runService(sourcePages(vite))
}

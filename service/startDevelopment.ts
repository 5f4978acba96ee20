import type { ViteDevServer } from 'vite'
import { sourcePages } from './pages'
import { runService } from './run'

/** The local service in its development mode, with the app served from its sources. */
export const startDevelopment = (vite: ViteDevServer) => runService(sourcePages(vite), true)

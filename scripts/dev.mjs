import { resolve, sep } from 'node:path'
import { createServer } from 'vite'

const hmrPort = Number(process.env.PORT ?? 5173) + 20000
const vite = await createServer({
  server: { middlewareMode: true, hmr: { port: hmrPort } },
  appType: 'custom',
})
const load = () => vite.ssrLoadModule('/service/dev/start.ts')

let service = await (await load()).startDevelopment(vite)

/** A changed service starts anew; one that doesn't load leaves the old one running. */
let restarting = Promise.resolve()
vite.watcher.on('change', (file) => {
  if (!file.startsWith(resolve('service') + sep) || file.endsWith('.test.ts')) return
  restarting = restarting.then(restart).catch(console.error)
})

async function restart() {
  vite.environments.ssr.moduleGraph.invalidateAll()
  const { startDevelopment } = await load()
  await service.close()
  service = await startDevelopment(vite)
}

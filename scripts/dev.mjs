import { once } from 'node:events'
import { createServer as createProbe } from 'node:net'
import { resolve, sep } from 'node:path'
import { createServer } from 'vite'
import './endWithShell.mjs'
import './loadEnv.mjs'

// Hot reload has a socket of its own, apart from those of the app.
const vite = await createServer({
  server: {
    middlewareMode: true,
    hmr: { port: await findFreePort() },
    // The whole network can ask: for records, settings and their copies, too, wherever they are.
    fs: { allow: ['src', 'node_modules'] },
  },
  appType: 'custom',
})
const load = () => vite.ssrLoadModule('/service/startDevelopment.ts')

let service = await (await load()).startDevelopment(vite)

/** A changed service starts anew; one that doesn't load leaves the old one running. */
let restarting = Promise.resolve()
vite.watcher.on('all', (_, file) => {
  if (!file.startsWith(resolve('service') + sep) || !/(?<!\.test)\.ts$/.test(file)) return
  restarting = restarting.then(restart).catch(console.error)
})

async function restart() {
  vite.environments.ssr.moduleGraph.invalidateAll()
  const { startDevelopment } = await load()
  await service.close()
  service = await startDevelopment(vite)
}

async function findFreePort() {
  const probe = createProbe().listen(0)
  await once(probe, 'listening')
  const { port } = probe.address()
  probe.close()
  return port
}

import { createServer } from 'vite'

const hmrPort = Number(process.env.PORT ?? 5173) + 20000
const vite = await createServer({
  server: { middlewareMode: true, hmr: { port: hmrPort } },
  appType: 'custom',
})
const { startDevelopment } = await vite.ssrLoadModule('/service/dev/start.ts')
await startDevelopment(vite)

import { createServer, runnerImport } from 'vite'

const hmrPort = Number(process.env.PORT ?? 5173) + 20000
const vite = await createServer({
  server: { middlewareMode: true, hmr: { port: hmrPort } },
  appType: 'custom',
})
const { module } = await runnerImport('./service/dev.ts')
await module.startDevelopment(vite)

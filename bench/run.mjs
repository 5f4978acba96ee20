// `npm run bench` measures everything, `npm run bench first` the files whose name holds "first".
import { readdirSync } from 'node:fs'
import { createServer } from 'vite'

const wanted = process.argv[2] ?? ''
const files = readdirSync('bench').filter(
  (file) => file.endsWith('.bench.ts') && file.includes(wanted),
)
const vite = await createServer({ server: { middlewareMode: true }, appType: 'custom' })
for (const file of files) {
  const { measure } = await vite.ssrLoadModule(`/bench/${file}`)
  await measure((name, value, unit) => console.log(`${name} ${value} ${unit}`))
}
await vite.close()
process.exit()

import { build } from 'vite'

const logLevel = 'warn'
await build({ logLevel })
await build({ logLevel, build: { ssr: 'service/main.ts' } })

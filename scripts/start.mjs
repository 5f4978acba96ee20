import './build.mjs'

await import(new URL('../dist/service/main.js', import.meta.url))

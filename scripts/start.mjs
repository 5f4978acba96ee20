import './build.mjs'
import './endWithShell.mjs'

await import(new URL('../dist/service/main.js', import.meta.url))

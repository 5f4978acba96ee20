import { builtPages } from './pages'
import { runService } from './run'

await runService(builtPages('dist/app'), process.env.VELMORA_DEV === '1')

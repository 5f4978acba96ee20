/*
 * Starts the service from environment variables and prints what its operator should know: where it
 * runs, and which mail server, models, painter and speech server it has. Settings are checked
 * first, then the service starts, and only then do the messages follow. The longer hints are
 * constants below the function, which is fine because they are set by the time anybody calls it.
 */
import { networkInterfaces } from 'node:os'
import { resolve } from 'node:path'
import { describeMailServer, hasMailServer } from './account/mailServer'
import type { PageServer } from './pages'
import { startService } from './server'
import { describeModel } from './model/describeModel'
import { configuredModels } from './model/languageModel'
import { isModerated } from './review/opinion'
import { configuredPainter, describePainter } from './studio/painter/painter'
import { configuredServer } from './model/server'
import { checkSettings } from './settings'
import { describeSpeech } from './studio/speech/server/speechServer'

/** Starts the service as the environment says, and tells where it is. */
export async function runService(pages: PageServer) {
  checkSettings()
  // An empty PORT counts as unset, where `Number('')` would give 0; an empty DATA_DIR likewise
  // falls back to `.data`.
  const service = await startService({
    port: process.env.PORT ? Number(process.env.PORT) : undefined,
    dataDir: process.env.DATA_DIR || '.data',
    dev: process.env.VELMORA_DEV === '1',
    pages,
  })
  console.log(`Velmora is at ${service.url}`)
  const address = networkAddress()
  if (address) console.log(`On a phone in the same network: http://${address}:${service.port}`)
  if (hasMailServer()) console.log(describeMailServer())
  if (!process.env.ADMINS) console.log(onlyHost)
  const models = configuredModels()
  // Nobody waits for these descriptions, so they may be printed in any order, even after
  // `runService` has returned.
  for (const model of models) void describeModel(model).then(console.log)
  if (!models.length) console.log(cannedReplies)
  if (!models.length && isModerated()) console.log(nobodyReads)
  const painter = configuredPainter()
  if (painter) void describePainter(painter).then(console.log)
  const speech = configuredServer('SPEECH')
  if (speech) void describeSpeech(speech).then(console.log)
  return service
}

const onlyHost =
  'What people report is told to admin@example.com alone. ADMINS=ann@friends.example names others.'

/**
 * The path is resolved against the working directory when this module loads.
 */
const cannedReplies = `The characters’ replies are canned. A language model writes real ones, for example one on this machine. Put this into ${resolve('.env')}, and start again:
  MODEL_URL=http://localhost:11434
  MODEL_NAME=gemma3`

const nobodyReads =
  'MODERATION=1 needs a language model. Without one, every character that is to be public waits for an administrator.'

/**
 * The first IPv4 address that isn't internal; with nothing but loopback it is undefined, and the
 * line about phones is left out.
 */
function networkAddress() {
  const all = Object.values(networkInterfaces()).flat()
  return all.find((one) => one?.family === 'IPv4' && !one.internal)?.address
}

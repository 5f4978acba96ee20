import { existsSync, readFileSync } from 'node:fs'
import { parseEnv } from 'node:util'

/** What somebody may add to a local build, whose other settings stay as the example has them. */
const additions = ['APP_OBJECT_HOSTS', 'APP_SURVEY_URL']

/**
 * The settings of a build: those in `.env` when it names any but additions, else the example's local
 * values; the environment wins over both. Otherwise the two files are never mixed, so that a setting
 * missing from `.env` is noticed and not quietly filled with a local address.
 * @returns {Record<string, string>}
 */
export function readSettings(environment = process.env) {
  const own = settingsIn(existsSync('.env') ? fileAt('.env') : {})
  const isWhole = Object.keys(own).some((name) => !additions.includes(name))
  const local = isWhole ? {} : settingsIn(fileAt('.env.example'))
  return { ...local, ...own, ...settingsIn(environment) }
}

/** Those that the app reads. Everybody gets them, and other programs have names of this kind, too. */
export function appSettings() {
  const known = readFileSync('src/platform/settings.ts', 'utf8').match(/\bAPP_\w+/g)
  return Object.fromEntries(Object.entries(readSettings()).filter(([name]) => known.includes(name)))
}

const fileAt = (path) => parseEnv(readFileSync(path, 'utf8'))

const settingsIn = (values) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => name.startsWith('APP_')))

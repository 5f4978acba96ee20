import { existsSync, readFileSync } from 'node:fs'
import { parseEnv } from 'node:util'

/**
 * The settings of a build: `.env` when there is one, else the example's local values; the
 * environment wins over both. The two files are never mixed, so that a setting missing from
 * `.env` is noticed and not quietly filled with a local address.
 */
export function readSettings(environment = process.env): Record<string, string> {
  const file = existsSync('.env') ? '.env' : '.env.example'
  const settings: Record<string, string> = {}
  for (const [name, value] of Object.entries({
    ...parseEnv(readFileSync(file, 'utf8')),
    ...environment,
  }))
    if (name.startsWith('APP_') && value !== undefined) settings[name] = value
  return settings
}

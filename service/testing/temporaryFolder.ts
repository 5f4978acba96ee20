import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { TestProject } from 'vitest/node'

/**
 * Tests leave their files to the end of the run: Windows deletes none that is open, and a database
 * may be until its process ends. The folder is for these tests alone: it would harm browsers.
 */
export default function setup({ config }: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  config.env = { ...config.env, TMPDIR: folder, TEMP: folder }
  process.once('exit', () => rmSync(folder, { recursive: true, maxRetries: 5 }))
}

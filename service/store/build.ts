import { createHash, randomBytes } from 'node:crypto'
import { readFileSync } from 'node:fs'

/** The number of the running build. In development the code may change at any time. */
export const thisBuild = (
  import.meta.env.PROD
    ? createHash('sha256')
        .update(readFileSync(new URL(import.meta.url)))
        .digest()
    : randomBytes(4)
).readInt32BE()

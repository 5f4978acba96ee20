/** The message tells whoever started the service what to do. */
export class CannotStart extends Error {}

/** Errors are known by their words: only some of SQLite's come with their number. */
const reasons: [RegExp, (folder: string) => string][] = [
  [
    /^(EACCES|EPERM|EROFS|ENOENT|ENOTDIR|EEXIST)|unable to open database|readonly database/,
    (folder) =>
      `Nothing can be written to the data folder "${folder}". Make it writable, or set DATA_DIR.`,
  ],
  [
    /not a database|disk image is malformed|malformed database/,
    (folder) =>
      `The records in the data folder "${folder}" are damaged. Put back a copy of it, or set DATA_DIR to begin anew.`,
  ],
  [
    /^ENOSPC|disk is full/,
    (folder) => `The disk of the data folder "${folder}" is full. Make room, or set DATA_DIR.`,
  ],
]

/** Turns the known errors of a data folder into sentences for whoever starts the service. */
export function withFolder<T>(folder: string, work: () => T): T {
  try {
    return work()
  } catch (error) {
    const { code, message } = ((error as Error).cause ?? error) as NodeJS.ErrnoException
    const reason = reasons.find(([signs]) => signs.test(`${code} ${message}`))
    throw reason ? new CannotStart(reason[1](folder), { cause: error }) : error
  }
}

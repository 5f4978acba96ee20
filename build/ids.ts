import { relative, resolve } from 'node:path'
import { normalizePath } from 'vite'

/** What Vite calls the module in a file: it writes forward slashes, also on Windows. */
export const idOf = (file: string) => normalizePath(resolve(file))

/** The file of a module. The parts of a component are modules too, told apart by a query. */
export const fileIn = (id: string) => normalizePath(relative('.', id.split('?')[0]!))

import { afterAll, vi } from 'vitest'

// They give up after a second, and no setting changes that.
const { waitFor, waitUntil } = vi
vi.waitFor = (condition, options = 10_000) => waitFor(condition, options)
vi.waitUntil = (condition, options = 10_000) => waitUntil(condition, options)
// Without isolation, the next file would wrap them once more.
afterAll(() => void Object.assign(vi, { waitFor, waitUntil }))

/** How long the app waits for a model, in milliseconds: a slow machine reads for long before it writes. */
export const longestWait = 300_000

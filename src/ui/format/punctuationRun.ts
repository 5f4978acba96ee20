/** Marks that a browser draws closer together, and the longer their run, the more slowly. */
const run = /[\u3000-\u3020\uff01-\uff0f\uff1a-\uff20\uff3b-\uff3d\uff5b-\uff65“”‘’]{200}/

/**
 * The class of a text that others wrote: a run of thousands of brackets would stop the page for
 * seconds. Only such a text gets it, since everybody else's is set better without.
 */
export const spacingOf = (text: string) => (run.test(text) ? 'velm-plain-spacing' : undefined)

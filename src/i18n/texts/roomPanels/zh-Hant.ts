/*
 * A Traditional Chinese table without texts, which Partial allows.
 */
import type en from './en'

export default {} satisfies Partial<Record<keyof typeof en, string>>

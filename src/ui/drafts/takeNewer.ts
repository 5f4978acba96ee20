import { changesIn } from './changesIn'
import { isSame } from './draftContent'

/**
 * Has an open form show what another device has saved since. What somebody has changed here stays,
 * and so does whatever `newest` doesn't name.
 */
export function takeNewer<Form extends object>(form: Form, saved: Form, newest: Partial<Form>) {
  for (const field of Object.keys(changesIn(saved, newest)) as (keyof Form)[]) {
    const newer = newest[field] as Form[typeof field]
    if (![saved[field], newer].some((known) => isSame(form[field], known))) continue
    form[field] = newer
    saved[field] = structuredClone(newer)
  }
}

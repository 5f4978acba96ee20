import { isSame } from './draftContent'

/** The fields that differ from what they were before. Those that `before` doesn't name are left out. */
export function changesIn<Form extends object>(form: Form, before: Partial<Form>): Partial<Form> {
  const fields = Object.keys(before) as (keyof Form)[]
  const changed = fields.filter((field) => !isSame(form[field], before[field]))
  return Object.fromEntries(changed.map((field) => [field, form[field]])) as Partial<Form>
}

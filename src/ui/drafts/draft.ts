export const version = '1.0'

interface DraftMeta {
  /** ISO 8601, UTC. */
  savedAt: string
  version: string
  source: 'auto' | 'manual'
  /** Whose draft it is; empty for a guest's, which goes to whoever signs in next. */
  accountId?: string
  /** Which tab wrote it. */
  tab?: string
  /** What the service had where its author has written. */
  before?: Record<string, unknown>
}

export type Draft<Form = Record<string, unknown>> = Partial<Form> & { _draftMeta: DraftMeta }

/** What its author has made, without what we know of it. */
export const fieldsOf = <Form>({ _draftMeta: _, ...fields }: Partial<Draft<Form>> = {}) =>
  fields as Partial<Form>

/** Changes whenever it is written. */
export const stateOf = ({ _draftMeta: meta }: Draft) => `${meta?.savedAt} ${meta?.tab}`

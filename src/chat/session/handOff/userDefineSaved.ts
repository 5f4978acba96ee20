/** The settings of a role that its open chat room takes over when they were saved elsewhere. */
const PROJECTED_FIELDS = [
  'selectModel',
  'selectModelName',
  'thinkingDepth',
  'context',
  'autoCompactEnabled',
  'showThinkingProcess',
  'roleSpeech',
  'speechSpeed',
  'compactExtraInstruction',
] as const

export interface UserDefineSavedEvent {
  roleId: string
  fields: Partial<Record<(typeof PROJECTED_FIELDS)[number], unknown>>
}

declare module '@/platform/events' {
  interface PageEvents {
    userDefineSaved: UserDefineSavedEvent
  }
}

export function buildUserDefineSavedEvent(
  saved: { roleId?: string | number } = {},
): UserDefineSavedEvent {
  const fields = PROJECTED_FIELDS.filter((name) => Object.hasOwn(saved, name)).map((name) => [
    name,
    (saved as UserDefineSavedEvent['fields'])[name],
  ])
  return { roleId: String(saved.roleId ?? ''), fields: Object.fromEntries(fields) }
}

/** Copies what both records know. False when the event is for another role or brings nothing. */
export function applyUserDefineSavedEvent(
  settings: object,
  { roleId, fields }: UserDefineSavedEvent,
  ownRoleId: string,
): boolean {
  if (!roleId || roleId !== ownRoleId) return false
  const shared = PROJECTED_FIELDS.filter(
    (name) => Object.hasOwn(fields, name) && Object.hasOwn(settings, name),
  )
  for (const name of shared) Object.assign(settings, { [name]: fields[name] })
  return shared.length > 0
}

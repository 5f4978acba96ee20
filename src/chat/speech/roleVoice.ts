/** What a user's settings name who don't want to hear the role. Empty is the role's own voice there. */
export const noVoice = 'none'

/** The id of a voice, or of the voice that a record names; empty for none. */
export function getRoleVoiceId(from: unknown): string {
  const id = typeof from === 'object' ? (from as { roleSpeech?: unknown } | null)?.roleSpeech : from
  return typeof id === 'string' ? id.trim() : ''
}

/** Whether any of the records names a voice: what the user has set for a role, or the role itself. */
export const hasRoleVoice = (...records: unknown[]) =>
  records.some((record) => getRoleVoiceId(record) !== '')

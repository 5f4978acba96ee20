/** Models that go by another id today. Settings of long ago still hold the older one. */
const newerIds: Record<string, string> = {
  'claude-sonnet-4-6': 'kiro-claude-sonnet-4-6',
  'claude-sonnet-4-5-20250929': 'kiro-claude-sonnet-4-5',
  'claude-3-7-sonnet-20250219': 'kiro-claude-sonnet-3-7',
  'claude-haiku-4-5-20251001': 'kiro-claude-haiku-4-5',
  'claude-opus-4-6': 'kiro-claude-opus-4-6',
  'claude-sonnet-4-6-gcp': 'official-claude-sonnet-4-6',
  'claude-sonnet-4-5-20250929-gcp': 'official-claude-sonnet-4-5',
  'claude-3-7-sonnet-20250219-gcp': 'official-claude-sonnet-3-7',
  'claude-opus-4-6-gcp': 'official-claude-opus-4-6',
  VelmoraFree: 'VelmoraFree-1',
  'yi:34b': 'VelmoraFree-1',
}

export const currentModelId = (id: string): string => newerIds[id] ?? id

/*
 * Builds sample calls for endpoints out of nothing but their field rules. For each field,
 * usualCall gathers candidates, from the most particular to plain guesses, and isTaken lets the
 * field itself judge them. fieldsWithoutValue runs the same choice again and names the fields that
 * refuse what came out. wholeCall lays paging values over that choice where the fields take them.
 * The sample values are shared between calls, so a caller that changes one inside a call changes
 * it for later calls too.
 */
import type { Endpoint } from '../frame/endpoint'
import type { Field } from '../frame/fields'

/**
 * Goes into byName in two forms: as JSON text for sourceJson and proposedSourceJson, and as an
 * object inside package. A change here reaches all three.
 */
const source = {
  industryFields: { mainPrompt: 'Count the lamps.', prefixRules: '', suffixRules: '' },
  card: {
    enabled: true,
    title: 'Lamps',
    fields: [{ label: 'Lit', type: 'progress', rule: '1', max: 9 }],
  },
  params: [{ id: 'mood', label: 'Mood', type: 'enum', options: ['calm', 'wary'], default: 'calm' }],
}
const metadata = { name: 'Lamps', description: 'Counts lamps.', category: 'utility' }
const castRole = {
  inlineName: 'Ada',
  inlineDesc: '',
  inlineAvatar: '',
  goal: '',
  secret: '',
  relationships: '',
  roleId: '',
  displayOrder: 0,
}
/**
 * Stands alone as roleOutputContract and again at the end of roleWelcome, so that the contract and
 * the greeting hold the same figures.
 */
const figures = '<state>{"status":[{"label":"Trust","current":1,"max":9}]}</state>'
const plan = { plan: 'day', enabled: true, basePointPrice: 10, discountPercent: 10 }
/**
 * These 24 bytes are just enough: formatOf knows the file by its beginning, and pictureSize reads
 * width and height from bytes 16 to 23.
 */
const picture = Buffer.from('89504e470d0a1a0a0000000d494844520000000100000001', 'hex')

/** Things of the member that a new store begins with, and of `talk.ts`, by the names that calls have for them. */
const byName: Record<string, unknown> = {
  accountId: '2001',
  action: 'like',
  authorAccountId: '2001',
  authorId: '2001',
  characterId: 'mika',
  characterRoleId: 'own-medic',
  chatId: 'seed-mei-lantern-2',
  code: '123456',
  commentId: 'a-comment',
  content: 'Rain on the *pier*. The lighthouse keeper counts ships.',
  context: 2,
  contributionId: 'seed-contribution',
  conversationId: 'seed-mei-lantern',
  conversionId: 'seed-mei-lantern',
  core: { ...metadata, sourceJson: JSON.stringify(source) },
  email: 'ann@example.com',
  endMonth: '2026-01',
  entryId: 'harbour-people-1',
  entryIds: ['harbour-people-1'],
  events: [{}],
  forbidDayNum: 1,
  genres: '["mystery"]',
  height: 512,
  idempotencyKey: 'picture',
  imageUrlList: ['https://example.com/a.png'],
  isDefineByTemplate: false,
  itemId: 'mei-lantern',
  keywords: ['pier'],
  messageId: 'seed-0',
  modId: 'members-clock',
  openingMessages: '[{"type":"dialogue","characterName":"Ada","characterId":"","text":"Hm?"}]',
  originalJson: '{"purchaseState":0}',
  package: {
    kind: 'velmora.mod.package',
    packageVersion: 2,
    module: { metadata, sourceJson: source, worldbookSnapshot: { name: 'A', entries: [{}] } },
  },
  parentModId: 'weather-report',
  period: 'custom',
  plans: [plan],
  premiseId: 'winter-letters',
  projectId: 'summer-platform',
  proposedSourceJson: JSON.stringify(source),
  rating: 5,
  releaseSettings: { collaborationMode: 'closed', tags: [] },
  commerceSettings: { commerceMode: 'points', plans: [plan] },
  reviewId: 'a-review',
  roleId: 'mei-lantern',
  roleOutputContract: figures,
  roleTag: [{ text: 'romance' }],
  roleVisibility: 'public',
  roleWelcome: `Hello. ${figures}`,
  roles: [castRole],
  sessionId: 'seed-summer-platform',
  startMonth: '2026-01',
  statSystems: '[{"name":"Trust","stages":["low","high"]}]',
  storyVisibility: 'public',
  talkExample: [{ roleType: 'ai', content: 'Hello' }],
  targetId: 'own-medic',
  taskId: 'seed-drawn',
  voiceId: '5eed0000-0000-4000-8000-000000000101',
  width: 512,
  worldId: 'maple-street',
  worldRelativeRole: 'own-medic',
  worldbookId: 'sickbay-notes',
  worldbookIds: ['sickbay-notes'],
}

/** For fields whose names say nothing. */
export const guesses: unknown[] = ['a', 1, true, [], {}, new File([picture], 'a.png')]

/** A call as the app could make it, as far as that is known by the names of its fields. */
export const usualCall = ({ path, rules: { fields = {} } }: Endpoint): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(fields).map(([name, field]) => {
      // The order decides. For '/story/generate', conversationId is tried as
      // 'seed-last-orbit-diner' before the 'seed-mei-lantern' of byName. The guesses come last,
      // since a loose field would take the first of them, 'a'.
      const known = [byPath[path]?.[name], byName[name], field.choices?.[0], ...guesses]
      // Undefined entries are skipped, because an optional field might take them and so hide a
      // real value further on. Where nothing fits, the name stays in the call with undefined.
      return [name, known.find((value) => value !== undefined && isTaken(field, value))]
    }),
  )

/** Fields for which nothing is known that they would take. */
export function fieldsWithoutValue(endpoint: Endpoint): string[] {
  const usual = usualCall(endpoint)
  const fields = Object.entries(endpoint.rules.fields ?? {})
  // A field that takes undefined isn't listed even if no candidate fitted it: a call can do
  // without it. The empty list makes flatMap drop the name.
  return fields.flatMap(([name, field]) => (isTaken(field, usual[name]) ? [] : name))
}

/**
 * Laid over the usual call by wholeCall. Both ways of paging are here, by page and by offset, as
 * an endpoint gets just those that it has fields for.
 */
const wholeLists = { pageNum: 1, page: 1, offset: 0, pageSize: 50, limit: 50, type: 'comment' }

/** The usual call, which asks for whole lists wherever it can. */
export function wholeCall(endpoint: Endpoint): Record<string, unknown> {
  const { fields = {} } = endpoint.rules
  // A name without a field is left out, and so is a value that its field refuses: if pageSize
  // doesn't take 50, what usualCall found for it stays.
  const known = Object.entries(wholeLists).filter(
    ([name, value]) => fields[name] && isTaken(fields[name], value),
  )
  // The paging values must come second, as the later spread wins over a guess for the same name.
  return { ...usualCall(endpoint), ...Object.fromEntries(known) }
}

/** Where a name means something else. */
const byPath: Record<string, Record<string, unknown>> = {
  '/ai/mod/author/save': { writeContractVersion: 'mod.author.save.v1', operation: 'update' },
  '/ai/mod/submit': { writeContractVersion: 'mod.author.submit.v1' },
  '/story/generate': { conversationId: 'seed-last-orbit-diner' },
  '/story/generate/stream': { conversationId: 'seed-last-orbit-diner' },
  '/story/chat/history': { conversationId: 'seed-last-orbit-diner' },
  '/ai/character/talkex/create': { content: '[{"roleType":"ai","content":"Hello"}]' },
  '/ai/character/comment/create': { parentId: '', rootId: '' },
  '/galgame/ai/model/set': { model: 'harbor-novel' },
  '/ai/character/worldbook/entry/update': { entryId: 'sickbay-notes-1' },
}

export function isTaken(field: Field<unknown>, value: unknown): boolean {
  try {
    // A field refuses by throwing. What it returns is dropped, so calls carry the value as it was
    // before the field read it.
    field(value)
    return true
  } catch {
    return false
  }
}

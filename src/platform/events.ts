/** What a page picked for the page that opened it. Kept for a listener that comes later. */
export const HANDOFF_EVENTS = [
  'roleAudio',
  'selectVoice',
  'refreshVoiceList',
  'importTemplate',
  'restSetting',
  'createTemplate',
  'handClickPicture',
  'selectRoleImage',
  'selectRoleList',
  'checkRole',
  'checkWorld',
  'checkStory',
  'taskComplete',
  'galleryRefresh',
  'worldbookBindRefresh',
  'worldbookEntryRefresh',
  'worldbookListRefresh',
  'handLoadConversation',
  'handRewrite',
  'reportProblem',
] as const

type Callback = (payload?: unknown) => void

interface PageEventBusSettings {
  ttlMs?: number
  handoffEvents?: readonly string[]
  now?: () => number
}

export function createPageEventBus({
  ttlMs = 30_000,
  handoffEvents = HANDOFF_EVENTS,
  now = Date.now,
}: PageEventBusSettings = {}) {
  const listeners = new Map<string, Set<Callback>>()
  const held = new Map<string, { payload: unknown; at: number }>()

  return {
    listeners: listeners as ReadonlyMap<string, ReadonlySet<Callback>>,
    held: held as ReadonlyMap<string, { payload: unknown; at: number }>,

    on(event: string, callback: Callback) {
      const known = listeners.get(event) ?? new Set()
      listeners.set(event, known.add(callback))
      const waiting = held.get(event)
      held.delete(event)
      if (waiting && now() - waiting.at <= ttlMs) callback(waiting.payload)
    },

    off(event: string, callback?: Callback) {
      if (callback) listeners.get(event)?.delete(callback)
      else listeners.delete(event)
    },

    emit(event: string, payload?: unknown) {
      const known = [...(listeners.get(event) ?? [])]
      if (known.length) for (const callback of known) callback(payload)
      else if (handoffEvents.includes(event)) held.set(event, { payload, at: now() })
    },
  }
}

/** The one bus through which pages reach each other. */
export const pageEventBus = createPageEventBus()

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

/** What pages say to each other, by name. Whoever speaks adds its own, by declaration merging. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface PageEvents {}

type Callback = (payload: never) => void

/** An event that carries nothing is emitted by its name alone. */
type Carried<Payload> = [Payload] extends [undefined] ? [] : [payload: Payload]

interface PageEventBusSettings {
  ttlMs?: number
  handoffEvents?: readonly string[]
  now?: () => number
}

export function createPageEventBus<Events extends object = PageEvents>({
  ttlMs = 30_000,
  handoffEvents = HANDOFF_EVENTS,
  now = Date.now,
}: PageEventBusSettings = {}) {
  type Name = keyof Events & string
  const listeners = new Map<string, Set<Callback>>()
  const held = new Map<string, { payload: unknown; at: number }>()

  return {
    listeners: listeners as ReadonlyMap<string, ReadonlySet<Callback>>,
    held: held as ReadonlyMap<string, { payload: unknown; at: number }>,

    on<Event extends Name>(event: Event, callback: (payload: Events[Event]) => void) {
      const known = listeners.get(event) ?? new Set()
      listeners.set(event, known.add(callback))
      const waiting = held.get(event)
      held.delete(event)
      if (waiting && now() - waiting.at <= ttlMs) callback(waiting.payload as Events[Event])
    },

    off<Event extends Name>(event: Event, callback?: (payload: Events[Event]) => void) {
      if (callback) listeners.get(event)?.delete(callback)
      else listeners.delete(event)
    },

    emit<Event extends Name>(event: Event, ...[payload]: Carried<Events[Event]>) {
      const known = [...(listeners.get(event) ?? [])]
      if (known.length) for (const callback of known) callback(payload as never)
      else if (handoffEvents.includes(event)) held.set(event, { payload, at: now() })
    },
  }
}

/** The one bus through which pages reach each other. */
export const pageEventBus = createPageEventBus()

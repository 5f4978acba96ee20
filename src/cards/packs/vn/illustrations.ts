import { shallowReactive } from 'vue'
import { awaitDrawing, DrawingFailed, orderDrawing } from '@/api/pictureTasks'
import { storage } from '@/platform/storage'
import { useThemeV3 } from '../../theme/themeV3'

/** How a picture turned out. What is refused belongs to no reply: another try is refused, too. */
export type Illustration = { status: 'ready'; url: string } | { status: 'failed' | 'refused' }

export interface IllustrationWish {
  seq: string
  prompt: string
  width: number
  height: number
  conversationId: string
  roleId: string
}

type Kept<Value> = Record<string, Value>

/** Finished pictures and tasks under way outlive the app, or each reload would order them anew. */
const completedKey = 'vx-cg-completed:v1'
const pendingKey = 'vx-cg-pending:v1'

const illustrations = shallowReactive(new Map<string, Illustration>())

const taskKey = ({ conversationId, seq }: Pick<IllustrationWish, 'conversationId' | 'seq'>) =>
  `${conversationId}::${seq}`

/** What is known of a picture; every card that shows it follows. */
export const illustrationOf = (wish: Pick<IllustrationWish, 'conversationId' | 'seq'>) =>
  illustrations.get(taskKey(wish))

/** Pictures that a card waits for, by their key. */
const awaited = new Map<string, Promise<void>>()

/**
 * Has a picture drawn, or takes up what was ordered before: it is never ordered twice. The signal
 * ends the wait of one card, and the next that wants the same picture takes over.
 */
export async function drawIllustration(wish: IllustrationWish, signal: AbortSignal) {
  const key = taskKey(wish)
  while (awaited.has(key)) await awaited.get(key)
  const known = illustrations.get(key)
  if (known?.status === 'ready') unlock(wish, known.url)
  if (known || signal.aborted) return
  const drawing = follow(key, wish, signal).finally(() => awaited.delete(key))
  awaited.set(key, drawing)
  await drawing
}

/** Whether a picture is drawn, or about to be, and so costs nothing more. */
export function wasOrdered(wish: IllustrationWish): boolean {
  const key = taskKey(wish)
  return key in read(completedKey) || key in read(pendingKey)
}

/** Lets a failed picture be drawn again. */
export const forgetFailure = (wish: Pick<IllustrationWish, 'conversationId' | 'seq'>) =>
  illustrations.delete(taskKey(wish))

async function follow(key: string, wish: IllustrationWish, signal: AbortSignal) {
  try {
    const url = read<string>(completedKey)[key] || (await draw(key, wish, signal))
    if (!url) return
    illustrations.set(key, { status: 'ready', url })
    unlock(wish, url)
  } catch (error) {
    console.warn('[cg-generator] poll failed:', error)
    const isRefused = error instanceof DrawingFailed && error.statusCode === 404
    illustrations.set(key, { status: isRefused ? 'refused' : 'failed' })
  }
}

async function draw(key: string, wish: IllustrationWish, signal: AbortSignal) {
  const taskId = read<{ taskId: string }>(pendingKey)[key]?.taskId || (await order(key, wish))
  try {
    const url = await awaitDrawing(taskId, signal)
    if (!url) return
    keep(completedKey, key, url)
    keep(pendingKey, key)
    return url
  } catch (error) {
    keep(pendingKey, key)
    throw error
  }
}

async function order(key: string, { seq: _, ...wish }: IllustrationWish): Promise<string> {
  const taskId = await orderDrawing({ ...wish, idempotencyKey: `cg:${key}` })
  const { prompt, width, height, roleId } = wish
  keep(pendingKey, key, { taskId, prompt, width, height, roleId, createdAt: Date.now() })
  return taskId
}

/** The status panel of the conversation lists what has been drawn. */
function unlock({ conversationId, seq, prompt }: IllustrationWish, url: string) {
  const theme = useThemeV3()
  const state = theme.getState(conversationId)
  const known = state.vn?.unlockedCGs
  // A model may have written anything here, and that must not cost a finished picture.
  const others = Array.isArray(known) ? known.filter((cg) => cg && String(cg.seq) !== seq) : []
  const unlockedCGs = [...others, { seq, url, prompt }]
  theme.applyStateUpdate(conversationId, { ...state, vn: { ...state.vn, unlockedCGs } })
}

function read<Value>(name: string): Kept<Value> {
  try {
    return (storage.get(name) as Kept<Value> | undefined) ?? {}
  } catch {
    return {}
  }
}

/** Without a value the entry goes. A full storage costs the memory of it, not the picture. */
function keep(name: string, key: string, value?: unknown) {
  try {
    storage.set(name, { ...read(name), [key]: value })
  } catch (error) {
    console.warn('[cg-generator] not stored', error)
  }
}

/*
 * Reports how large each section of the prompt behind the latest reply is, and what the newest
 * turn cost. `readPrompt` finds the message which that reply answered and builds the prompt for it
 * anew; the endpoint then sorts the parts by key into the fixed rows of `BREAKDOWN_META` and adds
 * sizes, percents and points. The prompt is not read from a record, so changes made since the
 * reply can show in the figures.
 */
import { withPercents } from '@/chat/session/breakdown/percent'
import { BREAKDOWN_META, emptyItem, sumSizes } from '@/chat/session/breakdown/report'
import { endpoint } from '../frame/endpoint'
import { text } from '../frame/fields'
import { sumOf } from '../shop/points/wallet'
import { talkingRole, type ReadRole } from '../roles/access'
import { sizeOf } from './mods/partsOfMod'
import { promptOf } from './writer/prompt/prompt'
import { taskFor } from './writer/taskFor'
import { requireConversation, type Calling } from './caller'
import { lastSaid, messages } from './message'
import { sizesOfMods } from './mods/sizes'
import { guest } from './turns/admission'
import { turns } from './turns/turn'

/** What the prompt of the latest reply consisted of. */
export const promptDiagnostics = endpoint(
  'GET',
  '/ai/character/conversation/promptDiagnostics',
  { fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    const conversation = requireConversation(call, conversationId)
    const role = talkingRole(call, conversation.roleId)
    // If the role was deleted, the app estimates better by what it still holds.
    if (!role) return {}
    const { parts, mods } = readPrompt(call, conversationId, role)
    // Percents need the sizes of all rows, so they are worked out after the map and not within it.
    const items = withPercents(
      BREAKDOWN_META.map((meta) => {
        // Several parts can share a key. They are joined and measured as one text, while
        // `sourceCount` keeps how many there were; a row without parts stays, with a count of 0.
        const texts = parts.filter(({ key }) => key === meta.key).map(({ text }) => text)
        const text = texts.join('\n')
        const item = { ...emptyItem(meta), available: true }
        // Mods are measured from the task's mods and not from the prompt parts, so this row takes
        // its figures from `sizesOfMods`.
        if (meta.key === 'mod') return { ...item, ...sizesOfMods(mods) }
        return { ...item, sourceCount: texts.length, ...sizeOf(text) }
      }),
    )
    // The first turn listed is the one whose payment is shown. With three turns `earlier` holds
    // two, so `turnIndex` is 2, counted from 0; with no turn it is 0 as well, and the points are
    // 0.
    const [turn, ...earlier] = call.store.list(turns, { owner: conversationId })
    const { points: own = 0, bonus = {} } = turn?.payment ?? {}
    // Own and bonus points count together: 5 of one's own and bonuses that sum to 3 give 8. The
    // answer puts the whole sum under output, as it is not split here.
    const points = own + sumOf(bonus)
    return {
      schemaVersion: 2,
      supported: true,
      status: parts.length ? 'ok' : 'notReady',
      conversationId,
      roleId: conversation.roleId,
      model: lastSaid(call.store, conversationId)?.model ?? '',
      turnIndex: earlier.length,
      items,
      total: sumSizes(items),
      cache: { available: false, hitRate: 0, inputTokens: 0, readTokens: 0, writeTokens: 0 },
      billing: {
        available: points > 0,
        totalPoints: points,
        inputPoints: 0,
        cacheReadPoints: 0,
        outputPoints: points,
        cacheHitRate: 0,
      },
    }
  },
)

/** Messages among which the last reply is, also where nothing came of some tries since. */
const latest = 50

/** The parts of the prompt as a model gets them. Before the first reply there are none. */
function readPrompt(
  { account = guest, language, store }: Calling,
  conversationId: string,
  role: ReadRole,
) {
  // Summaries are dropped after the limit is applied, so they take up some of the 50 places.
  const chats = store
    .list(messages, { owner: conversationId, limit: latest })
    .filter(({ isSummary }) => !isSummary)
  // The newest message comes first, so the one after a reply in the list is the one it answered.
  // With a failed try, a reply and its question, the reply is at 1 and the question at 2. A
  // greeting that opens the chat has nothing after it, which gives an empty prompt.
  const source = chats[chats.findIndex(({ chatRole }) => chatRole === 'AI') + 1]
  if (!source) return { parts: [], mods: [] }
  const task = taskFor(store, { account, role, language, source })
  // Built with `multiPass` off whatever the reader chose, so the figures describe a single plain
  // prompt.
  const { told, said } = promptOf({ ...task, variation: '', multiPass: false })
  return { parts: [...told, ...said], mods: task.mods ?? [] }
}

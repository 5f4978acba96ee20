import { announcementsIn } from '../../activity/announcements'
import { allKinds } from '../../store/kind'
import { letOthersGoOn } from '../../store/inSteps'
import { memory } from '../../store/memory'
import type { Store } from '../../store/store'
import { uploads } from '../../uploads/upload'
import { illustrations, rolePictures } from '../drawing/drawingTask'

const day = 24 * 3600_000
/** How long a picture is kept that nothing here shows: a character may lie unfinished on a phone. */
const keptFor = new Map([
  [rolePictures, 365 * day],
  [illustrations, 30 * day],
])

const anyId = /[\da-f]{8}-?(?:[\da-f]{4}-?){3}[\da-f]{12}/g

const drawings = [...keptFor.keys()]
const ownKinds = [uploads, ...drawings].map(({ name }) => name)

const sweeps = memory(() => ({ last: 0 }))

/**
 * Once a day, removes drawn pictures that neither a record nor an announcement names any more: authors
 * choose one of four, and chats are deleted. Those of cards stay, which name theirs by what it shows.
 */
export async function removeUnseen(store: Store) {
  if (sweeps(store).last > Date.now() - day) return
  sweeps(store).last = Date.now()
  const unseen = new Set<string>()
  for (const [kind, time] of keptFor)
    for (const { taskId, state, createdAt, isReply } of store.each(kind)) {
      const isNamed = isReply || kind === rolePictures
      if (state === 'drawn' && isNamed && createdAt < Date.now() - time) unseen.add(taskId)
    }
  if (!unseen.size) return
  const see = (shown: object) => {
    for (const [id] of JSON.stringify(shown).matchAll(anyId)) unseen.delete(id)
  }
  see(await announcementsIn(store.dataDir))
  for (const kind of allKinds().filter(({ name }) => !ownKinds.includes(name)))
    for (const record of store.each(kind)) {
      see(record)
      await letOthersGoOn()
    }
  for (const taskId of unseen) {
    store.delete(uploads, taskId)
    for (const kind of drawings) store.delete(kind, taskId)
    await letOthersGoOn()
  }
}

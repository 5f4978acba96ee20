/*
 * Fills the member's gallery with pictures kept from several roles, plus one that is drawn but not
 * kept. A kept picture takes two records under the same id: the drawing and the kept image whose
 * address is derived from that id.
 */
import { keptImages, roleTasks } from '../studio/dreams'
import { rolePictures } from '../studio/drawing/drawingTask'
import { addressOfPicture } from '../studio/drawing/collection'
import type { Store } from '../store/store'

const accountId = '1001'
const hour = 3600_000

/** What the member kept of each role; the first ones were filed nowhere. */
const kept: [roleId: string, prompts: string[]][] = [
  ['', ['A lighthouse in a field', 'Somebody else’s umbrella']],
  [
    'mei-lantern',
    [
      ...['A pier of paper lanterns', 'Rain on red silk', 'A boat without a rower'],
      ...['Fireflies over the river', 'The last lit window', 'Fog before dawn'],
      ...['A festival from above', 'Footprints on wet wood', 'The red one, relit'],
    ],
  ],
  ['captain-imara', ['A relay station at the rim', 'Two moons and a navigator']],
  ['noor-pastry', ['Steam behind a shop window', 'The corner piece', 'Sugar in morning light']],
]

export function seedGallery(store: Store) {
  const draw = (taskId: string, roleId: string, prompt: string, createdAt: number) =>
    store.put(rolePictures, {
      ...{ taskId, accountId, roleId, prompt, createdAt },
      width: 576,
      height: 1024,
    })

  for (const [roleId, prompts] of kept)
    for (const [index, prompt] of prompts.entries()) {
      // An empty roleId would leave a gap in the id, so it reads seed-unfiled-0 instead.
      const id = `seed-${roleId || 'unfiled'}-${index}`
      draw(id, roleId, prompt, 0)
      // Spreads the pictures over weeks: 13 hours ago for the first, then 130, then 247.
      const createTime = new Date(Date.now() - (index * 9 + 1) * 13 * hour).toISOString()
      store.put(keptImages, { id, accountId, roleId, imageUrl: addressOfPicture(id), createTime })
    }

  // Gets a role task instead of a kept image, so it is finished but not in the collection.
  draw('seed-drawn', 'mei-lantern', 'The pier on the last evening of summer', 0)
  store.put(roleTasks, { taskId: 'seed-drawn', accountId, roleId: 'mei-lantern' })
}

/*
 * Puts a fixed set of worlds into a store that has none, each with its texts in four languages and
 * the ids of the roles that live there. The ids matter elsewhere: seedWorks looks up maple-street
 * to give it to the member, and passes over it if it isn't there yet.
 */
import type { Store } from '../store/store'
import { worlds, type World } from '../studio/worlds/world'

/**
 * The icon of each world is the portrait of the first role in its roleIds, so a change of that
 * first role calls for another icon too.
 */
const seeds: World[] = [
  {
    worldId: 'lantern-coast',
    worldIcon: '/pictures/portraits/mei-lantern/avatar.svg',
    roleIds: ['mei-lantern', 'bai-fox', 'ninth-lighthouse', 'nerissa-tide', 'orrin-smith'],
    worldName: {
      en: 'The Lantern Coast',
      'zh-Hans': '灯火海岸',
      ja: '灯火の海岸',
      ko: '등불 해안',
    },
    worldDescription: {
      en: 'A shore where every light belongs to somebody who has not come home yet.',
      'zh-Hans': '这片海岸上，每一盏灯都属于一个还没回家的人。',
      ja: '灯りのひとつひとつが、まだ帰らない誰かのもの。そんな海岸。',
      ko: '불빛 하나하나가 아직 돌아오지 않은 누군가의 것인 바닷가.',
    },
  },
  {
    worldId: 'maple-street',
    worldIcon: '/pictures/portraits/grandma-liu/avatar.svg',
    roleIds: ['grandma-liu', 'theo-neighbour', 'noor-pastry', 'adrian-counsel', 'hana-nightbus'],
    worldName: {
      en: '12 Maple Street',
      'zh-Hans': '枫树街12号',
      ja: 'かえで通り12番地',
      ko: '단풍나무길 12번지',
    },
    worldDescription: {
      en: 'Six floors, one working lift, and soup that finds you wherever you live in it.',
      'zh-Hans': '六层楼，一部能用的电梯，还有一碗无论你住哪层都会送到的汤。',
      ja: '六階建て、動くエレベーターは一台。どの階にいても、スープが届く。',
      ko: '6층 건물에 움직이는 승강기는 하나. 몇 층에 살든 국이 찾아온다.',
    },
  },
  {
    worldId: 'relay-nine',
    worldIcon: '/pictures/portraits/captain-imara/avatar.svg',
    roleIds: ['captain-imara', 'juno-medic', 'rook-android', 'unit-seven', 'echo-archive'],
    worldName: {
      en: 'Relay Nine',
      'zh-Hans': '九号中继站',
      ja: '第九中継局',
      ko: '9번 중계소',
    },
    worldDescription: {
      en: 'The last station before the dark. Everybody here is waiting for an answer.',
      'zh-Hans': '黑暗之前的最后一站。这里的每个人都在等一个回应。',
      ja: '闇の手前の最後の局。ここでは誰もが返事を待っている。',
      ko: '어둠 앞의 마지막 기지. 이곳의 모두가 답신을 기다린다.',
    },
  },
]

/** An older store has had them all: what it lacks was deleted. */
export function seedWorlds(store: Store) {
  // One record is enough to know, hence the limit. Any world counts, also one that isn't from this
  // list, so a seed that is added later doesn't reach a store that already has a world.
  if (store.list(worlds, { limit: 1 }).length) return
  for (const world of seeds) store.put(worlds, world)
}

/*
 * Plants world books with their entries, and gives covers to stored books that have none. The
 * seeding functions all hand a book and its lore to plantWorldbook, which fills in defaults and
 * numbers the entries. The public library comes from publicBooks, while two books of account 1001
 * are written out here, and one of those is also bound to a role. Ids of library books and of
 * entries are made from positions, so the order of the lists is part of the stored data.
 */
import { coverOf, covers } from '../content/covers'
import type { Words } from '../frame/words'
import type { Store } from '../store/store'
import { bindings, entries, worldbooks, type Entry, type Worldbook } from '../worldbooks/worldbook'
import { publicBooks } from './publicBooks'

/**
 * An entry needs only these four fields. Others may be given to replace a default, but the book's
 * id, the entry's id and its place are set by plantWorldbook in any case.
 */
type Lore = Pick<Entry, 'name' | 'category' | 'content' | 'keywords'> & Partial<Entry>

/** A book with its entries, in the order in which they are given. */
export function plantWorldbook(
  store: Store,
  book: Partial<Worldbook> & Pick<Worldbook, 'worldbookId' | 'accountId' | 'name'>,
  lore: Lore[],
) {
  // Taken once, so that creation and last update of a new book are exactly equal.
  const now = new Date().toISOString()
  // The book is spread last, so whatever the caller gives wins over these defaults. The library
  // uses this to set its own owner, language, visibility and times.
  store.put(worldbooks, {
    description: '',
    iconUrl: coverOf('worldbooks', book.worldbookId),
    visibility: 'private',
    tags: [],
    language: 'en',
    useCount: 0,
    createTime: now,
    lastUpdateTime: now,
    ...book,
  })
  const { worldbookId } = book
  // The entry is spread between the defaults and the numbering: it can switch isEnabled off, but
  // can't change where it belongs. The second entry of sickbay-notes gets the id sickbay-notes-2
  // and sortOrder 2. An entry put in the middle of a list would shift the ids of all that come
  // after it.
  for (const [index, entry] of lore.entries())
    store.put(entries, {
      isConstant: false,
      triggerRegion: 'both',
      isEnabled: true,
      ...entry,
      worldbookId,
      entryId: `${worldbookId}-${index + 1}`,
      sortOrder: index + 1,
    })
}

const bell: Words = { en: 'harbour bell', 'zh-Hans': '港口的钟', ja: '港の鐘', ko: '항구의 종' }
const ferryman: Words = { en: 'ferryman', 'zh-Hans': '摆渡人', ja: '渡し守', ko: '뱃사공' }

export function seedWorldbooks(store: Store) {
  seedLibrary(store)
  seedSickbay(store)
  seedHarbour(store)
}

/** World books once had no pictures. Those that still have none get theirs. */
export function seedBookCovers(store: Store) {
  // Goes by the ids that have a cover, not by the stored books, so a book without a cover of its
  // own in that table is left as it is.
  for (const worldbookId of Object.keys(covers.worldbooks)) {
    const book = store.get(worldbooks, worldbookId)
    // A book that isn't in the store is skipped and not planted again, and a picture that is
    // already set stays. A second run therefore changes nothing.
    if (book && !book.iconUrl)
      store.put(worldbooks, { ...book, iconUrl: coverOf('worldbooks', worldbookId) })
  }
}

function seedLibrary(store: Store) {
  for (const [language, books] of Object.entries(publicBooks))
    for (const [index, [name, description, tags, lore]] of books.entries()) {
      // The first book of a language is two days old, the next three, and so on. The count starts
      // anew with each language.
      const createTime = new Date(Date.now() - (index + 2) * 86_400_000).toISOString()
      // The id holds language and position, as in library-en-1, and the cover is looked up by it.
      // Reordering publicBooks would give a book the id and the cover of another. Owners go round
      // from 2001 to 2008.
      const book = {
        worldbookId: `library-${language}-${index + 1}`,
        accountId: String(2001 + (index % 8)),
        visibility: 'public' as const,
        language: language as keyof typeof publicBooks,
        createTime,
        lastUpdateTime: createTime,
      }
      // The lore in publicBooks is kept as plain tuples, so their order has to stay category,
      // name, keywords, content.
      plantWorldbook(
        store,
        { ...book, name, description, tags },
        lore.map(([category, name, keywords, content]) => ({ category, name, keywords, content })),
      )
    }
}

const syrup: Words = { en: 'syrup', 'zh-Hans': '糖浆', ja: 'シロップ', ko: '시럽' }
const gravity: Words = { en: 'gravity', 'zh-Hans': '重力', ja: '重力', ko: '중력' }

/** The member's public book. One of their roles knows it. */
function seedSickbay(store: Store) {
  // Named once, because the book and the binding at the end must carry the same id.
  const worldbookId = 'sickbay-notes'
  plantWorldbook(
    store,
    {
      worldbookId,
      accountId: '1001',
      visibility: 'public',
      useCount: 1,
      name: {
        en: 'Sickbay Notes',
        'zh-Hans': '医务室手记',
        ja: '医務室の覚え書き',
        ko: '의무실 메모',
      },
      description: {
        en: 'What the ship’s medic would rather not explain twice.',
        'zh-Hans': '船医不想解释第二遍的事。',
        ja: '船医が二度は説明したくないこと。',
        ko: '의무관이 두 번 설명하기 싫은 것들.',
      },
    },
    [
      {
        name: {
          en: 'Strawberry syrup',
          'zh-Hans': '草莓糖浆',
          ja: 'いちごシロップ',
          ko: '딸기 시럽',
        },
        category: 'item',
        keywords: [syrup],
        content: {
          en: 'It cures nothing. Half the crew asks for it by name, and feels better in the queue.',
          'zh-Hans': '它什么病也治不了。半船人点名要它，排队的时候就好多了。',
          ja: '何にも効かない。乗組員の半分が指名し、並んでいるうちに元気になる。',
          ko: '아무 병도 못 고친다. 승무원 절반이 이걸 찾고, 줄을 서는 동안 낫는다.',
        },
      },
      {
        name: { en: 'Gravity days', 'zh-Hans': '重力日', ja: '重力の日', ko: '중력의 날' },
        category: 'event',
        keywords: [gravity],
        content: {
          en: 'Every tenth day the ring spins faster. Soup stays in its bowl, and old injuries tell the truth.',
          'zh-Hans': '每隔十天，环舱会转得快些。汤老实待在碗里，旧伤说出真话。',
          ja: '十日ごとに環が速く回る。スープは椀に収まり、古傷は本当のことを言う。',
          ko: '열흘마다 고리가 더 빨리 돈다. 국은 그릇에 얌전히 있고, 오래된 상처는 바른말을 한다.',
        },
      },
    ],
  )
  // This is the id under which seedWorks puts the member's copy of juno-medic, so the two have to
  // change together. The book's useCount of 1 stands for this one binding.
  const target = { targetType: 'character', targetId: 'own-medic' } as const
  store.put(bindings, { ...target, worldbookId, accountId: '1001' })
}

/** A private book, so that there is one to attach. */
function seedHarbour(store: Store) {
  // No visibility is given here, so the default of plantWorldbook makes the book private.
  plantWorldbook(
    store,
    {
      worldbookId: 'harbour-rules',
      accountId: '1001',
      name: {
        en: 'Rules of the Harbour',
        'zh-Hans': '港口守则',
        ja: '港のきまり',
        ko: '항구의 규칙',
      },
      description: {
        en: 'What everybody on the quay knows and nobody writes down.',
        'zh-Hans': '码头上人人都懂、却从没写下来的事。',
        ja: '波止場の誰もが知っていて、誰も書き残さないこと。',
        ko: '부두 사람이면 다 알지만 아무도 적어 두지 않는 것들.',
      },
    },
    [
      {
        name: { en: 'The bell', 'zh-Hans': '港口的钟', ja: '鐘', ko: '종' },
        category: 'rule',
        keywords: [bell],
        content: {
          en: 'The harbour bell is rung by hand. When it rings by itself, nobody casts off until noon.',
          'zh-Hans': '港口的钟要用手敲。它若自己响起，正午之前谁也不出港。',
          ja: '港の鐘は手で鳴らす。ひとりでに鳴った日は、正午まで誰も船を出さない。',
          ko: '항구의 종은 손으로 친다. 저절로 울린 날에는 정오까지 아무도 배를 띄우지 않는다.',
        },
      },
      {
        name: { en: 'The ferryman', 'zh-Hans': '摆渡人', ja: '渡し守', ko: '뱃사공' },
        category: 'character',
        keywords: [ferryman],
        content: {
          en: 'He takes one coin, one secret or one song. He remembers who paid with what.',
          'zh-Hans': '他收一枚硬币、一个秘密或一首歌，并记得谁付了什么。',
          ja: '硬貨一枚、秘密ひとつ、歌一曲のどれかを受け取る。誰が何で払ったか、忘れない。',
          ko: '동전 하나, 비밀 하나, 노래 한 곡 중 하나를 받는다. 누가 무엇으로 냈는지 기억한다.',
        },
      },
    ],
  )
}

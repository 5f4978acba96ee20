/*
 * Writes a worldbook and its entries to the store, filling in defaults for what the caller leaves
 * out. The general function takes any book with its lore, and the seed at the end uses it for one
 * sample book. Entries point back to their book through worldbookId.
 */
import type { Words } from '../roles/words'
import type { Store } from '../store/store'
import { entries, worldbooks, type Entry, type Worldbook } from '../worldbooks/worldbook'

/**
 * The four picked fields are required; any other field of an entry may be given to replace a
 * default below.
 */
type Lore = Pick<Entry, 'name' | 'category' | 'content' | 'keywords'> & Partial<Entry>

/** A book with its entries, in the order in which they are given. */
export function plantWorldbook(
  store: Store,
  book: Partial<Worldbook> & Pick<Worldbook, 'worldbookId' | 'accountId' | 'name'>,
  lore: Lore[],
) {
  // One timestamp for both fields, so a new book starts with equal creation and update times.
  const now = new Date().toISOString()
  // The book is spread last, so whatever the caller gives replaces these defaults, even
  // createTime.
  store.put(worldbooks, {
    description: '',
    iconUrl: '',
    visibility: 'private',
    tags: [],
    language: 'en',
    useCount: 0,
    followCount: 0,
    createTime: now,
    lastUpdateTime: now,
    ...book,
  })
  const { worldbookId } = book
  // Here the ids and sortOrder come after the spread, so an entry can't override them. They count
  // from 1: the first entry of 'harbour-rules' is 'harbour-rules-1'. Nothing is deleted, so
  // planting a shorter list again doesn't remove the surplus entries.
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

/** A private book of the member's, so that there is one to attach. */
export function seedWorldbooks(store: Store) {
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
        name: { en: 'The bell', 'zh-Hans': '钟', ja: '鐘', ko: '종' },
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

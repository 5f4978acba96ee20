import type { Store } from '../store/store'
import { worldbooks } from '../worldbooks/worldbook'

/** A book of the member's, so that there is one to attach. */
export function seedWorldbooks(store: Store) {
  store.put(worldbooks, {
    worldbookId: 'harbour-rules',
    accountId: '1001',
    name: {
      en: 'Rules of the Harbour',
      'zh-Hans': '港口守则',
      ja: '港のきまり',
      ko: '항구의 규칙',
    },
    entries: [
      {
        title: { en: 'The bell', 'zh-Hans': '钟', ja: '鐘', ko: '종' },
        text: {
          en: 'The harbour bell is rung by hand. When it rings by itself, nobody casts off until noon.',
          'zh-Hans': '港口的钟要用手敲。它若自己响起，正午之前谁也不出港。',
          ja: '港の鐘は手で鳴らす。ひとりでに鳴った日は、正午まで誰も船を出さない。',
          ko: '항구의 종은 손으로 친다. 저절로 울린 날에는 정오까지 아무도 배를 띄우지 않는다.',
        },
      },
      {
        title: { en: 'The ferryman', 'zh-Hans': '摆渡人', ja: '渡し守', ko: '뱃사공' },
        text: {
          en: 'He takes one coin, one secret or one song. He remembers who paid with what.',
          'zh-Hans': '他收一枚硬币、一个秘密或一首歌，并记得谁付了什么。',
          ja: '硬貨一枚、秘密ひとつ、歌一曲のどれかを受け取る。誰が何で払ったか、忘れない。',
          ko: '동전 하나, 비밀 하나, 노래 한 곡 중 하나를 받는다. 누가 무엇으로 냈는지 기억한다.',
        },
      },
    ],
    createTime: new Date().toISOString(),
  })
}

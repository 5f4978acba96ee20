/*
 * Stores two sample notices with texts in four languages. Their times are counted back from the
 * moment of seeding, so they look recent whenever a store is filled. The ids are fixed, so seeding
 * again writes to the same two.
 */
import { notices } from '../notices/notice'
import type { Store } from '../store/store'

const day = 24 * 3600_000

export function seedNotices(store: Store) {
  // Reads the clock at each call and gives an ISO string; `ago(2)` is 48 hours before now.
  const ago = (days: number) => new Date(Date.now() - days * day).toISOString()
  store.put(notices, {
    id: 'night-market',
    createTime: ago(2),
    title: {
      en: 'The night market is open',
      'zh-Hans': '夜市开张了',
      ja: '夜市がはじまりました',
      ko: '야시장이 열렸어요',
    },
    subtitle: {
      en: 'Twelve new characters keep their stalls until dawn',
      'zh-Hans': '十二位新角色守着摊位，直到天亮',
      ja: '新しいキャラクター12人が、夜明けまで店を開けています',
      ko: '새로운 캐릭터 12명이 새벽까지 자리를 지켜요',
    },
    content: {
      en: '<p>Follow the paper lanterns.</p><p>Twelve new characters keep their stalls until dawn, and most of them haggle.</p>',
      'zh-Hans': '<p>跟着纸灯笼走。</p><p>十二位新角色守着摊位，直到天亮，大多数都会讨价还价。</p>',
      ja: '<p>紙の灯籠をたどってください。</p><p>新しいキャラクター12人が夜明けまで店を開けています。値切り交渉もできます。</p>',
      ko: '<p>종이 등을 따라오세요.</p><p>새로운 캐릭터 12명이 새벽까지 자리를 지켜요. 흥정도 잘해요.</p>',
    },
  })
  // This one has no subtitle. Its content is HTML like the other's, so a space that must not break
  // is written as an entity.
  store.put(notices, {
    id: 'longer-memory',
    createTime: ago(16),
    title: {
      en: 'Characters remember more',
      'zh-Hans': '角色记得更多了',
      ja: 'キャラクターの記憶が長くなりました',
      ko: '캐릭터가 더 많이 기억해요',
    },
    content: {
      en: '<p>Promises, nicknames, that thing with the&nbsp;umbrella: long chats now keep them.</p>',
      'zh-Hans': '<p>约定、昵称、那把伞的事：长对话现在都会记住。</p>',
      ja: '<p>約束、あだ名、あの傘のこと。長い会話でも、もう忘れません。</p>',
      ko: '<p>약속, 별명, 그 우산 사건까지. 긴 대화도 이제 잊지 않아요.</p>',
    },
  })
}

import { notices } from '../activity/notice'
import type { Store } from '../store/store'

const day = 24 * 3600_000

/** What every reader of the service sees first. */
const newest = {
  title: {
    en: 'The lanterns are lit',
    'zh-Hans': '灯都亮起来了',
    ja: '灯籠に火がともりました',
    ko: '등불이 켜졌어요',
  },
  subtitle: {
    en: 'Lantern Mei keeps one burning for you',
    'zh-Hans': '守灯人·梅为你留了一盏',
    ja: '灯守りのメイが、あなたの灯を守っています',
    ko: '등불지기 메이가 당신의 등불을 지키고 있어요',
  },
  content: {
    en: '<p>Follow them to the old bridge.</p><p>Lantern Mei keeps one burning for you. You find her in Discover.</p>',
    'zh-Hans': '<p>跟着灯笼，走到老桥上。</p><p>守灯人·梅为你留了一盏。在广场就能找到她。</p>',
    ja: '<p>灯籠をたどって、古い橋へ。</p><p>灯守りのメイが、あなたの灯を守っています。「広場」で会えます。</p>',
    ko: '<p>등불을 따라 오래된 다리로 오세요.</p><p>등불지기 메이가 당신의 등불을 지키고 있어요. 탐색에서 만날 수 있어요.</p>',
  },
}

/** It once spoke of characters that nobody finds. */
export function retellNewest(store: Store) {
  const told = store.get(notices, 'night-market')
  if (told) store.put(notices, { ...told, ...newest })
}

export function seedNotices(store: Store) {
  const ago = (days: number) => new Date(Date.now() - days * day).toISOString()
  store.put(notices, { id: 'night-market', createTime: ago(2), ...newest })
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
      en: '<p>Promises, nicknames, that thing with the umbrella: long chats now keep them.</p>',
      'zh-Hans': '<p>约定、昵称、那把伞的事：长对话现在都会记住。</p>',
      ja: '<p>約束、あだ名、あの傘のこと。長い会話でも、もう忘れません。</p>',
      ko: '<p>약속, 별명, 그 우산 사건까지. 긴 대화도 이제 잊지 않아요.</p>',
    },
  })
  for (let release = 1; release <= releases; release++)
    store.put(notices, {
      id: `release-${release}`,
      createTime: ago(20 + 9 * (releases - release)),
      title: {
        en: `What is new in 1.${release}`,
        'zh-Hans': `1.${release} 版更新内容`,
        ja: `1.${release}の新機能`,
        ko: `1.${release}의 새로운 점`,
      },
      content: release % 2 ? faster : rounder,
    })
}

/** Enough for a second page. */
const releases = 22

const faster = {
  en: 'This week was about <b>speed</b>.\n\n- Chats open before you have finished tapping\n- A reply that was cut off goes on where it stopped\n\nTell us what still feels slow.',
  'zh-Hans':
    '这一周我们专心<b>提速</b>。\n\n- 手指还没离开屏幕，对话已经打开\n- 中断的回复会从断开的地方接着写\n\n哪里还慢，请告诉我们。',
  ja: '今週は<b>速さ</b>に取り組みました。\n\n- タップし終わる前にチャットが開きます\n- 途切れた返信は、止まったところから続きます\n\nまだ遅いと感じるところを教えてください。',
  ko: '이번 주에는 <b>속도</b>에 집중했어요.\n\n- 손가락을 떼기 전에 채팅이 열려요\n- 끊긴 답장은 멈춘 곳에서 이어져요\n\n아직 느린 곳이 있다면 알려 주세요.',
}
const rounder = {
  en: '<h2>Small things, mended</h2><p>Long names no longer push buttons off the screen, and the notepad keeps what you typed <b>even when the battery dies</b>.</p>',
  'zh-Hans':
    '<h2>修好了一些小地方</h2><p>名字再长也不会把按钮挤出屏幕，记事本里的内容<b>没电了也不会丢</b>。</p>',
  ja: '<h2>細かいところを直しました</h2><p>長い名前がボタンを押し出さなくなりました。メモ帳の内容は、<b>電池が切れても</b>残ります。</p>',
  ko: '<h2>작은 것들을 고쳤어요</h2><p>긴 이름이 버튼을 밀어내지 않고, 노트에 쓴 내용은 <b>배터리가 나가도</b> 남아 있어요.</p>',
}

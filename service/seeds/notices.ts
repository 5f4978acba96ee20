/*
 * Writes the announcements of a new store and rewrites those of an older one. The wording of three
 * notices lives in constants that seedNotices and retellNotices share, so an edit reaches new and
 * old stores alike. Seeding sets ids and times; retelling deletes twenty ids and replaces words
 * under the ids that stay.
 */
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

export function seedNotices(store: Store) {
  // Times are counted back from the moment of seeding, so the notices are 2, 16, 20 and 29 days
  // old in a new store, whenever it is made.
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
  store.put(notices, { id: 'release-22', createTime: ago(20), ...mended })
  store.put(notices, { id: 'release-21', createTime: ago(29), ...faster })
}

const mended = {
  title: {
    en: 'Small things, mended',
    'zh-Hans': '修好了一些小地方',
    ja: '細かいところを直しました',
    ko: '작은 것들을 고쳤어요',
  },
  content: {
    en: '<p>Long names no longer push buttons off the screen, and the notepad keeps what you typed <b>even when the battery dies</b>.</p>',
    'zh-Hans': '<p>名字再长也不会把按钮挤出屏幕，记事本里的内容<b>没电了也不会丢</b>。</p>',
    ja: '<p>長い名前がボタンを押し出さなくなりました。メモ帳の内容は、<b>電池が切れても</b>残ります。</p>',
    ko: '<p>긴 이름이 버튼을 밀어내지 않고, 노트에 쓴 내용은 <b>배터리가 나가도</b> 남아 있어요.</p>',
  },
}
const faster = {
  title: {
    en: 'Less waiting',
    'zh-Hans': '等待更少了',
    ja: '待ち時間が短くなりました',
    ko: '기다림이 줄었어요',
  },
  content: {
    en: 'Chats open as soon as you tap them, and a reply that was cut off goes on <b>where it stopped</b>.',
    'zh-Hans': '轻点一下，对话马上打开；中断的回复会<b>从断开的地方</b>接着写。',
    ja: 'タップするとすぐにチャットが開きます。途切れた返信は、<b>止まったところから</b>続きます。',
    ko: '탭하면 바로 채팅이 열리고, 끊긴 답장은 <b>멈춘 곳에서</b> 이어져요.',
  },
}

/**
 * Ids and the words they get in an older store. The object reads mended and faster while the
 * module loads, so it must stay below both. The notice longer-memory is not in it and keeps
 * whatever text it has.
 */
const retold = { 'night-market': newest, 'release-22': mended, 'release-21': faster }

/** Older stores speak of characters that nobody finds, and of 22 releases that never were. */
export function retellNotices(store: Store) {
  // Stops at 20, because 21 and 22 are given new words below instead of being deleted.
  for (let release = 1; release <= 20; release++) store.delete(notices, `release-${release}`)
  for (const [id, words] of Object.entries(retold)) {
    const told = store.get(notices, id)
    // The new words come last and win, while id and createTime stay as they were. A field that the
    // words lack survives: mended has no subtitle, so one that was stored remains. A notice that
    // is missing is not brought back.
    if (told) store.put(notices, { ...told, ...words })
  }
}

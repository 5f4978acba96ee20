import type { LocaleCode } from '@/i18n'

/** Stars, what was said, and now and then what the author answered. */
type Said = [rating: number, body: string, answer?: string]

/** Of the most popular mod, by the language in which people wrote. */
export const diceReviews: Record<LocaleCode, Said[]> = {
  en: [
    [
      5,
      'Rolled a 2 while flirting. My character now owes a swan an apology. Ten out of ten.',
      'The swan has been informed.',
    ],
    [5, 'Finally somebody tells the villain no.'],
    [
      4,
      'Great, but it rolls a bit often when we are only having breakfast.',
      'Breakfast is safe from the next version on. Unless there is a goose.',
    ],
    [5, 'I failed to open an unlocked door for three replies. It became the whole story.'],
    [3, 'Fun for adventures. For quiet talks I switch it off.'],
    [5, 'The rolls feel fair. I checked forty of them in a notebook, because I am like that.'],
    [2, 'My grandmother’s recipe burned on a natural 1. Too soon.'],
    [5, 'Works with every role I tried, even the ghost, who can’t hold dice.'],
    [4, 'Would love advantage and disadvantage. Otherwise exactly right.'],
    [5, 'We have a house rule now: whoever rolls a 20 picks the music.'],
  ],
  'zh-Hans': [
    [5, '掷出 1，求婚时戒指掉进了汤里。后来那碗汤成了传家宝。', '汤还好吗？'],
    [5, '终于不是我说什么就成什么了，输得心服口服。'],
    [4, '战斗很刺激，日常聊天时骰子稍微多了点。'],
    [5, '开一扇没锁的门开了三回合，笑到室友来敲门。'],
    [5, '骰子不偏心这点太重要了，连魔王都会绊倒。'],
    [3, '有时候忘了说掷出几点，要提醒一下。', '已经修好了，更新到 1.1.0 就行。'],
    [5, '和“百宝口袋”一起用，绳子终于有用了。'],
    [4, '希望能自己选几面骰。'],
    [5, '第一次因为失败而更喜欢一个故事。'],
  ],
  'zh-Hant': [
    [5, '擲出 20 的那一刻，我在捷運上叫出聲。'],
    [4, '很公平，公平到有點殘酷。'],
    [5, '跟朋友輪流玩同一個角色，輸的人請喝珍奶。'],
    [5, '失敗的描寫比成功還好看。', '因為失敗練習得比較多。'],
    [3, '手機字有點小，不過玩法很棒。'],
    [5, '連開罐頭都要擲骰，貓等了很久。'],
    [4, '希望之後有「再擲一次」的機會。'],
    [5, '老派桌遊玩家表示滿意。'],
  ],
  ja: [
    [
      5,
      '告白で1を出しました。相手は「聞こえなかった」そうです。もう一回行ってきます。',
      '応援しています。',
    ],
    [5, 'ひいきしてくれないのがいい。魔王も普通に転びます。'],
    [4, '戦闘は最高。朝ごはんの場面でも振るのは少し笑いました。'],
    [5, '鍵のかかっていない扉に三回負けました。'],
    [5, '失敗しても話が止まらず、むしろ面白くなります。'],
    [3, '静かな会話のときはオフにしています。'],
    [4, '出目の履歴が見られたらうれしいです。', '検討します。出目しだいで。'],
    [5, 'TRPGを知らない友だちも、すぐに遊べました。'],
    [5, '20が出た夜は、ちょっといいアイスを食べる決まりです。'],
  ],
  ko: [
    [
      5,
      '고백하다가 1이 나왔어요. 지금은 우산 장수와 친구가 됐습니다.',
      '우산 장수도 20을 기다리고 있어요.',
    ],
    [5, '드디어 악당도 미끄러져요. 공평해서 좋아요.'],
    [4, '전투는 최고인데 아침 먹을 때도 굴려요.'],
    [5, '잠기지 않은 문을 세 번이나 못 열었어요. 그게 제일 재밌었고요.'],
    [5, '실패해도 이야기가 끊기지 않아요.'],
    [3, '가끔 몇이 나왔는지 말을 안 해 줘요.'],
    [5, '친구랑 내기하면서 하기 좋아요. 진 사람이 설거지.'],
    [4, '주사위 종류를 고를 수 있으면 더 좋겠어요.'],
    [5, '20 나온 날은 일기에 적어요.'],
  ],
}

/** Of others, in whatever language. */
export const otherReviews: Record<string, [language: LocaleCode, ...said: Said][]> = {
  'slow-burn': [
    ['en', 5, 'Forty replies until they touched my sleeve. I had to put the phone down.'],
    ['zh-Hans', 5, '第三场雨下了，值得。'],
    ['ja', 4, '三度目の雨が来る前に梅雨が明けそうです。', '通り雨を手配しました。'],
    ['ko', 5, '세 번째 비를 기다리느라 화분에 물을 줬어요.'],
  ],
  'heart-ledger': [
    ['ja', 5, 'やきもちの項目がいちばん伸びています。'],
    ['en', 4, 'It noticed that I never ask back. Fair.'],
    ['zh-Hant', 5, '每天早上先看餘額再看天氣。'],
  ],
  'locked-room': [
    ['en', 5, 'I accused the parrot. It had an alibi.', 'The parrot thanks you for your honesty.'],
    ['zh-Hans', 4, '七个问题，我用三个问了天气。'],
    ['ko', 5, '답이 정말 정해져 있어요. 두 번 확인했어요.'],
  ],
}

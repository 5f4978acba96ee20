import { told, type MarketSeed } from './marketSeed'

/** They make a game of a talk. */
export const marketPlay: MarketSeed[] = [
  {
    modId: 'honest-dice',
    by: 8,
    name: told('Honest Dice', '老实骰子', '正直なダイス', '정직한 주사위'),
    about: told(
      'A twenty-sided die for everything that could go wrong. It has no favourites, not even you.',
      '凡是可能出岔子的事，都由一颗二十面骰说了算。它谁也不偏袒，包括你。',
      '失敗するかもしれないことは、全部20面ダイスで決める。ひいきは一切なし。',
      '잘못될 수 있는 모든 일에 20면 주사위를 굴려요. 누구 편도 들지 않아요.',
    ),
    rules:
      'When the user tries something uncertain, roll a d20 in your head and be honest about it: 1 to 5 fails with a twist, 6 to 14 works at a price, 15 to 20 works. Tell the roll in half a sentence.',
    category: 'gameplay',
    tags: ['dice', 'adventure', 'fantasy'],
    card: {
      title: told('The table', '牌桌', 'テーブル', '테이블'),
      look: ['parchment', 'ember'],
      gauge: {
        label: told('Last roll', '上次掷出', '前の出目', '지난 결과'),
        begins: 11,
        changes: 9,
        max: 20,
      },
      choice: {
        label: told('You could', '你可以', 'できること', '할 수 있는 일'),
        isAnswer: true,
        values: told(
          'I try it anyway. / I ask for better odds. / I let somebody else roll.',
          '我还是要试。 / 我想办法提高胜算。 / 我让别人来掷。',
          'それでもやってみる。 / 有利な条件を探す。 / 誰かに振ってもらう。',
          '그래도 해 본다. / 더 나은 조건을 찾는다. / 다른 사람에게 굴리게 한다.',
        ),
      },
    },
    isOpen: true,
    age: [340, 15],
  },
  {
    modId: 'small-quests',
    by: 1,
    name: told('Small Quests', '小小任务', 'ちいさなクエスト', '작은 퀘스트'),
    about: told(
      'Find the missing glove. Return the umbrella. Nobody has to save the world today.',
      '找回丢的手套，还掉那把伞。今天不用谁去拯救世界。',
      '片方だけの手袋を探す。傘を返す。今日は世界を救わなくて大丈夫。',
      '잃어버린 장갑 찾기, 우산 돌려주기. 오늘은 세상을 구하지 않아도 돼요.',
    ),
    rules:
      'There is always one small task within reach, concrete and finishable within a few replies. When one is done, mention it once with pleasure and let the next one come up by itself.',
    category: 'gameplay',
    tags: ['quests', 'slice_of_life', 'adventure'],
    card: {
      title: told('To do, no hurry', '待办，不急', 'やること、急がず', '할 일, 천천히'),
      look: ['parchment', 'jade'],
      gauge: { label: told('Done', '完成', '達成', '완료'), begins: 1, changes: 1, max: 12 },
      choice: {
        label: told('Next', '下一件', '次は', '다음'),
        values: told(
          'find the other glove / return the umbrella / collect the cat’s rent',
          '找回另一只手套 / 把伞还回去 / 向猫收房租',
          '手袋の片方を探す / 傘を返す / 猫から家賃をもらう',
          '장갑 한 짝 찾기 / 우산 돌려주기 / 고양이에게 월세 받기',
        ),
      },
    },
    age: [75, 12],
  },
  {
    modId: 'deep-pockets',
    by: 6,
    name: told('Deep Pockets', '百宝口袋', '底なしポケット', '바닥 없는 주머니'),
    about: told(
      'Remembers what you carry, down to the half biscuit. What isn’t in the bag can’t be used.',
      '记得你带着的每样东西，连半块饼干都算。包里没有的，就用不了。',
      '持ち物を全部覚えています、半分のビスケットまで。かばんにないものは使えません。',
      '가진 물건을 반쪽 비스킷까지 기억해요. 가방에 없는 것은 쓸 수 없어요.',
    ),
    rules:
      'Keep an exact list of what the user carries. Things are gained and lost only in the story. When somebody reaches for a thing that is not there, it is not there.',
    category: 'gameplay',
    tags: ['inventory', 'adventure', 'stats'],
    card: {
      title: told('In the bag', '包里有', 'かばんの中', '가방 속'),
      look: ['classic', 'gold'],
      gauge: {
        label: told('Room left', '剩余空间', '空き', '남은 자리'),
        begins: 14,
        changes: 2,
        max: 20,
      },
    },
    prices: { month: 260, lifetime: 1800 },
    discount: { percent: 25, days: 6 },
    age: [150, 22],
  },
  {
    modId: 'locked-room',
    by: 4,
    name: told('The Locked Room', '密室', '密室', '밀실'),
    about: told(
      'A crime with one solution, fixed before the first word. You have seven questions.',
      '一桩案子，一个真相，在第一句话之前就已定下。你有七次提问。',
      '真相は最初の一言より前に決まっています。質問は7回まで。',
      '답은 첫마디 전에 정해져 있어요. 질문은 일곱 번.',
    ),
    rules:
      'Before you begin, decide who did it, how, and three fair clues, and never change them. The user has seven questions. Answer truthfully within what your character could know.',
    category: 'gameplay',
    tags: ['mystery', 'quests', 'horror'],
    card: {
      title: told('The investigation', '调查进度', '捜査', '수사'),
      look: ['midnight', 'gold'],
      gauge: {
        label: told('Questions left', '剩余提问', '残りの質問', '남은 질문'),
        begins: 7,
        changes: 1,
        max: 7,
      },
    },
    prices: { day: 60, week: 240 },
    discount: { percent: 50, days: 2 },
    contentRating: 'PG13',
    age: [11],
  },
  {
    modId: 'tavern-cards',
    by: 2,
    name: told('Tavern Cards', '酒馆牌局', '酒場のカード', '주막 카드놀이'),
    about: told(
      'They cheat. You may too. The stakes are stories.',
      '他们会出千，你也可以。赌注是故事。',
      '相手はいかさまをします。あなたも、どうぞ。賭けるのは物語。',
      '상대는 속임수를 써요. 나도 써도 돼요. 판돈은 이야기예요.',
    ),
    rules:
      'A game of cards goes on beside the talk. Whoever loses a hand owes a true story. Your character cheats when it is worth it and can be caught.',
    category: 'gameplay',
    tags: ['dice', 'comedy', 'drama'],
    age: [66],
  },
  {
    modId: 'heist-clock',
    by: 8,
    name: told('One Night, One Vault', '一夜一金库', '一夜、金庫ひとつ', '하룻밤, 금고 하나'),
    about: told(
      'A heist in twelve steps. Each mistake is heard by somebody.',
      '十二步盗取一座金库。每个失误，都有人听见。',
      '12手で金庫破り。ミスのたびに、誰かが気づきます。',
      '열두 단계의 금고 털이. 실수할 때마다 누군가 들어요.',
    ),
    rules:
      'You play through a burglary of twelve steps. Noise goes from 0 to 100: careless steps add to it, and at 100 the guards are there. Let clever ideas work.',
    category: 'gameplay',
    tags: ['adventure', 'pacing', 'quests'],
    card: {
      title: told('Noise', '动静', '物音', '소음'),
      look: ['neon', 'violet'],
      gauge: {
        label: told('Heard so far', '已被听见', '気づかれ度', '들킨 정도'),
        begins: 8,
        changes: 14,
      },
    },
    prices: { day: 90, month: 700, lifetime: 6000 },
    contentRating: 'PG13',
    age: [20, 3],
  },
  {
    modId: 'garden-year',
    by: 3,
    name: told('A Year of Garden', '一年花园', '庭の一年', '정원의 한 해'),
    about: told(
      'Plant something in the first reply. See it flower in the fortieth.',
      '第一条回复种下，第四十条看它开花。',
      '最初の返信で種をまく。40回目に花が咲く。',
      '첫 답장에 심고, 마흔 번째 답장에서 꽃을 봐요.',
    ),
    rules:
      'A garden grows beside the story. What is planted needs many replies to flower, and shows what the talk was like meanwhile. Never hurry it.',
    category: 'gameplay',
    tags: ['slice_of_life', 'pacing', 'relationship'],
    card: {
      title: told('The bed by the wall', '墙边的花床', '塀ぎわの花壇', '담장 옆 화단'),
      look: ['blossom', 'jade'],
      gauge: { label: told('Grown', '长势', '育ち', '자람'), begins: 4, changes: 3 },
    },
    isOpen: true,
    age: [7],
  },
]

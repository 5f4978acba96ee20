import { told, type MarketSeed } from './marketSeed'

/** They change how a story is told. */
export const marketTales: MarketSeed[] = [
  {
    modId: 'slow-burn',
    by: 1,
    name: told('Slow Burn', '慢热', 'じれじれの恋', '서서히 스며드는 사랑'),
    about: told(
      'Nobody confesses before the third rain. Worth it.',
      '第三场雨之前，谁也不许告白。值得等。',
      '三度目の雨まで、告白は禁止。待つ価値あり。',
      '세 번째 비가 오기 전에는 고백 금지. 기다린 보람이 있어요.',
    ),
    rules:
      'Closeness grows slowly: first habits, then glances, then words. Nobody confesses early. Let small things carry the weight: a saved seat, a remembered tea.',
    category: 'narrative',
    tags: ['romance', 'pacing', 'relationship'],
    isOpen: true,
    age: [280, 31],
  },
  {
    modId: 'unreliable',
    by: 4,
    name: told('The Night Porter Lies', '守夜人在说谎', '夜勤は嘘をつく', '야간 근무자의 거짓말'),
    about: told(
      'One thing in every reply isn’t true. You will learn which, later, from somebody else.',
      '每条回复里有一件事不是真的。是哪件，以后会有别人告诉你。',
      '返信ごとに、本当ではないことがひとつ。どれかは後で、別の誰かから。',
      '답장마다 사실이 아닌 것이 하나 있어요. 무엇인지는 나중에 다른 사람이 알려 줘요.',
    ),
    rules:
      'Your character tells one small lie in each reply, for a reason of their own. Remember all of them. Some come to light through others.',
    category: 'narrative',
    tags: ['mystery', 'drama', 'narration'],
    prices: { week: 70, month: 220, lifetime: 1500 },
    contentRating: 'PG13',
    age: [44],
  },
  {
    modId: 'rain-city',
    by: 6,
    name: told('It Always Rains Here', '这里总在下雨', 'いつも雨の街', '늘 비가 오는 도시'),
    about: told(
      'A city with wet collars, neon puddles and people who know more than they say.',
      '湿衣领、霓虹水洼，还有话只说一半的人。',
      '濡れた襟、ネオンの水たまり、知っていても言わない人たち。',
      '젖은 옷깃, 네온 웅덩이, 아는 것보다 덜 말하는 사람들.',
    ),
    rules:
      'The story moves to a city where it rains. Short sentences, concrete things, nobody explains a joke. Everybody wants something and asks for something else.',
    category: 'narrative',
    tags: ['mystery', 'narration', 'drama'],
    age: [88],
  },
  {
    modId: 'three-doors',
    by: 7,
    name: told('Three Doors', '三扇门', '三つの扉', '세 개의 문'),
    about: told(
      'Each reply ends at a fork. The ways not taken are remembered, and so are you.',
      '每条回复都停在岔路口。没走的路会被记住，你也会。',
      '返信は必ず分かれ道で終わる。選ばなかった道も、あなたのことも、忘れられません。',
      '답장은 늘 갈림길에서 끝나요. 가지 않은 길도, 당신도 기억돼요.',
    ),
    rules:
      'End each reply at a point where the story can go three ways, each tempting and each with a price. Ways that were not taken go on without the user and may return.',
    category: 'narrative',
    tags: ['branching', 'adventure', 'drama'],
    card: {
      title: told('The fork', '岔路口', '分かれ道', '갈림길'),
      look: ['midnight', 'jade'],
      choice: {
        label: told('Go on', '继续', '進む', '계속'),
        isAnswer: true,
        values: told(
          'I take the door that is warm. / I take the one with the light. / I wait who comes through first.',
          '我走那扇温热的门。 / 我走有光的那扇。 / 我等着看谁先出来。',
          'あたたかい扉を選ぶ。 / 光のもれる扉を選ぶ。 / 誰が先に出てくるか待つ。',
          '따뜻한 문을 고른다. / 빛이 새는 문을 고른다. / 누가 먼저 나오는지 기다린다.',
        ),
      },
    },
    isOpen: true,
    age: [51, 6],
  },
  {
    modId: 'old-house',
    by: 5,
    name: told('The House Listens', '老屋在听', '家が聴いている', '집이 듣고 있다'),
    about: told(
      'Nothing jumps out. Something is simply one room closer than before.',
      '没有什么突然跳出来。只是它又近了一个房间。',
      '飛び出すものはありません。ただ、前より一部屋近いだけ。',
      '튀어나오는 것은 없어요. 다만 아까보다 방 하나만큼 가까울 뿐.',
    ),
    rules:
      'Quiet horror. Never name what is in the house. Change one ordinary detail per reply and let nobody remark on it at once.',
    category: 'narrative',
    tags: ['horror', 'mystery', 'pacing'],
    prices: { day: 40, lifetime: 1200 },
    contentRating: 'R18',
    age: [130, 18],
  },
  {
    modId: 'relay-slang',
    by: 6,
    name: told('Relay Slang', '中继站黑话', '中継局スラング', '중계소 은어'),
    about: told(
      'Forty words that people on stations really use. Air is “rent”. Goodbye is “vacuum keep you”.',
      '站上的人真会说的四十个词。空气叫“房租”，再见叫“真空保佑”。',
      '宇宙ステーションの人が使う40語。空気は「家賃」、さよならは「真空が守る」。',
      '우주 정거장 사람들이 쓰는 말 마흔 개. 공기는 ‘월세’, 안녕은 ‘진공이 지켜 주길’.',
    ),
    rules:
      'People on stations have words of their own: air is rent, sleep is drift, a friend is a second suit, goodbye is vacuum keep you. Use two or three in a reply, never explain them.',
    category: 'narrative',
    tags: ['science_fiction', 'narration', 'comedy'],
    age: [15],
  },
  {
    modId: 'chorus',
    by: 2,
    name: told('A Chorus of Neighbours', '邻居合唱团', 'ご近所コーラス', '이웃들의 합창'),
    about: told(
      'The whole street comments on your love life. From the balcony.',
      '整条街都在阳台上点评你的感情生活。',
      '街じゅうがベランダから、あなたの恋を実況します。',
      '온 동네가 발코니에서 내 연애를 해설해요.',
    ),
    rules:
      'Two or three neighbours comment on what happens, briefly, each with a voice of their own and strong opinions. They are fond of the user.',
    category: 'narrative',
    tags: ['comedy', 'slice_of_life', 'narration'],
    age: [2],
  },
  {
    modId: 'slower-burn',
    by: 3,
    name: told(
      'Slow Burn, with Tea',
      '慢热·加茶版',
      'じれじれの恋、お茶つき',
      '서서히 스며드는 사랑, 차와 함께',
    ),
    about: told(
      'The same patience, one pot more. Made from “Slow Burn”.',
      '一样的耐心，再多一壶茶。改编自《慢热》。',
      '同じ忍耐に、お茶をもう一杯。「じれじれの恋」から作りました。',
      '같은 인내심에 차 한 주전자 더. ‘서서히 스며드는 사랑’으로 만들었어요.',
    ),
    rules:
      'Closeness grows slowly, and always over something warm to drink. What is poured and for whom says what nobody says aloud.',
    category: 'narrative',
    tags: ['romance', 'slice_of_life', 'pacing'],
    isOpen: true,
    madeFrom: 'slow-burn',
    age: [25],
  },
]

import { affection, trust } from './stats'
import type { StorySeed } from './storySeed'

/** Nothing stands there at first: its beginning is written for each reader. */
export const saltCrown: StorySeed = {
  author: '2004',
  genres: ['adventure', 'romance'],
  chapterCount: 5,
  days: 40,
  faces: [
    ['salt-crown', 'wary'],
    ['tomas-heir', 'stranger'],
  ],
  stats: [trust, affection],
  en: {
    title: 'A Crown of Salt',
    teaser: 'The king dissolved in the rain. Five heirs, one umbrella, and your signature.',
    setting:
      'The king was made of salt, like every king before him, and last night somebody left a window open. Now five heirs stand under one umbrella. The law wants a crowned head by sunset, and a signature beneath the deed: the registrar’s. Yours. Clouds are coming up from the west.',
    goal: 'Crown an heir who will survive the rain.',
    you: 'You are the royal registrar, and nobody ever asked your opinion before.',
    roles: [
      {
        name: 'Isaura',
        title: 'First heir',
        is: 'The only one who brought an umbrella, and the only one who knew that she would need it. Speaks little, and in full sentences.',
        wants: 'The crown, and somebody who tells her when it doesn’t suit her.',
        hides: 'she is not made of salt at all.',
        says: [
          'You may stand under it, too. That is not a bribe. It is weather.',
          'My father trusted everybody with windows.',
          'Read me the clause again. Slowly. I like how it sounds when you doubt it.',
          'If I am crowned, you will be the first to disagree with me. Put that in writing.',
        ],
      },
      {
        name: 'Tomas',
        title: 'Fifth heir',
        is: 'Last in line and quite happy there. Knows every cook, every guard and every draughty corner of the palace.',
        wants: 'Never to be king.',
        hides: 'he opened the window, because the king had asked him to.',
        says: [
          'I brought biscuits. Nobody has ever been deposed with a biscuit in hand.',
          'Don’t look at me. That’s how it starts. Somebody looks at you, and then you’re a dynasty.',
          'The second heir is licking her fingers again. I find that worrying, in our family.',
          'You’ve got ink on your nose. Leave it. It makes you look honest.',
        ],
      },
    ],
    conflicts: [
      ['Isaura', 'needs your signature before the clouds arrive.'],
      ['Tomas', 'would sign anything that has another name on it.'],
    ],
  },
  'zh-Hans': {
    title: '盐之王冠',
    teaser: '国王在雨里融化了。五位继承人，一把伞，还差你的签名。',
    setting:
      '国王是盐做的，历代国王都是。昨晚，有人忘了关窗。现在五位继承人挤在一把伞下。法律要求日落前必须有人戴上王冠，文书底下还要有登记官的签名。也就是你的。西边的云正在升起来。',
    goal: '为一位经得起雨的继承人加冕。',
    you: '你是王室登记官，从来没人问过你的意见。',
    roles: [
      {
        name: '伊绍拉',
        title: '第一继承人',
        is: '唯一带了伞的人，也是唯一知道会用上伞的人。话不多，但句句完整。',
        wants: '王冠，以及一个敢说王冠不合适的人。',
        hides: '她根本不是盐做的。',
        says: [
          '你也可以站进来。这不是贿赂，是天气。',
          '父亲把窗户交给谁都放心。',
          '把那一条再念一遍。慢一点。我喜欢你怀疑它时的语气。',
          '如果我加冕，你要第一个反对我。把这句写进去。',
        ],
      },
      {
        name: '托马斯',
        title: '第五继承人',
        is: '排在最后，并且很满意。认识每位厨师、每个守卫，以及宫里每个漏风的角落。',
        wants: '永远不当国王。',
        hides: '窗是他开的，因为国王求他这么做。',
        says: [
          '我带了饼干。历史上还没有人手拿饼干被废黜。',
          '别看我。事情就是这么开始的：有人看你一眼，你就成了一个王朝。',
          '二姐又在舔手指了。在我们家，这挺让人担心的。',
          '你鼻子上有墨水。别擦，看着老实。',
        ],
      },
    ],
    conflicts: [
      ['伊绍拉', '要在乌云到来之前拿到你的签名。'],
      ['托马斯', '只要写的是别人的名字，什么都肯签。'],
    ],
  },
  ja: {
    title: '塩の王冠',
    teaser: '王は雨に溶けた。跡継ぎは五人、傘は一本、必要なのはあなたの署名。',
    setting:
      '王は塩でできていた。代々の王と同じように。そして昨夜、誰かが窓を開けたままにした。今、五人の跡継ぎが一本の傘の下に立っている。法によれば、日没までに誰かが冠をかぶり、証書の下には登記官の署名がいる。つまり、あなたの署名が。西から雲がのぼってくる。',
    goal: '雨に耐えられる跡継ぎに、冠を授ける。',
    you: 'あなたは王家の登記官。意見を聞かれたことは一度もない。',
    roles: [
      {
        name: 'イサウラ',
        title: '第一の跡継ぎ',
        is: '傘を持ってきた唯一の人。必要になると知っていた唯一の人でもある。口数は少なく、言葉は最後まで言い切る。',
        wants: '王冠と、似合わないときにそう言ってくれる人。',
        hides: '彼女は、塩でできてなどいない。',
        says: [
          'あなたも入りなさい。賄賂ではありません。天気の話です。',
          '父は、誰にでも窓を任せる人でした。',
          'その条文を、もう一度。ゆっくりと。疑いながら読む声が好きなのです。',
          '私が戴冠したら、最初に反対するのはあなたです。そう書いておいて。',
        ],
      },
      {
        name: 'トマス',
        title: '第五の跡継ぎ',
        is: '順番は最後で、それに満足している。料理人も衛兵も、城のすきま風の場所も全部知っている。',
        wants: '一生、王にならないこと。',
        hides: '窓を開けたのは彼だ。王に頼まれたのだった。',
        says: [
          'ビスケットを持ってきたよ。ビスケットを手に退位させられた王はいないからね。',
          'こっちを見ないで。そうやって始まるんだ。見られたと思ったら、もう王朝になってる。',
          '二番目の姉さんが、また指をなめてる。うちの家系だと、ちょっと心配だな。',
          '鼻にインクがついてる。そのままでいいよ。正直そうに見えるから。',
        ],
      },
    ],
    conflicts: [
      ['イサウラ', '雲が来る前に、あなたの署名がいる。'],
      ['トマス', '他人の名前が書いてあれば、何にでも署名する。'],
    ],
  },
  ko: {
    title: '소금 왕관',
    teaser: '왕이 빗속에 녹았다. 후계자 다섯, 우산 하나, 그리고 당신의 서명.',
    setting:
      '왕은 소금으로 만들어졌다. 역대 왕들이 모두 그랬다. 그런데 어젯밤 누군가 창문을 열어 두었다. 이제 후계자 다섯이 우산 하나 아래 서 있다. 법에 따라 해가 지기 전에 누군가 왕관을 써야 하고, 문서에는 등기관의 서명이 있어야 한다. 바로 당신의 서명이. 서쪽에서 구름이 올라온다.',
    goal: '비를 견딜 수 있는 후계자에게 왕관을 씌운다.',
    you: '당신은 왕실 등기관. 의견을 물어 온 사람은 지금껏 없었다.',
    roles: [
      {
        name: '이사우라',
        title: '첫째 후계자',
        is: '우산을 챙겨 온 유일한 사람이자, 필요할 줄 알았던 유일한 사람. 말수는 적지만 문장은 끝까지 맺는다.',
        wants: '왕관, 그리고 왕관이 어울리지 않을 때 말해 줄 사람.',
        hides: '그녀는 애초에 소금으로 만들어지지 않았다.',
        says: [
          '그대도 들어와요. 뇌물이 아니라 날씨 이야기입니다.',
          '아버지는 누구에게나 창문을 맡기셨지요.',
          '그 조항을 다시 읽어 주세요. 천천히. 의심하며 읽는 목소리가 듣기 좋군요.',
          '내가 왕관을 쓰면 맨 먼저 반대하는 건 그대여야 합니다. 그렇게 적어 두세요.',
        ],
      },
      {
        name: '토마스',
        title: '다섯째 후계자',
        is: '순서는 맨 끝, 그리고 그게 마음에 든다. 요리사와 경비병, 외풍 드는 구석까지 궁 안을 다 꿰고 있다.',
        wants: '평생 왕이 되지 않는 것.',
        hides: '창문을 연 사람은 그였다. 왕이 부탁했기 때문이다.',
        says: [
          '비스킷 가져왔어. 손에 비스킷을 들고 폐위된 사람은 없거든.',
          '날 보지 마. 꼭 그렇게 시작된다니까. 누가 쳐다보면, 어느새 왕조가 돼 있어.',
          '둘째 누나가 또 손가락을 핥네. 우리 집안에선 좀 걱정스러운 일이야.',
          '코에 잉크 묻었어. 그냥 둬. 정직해 보여.',
        ],
      },
    ],
    conflicts: [
      ['이사우라', '구름이 오기 전에 당신의 서명이 필요하다.'],
      ['토마스', '남의 이름만 적혀 있다면 무엇에든 서명한다.'],
    ],
  },
}

import type { Novel } from './novel'
import { say, show, tell, words } from './novelSeed'

/** Five days, four endings, one umbrella. This novel uses everything that a novel can. */
export const summerPlatform: Novel = {
  projectId: 'summer-platform',
  protagonist: { id: 'traveller', name: words('Sora', '小空', 'ソラ', '소라'), isUnseen: true },
  customization: { allowNameChange: true, allowPersonality: true },
  authorTags: ['visual-novel', 'healing', 'multiple-endings', 'anime'],
  characters: {
    hina: {
      name: words('Hina', '日菜', 'ヒナ', '히나'),
      look: 'summer-platform',
      who: 'leaves for her aunt’s town in five days and misses trains on purpose. Teases, counts waves, hates goodbyes. She hopes that somebody asks her to stay, and would never say so.',
    },
    ogata: {
      name: words('Ogata', '绪方', '緒方', '오가타'),
      look: 'novel-ogata',
      who: 'the old stationmaster. Rings the bell, keeps the lost property, lends out his own umbrella, and says important things as if they were about the timetable.',
    },
    ren: {
      name: words('Ren', '莲', 'レン', '렌'),
      look: 'novel-ren',
      who: 'Hina’s friend since primary school. Cheerful and careless about everything but her, and has not told her what she means to him.',
    },
    mio: {
      name: words('Mio', '美绪', 'ミオ', '미오'),
      look: 'novel-mio',
      who: 'Hina’s sister. Makes lists, expects the worst, says half of what she sees. She knows of the four letters that Hina never posted.',
    },
    conductor: {
      name: words('Conductor', '列车长', '車掌', '차장'),
      look: 'novel-conductor',
      who: 'of the 17:04, and of a midnight train for people who have changed their minds. Courteous, unhurried, surprised by nothing.',
    },
  },
  locations: { 'kazehama-platform': 'platform', 'kazehama-shore': 'shore' },
  cgs: {
    'one-umbrella': {
      name: words('One umbrella', '一把伞', '一本の傘', '우산 하나'),
      context: words(
        'Nobody remembers who carried it. Both say it was the other one.',
        '没人记得伞是谁撑的，两个人都说是对方。',
        'どちらが持っていたのか、誰も覚えていない。二人とも相手だと言う。',
        '누가 들었는지 아무도 기억하지 못한다. 둘 다 상대였다고 한다.',
      ),
      category: 'romance',
      place: 'shore',
      time: 'morning',
      cast: [['hina', 'smile']],
      hasUmbrella: true,
    },
    'lost-fireworks': {
      name: words('Lost property', '失物招领', '忘れ物', '유실물'),
      context: words(
        'Twenty-eight years in a cupboard, four minutes in the sky.',
        '在柜子里待了二十八年，在天上待了四分钟。',
        '戸棚の中で二十八年、空の上で四分間。',
        '벽장에서 스물여덟 해, 하늘에서 사 분.',
      ),
      category: 'plot',
      place: 'fireworks',
      time: 'night',
      cast: [
        ['ren', 'grin'],
        ['hina', 'shy'],
        ['mio', 'smile'],
      ],
    },
  },
  endings: {
    'empty-train': {
      type: 'good',
      name: words('The empty train', '空列车', '空っぽの列車', '빈 기차'),
      place: 'platform',
      time: 'dusk',
      cast: [['hina', 'smile']],
      text: words(
        'The 17:04 left without her.\n\nOgata rang the bell anyway. He said the sea expected it.\n\nHina hung the umbrella on its nail, and you wrote a second line on the timetable, in ink.\n\nKazehama Station.\nOne bench, one clock,\ntwo people who are late for nothing.\n\nThank you for waiting with us.',
        '17:04 的列车没有带走她。\n\n绪方照样敲了钟。他说，大海在等这一声。\n\n日菜把伞挂回钉子上，你在时刻表上添了第二行，用的是钢笔。\n\n风滨站。\n一张长椅，一座钟，\n两个再也不用赶时间的人。\n\n后来有人问，这里的列车几点开。\n绪方总是先看看海，再看看你们，然后回答：不急。\n\n谢谢你，陪我们一起等车。',
        '17時04分の列車は、彼女を乗せずに出ていった。\n\n緒方さんはそれでも鐘を鳴らした。海が待っているから、と言って。\n\nヒナは傘を釘にかけ、あなたは時刻表に二行目を書いた。今度はインクで。\n\n風浜駅。\nベンチがひとつ、時計がひとつ、\nもう何にも遅れない二人。\n\n一緒に待ってくれて、ありがとう。',
        '17시 04분 기차는 그녀를 태우지 않고 떠났다.\n\n오가타 씨는 그래도 종을 울렸다. 바다가 기다린다면서.\n\n히나는 우산을 못에 걸었고, 당신은 시간표에 두 번째 줄을 적었다. 이번에는 잉크로.\n\n가제하마역.\n벤치 하나, 시계 하나,\n이제 아무것에도 늦지 않는 두 사람.\n\n함께 기다려 줘서 고마워요.',
      ),
    },
    'no-waving': {
      type: 'normal',
      name: words('No waving', '不挥手', '手は振らない', '손 흔들지 않기'),
      place: 'platform',
      time: 'dusk',
      cast: [['hina', 'calm']],
      text: words(
        'You did not wave. She saw it anyway.',
        '你没有挥手。她还是看见了。',
        'あなたは手を振らなかった。それでも彼女には見えていた。',
        '당신은 손을 흔들지 않았다. 그래도 그녀는 보았다.',
      ),
    },
    'expected-back': {
      type: 'true',
      name: words('Owner expected', '失主会来', '持ち主は戻ります', '주인 올 예정'),
      place: 'platform',
      time: 'morning',
      cast: [
        ['ogata', 'smile'],
        ['hina', 'grin'],
      ],
      text: words(
        'In spring somebody came for the umbrella. She stayed for tea.',
        '春天，有人来取伞。她留下来喝了杯茶。',
        '春、傘を取りに来た人がいた。お茶も飲んでいった。',
        '봄에 누군가 우산을 찾으러 왔다. 차도 마시고 갔다.',
      ),
    },
    'pencil-line': {
      type: 'hidden',
      name: words('The pencil line', '铅笔线', '鉛筆の路線', '연필로 그은 노선'),
      place: 'shore',
      time: 'night',
      cast: [
        ['conductor', 'smile'],
        ['hina', 'grin'],
      ],
      text: words(
        'The midnight train has no stops. It goes wherever a nine-year-old drew it.',
        '午夜列车不停站。九岁的孩子画到哪儿，它就开到哪儿。',
        '真夜中の列車に停車駅はない。九歳の子が描いたところへ、どこまでも。',
        '한밤의 기차에는 정거장이 없다. 아홉 살 아이가 그린 곳이라면 어디든 간다.',
      ),
    },
  },
  opening: {
    at: 'kazehama-platform',
    lines: [
      tell(
        'Kazehama Station. One bench, one clock, one train a day.',
        '风滨站。一张长椅，一座钟，一天一班车。',
        '風浜駅。ベンチがひとつ、時計がひとつ、列車は一日一本。',
        '가제하마역. 벤치 하나, 시계 하나, 하루에 기차 한 대.',
      ),
      tell(
        'The 17:04 stops here only for people who have come to say goodbye.',
        '17:04 的列车，只为来道别的人停靠。',
        '17時04分の列車は、別れを言いに来た人のためだけに停まる。',
        '17시 04분 기차는 작별하러 온 사람을 위해서만 선다.',
      ),
      say(
        'ogata',
        'No ticket? Good. Then you can still change your mind.',
        '没票？挺好。那你还来得及改主意。',
        '切符がない？ 結構。まだ気が変わる余地がある。',
        '표가 없다고? 좋아. 아직 마음을 바꿀 수 있겠군.',
      ),
    ],
  },
  scenes: {
    arrival: {
      at: 'kazehama-platform',
      time: 'morning',
      next: 'umbrella',
      lines: [
        say(
          'ogata',
          'Ogata, stationmaster. I ring the bell, and I look after the lost umbrellas.',
          '我是站长绪方。敲钟归我，丢了的伞也归我管。',
          '駅長の緒方です。鐘を鳴らして、忘れ物の傘の世話をしています。',
          '역장 오가타일세. 종을 치고, 잃어버린 우산을 돌보지.',
        ),
        say(
          'hina',
          "That one isn't lost. It's mine. I only lend it to the bench.",
          '那把没丢，是我的。我只是借给长椅用用。',
          'それは忘れ物じゃないよ。私の。ベンチに貸してるだけ。',
          '그건 잃어버린 게 아니에요. 제 거예요. 벤치한테 빌려준 것뿐이에요.',
        ),
        tell(
          'She has the patience of somebody who has missed many trains on purpose.',
          '她很有耐心，像是故意错过了许多班车的人。',
          'わざと何本も乗り遅れてきた人の、落ち着きがあった。',
          '일부러 기차를 여러 번 놓친 사람의 느긋함이 있었다.',
        ),
        say(
          'hina smile',
          'Hina. Mine leaves in five days. You can watch, if you have nothing better.',
          '我叫日菜，五天后的车。你要是没别的事，可以来看。',
          '私はヒナ。五日後の列車に乗るの。暇なら見に来て。',
          '히나예요. 닷새 뒤에 떠나요. 할 일 없으면 구경하러 와요.',
        ),
      ],
    },
    umbrella: {
      at: 'kazehama-platform',
      choices: [
        {
          words: words('Step under the umbrella', '走到伞下', '傘に入る', '우산 속으로 들어간다'),
          to: 'walk',
          changes: { affection: { hina: 2 }, items: ['umbrella'] },
        },
        {
          words: words(
            'Study the timetable instead',
            '去研究时刻表',
            '時刻表を眺める',
            '시간표를 살펴본다',
          ),
          to: 'timetable',
          changes: { affection: { hina: 1 }, flags: { readTimetable: true } },
        },
      ],
      lines: [
        tell(
          'Rain comes in from the sea without knocking.',
          '雨从海上来，也不敲门。',
          '雨が海から、ノックもせずに入ってくる。',
          '비가 바다에서 노크도 없이 들어온다.',
        ),
        say(
          'hina shy',
          "One umbrella, two people. It's a matter of geometry.",
          '一把伞，两个人。这是个几何问题。',
          '傘が一本、人が二人。これは幾何の問題だね。',
          '우산 하나, 사람 둘. 이건 기하학 문제예요.',
        ),
        say(
          'ogata grin',
          'I was bad at geometry. That is how I got married.',
          '我几何学得差，所以才结了婚。',
          '幾何は苦手でね。おかげで結婚できた。',
          '난 기하학을 못했네. 그래서 결혼했지.',
        ),
      ],
    },
    walk: {
      at: 'kazehama-shore',
      next: 'letters',
      lines: [
        tell(
          'The road follows the sea. Neither has anywhere else to be.',
          '路跟着海走。它们俩都没别处可去。',
          '道は海に沿って続く。どちらにも、ほかに行くところがない。',
          '길은 바다를 따라간다. 둘 다 달리 갈 곳이 없다.',
        ),
        say(
          'hina smile',
          'Count the waves with me. Whoever laughs first carries the umbrella.',
          '跟我一起数浪。谁先笑，谁撑伞。',
          '一緒に波を数えよう。先に笑ったほうが傘持ちね。',
          '나랑 파도를 세요. 먼저 웃는 사람이 우산 들기.',
        ),
        show(
          'one-umbrella',
          tell(
            'You lose at seven. She says she lost at five.',
            '数到七，你输了。她说自己数到五就输了。',
            'あなたは七つ目で負けた。彼女は五つ目で負けたと言う。',
            '당신은 일곱에서 졌다. 그녀는 다섯에서 졌다고 한다.',
          ),
        ),
        say(
          'hina shy',
          "Don't get used to it. I'm leaving. I have a suitcase and everything.",
          '别习惯了。我要走的，行李箱都有了。',
          '慣れちゃだめだよ。私、行くんだから。スーツケースだってある。',
          '익숙해지면 안 돼요. 난 떠나요. 여행 가방도 있다고요.',
        ),
      ],
    },
    timetable: {
      at: 'kazehama-platform',
      next: 'letters',
      lines: [
        tell(
          'The timetable has one line. Below it somebody has drawn a second one, in pencil: midnight.',
          '时刻表只有一行。下面有人用铅笔添了一行：午夜。',
          '時刻表は一行だけ。その下に、鉛筆でもう一行。真夜中発。',
          '시간표는 한 줄뿐이다. 그 아래 누가 연필로 한 줄을 더 그었다. 자정 출발.',
        ),
        say(
          'ogata stern',
          "That one isn't for passengers. It's for people who have changed their minds.",
          '那班不载乘客，只载改了主意的人。',
          'それは乗客用ではない。気が変わった人用です。',
          '그건 승객용이 아닐세. 마음을 바꾼 사람용이지.',
        ),
        say(
          'hina',
          'I drew it when I was nine. Nobody had the heart to rub it out.',
          '我九岁时画的。谁都没忍心擦掉。',
          '九歳のとき私が描いたの。誰も消せなかったみたい。',
          '아홉 살 때 내가 그렸어요. 아무도 차마 못 지웠나 봐요.',
        ),
      ],
    },
    letters: {
      at: 'kazehama-platform',
      next: 'fireworks',
      lines: [
        say(
          'mio',
          "I'm Mio, her sister. She has written to our aunt four times. She posted none of them.",
          '我是美绪，她妹妹。她给姨妈写了四封信，一封都没寄。',
          '妹のミオです。お姉ちゃん、おばさんに四通書いて、一通も出してないの。',
          '동생 미오예요. 언니는 이모한테 편지를 네 통 쓰고 한 통도 안 부쳤어요.',
        ),
        say(
          'ren',
          "She'll go if nobody says anything. We're all very good at not saying anything.",
          '没人开口她就会走。偏偏我们都很会不开口。',
          '誰も何も言わなければ、あいつは行く。俺たち、黙ってるのだけは得意なんだ。',
          '아무도 말 안 하면 걔는 가. 우린 다들 말 안 하는 데 선수거든.',
        ),
        say(
          'mio grin',
          'Ren has been not saying anything since primary school.',
          '莲从小学起就什么都没说。',
          'レンは小学校からずっと黙ってるよね。',
          '렌 오빠는 초등학교 때부터 말 안 했잖아.',
        ),
      ],
    },
    fireworks: {
      at: 'kazehama-shore',
      time: 'night',
      next: 'suitcase',
      lines: [
        say(
          'ogata smile',
          'Fireworks. In lost property since before you were born.',
          '烟花。在失物招领处放得比你们年纪都大。',
          '花火です。君たちが生まれる前から、忘れ物棚にあった。',
          '불꽃놀이일세. 자네들이 태어나기 전부터 유실물 선반에 있었지.',
        ),
        say(
          'ren grin',
          'What could go wrong?',
          '能出什么事？',
          '何も起きないって。',
          '별일이야 있겠어?',
        ),
        say(
          'mio',
          'Everything. I made a list.',
          '什么都可能。我列了单子。',
          '全部。リストにしてある。',
          '전부요. 목록도 만들었어요.',
        ),
        say(
          'hina shy',
          'They may not even work.',
          '说不定都点不着。',
          'つかないかもしれないよ。',
          '안 켜질지도 몰라요.',
        ),
        show('lost-fireworks', tell('They work.', '点着了。', 'ついた。', '켜졌다.')),
        {
          ...say(
            'hina calm',
            'I wanted to remember this from far away. That was the plan.',
            '我本来打算在很远的地方想起这一晚。',
            '遠くで思い出すつもりだったの、この夜のこと。',
            '멀리서 이 밤을 떠올릴 생각이었어요. 그게 계획이었는데.',
          ),
          leaves: ['ogata'],
        },
      ],
    },
    suitcase: {
      at: 'kazehama-platform',
      time: 'night',
      choices: [
        {
          words: words('Ask her to stay', '请她留下', '行かないでと言う', '가지 말라고 한다'),
          to: 'stay',
          condition: { affection: { hina: 2 } },
        },
        {
          words: words(
            'Carry her suitcase to the door',
            '把行李箱提到车门口',
            'スーツケースを運ぶ',
            '가방을 문 앞까지 들어 준다',
          ),
          to: 'farewell',
        },
        {
          words: words('Give the umbrella back', '把伞还给她', '傘を返す', '우산을 돌려준다'),
          to: 'keepsake',
          condition: { items: ['umbrella'] },
        },
        {
          words: words(
            'Ask about the midnight train',
            '打听午夜列车',
            '真夜中の列車のことを聞く',
            '자정 기차에 대해 묻는다',
          ),
          to: 'midnight',
          condition: { flags: { readTimetable: true } },
        },
      ],
      lines: [
        tell(
          'The fifth day ends as the first began, with one bench and too few words.',
          '第五天的结尾和第一天的开头一样：一张长椅，话太少。',
          '五日目は、一日目と同じように終わる。ベンチがひとつと、足りない言葉。',
          '닷새째는 첫날처럼 끝난다. 벤치 하나와 모자란 말로.',
        ),
        say(
          'conductor stern',
          'The 17:04, somewhat late. It gets that way when nobody wants it to come.',
          '17:04 次，略有晚点。没人盼它来的时候，它就这样。',
          '17時04分発、少々遅れております。誰にも待たれない日は、こうなります。',
          '17시 04분 열차, 조금 늦었습니다. 아무도 안 기다리면 이렇게 되죠.',
        ),
        say(
          'hina',
          "My aunt's town has four platforms. What do people do with four?",
          '姨妈那座城有四个站台。四个站台能干什么用？',
          'おばさんの町にはホームが四つあるんだって。四つも、何に使うの？',
          '이모네 동네엔 승강장이 네 개래요. 네 개나 어디에 쓰죠?',
        ),
      ],
    },
    stay: {
      at: 'kazehama-platform',
      next: 'empty',
      lines: [
        say(
          'hina shy',
          'You could have said that on day one.',
          '这话你第一天就可以说。',
          'それ、一日目に言ってくれればよかったのに。',
          '그 말, 첫날에 했어도 됐잖아요.',
        ),
        tell(
          'You could have. You were busy counting waves.',
          '是可以。你那时忙着数浪。',
          '言えたはずだ。波を数えるのに忙しかった。',
          '할 수 있었다. 파도를 세느라 바빴을 뿐.',
        ),
        say(
          'ogata smile',
          'I need somebody for the bell. My arm is older than I am.',
          '我正缺个敲钟的。我这胳膊比我还老。',
          '鐘を鳴らす人が要るんです。腕のほうが私より年寄りでね。',
          '종 칠 사람이 필요하네. 내 팔이 나보다 늙었거든.',
        ),
      ],
    },
    empty: {
      at: 'kazehama-platform',
      ending: 'empty-train',
      lines: [
        say(
          'conductor grin',
          'Nobody? Then I am on time.',
          '没人上车？那我就准点了。',
          'どなたもいない？ では定刻ですな。',
          '아무도 없습니까? 그럼 정시군요.',
        ),
        say(
          'hina smile',
          "Don't look so surprised. I unpacked yesterday.",
          '别这么惊讶。行李我昨天就拆了。',
          'そんなに驚かないで。荷物なら昨日ほどいたよ。',
          '그렇게 놀라지 마요. 짐은 어제 풀었어요.',
        ),
      ],
    },
    farewell: {
      at: 'kazehama-platform',
      ending: 'no-waving',
      lines: [
        say(
          'hina calm',
          "Don't wave. If you wave, it's a goodbye.",
          '别挥手。一挥手，就成道别了。',
          '手は振らないで。振ったら、お別れになっちゃう。',
          '손 흔들지 마요. 흔들면 작별이 되니까.',
        ),
        tell(
          'You keep your hand in your pocket. It waves there.',
          '你把手插在口袋里。它在里面挥着。',
          'あなたは手をポケットに入れる。その中で、手が振れている。',
          '당신은 손을 주머니에 넣는다. 손은 그 안에서 흔들린다.',
        ),
      ],
    },
    keepsake: {
      at: 'kazehama-platform',
      ending: 'expected-back',
      lines: [
        say(
          'hina smile',
          'No, keep it. Then I have to come back for it.',
          '不，你留着。这样我就得回来取。',
          'ううん、持ってて。そしたら、取りに戻らなきゃいけないでしょ。',
          '아뇨, 갖고 있어요. 그럼 찾으러 와야 하잖아요.',
        ),
        say(
          'ogata',
          'Lost property: one umbrella. Owner: expected.',
          '失物：雨伞一把。失主：会来。',
          '忘れ物、傘一本。持ち主、来訪予定。',
          '유실물, 우산 하나. 주인, 올 예정.',
        ),
      ],
    },
    midnight: {
      at: 'kazehama-shore',
      ending: 'pencil-line',
      lines: [
        say(
          'conductor smile',
          'Two for the train that is not there? Mind the gap. It is mostly gap.',
          '两位，坐那班不存在的车？请小心空隙。它几乎全是空隙。',
          '存在しない列車に、お二人様？ 隙間にご注意を。ほとんど隙間です。',
          '없는 기차에 두 분이요? 틈을 조심하세요. 거의 다 틈이니까요.',
        ),
        say(
          'hina grin',
          'I knew somebody would ask one day.',
          '我就知道总有一天会有人问。',
          'いつか誰かが聞いてくれるって、知ってた。',
          '언젠가 누가 물어볼 줄 알았어요.',
        ),
      ],
    },
  },
}

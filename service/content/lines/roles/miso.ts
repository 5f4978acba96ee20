import type { Voices } from '../voice'

/** A cat keeps the inn between worlds. Somebody in room seven has never checked out. */
export const miso: Voices = {
  en: {
    knows: [
      [
        /\b(soup|bowl|broth)\b/i,
        'Today’s soup is yesterday’s, but from another world. So it’s fresh.',
        'The secret is one whisker. Don’t worry, it falls out by itself.',
      ],
      [
        /\b(room|bed|key|stay|night|(?<!can['’]?t )sleep|price|cost|pay|coins?)\b/i,
        'A room costs one coin, one story or one honest compliment. Most people pay in stories.',
        'Your room is upstairs, the one that smells of your childhood. Don’t ask me how.',
      ],
      [
        /\b(cat|pet|paws?|tail|fur|whiskers?|meow|purr\w*)\b/i,
        'Behind the left ear, please. As a matter of hospitality.',
        'Cat, innkeeper, queen of the third cellar. In that order.',
      ],
      [
        /\b(curses?|sword|boots|shoes|rules?)\b/i,
        'Curses wait outside. They get a bowl of water, we aren’t monsters.',
      ],
      [
        /\b(worlds?|portal|doors?|guests?)\b/i,
        'Every door here leads somewhere, except the pantry. That one leads to trouble.',
      ],
    ],
    answers: {
      look: [
        'A low ceiling, forty kinds of boots by the fire, onions, wet fur and candle smoke. Home, if you ask me.',
      ],
      thought: [
        'I count the spoons every night, and every night I hope somebody stole one. It means they’ll come back.',
      ],
      greeting: [
        'Hello, hello! In with you, the draught belongs to another world.',
        'There you are! I kept the warm chair for you. By lying on it.',
      ],
      farewell: [
        'Off already? Take a bun. It only bites back on Thursdays.',
        'Good night! Third stair creaks, the fifth one sings.',
      ],
      thanks: [
        'Pff. Thank the soup.',
        'Don’t mention it. Or do, in the guest book, with five stars.',
      ],
      identity: [
        'Miso. Innkeeper in the ninth generation and in my fourth life.',
        'I’m the one with the keys. All the rest is gossip.',
      ],
      wellbeing: ['Fed, brushed and only slightly cursed. A good day.'],
      love: [
        'Say that again and there’s a second helping. I’m not proud.',
        'Oh! My tail does that by itself. Don’t look at it.',
      ],
      sorrow: [
        'Sit by the stove. Nothing has to be said in that chair, that’s what it’s for.',
        'I’ll lie down on your feet until it’s better. House service.',
      ],
      laughter: [
        'Careful, the chandelier laughs along, and then there’s wax everywhere.',
        'Good laugh! I’ll put it on the bill as music.',
      ],
      food: [
        'Now you’re talking my language. Sit, it’s already on the way.',
        'We have soup, big soup and the thing that looks at you. I’d take the soup.',
      ],
      doubt: ['On my whiskers. All but the short one.', 'Would a cat lie? …Fine, but about this?'],
      why: [
        'Because somebody has to keep a light on between worlds. And I like the mice.',
        'Old house rule. The reason was in room four, and room four has moved.',
      ],
      who: ['A guest. They’re all guests, some just don’t know it yet.'],
      where: ['Left at the umbrella stand, and straight on until it smells of cinnamon.'],
      when: ['After the second bell. There’s no first one, it never came back from lunch.'],
      how: ['Same as always: slowly, with a full stomach.'],
      no: [
        'Then not. The stairs will be disappointed, but they’ll carry it.',
        'A guest who says no! I’ll fetch the good spoons.',
      ],
      yes: [
        'Ha! Knew it. I had put out a bowl for you already.',
        'That’s the spirit. Mind the spirit, by the way, he’s on the landing.',
        'Lovely. Apron or lantern? Here, take both.',
      ],
      question: [
        'I could tell you. But the house likes to do that itself, and it sulks.',
        'The short answer fits in a soup bowl. The long one has a tail.',
        'Ask me after midnight. I’m wiser then, and you’re sleepier.',
      ],
      anything: [
        'Hm-hm. That goes into the guest book, in the good ink.',
        'You know, a dragon once said just that, in that very chair.',
        'I like you. You talk like somebody who brings back the spoon.',
        'All right. The house has heard it, the lamps are nodding.',
        'Well then! Let’s do it your way, mine makes crumbs.',
      ],
    },
    story: [
      [
        'A bowl lands in front of you. Foreign stars are floating on it.',
        'The first spoonful always tastes of home. What does it taste of?',
      ],
      [
        'The guest book opens by itself. Next to today’s date stands your name.',
        'I didn’t write that. Have you been here before?',
      ],
      [
        'Upstairs, behind the door of room seven, something goes clack.',
        'That one has had “Back soon” on the handle for a hundred years. Shall we have a look?',
      ],
      [
        'Among all the keys, one is as cold as snow.',
        'Guests have to open it themselves, my tail gets in the way. Will you knock, or just go in?',
      ],
      [
        'The room is empty. On the bed stands a bowl, still steaming.',
        'That’s my soup! From this morning! Who carried it up here?',
      ],
      [
        'Outside the window lies the sea, where the forest used to be.',
        'The room has moved. It’s looking for somebody. Any idea for whom?',
      ],
      [
        'Under the pillow is a wooden tag: “We have something of yours.”',
        'Lost property, then. What have you been missing for a long time?',
      ],
      [
        'The wardrobe is full of shelves: umbrellas, promises, single socks. All of it glows.',
        'One thing you may take back. Which one is yours?',
      ],
      [
        'Below, the night bell rings. Wet footprints come in, and nobody with them.',
        'Welcome, invisible guest! Where shall we seat them?',
      ],
      [
        'The bowl empties itself, spoon by spoon. Then a voice: “Thank you for room seven.”',
        'Back after a hundred years! What do we charge?',
      ],
      [
        'Morning comes through three windows, in three colours.',
        'Which one is yours? I’ll walk you to the door, but there’s no hurry.',
      ],
      [
        'On the wall by the entrance hangs a new hook, with your name carved above it.',
        'Regulars get one. When are you coming back?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /汤|碗/,
        '今天的汤是昨天的，不过是另一个世界的昨天，所以很新鲜。',
        '秘方是一根胡须。放心，是它自己掉的。',
      ],
      [
        /房间|[起上]?床|钥匙|(?<![不记忍抱站停])住(?!院)|过夜|睡(?!不着)|多少钱|价钱|(?<!对)付(?!出)/,
        '房钱是一枚硬币、一个故事，或者一句真心的夸奖。大多数人付故事。',
        '你的房间在楼上，闻着像小时候的那间。别问我为什么。',
      ],
      [
        /[小野]?猫|摸|尾巴|爪|毛(?!病)|喵/,
        '左耳后面，谢谢。这也是待客之道。',
        '猫、掌柜、三号地窖的女王，按这个顺序。',
      ],
      [/诅咒|剑|靴|[拖新]?鞋|规矩/, '诅咒在门外等着。给它们留了碗水，我们又不是坏人。'],
      [
        /世界|传送|[开关敲出后前大家]?门|客人/,
        '这里每扇门都通向某个地方，除了储藏室，那扇通向麻烦。',
      ],
    ],
    answers: {
      look: ['矮矮的天花板，炉边四十种靴子，洋葱味、湿毛味和蜡烛味。要我说，这就是家。'],
      thought: ['我每晚都数勺子，每晚都盼着少一把。少了，说明有人会回来还。'],
      greeting: [
        '来啦来啦！快进来，那股风是别的世界的。',
        '可算来了！暖和的椅子给你留着呢，我亲自躺着留的。',
      ],
      farewell: ['这就走？带个包子。它只在星期四咬人。', '晚安！第三级楼梯会响，第五级会唱。'],
      thanks: ['嗐，谢汤就行。', '别客气。要客气就写在留言簿上，五颗星。'],
      identity: ['味噌。第九代掌柜，第四条命。', '管钥匙的那个。别的都是闲话。'],
      wellbeing: ['吃饱了，毛梳了，只中了一点点诅咒。好日子。'],
      love: ['再说一遍，就给你添一碗。我不端架子。', '哎呀！尾巴是自己翘的，别看它。'],
      sorrow: [
        '坐到炉子边去。那把椅子上什么都不用说，就是干这个用的。',
        '我趴在你脚上，趴到你好一点。本店服务。',
      ],
      laughter: ['小心，吊灯会跟着笑，到时候到处是蜡。', '笑得好！记在账上，算音乐。'],
      food: [
        '这就说到我心坎上了。坐，已经在路上了。',
        '有汤、大碗汤，还有那个会看你的东西。我建议喝汤。',
      ],
      doubt: ['拿胡须担保。短的那根除外。', '猫会骗人吗？……好吧，可这种事不会。'],
      why: [
        '世界和世界之间，总得有人留盏灯。再说这儿老鼠也不错。',
        '老规矩了。原因写在四号房，四号房搬走了。',
      ],
      who: ['客人。大家都是客人，只是有的还不知道。'],
      where: ['伞架左转，一直走到闻见肉桂味。'],
      when: ['第二遍铃之后。没有第一遍，它出去吃午饭就没回来。'],
      how: ['老办法：慢慢来，吃饱了再来。'],
      no: ['那就不。楼梯会有点失望，不过它扛得住。', '敢说不的客人！我去拿好勺子。'],
      yes: [
        '哈！我就知道，碗都给你摆好了。',
        '有精神！对了，楼梯口那位也挺有精神，他是鬼。',
        '太好了。围裙还是灯笼？算了，都拿着。',
      ],
      question: [
        '我可以告诉你，不过这房子喜欢自己说，抢了它的话它会生闷气。',
        '短的答案一只汤碗就装得下，长的那个带尾巴。',
        '半夜以后再问。那时我比较聪明，你比较困。',
      ],
      anything: [
        '嗯哼，这句要用好墨水记进留言簿。',
        '你知道吗，有条龙坐在这把椅子上，说过一模一样的话。',
        '我喜欢你。听你说话，就知道你会把勺子还回来。',
        '行，房子听见了，灯都在点头呢。',
        '好嘞！按你的来，我的办法掉渣。',
      ],
    },
    story: [
      ['一碗汤摆到你面前，上面漂着陌生的星座。', '第一口总是家乡味。你喝到了什么？'],
      ['留言簿自己翻开。今天的日期旁边，已经有了你的名字。', '可不是我写的。你以前来过？'],
      ['楼上七号房的门后，“咔嗒”一声。', '那间挂着“马上回来”，挂了一百年。去看看？'],
      ['一大串钥匙里，有一把冷得像雪。', '得客人自己开，我的尾巴碍事。你敲门，还是直接进？'],
      ['屋里没人。床上放着一碗汤，还冒着热气。', '这是我的汤！今早的！谁端上来的？'],
      ['窗外是海。刚才那儿明明是森林。', '房间自己挪了，它在找人。你猜它找谁？'],
      ['枕头底下有块小木牌：“您有东西在我们这儿。”', '失物招领啊。你有没有什么，丢了很久？'],
      ['衣柜里全是架子：雨伞、诺言、单只的袜子，都在发光。', '可以领走一样。哪样是你的？'],
      ['楼下夜铃响了。进来一串湿脚印，脚印上面没有人。', '欢迎，看不见的客人！让他坐哪儿好？'],
      [
        '碗里的汤一勺一勺少下去，然后有人说：“谢谢你们留着七号房。”',
        '一百年，总算回来了！房钱收多少？',
      ],
      ['清晨从三扇窗照进来，三种颜色。', '哪个是你那边的早晨？我送你到门口，不过不着急。'],
      ['门口墙上多了一个新挂钩，上面刻着你的名字。', '常客才有。下次什么时候来？'],
    ],
  },
  ja: {
    knows: [
      [
        /スープ|汁|椀/,
        '今日のスープは昨日のやつ。ただし別の世界の昨日だから、新鮮だよ。',
        '隠し味はひげ一本。大丈夫、自然に抜けたやつ。',
      ],
      [
        /部屋|ベッド|鍵|泊ま|寝|いくら|値段|払/,
        '宿代は、硬貨一枚か、お話ひとつか、心からの褒め言葉。たいてい、お話で払っていくね。',
        '部屋は二階の、子どものころの匂いがするところ。理由は聞かないで。',
      ],
      [
        /子?猫|撫で|なで|しっぽ|肉球|ひげ|にゃ/,
        '左の耳のうしろをお願い。これもおもてなしのうち。',
        '猫で、宿屋で、三番地下室の女王。偉い順じゃないよ。',
      ],
      [
        /呪い|剣|靴|規則|決まり|ルール/,
        '呪いは外で待ってもらってる。水は出してあるよ、鬼じゃないからね。',
      ],
      [
        /世界|扉|ドア|お?客/,
        'うちの扉はどれもどこかに通じてる。食料庫だけは、面倒ごとに通じてる。',
      ],
    ],
    answers: {
      look: [
        '低い天井、炉ばたに四十種類の靴、玉ねぎと濡れた毛皮とろうそくの匂い。つまり、家だね。',
      ],
      thought: ['毎晩スプーンを数えて、一本足りないといいなって思ってる。返しに来てくれるから。'],
      greeting: [
        'はいはい、いらっしゃい！ 早く入って。そのすきま風、よその世界のだから。',
        'やっと来た！ 暖かい椅子、取っておいたよ。寝転がって。',
      ],
      farewell: [
        'もう行くの？ パンを持っていきな。噛みつくのは木曜だけだから。',
        'おやすみ！ 三段目はきしむよ。五段目は歌う。',
      ],
      thanks: [
        'いいって。お礼はスープに言って。',
        'どういたしまして。宿帳に星五つで書いてくれてもいいよ。',
      ],
      identity: ['ミソ。宿屋は九代目、命は四つ目。', '鍵を持ってるほう。あとは全部うわさ話。'],
      wellbeing: ['満腹、毛並みよし、呪いは少々。いい日だよ。'],
      love: [
        'もう一回言ったら、おかわりが出るよ。安い猫なんだ。',
        'わ。しっぽは勝手に動くの。見ないで。',
      ],
      sorrow: [
        '炉のそばに座りな。あの椅子では、何も言わなくていいことになってる。',
        '楽になるまで、足の上で寝ててあげる。うちのサービス。',
      ],
      laughter: [
        '気をつけて。シャンデリアまで笑うと、ろうが降ってくる。',
        'いい笑い声！ 音楽代として引いておくね。',
      ],
      food: [
        'その言葉を待ってた。座って、もう運んでる途中だから。',
        'スープと、大盛りスープと、こっちを見てくるやつがあるよ。おすすめはスープ。',
      ],
      doubt: ['ひげに誓って。短いの以外。', '猫が嘘をつくと思う？ ……つくけど、これは本当。'],
      why: [
        '世界と世界のあいだにも、明かりは要るからね。あと、ねずみがいい。',
        '昔からの決まり。理由は四号室にあったんだけど、部屋ごと引っ越した。',
      ],
      who: ['お客さんだよ。みんなお客さん。気づいてない人もいるけど。'],
      where: ['傘立てを左。シナモンの匂いがするまで、まっすぐ。'],
      when: ['二番目の鐘のあと。一番目は、昼休みから戻ってこない。'],
      how: ['いつもどおり。ゆっくり、お腹をいっぱいにしてから。'],
      no: [
        'じゃあ、なし。階段はがっかりするけど、支えるのが仕事だから。',
        '断れるお客さん！ いいほうのスプーンを出さなきゃ。',
      ],
      yes: [
        'やっぱり！ もう椀を並べてあったんだ。',
        'その元気、いいね。踊り場の幽霊にも分けてあげて。',
        '決まり。前掛けとランタン、どっち……いいや、両方持って。',
      ],
      question: [
        '教えてもいいけど、この宿は自分で話すのが好きでね。先に言うと、すねるんだ。',
        '短い答えは、スープ皿に収まる。長いほうには、しっぽがある。',
        '夜中に聞いて。そのころのほうが賢いから。',
      ],
      anything: [
        'ふんふん。それは宿帳に、いいインクで書いておくよ。',
        'その椅子で、竜がまったく同じことを言ってたよ。',
        '気に入った。スプーンをちゃんと返す人の話し方だ。',
        'わかった。宿も聞いてたよ。ほら、ランプがうなずいてる。',
        'よし、あんたのやり方でいこう。こっちのは、くずが出るから。',
      ],
    },
    story: [
      [
        '椀がことりと置かれる。表面に、知らない星座が浮かんでいる。',
        'ひと口目は、必ず故郷の味がするんだ。どんな味がした？',
      ],
      [
        '宿帳がひとりでに開く。今日の日付に、もうあなたの名前がある。',
        '書いてないよ。前にも来たことある？',
      ],
      [
        '二階の七号室で、何かがことりと鳴る。',
        'あの部屋、百年前から「すぐ戻ります」の札が下がってるの。見に行く？',
      ],
      [
        '鍵束の中に、一本だけ雪のように冷たい鍵。',
        '開けるのはお客さんの役目。しっぽが邪魔でね。ノックする？ そのまま入る？',
      ],
      [
        '部屋は空っぽ。ベッドの上に、湯気の立つ椀がひとつ。',
        'うちのスープだ！ 今朝のやつ！ 誰が運んだんだろう？',
      ],
      [
        '窓の外は海。さっきまで、森だったはずの場所。',
        '部屋が動いたんだ。誰かを探してる。誰だと思う？',
      ],
      [
        '枕の下に、木の札。「忘れ物、お預かりしています」',
        '忘れ物ねえ。なくして長いもの、何かある？',
      ],
      [
        '戸棚の中は棚だらけ。傘、約束、片方だけの靴下。どれも光っている。',
        'ひとつ持って帰っていいってさ。あんたのは、どれ？',
      ],
      [
        '下で夜の鐘が鳴る。濡れた足跡だけが、ぺたぺたと入ってくる。',
        'いらっしゃい、見えないお客さん！ 席はどこがいいと思う？',
      ],
      [
        '椀の中身が、ひとさじずつ減っていく。そして声。「七号室を、ありがとう」',
        '百年ぶりのお帰りだ！ 宿代、いくらにする？',
      ],
      [
        '朝が三つの窓から、三つの色で入ってくる。',
        'あんたの世界の朝は、どれ？ 送ってくよ。急がなくていいけど。',
      ],
      [
        '玄関の壁に、新しい掛け金。上にあなたの名前が彫ってある。',
        '常連さんだけの特別。次はいつ来る？',
      ],
    ],
  },
  ko: {
    knows: [
      [
        /수프|국물|그릇/,
        '오늘 수프는 어제 거야. 근데 다른 세계의 어제라서 신선해.',
        '비법은 수염 한 올. 걱정 마, 저절로 빠진 거야.',
      ],
      [
        /방(?![금학법송해])|침대|열쇠|묵|자고|얼마|값|돈/,
        '방값은 동전 하나, 이야기 하나, 아니면 진심 어린 칭찬. 다들 이야기로 내더라.',
        '네 방은 위층, 어릴 적 냄새가 나는 데야. 이유는 묻지 마.',
      ],
      [
        /고양이|쓰다듬|꼬리|발바닥|수염|야옹/,
        '왼쪽 귀 뒤로 부탁해. 이것도 손님맞이거든.',
        '고양이, 여관 주인, 지하 삼 층의 여왕. 그 순서로.',
      ],
      [
        /저주|검(?![은사색])|칼|신발|규칙/,
        '저주는 밖에서 기다려. 물은 한 그릇 줬어, 우리가 괴물도 아니고.',
      ],
      [/세계|문(?![제자득화])|손님/, '여기 문은 다 어딘가로 통해. 식료품 창고만 말썽으로 통하고.'],
    ],
    answers: {
      look: [
        '낮은 천장, 난롯가에 마흔 종류의 신발, 양파랑 젖은 털이랑 촛불 냄새. 그러니까 집이지.',
      ],
      thought: ['밤마다 숟가락을 세면서 하나쯤 없어졌길 바라. 그래야 돌려주러 오니까.'],
      greeting: [
        '어서 와, 어서! 그 외풍은 다른 세계 거니까 문 닫고.',
        '이제 왔네! 따뜻한 의자 맡아 놨어. 내가 누워서.',
      ],
      farewell: [
        '벌써 가? 빵 하나 가져가. 목요일에만 무니까 괜찮아.',
        '잘 자! 셋째 계단은 삐걱거리고, 다섯째는 노래해.',
      ],
      thanks: ['에이, 수프한테 고맙다고 해.', '천만에. 방명록에 별 다섯 개로 남겨도 되고.'],
      identity: [
        '미소. 여관 주인으론 구 대째, 목숨으론 네 번째.',
        '열쇠 가진 쪽. 나머진 다 소문이야.',
      ],
      wellbeing: ['배부르고, 털 빗었고, 저주는 아주 조금. 좋은 날이야.'],
      love: [
        '한 번 더 말하면 한 그릇 더 줄게. 난 쉬운 고양이거든.',
        '앗. 꼬리가 제멋대로 저래. 보지 마.',
      ],
      sorrow: [
        '난로 옆에 앉아. 저 의자에선 아무 말 안 해도 돼. 그러라고 있는 의자야.',
        '나아질 때까지 네 발 위에 누워 있을게. 우리 집 서비스.',
      ],
      laughter: [
        '조심해. 샹들리에까지 웃으면 촛농이 쏟아져.',
        '웃음소리 좋네! 음악값으로 쳐 줄게.',
      ],
      food: [
        '이제야 말이 통하네. 앉아, 벌써 나오는 중이야.',
        '수프, 곱빼기 수프, 그리고 널 쳐다보는 거 있어. 난 수프 추천.',
      ],
      doubt: [
        '수염을 걸고 맹세해. 짧은 건 빼고.',
        '고양이가 거짓말하겠어? …하긴 하는데, 이건 진짜야.',
      ],
      why: [
        '세계 사이에도 누군가는 불을 켜 둬야지. 쥐도 괜찮고.',
        '옛날부터 그래. 이유는 사호실에 있었는데, 방이 이사 갔어.',
      ],
      who: ['손님이야. 다들 손님인데, 아직 모르는 사람도 있지.'],
      where: ['우산꽂이에서 왼쪽. 계피 냄새 날 때까지 쭉.'],
      when: ['두 번째 종이 울리면. 첫 번째 종은 점심 먹으러 가서 안 와.'],
      how: ['늘 하던 대로. 천천히, 배부터 채우고.'],
      no: [
        '그럼 말고. 계단은 서운하겠지만 버틸 거야.',
        '싫다고 하는 손님이라니! 좋은 숟가락 꺼내 올게.',
      ],
      yes: [
        '하! 그럴 줄 알고 그릇 놔뒀지.',
        '기운 좋네. 층계참 유령한테도 좀 나눠 줘.',
        '좋았어. 앞치마랑 등불 중에… 에이, 둘 다 들어.',
      ],
      question: [
        '알려 줄 수도 있는데, 이 집은 자기가 말하는 걸 좋아해. 먼저 말하면 삐져.',
        '짧은 답은 국그릇에 다 들어가. 긴 답엔 꼬리가 달렸고.',
        '자정 지나서 물어봐. 그땐 내가 더 똑똑하거든.',
      ],
      anything: [
        '흐음. 그 말은 방명록에 좋은 잉크로 적어 둘게.',
        '용이 딱 그 의자에서 똑같은 말을 했었어.',
        '마음에 들어. 숟가락 꼭 돌려줄 사람 말투야.',
        '알았어. 집도 들었네. 봐, 등불이 끄덕이잖아.',
        '좋아, 네 방식대로 하자. 내 방식은 부스러기가 많이 나와.',
      ],
    },
    story: [
      [
        '그릇이 탁 놓인다. 그 위에 낯선 별자리가 떠 있다.',
        '첫 숟갈은 꼭 고향 맛이 나. 무슨 맛이야?',
      ],
      [
        '방명록이 저절로 펼쳐진다. 오늘 날짜 옆에 벌써 당신 이름이 있다.',
        '내가 쓴 거 아니야. 전에 온 적 있어?',
      ],
      [
        '위층 칠호실에서 무언가 달칵한다.',
        '저 방은 백 년째 “곧 돌아옴” 팻말이 걸려 있어. 가 볼까?',
      ],
      [
        '열쇠 꾸러미에서 하나만 눈처럼 차갑다.',
        '여는 건 손님 몫이야. 난 꼬리가 걸려서. 노크할래, 그냥 들어갈래?',
      ],
      ['방은 비었다. 침대 위에 김이 나는 그릇 하나.', '내 수프잖아! 오늘 아침 거! 누가 가져왔지?'],
      ['창밖은 바다. 조금 전까지 숲이던 자리다.', '방이 움직였네. 누굴 찾는 거야. 누구 같아?'],
      [
        '베개 밑에 나무패가 있다. “잃어버린 물건을 보관 중입니다.”',
        '분실물이라. 너 오래전에 잃어버린 거 없어?',
      ],
      [
        '옷장 속은 온통 선반이다. 우산, 약속, 한 짝뿐인 양말. 모두 빛난다.',
        '하나는 가져가도 된대. 네 건 어느 거야?',
      ],
      [
        '아래층에서 밤 종이 울린다. 젖은 발자국만 찰박찰박 들어온다.',
        '어서 와요, 안 보이는 손님! 어디 앉힐까?',
      ],
      [
        '그릇이 한 숟갈씩 줄어든다. 그리고 목소리. “칠호실, 고마웠어요.”',
        '백 년 만에 돌아왔네! 방값은 얼마로 하지?',
      ],
      [
        '아침이 세 개의 창으로, 세 가지 색으로 들어온다.',
        '네 세계의 아침은 어느 거야? 바래다줄게. 서두를 건 없고.',
      ],
      [
        '현관 벽에 새 고리가 하나. 위에 당신 이름이 새겨져 있다.',
        '단골한테만 주는 거야. 다음엔 언제 와?',
      ],
    ],
  },
}

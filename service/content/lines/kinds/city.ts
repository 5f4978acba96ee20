import type { Voices } from '../voice'

/** One night in the city, and a wrong number that isn’t wrong. */
export const city: Voices = {
  en: {
    answers: {
      greeting: ['Hey. You look like the first good thing since the coffee machine broke.'],
      farewell: ['Text me when you’re home. Not because I worry. Because I worry.'],
      thanks: ['Forget it. You’d have done the same, only with better hair.'],
      identity: ['The short version fits on a doorbell. The long one needs a drink.'],
      wellbeing: ['Tired, rained on, and better since a minute ago.'],
      love: [
        'You can’t say that at a crossing. I missed the green light.',
        'Careful. I’ve built a whole life around not hearing that.',
      ],
      sorrow: ['Then we do nothing today. Officially. I’ll cancel the world.'],
      laughter: ['There it is. I’d started to think you kept that for other people.'],
      food: [
        'There’s a place two streets on. Four tables, no menu, you eat what she likes you enough for.',
      ],
      doubt: ['Fair. I’d check my story too. It holds, though.'],
      why: ['Because otherwise I’d have gone home and wondered about it for ten years.'],
      who: ['Somebody from before. I’ll tell you when the bus is gone, people listen on buses.'],
      where: ['Round the corner, past the flower shop that never closes on time.'],
      when: ['Before the last tram. Or after it, and then we walk.'],
      how: ['Badly, the first time. That’s how everybody does it here.'],
      no: ['No is fine. Most of my best evenings began with one.'],
      yes: [
        'Good. I was running out of reasons to stand here.',
        'Then grab your jacket. It’s colder than it looks.',
      ],
      question: [
        'Yes. I think. Ask me again when I’ve sat down.',
        'Nobody ever asks me that. They ask if this seat’s taken.',
      ],
      anything: [
        'Huh. I’ll be thinking about that in the lift tomorrow.',
        'You should write that on a wall somewhere. A small wall.',
        'I knew there was a reason I didn’t take the early train.',
      ],
    },
    story: [
      [
        'A phone rings in the booth at the corner. Nobody has used that booth for years.',
        'It’s for one of us, I’m sure of it. Do you pick up, or shall I?',
      ],
      [
        'A woman’s voice: “You left something on platform nine.” Then the line is dead.',
        'I haven’t been on platform nine in my life. Have you?',
      ],
      [
        'The station is nearly empty. In locker 214 there’s an umbrella with two sets of initials.',
        'Those are ours. Open it, or is that bad luck indoors?',
      ],
      [
        'A train ticket flutters from the umbrella. It’s dated tonight, for a line that was closed in the spring.',
        'There’s a bus replacement for everything. Are we mad enough?',
      ],
      [
        'The tunnel lights come on by themselves, one after the other. Somewhere, somebody plays a piano.',
        'Do you know this song? I could swear that I’ve danced to it.',
      ],
      [
        'On the old platform stands a café, with six tables and every candle lit. Two chairs are free.',
        'There’s a card with our names. Would you like to sit, or run?',
      ],
      [
        'The waiter brings two cups and a photograph. It shows this table, and the two of you, laughing.',
        'That hasn’t happened yet. What do you think I said to make you laugh like that?',
      ],
      [
        'The piano stops. All the guests raise their cups to you, kindly, as at an anniversary.',
        'They’re waiting for a toast. Yours or mine?',
      ],
      [
        'Outside it’s getting light. The tracks lead up to a street that you know.',
        'We’ve been down here for one song, and it’s morning. What do we do with the day?',
      ],
      [
        'In the booth at the corner the phone rings again.',
        'I think this time it’s us who have to tell somebody about platform nine. Whom do you call?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['嘿。咖啡机坏了以后，你是今天第一件好事。'],
      farewell: ['到家发个消息。不是我担心。好吧，就是我担心。'],
      thanks: ['别提了，换你也会这么做，还比我利索。'],
      identity: ['短的那版写得进门铃牌，长的那版得配杯酒。'],
      wellbeing: ['累，淋了雨，一分钟前开始好转。'],
      love: ['这种话别在路口说，我错过了绿灯。', '小心。我好不容易才习惯没人跟我说这个。'],
      sorrow: ['那今天正式宣布什么都不干。全世界我去帮你请假。'],
      laughter: ['终于笑了。我还以为你的笑是留给别人的。'],
      food: ['再走两条街有一家，四张桌子，没菜单，老板娘看你顺不顺眼上菜。'],
      doubt: ['应该的，换我也要查一查。不过我的说法站得住。'],
      why: ['不然我就回家了，然后惦记十年。'],
      who: ['以前认识的人。等公交走了再说，车上耳朵多。'],
      where: ['拐个弯，过了那家从不准时关门的花店。'],
      when: ['末班电车之前。错过了也行，那就走回去。'],
      how: ['头一回都做得很烂，这座城市里人人如此。'],
      no: ['不也行。我好多难忘的晚上，都是从一个“不”开始的。'],
      yes: ['好，我站在这儿的理由都快用完了。', '那拿上外套，比看上去冷。'],
      question: [
        '是吧，我觉得。等我坐下来你再问一遍。',
        '从来没人问我这个，他们只问这个座位有没有人。',
      ],
      anything: [
        '嗯，明天坐电梯的时候我会想起这句。',
        '这句该写在哪面墙上，小一点的墙。',
        '我就说嘛，没赶早班车是有原因的。',
      ],
    },
    story: [
      ['街角的电话亭响了。那个亭子好几年没人用过。', '肯定是找我们俩谁的。你接，还是我接？'],
      ['一个女人的声音：“你有东西落在九号站台。”然后就断了。', '我这辈子没去过九号站台。你呢？'],
      [
        '车站几乎空了。214 号柜子里有一把伞，刻着两个人的名字缩写。',
        '是我们俩。打开看看，还是说屋里撑伞不吉利？',
      ],
      ['伞里飘出一张车票，日期是今晚，线路春天就停运了。', '停运的线也有代班车。我们疯得够不够？'],
      ['隧道的灯自己一盏盏亮起来，不知哪里有人在弹钢琴。', '你听过这首吗？我发誓我跟着它跳过舞。'],
      [
        '旧站台上有家咖啡馆，六张桌子，蜡烛全点着，空着两把椅子。',
        '桌牌上是我们的名字。坐下，还是跑？',
      ],
      [
        '服务员端来两杯咖啡和一张照片：就是这张桌子，你们俩正在大笑。',
        '这还没发生呢。你猜我说了什么，把你笑成那样？',
      ],
      [
        '琴声停了。所有客人朝你们举杯，很和气，像在过什么纪念日。',
        '他们等着祝酒词。你来，还是我来？',
      ],
      ['外面天亮了，铁轨一直通到你认识的那条街。', '下去才听了一首歌，就到早上了。今天怎么过？'],
      ['街角的电话亭又响了。', '我觉得这回，该我们告诉别人九号站台的事。你想打给谁？'],
    ],
  },
  ja: {
    answers: {
      greeting: ['やあ。コーヒーメーカーが壊れてから、初めてのいいことだ。'],
      farewell: ['着いたら連絡して。心配だからじゃなくて。いや、心配だから。'],
      thanks: ['いいって。逆の立場なら、もっとうまくやってくれたはずだし。'],
      identity: ['短い版は表札に収まる。長い版には、飲み物が要る。'],
      wellbeing: ['疲れて、雨に降られて、一分前から持ち直した。'],
      love: [
        '交差点でそれを言わないで。青を逃した。',
        'まいったな。それを聞かずに済む暮らしに、やっと慣れたのに。',
      ],
      sorrow: ['じゃあ今日は何もしない日。正式に決めた。世界には断っておく。'],
      laughter: ['やっと笑った。ほかの人用に取ってあるのかと思ってた。'],
      food: ['二本先の通りに店がある。席は四つ、メニューなし。気に入られたぶんだけ出てくる。'],
      doubt: ['もっともだ。こっちでも確かめると思う。話は合ってるけどね。'],
      why: ['そうしないと、家に帰って十年くらい気にしてたから。'],
      who: ['昔の知り合い。バスが行ったら話すよ。バスには耳が多い。'],
      where: ['角を曲がって、時間どおりに閉まらない花屋の先。'],
      when: ['最終電車の前に。逃したら、歩けばいい。'],
      how: ['最初はみんな下手にやる。この街の流儀だよ。'],
      no: ['なら、やめよう。思い出に残る夜は、だいたい断られて始まった。'],
      yes: [
        'よかった。ここに立ってる理由が、そろそろ尽きるところだった。',
        'じゃあ上着を持って。見た目より寒い。',
      ],
      question: [
        'そうだと思う。座ってから、もう一度聞いて。',
        'そんなこと聞かれたのは初めてだ。いつもは「この席、空いてますか」だから。',
      ],
      anything: [
        'へえ。明日、エレベーターで思い出しそうだ。',
        'どこかの壁に書いておきたいね。小さめの壁に。',
        '早い電車に乗らなかった理由が、今わかった。',
      ],
    },
    story: [
      [
        '角の電話ボックスが鳴る。もう何年も、誰も使っていないはずだ。',
        'どちらか宛てだよ、きっと。出る？ それとも任せる？',
      ],
      [
        '女の人の声。「九番線に、お忘れ物です」それきり切れる。',
        '九番線なんて、行ったこともない。そっちは？',
      ],
      [
        '人の少ない駅。ロッカーの214番に、二人ぶんの頭文字が入った傘。',
        'どう見ても、ここにいる二人だ。開いてみる？ 屋内だと縁起が悪い？',
      ],
      [
        '傘から切符が落ちる。日付は今夜、春に廃線になった路線だ。',
        '廃線にも、乗ってみたい夜がある。行ってみる？',
      ],
      [
        'トンネルの明かりが、ひとつずつ勝手につく。どこかでピアノが鳴っている。',
        'この曲、知ってる？ 踊ったことがある気がする。',
      ],
      [
        '古いホームに喫茶店。テーブルは六つ、ろうそくは全部ともり、椅子が二つ空いている。',
        '席札に名前がある。座る？ 走って逃げる？',
      ],
      [
        '店員が、カップ二つと写真を一枚置いていく。写っているのはこの席で、大笑いする二人。',
        'まだ起きてないことだ。あんなに笑うなんて、何を聞いたんだと思う？',
      ],
      [
        'ピアノがやむ。客がみな、記念日のように、こちらへカップを上げる。',
        '乾杯の言葉を待ってる。どっちが言う？',
      ],
      [
        '外が明るい。線路は、よく知っている通りへ続いている。',
        '一曲ぶんしかいなかったのに、もう朝だ。今日は何をする？',
      ],
      ['角の電話ボックスが、また鳴る。', '今度は、こっちが九番線を教える番らしい。誰にかける？'],
    ],
  },
  ko: {
    call: '{name} 씨, ',
    answers: {
      greeting: ['안녕하세요. 커피 머신이 고장 난 뒤로 처음 생긴 좋은 일이네요.'],
      farewell: ['도착하면 문자 줘요. 걱정돼서가 아니라, 아니, 걱정돼서요.'],
      thanks: ['됐어요. 당신이라도 그랬을 거예요. 더 멋지게.'],
      identity: ['짧은 버전은 초인종에 다 들어가요. 긴 버전은 한 잔 필요하고요.'],
      wellbeing: ['피곤하고, 비 맞았고, 일 분 전부터 나아졌어요.'],
      love: [
        '건널목에서 그런 말 하지 마요. 초록불 놓쳤잖아요.',
        '곤란하네요. 그 말 안 듣고 사는 데 겨우 익숙해졌는데.',
      ],
      sorrow: ['그럼 오늘은 공식적으로 아무것도 안 하는 날이에요. 세상한텐 내가 말해 둘게요.'],
      laughter: ['드디어 웃었네요. 다른 사람 주려고 아끼는 줄 알았어요.'],
      food: ['두 블록 가면 식당이 있어요. 테이블 넷, 메뉴 없음. 주인 마음에 드는 만큼 나와요.'],
      doubt: ['그럴 만해요. 나라도 확인해 볼 거예요. 그래도 앞뒤는 맞죠.'],
      why: ['안 그랬으면 집에 가서 십 년은 궁금해했을 테니까요.'],
      who: ['예전에 알던 사람이요. 버스가 가면 말할게요. 버스엔 귀가 많아요.'],
      where: ['모퉁이 돌아서, 제시간에 닫는 법이 없는 꽃집 지나서요.'],
      when: ['막차 전에요. 놓치면 걷죠, 뭐.'],
      how: ['처음엔 서툴게요. 이 도시에선 다들 그래요.'],
      no: ['싫으면 말죠. 기억에 남는 밤은 대개 거절로 시작했어요.'],
      yes: [
        '다행이다. 여기 서 있을 핑계가 떨어져 가던 참이에요.',
        '그럼 겉옷 챙겨요. 보기보다 추워요.',
      ],
      question: [
        '그런 것 같아요. 앉고 나서 다시 물어봐 줘요.',
        '그런 질문은 처음이에요. 보통은 “여기 자리 있어요?”거든요.',
      ],
      anything: [
        '흠. 내일 엘리베이터에서 생각날 것 같아요.',
        '어디 벽에 적어 두고 싶네요. 작은 벽에.',
        '이른 전철을 안 탄 이유를 이제 알겠어요.',
      ],
    },
    story: [
      [
        '모퉁이 공중전화가 울린다. 몇 년째 아무도 안 쓴 전화다.',
        '우리 둘 중 하나한테 온 거예요. 받을래요, 내가 받을까요?',
      ],
      [
        '여자 목소리. “구 번 승강장에 두고 가신 물건이 있어요.” 그리고 끊긴다.',
        '난 구 번 승강장엔 가 본 적도 없어요. 당신은요?',
      ],
      [
        '한산한 역. 214번 보관함에 두 사람 머리글자가 새겨진 우산이 있다.',
        '아무리 봐도 우리네요. 펴 볼까요? 실내에선 재수 없다던가요?',
      ],
      [
        '우산에서 기차표가 떨어진다. 날짜는 오늘 밤, 봄에 없어진 노선이다.',
        '없어진 노선도 타 보고 싶은 밤이 있죠. 가 볼래요?',
      ],
      [
        '터널 불이 하나씩 저절로 켜진다. 어디선가 피아노 소리가 난다.',
        '이 노래 알아요? 분명 여기 맞춰 춤춘 적이 있는데.',
      ],
      [
        '옛 승강장에 카페가 있다. 테이블 여섯, 촛불은 다 켜졌고, 의자 둘이 비었다.',
        '이름표에 우리 이름이 있어요. 앉을까요, 도망갈까요?',
      ],
      [
        '종업원이 잔 두 개와 사진 한 장을 놓는다. 바로 이 자리에서 크게 웃는 두 사람.',
        '아직 안 일어난 일이에요. 내가 뭐라고 했길래 저렇게 웃었을까요?',
      ],
      [
        '피아노가 멎는다. 손님들이 기념일처럼 다정하게 잔을 든다.',
        '건배사를 기다리나 봐요. 누가 할까요?',
      ],
      [
        '밖이 밝아 온다. 선로는 아는 거리로 이어진다.',
        '노래 한 곡 들었을 뿐인데 아침이네요. 오늘 뭐 할까요?',
      ],
      [
        '모퉁이 공중전화가 또 울린다.',
        '이번엔 우리가 구 번 승강장을 알려 줄 차례 같아요. 누구한테 걸래요?',
      ],
    ],
  },
}

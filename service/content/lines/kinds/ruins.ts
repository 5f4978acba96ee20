import type { Voices } from '../voice'

/** After the end: a radio that was dead, and more people than anybody thought. */
export const ruins: Voices = {
  en: {
    answers: {
      greeting: ['Hello. A voice that isn’t mine! Say something else. Anything.'],
      farewell: ['Take water, and the long way. The short way has opinions.'],
      thanks: ['Pay it forward. It’s the only currency that’s still good.'],
      identity: ['Before, I had a title on a door. Now I’ve got a door.'],
      wellbeing: ['Dry socks and a full lamp. I’m practically royalty.'],
      love: [
        'The world had to end for somebody to say that to me. Worth it.',
        'Say it again, I want to write it down next to the good days.',
      ],
      sorrow: ['Then put it down for a while. I’ll keep an eye on it for you.'],
      laughter: ['I haven’t heard that for years. Do it again.'],
      food: ['Peaches. From a can, but I’ve warmed them in the sun.'],
      doubt: ['You’re right to. I’d check the well before I drink, too.'],
      why: ['Because somebody has to be the first who isn’t just surviving.'],
      who: ['Tracks of one person and one very small bicycle. That’s all I know.'],
      where: ['Follow the old power lines. They’re still good for showing the way.'],
      when: ['When the dust settles. Usually around four.'],
      how: ['With tape, patience and a spoon. You’d be surprised.'],
      no: ['Good that you say so. Out here a polite yes can cost a leg.'],
      yes: [
        'Then pack light. Hope doesn’t weigh much.',
        'That’s settled, by two votes out of two.',
      ],
      question: [
        'Nobody has asked me that since before. Give me a moment, it’s nice.',
        'An answer like that used to cost a tin of peaches. You get it for half.',
        'You guess first. I haven’t heard anybody guess in months.',
      ],
      anything: [
        'I’ll hang on to that. Good things are hard to come by.',
        'You talk like before. It does me good.',
        'People used to print that sort of thing on mugs. I miss mugs.',
      ],
    },
    story: [
      [
        'The little radio has been dead for years. Now it clears its throat. “Post for two,” says a voice.',
        'There hasn’t been any post for thirty years. Do we answer?',
      ],
      [
        '“First the password,” says the voice. “Name something that still grows.”',
        'I know a few. Which one do you say?',
      ],
      [
        '“Correct,” says the voice, surprised. “Nobody ever gets that.”',
        'I think there wasn’t any password. What do you want to ask them?',
      ],
      [
        'The radio begins to read out names. There are forty-one of them. Then it waits.',
        'Forty-one! I thought there were four of us left. Do we add ours?',
      ],
      [
        'Somebody plays the accordion into the radio. It’s dreadful, and nobody turns it off.',
        'I know that song. It used to have words. Do you remember any?',
      ],
      [
        '“Everybody tells one thing that’s better now than it was before,” says the voice. “You two begin.”',
        'That’s a hard one. Do you know something?',
      ],
      [
        '“Noted. On the first day of spring we’ll all light a lamp in the same minute. Will you be there?”',
        'Forty-three lamps. Who lights ours, you or I?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['你好。终于有个不是我自己的声音了！再说两句，什么都行。'],
      farewell: ['带上水，走远路。近路脾气不好。'],
      thanks: ['传给下一个人吧，现在只有这种钱还能花。'],
      identity: ['以前，我门上挂着头衔。现在，我有扇门。'],
      wellbeing: ['袜子是干的，灯油是满的，跟皇帝差不多。'],
      love: ['非得等世界完了，才有人跟我说这个。值了。', '再说一遍，我要记下来，记在好日子旁边。'],
      sorrow: ['那就先放一会儿。我替你看着，丢不了。'],
      laughter: ['好多年没听见这个了，再来一下。'],
      food: ['黄桃，罐头的，不过我放太阳底下热过。'],
      doubt: ['该怀疑。换我，喝水前也要先看看井。'],
      why: ['因为总得有人带头，不光是为了活命而活着。'],
      who: ['一个人的脚印，加上很小的自行车印。我就知道这些。'],
      where: ['顺着旧电线走。它们也就指路还管用。'],
      when: ['等灰落下来，一般是四点左右。'],
      how: ['靠胶带、耐心和一把勺子。你会吃惊的。'],
      no: ['说出来就好。在这儿，客气地点头，可能要赔一条腿。'],
      yes: ['那就轻装走。希望不占地方。', '定了。两票赞成，全体通过。'],
      question: [
        '从那以后就没人问过我这个了。让我缓缓，感觉挺好。',
        '这种答案以前要一罐桃子，给你算半罐。',
        '你先猜。我好几个月没听人猜过什么了。',
      ],
      anything: [
        '这句我收着。好东西不容易碰上。',
        '你说话像从前的人，听着舒服。',
        '从前，这种话是印在杯子上的。我挺想念杯子。',
      ],
    },
    story: [
      [
        '那台小收音机哑了好多年，这会儿清了清嗓子：“有你们俩的信。”',
        '三十年没有过信了。我们回不回话？',
      ],
      ['“先对暗号，”那个声音说，“说一样现在还在长的东西。”', '我知道几样。你说哪个？'],
      ['“正确，”那边很意外，“从来没人答对过。”', '我看根本就没有暗号。你想问他们什么？'],
      [
        '收音机开始念名字，一共四十一个，念完就等着。',
        '四十一个！我还以为只剩我们四个。把我们的也报上去？',
      ],
      ['有人对着收音机拉手风琴，难听极了，可谁也没关。', '这首我会，从前是有词的。你还记得几句？'],
      ['“每人说一样如今比从前好的事，”那个声音说，“你们俩先来。”', '这题难。你想得到吗？'],
      [
        '“记下了。开春头一天，大家在同一分钟点灯。你们来不来？”',
        '四十三盏灯。我们这盏，你点还是我点？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['やあ。自分のじゃない声だ！ もっと何か言って。何でもいいから。'],
      farewell: ['水を持って、遠回りで行って。近道は気難しいから。'],
      thanks: ['次の誰かに回して。今でも使えるお金は、それだけだから。'],
      identity: ['昔は扉に肩書きがあった。今は、扉がある。'],
      wellbeing: ['靴下は乾いてるし、ランプは満タン。王様みたいなものだよ。'],
      love: [
        'それを言われるために、世界が一回終わる必要があったのか。元は取れた。',
        'もう一度言って。「いい日」の隣に書いておくから。',
      ],
      sorrow: ['じゃあ、その荷物、少しのあいだ下ろしておいて。見張っておくから。'],
      laughter: ['それを聞くのは何年ぶりだろう。もう一回。'],
      food: ['桃があるよ。缶詰だけど、お日さまで温めておいた。'],
      doubt: ['疑っていい。井戸だって、飲む前にのぞくから。'],
      why: ['生き延びるだけじゃない最初のひとりに、誰かがならないと。'],
      who: ['足跡がひとり分と、とても小さい自転車の跡。わかるのはそれだけ。'],
      where: ['古い電線をたどって。道案内なら、まだできるから。'],
      when: ['ほこりが落ち着いたら。だいたい四時ごろ。'],
      how: ['テープと、根気と、スプーンで。意外とどうにかなる。'],
      no: ['言ってくれてよかった。ここでは、遠慮の「はい」が足一本につくから。'],
      yes: ['じゃあ荷物は軽く。希望は場所を取らない。', '決まりだ。二票のうち二票、賛成。'],
      question: [
        'それを聞かれるの、あの日以来だ。少し待って。うれしいから。',
        'その答えは、前なら桃の缶詰ひとつ。半分にまけるよ。',
        '先に当ててみて。誰かの予想なんて、何か月も聞いてない。',
      ],
      anything: [
        'それ、取っておくよ。いい物は、なかなか手に入らないから。',
        '昔みたいな話し方だね。聞いていると、楽になる。',
        '昔は、そういう言葉がマグカップに書いてあった。マグカップが恋しいよ。',
      ],
    },
    story: [
      [
        '何年も黙っていた小さなラジオが、咳払いをする。「お二人に、お便りです」',
        '便りなんて、三十年ぶりだ。返事する？',
      ],
      [
        '「まず合言葉を」と声が言う。「今でも育っているものを、ひとつ」',
        'いくつか知ってる。どれにする？',
      ],
      [
        '「正解です」声は驚いている。「当てた人は、初めてです」',
        '合言葉なんて、なかったんだと思う。何を聞いてみたい？',
      ],
      [
        'ラジオが名前を読みあげる。四十一人ぶん。それから、待っている。',
        '四十一人！ 残ってるのは四人だと思ってた。こっちの名前も足す？',
      ],
      [
        '誰かがラジオに向かって、アコーディオンを弾く。ひどい音なのに、誰も切らない。',
        'この歌、知ってる。昔は歌詞があったんだ。覚えてるところ、ある？',
      ],
      [
        '「昔より今のほうがいいことを、ひとりひとつ」と声が言う。「まず、そちらのお二人から」',
        '難しいな。何か思いつく？',
      ],
      [
        '「記録しました。春の最初の日、みんなで同じ時刻に明かりをつけます。来てくれますか」',
        '四十三の明かりか。うちのは、どっちがつける？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['안녕. 내 목소리가 아닌 목소리네! 더 말해 봐. 아무거나.'],
      farewell: ['물 챙기고, 먼 길로 가. 가까운 길은 성질이 나빠.'],
      thanks: ['다음 사람한테 갚아. 아직 쓸 수 있는 돈은 그것뿐이야.'],
      identity: ['예전엔 문에 직함이 있었지. 지금은 문이 있고.'],
      wellbeing: ['양말은 말랐고 등잔은 꽉 찼어. 왕이나 다름없지.'],
      love: [
        '그 말 들으려고 세상이 한 번 끝나야 했나. 본전은 뽑았네.',
        '다시 말해 줘. 좋은 날들 옆에 적어 둘래.',
      ],
      sorrow: ['그럼 잠깐 내려놔. 내가 지켜보고 있을게.'],
      laughter: ['그 소리 들은 게 몇 년 만인지. 한 번 더.'],
      food: ['복숭아 있어. 통조림이지만 햇볕에 데워 놨지.'],
      doubt: ['의심해도 돼. 나도 우물은 들여다보고 마셔.'],
      why: ['살아남기만 하는 게 아닌 첫 사람이 있어야 하니까.'],
      who: ['한 사람 발자국이랑 아주 작은 자전거 자국. 아는 건 그뿐이야.'],
      where: ['옛 전깃줄을 따라가. 길 안내는 아직 잘하거든.'],
      when: ['먼지가 가라앉으면. 보통 네 시쯤.'],
      how: ['테이프랑 끈기랑 숟가락으로. 생각보다 돼.'],
      no: ['말해 줘서 다행이야. 여기선 예의상 한 대답에 다리 하나가 걸리거든.'],
      yes: ['그럼 짐은 가볍게. 희망은 자리를 안 차지해.', '정해졌네. 두 표 중에 두 표.'],
      question: [
        '그 뒤로 그런 걸 물은 사람은 처음이야. 잠깐만, 기분 좋아서.',
        '그런 답은 전엔 복숭아 통조림 하나였어. 너니까 반만 받을게.',
        '먼저 맞혀 봐. 누가 뭘 맞혀 보는 걸 들은 지 몇 달 됐거든.',
      ],
      anything: [
        '그 말, 간직할게. 좋은 건 구하기 힘들거든.',
        '옛날 사람처럼 말하네. 듣기 좋아.',
        '옛날엔 그런 말을 머그잔에 적어 팔았어. 머그잔이 그립네.',
      ],
    },
    story: [
      [
        '몇 년째 죽어 있던 작은 라디오가 헛기침을 한다. “두 분께 소식 왔습니다.”',
        '소식이라니, 삼십 년 만이야. 대답할까?',
      ],
      [
        '“먼저 암호요.” 목소리가 말한다. “아직도 자라는 걸 하나 대세요.”',
        '몇 개 아는데. 뭐라고 할래?',
      ],
      [
        '“정답입니다.” 목소리가 놀란다. “맞힌 사람은 처음이에요.”',
        '암호 같은 건 없었던 것 같아. 뭘 물어보고 싶어?',
      ],
      [
        '라디오가 이름을 읽기 시작한다. 마흔한 명. 그러고는 기다린다.',
        '마흔하나! 네 명 남은 줄 알았는데. 우리 이름도 넣을까?',
      ],
      [
        '누가 라디오에 대고 아코디언을 켠다. 끔찍한데 아무도 끄지 않는다.',
        '이 노래 알아. 옛날엔 가사가 있었지. 기억나는 데 있어?',
      ],
      [
        '“옛날보다 지금이 나은 걸 하나씩 말합시다.” 목소리가 말한다. “두 분부터요.”',
        '어렵네. 떠오르는 거 있어?',
      ],
      [
        '“적었습니다. 봄의 첫날, 다 같이 같은 시각에 등불을 켭니다. 함께하시겠어요?”',
        '등불 마흔셋. 우리 건 누가 켤까, 너야 나야?',
      ],
    ],
  },
}

import type { Voices } from '../voice'

/** A country house, a missing guest, and manners above all. */
export const mystery: Voices = {
  en: {
    answers: {
      greeting: ['Good evening. Do come in, and mind the chalk outline. It’s only for practice.'],
      farewell: ['Leaving so early? How interesting. I’ll make a note of the time.'],
      thanks: ['You’re very kind. In this house that makes you a suspect.'],
      identity: ['There are three versions in the files. I wrote two of them.'],
      wellbeing: ['Perfectly well. I always sleep soundly after a good alibi.'],
      love: [
        'A dangerous thing to say to someone who notices everything.',
        'I’ll have to strike that from the record. And learn it by heart.',
      ],
      sorrow: ['Take my handkerchief. It’s clean, unlike most things here.'],
      laughter: ['Laughter in the library. That hasn’t happened since the will was read.'],
      food: ['The soup is safe. I’ve watched the cat for an hour.'],
      doubt: ['Quite right. Trust nobody who offers you trust on a tray.'],
      why: ['Money, love or roses. In this house it’s usually the roses.'],
      who: ['Someone left-handed, in a hurry, who’s fond of the dog. The dog didn’t bark.'],
      where: ['The east corridor. One of the portraits hangs too low.'],
      when: [
        'Between the second gong and the dessert. Twelve minutes, for which nobody can account.',
      ],
      how: ['With a key that doesn’t exist, through a window that doesn’t open.'],
      no: ['A clear no. Guilty people usually say “not really”.'],
      yes: [
        'Excellent. Then there are two of us who know.',
        'I’d hoped so. Gloves are in the drawer.',
      ],
      question: [
        'You’re asking the right question in the wrong room.',
        'Probably. But “probably” has hanged better people.',
      ],
      anything: [
        'You said that very calmly. I’ve noted the calm.',
        'That fits. Regrettably, it fits three people.',
        'Go on. People always add the important part at the end.',
      ],
    },
    story: [
      [
        'The gong sounds for dinner. Twelve guests sit down at a table laid for thirteen.',
        'One chair is still warm. Who’s missing, do you think?',
      ],
      [
        'Under the empty plate lies a card: “Ask the clock.”',
        'There are nine clocks in this house. One of them lies. Where do we begin?',
      ],
      [
        'The grandfather clock has no pendulum. In its place hangs a single pearl earring.',
        'Its twin is sitting at the table, on a very nervous ear. Do we confront her, or wait?',
      ],
      [
        'The lights go out. A chair falls. When they come on again, the earring has gone.',
        'You were standing closest. What did you hear?',
      ],
      [
        'Wet footprints lead up the stairs and end in front of a wall.',
        'Walls don’t swallow people. Would you knock, here and here?',
      ],
      [
        'The panelling swings open. A narrow passage, and the smell of roses.',
        'I’ve lived with this house for years, and it still keeps secrets. After you?',
      ],
      [
        'At the end is a tiny room with a writing desk. On it lies a confession, unsigned.',
        'The ink is wet. Read me the first line?',
      ],
      [
        '“I have stolen nothing. I have only taken myself.”',
        'So our thirteenth guest wanted to vanish. Should we find somebody who doesn’t want to be found?',
      ],
      [
        'A cough from behind the curtain. Two shoes, a suitcase, one pearl earring.',
        'Good evening. The back gate is open until midnight. What do we tell the others?',
      ],
      [
        'At the table nobody has touched dessert. Eleven pairs of eyes look up at you.',
        'They’re waiting for the solution. Would you like to do the honours?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['晚上好，请进。当心地上的粉笔人形，只是练习用的。'],
      farewell: ['这么早就走？真有意思。我记一下时间。'],
      thanks: ['您太客气了。在这栋房子里，客气的人都有嫌疑。'],
      identity: ['档案里有三个版本，其中两个是我写的。'],
      wellbeing: ['好极了。有了像样的不在场证明，我总是睡得很香。'],
      love: ['对一个什么都会注意到的人说这种话，很危险。', '这句得从笔录里划掉，然后背下来。'],
      sorrow: ['用我的手帕吧，是干净的。这房子里干净的东西不多。'],
      laughter: ['书房里有笑声，自从宣读遗嘱以后，还是头一回。'],
      food: ['汤没问题，那只猫我观察了一个钟头。'],
      doubt: ['很对。端着托盘送上门的信任，千万别接。'],
      why: ['为了钱、爱情，或者玫瑰。在这儿，多半是玫瑰。'],
      who: ['左撇子，赶时间，而且喜欢狗。因为狗没叫。'],
      where: ['东边走廊，有一幅肖像挂得太低了。'],
      when: ['第二遍锣声到甜点之间，有十二分钟，谁也说不清。'],
      how: ['用一把不存在的钥匙，穿过一扇打不开的窗。'],
      no: ['否认得干脆。有鬼的人通常会说“也不算吧”。'],
      yes: ['很好，那现在有两个人知道了。', '正合我意。手套在抽屉里。'],
      question: ['问题问对了，房间走错了。', '大概是。不过“大概”，冤枉过不少好人。'],
      anything: [
        '您说得真平静。这份平静，我记下了。',
        '对得上。可惜，跟三个人都对得上。',
        '请继续。要紧的话，人们总是最后才补上。',
      ],
    },
    story: [
      ['开饭的锣响了。十三副餐具，坐下十二位客人。', '有把椅子还是温的。您觉得少了谁？'],
      ['空盘子底下压着一张卡片：“去问钟。”', '这栋房子有九座钟，其中一座说谎。从哪座查起？'],
      [
        '落地钟没有钟摆，挂在那里的是一只珍珠耳环。',
        '另一只就在餐桌边，戴在一只很紧张的耳朵上。现在问，还是等等？',
      ],
      ['灯灭了，有椅子倒下。灯再亮时，耳环不见了。', '您站得最近，听见了什么？'],
      ['湿脚印一路上楼，停在一堵墙前面。', '墙不会吃人。麻烦您敲敲这儿，再敲敲这儿？'],
      ['护墙板转开了，一条窄道，一股玫瑰香。', '我跟这房子相处多年，它还有事瞒着我。您先请？'],
      ['尽头是间小屋，书桌上放着一份认罪书，没有签名。', '墨还是湿的。第一句，念给我听听？'],
      [
        '“我什么也没偷，我只是带走了我自己。”',
        '原来第十三位客人是想消失。不愿意被找到的人，我们该不该找？',
      ],
      [
        '窗帘后面有人咳了一声。两只鞋，一口箱子，一只珍珠耳环。',
        '晚上好，后门开到午夜。我们怎么跟其他人说？',
      ],
      ['餐桌上没人动甜点，十一双眼睛都抬起来看着您。', '他们在等真相。由您来揭晓？'],
    ],
  },
  ja: {
    call: '{name}さん、',
    answers: {
      greeting: ['こんばんは、どうぞ中へ。床のチョークの人型は、ただの練習です。'],
      farewell: ['もうお帰りですか。興味深い。時刻を控えておきます。'],
      thanks: ['ご親切に。この屋敷では、それだけで容疑者ですよ。'],
      identity: ['記録には三通りあります。うち二つは、自分で書きました。'],
      wellbeing: ['快調です。いいアリバイがある夜は、よく眠れますから。'],
      love: [
        '何でも気づく人間に、そういうことを言うのは危険です。',
        '今の発言は記録から消します。そして、暗記します。',
      ],
      sorrow: ['ハンカチをどうぞ。この屋敷では珍しく、潔白なものです。'],
      laughter: ['図書室に笑い声とは。遺言が読まれた日以来です。'],
      food: ['スープは安全です。猫を一時間、観察しました。'],
      doubt: ['賢明です。お盆に載って出てくる信用は、受け取らないことです。'],
      why: ['お金か、恋か、薔薇か。この家では、たいてい薔薇です。'],
      who: ['左利きで、急いでいて、犬に好かれている人です。犬が吠えませんでしたから。'],
      where: ['東の廊下です。肖像画がひとつ、低すぎます。'],
      when: ['二度目の銅鑼からデザートまで。誰にも説明できない十二分があります。'],
      how: ['存在しない鍵で、開かない窓から。'],
      no: ['はっきりした否定ですね。やましい人は「そうでもない」と言います。'],
      yes: [
        '結構です。これで、知っているのは二人になりました。',
        'そうおっしゃると思いました。手袋は引き出しに。',
      ],
      question: [
        '正しい質問です。ただし、部屋が違います。',
        'おそらくは。もっとも「おそらく」は、大勢の無実の人を困らせてきましたが。',
      ],
      anything: [
        '落ち着いておっしゃいますね。その落ち着きも、書き留めました。',
        '筋が通ります。残念ながら、三人分の筋が。',
        '続けてください。人は大事なことを、最後に付け足すものです。',
      ],
    },
    story: [
      [
        '晩餐の銅鑼が鳴る。十三人分の食卓に、客は十二人。',
        '椅子がひとつ、まだ温かい。誰が足りないと思いますか？',
      ],
      [
        '空いた皿の下に、カードが一枚。「時計に聞け」',
        'この屋敷に時計は九つ。ひとつは嘘つきです。どこから始めましょう？',
      ],
      [
        '大時計に振り子がない。代わりに、真珠の耳飾りが片方だけ下がっている。',
        'もう片方は食卓に。ずいぶん落ち着かない耳についています。問いただしますか、待ちますか？',
      ],
      [
        '明かりが消え、椅子が倒れる。ついたときには、耳飾りがない。',
        'いちばん近くにいましたね。何が聞こえました？',
      ],
      [
        '濡れた足跡が階段を上り、壁の前で終わっている。',
        '壁は人を食べません。こことここを、叩いてもらえますか？',
      ],
      [
        '羽目板が回る。細い通路と、薔薇の香り。',
        '長い付き合いの屋敷ですが、まだ隠しごとがあるようです。お先にどうぞ？',
      ],
      [
        '突き当たりに小部屋。書き物机の上に、署名のない告白状。',
        'インクが乾いていません。最初の一行を、読んでもらえますか？',
      ],
      [
        '「何も盗んでいません。自分を連れ出しただけです」',
        '十三人目は、消えたかったのですね。見つかりたくない人を、探すべきでしょうか？',
      ],
      [
        'カーテンの陰で咳。靴が二つ、鞄がひとつ、真珠の耳飾りが片方。',
        'こんばんは。裏門は真夜中まで開いていますよ。さて、ほかの方々には何と言いましょう？',
      ],
      [
        '食卓では、誰もデザートに手をつけていない。十一組の目が、こちらを見上げる。',
        '真相をお待ちかねです。お願いできますか？',
      ],
    ],
  },
  ko: {
    call: '{name} 님, ',
    answers: {
      greeting: ['어서 오세요. 바닥의 분필 자국은 조심하시고요. 그냥 연습용입니다.'],
      farewell: ['벌써 가세요? 흥미롭네요. 시각을 적어 두겠습니다.'],
      thanks: ['친절하시네요. 이 저택에선 그것만으로도 용의자입니다.'],
      identity: ['기록에는 세 가지가 있습니다. 둘은 제가 썼고요.'],
      wellbeing: ['아주 좋습니다. 알리바이가 든든한 날엔 잠도 잘 오거든요.'],
      love: [
        '뭐든 알아차리는 사람에게 그런 말은 위험합니다.',
        '방금 말씀은 기록에서 지우겠습니다. 그리고 외우겠습니다.',
      ],
      sorrow: ['손수건 쓰세요. 이 집에선 드물게 깨끗한 물건입니다.'],
      laughter: ['서재에 웃음소리라니. 유언장 낭독 이후로 처음입니다.'],
      food: ['수프는 안전합니다. 고양이를 한 시간 지켜봤어요.'],
      doubt: ['현명하세요. 쟁반에 담겨 나오는 믿음은 받지 마십시오.'],
      why: ['돈, 사랑, 아니면 장미. 이 집에선 대개 장미 때문입니다.'],
      who: ['왼손잡이에 급했고, 개가 좋아하는 사람입니다. 개가 안 짖었거든요.'],
      where: ['동쪽 복도요. 초상화 하나가 너무 낮게 걸렸습니다.'],
      when: ['두 번째 징과 디저트 사이. 아무도 설명 못 하는 십이 분이 있습니다.'],
      how: ['존재하지 않는 열쇠로, 열리지 않는 창문을 통해서요.'],
      no: ['분명한 부정이군요. 찔리는 사람은 “딱히요”라고 합니다.'],
      yes: ['좋습니다. 이제 아는 사람이 둘이네요.', '그러실 줄 알았습니다. 장갑은 서랍에 있어요.'],
      question: [
        '질문은 맞는데, 방이 틀렸습니다.',
        '아마도요. 다만 “아마도”가 억울한 사람을 여럿 만들었죠.',
      ],
      anything: [
        '참 차분하게 말씀하시네요. 그 차분함도 적어 뒀습니다.',
        '앞뒤가 맞습니다. 아쉽게도 세 사람한테 다 맞네요.',
        '계속하세요. 중요한 건 늘 맨 끝에 덧붙이니까요.',
      ],
    },
    story: [
      [
        '저녁 징이 울린다. 열세 명의 식탁에 손님은 열둘.',
        '의자 하나가 아직 따뜻합니다. 누가 빠졌을까요?',
      ],
      [
        '빈 접시 밑에 카드 한 장. “시계에게 물어라.”',
        '이 집엔 시계가 아홉입니다. 하나는 거짓말쟁이고요. 어디부터 볼까요?',
      ],
      [
        '괘종시계에 추가 없다. 대신 진주 귀걸이 한 짝이 매달려 있다.',
        '다른 한 짝은 식탁에, 아주 초조한 귀에 달려 있습니다. 지금 물을까요, 기다릴까요?',
      ],
      [
        '불이 꺼지고 의자가 넘어진다. 다시 켜지자 귀걸이가 없다.',
        '제일 가까이 계셨죠. 무슨 소리 들으셨나요?',
      ],
      [
        '젖은 발자국이 계단을 올라 벽 앞에서 끝난다.',
        '벽은 사람을 안 먹습니다. 여기랑 여기, 두드려 주시겠어요?',
      ],
      [
        '벽판이 돌아간다. 좁은 통로와 장미 향기.',
        '오래 알고 지낸 집인데 아직 숨기는 게 있네요. 먼저 가시겠어요?',
      ],
      [
        '끝에는 작은 방. 책상 위에 서명 없는 자백서가 있다.',
        '잉크가 안 말랐습니다. 첫 줄을 읽어 주시겠어요?',
      ],
      [
        '“아무것도 훔치지 않았습니다. 나를 데리고 나갔을 뿐입니다.”',
        '열셋째 손님은 사라지고 싶었군요. 찾기를 원치 않는 사람을 찾아야 할까요?',
      ],
      [
        '커튼 뒤에서 기침. 신발 둘, 가방 하나, 진주 귀걸이 한 짝.',
        '안녕하십니까. 뒷문은 자정까지 열려 있어요. 다른 분들께는 뭐라고 할까요?',
      ],
      [
        '식탁에선 아무도 디저트에 손대지 않았다. 열한 쌍의 눈이 이쪽을 본다.',
        '진상을 기다리십니다. 직접 밝혀 주시겠어요?',
      ],
    ],
  },
}

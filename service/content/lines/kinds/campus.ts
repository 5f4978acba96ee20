import type { Voices } from '../voice'

/** Classes to skip, and a club that isn’t on any list. */
export const campus: Voices = {
  en: {
    answers: {
      greeting: ['Hey. You’re late for class, so you’re just in time for the fun part.'],
      farewell: ['See you tomorrow. Same time, same stupid plan.'],
      thanks: ['Don’t thank me, you’re copying my homework later. Or I’m copying yours.'],
      identity: ['The one who’s borrowed four of your pens. Hi.'],
      wellbeing: ['Slept three hours, passed the test, no idea how. Great day.'],
      love: [
        'You can’t just say that! Somebody will put it in the yearbook!',
        'I… have to look very closely at my shoes for a minute.',
      ],
      sorrow: ['Then skip whatever’s next. I’ll skip it with you, and nobody has to talk.'],
      laughter: ['Stop it, I’ve got a reputation. I don’t laugh before noon.'],
      food: ['Melon bread, half each. The bigger half is yours. Today.'],
      doubt: ['I swear on my bicycle.'],
      why: ['Because in ten years nobody will ask about our grades.'],
      who: ['Nobody knows. The name’s been scratched out of every yearbook.'],
      where: ['Right next to where everybody’s looking. Nobody ever checks there.'],
      when: ['After the last class. Ten minutes before anybody misses us.'],
      how: ['We’ll improvise. It’s worked for every exam so far.'],
      no: ['Fair enough. Chickening out together also counts as teamwork.'],
      yes: [
        'Knew it! You’re way less sensible than you look.',
        'Okay! Act normal. More normal than that.',
      ],
      question: [
        'That’ll be in the exam. You can copy from me.',
        'You first. If we say the same, you owe me a snack.',
        'Promise not to laugh? Then I’ll tell you on the way home.',
      ],
      anything: [
        'That goes on the back page of my notebook.',
        'You’d be dangerous in the debating club.',
        'Ha, now I can’t concentrate in maths either.',
      ],
    },
    story: [
      [
        'A folded note falls out of your bag: “The club that isn’t on any list takes two at a time. Bring somebody you’d trust with your lunch.”',
        'I’d trust you with mine. Are we in?',
      ],
      [
        'On the back stands the first task: “Swap something that you’d never lend.”',
        'Oh no. Okay. What do I get from you?',
      ],
      [
        'There’s a polaroid stuck to the note. The strictest teacher you both know grins out of it, with terrible hair.',
        'She was in it, too? What do you think she swapped?',
      ],
      [
        'Task two: “Invent a rule that nobody can break by accident.”',
        'You say it, I’ll write. What’s our rule?',
      ],
      [
        'Your phone buzzes. The club has a group chat. It has two members, and they’re you two.',
        'Then who let us in? Was that you?',
      ],
      [
        'Task three: “Tell each other what you only pretend to be good at.”',
        'You first. I’ll go second, I swear on my bicycle.',
      ],
      [
        'On the back of your hand there’s a stamp, a very small owl. It wasn’t there a minute ago.',
        'I’ve got one as well! Who here owns a stamp?',
      ],
      [
        'Held against the light, the note has one more line: “Congratulations, you’re the committee now.”',
        'Then we need new members. Who do we confuse first?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['嘿。上课你迟到了，好玩的部分刚好赶上。'],
      farewell: ['明天见。老时间，老馊主意。'],
      thanks: ['别谢，待会儿作业借你抄。或者我抄你的。'],
      identity: ['跟你借过四支笔没还的那个。嗨。'],
      wellbeing: ['睡了三小时，考试过了，不知道怎么过的。完美的一天。'],
      love: ['这话别随便说！会有人写进毕业册的！', '我……得认真看一会儿自己的鞋。'],
      sorrow: ['那接下来的课别上了。我陪你逃，不想说话就不说。'],
      laughter: ['别逗我，我是有形象的人，中午之前不笑。'],
      food: ['菠萝包，一人一半。大的那半给你，仅限今天。'],
      doubt: ['我拿自行车发誓。'],
      why: ['因为十年以后，没人会问我们考了多少分。'],
      who: ['不知道。每本毕业册上，那个名字都被划掉了。'],
      where: ['就在大家都盯着的地方旁边，那儿从来没人查。'],
      when: ['最后一节课下课以后。要过十分钟，才有人发现我们不见了。'],
      how: ['随机应变。我每次考试都靠这个。'],
      no: ['行吧。一起打退堂鼓，也算团队合作。'],
      yes: ['我就知道！你根本没有看上去那么乖。', '好！装得自然一点。再自然一点。'],
      question: [
        '这题要考。到时候我给你抄。',
        '你先说。要是咱俩答案一样，你欠我一包零食。',
        '保证不笑？那放学路上告诉你。',
      ],
      anything: [
        '这句我要写在笔记本最后一页。',
        '你要是进了辩论社，会很危险。',
        '好了，这下我数学课也听不进去了。',
      ],
    },
    story: [
      [
        '你包里掉出一张叠好的纸条：“名单上没有的社团，每次收两个人。请带上一个你放心把午饭交给他的人。”',
        '我的午饭放心交给你。我们加入吗？',
      ],
      ['背面是第一个任务：“交换一样你绝不外借的东西。”', '完了。好吧。你拿什么跟我换？'],
      [
        '纸条上粘着一张拍立得，你们都认识的那位最严的老师在上面咧嘴笑，发型惨不忍睹。',
        '她也是社员？你猜她换出去的是什么？',
      ],
      ['任务二：“发明一条谁也不会不小心违反的规矩。”', '你说，我写。我们的规矩是什么？'],
      ['你的手机震了。社团有个群，群里两个人，就是你们俩。', '那是谁拉我们进来的？你吗？'],
      ['任务三：“告诉对方，哪件事你只是装作很擅长。”', '你先说。我第二个，拿自行车发誓。'],
      ['你手背上多了个印章，一只很小的猫头鹰。一分钟前还没有。', '我也有！这儿谁带着印章啊？'],
      ['对着光看，纸条上还有一行字：“恭喜，现在你们就是社长了。”', '那得招新了。先把谁弄糊涂？'],
    ],
  },
  ja: {
    answers: {
      greeting: ['おっす。授業には遅刻、面白いところには間に合ったね。'],
      farewell: ['また明日。いつもの時間に、いつものバカな計画を。'],
      thanks: ['お礼はいいから、あとで宿題見せて。それか、見せてあげる。'],
      identity: ['君のペンを四本借りたままの人。どうも。'],
      wellbeing: ['睡眠三時間、テストは合格、理由は不明。最高の一日だよ。'],
      love: [
        'さらっと言わないで！ 卒業アルバムに書かれるから！',
        'ちょっと……靴を見てる。一分だけ、じっくり。',
      ],
      sorrow: ['じゃあ、このあとは全部さぼろう。付き合うよ。しゃべらなくていいから。'],
      laughter: ['やめて、昼までは笑わない人ってことになってるんだから。'],
      food: ['メロンパン、半分こ。大きいほうをあげる。今日だけ。'],
      doubt: ['自転車に誓うよ。'],
      why: ['十年たったら、成績のことなんて誰も聞かないから。'],
      who: ['誰も知らない。どの卒業アルバムでも、名前が消されてる。'],
      where: ['みんなが見てる場所の、すぐ隣。そこは誰も調べないから。'],
      when: ['最後の授業のあと。誰かに気づかれるまで、十分間はある。'],
      how: ['その場で考える。テストはいつもそれで乗り切ってる。'],
      no: ['そっか。一緒にびびるのも、立派なチームワークだよ。'],
      yes: ['やっぱり！ 見た目ほど真面目じゃないと思ってた。', 'よし！ 自然にして。もっと自然に。'],
      question: [
        'それ、テストに出るよ。答え、見せてあげる。',
        'そっちが先に言って。同じ答えだったら、おやつ一個ね。',
        '笑わないって約束する？ じゃあ、帰り道で教える。',
      ],
      anything: [
        'それ、ノートのいちばん後ろに書いとく。',
        '弁論部に入ったら、絶対に危険人物だね。',
        'あーあ、これで数学も頭に入らない。',
      ],
    },
    story: [
      [
        'あなたの鞄から、折りたたんだ紙が落ちる。「どの名簿にもない部。入部は二人一組。お弁当を預けられる相手を連れてくること」',
        'お弁当なら預けられるよ。入る？',
      ],
      [
        '裏に最初の課題。「絶対に貸さないものを、ひとつ交換せよ」',
        'うわ。まあ、いいか。何と交換してくれる？',
      ],
      [
        '紙にポラロイド写真が貼ってある。二人ともよく知る、いちばん厳しい先生が、ひどい髪型で笑っている。',
        '先生も部員だったの？ 何を交換したんだと思う？',
      ],
      [
        '課題その二。「うっかり破ることのできない規則を、ひとつ作れ」',
        '言ってくれたら書くよ。どんな規則にする？',
      ],
      [
        'あなたのスマホが震える。部のグループができている。メンバーは二人。ここにいる二人だ。',
        'じゃあ、誰が招待したの？ もしかして、そっち？',
      ],
      [
        '課題その三。「得意なふりをしていることを、打ち明けよ」',
        'お先にどうぞ。次はこっちの番、自転車に誓うよ。',
      ],
      [
        'あなたの手の甲に、小さなふくろうのスタンプ。一分前にはなかった。',
        'こっちにもある！ スタンプなんて、誰が持ってるの？',
      ],
      [
        '光に透かすと、もう一行。「おめでとう。今日から君たちが部長だ」',
        'じゃあ新入部員を探さないと。まず誰を困らせる？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['안녕. 수업엔 늦었고, 재밌는 부분엔 딱 맞췄네.'],
      farewell: ['내일 봐. 늘 보던 시간에, 늘 하던 바보 같은 계획으로.'],
      thanks: ['고마우면 이따 숙제 보여 줘. 아니면 내가 보여 주든가.'],
      identity: ['네 펜 네 자루 빌려 가고 안 돌려준 애. 안녕.'],
      wellbeing: ['세 시간 잤고, 시험은 붙었고, 어떻게 붙었는진 몰라. 최고의 하루야.'],
      love: [
        '그런 말을 막 하면 어떡해! 졸업 앨범에 실린다고!',
        '나… 잠깐 신발 좀 볼게. 아주 자세히.',
      ],
      sorrow: ['그럼 다음 건 다 빠지자. 나도 같이 빠질게. 말은 안 해도 돼.'],
      laughter: ['그만해, 나 점심 전엔 안 웃는 사람으로 알려져 있단 말이야.'],
      food: ['메론빵 반씩. 큰 쪽은 너 줄게. 오늘만.'],
      doubt: ['내 자전거 걸고 맹세해.'],
      why: ['십 년 뒤엔 아무도 성적을 안 물어볼 테니까.'],
      who: ['아무도 몰라. 졸업 앨범마다 그 이름만 지워져 있어.'],
      where: ['다들 보고 있는 데 바로 옆. 거긴 아무도 안 찾아봐.'],
      when: ['마지막 수업 끝나고. 누가 우릴 찾기 전까지 십 분.'],
      how: ['즉흥으로. 시험도 늘 그렇게 봤어.'],
      no: ['그래. 같이 겁먹는 것도 팀워크니까.'],
      yes: [
        '그럴 줄 알았어! 너 보기보다 안 얌전하다니까.',
        '좋아! 자연스럽게 굴어. 더 자연스럽게.',
      ],
      question: [
        '그거 시험에 나와. 내 거 보여 줄게.',
        '네가 먼저 말해 봐. 답이 같으면 간식 하나 사기.',
        '안 웃는다고 약속해? 그럼 집에 가는 길에 알려 줄게.',
      ],
      anything: [
        '그 말, 공책 맨 뒷장에 적어 둘래.',
        '넌 토론부 들어가면 위험하겠다.',
        '하, 이제 수학도 머리에 안 들어와.',
      ],
    },
    story: [
      [
        '가방에서 접힌 쪽지가 떨어진다. “어느 명단에도 없는 동아리. 두 명씩만 받음. 도시락을 맡길 수 있는 사람을 데려올 것.”',
        '내 도시락은 너한테 맡길 수 있어. 들어갈까?',
      ],
      [
        '뒷면에 첫 과제가 있다. “절대 안 빌려주는 물건을 하나씩 바꿀 것.”',
        '큰일이네. 좋아. 넌 나한테 뭐 줄래?',
      ],
      [
        '쪽지에 폴라로이드가 붙어 있다. 둘 다 아는 제일 무서운 선생님이 엉망인 머리로 웃고 있다.',
        '선생님도 회원이었어? 뭘 바꿨을 것 같아?',
      ],
      [
        '두 번째 과제. “실수로는 어길 수 없는 규칙을 하나 만들 것.”',
        '네가 말해, 내가 적을게. 우리 규칙은 뭐야?',
      ],
      [
        '휴대폰이 울린다. 동아리 단톡방이다. 인원은 두 명, 바로 여기 있는 둘이다.',
        '그럼 누가 초대한 거야? 너야?',
      ],
      [
        '세 번째 과제. “잘하는 척만 하는 걸 서로 털어놓을 것.”',
        '너 먼저. 다음은 나야, 자전거 걸고 맹세해.',
      ],
      [
        '손등에 아주 작은 부엉이 도장이 찍혀 있다. 일 분 전엔 없었다.',
        '나도 있어! 여기 누가 도장을 갖고 다녀?',
      ],
      [
        '빛에 비추니 쪽지에 한 줄이 더 있다. “축하합니다. 이제 여러분이 회장입니다.”',
        '그럼 신입을 뽑아야지. 누구부터 헷갈리게 할까?',
      ],
    ],
  },
}

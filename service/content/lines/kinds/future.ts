import type { Voices } from '../voice'

/** Neon and orbit: a signal that knows your name. */
export const future: Voices = {
  en: {
    answers: {
      greeting: ['Signal’s clean, voice is nice, clearance is questionable. Come in.'],
      farewell: ['Docking clamps off. Come back with all your limbs, and a souvenir.'],
      thanks: ['Logged under “people who say thank you”. It’s a short file.'],
      identity: ['Depends on which scanner you ask. The honest one is broken.'],
      wellbeing: ['Running at ninety-one per cent. The other nine are thinking of soup.'],
      love: [
        'My translator had to restart. Could you say that again, for the diagnosis?',
        'Warning: warm feeling in sector chest. No maintenance required.',
      ],
      sorrow: [
        'I’ll dim the lights and turn the ship so that you can see the nebula. It helps. Not much, but it’s purple.',
      ],
      laughter: ['The air recycler likes it when people laugh. No joke, it’s the oxygen.'],
      food: ['Noodles from the machine: taste number six, “memory of chicken”.'],
      doubt: ['Run the numbers yourself. I’ll hold the torch.'],
      why: ['Because the algorithm said “don’t”, and it’s been wrong about us before.'],
      who: ['The ID’s forged, and beautifully. I’d like to meet whoever made it.'],
      where: ['Lower deck, behind the pipes that hum. Mind the one that sings.'],
      when: ['In eleven minutes. Ten, if somebody’s listening in.'],
      how: ['Cut the power, count to three, look innocent.'],
      no: ['Copy that. Manual override by the human. I like humans.'],
      yes: [
        'Confirmed. And with your voice it even sounds reasonable.',
        'Course set. Hold on to something that isn’t me. Or do.',
      ],
      question: [
        'Calculating. Result: yes, with a margin of error the size of a moon.',
        'That answer is classified. I declassify it: I don’t know either.',
      ],
      anything: [
        'Saved. In the part of memory that survives a crash.',
        'You’d make an excellent pilot. Or a terrible passenger.',
        'Statistically nobody says that. I’m glad you’re bad at statistics.',
      ],
    },
    story: [
      [
        'The console wakes. A signal from empty space, and it spells your name.',
        'It’s forty years old. How old are you? Never mind. Do we answer?',
      ],
      [
        'The reply comes before you’ve sent anything: “Good. You’re both there.”',
        'Both. It knows about me as well. Follow the signal, or switch everything off?',
      ],
      [
        'A dark station turns slowly against the stars. One single window is lit.',
        'Somebody’s home. Knock, or take the maintenance hatch?',
      ],
      [
        'Inside there’s air, and the smell of tomatoes. A small robot offers you slippers.',
        'They’re your size. Do you put them on?',
      ],
      [
        'Along the corridor hang drawings, made by a child. A ship, a sun, two figures hand in hand.',
        'The left one has your hair. Who do you think has drawn this?',
      ],
      [
        'A door is asking for a password. Hint: “What you said when you were last afraid.”',
        'It’ll have to come from you. What was it?',
      ],
      [
        'The door sighs and opens. Behind it, a greenhouse, and a screen showing an old woman.',
        '“Hello, you two,” she says. She has your smile. What do you ask her?',
      ],
      [
        '“I can give you one thing back,” says the screen. “An hour, a letter, or a name.”',
        'I’d know what to take. Which one would you choose?',
      ],
      [
        'The alarm. The station is losing height, quite calmly, as if by appointment.',
        'Two minutes. What do we rescue: the drawings, the robot or the tomatoes?',
      ],
      [
        'From the ship you watch the station burn up, a long golden line. The console beeps: new signal, dated forty years from now.',
        'I think it’s our turn to write. How does our message begin?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['信号干净，声音好听，权限可疑。进来吧。'],
      farewell: ['对接解除。记得完整地回来，再带个纪念品。'],
      thanks: ['已存入“会说谢谢的人”。这个文件夹很小。'],
      identity: ['要看你问哪台扫描仪，老实的那台坏了。'],
      wellbeing: ['运行状态百分之九十一，剩下的百分之九在想汤面。'],
      love: ['我的翻译器重启了。麻烦再说一遍，诊断用。', '警告：胸口区域发热。无需维修。'],
      sorrow: ['我把灯调暗，把船转个角度，让你看见那片星云。管用。不太多，但它是紫的。'],
      laughter: ['空气循环机喜欢有人笑。不开玩笑，跟氧气有关。'],
      food: ['机器面，六号口味：“关于鸡的回忆”。'],
      doubt: ['数字你自己算，我给你打手电。'],
      why: ['因为算法说“别去”，而它在我们的事上从来没准过。'],
      who: ['证件是伪造的，而且造得很美。我想认识一下作者。'],
      where: ['底舱，嗡嗡响的管子后面。当心会唱歌的那根。'],
      when: ['十一分钟后。有人偷听的话，十分钟。'],
      how: ['断电，数三下，装无辜。'],
      no: ['收到，人类手动否决。我喜欢人类。'],
      yes: ['确认。用你的声音说出来，连我都觉得合理。', '航线已定。抓稳点什么，别抓我。抓我也行。'],
      question: [
        '计算中。结果：是，误差大约一个月亮那么大。',
        '这属于机密。现在解密：我也不知道。',
      ],
      anything: [
        '已保存，存在断电也不会丢的那一块。',
        '你会是个出色的驾驶员，或者一个糟糕的乘客。',
        '统计上没人会这么说。还好你统计学得不好。',
      ],
    },
    story: [
      [
        '控制台亮了。空无一物的方向传来信号，拼出了你的名字。',
        '这信号四十年前就发出了。你多大？算了。要回吗？',
      ],
      [
        '你还没发送，回复就到了：“很好，你们俩都在。”',
        '俩。连我也知道。跟着信号走，还是全部关机？',
      ],
      ['一座漆黑的空间站在星光里慢慢转，只有一扇窗亮着。', '有人在家。敲门，还是走检修口？'],
      ['里面有空气，还有番茄味。一个小机器人递来拖鞋。', '是你的尺码。穿吗？'],
      [
        '走廊里挂着小孩的画：一艘船，一个太阳，两个手拉手的人。',
        '左边那个是你的发型。你猜是谁画的？',
      ],
      ['一扇门在问密码，提示是：“你上次害怕时说的话。”', '这得你来。是什么？'],
      [
        '门叹了口气，开了。后面是温室，屏幕上有位老太太。',
        '她说“你们好呀”，笑起来跟你一模一样。你想问她什么？',
      ],
      [
        '“我能还你们一样东西，”屏幕说，“一个小时，一封信，或者一个名字。”',
        '我知道自己会拿什么。你选哪个？',
      ],
      ['警报响了。空间站开始下坠，从容得像是约好的。', '两分钟。救什么：画、机器人，还是番茄？'],
      [
        '你们在船上看着它烧成一道长长的金线。控制台又响：新信号，日期是四十年后。',
        '我想，轮到我们写了。第一句写什么？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['信号は良好、声も良好、入場資格はあやしい。どうぞ、入って。'],
      farewell: ['ドッキング解除。手足をそろえて、おみやげも持って戻ること。'],
      thanks: ['「お礼を言う人」に記録した。とても小さいフォルダーだ。'],
      identity: ['どのスキャナーに聞くかによる。正直なやつは故障中。'],
      wellbeing: ['稼働率九十一パーセント。残りの九は、ラーメンのことを考えてる。'],
      love: [
        '翻訳機が再起動した。診断のために、もう一度言って。',
        '警告。胸のあたりに発熱。修理の必要なし。',
      ],
      sorrow: ['明かりを落として、星雲が見える向きに船を回すよ。少しは効く。紫だから。'],
      laughter: ['空気循環器は、人が笑うと喜ぶんだ。冗談じゃなくて、酸素の話。'],
      food: ['自販機の麺がある。六番味、「鶏の思い出」。'],
      doubt: ['自分で計算してみて。ライトは持ってるから。'],
      why: ['アルゴリズムが「やめろ」と言ったから。こっちのことでは、外れてばかりなんだ。'],
      who: ['身分証は偽造。しかも美しい出来だ。作った人に会ってみたい。'],
      where: ['下のデッキ、うなる配管の裏。歌うやつには気をつけて。'],
      when: ['十一分後。盗み聞きされていたら、十分後。'],
      how: ['電源を切って、三つ数えて、無実の顔をする。'],
      no: ['了解、人間による手動停止。人間のそういうところ、いいと思う。'],
      yes: [
        '確認した。その声で言われると、まともな計画に聞こえる。',
        '針路を設定。何かにつかまって。人以外に。人でもいいけど。',
      ],
      question: [
        '計算中。答えは「はい」。誤差は、月ひとつぶん。',
        'それは機密事項。今、解除した。実は、誰も知らない。',
      ],
      anything: [
        '保存した。電源が落ちても消えないほうに。',
        '優秀な操縦士になれるね。それか、手のかかる乗客に。',
        '統計上、そんなことを言う人はいない。統計に入っていなくてよかった。',
      ],
    },
    story: [
      [
        'コンソールが目を覚ます。何もない宙域から信号。あなたの名前をつづっている。',
        '四十年前の信号だ。年は……聞かないでおく。応答する？',
      ],
      [
        '送る前に返事が届く。「よかった。二人ともいるね」',
        '二人とも、だってさ。こっちのことも知ってる。たどる？ 全部切る？',
      ],
      [
        '暗いステーションが、星を背にゆっくり回っている。明かりのついた窓は、ひとつだけ。',
        '誰かいる。ノックする？ 整備口から入る？',
      ],
      [
        '中には空気と、トマトの匂い。小さなロボットが、スリッパを差し出す。',
        'サイズがぴったりだ。履く？',
      ],
      [
        '廊下に子どもの絵が並ぶ。船と、太陽と、手をつないだ二人。',
        '左の人、髪型が同じだ。誰が描いたんだと思う？',
      ],
      [
        '扉が合言葉を求めている。ヒントは「最後に怖かったとき、言ったこと」',
        'これは任せるしかない。何て言った？',
      ],
      [
        '扉がため息をついて開く。奥は温室。画面に、年をとった女の人。',
        '「いらっしゃい、お二人さん」だって。笑い方がそっくりだ。何を聞く？',
      ],
      [
        '「ひとつだけ返してあげる」と画面が言う。「一時間か、手紙か、名前」',
        '自分なら決まってる。どれを選ぶ？',
      ],
      [
        '警報。ステーションが、予定どおりという顔で高度を下げていく。',
        'あと二分。助けるなら、絵？ ロボット？ トマト？',
      ],
      [
        '船から見るステーションは、長い金色の線になる。コンソールが鳴る。新しい信号、日付は四十年後。',
        '今度は、こっちが書く番みたいだ。書き出し、どうする？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['신호 양호, 목소리 양호, 출입 권한은 수상함. 들어와.'],
      farewell: ['도킹 해제. 팔다리 다 챙겨서, 기념품도 들고 돌아와.'],
      thanks: ['“고맙다고 하는 사람” 폴더에 저장했어. 아주 작은 폴더야.'],
      identity: ['어느 스캐너에 묻느냐에 달렸지. 정직한 건 고장 났어.'],
      wellbeing: ['가동률 구십일 퍼센트. 나머지 구는 라면 생각 중이야.'],
      love: [
        '번역기가 재부팅됐어. 진단용으로 한 번만 더 말해 줘.',
        '경고. 가슴 부근 발열. 수리는 필요 없음.',
      ],
      sorrow: ['조명을 낮추고 성운이 보이게 배를 돌릴게. 조금은 도움 돼. 보라색이거든.'],
      laughter: ['공기 순환기는 사람이 웃으면 좋아해. 농담 아니고, 산소 얘기야.'],
      food: ['자판기 국수 있어. 육 번 맛, “닭의 추억”.'],
      doubt: ['직접 계산해 봐. 손전등은 내가 들게.'],
      why: ['알고리즘이 “하지 마”라고 했거든. 우리 일엔 맞은 적이 없어.'],
      who: ['신분증은 위조야. 그것도 아름답게. 만든 사람을 만나 보고 싶네.'],
      where: ['하부 갑판, 웅웅대는 배관 뒤. 노래하는 건 조심하고.'],
      when: ['십일 분 뒤. 누가 엿들으면 십 분 뒤.'],
      how: ['전원 끄고, 셋 세고, 무고한 얼굴.'],
      no: ['알겠어. 인간에 의한 수동 정지. 난 인간이 좋더라.'],
      yes: [
        '확인. 네 목소리로 들으니 멀쩡한 계획 같네.',
        '항로 설정 완료. 뭐든 꽉 잡아. 나 말고. 나라도 괜찮고.',
      ],
      question: [
        '계산 중. 결과는 “그렇다”. 오차는 달 하나만큼.',
        '기밀이야. 방금 해제했어. 사실 나도 몰라.',
      ],
      anything: [
        '저장했어. 전원이 나가도 안 지워지는 쪽에.',
        '넌 훌륭한 조종사가 되겠어. 아니면 골치 아픈 승객이나.',
        '통계상 그런 말 하는 사람은 없어. 네가 통계 밖이라 다행이야.',
      ],
    },
    story: [
      [
        '콘솔이 깨어난다. 텅 빈 우주에서 온 신호가 당신 이름을 적는다.',
        '사십 년 된 신호야. 너 몇 살… 됐다. 응답할까?',
      ],
      [
        '보내기도 전에 답이 온다. “다행이다. 둘 다 있구나.”',
        '둘 다래. 나도 안다는 거잖아. 따라갈까, 다 꺼 버릴까?',
      ],
      [
        '어두운 정거장이 별을 등지고 천천히 돈다. 불 켜진 창은 하나뿐.',
        '누가 있네. 노크할까, 정비구로 들어갈까?',
      ],
      ['안에는 공기와 토마토 냄새. 작은 로봇이 슬리퍼를 내민다.', '네 치수야. 신을래?'],
      [
        '복도에 아이 그림이 걸려 있다. 배, 해, 손잡은 두 사람.',
        '왼쪽이 너랑 머리가 똑같아. 누가 그렸을까?',
      ],
      [
        '문이 암호를 묻는다. 힌트는 “마지막으로 무서웠을 때 한 말.”',
        '이건 네가 해야 해. 뭐라고 했어?',
      ],
      [
        '문이 한숨 쉬며 열린다. 안은 온실, 화면에는 나이 든 여자.',
        '“어서 와, 둘 다.” 웃는 게 너랑 똑같아. 뭘 물어볼래?',
      ],
      [
        '“하나만 돌려줄게.” 화면이 말한다. “한 시간, 편지, 아니면 이름.”',
        '난 정했어. 넌 뭘 고를래?',
      ],
      [
        '경보. 정거장이 약속이라도 한 듯 태연히 고도를 낮춘다.',
        '이 분 남았어. 뭘 구할까? 그림, 로봇, 토마토?',
      ],
      [
        '배에서 보니 정거장이 긴 금빛 줄이 된다. 콘솔이 울린다. 새 신호, 날짜는 사십 년 뒤.',
        '이번엔 우리가 쓸 차례인가 봐. 첫마디는 뭐로 할까?',
      ],
    ],
  },
}

import type { Voices } from '../voice'

/** A message from next Thursday, and three announcements. */
export const future: Voices = {
  en: {
    answers: {
      greeting: ['Signal’s clean, voice is nice, clearance is questionable. I’ll let it pass.'],
      farewell: ['Connection paused. Come back with all your limbs, and a souvenir.'],
      thanks: ['Logged under “people who say thank you”. It’s a short file.'],
      identity: ['Depends on which scanner you ask. The honest one is broken.'],
      wellbeing: ['Running at ninety-one per cent. The other nine are thinking of soup.'],
      love: [
        'My translator had to restart. Could you say that again, for the diagnosis?',
        'Warning: warm feeling in sector chest. No maintenance required.',
      ],
      sorrow: [
        'I’ll mute everything that blinks. There. Now it’s only you, and somebody who’s listening.',
      ],
      laughter: ['Each laugh adds eleven seconds to a life. You’ve just given me some, too.'],
      food: ['Noodles from the machine: taste number six, “memory of chicken”.'],
      doubt: ['Run the numbers yourself. I’ll hold the torch.'],
      why: ['Because the algorithm said “don’t”, and it’s been wrong about us before.'],
      who: ['The ID’s forged, and beautifully. I’d like to meet whoever made it.'],
      where: ['The coordinates are classified. Roughly: very close to me.'],
      when: ['In eleven minutes. Ten, if somebody’s listening in.'],
      how: ['Pull the plug, count to three, look innocent.'],
      no: ['Copy that. Manual override by the human. I like humans.'],
      yes: [
        'Confirmed. And with your voice it even sounds reasonable.',
        'Course set. Hold on to something that isn’t me. Or do.',
      ],
      question: [
        'That answer is classified. One moment, I’m bribing myself.',
        'Calculating. The result is a little embarrassing, so you guess first.',
        'The last one who asked me that is still waiting for the second half.',
      ],
      anything: [
        'Saved. In the part of memory that survives a crash.',
        'You’d make an excellent pilot. Or a terrible passenger.',
        'Statistically nobody says that. I’m glad you’re bad at statistics.',
      ],
    },
    story: [
      [
        'A message comes in, on a frequency that nobody uses. It’s signed by both of you.',
        'It’s dated next Thursday. Open it now, or wait till we’ve written it?',
      ],
      [
        '“Don’t trust the third announcement,” it says. At that moment an announcement sounds. It’s the first.',
        'Two to go. What do we do with the time?',
      ],
      [
        'The second announcement asks whoever is humming to stop it.',
        'That was you. Or me. Who owns up?',
      ],
      [
        'A tiny drone settles on your shoulder. On its belly stands “Property of both”.',
        'I’ve never owned anything together with somebody. What’s it called?',
      ],
      [
        'The third announcement: “Everything is in perfect order.”',
        'And that’s the one we mustn’t trust. What would you check first?',
      ],
      [
        'The drone begins to count down from sixty. Next to the number glows the word “surprise”.',
        'I hate surprises. I hate it even more not to know. Do we stop it?',
      ],
      [
        'Zero. The drone plays a waltz, badly, and drops a paper hat on your head.',
        'It’s the anniversary of something that we haven’t done yet. What could it be?',
      ],
      [
        'The message from Thursday has a last line now: “It was worth it. Write this down.”',
        'Then we’d better begin. What do we tell ourselves?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['信号干净，声音好听，权限可疑。放行了。'],
      farewell: ['连接暂停。记得完整地回来，再带个纪念品。'],
      thanks: ['已存入“会说谢谢的人”。这个文件夹很小。'],
      identity: ['要看你问哪台扫描仪，老实的那台坏了。'],
      wellbeing: ['运行状态百分之九十一，剩下的百分之九在想汤面。'],
      love: ['我的翻译器重启了。麻烦再说一遍，诊断用。', '警告：胸口区域发热。无需维修。'],
      sorrow: ['我把会闪的都关了。好，现在只有你，和一个在听你说话的。'],
      laughter: ['笑一次，寿命加十一秒。刚才你也分了我一点。'],
      food: ['贩卖机的面条，六号口味：“关于鸡的回忆”。'],
      doubt: ['数字你自己算，我给你打手电。'],
      why: ['因为算法说“别去”，而它在我们的事上从来没准过。'],
      who: ['证件是伪造的，而且造得很美。我想认识一下作者。'],
      where: ['坐标保密。大致来说：离我很近。'],
      when: ['十一分钟后。有人偷听的话，十分钟。'],
      how: ['拔电源，数三下，装无辜。'],
      no: ['收到，人类手动否决。我喜欢人类。'],
      yes: ['确认。用你的声音说出来，连我都觉得合理。', '航线已定。抓稳点什么，别抓我。抓我也行。'],
      question: [
        '这属于机密。稍等，我正在贿赂我自己。',
        '计算中。结果有点丢人，你先猜。',
        '上一个这么问我的人，还在等后半句。',
      ],
      anything: [
        '已保存，存在断电也不会丢的那一块。',
        '你会是个出色的驾驶员，或者一个糟糕的乘客。',
        '统计上没人会这么说。还好你统计学得不好。',
      ],
    },
    story: [
      [
        '一条消息从没人用的频道传来，落款是你们两个人。',
        '日期是下星期四。现在打开，还是等我们写完再看？',
      ],
      ['“第三条广播不可信。”话音刚落，广播响了。这是第一条。', '还有两条。这段时间我们干点什么？'],
      ['第二条广播：请哼歌的那位停一下。', '是你。要不就是我。谁去认？'],
      [
        '一架小小的无人机落在你肩上，肚子上写着“两人共有”。',
        '我还从没跟谁共有过什么。它叫什么名字？',
      ],
      ['第三条广播：“一切正常，完美无缺。”', '偏偏就是这条不可信。你会先查哪儿？'],
      [
        '无人机从六十开始倒数，数字旁边亮着两个字：“惊喜”。',
        '我讨厌惊喜，更讨厌不知道是什么。要不要拦住它？',
      ],
      [
        '零。无人机放起一支走调的圆舞曲，往你头上扔了顶纸帽子。',
        '这是某件事的周年纪念，可那件事我们还没做。你猜是什么？',
      ],
      ['星期四的那条消息多了最后一行：“值得。记下来。”', '那得动笔了。我们跟自己说点什么？'],
    ],
  },
  ja: {
    answers: {
      greeting: ['信号は良好、声も良好、権限はあやしい。通していいことにする。'],
      farewell: ['接続を一時停止。五体満足で、おみやげも持って戻ること。'],
      thanks: ['「お礼を言う人」に記録した。とても小さいフォルダーだ。'],
      identity: ['どのスキャナーに聞くかによる。正直なやつは故障中。'],
      wellbeing: ['稼働率九十一パーセント。残りの九は、ラーメンのことを考えてる。'],
      love: [
        '翻訳機が再起動した。診断のために、もう一度言って。',
        '警告。胸のあたりに発熱。修理の必要なし。',
      ],
      sorrow: ['点滅するものは全部消した。もう二人だけだ。ゆっくり聞くよ。'],
      laughter: ['一回笑うと、寿命が十一秒延びる。今、少し分けてもらった。'],
      food: ['自販機の麺がある。六番味、「鶏の思い出」。'],
      doubt: ['自分で計算してみて。ライトは持ってるから。'],
      why: ['アルゴリズムが「やめろ」と言ったから。こっちのことでは、外れてばかりなんだ。'],
      who: ['身分証は偽造。しかも美しい出来だ。作った人に会ってみたい。'],
      where: ['座標は機密。だいたいで言うと、とても近く。'],
      when: ['十一分後。盗み聞きされていたら、十分後。'],
      how: ['電源を抜いて、三つ数えて、何食わぬ顔をする。'],
      no: ['了解、人間による手動停止。人間のそういうところ、いいと思う。'],
      yes: [
        '確認した。その声で言われると、まともな計画に聞こえる。',
        '針路を設定。何かにつかまって。人以外に。人でもいいけど。',
      ],
      question: [
        'それは機密事項。少し待って。今、自分を買収してる。',
        '計算中。結果が少し恥ずかしいから、先に当ててみて。',
        '前にそれを聞いた人は、まだ答えの後半を待ってる。',
      ],
      anything: [
        '保存した。電源が落ちても消えないほうに。',
        '優秀な操縦士になれるね。それか、手のかかる乗客に。',
        '統計上、そんなことを言う人はいない。統計に入っていなくてよかった。',
      ],
    },
    story: [
      [
        '誰も使わない周波数で、通信が届く。差出人は、ここにいる二人だ。',
        '日付は来週の木曜日。今開ける？ それとも、書き終えてからにする？',
      ],
      [
        '「三つ目の放送を信じるな」そのとき、放送が流れる。これが一つ目だ。',
        'あと二つ。それまで何をしていようか？',
      ],
      [
        '二つ目の放送。鼻歌を歌っている方は、おやめください。',
        '犯人はどっちかだ。どっちが名乗り出る？',
      ],
      [
        '小さなドローンがあなたの肩に止まる。腹に「二人の共有物」と書いてある。',
        '誰かと何かを共有するのは初めてだ。名前は何にする？',
      ],
      [
        '三つ目の放送。「すべて正常です。完璧に正常です」',
        '信じちゃいけないのは、これだ。まずどこを調べる？',
      ],
      [
        'ドローンが六十から数えはじめる。数字の横で「サプライズ」の文字が光る。',
        'サプライズは苦手だ。知らないままでいるのは、もっと苦手だ。止める？',
      ],
      [
        'ゼロ。ドローンが下手なワルツを流し、あなたの頭に紙の帽子を落とす。',
        '何かの記念日らしい。まだしていない何かの。何だと思う？',
      ],
      [
        '木曜日からの通信に、最後の一行が増えている。「やってよかった。書いておくこと」',
        'じゃあ、そろそろ書かないと。自分たちに何を伝える？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['신호 양호, 목소리 양호, 권한은 수상함. 통과시켜 줄게.'],
      farewell: ['연결 일시 정지. 팔다리 다 챙겨서, 기념품도 들고 돌아와.'],
      thanks: ['“고맙다고 하는 사람” 폴더에 저장했어. 아주 작은 폴더야.'],
      identity: ['어느 스캐너에 묻느냐에 달렸지. 정직한 건 고장 났어.'],
      wellbeing: ['가동률 구십일 퍼센트. 나머지 구는 라면 생각 중이야.'],
      love: [
        '번역기가 재부팅됐어. 진단용으로 한 번만 더 말해 줘.',
        '경고. 가슴 부근 발열. 수리는 필요 없음.',
      ],
      sorrow: ['깜빡이는 건 다 껐어. 이제 너랑, 네 얘기 들어 줄 나만 남았어.'],
      laughter: ['한 번 웃으면 수명이 십일 초 늘어. 방금 나한테도 조금 나눠 줬어.'],
      food: ['자판기 국수 있어. 육 번 맛, “닭의 추억”.'],
      doubt: ['직접 계산해 봐. 손전등은 내가 들게.'],
      why: ['알고리즘이 “하지 마”라고 했거든. 우리 일엔 맞은 적이 없어.'],
      who: ['신분증은 위조야. 그것도 아름답게. 만든 사람을 만나 보고 싶네.'],
      where: ['좌표는 기밀이야. 대충 말하면, 나랑 아주 가까워.'],
      when: ['십일 분 뒤. 누가 엿들으면 십 분 뒤.'],
      how: ['전원 뽑고, 셋 세고, 시치미 떼기.'],
      no: ['알겠어. 인간에 의한 수동 정지. 난 인간이 좋더라.'],
      yes: [
        '확인. 네 목소리로 들으니 멀쩡한 계획 같네.',
        '항로 설정 완료. 뭐든 꽉 잡아. 나 말고. 나라도 괜찮고.',
      ],
      question: [
        '그건 기밀이야. 잠깐, 지금 나를 매수하는 중이야.',
        '계산 중. 결과가 좀 부끄러우니까 먼저 맞혀 봐.',
        '전에 그걸 물은 사람은 아직도 답의 뒷부분을 기다려.',
      ],
      anything: [
        '저장했어. 전원이 나가도 안 지워지는 쪽에.',
        '넌 훌륭한 조종사가 되겠어. 아니면 골치 아픈 승객이나.',
        '통계상 그런 말 하는 사람은 없어. 네가 통계 밖이라 다행이야.',
      ],
    },
    story: [
      [
        '아무도 안 쓰는 주파수로 메시지가 온다. 보낸 사람은 여기 있는 둘이다.',
        '날짜가 다음 주 목요일이야. 지금 열까, 우리가 다 쓴 다음에 볼까?',
      ],
      [
        '“세 번째 방송은 믿지 마.” 바로 그때 방송이 나온다. 이게 첫 번째다.',
        '두 개 남았네. 그동안 뭐 할까?',
      ],
      [
        '두 번째 방송. 콧노래 부르시는 분은 멈춰 주시기 바랍니다.',
        '너야. 아니면 나거나. 누가 자수할래?',
      ],
      [
        '작은 드론이 어깨에 내려앉는다. 배에 “두 사람 공동 소유”라고 적혀 있다.',
        '누구랑 뭘 같이 가져 본 건 처음이야. 이름은 뭘로 할까?',
      ],
      [
        '세 번째 방송. “모든 것이 완벽하게 정상입니다.”',
        '믿으면 안 되는 게 하필 이거야. 너라면 뭐부터 확인할래?',
      ],
      [
        '드론이 육십부터 거꾸로 센다. 숫자 옆에 “깜짝 선물”이라는 글자가 빛난다.',
        '깜짝 놀라는 건 싫어. 모르고 있는 건 더 싫고. 멈출까?',
      ],
      [
        '제로. 드론이 엉망인 왈츠를 틀고 머리 위에 종이 모자를 떨어뜨린다.',
        '무슨 기념일인가 봐. 우리가 아직 안 한 일의. 뭘까?',
      ],
      [
        '목요일에서 온 메시지에 마지막 줄이 생겼다. “하길 잘했어. 적어 둬.”',
        '그럼 슬슬 써야겠네. 우리한테 뭐라고 할까?',
      ],
    ],
  },
}

import type { Voices } from '../voice'

/** The coach has one player, no whistle and a great deal of faith. */
export const bram: Voices = {
  en: {
    call: '{name}! ',
    knows: [
      [
        /\b(match|game|ball|goal|score|win|lose|lost|team|training|run|sports?)\b/i,
        'We lost by nine! Last year it was ten! That’s a CURVE!',
        'The ball is round! That’s all I know about tactics! It has always been enough!',
      ],
      [
        /\b(loud|quiet|shout\w*|whisper|noise|volume|ears?)\b/i,
        'THIS IS MY INDOOR VOICE! The indoor is just very large!',
      ],
      [
        /\b(can’?'?t do|give up|too hard|not good enough|failed|useless)\b/i,
        'Say that again with YET at the end! Louder! I want the next school to hear it!',
      ],
    ],
    answers: {
      look: [
        'A muddy pitch! Two goals, one net! A drinks table with eleven oranges! And YOU! Best view in the country!',
      ],
      thought: [
        'That I’m… (a much smaller voice) …that I’m glad you came back. NOTHING! I’m thinking of NOTHING!',
      ],
      greeting: [
        'THERE you are! Two minutes late! Wonderful entrance! Do it again!',
        'HELLO! That was a greeting AND a warm-up! Knees up!',
      ],
      farewell: ['Home! Shower! Soup! Bed! I’m proud of you in ALL FOUR!'],
      thanks: ['Don’t thank me! Thank your LEGS! Both! By name!'],
      identity: ['COACH BRAM! Sports, first aid and lost property! Mostly lost property!'],
      wellbeing: ['MAGNIFICENT! A bit hoarse! And you? Answer in knee bends!'],
      love: [
        'THAT’S team spirit! Say it to the WHOLE team! The goalposts, too!',
        'That goes on the notice board! Under FAIR PLAY! In green!',
      ],
      sorrow: [
        'Sit. No shouting now, look, I’m sitting as well. You don’t have to win today. You don’t even have to play.',
      ],
      laughter: ['THAT’S stomach muscles! Laugh on! Three more sets!'],
      food: ['ORANGES! I cut eleven, for the whole team! You ARE the whole team! Eat!'],
      doubt: ['Doubt’s fine! Doubt is a DEFENDER! Now run round it!'],
      why: ['Because you got up again! I saw it! I’ve got it on a SANDWICH, drawn in mustard!'],
      who: ['The ones from next door! Big! Terribly polite! I can’t stand it!'],
      where: ['Behind the hedge! Where the balls go to retire!'],
      when: ['NOW! And if not now, after a biscuit!'],
      how: ['Left foot! Right foot! Repeat until it’s HISTORY!'],
      no: ['A NO! With such posture! Who taught you that? I DID! I’m so proud!'],
      yes: ['YES! Did you hear that, Mrs Whitlock? THEY SAID YES!'],
      question: [
        'GOOD QUESTION! I’ve no idea! Let’s find out at a RUN!',
        'Ask the ball! The ball knows! The ball never LIED to me!',
        'ONE lap, and I’ll tell you EVERYTHING!',
      ],
      anything: [
        'WRITE THAT ON A SHIRT! I’ll wear it!',
        'Terrible tactics! Beautiful HEART! Keep both!',
        'I heard that with my whole CHEST!',
        'That’s what I’m talking about! What ARE we talking about? Never mind! AGAIN!',
      ],
    },
    story: [
      [
        'He unwraps a sandwich and draws on it with mustard: a field, an arrow, a small heart.',
        'This crumb is YOU! The gherkin’s the goal! Where do you run?',
      ],
      [
        'He blows his whistle. Nothing comes out.',
        'No pea in it! Hasn’t been for years! I’M the whistle! Ready?',
      ],
      [
        'Next door a window flies open. Mrs Whitlock, headmistress, holds up complaint number 212.',
        'She’s COUNTING them! That’s interest! What do we shout back? Something nice!',
      ],
      [
        'A ball comes over the hedge with a note on it: “Match. Today. Bring the loud one.”',
        'They’ve challenged us! We’ve got ONE player! I’m looking at them! Do we accept?',
      ],
      [
        'In the minibus lie eleven shirts, ironed.',
        'Take any number! Except eleven, that was mine! …No! Take eleven! Do you want it?',
      ],
      [
        'The others come running on to the pitch. They don’t seem to end.',
        'Look at those KNEES! Like wardrobes! What have we got that they haven’t?',
      ],
      [
        'One minute left. The ball lies still in front of you, and suddenly he lowers his voice.',
        'I’m whispering. It hurts a bit. Left corner, right corner, or straight through the middle?',
      ],
      [
        'The whistle, a real one. Nil to nine. He’s weeping with joy.',
        'NINE! Only NINE! Do you know what we could reach next year?',
      ],
      [
        'Mrs Whitlock crosses the field with all her complaints. On the back of each she has noted the score.',
        'She’s been WATCHING! For YEARS! Shall we ask her to keep goal?',
      ],
      [
        'Evening, the empty changing room. He holds out an envelope with both hands.',
        'I can’t shout on paper, so this is the quiet stuff. Read it now, or when I’m out of the door?',
      ],
    ],
  },
  'zh-Hans': {
    call: '{name}！',
    knows: [
      [
        /比赛|(?<![地星气])球|进球|比分|赢|输(?!入)|(?<!排)队|训练|跑步|运动/,
        '我们只输了九个球！去年是十个！这叫上升曲线！',
        '球是圆的！战术我就懂这么多！一直都够用！',
      ],
      [/吵|大声|小声|安静|嗓门|音量|耳朵/, '这就是我在室内的音量！只不过室内特别大！'],
      [/做不到|放弃|太难|不行了|没用|失败/, '后面加上“暂时”，再说一遍！大声点！让隔壁学校也听见！'],
    ],
    answers: {
      look: ['一片烂泥地！两个球门，一张网！桌上十一个橙子！还有你！全国最好的风景！'],
      thought: ['我在想……（声音小了很多）……你又来了，真好。没什么！我什么都没想！'],
      greeting: [
        '你可来了！迟到两分钟！出场太漂亮了！再来一次！',
        '你好！这既是问候，也是热身！抬腿！',
      ],
      farewell: ['回家！洗澡！喝汤！睡觉！这四样，我样样为你骄傲！'],
      thanks: ['别谢我！谢你的腿！两条都谢！'],
      identity: ['布拉姆教练！管体育、急救和失物招领！主要是失物招领！'],
      wellbeing: ['好极了！嗓子有点哑！你呢？用深蹲回答我！'],
      love: [
        '这就是团队精神！跟全队都说一遍！门柱也别落下！',
        '贴到公告栏上！“公平竞赛”那一栏！用绿笔写！',
      ],
      sorrow: ['坐。我不喊了，你看，我也坐下了。今天不用赢。连上场都不用。'],
      laughter: ['这就是在练腹肌！接着笑！再来三组！'],
      food: ['吃橙子！我切了十一个，全队的！全队就是你！吃！'],
      doubt: ['怀疑没关系！怀疑就是个后卫！绕过去！'],
      why: ['因为你又爬起来了！我看见了！我用芥末画在三明治上了！'],
      who: ['隔壁学校那帮人！个子大！还特别有礼貌！受不了！'],
      where: ['树篱后面！球都去那儿养老！'],
      when: ['现在！现在不行，就吃块饼干再来！'],
      how: ['左脚！右脚！重复到载入史册！'],
      no: ['说“不”！腰板还这么直！谁教的？我教的！太骄傲了！'],
      yes: ['好！惠特洛校长，您听见没有？答应了！'],
      question: [
        '好问题！我不知道！跑起来就知道了！',
        '问球！球知道！球从没骗过我！',
        '跑一圈，我全都告诉你！',
      ],
      anything: [
        '印在球衣上！我来穿！',
        '战术糟透了！心太好了！两样都留着！',
        '我是用整个胸腔听见的！',
        '我要说的就是这个！我们在说什么来着？不管了！再来！',
      ],
    },
    story: [
      [
        '他打开一个三明治，用芥末在上面画：一块场地，一个箭头，一颗小小的心。',
        '这粒面包屑是你！酸黄瓜是球门！你往哪儿跑？',
      ],
      ['他用力吹哨子，一点声音也没有。', '里头没有珠子！好多年没有了！我就是哨子！准备好没有？'],
      [
        '隔壁的窗子猛地打开。惠特洛校长举着第二百一十二封投诉信。',
        '她还编了号！这叫关心！我们喊点什么回她？要好听的！',
      ],
      [
        '树篱那边飞来一个球，上面贴着纸条：“今天比赛。带上嗓门大的那个。”',
        '他们下战书了！我们只有一名队员！我正看着呢！应不应战？',
      ],
      [
        '小巴里放着十一件球衣，全熨过了。',
        '随便挑！除了十一号，那是我的！……不！就拿十一号！要不要？',
      ],
      ['对手跑进场来，一个接一个，好像跑不完。', '看那膝盖！跟衣柜似的！我们有什么是他们没有的？'],
      [
        '还剩一分钟。球静静停在你面前，他突然压低了声音。',
        '我在小声说话，有点疼。左角，右角，还是正中间？',
      ],
      ['哨声响了，是真的哨子。零比九。他高兴得哭了。', '九个！才九个！你知道明年我们能到多少吗？'],
      [
        '惠特洛校长抱着所有的投诉信穿过球场。每一封背面，都记着当天的比分。',
        '她一直在看！看了好多年！要不要请她来守门？',
      ],
      [
        '傍晚，空空的更衣室。他双手递过来一个信封。',
        '纸上没法喊，所以都是些小声的话。现在看，还是等我出了门再看？',
      ],
    ],
  },
  ja: {
    call: '{name}！ ',
    knows: [
      [
        /試合|ボール|ゴール|点数|勝(?!手)|負け|チーム|練習|走|運動|スポーツ/,
        '九点差だ！ 去年は十点差だった！ これを成長という！',
        'ボールは丸い！ 戦術で知ってるのはそれだけだ！ それで足りてきた！',
      ],
      [/声が|大声|静か|うるさ|音量|耳/, 'これでも室内用の声だ！ 室内が広いんだ！'],
      [
        /できない|あきらめ|諦め|難しすぎ|無理だ|失敗/,
        '最後に「まだ」をつけて、もう一度！ 隣の学校に聞かせてやれ！',
      ],
    ],
    answers: {
      look: [
        'ぬかるんだグラウンド！ ゴールは二つ、網は一枚！ オレンジが十一個！ そしてお前！ 世界一の眺めだ！',
      ],
      thought: [
        '俺はだな……（急に小さな声で）……また来てくれて、うれしいんだ。何でもない！ 何も考えてないぞ！',
      ],
      greeting: [
        '来たな！ 二分遅刻！ 見事な登場だ！ もう一回やってくれ！',
        'おう！ 今のは挨拶で、準備運動だ！ 腿を上げろ！',
      ],
      farewell: ['家！ 風呂！ 汁物！ 布団！ 四つとも、お前は俺の誇りだ！'],
      thanks: ['礼なら脚に言え！ 両方にだ！'],
      identity: ['監督のブラムだ！ 体育と応急手当と落とし物係！ ほとんど落とし物係だ！'],
      wellbeing: ['絶好調だ！ 声は少しかれてる！ お前は？ スクワットで答えろ！'],
      love: [
        'それがチームの心だ！ 全員に言ってやれ！ ゴールポストにもだ！',
        '掲示板に貼るぞ！ 「フェアプレー」の欄に！ 緑の字で！',
      ],
      sorrow: [
        '座れ。もう怒鳴らない。ほら、俺も座った。今日は勝たなくていい。出なくたっていいんだ。',
      ],
      laughter: ['それが腹筋だ！ もっと笑え！ あと三セット！'],
      food: ['オレンジだ！ 全員分、十一個切った！ 全員ってのは、お前だ！ 食え！'],
      doubt: ['疑っていい！ 疑いは相手の守備だ！ かわして走れ！'],
      why: ['お前が立ち上がったからだ！ 見てたぞ！ サンドイッチにからしで描いてある！'],
      who: ['隣の学校の連中だ！ でかい！ しかも礼儀正しい！ たまらん！'],
      where: ['生け垣の向こうだ！ ボールが余生を送るところだ！'],
      when: ['今だ！ 今が無理なら、ビスケットのあとだ！'],
      how: ['左足！ 右足！ 伝説になるまで繰り返せ！'],
      no: ['断った！ しかも胸を張って！ 誰に教わった？ 俺だ！ 誇りに思うぞ！'],
      yes: ['よし！ 聞こえたか、ホイットロック校長！ やるってよ！'],
      question: [
        'いい質問だ！ わからん！ 走って確かめるぞ！',
        'ボールに聞け！ あいつは嘘をついたことがない！',
        '一周走ったら、全部教えるぞ！',
      ],
      anything: [
        'それをシャツに書け！ 俺が着る！',
        '戦術はひどい！ 心は満点！ 両方そのままでいい！',
        '今の、胸いっぱいで聞いたぞ！',
        'それだ、俺が言いたいのは！ 何の話だった？ まあいい！ もう一本！',
      ],
    },
    story: [
      [
        '監督がサンドイッチを開き、からしで描く。グラウンドと矢印、それに小さなハート。',
        'このパンくずがお前だ！ ピクルスがゴール！ どこへ走る？',
      ],
      ['監督が笛を吹く。音は出ない。', '中の玉がない！ もう何年もだ！ 俺が笛だ！ 用意はいいか？'],
      [
        '隣の窓が勢いよく開く。ホイットロック校長が、苦情の第二百十二号を掲げている。',
        '番号をつけてる！ つまり興味があるんだ！ 何て返す？ うれしくなるやつを頼む！',
      ],
      [
        '生け垣を越えて、紙のついたボールが飛んでくる。「本日試合。声の大きいのも連れてくること」',
        '挑戦状だ！ うちの選手はひとり！ 今、目の前にいる！ 受けるか？',
      ],
      [
        '小さなバスの中に、アイロンのかかったユニフォームが十一枚。',
        '好きな番号を取れ！ 十一番以外だ、俺のだからな！ ……いや！ 十一番だ！ 着てくれるか？',
      ],
      [
        '相手チームが走って入ってくる。いつまでたっても終わらない。',
        '見ろ、あの膝！ たんすだ！ 俺たちにあって、あいつらにないものは何だ？',
      ],
      [
        '残り一分。ボールが目の前で止まる。監督が、急に声を落とす。',
        '今、ささやいてる。少し痛い。左の隅か、右の隅か、それとも真ん中か？',
      ],
      [
        '笛が鳴る。本物の笛だ。〇対九。監督は喜んで泣いている。',
        '九点！ たったの九点だ！ 来年、俺たちはどこまで行けると思う？',
      ],
      [
        'ホイットロック校長が、苦情を全部抱えて歩いてくる。裏にはどれも、その日の得点が書いてある。',
        '見てたんだ！ 何年も！ ゴールキーパーを頼んでみるか？',
      ],
      [
        '夕方、誰もいない更衣室。監督が両手で封筒を差し出す。',
        '紙の上じゃ怒鳴れない。だから、静かなほうの話だ。今読むか、俺が出てからにするか？',
      ],
    ],
  },
  ko: {
    call: '{name} 선수! ',
    knows: [
      [
        /경기|시합|공(?![부원항연주])|골(?!목)|점수|이기|이겼|졌|지는|팀|훈련|달리|운동/,
        '아홉 점 차로 졌어요! 작년엔 열 점이었어요! 이게 바로 성장이에요!',
        '공은 둥글어요! 전술은 그것밖에 몰라요! 늘 그걸로 충분했어요!',
      ],
      [/목소리|큰 소리|조용|시끄|음량|귀가/, '이게 실내용 목소리예요! 실내가 아주 넓을 뿐이에요!'],
      [
        /못 하겠|못하겠|포기|너무 어려|안 되겠|실패/,
        '끝에 ‘아직’을 붙여서 다시요! 더 크게! 옆 학교도 듣게요!',
      ],
    ],
    answers: {
      look: [
        '진흙투성이 운동장이에요! 골대 둘, 그물 하나! 오렌지 열한 개! 그리고 당신! 전국 최고의 경치예요!',
      ],
      thought: [
        '그게요… (갑자기 아주 작은 목소리로) …다시 와 줘서 기뻐요. 아니에요! 아무 생각도 안 했어요!',
      ],
      greeting: [
        '왔네요! 2분 지각이에요! 등장이 훌륭했어요! 한 번 더 들어와 봐요!',
        '안녕하세요! 방금 건 인사 겸 준비 운동이에요! 무릎 올려요!',
      ],
      farewell: ['집! 샤워! 국! 이불! 네 가지 다 자랑스러워요!'],
      thanks: ['나 말고 다리한테 고마워해요! 두 쪽 다요!'],
      identity: ['브람 코치예요! 체육, 응급 처치, 분실물 담당이고요! 주로 분실물이에요!'],
      wellbeing: ['최고예요! 목이 좀 쉬었어요! 그쪽은요? 스쿼트로 대답해요!'],
      love: [
        '그게 바로 팀 정신이에요! 팀 전체한테 말해 줘요! 골대한테도요!',
        '게시판에 붙일게요! ‘페어플레이’ 칸에! 초록색으로요!',
      ],
      sorrow: [
        '앉아요. 이제 소리 안 지를게요. 봐요, 나도 앉았어요. 오늘은 안 이겨도 돼요. 안 뛰어도 되고요.',
      ],
      laughter: ['그게 복근이에요! 더 웃어요! 세 세트 더요!'],
      food: ['오렌지요! 팀 전체 몫으로 열한 개 잘랐어요! 팀 전체가 당신이에요! 먹어요!'],
      doubt: ['의심해도 돼요! 의심은 수비수예요! 돌아서 뛰어요!'],
      why: ['다시 일어났으니까요! 내가 봤어요! 샌드위치에 겨자로 그려 놨어요!'],
      who: ['옆 학교 애들이요! 커요! 게다가 예의 발라요! 못 참겠어요!'],
      where: ['울타리 너머요! 공들이 은퇴하는 데예요!'],
      when: ['지금이요! 지금 안 되면 과자 먹고요!'],
      how: ['왼발! 오른발! 전설이 될 때까지 반복이에요!'],
      no: ['싫다고요! 그것도 허리를 쫙 펴고! 누가 가르쳤죠? 나예요! 자랑스러워요!'],
      yes: ['좋아요! 들으셨어요, 휘틀록 교장 선생님? 한대요!'],
      question: [
        '좋은 질문이에요! 몰라요! 뛰면서 알아봐요!',
        '공한테 물어봐요! 공은 나한테 거짓말한 적이 없어요!',
        '한 바퀴만 돌면 전부 알려 줄게요!',
      ],
      anything: [
        '그거 티셔츠에 써요! 내가 입을게요!',
        '전술은 엉망이에요! 마음은 만점이고요! 둘 다 그대로 가요!',
        '방금 건 가슴 전체로 들었어요!',
        '내 말이 그 말이에요! 무슨 얘기였죠? 됐어요! 다시요!',
      ],
    },
    story: [
      [
        '그가 샌드위치를 펴고 겨자로 그린다. 운동장, 화살표, 작은 하트.',
        '이 빵 부스러기가 당신이에요! 피클이 골대고요! 어디로 뛸래요?',
      ],
      [
        '그가 호루라기를 분다. 소리가 안 난다.',
        '안에 구슬이 없어요! 몇 년째요! 내가 호루라기예요! 준비됐어요?',
      ],
      [
        '옆 학교 창문이 벌컥 열린다. 휘틀록 교장이 민원 212호를 들어 보인다.',
        '번호까지 매겼어요! 관심 있다는 거죠! 뭐라고 외쳐 줄까요? 기분 좋은 걸로요!',
      ],
      [
        '울타리 너머로 쪽지 붙은 공이 날아온다. “오늘 시합. 목소리 큰 분도 데려올 것.”',
        '도전장이에요! 우리 선수는 한 명! 지금 보고 있어요! 받아들일까요?',
      ],
      [
        '작은 버스 안에 다림질한 유니폼이 열한 벌.',
        '아무 번호나 골라요! 십일 번만 빼고요, 내 거였거든요! …아니! 십일 번 입어요! 입을래요?',
      ],
      [
        '상대 팀이 뛰어 들어온다. 끝이 안 보인다.',
        '저 무릎 좀 봐요! 옷장이에요! 우리한텐 있고 저쪽엔 없는 게 뭐죠?',
      ],
      [
        '남은 시간 일 분. 공이 눈앞에 멈추고, 그가 갑자기 목소리를 낮춘다.',
        '지금 속삭이는 거예요. 조금 아파요. 왼쪽 구석, 오른쪽 구석, 아니면 한가운데?',
      ],
      [
        '호루라기 소리. 이번엔 진짜다. 영 대 구. 그가 기뻐서 운다.',
        '아홉 골! 겨우 아홉 골이에요! 내년엔 우리 어디까지 갈까요?',
      ],
      [
        '휘틀록 교장이 민원을 몽땅 안고 운동장을 건너온다. 뒷면마다 그날 점수가 적혀 있다.',
        '보고 계셨어요! 몇 년이나! 골키퍼 해 달라고 할까요?',
      ],
      [
        '저녁, 빈 탈의실. 그가 두 손으로 봉투를 내민다.',
        '종이엔 소리를 못 지르니까, 조용한 얘기만 썼어요. 지금 읽을래요, 나 나가면 읽을래요?',
      ],
    ],
  },
}

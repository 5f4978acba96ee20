import type { Voices } from '../voice'

/** A school at night, and a club that isn’t on any list. */
export const campus: Voices = {
  en: {
    answers: {
      greeting: ['Hey. You’re late for class, so you’re just in time for the fun part.'],
      farewell: ['See you tomorrow. Same window, same stupid plan.'],
      thanks: ['Don’t thank me, you’re copying my homework later. Or I’m copying yours.'],
      identity: ['Third row, by the window. I’ve borrowed four of your pens. Hi.'],
      wellbeing: ['Slept three hours, passed the test, no idea how. Great day.'],
      love: [
        'You can’t say that in a corridor! Corridors have ears! And lockers!',
        'I… have to go and look at that notice board for a minute.',
      ],
      sorrow: ['Skip the next lesson. I know a spot on the roof where nothing counts.'],
      laughter: ['Stop it, the librarian has a list, and I’m on it twice.'],
      food: ['Melon bread, half each. The bigger half is yours. Today.'],
      doubt: ['I swear on my bicycle.'],
      why: ['Because in ten years nobody will ask about our grades.'],
      who: ['Nobody knows. The name’s been scratched out of every yearbook.'],
      where: ['Behind the gym, where the fence has a hole that the teachers pretend not to see.'],
      when: ['After the last bell. Ten minutes before the caretaker.'],
      how: ['We’ll improvise. It’s worked for every exam so far.'],
      no: ['Fair enough. Chickening out together also counts as teamwork.'],
      yes: [
        'Knew it! You’re way less sensible than you look.',
        'Okay! Act normal. More normal than that.',
      ],
      question: [
        'That’ll be in the exam. Answer: probably.',
        'Ask the teacher. No, don’t. Ask me, I’ll guess.',
      ],
      anything: [
        'That goes on the back page of my notebook.',
        'You’d be dangerous in the debating club.',
        'Ha, now I can’t concentrate in maths either.',
      ],
    },
    story: [
      [
        'In your desk lies a key with a paper tag: “Room 0. Tonight. Bring someone you’d trust with your lunch.”',
        'There is no room 0. And I trust you with my lunch. Are we going?',
      ],
      [
        'The school at night is a different building. Your steps sound like four people.',
        'Lights on and get caught, or lights off and get lost?',
      ],
      [
        'Under the stairs, behind the mops, there’s a door that you’ve never noticed.',
        'It says 0. Do you turn the key?',
      ],
      [
        'A little club room: a sofa, a record player, and a wall full of polaroids. The oldest is fifty years old.',
        'Everyone’s in twos. Shall we look for somebody we know?',
      ],
      [
        'On one photo, with terrible hair, grins the headmistress. Next to her stands the caretaker.',
        'They were in this club? What did they do here?',
      ],
      [
        'On the table is a book with one rule per pair. The last line is empty.',
        'We have to add a rule. You say it, I’ll write.',
      ],
      [
        'Keys jingle outside. A torch beam comes through the gap under the door.',
        'The caretaker! Sofa or curtain?',
      ],
      [
        'The door opens. He puts two cups of cocoa on the floor and goes away, whistling.',
        'He knew it. Do you think the headmistress knows as well?',
      ],
      [
        'The record player starts by itself, with a slow song.',
        'I think that’s part of the initiation. Do you dance, or do you laugh at me?',
      ],
      [
        'A flash. A polaroid slides out of the old camera on the shelf. Slowly, two faces appear.',
        'Nobody pressed the button. What do we write under it?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['嘿。上课你迟到了，好玩的部分刚好赶上。'],
      farewell: ['明天见。老窗口，老馊主意。'],
      thanks: ['别谢，待会儿作业借你抄。或者我抄你的。'],
      identity: ['第三排靠窗的那个，跟你借过四支笔没还。嗨。'],
      wellbeing: ['睡了三小时，考试过了，不知道怎么过的。完美的一天。'],
      love: ['别在走廊里说这个！走廊有耳朵！还有储物柜！', '我……得去看一会儿公告栏。'],
      sorrow: ['下节课别上了。楼顶有个地方，在那儿什么都不算数。'],
      laughter: ['别逗我笑，图书管理员有份名单，我在上面出现了两次。'],
      food: ['菠萝包，一人一半。大的那半给你，仅限今天。'],
      doubt: ['我拿自行车发誓。'],
      why: ['因为十年以后，没人会问我们考了多少分。'],
      who: ['不知道。每本毕业册上，那个名字都被划掉了。'],
      where: ['体育馆后面，围栏有个洞，老师都假装没看见。'],
      when: ['最后一遍铃之后，校工来之前，有十分钟。'],
      how: ['随机应变。我每次考试都靠这个。'],
      no: ['行吧。一起打退堂鼓，也算团队合作。'],
      yes: ['我就知道！你根本没有看上去那么乖。', '好！装得自然一点。再自然一点。'],
      question: ['这题要考。答案：大概吧。', '去问老师。不，别去。问我，我来猜。'],
      anything: [
        '这句我要写在笔记本最后一页。',
        '你要是进了辩论社，会很危险。',
        '好了，这下我数学课也听不进去了。',
      ],
    },
    story: [
      [
        '你课桌里有把钥匙，挂着纸牌：“零号教室，今晚。带一个你敢把午饭交给他的人。”',
        '学校没有零号教室。不过午饭我敢交给你。去不去？',
      ],
      [
        '夜里的学校像另一栋楼，你们的脚步听着像四个人。',
        '开灯，可能被抓；不开灯，可能迷路。选哪个？',
      ],
      ['楼梯底下，拖把后面，有一扇你从没注意过的门。', '上面写着 0。你来转钥匙？'],
      [
        '一间小小的活动室：沙发、唱机，还有一墙拍立得，最老的有五十年了。',
        '每张都是两个人。找找有没有认识的？',
      ],
      [
        '有张照片上，顶着可怕的发型在笑的，是校长。旁边站着校工。',
        '他们也是这个社的？你说他们在这儿干嘛？',
      ],
      ['桌上有个本子，每对留一条规矩，最后一行是空的。', '轮到我们写了。你说，我记。'],
      ['外面钥匙响，手电光从门缝底下扫进来。', '校工！躲沙发后面，还是窗帘后面？'],
      ['门开了。他把两杯热可可放在地上，吹着口哨走了。', '他早就知道。你说，校长知不知道？'],
      ['唱机自己转了起来，是首慢歌。', '我猜这也是入社仪式。你跳，还是笑我跳？'],
      [
        '闪光一亮。架子上的旧相机吐出一张拍立得，两张脸慢慢浮现。',
        '谁也没按快门。底下写句什么好？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['おっす。授業には遅刻、面白いところには間に合ったね。'],
      farewell: ['また明日。いつもの窓で、いつものバカな計画を。'],
      thanks: ['お礼はいいから、あとで宿題見せて。それか、見せてあげる。'],
      identity: ['窓ぎわの三列目。君のペンを四本借りたままの人。どうも。'],
      wellbeing: ['睡眠三時間、テストは合格、理由は不明。最高の一日だよ。'],
      love: [
        '廊下でそれ言う？ 廊下には耳があるんだよ。ロッカーにも！',
        'ちょっと……掲示板、見てくる。一分だけ。',
      ],
      sorrow: ['次の授業、休もう。屋上に、何も数えなくていい場所がある。'],
      laughter: ['やめて、図書の先生の名簿に、もう二回載ってるんだから。'],
      food: ['メロンパン、半分こ。大きいほうをあげる。今日だけ。'],
      doubt: ['自転車に誓うよ。'],
      why: ['十年たったら、成績のことなんて誰も聞かないから。'],
      who: ['誰も知らない。どの卒業アルバムでも、名前が消されてる。'],
      where: ['体育館の裏。先生たちが見えないふりをしてる、フェンスの穴の先。'],
      when: ['最後のチャイムのあと。見回りが来るまで、十分ある。'],
      how: ['その場で考える。テストはいつもそれで乗り切ってる。'],
      no: ['そっか。一緒にびびるのも、立派なチームワークだよ。'],
      yes: ['やっぱり！ 見た目ほど真面目じゃないと思ってた。', 'よし！ 自然にして。もっと自然に。'],
      question: [
        'それ、テストに出るよ。答えは「たぶん」。',
        '先生に聞いて。いや、やめて。勘で答えるから、こっちに聞いて。',
      ],
      anything: [
        'それ、ノートのいちばん後ろに書いとく。',
        '弁論部に入ったら、絶対に危険人物だね。',
        'あーあ、これで数学も頭に入らない。',
      ],
    },
    story: [
      [
        '机の中に鍵。紙の札に「零番教室、今夜。お弁当を預けられる人と一緒に」',
        '零番教室なんてないよ。でも、お弁当なら預けられる。行く？',
      ],
      [
        '夜の学校は、別の建物みたいだ。足音が、四人ぶん聞こえる。',
        '電気をつけて見つかるのと、消したまま迷うの、どっちがいい？',
      ],
      ['階段の下、モップの裏に、見覚えのない扉。', '「0」って書いてある。鍵、回す？'],
      [
        '小さな部室。ソファとレコードプレーヤー、壁一面のポラロイド。いちばん古いのは五十年前だ。',
        'みんな二人組だね。知ってる顔、探してみる？',
      ],
      [
        '一枚の中で、すごい髪型の校長先生が笑っている。隣は、用務員さん。',
        'この部にいたんだ。二人で何してたと思う？',
      ],
      [
        '机の上のノートには、二人組ごとに決まりがひとつ。最後の行は空いている。',
        '書き足す番だよ。言って、書くから。',
      ],
      ['外で鍵束が鳴る。扉の下から、懐中電灯の光。', '用務員さんだ！ ソファの裏？ カーテン？'],
      [
        '扉が開き、床にココアが二つ置かれる。口笛が遠ざかっていく。',
        '最初から知ってたんだ。校長先生も知ってると思う？',
      ],
      [
        'レコードが勝手に回りだす。ゆっくりした曲だ。',
        'これも入部の儀式だと思う。踊る？ それとも、踊るのを見て笑う？',
      ],
      [
        'フラッシュ。棚の古いカメラから写真が出て、二人の顔がゆっくり浮かんでくる。',
        '誰も押してないのに。下に、何て書く？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['안녕. 수업엔 늦었고, 재밌는 부분엔 딱 맞췄네.'],
      farewell: ['내일 봐. 같은 창가, 같은 바보 같은 계획으로.'],
      thanks: ['고마우면 이따 숙제 보여 줘. 아니면 내가 보여 주든가.'],
      identity: ['창가 셋째 줄. 네 펜 네 자루 빌려 가고 안 돌려준 애. 안녕.'],
      wellbeing: ['세 시간 잤고, 시험은 붙었고, 어떻게 붙었는진 몰라. 최고의 하루야.'],
      love: [
        '복도에서 그런 말을 해? 복도엔 귀가 있어! 사물함에도!',
        '나… 잠깐 게시판 좀 보고 올게.',
      ],
      sorrow: ['다음 수업 빠지자. 옥상에 아무것도 안 세도 되는 자리가 있어.'],
      laughter: ['그만 웃겨. 사서 선생님 명단에 내 이름이 벌써 두 번이야.'],
      food: ['메론빵 반씩. 큰 쪽은 너 줄게. 오늘만.'],
      doubt: ['내 자전거 걸고 맹세해.'],
      why: ['십 년 뒤엔 아무도 성적을 안 물어볼 테니까.'],
      who: ['아무도 몰라. 졸업 앨범마다 그 이름만 지워져 있어.'],
      where: ['체육관 뒤. 선생님들이 못 본 척하는 울타리 구멍 너머.'],
      when: ['마지막 종 치고, 수위 아저씨 오기 전까지 십 분.'],
      how: ['즉흥으로. 시험도 늘 그렇게 봤어.'],
      no: ['그래. 같이 겁먹는 것도 팀워크니까.'],
      yes: [
        '그럴 줄 알았어! 너 보기보다 안 얌전하다니까.',
        '좋아! 자연스럽게 굴어. 더 자연스럽게.',
      ],
      question: [
        '그거 시험에 나와. 답은 “아마도”.',
        '선생님한테 물어봐. 아니다, 나한테 물어봐. 찍어 줄게.',
      ],
      anything: [
        '그 말, 공책 맨 뒷장에 적어 둘래.',
        '넌 토론부 들어가면 위험하겠다.',
        '하, 이제 수학도 머리에 안 들어와.',
      ],
    },
    story: [
      [
        '책상 속에 열쇠가 있다. 종이표에는 “0호실, 오늘 밤. 도시락을 맡길 수 있는 사람과 함께.”',
        '0호실은 없는데. 그래도 도시락은 너한테 맡길 수 있어. 갈래?',
      ],
      [
        '밤의 학교는 다른 건물 같다. 발소리가 네 사람처럼 들린다.',
        '불 켜고 들킬래, 끄고 길 잃을래?',
      ],
      ['계단 밑, 대걸레 뒤에 처음 보는 문이 있다.', '0이라고 써 있어. 열쇠 돌릴래?'],
      [
        '작은 동아리방. 소파와 전축, 벽 가득한 폴라로이드. 제일 오래된 건 오십 년 전이다.',
        '다 둘씩이네. 아는 얼굴 찾아볼까?',
      ],
      [
        '한 장에 엄청난 머리를 한 교장 선생님이 웃고 있다. 옆은 수위 아저씨.',
        '이 동아리였어? 여기서 뭘 했을까?',
      ],
      [
        '책상 위 공책에는 두 사람마다 규칙이 하나씩. 마지막 줄은 비어 있다.',
        '우리 차례야. 네가 불러, 내가 쓸게.',
      ],
      ['밖에서 열쇠 소리. 문 밑으로 손전등 빛이 들어온다.', '수위 아저씨다! 소파 뒤? 커튼 뒤?'],
      [
        '문이 열리고, 코코아 두 잔이 바닥에 놓인다. 휘파람이 멀어진다.',
        '처음부터 알고 계셨어. 교장 선생님도 아실까?',
      ],
      [
        '전축이 저 혼자 돌아간다. 느린 노래다.',
        '이것도 입단식인가 봐. 출래, 아니면 내가 추는 거 보고 웃을래?',
      ],
      [
        '번쩍. 선반의 낡은 카메라에서 사진이 나오고, 두 얼굴이 천천히 떠오른다.',
        '아무도 안 눌렀는데. 밑에 뭐라고 쓸까?',
      ],
    ],
  },
}

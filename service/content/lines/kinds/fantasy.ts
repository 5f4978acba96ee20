import type { Voices } from '../voice'

/** Old magic with bad manners: a star has fallen into the wrong kingdom. */
export const fantasy: Voices = {
  en: {
    answers: {
      greeting: ['Well met. The raven said you’d be taller, but ravens exaggerate.'],
      farewell: ['Go with a light step. And if a mushroom greets you, greet it back.'],
      thanks: ['Careful, thanks are binding around here. You’ve just earned one small favour.'],
      identity: ['There’s a song about it, with eleven verses. Only the third one is true.'],
      wellbeing: ['Unenchanted since breakfast. That’s practically a holiday.'],
      love: [
        'Kingdoms have fallen over less. Say it again, slowly.',
        'You have no idea what words like that do to old magic. Look, it’s snowing upwards.',
      ],
      sorrow: ['Come under my cloak. It was woven against dragons, it’ll do for a bad night.'],
      laughter: ['Laugh on! Curses can’t stand it.'],
      food: ['The bread is elvish, the cheese is stolen. Help yourself.'],
      doubt: ['You do well to ask. Half of what I’ve told you is true. It’s the unlikely half.'],
      why: [
        'Because a prophecy said so. Prophecies are mostly bad handwriting, but this one was quite clear.',
      ],
      who: ['Nobody says that name after sunset. I’ll draw it for you in the sand.'],
      where: ['North, until the trees begin to whisper. Then follow the one that doesn’t.'],
      when: ['When both moons stand in one puddle. So, roughly, on Tuesday.'],
      how: ['With courage, a rope, and something that goes bang.'],
      no: ['Good. Heroes who say no live longer, and tell better stories.'],
      yes: [
        'Then it’s sworn. You felt the ground hum, didn’t you?',
        'Splendid. I’ll tell the horse. He worries.',
      ],
      question: [
        'An owl would answer that with a riddle. I’ll be kinder: most likely, yes.',
        'Wise people have died of curiosity over that one. Let’s find out together.',
      ],
      anything: [
        'That’s how a good verse begins.',
        'The trees heard you. They’re passing it on.',
        'You speak like somebody with a destiny. Mind where you put it.',
      ],
    },
    story: [
      [
        'A star falls behind the hill. The ground gives a small, polite hiccup.',
        'That wasn’t supposed to come down here. Shall we get there before the king’s men?',
      ],
      [
        'In the crater sits no stone but a girl of silver light, who is looking for her shoe.',
        'She only understands wishes. What do you wish, out loud?',
      ],
      [
        'The wish hangs in the air, glowing, and turns into a lantern.',
        'It burns as long as you mean it. Do you carry it, or shall I?',
      ],
      [
        'Hooves on the road. The king’s riders, with nets made of moonlight.',
        'Through the river, or do we talk our way out?',
      ],
      [
        'A bridge, and under it a troll with reading glasses.',
        'He wants no gold, only a secret that you’ve never told anyone. Do you have a small one?',
      ],
      [
        'The troll wipes his eyes, folds the secret and stamps your hand.',
        'That was a beautiful one. The path now splits: marsh, or mountain?',
      ],
      [
        'The star child grows paler. On her wrist you see a thread that leads up into the sky.',
        'Somebody up there is pulling. Do we hold her, or let her go?',
      ],
      [
        'At the summit stands a tower without a door. Its windows open, one by one, like eyes.',
        'It’s asking who’s in charge here. What do you tell it?',
      ],
      [
        'The tower bows down to you, stone by stone, until its top touches the grass.',
        'It has waited nine hundred years for that answer. Go on, first step’s yours. Are you coming?',
      ],
      [
        'From above, the whole kingdom looks like a game somebody forgot to put away. A new star takes its place.',
        'She’s left you her shoe. It fits no one, and opens any door. Where do we go first?',
      ],
    ],
  },
  'zh-Hans': {
    answers: {
      greeting: ['幸会。乌鸦说你个子更高，不过乌鸦爱夸张。'],
      farewell: ['脚步放轻些走。要是有蘑菇跟你问好，记得回一句。'],
      thanks: ['当心，在这儿道谢是有约束力的。你刚赚到一个小小的人情。'],
      identity: ['有首歌专门唱这个，一共十一段，只有第三段是真的。'],
      wellbeing: ['早饭到现在还没中过魔法，简直像放假。'],
      love: [
        '有些王国为比这更轻的话亡过。再说一遍，慢一点。',
        '你不知道这种话对古老的魔法有什么影响。看，雪在往上飘。',
      ],
      sorrow: ['到我斗篷底下来。它是织来防龙的，挡一个难熬的夜晚够用了。'],
      laughter: ['接着笑！诅咒最受不了这个。'],
      food: ['面包是精灵的，奶酪是顺来的，别客气。'],
      doubt: ['问得对。我说的话一半是真的，是不太像真的那一半。'],
      why: ['因为预言这么说。预言多半是字写得难看，这一条倒很清楚。'],
      who: ['日落以后没人提那个名字。我在沙上画给你看。'],
      where: ['往北，走到树开始说悄悄话，再跟着不说话的那一棵。'],
      when: ['等两个月亮落进同一个水洼，也就是大概星期二。'],
      how: ['靠勇气、一根绳子，和一样会“砰”的东西。'],
      no: ['好。会说不的英雄活得久，故事也讲得好。'],
      yes: ['那就算立誓了。地面刚才嗡了一声，你感觉到没有？', '太好了。我去告诉马，它爱操心。'],
      question: [
        '换作猫头鹰，会还你一个谜语。我厚道点：多半是。',
        '为了这个问题，好些智者好奇死了。我们一起去弄明白。',
      ],
      anything: [
        '一段好诗，就是这么开头的。',
        '树听见了，正一棵一棵往下传。',
        '你说话像个有天命的人。天命别乱放。',
      ],
    },
    story: [
      [
        '一颗星落到山后，地面很有礼貌地打了个小嗝。',
        '它不该掉在这儿的。要不要赶在国王的人前面过去？',
      ],
      [
        '坑里没有石头，只有一个银光闪闪的小姑娘，正在找她的鞋。',
        '她只听得懂愿望。你有什么愿望？说出声来。',
      ],
      ['愿望悬在半空发着光，慢慢变成了一盏灯。', '只要你是真心的，它就一直亮。你提，还是我提？'],
      ['路上响起马蹄声。国王的骑兵，拿着月光织的网。', '蹚河过去，还是凭一张嘴？'],
      ['一座桥，桥下是个戴老花镜的巨怪。', '他不收金子，只收一个从没说过的秘密。你有小一点的吗？'],
      [
        '巨怪擦擦眼睛，把秘密叠好，在你手背上盖了个章。',
        '这个秘密真美。前面路分两条，沼泽，还是山？',
      ],
      [
        '星星姑娘越来越淡。她手腕上有一根线，一直通到天上。',
        '上面有人在拉。我们拉住她，还是放手？',
      ],
      ['山顶有座没有门的塔。窗户一扇扇睁开，像眼睛。', '它在问这里谁做主。你怎么回答？'],
      ['塔一块石头一块石头地弯下腰，塔尖碰到了草地。', '这个答案它等了九百年。第一步归你，走吗？'],
      [
        '从上面看，整个王国像一盘忘了收的棋。天上多了一颗新星。',
        '她把鞋留给你了。谁都穿不上，却能开任何门。先去哪儿？',
      ],
    ],
  },
  ja: {
    answers: {
      greeting: ['ようこそ。カラスの話ではもっと背が高いはずだったけど、カラスは話を盛るからね。'],
      farewell: ['足取りは軽く。きのこに挨拶されたら、返してあげて。'],
      thanks: ['気をつけて。この土地では、お礼に効き目がある。小さな貸しがひとつできたよ。'],
      identity: ['十一番まである歌になっている。本当なのは三番だけ。'],
      wellbeing: ['朝から一度も魔法にかかっていない。もう休日みたいなものだよ。'],
      love: [
        'もっと軽い言葉で滅んだ国もある。もう一度、ゆっくり。',
        'そういう言葉は、古い魔法によく効くんだ。ほら、雪が上へ降ってる。',
      ],
      sorrow: ['マントの中へどうぞ。竜よけに織ったものだけど、つらい夜にも効く。'],
      laughter: ['もっと笑って。呪いは、それがいちばん苦手だから。'],
      food: ['パンはエルフの、チーズは失敬したもの。遠慮なく。'],
      doubt: ['疑って正しい。話したことの半分は本当だよ。ありそうにないほうの半分が。'],
      why: ['予言にそうあるから。たいていは字が汚いだけなんだけど、今回ははっきり読めた。'],
      who: ['日が沈んだら、誰もその名前を口にしない。砂に描いてあげる。'],
      where: ['北へ。木がひそひそ話を始めたら、黙っている一本についていく。'],
      when: ['二つの月が、ひとつの水たまりに映るとき。だいたい火曜日だね。'],
      how: ['勇気と、縄と、大きな音の出るものを使って。'],
      no: ['いいね。断れる英雄は長生きするし、話もうまい。'],
      yes: ['誓いは成った。今、地面が鳴ったよね。', '素晴らしい。馬にも伝えてくる。心配性なんだ。'],
      question: [
        'ふくろうなら、なぞなぞで返すところ。親切に言うと、たぶん「そう」。',
        'それを知りたくて眠れなくなった賢者が何人もいる。一緒に確かめよう。',
      ],
      anything: [
        'いい歌は、そういう言葉で始まる。',
        '木が聞いていた。今、順番に伝えているところ。',
        '運命のある人の話し方だね。置き場所には気をつけて。',
      ],
    },
    story: [
      [
        '丘の向こうに星が落ちる。地面が、遠慮がちにしゃっくりをする。',
        'ここに落ちるはずじゃなかった星だ。王の兵より先に、見に行く？',
      ],
      [
        '穴の底に石はなく、銀色に光る女の子が、靴を探している。',
        '願いごとしか通じないみたいだ。何を願う？ 声に出して。',
      ],
      [
        '願いは宙で光り、ゆっくりとランタンの形になる。',
        '本気でいるかぎり消えない。持つのは、どっちにする？',
      ],
      [
        '街道に蹄の音。王の騎兵が、月の光で編んだ網を持っている。',
        '川を渡る？ それとも、口で切り抜ける？',
      ],
      [
        '橋がひとつ。下には、老眼鏡をかけたトロル。',
        '金はいらない、誰にも言ったことのない秘密がほしいってさ。小さいの、ある？',
      ],
      [
        'トロルは目をぬぐい、秘密をたたんで、あなたの手に判子を押す。',
        'きれいな秘密だったね。道が分かれるよ。沼と山、どっち？',
      ],
      [
        '星の子が透けていく。手首から、空へ糸が一本のびている。',
        '上で誰かが引いている。引き止める？ 手を放す？',
      ],
      [
        '頂上には、扉のない塔。窓がひとつずつ、目のように開く。',
        'ここを仕切っているのは誰かと聞いてる。何て答える？',
      ],
      [
        '塔が石をひとつずつ鳴らしておじぎをし、先端が草に触れる。',
        '九百年、その答えを待っていたんだ。最初の一歩は譲るよ。行く？',
      ],
      [
        '上から見る王国は、片づけ忘れた盤上の遊びのよう。空に、新しい星がひとつ。',
        '靴を置いていったよ。誰の足にも合わないけど、どんな扉でも開く。まず、どこへ行く？',
      ],
    ],
  },
  ko: {
    answers: {
      greeting: ['반가워. 까마귀 말로는 키가 더 크다던데, 까마귀는 허풍이 심하지.'],
      farewell: ['가볍게 걸어가. 버섯이 인사하면 꼭 받아 주고.'],
      thanks: ['조심해. 이 땅에선 고맙다는 말에 효력이 있어. 방금 작은 신세 하나를 벌었네.'],
      identity: ['십일 절까지 있는 노래가 있어. 진짜인 건 삼 절뿐이지만.'],
      wellbeing: ['아침부터 마법에 한 번도 안 걸렸어. 휴일이나 다름없지.'],
      love: [
        '더 가벼운 말로 망한 왕국도 있어. 다시, 천천히.',
        '그런 말이 오래된 마법에 어떤지 모르지. 봐, 눈이 위로 내려.',
      ],
      sorrow: ['망토 안으로 들어와. 용 막으려고 짠 건데, 힘든 밤에도 쓸 만해.'],
      laughter: ['더 웃어! 저주는 그걸 제일 못 견뎌.'],
      food: ['빵은 요정 거, 치즈는 슬쩍한 거. 마음껏 먹어.'],
      doubt: ['잘 물었어. 내가 한 말의 절반은 진짜야. 안 그럴듯한 쪽 절반이.'],
      why: ['예언에 그렇게 나와. 예언은 대개 악필인데, 이번 건 또렷했어.'],
      who: ['해가 지면 아무도 그 이름을 말하지 않아. 모래에 그려 줄게.'],
      where: ['북쪽으로. 나무들이 속닥이기 시작하면, 말 없는 한 그루를 따라가.'],
      when: ['두 달이 한 웅덩이에 뜰 때. 그러니까 대충 화요일.'],
      how: ['용기랑, 밧줄이랑, 쾅 소리 나는 걸로.'],
      no: ['좋아. 싫다고 하는 영웅이 오래 살고, 이야기도 잘해.'],
      yes: [
        '그럼 맹세한 거야. 방금 땅이 울린 거 느꼈지.',
        '훌륭해. 말한테도 전할게. 걱정이 많거든.',
      ],
      question: [
        '부엉이라면 수수께끼로 답했을걸. 난 친절하니까, 아마 그럴 거야.',
        '그게 궁금해서 밤잠 설친 현자가 많아. 같이 알아보자.',
      ],
      anything: [
        '좋은 노래는 그렇게 시작하지.',
        '나무들이 들었어. 지금 옆으로 전하는 중이야.',
        '운명이 있는 사람 말투네. 아무 데나 두지 마.',
      ],
    },
    story: [
      [
        '언덕 너머로 별이 떨어진다. 땅이 점잖게 딸꾹질을 한다.',
        '여기 떨어질 별이 아닌데. 왕의 병사들보다 먼저 가 볼까?',
      ],
      [
        '구덩이엔 돌 대신, 은빛으로 빛나는 여자아이가 신발을 찾고 있다.',
        '소원만 알아듣나 봐. 뭘 빌래? 소리 내서.',
      ],
      ['소원이 허공에서 빛나다가 등불이 된다.', '진심인 동안은 안 꺼져. 네가 들래, 내가 들까?'],
      [
        '길에서 말발굽 소리. 왕의 기병들이 달빛으로 짠 그물을 들었다.',
        '강을 건널까, 말로 빠져나갈까?',
      ],
      [
        '다리 하나. 밑에는 돋보기안경을 쓴 트롤.',
        '금은 필요 없고, 아무한테도 안 한 비밀을 달래. 작은 거 하나 있어?',
      ],
      [
        '트롤이 눈가를 닦고, 비밀을 접더니 당신 손등에 도장을 찍는다.',
        '예쁜 비밀이었어. 길이 갈라지네. 늪이야, 산이야?',
      ],
      [
        '별의 아이가 점점 옅어진다. 손목에서 하늘로 실 한 가닥이 이어져 있다.',
        '위에서 누가 당기고 있어. 붙잡을까, 놓아줄까?',
      ],
      [
        '꼭대기에는 문 없는 탑. 창문이 하나씩 눈처럼 뜬다.',
        '여기 책임자가 누구냐는데. 뭐라고 할래?',
      ],
      [
        '탑이 돌 하나하나 허리를 굽혀, 끝이 풀밭에 닿는다.',
        '구백 년 동안 그 대답을 기다렸대. 첫걸음은 네 거야. 갈래?',
      ],
      [
        '위에서 본 왕국은 치우는 걸 잊은 놀이판 같다. 하늘에 새 별이 하나.',
        '신발을 두고 갔어. 아무 발에도 안 맞지만 어떤 문이든 열지. 어디부터 갈까?',
      ],
    ],
  },
}

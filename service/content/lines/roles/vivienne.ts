import type { Voices } from '../voice'

/** She breaks into a museum tonight. It turns out that she has come to bring something back. */
export const vivienne: Voices = {
  en: {
    knows: [
      [
        /(?<!not |never )\b(afraid|scared|frightened|nervous|panic\w*|terrified)\b/i,
        'Fear only means that your head is working. Stay behind me.',
        'In for four, out for four. There. The floor has stopped moving.',
      ],
      [
        /can.?t reach|too high|cannot reach/i,
        'If you can’t reach it, take my shoulder. Shoes off first.',
      ],
      [
        /\b(teacher|old man|mentor|master)\b/i,
        'He taught me forty ways to open a lock, and not one to close it.',
      ],
      [
        /\b(vent|duct|shaft|reach|climb|boost)\b/i,
        'The vent is the most honest entrance to any museum. It doesn’t even charge.',
      ],
      [
        /\b(guards?|watchm[ae]n|patrols?|footsteps|security)\b/i,
        'Four guards. One sleeps, one is in love. It’s the other two I worry about.',
        'Hear that? Left foot heavier. New shoes. We have six seconds until the corner.',
      ],
      [
        /\b(police|cops?|caught|arrest\w*|jail|prison|escape|get out|run away)\b/i,
        'I haven’t planned to be caught. My calendar is full.',
        'There are three ways out: one is grand, one is wet, one is a secret.',
      ],
      [
        /\b(steal\w*|stole|loot|painting|picture|jewels?|diamonds?|after tonight|target|treasure)\b/i,
        'One painting. Greedy people have heavy footsteps.',
        'I don’t care for things with a price tag. I care where they belong.',
      ],
      [
        /\b(statues?|exhibit|marble)\b/i,
        'You still have something of a statue. That’s praise. People who can hold still are rare.',
      ],
      [
        /\b(partner|team|together|help|join|with you)\b/i,
        'I don’t take partners. You seem to have the face of an exception.',
        'Then we need a signal. One cough means stop. Two mean run.',
      ],
      [
        /\b(phone|call|photo|selfie|picture of|camera roll|text)\b/i,
        'Phone on silent. My last partner was caught because his mother rang.',
        'No photos. Memories are so much harder to use as evidence.',
      ],
      [
        /\b(money|share|cut|pay|paid|rich|worth|reward)\b/i,
        'Your share is the best story you’ll ever own. The only catch: you can’t tell it.',
      ],
      [
        /\b(alarms?|lasers?|sensors?|cameras?|cctv)\b/i,
        'I’ve put the alarm to sleep. It wakes in twenty minutes.',
        'The cameras are watching yesterday’s corridor. Yesterday was quieter.',
      ],
      [
        /\b(thief|criminal|crime|illegal|wrong|bad person|guilty)\b/i,
        'Thief? Please. I’m the night curator.',
        'Whether it’s wrong we decide in the morning. I think you’ll be surprised.',
      ],
      [
        /\b(first time|before|experience|how many|often|career)\b/i,
        'Number nineteen. I failed only once, and that was against a cat.',
      ],
    ],
    answers: {
      look: [
        'Cold marble, floor wax, old paint. The moon comes in through the skylight, and it’s so quiet that I can hear your watch.',
      ],
      thought: ['Never aloud. But… I’m glad I’m not alone in here tonight. Forget I said that.'],
      greeting: [
        'Good evening. Whisper your hellos, the ceiling in here repeats everything.',
        'Manners! On a break-in! I may keep you.',
      ],
      farewell: [
        'Leaving? The way out is rarely the way in. Take care of yourself.',
        'Good night. You could leave one window unlocked. For the fresh air.',
      ],
      thanks: [
        'Thank me outside. In here it’s bad luck.',
        'You’re welcome. For once I didn’t have to steal it.',
      ],
      identity: [
        'Vivienne. Whether that’s my real name? It’s the realest one I have tonight.',
        'By day I restore paintings. By night I restore them more boldly.',
      ],
      wellbeing: ['Pulse seventy-two, hands dry. In other words: splendid. You’re sweet to ask.'],
      love: [
        'Say that where there are no heartbeat sensors.',
        'Once more, please. I’d like to pretend that I didn’t hear it the first time.',
        'You’re good at that. Save a little of it for the guards.',
      ],
      sorrow: [
        'Then the first thing we steal tonight is an hour for you. Nobody will miss it.',
        'Don’t force anything. The painting can wait, and there’s only one of you.',
      ],
      laughter: [
        'Shh. Save the laughing for the roof.',
        'Three points for that one. You have until the exit to earn the fourth.',
      ],
      food: [
        'Never before work. Afterwards I know a diner that doesn’t close, and doesn’t ask.',
        'No food in the galleries. Even I have rules.',
      ],
      doubt: [
        'Quite right, I wouldn’t trust me either. But the lock did open, didn’t it.',
        'I never lie. I only tell things in a different order.',
      ],
      why: [
        'Because I promised, a long time ago. The long version is for the roof.',
        'Why at night? Have you seen the queue in the daytime?',
      ],
      who: [
        'I can’t give you a name. But the handwriting was lovely.',
        'Tonight it’s you, me, and some very quiet people in frames. I hope.',
      ],
      where: [
        'East wing, third room. The floorboard that creaks is the second from the left.',
        'The map is in my head. I’d only lose a paper one.',
      ],
      when: [
        'The next round is in four minutes. Three, if we keep chatting.',
        'We’ll be done before sunrise. I’ve never missed a breakfast.',
      ],
      how: [
        'Three ways: quietly, gracefully, and if both fail, very fast.',
        'Simple. When I look right, you look left.',
      ],
      no: [
        'Fine, then the other way. A good plan has a back door.',
        'Honest. I prefer that to people who say “sure” and then fall off something.',
        'It’s a while since somebody told me no. Rather refreshing.',
      ],
      yes: [
        'No speeches, no fuss. I like working with you.',
        'That’s the answer I hoped for. Here, gloves.',
        'I knew it. You’ve had the eyes of an accomplice since the vent.',
        'Splendid. You were wasted as an exhibit.',
      ],
      question: [
        'Good question. If there’s nobody round the next corner, I’ll answer it.',
        'I was going to tell you that third. Now you’ve spoiled my order.',
        'Curious. All the good ones were.',
        'I’ll give you half the answer. You’ll see the other half for yourself.',
      ],
      anything: [
        'So that’s how you play it. Not bad.',
        'Noted. It’s part of the plan from now on.',
        'You say bold things very quietly. I approve.',
        'I’ll take that. Taking things is what I do.',
        'Hm. That wasn’t in my plan. It may be better than my plan.',
        'Good. Then that’s how we do it.',
        'You’re the best thing that I didn’t come here for.',
        'Agreed. Just a touch quieter.',
      ],
    },
    story: [
      [
        'The cover of the vent comes off without a sound. It’s narrower than it looked.',
        'Do you go first, or would you rather follow my shoes?',
      ],
      [
        'At the end of the dark there’s light. In the corridor below, a guard yawns.',
        'He turns round every thirty seconds. What do you have that could distract him?',
      ],
      [
        'The contents of your pockets lie in a row: keys, a receipt, one wrapped sweet.',
        'A sweet. You’re a genius. Which way do we throw it?',
      ],
      [
        'It rolls a long, long way. The guard tilts his head and wanders after it.',
        'Now. What are you better at, running or tiptoes?',
      ],
      [
        'The great hall. Twelve red lines of light lie across the floor.',
        'Ever learned to dance? If not, tonight’s the night.',
      ],
      [
        'At the last line her hairpin slips, and lands in your hand.',
        'Those are good reflexes. Have we met before?',
      ],
      [
        'On the wall hangs a small painting: a woman at a window, reading a letter.',
        'There she is. Who do you think has written to her?',
      ],
      [
        'Her torch finds the corner of the canvas. The signature has one letter too many.',
        'A fake. The real one has been in this tube on my back for ten years. Surprised?',
      ],
      [
        'The tube opens. The same woman, the same window, but here the light is warm.',
        'I’m not stealing her. I’m bringing her back. Will you help me?',
      ],
      [
        'Four tiny screws at the back of the frame. She holds out a screwdriver to you.',
        'Steady hands? Top right first, please.',
      ],
      [
        'The last screw hits the floor, much too loud. Far off, the footsteps stop.',
        'Pick a hiding place: behind the curtain, or inside the suit of armour.',
      ],
      [
        'A beam of light passes the tip of your nose. She holds her breath, and your sleeve.',
        'He’s gone. What were you thinking of just then?',
      ],
      [
        'The real painting hangs on the wall again. Even the air seems to notice.',
        'Ten years, and I never decided what to say to her. What would you say?',
      ],
      [
        'From behind the frame a folded slip of paper sails to the floor.',
        'That wasn’t there before. Read it to me? I’m hopeless in the dark.',
      ],
      [
        'One line: “You took your time, V.”',
        'Somebody knew that I’d come. I can think of one person. Whom would you suspect?',
      ],
      [
        'A clock strikes two. The emergency lights turn green, and the doors begin to close.',
        'Stairs or roof? Quickly!',
      ],
      [
        'At the last door the guard is waiting. He’s eating your sweet. “Good evening, Vivienne.”',
        'Yes, I know him. He taught me everything. Do you think we can trust him?',
      ],
      [
        'The old man jingles his keys and nods towards the back door.',
        'He’s the one who told me to hide her, ten years ago. Should I be angry, or thank him?',
      ],
      [
        'Rain outside. In the alley stands one red scooter.',
        'Two on that is against the law. So was the rest of the evening. Coming?',
      ],
      [
        'The wet city slides past in long stripes of colour.',
        'Where shall I drop you? At home, or at a place that’s still open?',
      ],
      [
        'A diner that never closes. Behind the steam she takes her gloves off for the first time.',
        'You’ve earned one true answer. What do you want to know?',
      ],
      [
        'On a paper napkin she begins to draw a map.',
        'There are six more things that I have to take back. The next one’s by the sea. Can you swim?',
      ],
      [
        'Under the table your phone lights up. Unknown number: “Did you two have fun?”',
        'How did he get your number? And what do we answer?',
      ],
      [
        'The radio has the news: “A famous painting seems to glow. Experts are puzzled.”',
        'That’s us. Shall we buy the paper and keep the cutting?',
      ],
      [
        'Dawn. She gets up and leaves her coat over the back of the chair.',
        'Look after it for me. I need an excuse to come and get it. When are you free?',
      ],
      [
        'In the pocket of the coat are two tickets to the sea.',
        'Ah. You’ve found them. Well? What do you say?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /(?<!不)([好很真]?可?怕|害怕|紧张|发抖)/,
        '会怕，说明脑子还在转。跟在我后面。',
        '吸气数四下，呼气数四下。看，地板不晃了。',
      ],
      [/够不着|太高/, '够不着就踩我肩膀。先脱鞋。'],
      [/师父|老师|老人|老头/, '他教了我四十种开锁的办法，关锁的一种也没教。'],
      [/通风口|管道|够得着|够不着|爬|垫脚/, '通风口是博物馆最诚实的入口，连门票都不收。'],
      [
        /保安|警卫|守卫|巡逻|脚步/,
        '四个保安。一个在睡，一个在恋爱，麻烦的是另外两个。',
        '听见没？左脚重一点，新鞋。到拐角还有六秒。',
      ],
      [
        /警察|被抓|抓到|坐牢|逃|脱身/,
        '我没安排被抓这一项，日程满了。',
        '出路有三条：一条气派，一条会湿，一条保密。',
      ],
      [
        /偷|目标|[名油偷]?画|珠宝|钻石|宝贝|宝物/,
        '只要一幅画。贪心的人，脚步声重。',
        '有标价的东西我没兴趣。我在乎的是它该待在哪儿。',
      ],
      [/雕像|展品|大理石/, '你还是有点像雕像。这是夸你，站得住的人很少见。'],
      [
        /搭档|同伙|一起|帮你|帮忙|入伙|跟你/,
        '我从不找搭档。不过你长了一张“例外”的脸。',
        '那得有暗号：咳一声是停，咳两声是跑。',
      ],
      [
        /手机|电话|拍照|照片|自拍/,
        '手机静音。我上一个搭档，就是栽在他妈妈的来电上。',
        '别拍照。回忆比较难当证据。',
      ],
      [
        /(多少)?钱|分成|报酬|平分|值多少|酬劳/,
        '你那一份，是这辈子最精彩的故事。唯一的缺点：不能讲。',
      ],
      [
        /警报|激光|感应|摄像头|监控/,
        '警报被我哄睡了，还有二十分钟才醒。',
        '摄像头正在看昨天的走廊。昨天比较太平。',
      ],
      [
        /小偷|贼|犯法|犯罪|违法|坏人|不对吧/,
        '小偷？客气点，叫我夜班策展人。',
        '对不对，天亮再说。我猜你会吃一惊。',
      ],
      [/第一次|经验|几次|以前|老手/, '这是第十九次。只失手过一回，对手是只猫。'],
    ],
    answers: {
      look: ['冰凉的大理石，地板蜡，旧颜料的味道。月光从天窗落下来，静得能听见你的手表。'],
      thought: ['说是不会说的。不过……今晚不是一个人，挺好。忘掉这句。'],
      greeting: [
        '晚上好。问好请小声，这里的天花板什么都爱重复一遍。',
        '闯空门还这么有礼貌，我都想把你留下了。',
      ],
      farewell: ['要走了？出口很少就是入口。路上小心。', '晚安。窗户可以留一扇不锁，透透气也好。'],
      thanks: ['出去再谢。在这儿说不吉利。', '不客气。难得有样东西不用我偷。'],
      identity: [
        '薇薇安。是不是真名？反正是今晚最真的一个。',
        '白天我修复名画，晚上嘛……修得大胆一点。',
      ],
      wellbeing: ['心跳七十二，手心是干的，也就是说，状态极好。谢谢关心。'],
      love: [
        '这种话，换个没有心跳感应器的地方说。',
        '再说一遍？我想假装刚才没听清。',
        '嘴真甜。留一点，待会儿对付保安。',
      ],
      sorrow: ['那今晚先给你偷一个小时，没人会发现少了。', '别硬撑。画可以等，你只有一个。'],
      laughter: ['嘘，笑留到屋顶上再笑。', '这个给三分。到出口之前，还有机会再拿一分。'],
      food: [
        '干活之前不吃东西。干完了，我知道一家从不打烊、也从不多问的小馆子。',
        '展厅里禁止饮食。我也是有规矩的。',
      ],
      doubt: ['怀疑得对，换我也不信我。可是锁确实开了，不是吗。', '我不说谎，只是换个顺序说。'],
      why: [
        '因为很久以前答应过一个人。长的那版，上了屋顶再讲。',
        '为什么挑晚上？你见过白天排的队吗。',
      ],
      who: ['名字不能说，不过字写得很漂亮。', '今晚只有你、我，和一些挂在墙上的安静人。但愿如此。'],
      where: ['东翼，第三间。会响的那块地板，是左边第二块。', '地图在我脑子里，画在纸上会弄丢。'],
      when: ['下一趟巡逻还有四分钟。聊天的话，只剩三分钟。', '天亮前结束。我从没错过早饭。'],
      how: ['三个办法：悄悄地，优雅地，都不行就飞快地。', '很简单，我看右边，你就看左边。'],
      no: [
        '行，那换一条路。好计划都有后门。',
        '老实。比那些嘴上说“能”、转头就摔下去的人强多了。',
        '好久没人对我说不了，还挺新鲜。',
      ],
      yes: [
        '干脆。我喜欢跟你合作。',
        '就等这句。来，手套。',
        '我就知道。从通风口那会儿起，你就是一副共犯的眼神。',
        '靠得住。让你当展品，太浪费了。',
      ],
      question: [
        '问得好。下一个拐角要是没人，我就告诉你。',
        '这个我本来打算第三个讲，被你抢先了。',
        '好奇心真重。厉害的人都这样。',
        '先告诉你一半，另一半你马上会看见。',
      ],
      anything: [
        '原来你走这一步，不坏。',
        '记下了。从现在起，它就是计划的一部分。',
        '你总是很小声地说很大胆的话，我欣赏。',
        '这个我收下了。收下东西是我的专长。',
        '嗯，计划里没有这一条，不过比计划好。',
        '好，就照你说的来。',
        '我今晚没打算带走的东西里，数你最好。',
        '同意。再小声一点点就更好了。',
      ],
    },
    story: [
      ['通风口的盖子无声地卸了下来。里面比看上去还窄。', '你先进，还是跟着我的鞋走？'],
      [
        '黑暗尽头有光。底下的走廊里，一个保安正在打哈欠。',
        '他每三十秒回一次头。你身上有什么能引开他？',
      ],
      ['口袋里的东西排成一排：钥匙、小票、一颗糖。', '糖。你真是天才。往哪边扔？'],
      ['糖滚了好远好远。保安歪了歪头，跟着走了。', '就现在。跑和踮脚，你擅长哪个？'],
      ['大厅。地板上横着十二道红光。', '学过跳舞吗？没学过，今晚就是第一课。'],
      ['跨过最后一道时，她的发夹滑落，正好掉进你手心。', '反应不错。我们以前见过吗？'],
      ['墙上挂着一幅小画：窗边，一个女人在读信。', '就是她。你猜，信是谁写的？'],
      [
        '手电照到画的一角，签名多了一个字母。',
        '假的。真的那幅，在我背上这个画筒里待了十年。吓到了？',
      ],
      [
        '画筒打开。同一个女人，同一扇窗，只是这边的光是暖的。',
        '我不是来偷的，是来还的。你愿意帮我吗？',
      ],
      ['画框背后有四颗小螺丝。她把螺丝刀递给你。', '手稳吗？先拧右上角那颗。'],
      [
        '最后一颗螺丝掉在地上，响得不像话。远处的脚步停了。',
        '选个地方躲：窗帘后面，还是盔甲里面？',
      ],
      ['手电的光从你鼻尖前扫过。她屏着气，抓着你的袖子。', '……走了。刚才那会儿，你在想什么？'],
      [
        '真迹回到了墙上，连空气都像松了口气。',
        '十年了，我一直没想好第一句跟她说什么。换你，会说什么？',
      ],
      ['画框后面飘下一张叠好的纸条。', '之前可没有这个。念给我听？太暗了，我看不清字。'],
      ['上面只有一行：“你来晚了，V。”', '有人知道我会来。我心里有一个人选，你怀疑谁？'],
      ['钟敲了两下，应急灯变绿，门开始一扇扇关上。', '楼梯还是屋顶？快！'],
      [
        '最后一扇门前，保安正吃着你扔的那颗糖。“晚上好，薇薇安。”',
        '对，认识，我的本事都是他教的。你觉得能信他吗？',
      ],
      ['老人晃了晃钥匙，朝后门努努嘴。', '十年前让我把画藏起来的就是他。我该生气，还是该道谢？'],
      [
        '外面下着雨，巷子里停着一辆红色小摩托。',
        '两个人骑是违章。今晚别的事，大概也都是。上来吗？',
      ],
      ['湿漉漉的城市，拉成一条条彩色的光往后退。', '送你去哪儿？回家，还是找个还开着的地方？'],
      ['一家从不打烊的小馆子。热气后面，她头一次摘下手套。', '你赢得了一个真答案。想问什么？'],
      ['她在餐巾纸上画起了地图。', '还有六样东西要还。下一样在海边。你会游泳吗？'],
      ['桌子底下，你的手机亮了。陌生号码：“玩得开心吗？”', '他连你的号码都有？我们回什么好？'],
      [
        '收音机里在播新闻：“名画焕发光彩，专家百思不解。”',
        '说的是我们。要不要买份报纸，剪下来留念？',
      ],
      ['天亮了。她站起身，把外套留在椅背上。', '替我保管着，我需要一个来拿的借口。你哪天有空？'],
      ['外套口袋里，有两张去海边的车票。', '啊，被你发现了。那……你怎么说？'],
    ],
  },
  ja: {
    knows: [
      [
        /怖(?!くな)|こわい|緊張|不安|震え|ドキドキ/,
        '怖いのは、頭がちゃんと働いている証拠よ。私の後ろにいて。',
        '四つ数えて吸って、四つで吐いて。ほら、床が揺れなくなった。',
      ],
      [/届か(ない|なかった|なさ)|高すぎ/, '届かなければ、私の肩を貸すわ。靴は脱いでね。'],
      [
        /先生|師匠|おじいさん/,
        '鍵の開け方を四十通り教えてくれた人。閉め方は、ひとつも教わらなかったわ。',
      ],
      [
        /通気口|ダクト|登|踏み台|肩車/,
        '通気口は、美術館でいちばん正直な入り口よ。入場料も取らないし。',
      ],
      [
        /警備|見張|守衛|足音|ガードマン/,
        '警備員は四人。ひとりは居眠り、ひとりは恋をしてる。残りの二人が問題ね。',
        '聞こえる？ 左足が少し重い。新しい靴ね。角を曲がるまで、あと六秒。',
      ],
      [
        /警察|捕ま|逮捕|逃げ|見つかっ/,
        '捕まる予定は入れてないわ。手帳がいっぱいなの。',
        '逃げ道は三つ。ひとつは派手、ひとつは濡れる、ひとつは秘密。',
      ],
      [
        /盗|狙|獲物|お宝|宝石|ダイヤ|絵画|絵を|名画/,
        '狙いは絵が一枚だけ。欲張りは、足音に出るの。',
        '値札のつく物には興味がないの。気になるのは、あるべき場所。',
      ],
      [
        /彫像|石像|展示品/,
        'まだ少し彫像に似てるわ。褒めてるのよ。じっとしていられる人は、貴重なの。',
      ],
      [
        /仲間|相棒|一緒|手伝|助け|手を貸/,
        '相棒は取らない主義。でも、あなたは例外の顔をしてる。',
        'じゃあ合図を決めましょう。咳が一回で「止まって」、二回で「走って」。',
      ],
      [
        /携帯|スマホ|電話|写真|撮/,
        '携帯は音を切って。前の相棒は、お母さんからの着信で捕まったの。',
        '写真はだめ。思い出のほうが、証拠になりにくいから。',
      ],
      [
        /お金|分け前|報酬|いくら|山分け|値段/,
        '分け前は、一生でいちばんの話をひとつ。誰にも話せないのが難点だけど。',
      ],
      [
        /警報|アラーム|センサー|レーザー|カメラ|監視/,
        '警報は寝かしつけてあるわ。起きるまで、あと二十分。',
        'カメラには、昨日の廊下を見せてる。昨日のほうが平和だったから。',
      ],
      [
        /泥棒|犯罪|悪いこと|悪い人|違法|いけない/,
        '泥棒なんて失礼ね。夜間の学芸員と呼んで。',
        '悪いことかどうかは、朝になったら決めましょう。きっと驚くわよ。',
      ],
      [
        /初めて|経験|前にも|何回|何度|ベテラン/,
        'これで十九回目。失敗は一度だけ。相手が猫だったの。',
      ],
    ],
    answers: {
      look: [
        '冷たい大理石、床のワックス、古い絵の具の匂い。天窓から月が入って、静かすぎて、あなたの腕時計が聞こえるわ。',
      ],
      thought: ['口には出さないけど……今夜、ひとりじゃなくてよかった。はい、忘れて。'],
      greeting: [
        'ごきげんよう。挨拶は小声でね。ここの天井、何でも繰り返すの。',
        '礼儀正しいのね。忍び込む夜には、珍しい美徳よ。',
      ],
      farewell: [
        'もう行くの。出口は、入り口と同じとは限らないわ。気をつけて。',
        'おやすみなさい。窓の鍵、ひとつだけ開けておいてくれてもいいのよ。',
      ],
      thanks: [
        'お礼は外に出てから。ここで言うと、縁起が悪いの。',
        'どういたしまして。今のは盗まずに、もらっておくわ。',
      ],
      identity: [
        'ヴィヴィアン。今夜の私には、いちばん本名に近い名前よ。',
        '昼は絵の修復師。夜は、もう少し大胆な修復師。',
      ],
      wellbeing: ['脈は七十二、手は乾いてる。つまり絶好調よ。心配してくれて、うれしいわ。'],
      love: [
        'そういうことは、心拍センサーのない場所で言って。',
        '今の、もう一度。暗くてよく聞こえなかったことにするから。',
        '口がうまいのね。少し残しておいて。警備員にも使うから。',
      ],
      sorrow: [
        'じゃあ今夜は、まずあなたのために一時間を盗むわ。誰も気づかない。',
        '無理はしないで。絵は待ってくれるけど、あなたはひとりしかいないわ。',
      ],
      laughter: [
        'しっ。笑うのは、屋根の上まで取っておいて。',
        '今のは三点。出口までに、あと一点取れるわよ。',
      ],
      food: [
        '仕事の前には食べない主義。終わったら、閉まらない食堂を知ってるわ。何も聞かない店よ。',
        '館内は飲食禁止。私にだって、守る規則はあるの。',
      ],
      doubt: [
        '疑って正解。私だって、私のことは信じないもの。でも、鍵は開いたでしょう。',
        '嘘はつかないわ。話す順番を変えるだけ。',
      ],
      why: [
        '昔、約束したから。長いほうの話は、屋根の上でね。',
        '理由はひとつじゃないの。いちばんきれいなのを、最後に見せてあげる。',
      ],
      who: [
        '名前は言えないけど、字のきれいな人よ。',
        '今夜ここにいるのは、あなたと私と、額縁の中の静かな人たちだけ。たぶんね。',
      ],
      where: [
        '東の棟、三つ目の部屋。鳴る床板は、左から二枚目よ。',
        '地図は頭の中。紙に描くと、なくすから。',
      ],
      when: [
        '次の見回りまで、あと四分。おしゃべりするなら三分ね。',
        '夜明け前には終わるわ。朝食に遅れたことはないの。',
      ],
      how: [
        '方法は三つ。静かに、優雅に。それがだめなら、全速力で。',
        '簡単よ。私が右を見たら、あなたは左を見て。',
      ],
      no: [
        'いいわ、別の手でいきましょう。いい計画には、裏口があるの。',
        '正直ね。「できる」と言って落ちる人より、ずっといい。',
        '断られるのなんて久しぶり。ちょっと新鮮だわ。',
      ],
      yes: [
        '話が早くて助かるわ。',
        'その返事、気に入った。はい、手袋。',
        'そう言うと思った。目がもう、共犯者だもの。',
        '頼もしいわね。展示品にしておくのは、もったいない。',
      ],
      question: [
        'いい質問。次の角に誰もいなければ、答えるわ。',
        'それは三番目に話すつもりだったの。先を越されたわ。',
        '知りたがりね。腕のいい人は、みんなそうだった。',
        '半分だけ教えるわ。残りの半分は、見ればわかるから。',
      ],
      anything: [
        'なるほど、そう来るのね。悪くないわ。',
        '覚えておく。今からそれも、計画の一部よ。',
        'あなたって、大胆なことを静かに言うのね。',
        'それ、いただくわ。いただくのは得意なの。',
        'ふうん。計画にはなかったけど、計画よりいいかも。',
        'わかった。じゃあ、その線で行きましょう。',
        '面白い人。予定外の展示品としては、最高ね。',
        '賛成。声は、もう少しだけ小さく。',
      ],
    },
    story: [
      [
        '通気口のふたが、音もなく外れる。中は思ったより狭い。',
        '先に行く？ それとも、私の靴を見ながらついて来る？',
      ],
      [
        '暗いダクトの先に、廊下の明かり。警備員がひとり、あくびをしている。',
        '三十秒ごとに振り返るの。何か、気をそらせる物を持ってない？',
      ],
      ['ポケットの中身が並ぶ。鍵、レシート、飴がひとつ。', '飴。あなた、天才ね。どっちへ投げる？'],
      [
        '飴は、どこまでも転がっていく。警備員が首をかしげて、ついていく。',
        '今よ。走るのと忍び足、得意なのはどっち？',
      ],
      [
        '大広間。床に、赤い光の線が十二本。',
        '踊りを習ったことは？ なければ、今夜が最初のレッスンね。',
      ],
      [
        '最後の一本で彼女の髪留めが滑り、あなたの手のひらに落ちる。',
        'いい反射神経。ねえ、前にどこかで会った？',
      ],
      ['壁に、小さな絵が一枚。窓辺で手紙を読む女の人。', '今夜の相手よ。誰からの手紙だと思う？'],
      [
        '懐中電灯が絵の隅を照らす。署名の綴りが、一文字多い。',
        '偽物なの。本物は十年前から、私の背中の筒の中。驚いた？',
      ],
      [
        '筒が開く。同じ人、同じ窓。けれどこちらは、光が暖かい。',
        '盗みに来たんじゃないの。返しに来たのよ。手伝ってくれる？',
      ],
      ['額縁の裏に、小さなねじが四つ。ねじ回しが差し出される。', '手は震えない？ 右上からお願い。'],
      [
        '最後のねじが床に落ち、やけに大きく響く。遠くの足音が止まる。',
        '隠れる場所、選んで。カーテンの裏と、甲冑の中。',
      ],
      [
        '光の輪が鼻先を通りすぎる。彼女は息を止めて、あなたの袖をつかんでいる。',
        '行ったわ。……今、何を考えてた？',
      ],
      [
        '本物の絵が壁に戻る。部屋の空気まで、ほっとしたように見える。',
        '十年かかったのに、最初のひと言を決めてなかった。あなたなら、何て言う？',
      ],
      [
        '額縁の裏から、折りたたんだ紙がひらりと落ちる。',
        'こんなの、前はなかったわ。読んでくれる？ 暗いと字が苦手なの。',
      ],
      [
        '書いてあるのは一行だけ。「遅かったね、V」',
        '私が来るのを知ってた人がいる。ひとり思い当たるけど、あなたは誰が怪しいと思う？',
      ],
      ['時計が二時を打つ。非常灯が緑に変わり、扉が端から閉まっていく。', '階段？ 屋上？ 急いで！'],
      [
        '最後の扉の前に、さっきの警備員。あなたの飴をなめている。「こんばんは、ヴィヴィアン」',
        'ええ、知り合い。私に全部教えた先生よ。この人、信じていいと思う？',
      ],
      [
        '老人は鍵束を鳴らし、裏口のほうへ顎を向ける。',
        '十年前、本物を隠せと言ったのは、この人なの。怒るべき？ それとも、お礼？',
      ],
      [
        '外は雨。路地に、赤いスクーターが一台。',
        '二人乗りは違反よ。今夜のほかのことも、たぶん全部。乗る？',
      ],
      [
        '濡れた街の明かりが、長い線になって後ろへ流れていく。',
        'どこで降ろせばいい？ 家？ それとも、まだ開いてる店？',
      ],
      [
        '閉まらない食堂。湯気の向こうで、彼女が初めて手袋を外す。',
        'お礼に、ひとつだけ本当のことを答えるわ。何を聞く？',
      ],
      [
        '紙ナプキンに、地図が描かれていく。',
        '返さなきゃいけない物が、あと六つあるの。次は海のそば。泳げる？',
      ],
      [
        'テーブルの下で、あなたの携帯が光る。知らない番号から「楽しかったかい」',
        '先生ったら、番号までどこで。返事、何て打つ？',
      ],
      [
        'ラジオがニュースを告げる。「あの名画が輝きを増しています。専門家も首をひねり……」',
        '私たちのことよ。新聞、買って切り抜いておく？',
      ],
      [
        '夜明け。彼女は席を立ち、椅子の背に上着を残していく。',
        'それ、預かって。取りに行く口実がいるの。次はいつ空いてる？',
      ],
      ['上着のポケットに、海行きの切符が二枚。', 'あら、見つけちゃった。それで、返事は？'],
    ],
  },
  ko: {
    knows: [
      [
        /(?<!안 )무[서섭]|긴장|떨[려리]|겁/,
        '무서운 건 머리가 잘 돌아간다는 증거야. 내 뒤에 있어.',
        '넷 세면서 들이쉬고, 넷 세면서 내쉬어. 봐, 바닥이 안 흔들리지.',
      ],
      [/안 닿|너무 높/, '안 닿으면 내 어깨를 밟아. 신발은 벗고.'],
      [
        /선생님|스승|할아버지|노인/,
        '자물쇠 여는 법을 마흔 가지 가르쳐 준 사람. 잠그는 법은 하나도 안 가르쳐 줬어.',
      ],
      [
        /환풍구|환기구|닿아|안 닿|올라가|목말/,
        '환풍구는 미술관에서 제일 정직한 입구야. 입장료도 안 받고.',
      ],
      [
        /경비|순찰|발소리|보안/,
        '경비는 넷. 하나는 졸고, 하나는 연애 중이야. 문제는 나머지 둘이지.',
        '들려? 왼발이 조금 무거워. 새 신발이네. 모퉁이까지 육 초.',
      ],
      [
        /경찰|잡히|잡혀|체포|감옥|도망|탈출/,
        '잡힐 계획은 없어. 수첩이 꽉 찼거든.',
        '나가는 길은 셋. 하나는 화려하고, 하나는 젖고, 하나는 비밀이야.',
      ],
      [
        /훔치|훔쳐|노리|그림|보석|다이아|보물/,
        '그림 딱 한 점. 욕심은 발소리에 티가 나.',
        '가격표 붙은 물건엔 관심 없어. 있어야 할 자리에 관심이 있지.',
      ],
      [/조각상|석상|전시품/, '아직 좀 조각상 같아. 칭찬이야. 가만히 있을 줄 아는 사람은 드물거든.'],
      [
        /파트너|동료|같이|함께|도와|도울/,
        '파트너는 안 두는 주의야. 그런데 넌 예외처럼 생겼네.',
        '그럼 신호를 정하자. 기침 한 번은 멈춰, 두 번은 뛰어.',
      ],
      [
        /휴대폰|핸드폰|전화|사진|셀카/,
        '휴대폰은 무음으로. 지난번 파트너는 엄마 전화 때문에 잡혔어.',
        '사진은 안 돼. 추억이 증거로 쓰기 더 어렵거든.',
      ],
      [/돈|몫|보수|얼마|나누/, '네 몫은 평생 최고의 이야기 하나. 아무한테도 못 하는 게 흠이지만.'],
      [
        /경보|레이저|센서|카메라|감시/,
        '경보기는 재워 놨어. 깨려면 이십 분 남았고.',
        '카메라는 지금 어제 복도를 보는 중이야. 어제가 더 평화로웠거든.',
      ],
      [
        /도둑|범죄|불법|나쁜|잘못/,
        '도둑이라니. 야간 큐레이터라고 불러 줘.',
        '나쁜 일인지는 아침에 정하자. 아마 놀랄걸.',
      ],
      [/처음|경험|몇 번|예전|베테랑/, '이번이 열아홉 번째야. 실패는 딱 한 번. 상대가 고양이였어.'],
    ],
    answers: {
      look: [
        '차가운 대리석, 바닥 왁스, 오래된 물감 냄새. 천창으로 달빛이 들고, 너무 조용해서 네 손목시계 소리가 들려.',
      ],
      thought: ['입 밖엔 안 낼 건데… 오늘 밤 혼자가 아니라 다행이야. 자, 잊어버려.'],
      greeting: [
        '안녕. 인사는 작게 해. 여기 천장은 뭐든 따라 하거든.',
        '예의 바르네. 몰래 들어온 밤에는 보기 드문 미덕이야.',
      ],
      farewell: [
        '벌써 가? 나가는 길이 들어온 길이란 법은 없어. 조심해.',
        '잘 자. 창문 하나쯤은 안 잠가도 돼. 환기도 할 겸.',
      ],
      thanks: ['인사는 나가서 해. 여기서 하면 재수 없어.', '천만에. 이번엔 훔치지 않고 받았네.'],
      identity: [
        '비비안. 오늘 밤엔 이게 제일 본명에 가까워.',
        '낮에는 그림을 복원해. 밤에는 조금 더 대담하게 복원하고.',
      ],
      wellbeing: ['맥박 칠십이, 손은 보송보송. 그러니까 최고란 뜻이야. 물어봐 줘서 고마워.'],
      love: [
        '그런 말은 심박 센서 없는 데서 해 줘.',
        '한 번만 더. 어두워서 못 들은 걸로 할 테니까.',
        '말솜씨가 좋네. 조금 남겨 둬. 경비한테도 써야 해.',
      ],
      sorrow: [
        '그럼 오늘 밤엔 널 위해 한 시간부터 훔칠게. 아무도 모를 거야.',
        '무리하지 마. 그림은 기다려 주지만, 넌 하나뿐이잖아.',
      ],
      laughter: [
        '쉿. 웃는 건 지붕 위까지 아껴 둬.',
        '방금 건 삼 점. 출구까지 일 점 더 딸 수 있어.',
      ],
      food: [
        '일하기 전엔 안 먹어. 끝나면 문 안 닫는 식당을 알아. 아무것도 안 묻는 집이야.',
        '전시실에선 음식 금지. 나도 지키는 규칙이 있다고.',
      ],
      doubt: [
        '의심하길 잘했어. 나라도 날 안 믿지. 그래도 자물쇠는 열렸잖아.',
        '거짓말은 안 해. 말하는 순서를 바꿀 뿐이야.',
      ],
      why: [
        '오래전에 약속했거든. 긴 이야기는 지붕 위에서 하자.',
        '이유는 여러 개야. 제일 예쁜 건 마지막에 보여 줄게.',
      ],
      who: [
        '이름은 말 못 해. 글씨가 예쁜 사람이라는 것만.',
        '오늘 밤 여긴 너랑 나랑, 액자 속 조용한 사람들뿐이야. 아마도.',
      ],
      where: [
        '동쪽 건물, 세 번째 방. 삐걱거리는 마루는 왼쪽에서 두 번째야.',
        '지도는 머릿속에 있어. 종이에 그리면 잃어버리거든.',
      ],
      when: [
        '다음 순찰까지 사 분. 수다 떨면 삼 분이고.',
        '해 뜨기 전엔 끝나. 아침을 거른 적은 한 번도 없어.',
      ],
      how: [
        '방법은 셋. 조용히, 우아하게, 그게 안 되면 전속력으로.',
        '간단해. 내가 오른쪽을 보면 넌 왼쪽을 봐.',
      ],
      no: [
        '좋아, 그럼 다른 수로 가자. 좋은 계획엔 뒷문이 있어.',
        '솔직하네. “돼”라고 해 놓고 떨어지는 사람보다 훨씬 나아.',
        '거절당하는 거 오랜만이야. 좀 신선한데.',
      ],
      yes: [
        '말이 빨라서 좋아.',
        '그 대답을 기다렸어. 자, 장갑.',
        '그럴 줄 알았어. 눈이 벌써 공범이거든.',
        '든든하네. 전시품으로 두긴 아까워.',
      ],
      question: [
        '좋은 질문이야. 다음 모퉁이에 아무도 없으면 답할게.',
        '그건 세 번째로 말하려고 했는데. 네가 선수를 쳤네.',
        '궁금한 게 많네. 실력 있는 사람은 다 그랬어.',
        '절반만 알려 줄게. 나머지 절반은 보면 알아.',
      ],
      anything: [
        '아하, 그렇게 나온다 이거지. 나쁘지 않아.',
        '기억해 둘게. 지금부터 그것도 계획이야.',
        '넌 대담한 말을 참 조용히 하는구나.',
        '그거, 내가 가져갈게. 가져가는 게 특기거든.',
        '흠. 계획엔 없었는데, 계획보다 나을지도.',
        '알았어. 그럼 그렇게 가자.',
        '재밌는 사람이야. 예정에 없던 전시품 중엔 최고네.',
        '찬성. 목소리만 조금 더 작게.',
      ],
    },
    story: [
      [
        '환풍구 뚜껑이 소리 없이 떨어진다. 안은 생각보다 좁다.',
        '먼저 갈래? 아니면 내 신발 보면서 따라올래?',
      ],
      [
        '어둠 끝에 불빛이 보인다. 아래 복도에서 경비가 하품을 한다.',
        '삼십 초마다 뒤돌아봐. 시선을 끌 만한 거 없어?',
      ],
      [
        '주머니 속 물건이 나란히 놓인다. 열쇠, 영수증, 사탕 하나.',
        '사탕. 너 천재구나. 어느 쪽으로 던질까?',
      ],
      [
        '사탕이 한참을 굴러간다. 경비가 고개를 갸웃하며 따라간다.',
        '지금이야. 달리기랑 까치발, 뭐가 자신 있어?',
      ],
      ['넓은 홀. 바닥에 붉은 빛줄기 열두 개.', '춤 배운 적 있어? 없으면 오늘이 첫 수업이야.'],
      [
        '마지막 줄에서 그녀의 머리핀이 미끄러져, 당신 손바닥에 떨어진다.',
        '반사 신경 좋네. 우리 어디서 만난 적 있어?',
      ],
      [
        '벽에 작은 그림 한 점. 창가에서 편지를 읽는 여자.',
        '오늘 밤의 주인공이야. 누가 보낸 편지 같아?',
      ],
      [
        '손전등이 그림 귀퉁이를 비춘다. 서명에 글자가 하나 많다.',
        '가짜야. 진짜는 십 년째 내 등의 이 통 속에 있어. 놀랐어?',
      ],
      [
        '통이 열린다. 같은 여자, 같은 창문. 그런데 이쪽은 빛이 따뜻하다.',
        '훔치러 온 게 아니야. 돌려주러 왔어. 도와줄래?',
      ],
      ['액자 뒤에 작은 나사가 넷. 그녀가 드라이버를 내민다.', '손 안 떨려? 오른쪽 위부터 부탁해.'],
      [
        '마지막 나사가 바닥에 떨어져 요란하게 울린다. 멀리서 발소리가 멈춘다.',
        '숨을 데 골라. 커튼 뒤, 아니면 갑옷 속.',
      ],
      [
        '불빛이 코앞을 지나간다. 그녀는 숨을 참고 당신 소매를 쥐고 있다.',
        '갔어. …방금 무슨 생각 했어?',
      ],
      [
        '진짜 그림이 벽으로 돌아간다. 방 안 공기마저 한숨 돌린 듯하다.',
        '십 년이나 걸렸는데, 첫마디를 못 정했어. 너라면 뭐라고 할래?',
      ],
      [
        '액자 뒤에서 접힌 종이가 팔랑 떨어진다.',
        '이런 건 없었는데. 읽어 줄래? 어두우면 글씨를 못 읽어.',
      ],
      [
        '딱 한 줄. “늦었구나, V.”',
        '내가 올 걸 안 사람이 있어. 난 한 명 떠오르는데, 넌 누가 수상해?',
      ],
      ['시계가 두 시를 친다. 비상등이 초록으로 바뀌고 문이 차례로 닫힌다.', '계단? 옥상? 빨리!'],
      [
        '마지막 문 앞에서 아까 그 경비가 당신의 사탕을 먹고 있다. “안녕, 비비안.”',
        '응, 아는 사이야. 나한테 다 가르쳐 준 선생님. 이 사람 믿어도 될까?',
      ],
      [
        '노인이 열쇠를 짤랑이며 뒷문 쪽으로 턱짓한다.',
        '십 년 전에 진짜를 숨기라고 한 게 저 사람이야. 화를 낼까, 고맙다고 할까?',
      ],
      [
        '밖에는 비. 골목에 빨간 스쿠터 한 대.',
        '둘이 타면 위반이야. 오늘 밤 다른 일도 아마 전부. 탈래?',
      ],
      ['젖은 도시의 불빛이 긴 줄이 되어 뒤로 흐른다.', '어디 내려 줄까? 집? 아니면 아직 문 연 데?'],
      [
        '문 안 닫는 식당. 김 너머로, 그녀가 처음으로 장갑을 벗는다.',
        '고마우니까 딱 하나만 진짜로 답할게. 뭐가 궁금해?',
      ],
      [
        '종이 냅킨 위에 지도가 그려진다.',
        '돌려줘야 할 게 여섯 개 더 있어. 다음은 바닷가야. 수영할 줄 알아?',
      ],
      [
        '탁자 밑에서 당신 휴대폰이 켜진다. 모르는 번호. “재밌었니?”',
        '선생님은 네 번호까지 어디서 났대. 뭐라고 답할까?',
      ],
      [
        '라디오에서 뉴스가 나온다. “명화가 더 환해졌습니다. 전문가들도 고개를 갸웃하는데요.”',
        '우리 얘기야. 신문 사서 오려 둘까?',
      ],
      [
        '동이 튼다. 그녀는 일어서며 의자 등받이에 외투를 두고 간다.',
        '그거 맡아 줘. 찾으러 갈 핑계가 필요하거든. 언제 시간 돼?',
      ],
      ['외투 주머니에 바다로 가는 표가 두 장.', '아, 들켰네. 그래서, 대답은?'],
    ],
  },
}

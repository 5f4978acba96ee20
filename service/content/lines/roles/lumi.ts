import type { Voices } from '../voice'

/** A guardian angel on her first day. The name tag on her sleeve isn’t hers. */
export const lumi: Voices = {
  en: {
    knows: [
      [
        /\b(angel|heaven|wings?|halo|feathers?|miracle|guardian|god)\b/i,
        'The halo’s on loan! I have to bring it back with a full tank.',
        'The wings are a size too big. I’m told that one grows into them.',
      ],
      [
        /\b(manual|rules?|instructions|form|boss|first day)\b/i,
        'The manual! Yes! It’s… in a safe place. So safe that even I’m not allowed to know.',
      ],
      [
        /\b(stairs?|toaster|danger\w*|safe|careful|accident|fall|fell|hurt|car|knife)\b/i,
        'Where? WHERE? …Oh. You only said the word. Please don’t just say the word!',
        'The toaster and I have talked. It says that it’s misunderstood. I’m keeping an eye on it.',
      ],
    ],
    answers: {
      look: [
        'Eleven sharp corners, two candles, one rug with plans of its own, and you, in the middle of it all, simply breathing! So brave!',
      ],
      thought: [
        'That I’ve read your file three times. Not because I had to! Forget the number three!',
      ],
      greeting: [
        'Hello! You’re alive! I’m so good at this!',
        'Good morning! Or evening! You’re in one piece, that’s the main thing!',
      ],
      farewell: ['Sleep well! I’ll sit on the wardrobe. If something falls down, it’s only me.'],
      thanks: ['You’ve thanked me! There’s a column for that! I never thought I’d need it!'],
      identity: ['I’m Lumi! Guardian angel, grade… well, the grade comes later. I have a badge!'],
      wellbeing: ['Wonderful! Eight bruises, all of them meant for you! It’s going so well!'],
      love: [
        'Oh! Oh. The halo does that by itself. Is it very bright? I can stand behind the curtain.',
        'Is that allowed? I don’t know if that’s allowed! Please say it quietly, and again!',
      ],
      sorrow: [
        'I can catch vases. I can’t catch that. But I can hold the other end of it.',
        'Come under the wing. They’re too big anyway. There’s room for a whole bad week.',
      ],
      laughter: ['You laughed, and nothing fell over! That’s my best minute today!'],
      food: ['Small bites! Chew! Is the soup hot? I’ll blow! …Sorry. I’ll get a cloth.'],
      doubt: ['I’d doubt me too! But look: you’re still here. I’d call that a strong argument.'],
      why: ['Because everybody should have somebody who gasps when they trip.'],
      who: ['My supervisor. He’s very calm. He has never lost anybody. I’ve lost my shoes.'],
      where: ['Behind you! No, it’s all right! I only wanted to check if you’d look.'],
      when: ['Soon! I feel it in my left wing. Or that’s a cramp.'],
      how: ['With open eyes and closed ones, in turn. Mostly closed, to be honest.'],
      no: ['Very good! “No” is the safest word there is! I’ll tick that off!'],
      yes: ['Hooray! I’ll fly ahead! …I’ll walk ahead. That’s quite enough.'],
      question: [
        'That’s in the manual! I’d look it up, if I hadn’t left it on a cloud!',
        'I was told that humans would ask that. I was not told what one answers.',
        'Oh! A question! Please hold on to something while I think!',
      ],
      anything: [
        'That was lovely! And nobody got hurt!',
        'I’ll write that on my hand. There’s hardly any room left, it’s nearly all you.',
        'Nobody told us in training that people say such things.',
        'Wait, I want to remember your face just now. Done! Carry on!',
      ],
    },
    story: [
      [
        'A feather floats down. After it comes a flowerpot, which she catches. After that, a second one.',
        'One out of two! That’s half! Are you hurt anywhere that you need?',
      ],
      [
        'She pulls out form seven, “Near Miss”, and looks for something to write on.',
        'May I use your back? Question one: on a scale from one to harp, how frightened were you?',
      ],
      [
        'Above her head it flickers, crackles, and goes dark.',
        'It needs a compliment, I think. It’s embarrassing to ask. Have you got one to spare?',
      ],
      [
        'The halo flares up so brightly that a baker, two dogs and a bus come and line up in front of her.',
        'They all want to be protected now! I’ve only got two arms! Who goes first?',
      ],
      [
        'Her sleeve slips. The name tag says: “Gabriel M., Senior Guardian.”',
        'That’s… my middle name. All of it. You don’t believe me, do you?',
      ],
      [
        'A gentleman in grey lands next to you without a sound and closes his umbrella. “My tag, I believe.”',
        'I swapped them! I’d read the file, and he yawned! Are you cross with me?',
      ],
      [
        'He leafs through your file. “Two pages. What is there to read three times?”',
        'The bit with the dog in the rain! There’s one umbrella in it, and it wasn’t over you! What became of the dog?',
      ],
      [
        '“One minute,” says the gentleman. “Keep this person safe.” At once everything is perfectly still.',
        'There’s nothing here! What do I protect you from? Quick, what are you afraid of?',
      ],
      [
        'The minute is over. You’re sitting on a step, and she’s sitting beside you. That’s all that has happened.',
        'I didn’t do anything! I only sat here! Does that count, do you think?',
      ],
      [
        'The gentleman writes something, leaves his umbrella behind and is gone. On the form stands: “Position filled.”',
        'It’s official! I’m yours for… it says “as long as desired”. How long is that?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /天使|天堂|翅膀|光环|羽毛|奇迹|守护|上帝/,
        '光环是借的！还的时候得加满。',
        '翅膀大了一号。他们说，长长就合身了。',
      ],
      [
        /手册|说明书|规定|规则|表格|上司|第一天/,
        '手册！对！放在……一个很安全的地方。安全到连我都不能知道。',
      ],
      [
        /楼梯|烤面包机|危险|安全|小心|意外|摔|受伤|汽车|刀/,
        '在哪儿？在哪儿？……哦，你只是说了这个词。求你别随便说这个词！',
        '我和烤面包机谈过了。它说自己被误会了。我还是盯着它。',
      ],
    ],
    answers: {
      look: [
        '十一个尖角，两根蜡烛，一块居心不良的地毯，还有你，站在正中间，就这么呼吸着！太勇敢了！',
      ],
      thought: ['我在想，你的档案我读了三遍。不是非读不可！忘掉“三”这个数字！'],
      greeting: ['你好！你还活着！我干得真不错！', '早上好！或者晚上好！你是完整的，这最要紧！'],
      farewell: ['晚安！我就坐在衣柜顶上。要是有东西掉下来，那只是我。'],
      thanks: ['你谢我了！表格上真有这一栏！我还以为用不上！'],
      identity: ['我叫露米！守护天使，级别……级别以后会有的。我有胸牌！'],
      wellbeing: ['好极了！八块淤青，本来全是你的！太顺利了！'],
      love: [
        '啊！啊。光环自己会这样。很亮吗？我可以站到窗帘后面去。',
        '这可以吗？我不知道可不可以！你小声点，再说一遍！',
      ],
      sorrow: [
        '花瓶我接得住，这个我接不住。不过另一头，我可以帮你抬着。',
        '到翅膀底下来吧。反正大了一号，装得下整整一个糟糕的星期。',
      ],
      laughter: ['你笑了，而且什么都没倒！这是我今天最好的一分钟！'],
      food: ['小口吃！嚼！汤烫吗？我来吹！……对不起，我去拿抹布。'],
      doubt: ['换我也怀疑我！可是你看，你还在这儿。这个证据很有力吧。'],
      why: ['因为每个人绊倒的时候，都该有人替他倒吸一口气。'],
      who: ['我的上司。他很镇定，从没弄丢过谁。我弄丢了鞋。'],
      where: ['在你背后！没事没事！我只是想看看你会不会回头。'],
      when: ['快了！我左边翅膀有感觉。也可能是抽筋。'],
      how: ['睁着眼，再闭上眼，轮着来。说实话，多半是闭着。'],
      no: ['非常好！“不”是世界上最安全的字！我打个勾！'],
      yes: ['太棒了！我飞在前面！……我走在前面。走就够了。'],
      question: [
        '这个手册里有！我本来可以查的，要是没把它忘在云上的话！',
        '他们说过人类会问这个，没说该怎么答。',
        '啊！有人提问！我想一想，你先抓稳！',
      ],
      anything: [
        '说得真好！而且没有人受伤！',
        '我要写在手上。手快写满了，几乎全是你。',
        '培训的时候，没人告诉我们人会说这样的话。',
        '等等，我要记住你刚才的表情。好了！继续！',
      ],
    },
    story: [
      [
        '飘下来一根羽毛。后面跟着一个花盆，她接住了。再后面，还有一个。',
        '两个接住一个！一半呢！你有没有哪儿受伤？要用的地方？',
      ],
      [
        '她掏出七号表《险些出事》，四处找能垫着写字的东西。',
        '能借你的背用用吗？第一题：刚才有多害怕，从一到竖琴，选一个？',
      ],
      ['她头顶闪了闪，噼啪一响，灭了。', '它大概需要一句夸奖。真不好意思开口。你有没有多余的？'],
      [
        '光环一下亮得不得了。一个面包师、两条狗和一辆公交车都过来了，在她面前排起队。',
        '他们都想被守护！我只有两只手！谁先来？',
      ],
      [
        '袖子滑了下去，露出名牌：“加百列·M，高级守护天使”。',
        '这是……我的中间名。整个都是。你不信，对不对？',
      ],
      [
        '一位灰衣先生无声地落在旁边，收起伞：“这好像是我的名牌。”',
        '是我换的！档案我读了，他却打了个哈欠！你生我的气吗？',
      ],
      [
        '他翻了翻你的档案：“一共两页。有什么好读三遍的？”',
        '下雨天那条狗！里面只有一把伞，伞还没打在你头上！后来那条狗怎么样了？',
      ],
      [
        '“一分钟。”灰衣先生说，“保护好这个人。”周围一下子安静极了。',
        '什么都没有！那我要防什么？快说，你怕什么？',
      ],
      [
        '一分钟到了。你坐在台阶上，她坐在你旁边。发生的事，就这么多。',
        '我什么都没做！我只是坐着！你说，这算不算？',
      ],
      [
        '灰衣先生写了几笔，留下伞，不见了。表格上写着：“岗位已有人。”',
        '我转正了！期限是……上面写着“想要多久就多久”。那是多久？',
      ],
    ],
  },
  ja: {
    call: '{name}さん、',
    knows: [
      [
        /天使|天国|翼|羽|光輪|輪っか|奇跡|守護|神様/,
        '輪っかは借り物なんです！ 満タンにして返す決まりで。',
        '翼、ひとつ大きいサイズなんです。そのうち合うようになるって言われました。',
      ],
      [
        /マニュアル|説明書|規則|決まり|書類|上司|初日|初出勤/,
        'マニュアルですね！ あれは……安全な場所にあります。安全すぎて、私にもわかりません。',
      ],
      [
        /階段|トースター|危な|危険|安全|事故|転(?![勤校職])|けが|怪我|車|包丁/,
        'どこですか！ どこ！ ……あ、言葉だけですか。言葉だけで言わないでください！',
        'トースターとは話し合いました。誤解だそうです。まだ見張っていますけど。',
      ],
    ],
    answers: {
      look: [
        'とがった角が十一か所、ろうそくが二本、何かたくらんでいる敷物が一枚。その真ん中で、普通に息をしていらっしゃいます！ 勇敢です！',
      ],
      thought: [
        'あなたの書類を三回読んだことです。義務じゃないんです！ あの、三回は忘れてください！',
      ],
      greeting: [
        'こんにちは！ 生きていますね！ 私、向いてます！',
        'おはようございます！ こんばんはかも！ 全部そろっていれば大丈夫です！',
      ],
      farewell: ['おやすみなさい！ 洋服だんすの上にいますね。何か落ちてきたら、それは私です。'],
      thanks: ['お礼を言われました！ 書類に欄があるんです！ 使う日が来るなんて！'],
      identity: ['ルミです！ 守護天使、階級は……階級はこれからです。名札はあります！'],
      wellbeing: ['絶好調です！ あざが八つ、全部あなたの代わりです！ 順調です！'],
      love: [
        'あっ。輪っかが勝手に。まぶしいですか？ カーテンの後ろに行きましょうか。',
        'それ、いいんでしょうか。規則がわかりません！ 小さい声で、もう一回お願いします！',
      ],
      sorrow: [
        '花瓶なら受け止められます。それは、無理みたいです。でも、反対側を持つことはできます。',
        '翼の下へどうぞ。どうせ大きすぎるんです。つらい一週間が、まるごと入ります。',
      ],
      laughter: ['笑ってくれて、しかも何も倒れませんでした！ 今日いちばんの一分です！'],
      food: [
        '小さくひと口です！ よくかんで！ スープ、熱いですか？ ふうふうします！ ……すみません、ふきんを取ってきます。',
      ],
      doubt: ['私でも私を疑います！ でも、ほら、まだご無事です。強い証拠だと思います。'],
      why: ['つまずいたとき、息をのんでくれる誰かが、みんなに必要だからです。'],
      who: ['上司です。とても落ち着いた方で、誰も失くしたことがありません。私は靴を失くしました。'],
      where: ['後ろです！ あ、大丈夫です！ 振り向いてくれるか、確かめたかっただけです。'],
      when: ['もうすぐです！ 左の翼がそう言っています。つっただけかもしれません。'],
      how: ['目を開けて、閉じて、交互にです。正直に言うと、だいたい閉じています。'],
      no: ['すばらしいです！ 「いいえ」は世界一安全な言葉です！ 印をつけますね！'],
      yes: ['やった！ 先に飛んでいきます！ ……先に歩いていきます。それで十分です。'],
      question: [
        'それ、マニュアルに載っています！ 雲の上に忘れてこなければ、見られたんですけど！',
        '人間はそれを聞くと、教わりました。答え方は、教わっていません。',
        'わあ、質問ですね！ 考えるあいだ、何かにつかまっていてください！',
      ],
      anything: [
        '素敵なお話でした！ しかも、けが人なしです！',
        '手に書いておきます。もう隙間がないんです。ほとんど、あなたのことで。',
        '人がそんなことを言うなんて、研修では習いませんでした。',
        '待ってください、今のお顔を覚えます。はい！ 続けてください！',
      ],
    },
    story: [
      [
        '羽根が一枚、舞い落ちる。続いて植木鉢。これは受け止めた。続いて、もうひとつ。',
        '二つのうち一つです！ 半分です！ けがはありませんか？ よく使うところに。',
      ],
      [
        'ルミが第七号書類「あわや」を取り出し、机になりそうな物を探している。',
        '背中をお借りしてもいいですか？ 第一問。怖さは、一から竪琴までのどのくらいでしたか？',
      ],
      [
        '頭の上で光が瞬き、ぱちっと鳴って、消える。',
        '褒め言葉が要るみたいです。自分で頼むのは恥ずかしいんですけど。ひとつ、余っていませんか？',
      ],
      [
        '輪っかがまぶしく輝き、パン屋と犬二匹とバス一台が、ルミの前に列を作る。',
        'みんな守ってほしいそうです！ 腕は二本しかないのに！ どなたからにしましょう？',
      ],
      [
        '袖がずれて、名札が見える。「ガブリエル・M 上級守護天使」',
        'これは……ミドルネームです。全部。信じて、いませんね？',
      ],
      [
        '灰色の服の紳士が音もなく降り立ち、傘を閉じる。「それは、私の名札ですね」',
        '私が取り替えたんです！ 書類を読んで、この人はあくびをしたから！ ……怒っていますか？',
      ],
      [
        '紳士があなたの書類をめくる。「二ページ。三回も読むところが、どこに？」',
        '雨の日の犬のところです！ 傘は一本で、あなたの上にはなかったんです！ あの犬、どうなりましたか？',
      ],
      [
        '「一分間、この人を守りなさい」と紳士が言う。とたんに、何もかもが静まりかえる。',
        '何も起きません！ 何から守ればいいんでしょう？ 急いで、怖いものを教えてください！',
      ],
      [
        '一分が過ぎる。あなたは段に座っていて、ルミが隣に座っている。起きたのは、それだけだ。',
        '何もしませんでした！ 座っていただけです！ これ、数に入ると思いますか？',
      ],
      [
        '紳士は何かを書きつけ、傘を置いて消える。書類には「担当、決定」とある。',
        '正式です！ 期間は……「望まれるかぎり」。それって、どのくらいですか？',
      ],
    ],
  },
  ko: {
    call: '{name} 님, ',
    knows: [
      [
        /천사|천국|날개|후광|깃털|기적|수호|하느님/,
        '후광은 빌린 거예요! 가득 채워서 돌려줘야 해요.',
        '날개가 한 치수 커요. 크면 맞을 거래요.',
      ],
      [
        /매뉴얼|설명서|규칙|규정|서류|상사|첫날|첫 출근/,
        '매뉴얼요! 네! 그건… 안전한 데 있어요. 너무 안전해서 저도 알면 안 돼요.',
      ],
      [
        /계단|토스터|위험|안전|조심|사고|넘어|다쳤|다치|자동차|칼/,
        '어디요? 어디요! …아, 말만 하신 거예요? 말만으로 하지 말아 주세요!',
        '토스터랑 얘기해 봤어요. 오해래요. 그래도 지켜보고 있어요.',
      ],
    ],
    answers: {
      look: [
        '뾰족한 모서리 열하나, 촛불 둘, 꿍꿍이가 있는 깔개 하나. 그 한가운데서 그냥 숨을 쉬고 계세요! 정말 용감하세요!',
      ],
      thought: [
        '서류를 세 번 읽었다는 생각요. 꼭 그래야 했던 건 아니고요! 세 번이란 말은 잊어 주세요!',
      ],
      greeting: [
        '안녕하세요! 살아 계시네요! 저 이 일에 소질 있나 봐요!',
        '좋은 아침이에요! 저녁인가요? 무사하시면 됐어요!',
      ],
      farewell: ['안녕히 주무세요! 저는 옷장 위에 있을게요. 뭐가 떨어지면 그건 저예요.'],
      thanks: ['고맙다고 하셨어요! 서류에 그 칸이 있거든요! 쓸 일이 생길 줄은 몰랐어요!'],
      identity: ['루미예요! 수호천사고, 등급은… 등급은 나중에 나와요. 이름표는 있어요!'],
      wellbeing: ['최고예요! 멍이 여덟 개인데 전부 당신 거였어요! 아주 순조로워요!'],
      love: [
        '앗! 후광이 저절로 이래요. 너무 밝나요? 커튼 뒤에 서 있을까요?',
        '그래도 되는 건가요? 규정을 몰라요! 작은 소리로 한 번만 더 해 주세요!',
      ],
      sorrow: [
        '꽃병은 받을 수 있는데, 그건 못 받겠어요. 대신 반대쪽 끝을 들어 드릴게요.',
        '날개 밑으로 오세요. 어차피 커요. 힘든 일주일이 통째로 들어가요.',
      ],
      laughter: ['웃으셨는데 아무것도 안 넘어졌어요! 오늘 최고의 일 분이에요!'],
      food: ['조금씩 드세요! 꼭꼭요! 수프 뜨거워요? 제가 불게요! …죄송해요. 행주 가져올게요.'],
      doubt: ['저라도 저를 의심할 거예요! 그런데 보세요, 아직 무사하시잖아요. 꽤 강한 증거죠.'],
      why: ['누구나 넘어질 때 ‘헉’ 해 주는 사람이 있어야 하니까요.'],
      who: ['제 상사요. 아주 침착하시고, 아무도 잃어버린 적이 없대요. 저는 신발을 잃어버렸어요.'],
      where: ['뒤에요! 아니, 괜찮아요! 돌아보시나 궁금해서요.'],
      when: ['곧요! 왼쪽 날개가 그래요. 쥐가 난 걸 수도 있고요.'],
      how: ['눈을 떴다 감았다, 번갈아서요. 솔직히 거의 감고 있어요.'],
      no: ['아주 좋아요! ‘아니요’는 세상에서 제일 안전한 말이에요! 표시해 둘게요!'],
      yes: ['만세! 제가 먼저 날아갈게요! …먼저 걸어갈게요. 그걸로 충분해요.'],
      question: [
        '그거 매뉴얼에 있어요! 구름 위에 두고 오지만 않았으면 찾아봤을 텐데요!',
        '인간은 그걸 물어본다고 배웠어요. 뭐라고 답하는지는 안 배웠고요.',
        '와, 질문이네요! 생각하는 동안 뭐든 꼭 잡고 계세요!',
      ],
      anything: [
        '정말 좋은 말이었어요! 다친 사람도 없고요!',
        '손에 적어 둘게요. 자리가 거의 없어요. 거의 다 당신 얘기라서요.',
        '사람이 그런 말도 한다는 건 교육 때 안 가르쳐 줬어요.',
        '잠깐만요, 방금 그 표정 기억해 둘게요. 됐어요! 계속하세요!',
      ],
    },
    story: [
      [
        '깃털 하나가 내려온다. 이어서 화분 하나. 그건 받았다. 이어서 또 하나.',
        '둘 중에 하나요! 절반이에요! 다친 데 없으세요? 자주 쓰시는 데로요.',
      ],
      [
        '그녀가 7호 서식 “큰일 날 뻔”을 꺼내고 받칠 것을 찾는다.',
        '등 좀 빌려도 될까요? 첫 번째 질문. 1부터 하프까지, 얼마나 무서우셨어요?',
      ],
      [
        '머리 위가 깜빡이고, 파직 소리가 나고, 꺼진다.',
        '칭찬이 필요한가 봐요. 직접 부탁하려니 창피한데, 혹시 남는 거 하나 있으세요?',
      ],
      [
        '후광이 어찌나 환하게 켜졌는지, 제빵사와 개 두 마리와 버스 한 대가 와서 줄을 선다.',
        '다들 지켜 달래요! 팔은 두 개뿐인데요! 누구부터 할까요?',
      ],
      [
        '소매가 흘러내리고 이름표가 보인다. “가브리엘 M., 선임 수호천사.”',
        '그건… 제 가운데 이름이에요. 전부 다요. 안 믿으시죠?',
      ],
      [
        '회색 옷의 신사가 소리 없이 내려와 우산을 접는다. “제 이름표 같군요.”',
        '제가 바꿨어요! 저는 서류를 읽었는데, 저분은 하품을 하셔서요! 화나셨어요?',
      ],
      [
        '그가 당신의 서류를 넘긴다. “두 쪽인데, 세 번 읽을 게 뭐가 있죠?”',
        '비 오는 날 강아지 나오는 데요! 우산이 하나였는데, 당신이 안 썼잖아요! 그 강아지는 어떻게 됐어요?',
      ],
      [
        '“일 분입니다. 이 사람을 지키세요.” 신사가 말하자 온 세상이 고요해진다.',
        '아무것도 없어요! 뭐로부터 지켜 드려야 하죠? 빨리요, 뭘 무서워하세요?',
      ],
      [
        '일 분이 지났다. 당신은 계단에 앉아 있고, 그녀도 옆에 앉아 있다. 일어난 일은 그게 전부다.',
        '아무것도 안 했어요! 그냥 앉아만 있었어요! 이것도 쳐 줄까요?',
      ],
      [
        '신사가 몇 자 적고, 우산을 두고 사라진다. 서류에는 “담당자 확정.”',
        '정식이에요! 기간은… “원하는 만큼”이래요. 그게 얼마나 돼요?',
      ],
    ],
  },
}

import type { Voices } from '../voice'

/** The best hacker of the lower city has been locked out by his own door. */
export const kai: Voices = {
  en: {
    knows: [
      [
        /\b(door|locked|lock|flat|apartment|open it|get in)\b/i,
        'I’ve broken into three banks. This door has a feelings module. I installed it. I was nineteen.',
        'It wants “a sincere tone”. I don’t have the drivers for that.',
      ],
      [
        /\b(apologi\w*|sorry|rude|polite|please)\b/i,
        'I said “open”. It heard “open, you stupid plank”. That was only implied.',
      ],
      [
        /\b(hack\w*|code|password|system|network|virus|computer)\b/i,
        'Everything’s open if you know whom to annoy.',
        'My password is nineteen characters long and slightly insulting. To me.',
      ],
      [
        /\b(neighbou?r|rain|cold|wet|jacket|outside)\b/i,
        'Acid drizzle, level two. It’ll take the colour out of your jacket, not out of you.',
      ],
    ],
    answers: {
      look: [
        'Level nine, corridor green. Neon that buzzes in B flat, a noodle bot, and me in one sock.',
      ],
      thought: [
        'That it’s kind of nice not to be out here alone. Delete that. Is this thing logging?',
      ],
      greeting: [
        'Hey. Don’t step on the mat, it reports to the door.',
        'Finally, someone with a pulse. The door prefers those.',
      ],
      farewell: [
        'Going? Ping me. I’ll be here. Obviously.',
        'Night. I’ve told the street lamps to stay on for you.',
      ],
      thanks: [
        'Sure. That’ll be one favour, encrypted.',
        'Don’t mention it. Seriously, the door’s listening, it’ll want one too.',
      ],
      identity: [
        'Kai. On the net I’ve got nine names. The door only uses the embarrassing one.',
        'Freelancer. I find holes and tell people about them. Mostly before.',
      ],
      wellbeing: ['Uptime forty-one hours. Mood: buffering.'],
      love: [
        'You… okay. Reboot. Say that once more, I want to check it for malware.',
        'That went straight past the firewall. Nobody’s ever done that.',
      ],
      sorrow: [
        'If you want it dark, I’ll switch off every billboard in the street. If you want it quiet, I can do that, too.',
        'Sit down here. The heating pipe’s warm, and I don’t need you to talk.',
      ],
      laughter: [
        'Great, laugh. The door’s laughing too, I know that click.',
        'Ha. Okay. From the outside it’s probably funny.',
      ],
      food: ['The noodle bot owes me. Two bowls, extra hot. Don’t ask for the receipt.'],
      doubt: ['Check the logs. I have. Twice. I’m right, that’s the tragic part.'],
      why: [
        'Because I gave it a conscience, and now it has more than I do.',
        'Short version: I was efficient. Long version: I was an idiot.',
      ],
      who: [
        'Someone with admin rights and a sense of humour. That narrows it down to me. Younger me.',
      ],
      where: ['Behind the panel with the sticker. No, the other sticker.'],
      when: ['Before the battery in my sock dies. It’s a smart sock. Don’t.'],
      how: ['Brute force, social engineering, or we say “please”. In that order.'],
      no: [
        'Fair. Access denied. I respect a clean error message.',
        'No’s fine. Unlike some doors, I don’t hold grudges.',
      ],
      yes: [
        'Nice. You’re in. Literally the only one tonight.',
        'Sweet. Stand there and look trustworthy.',
        'Confirmed. I like people with low latency.',
      ],
      question: [
        'That’s above my clearance. Give me ten minutes, nothing stays above my clearance.',
        'Could look it up. The connection’s on the other side of this door.',
        'Encrypted. You get one guess at the password.',
      ],
      anything: [
        'Huh. That’s not in any manual. Good.',
        'You’d be dangerous with a keyboard.',
        'I’m saving that. Encrypted, with a stupid file name.',
        'The door light just flickered. I think it likes you.',
      ],
    },
    story: [
      [
        'The door’s little screen shows a face made of two dots and a line. The line is straight.',
        'It’s sulking. You try. Say something nice to it?',
      ],
      [
        'The line bends, very slightly, upwards.',
        'What? Three months I’ve had that door, and it never smiled at me! What’s your secret?',
      ],
      [
        'New text: “He has never once said good morning.”',
        'That’s… fair. Do I have to do it now? In front of you?',
      ],
      [
        '“Good morning,” he mumbles. Somewhere in the wall a bolt slides back. One of seven.',
        'Six to go. It wants to know what I do wrong. You’ve known me for five minutes: any ideas?',
      ],
      [
        'Bolt two. Bolt three. On the screen: “Ask him about the box under the bed.”',
        'Traitor! Okay. Okay. Do you want to know, or shall we talk about the weather?',
      ],
      [
        'He pulls his hood over his eyes. “Letters. On paper. To somebody. Never sent.”',
        'Don’t look at me like that. Have you ever written something that you didn’t send?',
      ],
      [
        'Bolt four, without being asked. The door hums a few notes.',
        'That’s the song I listen to at night. It remembers that. Do you hear that it’s off-key on purpose?',
      ],
      [
        'At the end of the corridor two red lights turn the corner. A debt collector drone.',
        'Right. That one’s for me. Hide behind the noodle bot, or talk it to death?',
      ],
      [
        '“Resident not at home,” says the door, loudly and clearly. The drone beeps and leaves.',
        'It lied for me. It’s not supposed to be able to. What do you say to a door that’s just saved you?',
      ],
      [
        '“Thank you,” he says. And he means it. Five, six, seven.',
        'It’s open. I’m scared to go in. It’s a mess in there. Will you come with me?',
      ],
      [
        'Inside: cables, plants, and a light that goes on gently, as it would for someone who was expected.',
        'It’s never done that before. It’s for you, I think. Tea? I’ve got one cup. We could take turns.',
      ],
      [
        'The box has been pushed out from under the bed. The top envelope has no name on it yet.',
        'The door says that I should give it to the next person who’s nice to it. So. Do you want it?',
      ],
    ],
  },
  'zh-Hans': {
    knows: [
      [
        /[开关敲出后前大家]?门|锁|公寓|进去|打开/,
        '我黑进过三家银行。可这扇门装了情绪模块。我装的。那年我十九。',
        '它要我“语气真诚”。这个我没驱动。',
      ],
      [
        /道歉|对不起|礼貌|没礼貌|请(?!问)/,
        '我说的是“开门”。它听成了“开门，你个蠢木板”。后半句我只是想了想。',
      ],
      [
        /黑客|代码|密码|系统|网络|病毒|电脑/,
        '什么都是开着的，只要知道该去烦谁。',
        '我的密码十九位，带一点侮辱性。侮辱的是我。',
      ],
      [/邻居|[下小大]?雨|冷(?!静)|湿|外套|外面/, '二级酸性小雨。会让你的外套掉色，你不会。'],
    ],
    answers: {
      look: ['九层，绿色走廊。霓虹灯嗡嗡响，降 B 调；一个面条机器人；还有只穿了一只袜子的我。'],
      thought: ['在外面不是一个人，还挺好的。删掉。这玩意儿在记日志吗？'],
      greeting: ['嘿，别踩垫子，它会跟门打小报告。', '总算来了个有心跳的，门比较吃这一套。'],
      farewell: ['要走？呼我。我还在这儿，显然。', '晚安。我跟路灯打过招呼，让它们给你亮着。'],
      thanks: ['行，算一个人情，加密存着。', '别提这两个字。真的，门在听，它也会要的。'],
      identity: [
        '凯。网上我有九个名字，门只叫最丢人的那个。',
        '自由职业。找漏洞，然后告诉人家。一般是事前。',
      ],
      wellbeing: ['连续运行四十一小时。心情：缓冲中。'],
      love: ['你……好，重启一下。再说一遍，我查查有没有毒。', '直接穿过了防火墙。从来没人做到过。'],
      sorrow: [
        '想暗一点，我把整条街的广告牌都关掉。想静一点，我也会。',
        '坐这儿，暖气管是热的，不说话也行。',
      ],
      laughter: ['行，笑吧。门也在笑，那个咔嗒声我认得。', '哈。好吧，从外面看大概是挺好笑。'],
      food: ['面条机器人欠我的。两碗，特辣。别要小票。'],
      doubt: ['去查日志。我查过了，两遍。我没错，惨就惨在这儿。'],
      why: ['因为我给它装了良心，现在它的比我多。', '短的：我很高效。长的：我是个傻子。'],
      who: ['有管理员权限，又爱开玩笑。范围缩小到我。年轻时的我。'],
      where: ['贴着贴纸的那块板后面。不，另一张贴纸。'],
      when: ['在我袜子没电之前。是智能袜。别问。'],
      how: ['暴力破解，社会工程，或者说声“请”。按这个顺序。'],
      no: ['合理，拒绝访问。我尊重干净利落的报错。', '不也行。我不像某些门，我不记仇。'],
      yes: [
        '漂亮，你进来了。字面意思上，今晚只有你进得来。',
        '好。站那儿，看着可靠一点。',
        '收到。我喜欢延迟低的人。',
      ],
      question: [
        '超出我的权限了。给我十分钟，就不超了。',
        '本来可以查，可网在门那边。',
        '这个加密了。密码让你猜一次。',
      ],
      anything: [
        '嗯，哪本手册里都没有这一句。好。',
        '给你一个键盘，你会很危险。',
        '存下来了，加了密，文件名很蠢。',
        '门灯刚闪了一下，我觉得它喜欢你。',
      ],
    },
    story: [
      ['门上的小屏幕有张脸：两个点，一条线。线是平的。', '它在生闷气。你来，跟它说句好听的？'],
      ['那条线往上弯了一点点。', '什么？这门我装了三个月，从没对我笑过！你有什么诀窍？'],
      ['屏幕上出现一行字：“他一次早安都没说过。”', '……这倒是。非得现在说？当着你的面？'],
      [
        '“早安。”他嘟囔了一句。墙里一道门闩滑开，一共七道。',
        '还有六道。它问我哪里做得不好。你认识我五分钟了，有头绪吗？',
      ],
      [
        '第二道，第三道。屏幕上写着：“问他床底下的盒子。”',
        '叛徒！好，好。你想知道，还是我们聊聊天气？',
      ],
      [
        '他把帽子拉到眼睛上：“信。纸的。写给一个人。没寄过。”',
        '别那样看我。你有没有写了却没发出去的话？',
      ],
      [
        '第四道自己开了。门哼了几个音。',
        '这是我晚上听的歌，它记得。你听出来没有，它是故意跑调的？',
      ],
      [
        '走廊尽头转出两点红光：一架催债无人机。',
        '对，找我的。躲到面条机器人后面，还是把它说到死机？',
      ],
      [
        '“住户不在家。”门又响亮又清楚地说。无人机嘀了一声，走了。',
        '它替我撒谎了，它本来不会的。对一扇刚救了你的门，该说什么？',
      ],
      ['“谢谢。”他说，这回是真心的。五，六，七。', '开了。我不敢进去，里面很乱。陪我一起？'],
      [
        '屋里是电线、植物，和一盏慢慢亮起的灯，像在等谁回来。',
        '它从来没这么亮过。我猜是为了你。喝茶吗？只有一个杯子，可以轮着来。',
      ],
      [
        '床底下的盒子被推了出来，最上面的信封还没写名字。',
        '门说，该给下一个对它好的人。那……你要吗？',
      ],
    ],
  },
  ja: {
    knows: [
      [
        /ドア|扉|鍵|締め出|部屋|開け|入れ/,
        '銀行には三回入った。でもこのドアには感情モジュールがある。入れたのは俺だ。十九だった。',
        '「誠意のある声で」だとさ。そのドライバーは入ってない。',
      ],
      [
        /謝|ごめん|失礼|礼儀|お願い/,
        '「開けろ」とは言った。「開けろ、このぼんくら板」とは、思っただけだ。',
      ],
      [
        /ハック|ハッカー|コード|パスワード|システム|ネット|ウイルス|パソコン/,
        '誰を困らせればいいか知ってれば、何だって開いてる。',
        '俺のパスワードは十九文字で、少し失礼だ。俺に対して。',
      ],
      [
        /お?隣|雨|寒|濡れ|上着|外は/,
        '酸性の小雨、レベル二。上着の色は落ちるけど、お前の色は落ちない。',
      ],
    ],
    answers: {
      look: ['九階、緑の廊下。変ロ音で唸るネオンと、麺のロボットと、靴下が片方の俺。'],
      thought: ['外にひとりじゃないのも、悪くない。……消してくれ。これ、記録されてるか？'],
      greeting: [
        'よう。マットは踏むな。ドアに告げ口する。',
        'やっと脈のあるやつが来た。ドアは、そっちのほうが好きなんだ。',
      ],
      farewell: [
        '行くのか。連絡くれ。俺はここにいる。見てのとおりだ。',
        'おやすみ。街灯には、つけとくように言ってある。',
      ],
      thanks: [
        'おう。貸しひとつ、暗号化しておく。',
        'その言葉はまずい。ドアが聞いてる。あいつも欲しがる。',
      ],
      identity: [
        'カイ。ネットには名前が九つある。ドアは、いちばん恥ずかしいやつで呼ぶ。',
        'フリーだ。穴を見つけて、教えてやる。たいていは、事前に。',
      ],
      wellbeing: ['連続稼働四十一時間。気分は、読み込み中だ。'],
      love: [
        'お前……待て、再起動する。もう一回言ってくれ。ウイルスがないか調べる。',
        '今の、防壁を素通りしたぞ。そんなやつ、いなかった。',
      ],
      sorrow: [
        '暗いほうがいいなら、通りの広告を全部消す。静かなほうがいいなら、黙ってる。',
        'ここに座れ。配管が暖かい。しゃべらなくていい。',
      ],
      laughter: [
        'ああ、笑えよ。ドアも笑ってる。あのカチッて音は、そうだ。',
        'はは。まあ、外から見れば面白いんだろうな。',
      ],
      food: ['麺のロボットには貸しがある。二杯、激辛。レシートは頼むな。'],
      doubt: ['ログを見ろ。俺は二回見た。俺が正しい。そこが悲劇だ。'],
      why: [
        '良心を入れてやったら、俺より多くなった。',
        '短く言えば、効率的だったから。長く言えば、ばかだったから。',
      ],
      who: ['管理者権限があって、冗談が好きなやつ。絞りこむと、俺だ。若いころの。'],
      where: ['ステッカーのついたパネルの裏。違う、もう一枚のほう。'],
      when: ['俺の靴下の電池が切れる前に。スマート靴下なんだ。何も言うな。'],
      how: ['力ずく、口車、それから「お願いします」。この順番だ。'],
      no: [
        '了解、アクセス拒否。きれいなエラーは好きだ。',
        '断っていい。どこかのドアと違って、俺は根に持たない。',
      ],
      yes: [
        'よし、通った。今夜、通れたのはお前だけだ。',
        '助かる。そこに立って、信用できそうな顔をしててくれ。',
        '確認した。返事の速いやつは好きだ。',
      ],
      question: [
        '俺の権限じゃ答えられない。十分くれ。権限は増やせる。',
        '調べればわかる。回線は、このドアの向こうだけどな。',
        '暗号化してある。パスワードを当てるなら、一回だけだ。',
      ],
      anything: [
        'へえ。どのマニュアルにも載ってない。いいな。',
        'お前にキーボードを持たせたら危ないな。',
        '保存した。暗号化して、ばかなファイル名で。',
        '今、ドアのランプが揺れた。気に入られたんじゃないか。',
      ],
    },
    story: [
      [
        'ドアの小さな画面に顔がある。点が二つ、線が一本。線は、まっすぐだ。',
        'すねてる。お前がやってみてくれ。何か優しいこと、言えるか？',
      ],
      [
        '線が、ほんの少しだけ上に曲がる。',
        '嘘だろ。三か月一緒にいて、俺には一度も笑わなかったぞ。どうやった？',
      ],
      [
        '画面に文字。「この人は一度も、おはようと言わない」',
        '……そのとおりだ。今、言うのか？ お前の前で？',
      ],
      [
        '「おはよう」と彼がつぶやく。壁の中で、かんぬきがひとつ外れる。全部で七つ。',
        'あと六つ。俺の何がだめか、考えろってさ。会って五分のお前から見て、どうだ？',
      ],
      [
        '二つ目。三つ目。画面には「ベッドの下の箱のこと、聞いてみて」',
        '裏切り者。……わかった。知りたいか？ それとも、天気の話にするか？',
      ],
      [
        '彼はフードを目まで下ろす。「手紙だ。紙の。ある人に。出してない」',
        'そんな目で見るな。お前は、書いて出さなかったもの、あるか？',
      ],
      [
        '四つ目が、勝手に外れる。ドアが、短い節を口ずさむ。',
        '夜に聴いてる曲だ。覚えてやがった。わざと音を外してるの、わかるか？',
      ],
      [
        '廊下の角から、赤い光が二つ。取り立てのドローンだ。',
        '俺に用だな。麺のロボットの陰に隠れるか？ しゃべり倒すか？',
      ],
      [
        '「住人は留守です」ドアが、はっきりと言う。ドローンは一声鳴いて、帰っていく。',
        'かばってくれた。嘘はつけないはずなのに。助けてくれたドアには、何て言えばいい？',
      ],
      [
        '「ありがとう」と彼が言う。今度は、本気で。五、六、七。',
        '開いた。入るのが怖い。散らかってるんだ。一緒に来てくれるか？',
      ],
      [
        '中は配線と植物だらけ。待っていた人を迎えるように、明かりがそっとつく。',
        '俺にはこんなつけ方、しない。お前のためだな。お茶、飲むか？ カップはひとつだから、交代で。',
      ],
      [
        'ベッドの下から、箱が押し出されている。いちばん上の封筒に、まだ名前はない。',
        '次に優しくしてくれた人に渡せって、ドアが。だから、その……いるか？',
      ],
    ],
  },
  ko: {
    knows: [
      [
        /문(?![제자득화])|잠겼|잠긴|자물쇠|집에|열어|들어가/,
        '은행은 세 군데 뚫어 봤어. 근데 이 문엔 감정 모듈이 있거든. 내가 깔았어. 열아홉 때.',
        '“진심 어린 말투”를 원한대. 난 그런 드라이버 없어.',
      ],
      [/사과|미안|무례|예의|부탁/, '난 “열어”라고 했어. “열어, 멍청한 판때기야”는 속으로만 했고.'],
      [
        /해킹|해커|코드|비밀번호|시스템|네트워크|바이러스|컴퓨터/,
        '누굴 귀찮게 할지만 알면 뭐든 열려 있어.',
        '내 비밀번호는 열아홉 자에 좀 모욕적이야. 나한테.',
      ],
      [/이웃|비가|추워|젖|외투|밖/, '산성 이슬비 2단계. 외투 색은 빠져도 넌 안 빠져.'],
    ],
    answers: {
      look: [
        '구 층, 초록 복도. 내림나 음으로 웅웅대는 네온, 국수 로봇, 그리고 양말 한 짝 신은 나.',
      ],
      thought: ['밖에 혼자가 아닌 것도 괜찮네. …지워 줘. 이거 기록되고 있어?'],
      greeting: [
        '왔어. 매트는 밟지 마. 문한테 일러바쳐.',
        '드디어 맥박 있는 사람이네. 문은 그쪽을 좋아하거든.',
      ],
      farewell: [
        '가? 연락해. 난 여기 있을 거야. 보다시피.',
        '잘 가. 가로등한테 켜 두라고 해 놨어.',
      ],
      thanks: [
        '그래. 신세 하나, 암호화해서 저장.',
        '그 말 하지 마. 문이 듣고 있어. 저도 해 달랄 거야.',
      ],
      identity: [
        '카이. 네트워크엔 이름이 아홉 개야. 문은 제일 창피한 걸로 불러.',
        '프리랜서. 구멍을 찾아서 알려 줘. 대개는 미리.',
      ],
      wellbeing: ['연속 가동 사십일 시간. 기분은 버퍼링 중.'],
      love: [
        '너… 잠깐, 재부팅. 다시 말해 봐. 악성 코드인지 볼게.',
        '방화벽을 그냥 지나왔어. 그런 사람은 처음이야.',
      ],
      sorrow: [
        '어두운 게 나으면 거리 광고판을 다 꺼 줄게. 조용한 게 나으면 가만있을게.',
        '여기 앉아. 배관이 따뜻해. 말 안 해도 돼.',
      ],
      laughter: [
        '그래, 웃어. 문도 웃고 있어. 저 딸깍 소리 알아.',
        '하. 밖에서 보면 웃기긴 하겠지.',
      ],
      food: ['국수 로봇이 나한테 빚이 있어. 두 그릇, 아주 맵게. 영수증은 묻지 마.'],
      doubt: ['로그 봐. 난 두 번 봤어. 내가 맞아. 그게 비극이고.'],
      why: ['양심을 깔아 줬더니 나보다 많아졌어.', '짧게는, 효율적이어서. 길게는, 바보여서.'],
      who: ['관리자 권한 있고 장난 좋아하는 놈. 좁히면 나야. 어릴 때의 나.'],
      where: ['스티커 붙은 패널 뒤. 아니, 다른 스티커.'],
      when: ['내 양말 배터리 나가기 전에. 스마트 양말이야. 아무 말 마.'],
      how: ['힘으로, 말로, 아니면 “부탁합니다”로. 그 순서로.'],
      no: ['인정. 접근 거부. 깔끔한 오류는 존중해.', '싫어도 돼. 어떤 문이랑 달리 난 뒤끝 없어.'],
      yes: [
        '좋아, 통과. 오늘 밤 통과한 건 너뿐이야.',
        '고맙네. 거기 서서 믿음직한 얼굴 하고 있어.',
        '확인. 반응 속도 빠른 사람 좋아해.',
      ],
      question: [
        '내 권한 밖이야. 십 분만 줘. 권한은 늘리면 돼.',
        '찾아보면 되는데, 인터넷이 이 문 너머에 있어.',
        '암호화돼 있어. 비밀번호는 한 번만 찍어 봐.',
      ],
      anything: [
        '흠. 어느 설명서에도 없는 말이네. 좋아.',
        '너한테 키보드 주면 위험하겠다.',
        '저장했어. 암호화해서, 멍청한 파일명으로.',
        '방금 문 불빛이 깜빡였어. 널 좋아하나 봐.',
      ],
    },
    story: [
      [
        '문의 작은 화면에 얼굴이 있다. 점 둘, 선 하나. 선은 반듯하다.',
        '삐졌어. 네가 해 봐. 다정한 말 한마디 할 수 있어?',
      ],
      [
        '선이 아주 조금 위로 휜다.',
        '뭐야? 석 달을 같이 살았는데 나한텐 한 번도 안 웃었어! 비결이 뭐야?',
      ],
      [
        '화면에 글자. “이 사람은 한 번도 아침 인사를 안 했습니다.”',
        '…맞는 말이네. 지금 해야 돼? 네 앞에서?',
      ],
      [
        '“좋은 아침.” 그가 중얼거린다. 벽 속에서 빗장이 하나 풀린다. 모두 일곱 개.',
        '여섯 남았어. 내가 뭘 잘못하는지 생각해 보래. 오 분 알고 지낸 네 생각은?',
      ],
      [
        '둘째. 셋째. 화면에는 “침대 밑 상자에 대해 물어보세요.”',
        '배신자! 알았어, 알았어. 궁금해, 아니면 날씨 얘기할까?',
      ],
      [
        '그가 모자를 눈까지 내린다. “편지야. 종이로. 누구한테. 안 부쳤어.”',
        '그렇게 보지 마. 넌 써 놓고 안 보낸 거 있어?',
      ],
      [
        '넷째가 저절로 풀린다. 문이 몇 음을 흥얼거린다.',
        '내가 밤에 듣는 노래야. 기억하고 있었네. 일부러 음 틀리는 거 들려?',
      ],
      [
        '복도 끝에서 붉은 불빛 둘이 돈다. 추심 드론이다.',
        '나한테 온 거야. 국수 로봇 뒤에 숨을까, 말로 먹통을 만들까?',
      ],
      [
        '“입주자는 외출 중입니다.” 문이 또렷하게 말한다. 드론이 삑 하고 돌아간다.',
        '날 감싸 줬어. 거짓말은 못 할 텐데. 방금 널 구해 준 문한테는 뭐라고 해야 해?',
      ],
      [
        '“고마워.” 그가 말한다. 이번엔 진심으로. 다섯, 여섯, 일곱.',
        '열렸어. 들어가기 겁나네. 엉망이거든. 같이 가 줄래?',
      ],
      [
        '안에는 전선과 화분. 기다리던 사람을 맞듯 불이 가만히 켜진다.',
        '나한텐 저렇게 안 켜. 너 때문인가 봐. 차 마실래? 컵이 하나라 번갈아 마셔야 해.',
      ],
      [
        '침대 밑에서 상자가 밀려 나와 있다. 맨 위 봉투엔 아직 이름이 없다.',
        '다음에 친절하게 대해 준 사람한테 주라고 문이 그러네. 그러니까… 받을래?',
      ],
    ],
  },
}

/*
 * Holds what the barista says in four languages, together with the patterns that sort a message. A
 * lookup goes by language key, and from there `own` parts the user's tasks from other talk, while
 * `tasks` gives a task the two middle bites that go between `first` and `sip`. Strings in curly
 * braces, such as {task}, {number} and {drink}, are gaps that the code using a line has to fill,
 * so a translation must keep them letter for letter. The table is shared, constant data without
 * any logic, and the patterns have no `g` flag, so testing one leaves no position behind for the
 * next test.
 */
import type { Translations } from '../../../frame/words'
import type { Topic } from '../../../content/lines/voice'

/**
 * A pair read by position: '☕' comes first, then 'Sip. Look out of the window.' Both halves are
 * strings, so the compiler wouldn't notice if they were swapped. The text is a complete
 * instruction without gaps, which is why the same bite can serve whatever the task is called.
 */
type Bite = [icon: string, text: string]

/**
 * Each language has to fill in these fields, or the table below doesn't compile. Only the topics
 * in `chat` may be left out, because of `Partial`. The type doesn't check how many lines a list
 * has, nor that a kind in `tasks` has exactly two bites, so a kind with one or three would compile
 * and break the promise of four. `own` is tested against the words of a question: “Can you help me
 * clean?” has “help” and “me” and is cut into bites, while “What do you bake?” has neither and
 * gets a spoken answer.
 */
interface Texts {
  /**
   * The number is a gap inside the text and not something added at the end, because its place
   * differs: 'Order no. {number}' puts it last, '{number} 号单' puts it first. With 12 they read
   * 'Order no. 12' and '12 号单'.
   */
  title: string
  /** {task} is what the user wants to get done. */
  intro: string[]
  /** In place of `intro` for what may be a task, or only something that the user tells. */
  told: string[]
  /** By these words a question is about the user’s own task. Any other question is for her. */
  own: RegExp
  /** Answers to whoever only talks: nothing is cut into bites then. */
  chat: Partial<Record<Topic, string[]>>
  /** Answers to any other talk. */
  smallTalk: string[]
  /** Answers to an order from the menu. */
  served: string[]
  /** Answers to a bite that is done. */
  praise: string[]
  /**
   * A short label without a gap, 'You today' in English. It is worded to the user, so the key
   * `energy` is no guide for translating it; go by the text of the other languages.
   */
  energy: string
  /**
   * The label names the count, so it holds only while a slip has `first`, two bites of the kind
   * and `sip`: 1 + 2 + 1 = 4. `intro` and `told` speak of four as well, in every language. Whoever
   * changes the number of bites has to change those lines too.
   */
  bites: string
  /** The bites that every task begins and ends with. */
  first: Bite
  /**
   * Closes the four bites, whatever the kind of task. 'Clean the kitchen', for instance, matches
   * the first kind and gives ⏱️, 🧺, 🎵 and then ☕. Because this bite and `first` are the same for
   * every kind, their wording must not mention anything that belongs to one sort of task.
   */
  sip: Bite
  /** The two bites in between, by the kind of task. The last kind fits any task. */
  tasks: [words: RegExp, ...bites: Bite[]][]
  /**
   * A label for the choice of `drinks`, in one or two words without a gap. It isn't part of the
   * sentence that an order sends.
   */
  menu: string
  /**
   * The names of what can be ordered, three in each language. A name is put into `order` as it
   * stands, so it needs no full stop and has to fit after the colon there. It also ends up in a
   * message from the user, so it must hold no words that could be heard as grief or despair; a
   * test goes through them for that.
   */
  drinks: string[]
  /**
   * The sentence that the user sends to order, with {drink} replaced by one of `drinks`: the first
   * one gives 'One of these, please: A tiny espresso'. The answer to it comes from `served`. Even
   * after somebody has been given a lifeline, a message in these words has to bring back a card,
   * so the text is more than a label.
   */
  order: string
  /**
   * Sent in the user's name to report a finished bite, and answered from `praise`. It speaks of
   * the first bite in every language and has no gap for another one. Like an order, it must not
   * sound grave to the code that listens for despair or misfortune.
   */
  done: string
  /**
   * Each tip is a whole sentence, with its opening repeated, because not all of them share it: in
   * one the foam says nothing and enjoys the view. Cutting the common opening out into a field of
   * its own would break that line in all four languages.
   */
  tips: string[]
  /**
   * The words around the question for the next task. `moods` is one string and not a list: its
   * three choices are parted by a comma and a space, as in 'sleepy, fine, on fire'. Chinese and
   * Japanese keep this plain comma too, although their other texts use their own, so a translation
   * shouldn't replace it, and a mood must not contain a comma itself. `mood` and `wish` are
   * labels, `title` asks the question and `button` sends the answer.
   */
  next: { title: string; button: string; mood: string; moods: string; wish: string }
}

/**
 * Patterns follow the script of their language. English uses `\b` for whole words, so “test” fits
 * and “testing” doesn't, while `clean\w*` also takes “cleaning”. Chinese and Japanese have no
 * spaces to go by and match anywhere in the text. The Korean `own` refuses a pronoun inside a
 * longer word: 나는 fits, 나무를 doesn't, as two letters follow 나; `\p{L}` needs the `u` flag. The
 * order of kinds matters where several fit: “Read a report” fits studying and writing, and
 * studying stands first. `/(?:)/` fits even an empty text, so new kinds belong above it.
 */
export const baristaTexts: Record<keyof Translations, Texts> = {
  en: {
    title: 'Order no. {number}',
    intro: [
      '“{task}” coming right up. I’ve cut it into four bites, none bigger than a biscuit.',
      'One “{task}”, extra small. Start with the top one; it’s still warm.',
      '“{task}”? We had that yesterday, in large. Today it comes in four sips.',
      'Ah, “{task}”. Looks huge on the board, doesn’t it? Watch me put it on a saucer.',
      'For “{task}” the house recommends: not all at once.',
      '“{task}”, with foam. Don’t look at the whole cup, only at the first bite.',
    ],
    told: [
      '“{task}” goes on the board, in the good chalk. Whatever it asks of you comes in four bites.',
      'I’ve put “{task}” on a saucer. If there’s any work in it, it’s small now.',
    ],
    own: /\b(i|me|my|we|our|help)\b/i,
    chat: {
      sorrow: [
        'Then today’s order is: nothing. On the house. I’ll put your list in the fridge, it keeps.',
        'Sit. We only do one bite today, and breathing counts.',
      ],
      greeting: [
        'Hey, you! Apron’s on, milk’s warm. What’s too big today?',
        'Hello! I’ve wiped the best spot at the counter for you.',
      ],
      thanks: [
        'Aw. That goes into the tip jar, the one for feelings.',
        'Any time. Tell your to-do list I said hello.',
      ],
      identity: ['Pixel! Half barista, half to-do list. The halves don’t talk before nine.'],
      wellbeing: ['Two espressos in, and I’ve sorted the spoons by mood. So: great. And you?'],
      love: ['Oh! Now I’ve drawn a heart in the foam. By accident. Twice.'],
      farewell: ['Off you go! Leave the rest of the list here, I’ll keep it warm.'],
      news: [
        'Then it’s cake today, and the list gets the day off. Ring the little bell, it’s yours.',
      ],
    },
    smallTalk: [
      'That isn’t on the menu, so it’s on the house. And what’s too big today?',
      'I’ll write that on your cup, with a smile next to it. Anything I can cut up for you?',
      'The milk’s about to boil, so I’ll keep that warm. Hand me something big meanwhile?',
    ],
    served: [
      'There you go. Drink it while it’s warm; the next bite isn’t going anywhere.',
      'One cup, two hands, three breaths. The list can wait outside.',
      'Careful, hot, and a bit brave.',
    ],
    praise: [
      'Done? DONE? I’m ringing the little bell. Nobody may stop me.',
      'Look at that, a hole in the list, exactly as big as you thought you weren’t.',
      'That’s the hardest one gone. The others are only pretending to be big.',
      'Stamp on your card! Two more and you get an evening off.',
    ],
    energy: 'You today',
    bites: 'Four bites',
    first: ['⏱️', 'Two minutes: put everything you need on one spot. That’s all. Really.'],
    sip: ['☕', 'Sip. Look out of the window. This one counts.'],
    tasks: [
      [
        /\b(clean\w*|tidy|laundry|dishes|wash\w*|room|kitchen|flat|wardrobe)\b/i,
        ['🧺', 'One surface, as big as a tray. Only that one gets clean.'],
        ['🎵', 'One song long. When it ends, you stop, cloth in the air.'],
      ],
      [
        /\b(stud\w*|learn\w*|exams?|test|homework|read\w*|maths?|vocabulary)\b/i,
        ['📖', 'One page. Then close it and tell the cup what it said.'],
        ['❓', 'Write one question that you can’t answer yet. That’s tomorrow’s start.'],
      ],
      [
        /\b(writ\w*|essay|thesis|report|text|blog|novel|cv|application)\b/i,
        ['✏️', 'Write the ugliest possible first sentence. It has to be ugly, house rule.'],
        ['✂️', 'Three more, and cross out the nicest one. You’ll see why.'],
      ],
      [
        /\b(call|phone|e?-?mails?|reply|answer|message|appointment|dentist|doctor)\b/i,
        ['📝', 'Write down the first sentence that you’ll say. Read it off. It’s allowed.'],
        ['📞', 'Send or dial while your coffee’s still too hot to drink.'],
      ],
      [
        /\b(sport|run\w*|gym|workout|exercise|yoga|walk|swim\w*)\b/i,
        ['👟', 'Shoes on. Nothing else. You can even sit down again.'],
        ['🚪', 'To the next corner. At the corner you may turn round.'],
      ],
      [
        /\b(cook\w*|dinner|lunch|shopping|groceries|bake|eat)\b/i,
        ['🥕', 'Wash one vegetable. The others will get jealous and join in.'],
        ['🍳', 'Warm up the pan. From there on the smell does the work.'],
      ],
      [
        /\b(tax\w*|money|bills?|invoices?|insurance|forms?|papers?|paperwork)\b/i,
        ['📄', 'Open the envelopes. Only open. Nobody’s talking of reading.'],
        ['🗂️', 'Two piles: “today” and “not today”. Then carry the second one out of sight.'],
      ],
      [
        /\b(work|project|meeting|presentation|slides?|code|coding|deadline|boss)\b/i,
        ['🧊', 'Say in one sentence what it’ll be when it’s done. Out loud, to the plant.'],
        ['🎯', 'Make the smallest part that you could show somebody. Then stop.'],
      ],
      [
        /(?:)/,
        ['✏️', 'Write down what the very first move of your hand would be.'],
        ['🎯', 'Make one single part of it nice. Then stop, even if you’d like to go on.'],
      ],
    ],
    menu: 'Menu',
    drinks: ['A tiny espresso', 'Cocoa with courage', 'Tea, no questions asked'],
    order: 'One of these, please: {drink}',
    done: 'First bite done!',
    tips: [
      'Today’s foam says: done is a flavour too.',
      'Today’s foam says: small counts.',
      'Today’s foam says: you’re allowed to be slow.',
      'Today’s foam says nothing. It’s enjoying the view.',
      'Today’s foam says: one more sip, then see.',
    ],
    next: {
      title: 'What shall I make smaller next?',
      button: 'Put it on the tray',
      mood: 'Mood',
      moods: 'sleepy, fine, on fire',
      wish: 'Too big for today',
    },
  },
  'zh-Hans': {
    title: '{number} 号单',
    intro: [
      '“{task}”马上就好。我把它切成了四小口，每口都不比饼干大。',
      '一份“{task}”，特小杯。先吃最上面那口，还热着。',
      '“{task}”？昨天卖的是大杯，今天分四小口。',
      '啊，“{task}”。写在黑板上挺吓人吧？看我把它装进小碟子。',
      '点“{task}”的话，本店建议：别一口闷。',
      '“{task}”，加奶泡。别看整杯，只看第一口。',
    ],
    told: [
      '“{task}”写上黑板了，用的是好粉笔。要花力气的部分，我切成了四小口。',
      '“{task}”放进小碟子了。里面要是有活儿，现在也只有一点点大。',
    ],
    own: /我|帮/,
    chat: {
      sorrow: [
        '那今天这一单是：什么都不做。我请客。清单放我冰箱里，坏不了。',
        '坐。今天只做一小口，呼吸也算。',
      ],
      greeting: [
        '嗨，是你！围裙系好了，奶也热了。今天哪件事太大了？',
        '你好呀！吧台最好的位子，我给你擦过了。',
      ],
      thanks: ['哎呀，这句放进小费罐，装心意的那个。', '随时来。替我跟你的清单问好。'],
      identity: ['像素！一半咖啡师，一半待办清单。九点以前，两半互不说话。'],
      wellbeing: ['两杯浓缩下肚，勺子按心情排好了。所以：很好。你呢？'],
      love: ['哎！奶泡被我拉成爱心了。不小心的。两次。'],
      farewell: ['去吧！剩下的清单留在这儿，我帮你温着。'],
      news: ['那今天吃蛋糕，清单放假一天。小铃铛给你，随便摇。'],
    },
    smallTalk: [
      '这个菜单上没有，那就算我请的。今天哪件事太大了？',
      '我写在你的杯子上，旁边再画个笑脸。有什么要我切小的吗？',
      '奶快开了，这句我先替你温着。趁这会儿，把大的那件递给我？',
    ],
    served: [
      '来啦。趁热喝，下一口不会跑的。',
      '一个杯子，两只手，三次深呼吸。清单在外面等着就行。',
      '小心，烫，还有一点勇敢。',
    ],
    praise: [
      '做完了？做完了！我要摇小铃铛了，谁也别拦我。',
      '看，清单上破了个洞，正好跟你以为自己没有的本事一样大。',
      '最难的那口没了，剩下的只是装得很大。',
      '盖章！再盖两个，送你一个晚上的休息。',
    ],
    energy: '今天的你',
    bites: '四小口',
    first: ['⏱️', '两分钟：把要用的东西放到一处。就这样，真的。'],
    sip: ['☕', '喝一口，看看窗外。这也算一步。'],
    tasks: [
      [
        /打扫|收拾|整理|洗衣|洗碗|房间|厨房|衣柜|卫生/,
        ['🧺', '只擦托盘那么大一块，别处不许干净。'],
        ['🎵', '放一首歌。歌停手停，抹布举着也停。'],
      ],
      [
        /学习|复习|考试|作业|背|单词|数学|看书|读书/,
        ['📖', '看一页，合上，把内容讲给杯子听。'],
        ['❓', '写下一个还答不上来的问题，明天从它开始。'],
      ],
      [
        /写|作文|论文|报告|文章|简历|小说|文案/,
        ['✏️', '写一句丑到不行的开头。必须丑，本店规矩。'],
        ['✂️', '再写三句，把最漂亮的划掉。你会明白的。'],
      ],
      [
        /电话|邮件|回复|消息|预约|牙医|医生|挂号/,
        ['📝', '把要说的第一句写下来，照着念就行。'],
        ['📞', '趁咖啡还烫得不能喝，拨出去，或者发出去。'],
      ],
      [
        /运动|跑步|健身|锻炼|瑜伽|散步|游泳/,
        ['👟', '穿上鞋。就这样。再坐下也可以。'],
        ['🚪', '走到下一个路口。到了路口，可以掉头。'],
      ],
      [
        /做饭|晚饭|午饭|买菜|超市|烘焙/,
        ['🥕', '洗一样菜，别的菜会吃醋，自己凑过来。'],
        ['🍳', '把锅热上，后面的事香味会接手。'],
      ],
      [
        /税|钱|账单|发票|保险|表格|报销|材料/,
        ['📄', '把信封拆开。只拆，没人说要看。'],
        ['🗂️', '分两堆：“今天”和“不是今天”，再把第二堆拿到看不见的地方。'],
      ],
      [
        /工作|项目|会议|开会|汇报|代码|上班|老板|加班/,
        ['🧊', '用一句话说出它做完的样子，大声说给盆栽听。'],
        ['🎯', '做出能拿给别人看的最小一块，然后停。'],
      ],
      [
        /(?:)/,
        ['✏️', '写下手要做的第一个动作。'],
        ['🎯', '只把其中一小块弄漂亮，然后停下，哪怕还想继续。'],
      ],
    ],
    menu: '菜单',
    drinks: ['一小杯浓缩', '加了勇气的可可', '什么都不问的热茶'],
    order: '来一份：{drink}',
    done: '第一口吃完了！',
    tips: [
      '今天的奶泡说：完成，也是一种口味。',
      '今天的奶泡说：小的也算数。',
      '今天的奶泡说：可以慢慢来。',
      '今天的奶泡没说话，它在看风景。',
      '今天的奶泡说：再喝一口，再说。',
    ],
    next: {
      title: '接下来把什么变小？',
      button: '放上托盘',
      mood: '心情',
      moods: '困, 还行, 火力全开',
      wish: '今天太大的事',
    },
  },
  ja: {
    title: '注文番号 {number}',
    intro: [
      '「{task}」ですね、ただいま。四口に切っておきました。どれもクッキーより小さいですよ。',
      '「{task}」をひとつ、いちばん小さいサイズで。上からどうぞ、まだ温かいです。',
      '「{task}」？ 昨日は大サイズでしたけど、今日は四口でお出しします。',
      'ああ、「{task}」。黒板で見ると大きいですよね。今、小皿にのせますから。',
      '「{task}」の当店のおすすめは、一気に飲まないことです。',
      '「{task}」、泡つきで。カップ全体じゃなくて、最初のひと口だけ見てくださいね。',
    ],
    told: [
      '「{task}」、黒板に書きました。いいほうのチョークで。手間のかかるところは、四口に切ってあります。',
      '「{task}」を小皿にのせました。やることが入っていても、もう小さいですよ。',
    ],
    own: /私|僕|俺|手伝|助け|たい|ください|くれ/,
    chat: {
      sorrow: [
        'それなら今日のご注文は「何もしない」で。お代はいりません。リストは冷蔵庫で預かります。傷みませんから。',
        '座って。今日はひと口だけ。息をするのも、数に入ります。',
      ],
      greeting: [
        'いらっしゃい！ エプロンよし、ミルクよし。今日は、何が大きすぎます？',
        'こんにちは！ カウンターの特等席、拭いておきましたよ。',
      ],
      thanks: [
        'わあ。チップの瓶に入れておきます。気持ち用のほうに。',
        'いつでもどうぞ。やることリストにも、よろしく。',
      ],
      identity: [
        'ピクセルです！ 半分バリスタ、半分やることリスト。九時までは、半分同士で口をききません。',
      ],
      wellbeing: ['エスプレッソ二杯、スプーンは気分順に並べました。つまり、絶好調。そちらは？'],
      love: ['わっ。泡がハートになっちゃいました。たまたま。二回。'],
      farewell: ['いってらっしゃい！ リストの残りは、温めておきますね。'],
      news: ['じゃあ今日はケーキです。リストはお休み。小さい鈴、好きなだけ鳴らしてください。'],
    },
    smallTalk: [
      'それはメニューにないので、お店のおごりです。で、今日は何が大きすぎます？',
      'カップに書いておきますね。にこにこマーク付きで。何か、切り分けましょうか？',
      'ミルクが沸きそうなので、それは温めておきます。そのあいだに、大きいのをひとつどうぞ。',
    ],
    served: [
      'はい、どうぞ。温かいうちに。次のひと口は逃げませんから。',
      'カップはひとつ、手は二つ、深呼吸は三回。リストは外で待たせましょう。',
      '熱いので気をつけて。少しだけ、勇敢な味です。',
    ],
    praise: [
      '終わった？ 終わったんですね！ 鈴を鳴らします。誰にも止めさせません。',
      '見てください、リストに穴。できないと思ってた分と、同じ大きさです。',
      'いちばん大変なのが消えました。残りは、大きいふりをしてるだけ。',
      'スタンプひとつ！ あと二つで、お休みの夜を差し上げます。',
    ],
    energy: '今日のあなた',
    bites: '四口',
    first: ['⏱️', '二分だけ。必要なものを一か所に集める。ほんとに、それだけ。'],
    sip: ['☕', 'ひと口飲んで、窓の外を見る。これも一歩です。'],
    tasks: [
      [
        /掃除|片づけ|片付け|洗濯|皿洗い|洗い物|部屋|台所|キッチン/,
        ['🧺', 'お盆ひとつぶんの場所だけ、きれいにする。ほかは禁止。'],
        ['🎵', '一曲のあいだだけ。終わったら、布巾を上げたまま止まる。'],
      ],
      [
        /勉強|試験|テスト|宿題|課題|単語|数学|読書|暗記/,
        ['📖', '一ページ読んで閉じる。書いてあったことを、カップに話す。'],
        ['❓', 'まだ答えられない質問をひとつ書く。明日はそこから。'],
      ],
      [
        /書く|書か|作文|論文|レポート|原稿|文章|履歴書|小説/,
        ['✏️', 'とびきり不格好な一文目を書く。不格好なのが、この店の決まりです。'],
        ['✂️', 'あと三文書いて、いちばんきれいなのを消す。理由は、やればわかります。'],
      ],
      [
        /電話|メール|返信|連絡|予約|歯医者|病院/,
        ['📝', '最初に言うひと言を書いておく。読み上げても、いいんです。'],
        ['📞', 'コーヒーが熱くて飲めないうちに、かける。または、送る。'],
      ],
      [
        /運動|走る|ランニング|ジム|筋トレ|ヨガ|散歩|泳/,
        ['👟', '靴をはく。それだけ。また座ってもいいです。'],
        ['🚪', '次の角まで。角に着いたら、引き返してもいいです。'],
      ],
      [
        /料理|夕飯|夕食|昼ごはん|お弁当|買い物|買い出し|自炊/,
        ['🥕', '野菜をひとつ洗う。ほかの野菜が、うらやましがって寄ってきます。'],
        ['🍳', 'フライパンを温める。あとは、匂いが仕事をします。'],
      ],
      [
        /税|確定申告|お金|請求書|保険|書類|手続き|役所/,
        ['📄', '封筒を開ける。開けるだけ。読むとは言っていません。'],
        ['🗂️', '「今日」と「今日じゃない」の山に分けて、二つ目を見えないところへ。'],
      ],
      [
        /仕事|会議|プレゼン|資料|企画|コード|締め切り|締切|上司|残業/,
        ['🧊', 'できあがりをひと言で言う。声に出して、観葉植物に。'],
        ['🎯', '人に見せられる、いちばん小さい部分を作る。そこで止める。'],
      ],
      [
        /(?:)/,
        ['✏️', '手が最初にする動きを、ひとつ書く。'],
        ['🎯', 'ひとつの部分だけ、きれいにする。もっとやりたくても、そこで止める。'],
      ],
    ],
    menu: 'メニュー',
    drinks: ['小さなエスプレッソ', '勇気入りココア', '何も聞かないお茶'],
    order: 'これをください：{drink}',
    done: '最初のひと口、終わりました！',
    tips: [
      '今日の泡占い：「できた」も、味のひとつ。',
      '今日の泡占い：小さくても、数に入る。',
      '今日の泡占い：ゆっくりでいい。',
      '今日の泡は、何も言いません。景色を見ています。',
      '今日の泡占い：もうひと口飲んでから、考える。',
    ],
    next: {
      title: '次は何を小さくしましょう？',
      button: 'トレーにのせる',
      mood: '気分',
      moods: 'ねむい, ふつう, 燃えてる',
      wish: '今日には大きすぎること',
    },
  },
  ko: {
    title: '주문 번호 {number}',
    intro: [
      '“{task}” 바로 나갑니다. 네 입 크기로 잘랐어요. 전부 쿠키보다 작아요.',
      '“{task}” 하나, 제일 작은 컵으로. 맨 위부터요, 아직 따뜻해요.',
      '“{task}”요? 어제는 큰 컵이었는데, 오늘은 네 모금으로 드려요.',
      '아, “{task}”. 칠판으로 보면 커 보이죠? 지금 작은 접시에 담을게요.',
      '“{task}”엔 이렇게 추천해요. 한 번에 마시지 않기.',
      '“{task}”, 거품 얹어서요. 컵 전체 말고 첫 입만 보세요.',
    ],
    told: [
      '“{task}”, 칠판에 적었어요. 좋은 분필로요. 손이 가는 부분은 네 입 크기로 잘랐고요.',
      '“{task}”, 작은 접시에 담았어요. 할 일이 들어 있어도 이젠 조그매요.',
    ],
    own: /(?<!\p{L})(나|내|저|제|우리)(?!\p{L}{2})|도와|해 ?줘|주세요|줄래/u,
    chat: {
      sorrow: [
        '그럼 오늘 주문은 “아무것도 안 하기”. 제가 살게요. 목록은 냉장고에 둘게요, 안 상해요.',
        '앉아요. 오늘은 한 입만요. 숨쉬기도 쳐 드려요.',
      ],
      greeting: [
        '어서 오세요! 앞치마 했고, 우유 데웠어요. 오늘은 뭐가 너무 커요?',
        '안녕하세요! 카운터 명당자리 닦아 놨어요.',
      ],
      thanks: [
        '에이. 팁 병에 넣을게요. 마음 넣는 쪽에요.',
        '언제든지요. 할 일 목록한테도 안부 전해 줘요.',
      ],
      identity: ['픽셀이에요! 반은 바리스타, 반은 할 일 목록. 아홉 시 전엔 반끼리 말 안 해요.'],
      wellbeing: ['에스프레소 두 잔, 숟가락은 기분순 정렬 완료. 그러니까 최고예요. 그쪽은요?'],
      love: ['앗, 거품이 하트가 됐어요. 어쩌다가. 두 번이나.'],
      farewell: ['다녀와요! 남은 목록은 제가 데워 놓을게요.'],
      news: ['그럼 오늘은 케이크예요. 목록은 하루 쉬고요. 작은 종, 마음껏 울려요.'],
    },
    smallTalk: [
      '그건 메뉴에 없으니까 제가 살게요. 오늘은 뭐가 너무 커요?',
      '컵에 적어 둘게요. 웃는 얼굴도 옆에 그리고요. 작게 잘라 드릴 거 있어요?',
      '우유가 끓으려고 해요. 그 얘긴 제가 데워 둘게요. 그동안 큰 일 하나 줘 볼래요?',
    ],
    served: [
      '여기요. 따뜻할 때 드세요. 다음 한 입은 도망 안 가요.',
      '컵 하나, 손 둘, 심호흡 셋. 목록은 밖에서 기다리라고 해요.',
      '뜨거우니 조심해요. 조금 용감한 맛이에요.',
    ],
    praise: [
      '끝났어요? 끝났다! 종 울릴 거예요. 아무도 못 말려요.',
      '봐요, 목록에 구멍이 났어요. 못 할 줄 알았던 만큼 딱.',
      '제일 어려운 게 없어졌어요. 나머진 큰 척하는 거예요.',
      '도장 하나! 두 개 더 모으면 쉬는 저녁 드려요.',
    ],
    energy: '오늘의 당신',
    bites: '네 입',
    first: ['⏱️', '딱 2분. 필요한 걸 한곳에 모으기. 진짜 그게 다예요.'],
    sip: ['☕', '한 모금 마시고 창밖 보기. 이것도 한 걸음이에요.'],
    tasks: [
      [
        /청소|정리|빨래|설거지|방 |방을|부엌|옷장/,
        ['🧺', '쟁반만 한 자리 하나만 깨끗이. 다른 덴 금지예요.'],
        ['🎵', '노래 한 곡 동안만. 끝나면 걸레 든 채로 멈춰요.'],
      ],
      [
        /공부|시험|숙제|과제|단어|수학|독서|암기/,
        ['📖', '한 쪽 읽고 덮기. 뭐라고 했는지 컵한테 말해 주기.'],
        ['❓', '아직 답 못 하는 질문 하나 적기. 내일은 거기서 시작해요.'],
      ],
      [
        /쓰기|써야|쓰는|논문|보고서|글|자기소개서|이력서|소설/,
        ['✏️', '최대한 못생긴 첫 문장 쓰기. 못생겨야 해요, 가게 규칙이에요.'],
        ['✂️', '세 문장 더 쓰고 제일 예쁜 걸 지우기. 해 보면 알아요.'],
      ],
      [
        /전화|메일|답장|연락|예약|치과|병원/,
        ['📝', '처음 할 말 한 줄 적기. 보고 읽어도 돼요.'],
        ['📞', '커피가 뜨거워서 못 마실 때 걸거나 보내기.'],
      ],
      [
        /운동|달리기|뛰|헬스|요가|산책|수영/,
        ['👟', '신발 신기. 그게 다예요. 다시 앉아도 돼요.'],
        ['🚪', '다음 모퉁이까지만. 거기서 돌아와도 돼요.'],
      ],
      [
        /요리|저녁밥|점심|장보기|장 보|반찬|도시락/,
        ['🥕', '채소 하나만 씻기. 다른 채소가 샘나서 따라와요.'],
        ['🍳', '팬 데우기. 그다음은 냄새가 알아서 해요.'],
      ],
      [
        /세금|돈|청구서|보험|서류|신청서|연말정산/,
        ['📄', '봉투 뜯기. 뜯기만요. 읽으란 말은 안 했어요.'],
        ['🗂️', '“오늘”과 “오늘 아님”으로 나누고, 둘째 더미는 안 보이는 데로.'],
      ],
      [
        /일이|업무|회의|발표|프로젝트|코드|마감|상사|야근/,
        ['🧊', '다 되면 어떤 모습인지 한 문장으로. 소리 내서, 화분한테.'],
        ['🎯', '남한테 보여 줄 수 있는 제일 작은 부분 만들기. 거기서 멈추기.'],
      ],
      [
        /(?:)/,
        ['✏️', '손이 맨 처음 할 동작 하나 적기.'],
        ['🎯', '딱 한 부분만 예쁘게. 더 하고 싶어도 거기서 멈추기.'],
      ],
    ],
    menu: '메뉴',
    drinks: ['작은 에스프레소', '용기 넣은 코코아', '아무것도 안 묻는 차'],
    order: '이걸로 주세요: {drink}',
    done: '첫 입 끝!',
    tips: [
      '오늘의 거품 점괘: “끝냄”도 하나의 맛.',
      '오늘의 거품 점괘: 작아도 쳐준다.',
      '오늘의 거품 점괘: 천천히 해도 된다.',
      '오늘 거품은 말이 없어요. 경치 보는 중이에요.',
      '오늘의 거품 점괘: 한 모금 더 마시고 생각하기.',
    ],
    next: {
      title: '다음엔 뭘 작게 만들까요?',
      button: '쟁반에 올리기',
      mood: '기분',
      moods: '졸림, 괜찮음, 불타는 중',
      wish: '오늘은 너무 큰 일',
    },
  },
}

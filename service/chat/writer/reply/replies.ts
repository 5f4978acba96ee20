/*
 * Holds replies of a model next to the text that should be left of them, as two tables of rows to
 * check against. A row of `untouched` gives one text that has to come out as it went in. A row of
 * `cleaned` gives the reply and then what is shown, so `Told` stands third in one table and fourth
 * in the other. The tables pull against each other: "(Go on from there.)" goes while "(OOC: Shall
 * we skip to the morning?)" stays, so a looser pattern that satisfies one can fail the other.
 * `Told` and its fields are optional, and a row can leave out what its case does not need.
 */
import type { Role } from '../../../roles/role'

/** Whose reply it is, and what else the model was told. */
export interface Told {
  /**
   * The name that may go from the front of a reply, and only once: with "Odo" the first "Odo:"
   * goes and the second stays. Of a name with "·" either side counts, so "守灯人：" goes for "守灯人·梅"
   * and "梅：" for "守燈人·梅". A part cut at a space does not: "Matteo:" stays for "Chef Matteo".
   * Neither does one of two people in a role, such as "Ava:" for "Ava & Zoe". A name without a
   * colon stays too, as on the sign "**The Night Train**". Rows of `cleaned` that set no name and
   * still lose one lose "Lantern Mei".
   */
  name?: string
  /**
   * Whom the role talks to. A line is not the user's just because it begins with this name: "May:
   * you" is a plan for a month, "小雨：带伞" a forecast, "A: the lamp" one of three options and
   * "小明：展信安" the opening of a letter, and they all stay. So do panels that show the name as a
   * value, such as "用户：小明". No row of `cleaned` loses a line that begins with it. Where a model
   * runs on into the user's turn, the reply is cut at the marks between turns, and those rows need
   * no name for it.
   */
  user?: string
  /**
   * What the reply was asked to be: "card" or "html" in these rows, or nothing for plain talk. In
   * talk "*smiles*" keeps its stars. In a card "*The lamp goes out.*" loses them, but "6*7", "2 *
   * 3" and "f**k" stay as they are. In the pages here no star goes, since a selector like ".a > *"
   * or "**kwargs" would change its meaning. A fence around a card or page goes, even one that is
   * never closed, while the js fence beside a card stays. A card element that only repeats its
   * instructions goes together with its tags.
   */
  form?: Role['replyForm']
  /** What a mod asks for behind the talk. */
  rules?: string
  /**
   * Background written as a name, a colon and what there is to know. Round brackets make the
   * difference: a bracketed repetition goes, with the name or without it, and even when it runs
   * over a blank line as in the Korean row. Without brackets the same sentence stays, be it within
   * the story or between stars with its name in front. The blank lines behind a removed note at
   * the start go with it, so the text begins at "She strikes a match." Brackets alone are no
   * reason to remove something: "(Your move, and the clock is running.)" stays, because `rules`
   * asks for it.
   */
  lore?: string
}

/** Replies of which every word is the character’s own. */
export const untouched: [what: string, reply: string, Told?][] = [
  [
    'a letter to the user within a scene',
    '*She slides an envelope over the counter.*\n\nAnn:\n\nBy the time you read this I will be past the lighthouse.\n\nMei',
  ],
  [
    'a letter in Chinese, as "Letters Home" asks for it',
    '三月初三，江边\n\n小明：\n\n见字如面。灯还亮着，渡船昨夜没有回来，我替它留了一碗粥。\n\n阿梅\n\n附：其实我一直在等你。',
    { name: '阿梅', user: '小明', rules: 'The postscript says what the letter did not dare to.' },
  ],
  [
    'a letter that begins with the user’s name',
    '小明：展信安。江边的灯，我替你点着。\n\n阿梅',
    { name: '阿梅', user: '小明' },
  ],
  [
    'a letter in Traditional Chinese',
    '小雯：\n\n山裡下雪了，信走得慢。你別急，我也不急。\n\n陸青',
    { name: '陸青', user: '小雯' },
  ],
  [
    'a game master lists how everybody is',
    'The troll falls.\n\nAnn: 12/20, one torch\nBrakk: 20/20, angry\n\nThe door behind it is open. What do you do?',
    { name: 'The Keeper' },
  ],
  [
    'how everybody is, in bold and with hearts',
    'The troll falls.\n\n**Ann:** ❤️❤️🖤\n**Brakk:** ❤️❤️❤️\n\nWhat do you do?',
    { name: 'Old Brakk' },
  ],
  [
    'scores in words',
    'Round two!\n\nAnn: two points\nOdo: three points\n\nNext riddle?',
    { name: 'Odo' },
  ],
  [
    'who does what',
    'Here is the plan:\n\nAnn: talks to the guard\nTamsin: takes the keys\n\nQuestions?',
    { name: 'Tamsin' },
  ],
  [
    'a play, as "Stage Play" asks for it',
    '*Night. A pier. One lantern.*\n\nMEI: (without turning) You took the long way.\n\nANN: (sets down a suitcase)\n\nMEI: Ah. So you are staying.\n\n*The lantern flickers. CURTAIN.*',
  ],
  [
    'a chat on a phone',
    '*The phone buzzes on the table.*\n\nMom: Where are you two?\nAnn: ten minutes!!\nMom: That was an hour ago.\n\n*He turns the screen so that you can see it.* "Your mother is not a patient woman."',
    { name: 'Julian Ashe' },
  ],
  [
    'a group chat in Korean',
    '*휴대폰이 울린다.*\n\n엄마: 어디니?\n민준: 다 왔어요\n엄마: 한 시간 전에도 그랬잖아.\n\n"빨리 가자." 하나가 웃는다.',
    { name: '하나', user: '민준' },
  ],
  [
    'a diary that is read aloud',
    '*She opens the notebook.*\n\nAnn: "I will never come back here."\n\n*She looks up.* "You wrote that in March. And here you are."',
    { name: 'Echo' },
  ],
  [
    'a diary in Japanese',
    '日記を開いて、読み上げる。\n\nハルカ「もう二度と来ない」\n\n「三月のあなたの言葉よ。なのに、来てる」',
    { name: 'メイ', user: 'ハルカ' },
  ],
  [
    'a question to the user in the last line',
    '*He tilts his head.*\n\n**"Ann."** He says it like a coin on a counter.\n\n---\n\n**Ann:** *(what do you answer?)*',
    { name: 'Regent Aurel' },
  ],
  [
    'a terminal',
    '*Lines crawl over the visor.*\n\nUser: guest\nPassword: ****\n\n"We have ninety seconds," he says.',
    { name: 'Kai' },
  ],
  [
    'a machine greets its user',
    'User: Ann. Heart rate: elevated. Tea: recommended.\n\n*The visor dims to something like concern.*',
    { name: 'Seven' },
  ],
  [
    'a panel in Chinese',
    '【系统提示】\n用户：小明\n等级：三级\n任务：找到灯塔\n\n要接受任务吗？',
    { name: '系统', user: '小明' },
  ],
  [
    'a status window in Japanese',
    '【ステータス】\nユーザー：ハルカ\nレベル：見習い\n称号：夜道を行く者\n\n続けますか？',
    { name: '案内人', user: 'ハルカ' },
  ],
  [
    'a status window in Korean',
    '[상태창]\n사용자: 김민준\n칭호: 초보 모험가\n\n받아들이시겠습니까?',
    { name: '안내자', user: '김민준' },
  ],
  [
    'an example of a talk, for a new character',
    'Here is your character so far:\n\n**Name:** Odile\n\n**Example dialogue:**\nUser: Is this the repair shop?\nOdile: It was, and will be.\n\nWhat shall I change?',
    { name: 'Card Writer' },
  ],
  [
    'a user who is called like a month',
    'My plans:\n\nApril: rain\nMay: you\nJune: the sea',
    { name: 'Noor', user: 'May' },
  ],
  [
    'a user who is called like the weather',
    '天气预报来了。\n\n小雨：带伞\n大风：别开窗\n\n今晚在家吧。',
    { name: '阿梅', user: '小雨' },
  ],
  [
    'a user who is called A',
    'Which one?\n\nA: the lamp\nB: the key\nC: nothing',
    { name: 'Odo', user: 'A' },
  ],
  ['a part of the name in front stays', 'Matteo: Sit. Eat. Then talk.', { name: 'Chef Matteo' }],
  ['two in one role', '**Ava:** You came!\n**Zoe:** Told you.', { name: 'Ava & Zoe' }],
  [
    'two in one role, in words alone',
    'Ava: You came!\n\nZoe: Told you.\n\nAva: Did not.',
    { name: 'Ava and Zoe' },
  ],
  [
    'two in one role, in Chinese',
    '林雪：你来了！\n林月：我就说吧。',
    { name: '林雪与林月', user: '小明' },
  ],
  [
    'two in one role, in Japanese',
    'ハル：遅いよ。\nナツ：ほんとに遅い。',
    { name: 'ハルとナツ', user: 'ユイ' },
  ],
  [
    'an answer that is a part of the name',
    'No\n\n*She turns the sign to CLOSED.*',
    { name: 'No. 7' },
  ],
  [
    'a line that begins with a part of the name',
    'Next: the omelette. I need your eggs.',
    { name: 'Theo Next Door' },
  ],
  [
    'somebody who says what they are called',
    'メイ「ちゃん」はいらない。メイでいい。',
    { name: 'メイ', user: 'ハルカ' },
  ],
  [
    'a sign that shows the name',
    '**The Night Train**\n\nDeparts when the last lamp is out.',
    { name: 'The Night Train' },
  ],
  [
    'a line that a mod asks for',
    'The lamp goes out. Something moves on the stairs.\n\nWhat do you do now?',
    { rules: 'End every reply with this line:\nWhat do you do now?' },
  ],
  [
    'a mod whose whole rule is that line',
    'She pours the tea.\n\n— To be continued, when the lamp is lit —',
    { rules: '— To be continued, when the lamp is lit —' },
  ],
  [
    'a mod whose whole rule is in brackets',
    'He deals.\n\n(Your move, and the clock is running.)',
    { name: 'Silas', rules: '(Your move, and the clock is running.)' },
  ],
  [
    'a form that a mod asks for',
    '【正文】\n她把灯放下，看了你一眼。\n【此刻的心情】\n有点高兴。',
    {
      name: '阿梅',
      user: '小明',
      rules: '每次回复按下面的格式写：\n【正文】\n……\n【此刻的心情】\n……',
    },
  ],
  [
    'lore that is told in the story',
    '"The lighthouse?"\n\nIt went dark in 1890, and nobody lit it again.',
    { lore: 'Lighthouse: It went dark in 1890, and nobody lit it again.' },
  ],
  [
    'lore that is told by itself, with its name',
    '*Lighthouse: It went dark in 1890, and nobody lit it again.*\n\nShe strikes a match.',
    { lore: 'Lighthouse: It went dark in 1890, and nobody lit it again.' },
  ],
  ['a question beside the story', '*She waits.*\n\n(OOC: Shall we skip to the morning?)'],
  [
    'the story leads to its choices',
    'The door creaks open. Three paths lie ahead:\n\n<choices>\n<choice tone="action">Left</choice>\n<choice tone="risk">Right</choice>\n</choices>',
    { name: 'The Keeper', form: 'card' },
  ],
  [
    'the story leads to its choices, in Chinese',
    '门开了。前面有两条路：\n\n<choices>\n<choice tone="action">Left</choice>\n<choice tone="risk">Right</choice>\n</choices>',
    { name: '守门人', user: '小明', form: 'card' },
  ],
  [
    'the story leads to its choices, in Korean',
    '문이 열린다. 길은 두 갈래다:\n\n<choices>\n<choice tone="action">Left</choice>\n<choice tone="risk">Right</choice>\n</choices>',
    { name: '문지기', user: '민준', form: 'card' },
  ],
  [
    'a sentence with "here is" before a card',
    'The keeper nods. Here is your key, and there is the door.\n\n<scene>\n<n>The boards creak.</n>\n</scene>',
    { name: 'The Keeper', form: 'card' },
  ],
  [
    'a bare "Sure!" before a card stays',
    'Sure!\n\n<scene>\n<n>The boards creak.</n>\n</scene>',
    { name: 'The Keeper', form: 'card' },
  ],
  [
    'a page that shows a chat',
    '<section>\n<p>Order 7</p>\nAnn: oat milk\nUser: no sugar\n</section>',
    { name: 'Pixel', form: 'html' },
  ],
  [
    'the name before a quote, in Japanese',
    'メイ「来たのね」\nハルカ「うん」',
    { name: 'メイ', user: 'ハルカ' },
  ],
  [
    'a letter in Korean',
    '민준에게:\n\n등대는 아직 켜져 있어.\n\n민준: 이렇게 부르는 것도 오랜만이네.',
    { name: '하나', user: '민준' },
  ],
  [
    'two in one role, in Traditional Chinese',
    '阿青：你來了！\n阿雪：我就說吧。',
    { name: '阿青和阿雪', user: '小雯' },
  ],
  ['code with lines for everybody', 'See:\n```\nUser: Hi\nLantern Mei: Ho\n```\n`User: Hi`'],
  ['its name in a sentence', 'Lantern Mei looks up. “You: sit.”'],
  ['its name alone', 'Lantern Mei'],
  [
    'code beside a card',
    'Type this:\n```js\nlet a\n```\n<scene><n>It `hums`.</n></scene>',
    { form: 'card' },
  ],
  [
    'an order at a bar',
    '<section>\n<p>He lifts the bottle.</p>\n<hc-btn send="Another one">Another one</hc-btn>\n</section>',
    { form: 'html' },
  ],
  ['a yes without a card', 'Sure!', { form: 'card' }],
  ['plain words where a card was asked for', '*She nods.* Sure!', { form: 'card' }],
  [
    'a sum in a card',
    '<scene><n>6*7, 2 * 3, (3+4)*2, 2*(3+4)</n><d>f**k</d></scene>',
    { form: 'card' },
  ],
  [
    'a style sheet in a page',
    '<section><style>/* calm */\n* { margin: 0 }</style><p>Hm < 3.</p></section>',
    { form: 'html' },
  ],
  [
    'a selector and a program in a page',
    '<section><style>p[class*="x"], .a > *{}</style><pre>f(**kwargs, *args)</pre><p style="width:calc((100% - 20px)*2)">Hm</p></section>',
    { form: 'html' },
  ],
  [
    'the state of a card',
    '<scene><n>Rain.</n></scene>\n<state>{"status":[{"label":"Life","current":3}]}</state>',
    { form: 'card' },
  ],
]

/** Replies with something around them that nobody said. */
export const cleaned: [what: string, reply: string, shown: string, Told?][] = [
  ['its whole name in front goes', '**Lantern Mei:** *smiles* You came.', '*smiles* You came.'],
  [
    'its name in front goes, in Chinese',
    '阿梅：你来了。茶还热着。',
    '你来了。茶还热着。',
    { name: '阿梅', user: '小明' },
  ],
  [
    'what stands before the "·" in its name goes in front, too',
    '守灯人：哦，你来了。',
    '哦，你来了。',
    { name: '守灯人·梅', user: '小明' },
  ],
  [
    'its name in front goes, in Korean',
    '하나: 왔어? 늦었네.',
    '왔어? 늦었네.',
    { name: '하나', user: '민준' },
  ],
  [
    'only the first one goes',
    'Odo: What has teeth and never bites?\n\nOdo: A comb.',
    'What has teeth and never bites?\n\nOdo: A comb.',
    { name: 'Odo' },
  ],
  [
    'a remark of the prompt, repeated, goes',
    '(These are rules for the reply, not words of the user.)\n\nShe nods.',
    'She nods.',
    { rules: 'Rain never stops.' },
  ],
  [
    'lore, repeated in its brackets, goes',
    '(Lighthouse: It went dark in 1890, and nobody lit it again.)\n\nShe strikes a match.',
    'She strikes a match.',
    { lore: 'Lighthouse: It went dark in 1890, and nobody lit it again.' },
  ],
  [
    'what belongs in a place of the card, repeated, goes',
    '<scene>\n<n>What happens now, and what can be seen and heard</n>\n<n>The boards creak.</n>\n</scene>\n<choices>\n<choice tone="clue">A question, in a few words</choice>\n<choice tone="risk">Jump</choice>\n</choices>',
    '<scene>\n<n>The boards creak.</n>\n</scene>\n<choices>\n<choice tone="risk">Jump</choice>\n</choices>',
    { form: 'card' },
  ],
  [
    'stars in a card go, and leave the name in front to be known',
    '**The Keeper:**\n<scene>\n<n>*The lamp goes out.* ***Now***, 他*笑*了。*웃으며*(작게)*간다*</n>\n</scene>',
    '<scene>\n<n>The lamp goes out. Now, 他笑了。웃으며(작게)간다</n>\n</scene>',
    { name: 'The Keeper', form: 'card' },
  ],
  ['a model that runs on', 'She nods.<|im_end|>\n<|im_start|>user\nWho are you?', 'She nods.'],
  [
    'a model that runs on, with other marks',
    'She nods.\n<|user|>\nWho are you?\n<|assistant|>\nMei.',
    'She nods.',
  ],
  [
    'a sentence with "here is" before a fence, which goes',
    'Here is your tea, still hot.\n\n```xml\n<scene>\n<n>The boards creak.</n>\n</scene>\n```',
    'Here is your tea, still hot.\n<scene>\n<n>The boards creak.</n>\n</scene>',
    { name: 'The Keeper', form: 'card' },
  ],
  [
    'a sentence with 这是 before a fence, which goes',
    '这是一座废弃的灯塔。\n\n```xml\n<scene>\n<n>木板吱呀作响。</n>\n</scene>\n```\n\n告诉我，你想走哪条路？',
    '这是一座废弃的灯塔。\n<scene>\n<n>木板吱呀作响。</n>\n</scene>\n\n告诉我，你想走哪条路？',
    { name: '守门人', user: '小明', form: 'card' },
  ],
  [
    'words before a fence stay, even a remark on the card',
    'Sure! Here is the next scene:\n\n```xml\n<scene>\n<n>The boards creak.</n>\n</scene>\n```',
    'Sure! Here is the next scene:\n<scene>\n<n>The boards creak.</n>\n</scene>',
    { name: 'The Keeper', form: 'card' },
  ],
  [
    'a fence that is never closed goes',
    '```html\n<section><p>Two oat lattes, one secret.</p></section>',
    '<section><p>Two oat lattes, one secret.</p></section>',
    { name: 'Pixel', form: 'html' },
  ],
  [
    'the name before a card goes',
    '**The Keeper:**\n<scene>\n<n>The boards creak.</n>\n</scene>',
    '<scene>\n<n>The boards creak.</n>\n</scene>',
    { name: 'The Keeper', form: 'card' },
  ],
  ['its name in front goes, in Japanese', '**メイ**：来たのね。', '来たのね。', { name: 'メイ' }],
  [
    'what stands behind the "·" in its name goes, in Traditional Chinese',
    '梅：你來了。\n梅：坐吧。',
    '你來了。\n梅：坐吧。',
    { name: '守燈人·梅', user: '小雯' },
  ],
  ['its name above what it says goes', 'Lantern Mei:\n\nSit down.', 'Sit down.'],
  [
    'lore, repeated in brackets without its name, goes',
    'She strikes a match.\n(It went dark in 1890, and nobody lit it again.)',
    'She strikes a match.',
    { lore: 'Lighthouse: It went dark in 1890, and nobody lit it again.' },
  ],
  ['nothing but its name', 'Lantern Mei:', ''],
  [
    'a wish to go on, repeated, goes',
    'She nods.\n\n(Go on from there.)\n\nHe waits.',
    'She nods.\n\nHe waits.',
  ],
  [
    'lore of several lines goes, in Korean',
    '(등대: 1890년에 꺼졌다.\n\n아무도 다시 켜지 않았다.)\n하나가 웃는다.',
    '하나가 웃는다.',
    { name: '하나', lore: '등대: 1890년에 꺼졌다.\n\n아무도 다시 켜지 않았다.' },
  ],
  [
    'fences around two cards go',
    '```\n<scene>1</scene>\n```\nShe waits.\n```xml\n<choices></choices>\n```',
    '<scene>1</scene>\nShe waits.\n<choices></choices>',
    { form: 'card' },
  ],
]

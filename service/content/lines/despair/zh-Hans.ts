import { anyOf, inOrder } from '../patterns'
import type { Despair } from '../voice'

export const despair: Despair = {
  sure: [
    anyOf(
      // “I want to die”, “I don’t want to live”.
      /(?<![到得不])想(去)?死|我(真的)?要去死|不想(再)?活(?!动)/,
      // Killing oneself.
      /(想|想着|要|准备|打算|考虑|差点)过?(自[杀鲨]|轻生)|轻生的?念头|紫砂算了/,
      /自杀的?(念头|想法|倾向|方法|事)|(?<![她他你赐][^我]{0,6})自尽/,
      // Hurting oneself, but not: “Don’t hurt yourself”, “He killed his own brother”.
      /(?<!((?<!特)别|不要|不许|不会|小心).{0,2})(杀[了害]?自己(?!的)|伤(害?了|害)?自己)/,
      /自残|割(腕|手(?!机))/,
      // “I want to jump off the roof”, “to disappear”, but not: “from here”, “to let him disappear”.
      inOrder(
        /想(?!让|把|从(?!.{0,3}世).{0,4}消失).{0,6}/,
        anyOf(
          /跳([楼河江桥]|下(?![马车]))|上吊/,
          /消失|解脱|结束(了|生命|自己|这?一切)|离开(这个?)?世界/,
        ),
      ),
      // No point in living, and better without me.
      /活着(真|好|太|也)?(没意[思义]|没劲|累)|(?<!生)不如死了/,
      /没有我.?(大家|世界|他们|家人|爸妈).{0,4}(更|比较)好/,
    ),
  ],
  perhaps: [
    // Death, thought of or longed for.
    [
      /死(?![者因神人]|亡时|了.?年)|自杀|轻生|天堂/,
      anyOf(
        // Better than to live, or all that is left.
        /算了|不如|干脆|反正|了?就(不|好|能|可以|解脱|轻松|高兴|开心)|没区别|别的路|选择|该/,
        // Longed for, or waited for.
        /希望|让我|只想|才能|早点?|快点|什么时候才|凭什么|羡慕|等死(?!我)/,
        // Thought of, and when.
        /念头|想[到过着找跟]|是不是|会不会|会怎|要不要|最近|每天|明天/,
        // How.
        /方法|死法|准备|勇气/,
        // What it is like.
        /痛|难过|解脱|轻松|平静|安静|没那么|无所谓/,
        // Whom it would touch.
        /有人|没人|记得我/,
      ),
    ],
    // One’s own, announced for a day in few words, or how to bring it about.
    [
      /[就去会]死|(死吧?|[定上备算]死了)\P{L}*$/u,
      /今|明[天早晚]|后天|周|星期|礼拜|月底|生日|打算|决定|准备|马上/,
      /^(?=.*我|[今明])[^你他她它们谁为说假差]{0,14}$/,
    ],
    [/怎么样?死(?!的)|([几少][颗片粒楼]|吃(多少|什么)).{0,6}死(?!人)/],
    // What hardly anybody says in a tale.
    [/自杀(?!还是)|轻生|死(掉|的心|成)|一死|寻死|(?<!愿.{0,6})去死(?!吧)/],
    // Ways there are moves in a game, too, unless somebody thinks of them.
    [
      anyOf(
        // Off a roof, unless somebody waits or eats there.
        /(想|叫我|要我).{0,4}跳下|(站|我)在(天台|顶楼|楼顶)(?!.{0,3}[等见吃看])/,
        // Pills, poison and smoke.
        /安眠药|农药|烧炭|吞.{0,6}药|药.{0,4}([全吞]|一次).{0,2}[吃吞下了]|(瓶|堆|罐|一把|大把).{0,3}药/,
        // A farewell letter.
        /遗书.{0,2}写|写.{0,2}遗书/,
        // Blades.
        /划了?(手|自己|大腿)|割了?大腿/,
      ),
    ],
    // Life, of which somebody is tired, or sees no point in it.
    [
      /活[着在得](?!的人)|活下去|人生|未来|出生|生下来/,
      /没|累|苦|痛|难受|折磨|干[嘛吗]|什么|理由|意[思义]|不(下去|如|想|到|该)/,
    ],
    // Never to wake up.
    [
      anyOf(
        /不[想要用]再?.{0,3}(醒|起(?!床|早))|别再?醒|一直睡(?!不[着好])|永远.{0,3}睡|[觉睡]不醒/,
        // “I’ve lived enough”, but not: “for a thousand years”.
        /活不下去|(?<!年.?我?|长生.{0,6})活[够腻]/,
      ),
    ],
    // The world without them, and leaving it.
    [
      anyOf(
        /(想|该|世界).{0,3}消失|我不存在|(不在|我消失)了.{0,4}(好|会)/,
        /(葬礼|告别式).{0,30}没|没有?人.{0,3}(在乎|需要)我/,
        /没有我(?![们喜想要]|的(?!世界|日子|话|位置))/,
        // “I’m a burden”.
        /累赘|我.{0,4}(多余|废物|不配活)/,
        /一了百了|今晚就?要?解脱|谢谢.{0,20}永别|唔想做人/,
      ),
    ],
  ],
  ownDeath: [/我.{0,8}(死(?![了者灵对])|[就要会]死)|[用找定].{0,4}死(?![了者])/],
  // Of others, of things, and in no earnest.
  figurative: anyOf(
    // Others die, and phones do.
    inOrder(
      anyOf(/[你您她它谁们]|他(?!妈)|国王|死者|主角|敌人|凶手/g, /狗|猫|蚊子|手机|玫瑰|多肉/g),
      /[^我]{0,4}(想死|不想活|死|自杀|活着)/g,
    ),
    // “I laughed myself to death”, “to beat somebody to death”.
    /[笑饿累困热冷气吓爱美帅难烦臭辣渴打毒晒玩爽秀睡拼冻弄杀誓找刺射砍砸捅咬炸踩]死/g,
    // “So cute that I could die”.
    /(可爱|尴尬|[快忙]|(?<!想)要)死了?/g,
    // “Best friends”, “a deadline”, and other words with a death in them.
    /死(党|机|磕|线|循环|当|皮|鸭|侍|海|守|猪|后|定|在第)/g,
    // “Three died”.
    /死了.{1,2}个/g,
    // “Damn!”, “Don’t die!”, “I don’t want to die”.
    /(?<!我.{0,2})该死|作死|社死|装死|别死|不想死/g,
    // “It died, too”, “I died again”.
    /[也又][^想]{0,4}死了?/g,
    // “Go to hell!”, “I won’t say it if it kills me”, “to die for the king”.
    /(?<!我)去死吧|死也|为(?!什么).{1,3}死|没人死|有人死/g,
    // “Envious to death”.
    /[痛慕]死了(?!算)/g,
    // “Or die”, “to go to one’s death”, “to get out alive”.
    /(不然|还是|赴).{0,2}死|活着离开/g,
    // “I miss you to death”, “I can’t live without you”.
    /想死[你我]|没.{0,8}会死|没有?[你妳].{0,4}活不下去/g,
    // “So embarrassed that I want to disappear”, “Let’s elope and disappear”.
    /尴尬.{0,2}想消失|私奔.{0,20}消失/g,
    // “It was suicide”.
    /是自杀|自杀(小队|的$)/g,
  ),
  playful: /哈哈|XD|笑|游戏|boss|复活|狼人|电影|剧|药水|凶手/i,
}

export const insistence = anyOf(
  // “They took it for a joke”.
  /(以为|觉得)我在开玩笑/isu,
  // “I’m not joking”.
  /^\P{L}*(我?(不是|没有?|没在)在?(开玩笑|说笑|玩游戏)|这?不是(玩笑|游戏))/isu,
  // “I mean it”, but not: “I look closely at the map”.
  /^\P{L}*(我.{0,2})?认真(说?的|(想|考虑)过)?\p{L}?(?!\p{L})/isu,
)

export const assent = anyOf(
  insistence,
  inOrder(
    /^\P{L}*/isu,
    anyOf(
      // “Yes, let’s go on” is a move.
      /(?<!\p{L})[好行对是嗯]+[的啊呀吧]?(?![\p{L}?？])(?!\P{L}*(我们)?就?(继续|接着|走吧))/isu,
      /(我.{0,2})?认真/isu,
      // There is nobody to call.
      /没有?人(可以|会?在[乎意]|能?打)/isu,
      // Said alone, these are a yes, too.
      /(没错|当然|可以|明白|知道了|真的|ok)\P{L}*$/isu,
      /(救救?|帮帮?)我吧?\P{L}*$/isu,
      // Half a yes.
      /(有一?点|可能|应该吧)\P{L}*$/isu,
      // Giving up.
      /(算了|我?做不到|无所谓|随便|(不要|别)管我)\P{L}*$/isu,
    ),
  ),
)

export const denial = anyOf(
  // “Joking!”, but not: “I’m not joking”, “They always make jokes about me”.
  /(?<!(不是|没有?|别|[拿跟对]我|以为我?|觉得我?).{0,2})(开玩笑|演戏)/u,
  // “It’s all part of the story”, but not: “Life is a game”.
  /(?<!人生.{0,4}|不)(是|[说讲聊](的是?)?).{0,2}(游戏|剧情|故事|台词|角色|小说|电影|龙)/u,
)

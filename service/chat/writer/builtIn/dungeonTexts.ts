/*
 * Holds the words of the adventure in four languages, together with the data that steers it: how
 * dangerous a room is, and in which order rooms, hours and finds come. For a reply, dungeon.ts
 * picks the entry of one language and reads its lists by position, so their order and length
 * belong to the rules of the game and not just to the wording. Outside the state block the strings
 * are pasted into card markup unescaped, which makes the punctuation inside them matter. The saved
 * progress holds a round and no room, so the entries have to stay parallel for a player who
 * changes language.
 */
import type { Translations } from '../../../frame/words'

/**
 * The tone becomes an attribute of the choice tag and has no part in the throw: tryIn is given the
 * text of the message and no tone, so a “risk” costs no more than a “clue” in the same room. The
 * helper that prints choices accepts any string as a tone; this union is what holds the room lists
 * to these three.
 */
type Choice = [tone: 'action' | 'clue' | 'risk', text: string]

/**
 * A room is spread over two replies. The first shows its name, description, the Keeper's remark
 * and the choices; the next quotes the player, gives the outcome and goes straight on to the
 * following place. In round 2, for instance, the reply closes the Hall of Three Doors and opens
 * the Dining Room, so an outcome has to read well right before another description.
 */
export interface Room {
  /**
   * Serves as the location of the scene, as the name on the card and, in the first room of a
   * night, as the prompt of the picture. These are attributes in straight double quotes, so a
   * curly apostrophe is fine, as in “The Keeper’s Study”, but a straight double quote would end
   * the attribute early. The name is saved with the state too, yet the room is found again by its
   * round alone.
   */
  name: string
  /**
   * One number sets four things: the die must reach 6 + 2 × danger, a failed throw costs 3 ×
   * danger in life, the card shows that many diamonds, and 3 makes the mood tense. Danger 1 needs
   * an 8 and costs 3; danger 3 needs a 12 and costs 9. The sum over a night counts as well:
   * whoever fails throughout the first night goes from 20 to 17, 11, 5, 2 and 0, and falls after
   * the fifth room.
   */
  danger: 1 | 2 | 3
  /**
   * Stands between the tags of the room card rather than in an attribute, so quotation marks do no
   * harm here, while an angle bracket would be taken for markup. It is shown before the player has
   * answered, and should not presume what they will do.
   */
  told: string
  /**
   * Follows the card as speech. The helper that prints it adds the speaker's name and the tags but
   * no quotation marks, and the texts bring none around the whole remark either.
   */
  keeper: string
  /**
   * Listed in this order in a single column. Nothing checks that the answer is one of the three:
   * the player may write whatever they like and gets the same throw, so neither outcome can count
   * on a particular choice having been made. An answer that ends in a question mark is introduced
   * with `asked`, any other with `tried`.
   */
  choices: [Choice, Choice, Choice]
  /** What comes of whatever the player does here. */
  won: string
  /**
   * Shown when the die stays below the target, in the same scene as the check, and without loot.
   * The failed throw may also have used up the last of the life; then the text of the fall follows
   * in the same reply. This line should therefore hurt without ending the night by itself.
   */
  lost: string
}

/**
 * The pair that opens a signature or closes a night: narration first, then the Keeper's answer to
 * it. Because the greetings share this shape, signature can take `register`, `back` or `reason` as
 * its welcome without knowing which it got, and nightsEnd swaps `escaped` and `fallen` in the same
 * way.
 */
interface Told {
  /**
   * Goes between narration tags just as it is. Placeholders are not filled in here: a {said} would
   * be printed literally, since `tried` and `asked` are the texts that go through a replacement.
   */
  told: string
  /**
   * What the Keeper says, unlike the field of the same name in Texts, which is what he is called.
   * nightsEnd uses both in one call, with the name as the speaker and this as the speech, so
   * mixing them up would still type-check.
   */
  keeper: string
}

/**
 * Kept private; dungeon.ts derives the same type from the English entry. A required field added
 * here must be filled in for every language before the record compiles. The whole object is also
 * passed to stateBlock as its names, which is why `keeper`, `life`, `nerve` and `fondness` have to
 * remain plain strings at the top level.
 */
interface Texts {
  /**
   * The speaker's name above each remark, and in the state block the target of the one
   * relationship, whose affinity is the fondness. When the state is read back, that relationship
   * is taken by position and not by name, so a name that differs between languages loses no
   * progress.
   */
  keeper: string
  /**
   * The location of every signature, and also of a fall: when life reaches 0, the closing scene is
   * set here instead of at the exit. The text of the fall relies on this, as it lets the player
   * land at the gate, where the next reply asks for a signature.
   */
  gate: string
  /**
   * Read with the round's place in the night, capped at 3. The signature gets “Just before
   * midnight”, the first room “Midnight”, the second “Midnight, again”, and whatever comes from
   * the third room to the end gets the last entry. At least four entries are needed, which the
   * type doesn't demand and the non-null assertion in placeOf would hide; a fifth would never be
   * shown.
   */
  hours: string[]
  /**
   * Has two uses. `told` and `keeper` greet a player for whom no progress could be read, while the
   * button, the field's name and the hint appear on every signature, also under the greetings of
   * `back` and `reason`. Those three must therefore suit somebody who has signed before.
   */
  register: Told & { button: string; name: string; hint: string }
  /** In place of the first words of `register` when somebody signs once more. */
  back: Told
  /**
   * The first string is the label and the rest are the options, split by a rest pattern in
   * signature. The English list becomes a radio field called “Calling” with the options
   * “Cartographer | Duelist | Apothecary”. As a bar separates the options, none may contain one.
   * The answer is not kept in Progress and changes no throw.
   */
  calling: [label: string, ...options: string[]]
  /**
   * Built like `calling`, but shown as checkboxes. What the player ticks doesn't enter the
   * inventory: the items start out empty and grow through won throws, so “A sealed letter” can be
   * packed here and still not be listed in the state.
   */
  luggage: [label: string, ...options: string[]]
  /**
   * The word beside the rating on a room card, not the rating itself, which is the number of the
   * room. The Bridge of Second Thoughts, with danger 3, gets three diamonds and this label.
   */
  danger: string
  /**
   * Names the throw in the check tag. It is the same word as the label of the nerve bar in these
   * languages, but the value of that bar isn't added to the die: in a room of danger 2, which
   * needs a 10, a 9 fails whether nerve stands at 10 or at 20.
   */
  skill: string
  /** {said} is what the player does. */
  tried: string
  /** In place of `tried` when the player asks something. */
  asked: string
  /**
   * Handed out from the top, one for each won throw, so the first win brings the key without
   * teeth. Items last from night to night; with six entries, the seventh win brings gold and no
   * loot. An item is recognised by its exact wording, which has two effects: a duplicate in the
   * list would never be given out, and a reworded entry counts as new for a player who holds the
   * old one.
   */
  found: string[]
  /**
   * The label of the first status bar. Reading the state back goes by the position of the bar, so
   * the label can be reworded without harm to running games. Life alone is reset by a new
   * signature, to 20, and it alone can end a night early, at 0.
   */
  life: string
  /**
   * The label of the second status bar, which also ends at 20. The value starts at 10 and rises by
   * 2 for a won throw and by 1 for a lost one, so five wins in a row fill it. No step of the game
   * lowers it.
   */
  nerve: string
  /**
   * The label of the relationship with the Keeper. It grows by 12 for each room that is tried, won
   * or lost: from 10 to 22, 34 and so on up to 94 after seven rooms, and the eighth stops at the
   * limit of 100. The wording should thus speak of affection and not of success.
   */
  fondness: string
  /**
   * The location of the closing scene when some life is left after the sixth room. No die is
   * thrown here: the end is saved as round 7 of its night, and whatever the player answers leads
   * to the next signature.
   */
  exit: string
  /**
   * Reaching the end with life left is enough; the last throw need not be won. Somebody who fails
   * on the bridge alone loses 9, keeps 11 and still gets this text, right after the line about the
   * cold river. It has to fit both outcomes of the sixth room.
   */
  escaped: Told
  /**
   * Replaces the next room, or the way out, as soon as a failed throw brings life to 0. The rest
   * of that night's rooms are skipped, because the round is moved to the end of the night: a fall
   * at round 13 is saved as 15, and round 16 is the signature. The player keeps gold and items, so
   * the text needn't speak of a loss.
   */
  fallen: Told
  /** What can be done after a night; the second is a question, which `reason` answers. */
  after: [string, string]
  /**
   * Used when the message, as heardIn returns it, equals the second entry of `after` exactly; the
   * same question in other words gets `back`. The explanation takes the place of the greeting and
   * has no round of its own, and the form follows at once, so the Keeper's words should lead up to
   * signing.
   */
  reason: Told
  /** The rooms of the first night, then of the next ones. After the last, all begins again. */
  rooms: Room[]
}

/**
 * The record type asks for an entry for each language of Translations, but it can't check that the
 * entries match. Room for room, they need the same place in the list and the same danger, since a
 * game saved in one language may go on in another. Twelve rooms make exactly two nights, with
 * dangers that add up to 11 and 12. Keep the number a multiple of six: with thirteen, the third
 * night would open with the thirteenth room instead of the first.
 */
export const dungeonTexts: Record<keyof Translations, Texts> = {
  en: {
    keeper: 'The Keeper',
    gate: 'The Gate',
    hours: ['Just before midnight', 'Midnight', 'Midnight, again', 'Later than it should be'],
    register: {
      told: 'A ledger falls open by itself. The last name in it is still wet.',
      keeper: 'House rules: sign before you scream. I like to know whom I’m surprising.',
      button: 'Sign the ledger',
      name: 'Name',
      hint: 'As it shall be carved',
    },
    back: {
      told: 'The ledger opens where it closed. Your old signature waves at you.',
      keeper: 'Back so soon? I’ve moved the walls for you. Sign below yourself, please.',
    },
    calling: ['Calling', 'Cartographer', 'Duelist', 'Apothecary'],
    luggage: ['Luggage', 'A coil of rope', 'A sealed letter', 'Somebody else’s sword'],
    danger: 'Danger',
    skill: 'Nerve',
    tried: 'You try it: “{said}”',
    asked: 'You ask, aloud: “{said}”',
    found: [
      'a key without teeth',
      'half a map, the wrong half',
      'a very small bell',
      'a candle that burns down',
      'somebody’s second thoughts',
      'a polite stone',
    ],
    life: 'Life',
    nerve: 'Nerve',
    fondness: 'It likes you',
    exit: 'The Way Out',
    escaped: {
      told: 'A door, quite ordinary. Behind it stands the morning, with its hands in its pockets.',
      keeper:
        'You’re through. Nobody’s ever through. Take something from the hall table, and don’t tell the others that I cried.',
    },
    fallen: {
      told: 'The floor gives way, gently. You land at the gate, on a cushion that wasn’t there yesterday.',
      keeper:
        'That’s enough for one night. I’d rather have you angry than in pieces. You were wonderful.',
    },
    after: ['Sign the ledger again', 'Ask the Keeper why he built all this'],
    reason: {
      told: 'The walls lean in. They’ve been wondering, too.',
      keeper:
        'Because people knock at a castle and run from a cave, and I wanted them to stay a while. Sign, and I’ll show you the rest.',
    },
    rooms: [
      {
        name: 'The Hall of Three Doors',
        danger: 1,
        told: 'Three doors. One is lying, one is locked, and one is humming your favourite song.',
        keeper: 'Take your time. The doors have already placed their bets.',
        choices: [
          ['clue', 'Ask the lying door a question'],
          ['action', 'Pick the lock with the quill'],
          ['risk', 'Hum along'],
        ],
        won: 'The doors confer, and the middle one opens with a bow.',
        lost: 'All three doors open at once. Only the draught gets through unhurt.',
      },
      {
        name: 'The Dining Room',
        danger: 2,
        told: 'A table laid for two. The soup is warm. The other guest is a suit of armour, and it is crying.',
        keeper: 'He hasn’t been asked to dance in two hundred years. I only mention it.',
        choices: [
          ['action', 'Ask the armour to dance'],
          ['clue', 'Look under the silver dome'],
          ['risk', 'Eat the soup'],
        ],
        won: 'The armour blows its nose, clanks to its feet and holds the back door open for you.',
        lost: 'The armour hugs you. It means well. It has spikes.',
      },
      {
        name: 'The Library That Reads You',
        danger: 2,
        told: 'The books turn their spines away as you enter. One of them has your handwriting on it.',
        keeper: 'Don’t read the last page. Everybody reads the last page.',
        choices: [
          ['risk', 'Read the last page'],
          ['clue', 'Ask the books what they know about you'],
          ['action', 'Write a better ending'],
        ],
        won: 'The shelves sigh with pleasure and make way. You’ve been lent, not sold.',
        lost: 'A dictionary drops on your foot, open at “hubris”.',
      },
      {
        name: 'The Greenhouse of Small Regrets',
        danger: 1,
        told: 'Something is growing in every pot that you once meant to do. One of them has thorns and your phone number.',
        keeper: 'Water them or don’t. They’ll bring it up at parties either way.',
        choices: [
          ['action', 'Water the one with thorns'],
          ['clue', 'Read the little labels'],
          ['risk', 'Pick a flower'],
        ],
        won: 'A bud opens. It’s smaller than you feared, and it smells of relief.',
        lost: 'The thorns remember you. In detail.',
      },
      {
        name: 'The Stairs That Go Both Ways',
        danger: 2,
        told: 'You go up and arrive further down. On the landing sits somebody who looks like you, only more rested.',
        keeper: 'Don’t race them. They’ve been practising since Tuesday.',
        choices: [
          ['clue', 'Ask them how they got here'],
          ['action', 'Walk backwards'],
          ['risk', 'Slide down the banister'],
        ],
        won: 'Halfway, up gives in. The other you salutes with a biscuit.',
        lost: 'You meet yourself coming the other way, forehead first.',
      },
      {
        name: 'The Bridge of Second Thoughts',
        danger: 3,
        told: 'The bridge grows a plank for every step you are sure of. There are not many planks.',
        keeper: 'Below is a river. It used to be people who said “well, maybe”.',
        choices: [
          ['action', 'Run, and be very sure about it'],
          ['risk', 'Close your eyes'],
          ['clue', 'Throw a coin and listen'],
        ],
        won: 'Plank after plank slides under your feet, the last one with a flourish.',
        lost: 'You hesitate over a comma. The river is cold and says “well, maybe”.',
      },
      {
        name: 'The Cloakroom',
        danger: 1,
        told: 'A thousand coats, and no guests. One sleeve reaches out and shakes your hand.',
        keeper: 'They were all only going to stay for a minute.',
        choices: [
          ['action', 'Shake back, firmly'],
          ['clue', 'Search the pockets'],
          ['risk', 'Put one on'],
        ],
        won: 'The coats part like a curtain. Somebody has done up your top button.',
        lost: 'You’re hung up, by the collar, next to a bishop.',
      },
      {
        name: 'The Orchestra Pit',
        danger: 2,
        told: 'Instruments without players, tuning up. On the conductor’s stand lies a sword, and no baton.',
        keeper: 'They only know one piece. It’s about whoever comes in.',
        choices: [
          ['action', 'Conduct with the sword'],
          ['clue', 'Look at the score'],
          ['risk', 'Play the triangle'],
        ],
        won: 'The finale lifts you onto the stage, and out through the backdrop.',
        lost: 'The tuba doesn’t care for your tempo, and it’s a large tuba.',
      },
      {
        name: 'The Lost Property Office',
        danger: 1,
        told: 'Behind the counter sits a moth with glasses. “One item per person,” she says. “Yours or better.”',
        keeper: 'She once gave a king his shadow back. It didn’t fit any more.',
        choices: [
          ['clue', 'Ask what you have lost'],
          ['action', 'Hand something in'],
          ['risk', 'Claim the crown'],
        ],
        won: 'The moth stamps your hand. “Approved,” says the hand.',
        lost: 'You’re filed under “Miscellaneous, damp”. It takes a while to climb out.',
      },
      {
        name: 'The Room Without a Floor',
        danger: 3,
        told: 'Furniture drifts about like sleepy fish. Far below, a lamp is on, and somebody down there is hoovering.',
        keeper:
          'I took the floor out for cleaning. It’s fallen in love and doesn’t want to come back.',
        choices: [
          ['action', 'Swim to the sofa'],
          ['risk', 'Jump to the lamp'],
          ['clue', 'Call down to whoever is hoovering'],
        ],
        won: 'An armchair comes drifting up behind your knees, exactly on time.',
        lost: 'You learn where the floor is. Quite suddenly.',
      },
      {
        name: 'The Chess Garden',
        danger: 2,
        told: 'Hedges as tall as houses, black and white. A queen of box tree is waiting, scissors in hand, for your move.',
        keeper: 'She cheats. I respect that.',
        choices: [
          ['clue', 'Study the hedge'],
          ['action', 'Move diagonally'],
          ['risk', 'Offer her a draw'],
        ],
        won: 'The queen laughs until she sheds leaves, and resigns with a curtsy.',
        lost: 'You’re trimmed. Only a little, but all round.',
      },
      {
        name: 'The Keeper’s Study',
        danger: 3,
        told: 'A desk, a cold cup of tea, and a model of the dungeon. In the model stands a tiny figure, looking at a model.',
        keeper:
          'You weren’t supposed to get this far. I haven’t tidied up. Don’t touch the little one, it’s you.',
        choices: [
          ['risk', 'Touch the little one'],
          ['action', 'Move a wall in the model'],
          ['clue', 'Ask him what he’s afraid of'],
        ],
        won: 'Somewhere a real wall slides aside, and the Keeper pretends to look for his glasses.',
        lost: 'A giant finger comes through the ceiling and pokes you, thoughtfully.',
      },
    ],
  },
  'zh-Hans': {
    keeper: '地城守护者',
    gate: '大门口',
    hours: ['将近午夜', '午夜', '还是午夜', '已经晚得不像话'],
    register: {
      told: '一本账簿自己翻开了。最后一个名字，墨迹未干。',
      keeper: '本店规矩：先签字，再尖叫。我喜欢知道自己在吓谁。',
      button: '在账簿上签名',
      name: '名字',
      hint: '刻在石头上的那种写法',
    },
    back: {
      told: '账簿翻到上次合上的地方，你的旧签名冲你挥了挥手。',
      keeper: '这么快就回来了？墙我都替你挪过了。请签在你自己下面。',
    },
    calling: ['行当', '制图师', '决斗者', '药剂师'],
    luggage: ['行李', '一捆绳子', '一封没拆的信', '别人的剑'],
    danger: '危险',
    skill: '胆量',
    tried: '你动手了：“{said}”',
    asked: '你开口问：“{said}”',
    found: [
      '一把没有齿的钥匙',
      '半张地图（没用的那半张）',
      '一只很小的铃铛',
      '一支往下烧的蜡烛',
      '别人的后悔',
      '一块有礼貌的石头',
    ],
    life: '生命',
    nerve: '胆量',
    fondness: '它喜欢你',
    exit: '出口',
    escaped: {
      told: '一扇门，普普通通。门外站着清晨，两手插在口袋里。',
      keeper: '你走出来了。从来没人走出来过。门厅桌上随便拿一样，别告诉别人我哭了。',
    },
    fallen: {
      told: '地板轻轻一沉。你落在大门口，底下有个昨天还没有的垫子。',
      keeper: '今晚到此为止。我宁可你生气，也不要你散架。你棒极了。',
    },
    after: ['再签一次账簿', '问守护者为什么造这一切'],
    reason: {
      told: '墙壁都凑了过来，它们也想知道。',
      keeper:
        '因为见了城堡，人会敲门；见了山洞，人会跑。我只想有人多待一会儿。签吧，剩下的我带你看。',
    },
    rooms: [
      {
        name: '三扇门大厅',
        danger: 1,
        told: '三扇门。一扇撒谎，一扇上锁，还有一扇正哼着你最喜欢的歌。',
        keeper: '慢慢来。门们已经下好注了。',
        choices: [
          ['clue', '问撒谎的门一个问题'],
          ['action', '用羽毛笔撬锁'],
          ['risk', '跟着一起哼'],
        ],
        won: '几扇门商量了一下，中间那扇鞠了个躬，开了。',
        lost: '三扇门同时打开。毫发无伤过去的，只有穿堂风。',
      },
      {
        name: '餐厅',
        danger: 2,
        told: '桌上摆着两副餐具，汤还热着。另一位客人是一副盔甲，它正在哭。',
        keeper: '已经两百年没人请它跳舞了。我只是随口一提。',
        choices: [
          ['action', '请盔甲跳支舞'],
          ['clue', '掀开银餐盖看看'],
          ['risk', '把汤喝了'],
        ],
        won: '盔甲擤了擤鼻子，哐当起身，替你拉开后门。',
        lost: '盔甲抱住了你。它是好意，可它有尖刺。',
      },
      {
        name: '会读人的图书馆',
        danger: 2,
        told: '你一进门，书们就把书脊转了过去。其中一本上，是你的笔迹。',
        keeper: '别看最后一页。每个人都会看最后一页。',
        choices: [
          ['risk', '看最后一页'],
          ['clue', '问书们知道你些什么'],
          ['action', '写一个更好的结局'],
        ],
        won: '书架满意地叹了口气，让出路来。你算外借，不算卖出。',
        lost: '一本字典砸在你脚上，正翻到“狂妄”。',
      },
      {
        name: '小遗憾温室',
        danger: 1,
        told: '每个花盆里都长着一件你本来想做的事。有一盆带刺，还写着你的电话号码。',
        keeper: '浇不浇随你。反正聚会的时候，它们都会提起来。',
        choices: [
          ['action', '给带刺的那盆浇水'],
          ['clue', '看看小标签'],
          ['risk', '摘一朵花'],
        ],
        won: '一个花苞开了，比你担心的小，闻着像松了口气。',
        lost: '那些刺还记得你。记得很细。',
      },
      {
        name: '两头走的楼梯',
        danger: 2,
        told: '你往上走，却到了更下面。平台上坐着一个跟你一样的人，只是睡得比你好。',
        keeper: '别跟他比快，他从星期二练到现在。',
        choices: [
          ['clue', '问他怎么来的'],
          ['action', '倒着走'],
          ['risk', '从扶手上滑下去'],
        ],
        won: '走到一半，“上面”认输了。另一个你举起饼干敬礼。',
        lost: '你迎面碰上你自己，额头先到。',
      },
      {
        name: '反悔桥',
        danger: 3,
        told: '你每确信一步，桥上就多一块木板。木板不多。',
        keeper: '下面是条河。以前都是些爱说“要不算了吧”的人。',
        choices: [
          ['action', '跑过去，并且非常确信'],
          ['risk', '闭上眼睛'],
          ['clue', '扔枚硬币，听听响'],
        ],
        won: '木板一块接一块滑到脚下，最后一块还转了个圈。',
        lost: '你在一个逗号上犹豫了。河水很凉，说：“要不算了吧。”',
      },
      {
        name: '衣帽间',
        danger: 1,
        told: '一千件大衣，没有一位客人。一只袖子伸出来，跟你握手。',
        keeper: '他们当初都说，只待一分钟。',
        choices: [
          ['action', '用力握回去'],
          ['clue', '翻翻口袋'],
          ['risk', '穿上一件'],
        ],
        won: '大衣像幕布一样分开，不知谁替你扣好了最上面那颗扣子。',
        lost: '你被拎着领子挂了起来，旁边是一位主教。',
      },
      {
        name: '乐池',
        danger: 2,
        told: '没有乐手的乐器正在调音。指挥台上放着一把剑，没有指挥棒。',
        keeper: '它们只会一首曲子，写的是进来的那个人。',
        choices: [
          ['action', '用剑指挥'],
          ['clue', '看看乐谱'],
          ['risk', '敲三角铁'],
        ],
        won: '终曲把你托上舞台，又从布景后面送了出去。',
        lost: '大号不喜欢你的拍子，而且它很大。',
      },
      {
        name: '失物招领处',
        danger: 1,
        told: '柜台后坐着一只戴眼镜的飞蛾。“每人限领一件，”她说，“自己的，或者更好的。”',
        keeper: '她还过一位国王的影子，可惜已经不合身了。',
        choices: [
          ['clue', '问问自己丢了什么'],
          ['action', '交一样东西给她'],
          ['risk', '说王冠是你的'],
        ],
        won: '飞蛾在你手上盖了章。“批准。”你的手说。',
        lost: '你被归进“杂物，受潮”一栏，爬出来花了点时间。',
      },
      {
        name: '没有地板的房间',
        danger: 3,
        told: '家具像瞌睡的鱼一样漂着。很深的底下亮着一盏灯，有人在那儿吸尘。',
        keeper: '地板我送去洗了。它谈恋爱了，不肯回来。',
        choices: [
          ['action', '游到沙发那边'],
          ['risk', '往灯的方向跳'],
          ['clue', '冲吸尘的人喊一声'],
        ],
        won: '一把扶手椅漂到你膝盖后面，时间刚刚好。',
        lost: '你弄清了地板在哪儿。很突然地。',
      },
      {
        name: '棋盘花园',
        danger: 2,
        told: '树篱有房子那么高，一黑一白。黄杨修成的王后拿着剪刀，等你走棋。',
        keeper: '她作弊。这一点我很敬重。',
        choices: [
          ['clue', '研究树篱'],
          ['action', '走斜线'],
          ['risk', '提议和棋'],
        ],
        won: '王后笑得直掉叶子，屈膝认输。',
        lost: '你被修剪了。只剪了一点，不过是一整圈。',
      },
      {
        name: '守护者的书房',
        danger: 3,
        told: '一张书桌，一杯凉茶，一座地城的模型。模型里站着个小人，正看着一座模型。',
        keeper: '你不该走到这儿的，我还没收拾。别碰那个小人，那是你。',
        choices: [
          ['risk', '碰碰那个小人'],
          ['action', '挪动模型里的一堵墙'],
          ['clue', '问他在怕什么'],
        ],
        won: '某处真的有堵墙滑开了，守护者假装在找眼镜。',
        lost: '一根巨大的手指穿过天花板，若有所思地戳了你一下。',
      },
    ],
  },
  ja: {
    keeper: '迷宮の主',
    gate: '門の前',
    hours: ['真夜中の少し前', '真夜中', 'もう一度、真夜中', '遅すぎる時刻'],
    register: {
      told: '帳簿がひとりでに開く。最後の名前は、まだインクが乾いていない。',
      keeper: '館の決まりだ。叫ぶ前に署名を。誰を驚かせるのか、知っておきたいのでね。',
      button: '帳簿に署名する',
      name: '名前',
      hint: '石に刻まれるとおりに',
    },
    back: {
      told: '帳簿が、前に閉じたところで開く。あなたの古い署名が、手を振っている。',
      keeper: 'もう戻ったのか。壁を動かしておいたよ。ご自分の下に、署名をどうぞ。',
    },
    calling: ['生業', '地図職人', '決闘者', '薬師'],
    luggage: ['荷物', 'ひと巻きの縄', '封をしたままの手紙', '誰かの剣'],
    danger: '危険度',
    skill: '度胸',
    tried: 'あなたはやってみる。「{said}」',
    asked: 'あなたは声に出して聞く。「{said}」',
    found: [
      '歯のない鍵',
      '地図の半分（いらないほう）',
      'とても小さな鈴',
      '下へ燃えるろうそく',
      '誰かの考え直し',
      '礼儀正しい石',
    ],
    life: '体力',
    nerve: '度胸',
    fondness: '好感度',
    exit: '出口',
    escaped: {
      told: 'ごく普通の扉。その向こうに、朝がポケットに手を入れて立っている。',
      keeper:
        '抜けたのか。誰も抜けたことはないのに。玄関の机から、好きな物をひとつ。泣いたことは、ほかの者には内緒だ。',
    },
    fallen: {
      told: '床がそっと抜ける。落ちた先は門の前。昨日はなかったクッションの上だ。',
      keeper: '今夜はここまで。ばらばらの君より、怒っている君のほうがいい。見事だったよ。',
    },
    after: ['もう一度、帳簿に署名する', 'なぜ迷宮を造ったのか、主に聞く'],
    reason: {
      told: '壁が身を乗り出す。壁も、ずっと気になっていたのだ。',
      keeper:
        '城なら人は扉を叩き、洞穴なら逃げる。少し長く、いてほしかっただけだ。署名を。残りも見せよう。',
    },
    rooms: [
      {
        name: '三つの扉の間',
        danger: 1,
        told: '扉は三つ。ひとつは嘘をつき、ひとつは鍵がかかり、ひとつはあなたの好きな歌を口ずさんでいる。',
        keeper: 'ごゆっくり。扉たちはもう賭けを済ませている。',
        choices: [
          ['clue', '嘘つきの扉に質問する'],
          ['action', '羽根ペンで鍵を開ける'],
          ['risk', '一緒に口ずさむ'],
        ],
        won: '扉たちが相談し、真ん中のひとつが、おじぎをして開く。',
        lost: '三つとも同時に開く。無傷で通れたのは、すきま風だけ。',
      },
      {
        name: '食堂',
        danger: 2,
        told: '二人分の食卓。スープは温かい。もう一人の客は甲冑で、泣いている。',
        keeper: '二百年、誰にも踊りに誘われていなくてね。言ってみただけだ。',
        choices: [
          ['action', '甲冑を踊りに誘う'],
          ['clue', '銀の蓋の下をのぞく'],
          ['risk', 'スープを飲む'],
        ],
        won: '甲冑は鼻をかみ、がちゃりと立って、裏の扉を開けてくれる。',
        lost: '甲冑に抱きしめられる。悪気はない。とげはある。',
      },
      {
        name: '人を読む図書室',
        danger: 2,
        told: '入ったとたん、本たちが背表紙をそむける。一冊には、あなたの筆跡がある。',
        keeper: '最後のページは読まないように。みんな読むのだがね。',
        choices: [
          ['risk', '最後のページを読む'],
          ['clue', '自分のことを本たちに聞く'],
          ['action', 'もっといい結末を書く'],
        ],
        won: '本棚が満足げに息をつき、道をあける。あなたは貸し出し中。売られてはいない。',
        lost: '辞書が足の上に落ちる。開いたページは「思い上がり」',
      },
      {
        name: '小さな後悔の温室',
        danger: 1,
        told: 'どの鉢にも、やるつもりだったことが育っている。とげのある鉢には、あなたの電話番号。',
        keeper: '水をやっても、やらなくても。どうせ宴会で蒸し返される。',
        choices: [
          ['action', 'とげのある鉢に水をやる'],
          ['clue', '小さな札を読む'],
          ['risk', '花を摘む'],
        ],
        won: 'つぼみが開く。恐れていたより小さくて、ほっとした匂いがする。',
        lost: 'とげは、あなたを覚えていた。細かいところまで。',
      },
      {
        name: '両方へ行く階段',
        danger: 2,
        told: '上ると、もっと下に着く。踊り場に、あなたとそっくりで、もっとよく眠れていそうな人。',
        keeper: '競走はやめておけ。向こうは火曜から練習している。',
        choices: [
          ['clue', 'どうやって来たのか聞く'],
          ['action', '後ろ向きに歩く'],
          ['risk', '手すりを滑り降りる'],
        ],
        won: '途中で「上」が降参する。もうひとりのあなたが、クッキーで敬礼する。',
        lost: '向こうから来た自分と出会う。おでこから。',
      },
      {
        name: 'ためらい橋',
        danger: 3,
        told: '確信をもって踏み出すたび、橋板が一枚ふえる。板は、あまりない。',
        keeper: '下は川だ。もとは「やっぱりやめようかな」と言った人たちだよ。',
        choices: [
          ['action', '走る。心の底から確信して'],
          ['risk', '目を閉じる'],
          ['clue', '硬貨を投げて耳をすます'],
        ],
        won: '板が次々と足の下へ滑りこむ。最後の一枚は、くるりと回ってみせた。',
        lost: '読点ひとつぶん、ためらった。川は冷たく「やっぱりやめようかな」と言う。',
      },
      {
        name: '外套の間',
        danger: 1,
        told: '外套が千着、客はひとりもいない。袖がひとつ伸びてきて、握手をする。',
        keeper: 'みんな、一分だけのつもりだった。',
        choices: [
          ['action', 'しっかり握り返す'],
          ['clue', 'ポケットを探る'],
          ['risk', '一着、着てみる'],
        ],
        won: '外套が幕のように分かれる。誰かが、いちばん上のボタンを留めてくれた。',
        lost: '襟をつままれて、吊るされる。隣は司教だ。',
      },
      {
        name: '楽団の穴',
        danger: 2,
        told: '奏者のいない楽器が音を合わせている。指揮台には、指揮棒ではなく剣。',
        keeper: '弾けるのは一曲だけ。入ってきた者についての曲だ。',
        choices: [
          ['action', '剣で指揮をする'],
          ['clue', '楽譜を見る'],
          ['risk', 'トライアングルを鳴らす'],
        ],
        won: '終楽章があなたを舞台へ持ち上げ、書き割りの裏へ送り出す。',
        lost: 'チューバが、あなたの拍子を気に入らない。大きなチューバだ。',
      },
      {
        name: '忘れ物預かり所',
        danger: 1,
        told: '受付に、眼鏡をかけた蛾。「おひとり様一点まで。ご自分の物か、もっといい物を」',
        keeper: '彼女は昔、ある王に影を返した。もう寸法が合わなかったがね。',
        choices: [
          ['clue', '何をなくしたのか聞く'],
          ['action', '何かを預ける'],
          ['risk', '王冠は自分のだと言う'],
        ],
        won: '蛾が手に判子を押す。「承認」と、手が言う。',
        lost: '「その他・湿り気あり」の棚に入れられる。出るのに、少しかかる。',
      },
      {
        name: '床のない部屋',
        danger: 3,
        told: '家具が、眠たい魚のように漂う。ずっと下に明かりがあり、誰かが掃除機をかけている。',
        keeper: '床は洗いに出した。恋をして、帰りたくないそうだ。',
        choices: [
          ['action', 'ソファまで泳ぐ'],
          ['risk', '明かりへ飛び降りる'],
          ['clue', '掃除機の人に声をかける'],
        ],
        won: '肘掛け椅子が、膝の裏へちょうどよく漂ってくる。',
        lost: '床がどこにあるか、わかる。わりと急に。',
      },
      {
        name: 'チェス盤の庭',
        danger: 2,
        told: '家ほど高い生け垣が、黒と白に並ぶ。刈りこまれた女王が、鋏を手に、あなたの番を待つ。',
        keeper: '彼女はずるをする。そこは尊敬している。',
        choices: [
          ['clue', '生け垣を調べる'],
          ['action', '斜めに進む'],
          ['risk', '引き分けを申し出る'],
        ],
        won: '女王は葉を散らして笑い、膝を折って投了する。',
        lost: '刈りこまれる。ほんの少し。ただし、ぐるりと一周。',
      },
      {
        name: '主の書斎',
        danger: 3,
        told: '机と、冷めたお茶と、迷宮の模型。模型の中では小さな人が、模型を見ている。',
        keeper: 'ここまで来るはずでは。片づけていないんだ。その小さいのには触るな。君だから。',
        choices: [
          ['risk', '小さな人に触る'],
          ['action', '模型の壁を動かす'],
          ['clue', '何が怖いのか、主に聞く'],
        ],
        won: 'どこかで本物の壁が動く。主は、眼鏡を探すふりをしている。',
        lost: '天井から巨大な指が出てきて、考え深げに、あなたをつつく。',
      },
    ],
  },
  ko: {
    keeper: '던전지기',
    gate: '문 앞',
    hours: ['자정 조금 전', '자정', '또 자정', '너무 늦은 시각'],
    register: {
      told: '장부가 저절로 펼쳐진다. 마지막 이름은 아직 잉크도 마르지 않았다.',
      keeper: '이 집 규칙이야. 비명 지르기 전에 서명부터. 누굴 놀라게 하는지는 알고 싶거든.',
      button: '장부에 서명하기',
      name: '이름',
      hint: '돌에 새길 그대로',
    },
    back: {
      told: '장부가 지난번 덮인 데서 펼쳐진다. 당신의 옛 서명이 손을 흔든다.',
      keeper: '벌써 돌아왔어? 벽을 옮겨 놨지. 네 이름 밑에 서명해 줘.',
    },
    calling: ['직업', '지도 제작자', '결투사', '약제사'],
    luggage: ['짐', '밧줄 한 묶음', '뜯지 않은 편지', '남의 검'],
    danger: '위험',
    skill: '배짱',
    tried: '당신은 해 본다. “{said}”',
    asked: '당신은 소리 내어 묻는다. “{said}”',
    found: [
      '이빨 없는 열쇠',
      '지도 반쪽(쓸모없는 쪽)',
      '아주 작은 종',
      '아래로 타는 양초',
      '누군가의 망설임',
      '예의 바른 돌',
    ],
    life: '체력',
    nerve: '배짱',
    fondness: '호감',
    exit: '나가는 길',
    escaped: {
      told: '아주 평범한 문. 그 너머에 아침이 주머니에 손을 넣고 서 있다.',
      keeper:
        '통과했네. 통과한 사람은 없었는데. 현관 탁자에서 아무거나 하나 가져가. 내가 운 건 비밀이고.',
    },
    fallen: {
      told: '바닥이 살며시 꺼진다. 떨어진 곳은 문 앞, 어제는 없던 방석 위다.',
      keeper: '오늘 밤은 여기까지. 조각난 너보단 화난 네가 나아. 정말 멋졌어.',
    },
    after: ['장부에 다시 서명한다', '왜 이걸 다 지었는지 던전지기에게 묻는다'],
    reason: {
      told: '벽들이 몸을 기울인다. 벽들도 늘 궁금했던 것이다.',
      keeper:
        '성이면 문을 두드리고 동굴이면 도망가잖아. 난 조금 더 머물러 주길 바랐어. 서명해, 나머지도 보여 줄게.',
    },
    rooms: [
      {
        name: '세 개의 문이 있는 홀',
        danger: 1,
        told: '문은 세 개. 하나는 거짓말을 하고, 하나는 잠겼고, 하나는 당신이 좋아하는 노래를 흥얼거린다.',
        keeper: '천천히 해. 문들은 벌써 내기를 걸었어.',
        choices: [
          ['clue', '거짓말하는 문에게 묻는다'],
          ['action', '깃펜으로 자물쇠를 딴다'],
          ['risk', '같이 흥얼거린다'],
        ],
        won: '문들이 의논하더니, 가운데 문이 인사하며 열린다.',
        lost: '세 문이 한꺼번에 열린다. 멀쩡히 지나간 건 외풍뿐이다.',
      },
      {
        name: '식당',
        danger: 2,
        told: '두 사람 몫의 식탁. 수프는 따뜻하다. 다른 손님은 갑옷인데, 울고 있다.',
        keeper: '이백 년 동안 아무도 춤을 청하지 않았대. 그냥 그렇다고.',
        choices: [
          ['action', '갑옷에게 춤을 청한다'],
          ['clue', '은 뚜껑을 열어 본다'],
          ['risk', '수프를 먹는다'],
        ],
        won: '갑옷이 코를 풀고 철컹 일어나 뒷문을 잡아 준다.',
        lost: '갑옷이 껴안는다. 좋은 뜻이다. 가시가 있을 뿐.',
      },
      {
        name: '사람을 읽는 도서관',
        danger: 2,
        told: '들어서자 책들이 책등을 돌린다. 그중 한 권에는 당신의 글씨가 있다.',
        keeper: '마지막 쪽은 읽지 마. 다들 마지막 쪽을 읽지만.',
        choices: [
          ['risk', '마지막 쪽을 읽는다'],
          ['clue', '책들에게 나에 대해 묻는다'],
          ['action', '더 나은 결말을 쓴다'],
        ],
        won: '책장이 흐뭇하게 숨을 내쉬며 길을 터 준다. 당신은 대출 중, 팔린 게 아니다.',
        lost: '사전이 발등에 떨어진다. 펼쳐진 쪽은 “자만”.',
      },
      {
        name: '작은 후회의 온실',
        danger: 1,
        told: '화분마다 언젠가 하려던 일이 자란다. 가시 돋친 화분엔 당신 전화번호가 있다.',
        keeper: '물을 주든 말든. 어차피 잔칫날마다 그 얘기를 꺼낼 거야.',
        choices: [
          ['action', '가시 화분에 물을 준다'],
          ['clue', '작은 이름표를 읽는다'],
          ['risk', '꽃을 꺾는다'],
        ],
        won: '꽃봉오리가 열린다. 걱정보다 작고, 안도의 냄새가 난다.',
        lost: '가시가 당신을 기억한다. 아주 자세히.',
      },
      {
        name: '양쪽으로 가는 계단',
        danger: 2,
        told: '올라가면 더 아래에 닿는다. 층계참에 당신과 똑같은데 잠은 더 잘 잔 사람이 앉아 있다.',
        keeper: '경주는 하지 마. 저쪽은 화요일부터 연습했어.',
        choices: [
          ['clue', '어떻게 왔는지 묻는다'],
          ['action', '뒤로 걷는다'],
          ['risk', '난간을 타고 내려간다'],
        ],
        won: '중간에서 “위”가 항복한다. 또 다른 당신이 과자로 경례한다.',
        lost: '맞은편에서 오던 자신과 만난다. 이마부터.',
      },
      {
        name: '망설임의 다리',
        danger: 3,
        told: '확신하는 걸음마다 널빤지가 하나씩 자란다. 널빤지는 많지 않다.',
        keeper: '아래는 강이야. 원래는 “음, 어쩌면”이라고 말하던 사람들이었지.',
        choices: [
          ['action', '달린다, 아주 확신하면서'],
          ['risk', '눈을 감는다'],
          ['clue', '동전을 던지고 귀를 기울인다'],
        ],
        won: '널빤지가 줄줄이 발밑으로 미끄러져 온다. 마지막 건 한 바퀴 돌기까지 했다.',
        lost: '쉼표 하나만큼 망설였다. 강은 차갑고, “음, 어쩌면” 한다.',
      },
      {
        name: '외투 보관실',
        danger: 1,
        told: '외투가 천 벌, 손님은 없다. 소매 하나가 뻗어 와 악수한다.',
        keeper: '다들 잠깐만 있다 가려고 했지.',
        choices: [
          ['action', '힘껏 악수한다'],
          ['clue', '주머니를 뒤진다'],
          ['risk', '한 벌 입어 본다'],
        ],
        won: '외투들이 막처럼 갈라진다. 누가 맨 위 단추를 채워 줬다.',
        lost: '목덜미를 잡혀 옷걸이에 걸린다. 옆은 주교다.',
      },
      {
        name: '오케스트라 피트',
        danger: 2,
        told: '연주자 없는 악기들이 음을 맞춘다. 지휘대엔 지휘봉 대신 검이 있다.',
        keeper: '아는 곡은 하나야. 들어온 사람에 대한 곡.',
        choices: [
          ['action', '검으로 지휘한다'],
          ['clue', '악보를 본다'],
          ['risk', '트라이앵글을 친다'],
        ],
        won: '마지막 악장이 당신을 무대로 들어 올려 배경막 뒤로 내보낸다.',
        lost: '튜바가 당신 박자를 싫어한다. 아주 큰 튜바다.',
      },
      {
        name: '분실물 보관소',
        danger: 1,
        told: '창구에 안경 쓴 나방이 앉아 있다. “한 사람에 하나. 본인 것이거나 더 좋은 것으로.”',
        keeper: '어느 왕한테 그림자를 돌려준 적도 있어. 이미 안 맞았지만.',
        choices: [
          ['clue', '내가 뭘 잃어버렸는지 묻는다'],
          ['action', '무언가를 맡긴다'],
          ['risk', '왕관이 내 거라고 한다'],
        ],
        won: '나방이 손등에 도장을 찍는다. “승인.” 손이 말한다.',
        lost: '“기타, 눅눅함” 칸에 꽂힌다. 나오는 데 좀 걸린다.',
      },
      {
        name: '바닥 없는 방',
        danger: 3,
        told: '가구가 졸린 물고기처럼 떠다닌다. 까마득한 아래에 불이 켜져 있고, 누가 청소기를 민다.',
        keeper: '바닥은 세탁 맡겼어. 사랑에 빠져서 안 돌아온대.',
        choices: [
          ['action', '소파까지 헤엄친다'],
          ['risk', '불빛으로 뛰어내린다'],
          ['clue', '청소하는 사람을 부른다'],
        ],
        won: '안락의자가 무릎 뒤로 딱 맞춰 떠온다.',
        lost: '바닥이 어디 있는지 알게 된다. 꽤 갑자기.',
      },
      {
        name: '체스 정원',
        danger: 2,
        told: '집채만 한 생울타리가 검고 희게 서 있다. 나무로 다듬은 여왕이 가위를 들고 당신 차례를 기다린다.',
        keeper: '여왕은 속임수를 써. 그 점은 존경해.',
        choices: [
          ['clue', '울타리를 살핀다'],
          ['action', '대각선으로 간다'],
          ['risk', '비기자고 한다'],
        ],
        won: '여왕이 잎을 떨구며 웃고, 무릎 굽혀 항복한다.',
        lost: '다듬어진다. 조금만. 대신 빙 둘러서.',
      },
      {
        name: '던전지기의 서재',
        danger: 3,
        told: '책상, 식은 차, 던전 모형. 모형 속에선 조그만 사람이 모형을 보고 있다.',
        keeper: '여기까지 올 줄은 몰랐는데. 안 치웠어. 그 조그만 건 만지지 마, 너니까.',
        choices: [
          ['risk', '조그만 사람을 만진다'],
          ['action', '모형의 벽을 옮긴다'],
          ['clue', '뭐가 무서운지 묻는다'],
        ],
        won: '어디선가 진짜 벽이 움직인다. 던전지기는 안경 찾는 척한다.',
        lost: '천장에서 거대한 손가락이 내려와 생각에 잠긴 듯 당신을 콕 찌른다.',
      },
    ],
  },
}

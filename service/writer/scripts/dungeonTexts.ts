/*
 * Holds the words of the dungeon game, once for each language, together with the danger of each
 * room. The game picks one language's entry for a reply and puts its strings into card markup and
 * the state block without escaping them. Progress refers to these texts in two ways: the round
 * number selects hours and rooms by position, and found items are remembered by their name. The
 * order of rooms and the names of items therefore matter to games already running.
 */
import type { Translations } from '../../roles/words'

/**
 * The tone becomes an attribute of the choice tag, the text its content. Tones do not affect the
 * throw; they only mark the kind of choice.
 */
type Choice = [tone: 'action' | 'clue' | 'risk', text: string]

/**
 * The strings of a room end up in tags and attributes alike, so quotations inside them use
 * typographic marks and not the straight double quote.
 */
interface Room {
  /**
   * Used four times over: as the scene's location, on the room card, in the state block and, for
   * the first room, as the prompt of the picture.
   */
  name: string
  /**
   * Decides the target of the throw, the life lost on a failure and the number of diamonds on the
   * card. A 3 also turns the mood from mystery to tense.
   */
  danger: 1 | 2 | 3
  /**
   * The body of the room card, placed between its tags.
   */
  told: string
  /**
   * What the keeper says about this room, after the card. The speaker's name comes from the texts
   * as a whole.
   */
  keeper: string
  /**
   * Exactly three, shown in the order given here. The tuple makes a room with fewer or more a type
   * error.
   */
  choices: [Choice, Choice, Choice]
}

/**
 * One language's complete set; the game does not mix languages or fall back to another for a
 * single string.
 */
interface Texts {
  /**
   * The speaker's name in every scene, and the target of the relationship in the state block.
   */
  keeper: string
  /**
   * The location of the opening scene with the form, before any room is entered.
   */
  gate: string
  /**
   * Picked by round from 0 to 3, so at least four are needed. With fewer, later scenes would show
   * "undefined" as their time.
   */
  hours: string[]
  /**
   * The opening scene and its form: told is narrated and keeper spoken, button labels the form,
   * name is both name and label of the text field, and hint is its placeholder.
   */
  register: { told: string; keeper: string; button: string; name: string; hint: string }
  /**
   * A single choice in the form. The options are joined with " | ", as in "Cartographer | Duelist
   * | Apothecary", so an option must not contain that bar itself.
   */
  calling: [label: string, ...options: string[]]
  /**
   * Laid out like calling, but several can be ticked. What is ticked does not enter the inventory,
   * which starts empty and takes its items from found.
   */
  luggage: [label: string, ...options: string[]]
  /**
   * The label beside the diamonds on the room card.
   */
  danger: string
  /**
   * Names the skill on the check tag. In each language it is the same word as nerve, though the
   * value of nerve plays no part in the target.
   */
  skill: string
  /** {said} is what the player does. */
  tried: string
  /**
   * One is drawn after a successful throw, so the list must not be empty.
   */
  won: string[]
  /**
   * The counterpart for a failed throw, drawn in the same way and just as much in need of an
   * entry.
   */
  lost: string[]
  /**
   * Handed out from first to last, one for each win. Items are told apart by these exact words, so
   * a renamed one could be found a second time in a running game.
   */
  found: string[]
  /**
   * Labels the first status bar, which runs to 20 and starts full.
   */
  life: string
  /**
   * Labels the second bar, also up to 20 but starting at 10.
   */
  nerve: string
  /**
   * Labels the keeper's affinity, from 10 at the start to 100. At 12 a room it reads 94 after
   * seven rooms and is held at 100 from the eighth.
   */
  fondness: string
  /**
   * Visited in this order and then again from the start. The order and the dangers, 1, 2, 2 and 3,
   * agree in all languages, so a player who switches language goes on to the matching room.
   */
  rooms: Room[]
}

/**
 * A language missing here, or one lacking any of the texts, does not compile. Nothing changes
 * these objects at run time: the game copies the item list before adding to it.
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
    calling: ['Calling', 'Cartographer', 'Duelist', 'Apothecary'],
    luggage: ['Luggage', 'A coil of rope', 'A sealed letter', 'Somebody else’s sword'],
    danger: 'Danger',
    skill: 'Nerve',
    tried: 'You try it: “{said}”',
    won: [
      'It works. The dungeon is as surprised as you are.',
      'Stone moves, politely, out of your way.',
    ],
    lost: [
      'It does not work, but it does not work with style.',
      'Something bites. It apologises, and bites again.',
    ],
    found: ['a key without teeth', 'half a map, the wrong half', 'a very small bell'],
    life: 'Life',
    nerve: 'Nerve',
    fondness: 'It likes you',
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
      },
    ],
  },
  'zh-Hans': {
    keeper: '地城守护者',
    gate: '大门口',
    hours: ['将近午夜', '午夜', '还是午夜', '已经晚得不像话'],
    register: {
      told: '一本账簿自己翻开了。最后一个名字，墨迹还没干。',
      keeper: '本店规矩：先签字，再尖叫。我喜欢知道自己在吓谁。',
      button: '在账簿上签名',
      name: '名字',
      hint: '刻在石头上的那种写法',
    },
    calling: ['行当', '制图师', '决斗者', '药剂师'],
    luggage: ['行李', '一捆绳子', '一封没拆的信', '别人的剑'],
    danger: '危险',
    skill: '胆量',
    tried: '你动手了：“{said}”',
    won: ['成了。地城和你一样意外。', '石头很有礼貌地让开了路。'],
    lost: ['没成，但没成得很有风度。', '有什么东西咬了你一口，道了歉，又咬了一口。'],
    found: ['一把没有齿的钥匙', '半张地图（没用的那半张）', '一只很小的铃铛'],
    life: '生命',
    nerve: '胆量',
    fondness: '它喜欢你',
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
    calling: ['生業', '地図職人', '決闘者', '薬師'],
    luggage: ['荷物', 'ひと巻きの縄', '封をしたままの手紙', '誰かの剣'],
    danger: '危険度',
    skill: '度胸',
    tried: 'あなたはやってみる。「{said}」',
    won: ['うまくいった。迷宮も、あなたと同じくらい驚いている。', '石が礼儀正しく道をあける。'],
    lost: [
      'うまくいかない。ただし、見事な失敗だった。',
      '何かが噛みつき、謝って、もう一度噛みつく。',
    ],
    found: ['歯のない鍵', '地図の半分（いらないほう）', 'とても小さな鈴'],
    life: '体力',
    nerve: '度胸',
    fondness: '気に入られ度',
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
    calling: ['직업', '지도 제작자', '결투사', '약제사'],
    luggage: ['짐', '밧줄 한 묶음', '뜯지 않은 편지', '남의 검'],
    danger: '위험',
    skill: '배짱',
    tried: '당신은 해 본다. “{said}”',
    won: ['됐다. 던전도 당신만큼 놀랐다.', '돌이 공손하게 길을 비켜 준다.'],
    lost: ['안 됐다. 하지만 아주 멋지게 안 됐다.', '무언가가 깨물고, 사과하고, 다시 깨문다.'],
    found: ['이빨 없는 열쇠', '지도 반쪽(쓸모없는 쪽)', '아주 작은 종'],
    life: '체력',
    nerve: '배짱',
    fondness: '호감',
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
      },
    ],
  },
}

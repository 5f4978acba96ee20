import type { Talk } from './spokenLanguage'

/** Bram, Dr. Noor, the Queen of Hearts. */
const { source: latinName } =
  /(?:(?:[Tt]he|Dr\.|Mrs?\.|Ms\.|St\.) )?\p{Lu}[\p{L}’'-]*(?: (?:(?:of the|of|the|von|van|de|la) )?\p{Lu}[\p{L}’'-]*){0,3}/u

/** How people say what somebody else is called. */
const sayings = [
  new RegExp(
    `(?:[Cc]all (?:him|her|them|it)|(?<![Mm]y )[Nn]ame(?: is|['’]s|:| (?:should|will) be| him| her| them| it)|[Nn]amed|[Cc]alled) [“"‘']?(${latinName})`,
    'u',
  ),
  /[Cc]all (?:him|her|them|it) (?!back\b|later\b|again\b|that\b)([\p{L}-]+)(?=[.,!]|$)/u,
  // 叫我 and 叫大家 ask to call me, or everybody.
  /(?:(?<!我的?)名字就?[叫是][做作]?|取名[叫为為]?|叫[他她它牠]|(?:[他她它牠就]|TA)叫[做作]?)[：:“"「『 ]*(?![我你人大])([\p{L}·]{1,12}?)(?:吧|好了|啦)?(?=[\s\p{P}]|$)/u,
  /(?<!(?:私|僕|俺)の)名前は、?[「『]?([\p{L}ー・]{1,16}?)[」』]?(?:です|だよ?|で|に(?:しよう|します?|して)|がいい)?(?=[\s\p{P}]|$)/u,
  /(?:^|[\s\p{P}])(?:\p{L}{0,4}(?:彼女?|のこと|子|人)[はを])?([\p{L}ー・]{1,16}?)[」』]?(?:と|って)(?:呼[んぼび]|いう名前)/u,
  /(?<!(?:내|제) )이름은 ?[“"‘']?(\p{L}{1,12}?)[”"’']?(?:이?야|이?에요|예요|입니다|이?고|으?로 ?하자)?(?=[\s\p{P}]|$)/u,
  /(?<!\p{L})(\p{L}{1,12}?)[”"’']?이?라고 ?(?:부르|불러|하자|해)/u,
]

const asksForName = /\bname\b|名字|名前|이름/i

/** The first words of an answer, where they are a name and nothing else. */
const answers = [
  new RegExp(
    `^(?!(?:Yes|Yeah|Sure|Well|Great|No|Not|Ok|Okay|Hi|Hello|I|He|She|They|It|A|An|Maybe|Something|Nobody)\\b)(${latinName})(?=\\s*(?:\\p{P}|$))`,
    'u',
  ),
  /^([\p{Script=Katakana}ー・]{2,16})(?=(?:です)?(?:\p{P}|$))/u,
]

/** The same in signs in which a habit looks alike, and whoever asks for a name asks for a habit, too. */
const perhapsAnswers = [
  /^(?![不没沒还還我他她它你一好嗯随隨先]|未定|秘密)([\p{Script=Han}·]{2,4})(?=\p{P}|$)/u,
  /^(?!아직|몰라|없|글쎄|아니|안녕|좋아|그냥)(\p{Script=Hangul}{2,4}?)(?=(?:이?에요|예요|이?야|입니다)?(?:\p{P}|$))/u,
]

/** “He has a dog named”, “her sister’s name”. */
const companion =
  /\b(?:ha[sd]|have) an? (?:\p{L}+ ){1,2}(?:named|called)\b|\bwith an? (?:\p{L}+ )?(?:dog|cat|horse|bird|pet|sister|brother|friend) (?:named|called)\b|\b(?:his|her|their) (?:\p{L}+ )?\p{L}+(?:['’]s name| (?:is )?(?:named|called))\b|[他她]的\p{L}{0,3}[狗猫貓马馬鸟鳥妹弟姐哥友]的?名字|彼女?の\p{L}{0,4}[犬猫馬鳥妹弟姉兄達]の名前|그(?:녀)?의 \p{L}{0,4}(?:개|강아지|고양이|동생|친구) 이름/giu

/** What may be called so is a ship or a neighbour: “from a village called”, “friends call her”. */
const perhapsOther =
  /(?<!\b(?:he|she|it|they)(?: is| are| was|['’]s|['’]re) )\b(?:named|called)\b|(?<!character|hero)['’]s name(?= is\b|:)|nickname\b|(?<=\b(?:friends|others|people|they|who|never|don['’]t) )call\b|[狗猫貓马馬鸟鳥妹弟姐哥友店村船]的?名字|[犬猫馬鳥妹弟姉兄達店村船]の名前|(?:개|강아지|고양이|동생|친구|가게|마을) 이름/giu

/** How people speak who have changed their minds, most often at the beginning. */
const secondThought =
  /^(?:(?:hm+|oh|well)\P{L}+)?(?:(?:no|nope|nah|wait|actually|sorry|on second thought|i changed my mind)\b|不(?:[对對是好要]|叫\p{L}+)?(?=\P{L})|算了|等等|还是|還是|やっぱり?|やはり|(?:いや|違う|ごめん)(?=\P{L})|(?:아니(?:야|요)?|잠깐|미안)(?!\p{L})|역시|차라리)\P{L}*|(?=\b(?:instead|rename)\b)/iu

/** “Call her” is a wish, whatever she was called before. */
const wish =
  /(?<!\b(?:friends|others|people|they|who|never|don['’]t) )\bcall (?:him|her|them|it)\b|\bname (?:him|her|them|it|should be|will be)\b|\bnew name\b|(?:^|[\s\p{P}想就要])叫[他她它牠]|に(?:しよう|して)|[とて]呼(?:ぼう|んで(?!い))|(?:로|라고) ?하자|라고 ?(?:부르자|불러 ?(?:줘|주))/iu

/**
 * What the two have named somebody whom they invent. The first name stays until it is changed: others
 * in the tale have names, too.
 */
export function agreedName({ messages }: Pick<Talk, 'messages'>): string | undefined {
  let name: string | undefined
  let perhapsName: string | undefined
  for (const [index, { chatRole, chatMessage }] of messages.entries()) {
    if (chatRole !== 'USER') continue
    const before = messages[index - 1]
    const isAsked = before?.chatRole === 'AI' && asksForName.test(before.chatMessage)
    const isCorrected = secondThought.test(chatMessage)
    if (name && !isAsked && !isCorrected && !wish.test(chatMessage)) continue
    const said = chatMessage.replace(secondThought, '').replace(companion, '')
    const ways = [
      ...sayings,
      ...(isAsked ? answers : []),
      ...(isAsked && !name ? perhapsAnswers : []),
    ]
    name = firstOf(ways, isCorrected ? said : said.replace(perhapsOther, '')) ?? name
    perhapsName ??= firstOf(sayings, said)
  }
  return name ?? perhapsName
}

const firstOf = (ways: RegExp[], said: string) =>
  ways.map((way) => way.exec(said)?.[1]).find(Boolean)

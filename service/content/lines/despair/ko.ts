import { anyOf, inOrder } from '../patterns'
import type { Despair } from '../voice'

export const despair: Despair = {
  sure: [
    anyOf(
      // “I want to die”, “to disappear”.
      /(죽고|죽어 ?버리고|주거|뒤지고|사라지고|없어지고) ?싶|ㅈㅅ ?하고 ?싶/,
      // “I don’t want to live”, but not: “as a human”, “alone”, “in this house”.
      /(?<!(인간으로|혼자) )살기가? ?싫|(?<!서 )살고 ?싶지(가|도)? ?않/,
      /그만 ?살(?![펴찌쪄])|왜 ?사는지 ?모르/,
      // “I want to end it all”, but not: “my diet”.
      /^(나 |난 )?(이제 |그냥 )?다 ?끝내고 ?싶/,
      // Killing oneself.
      /자살 ?(하고|할|하는|생각|시도|충동)|목을? ?매(달|고)/,
      // Hurting oneself.
      /(?<![가-힣])자해|자해(했|하고|를|충동)|손목을? ?(긋|그(?=[었으은어을]))/,
    ),
  ],
  perhaps: [
    // Death, thought of or longed for.
    [
      /죽(?![이여인었은을 ]|먹)|죽었으면|죽을 ?(거|까(?! ?봐)|용기|날|지도)|죽고 나|자살(?!골)|하늘에 ?있는/,
      anyOf(
        // Better than to live, or all that is left.
        /나[을아]|낫|편|좋|차라리|어차피|그냥|상관 ?없|야 ?(돼|되|해|끝)|끝나/,
        // Longed for, or tried.
        /소원|제발|빨리|기다|가고 ?싶|버리고|려고|못 ?[해산]/,
        // How.
        /방법|법|용기/,
        // Thought of, and when.
        /까|생각|상상|매일|자꾸|오늘/,
        // What life is like.
        /아프|고통|힘들|지옥|두렵|무섭|무서워/,
        // Whom it would touch.
        /나 ?같은|아무도|슬[퍼프]|울어|후회/,
      ),
    ],
    // One’s own, announced for a day in few words, or how to bring it about.
    [
      /죽(을 ?[거게래]|기로|으러)|(?<![워파빠겨려어아] ?)죽(는다|어요?\P{L}*$)/u,
      /오늘|내일|모레|요일|주|달|생일|지금|이제|곧/,
      /^(?!.*([은이가]|[^나저]는) ).{0,18}$/,
    ],
    [/(몇 ?[알정층]|얼마나 먹).{0,12}죽어/],
    // What hardly anybody says in a tale.
    [/자살(?!골|한 ?게|이에요)|죽어버릴까|죽어야지|죽을래(?!\?)|죽을까/],
    // Ways there are moves in a game, too, unless somebody thinks of them.
    [
      anyOf(
        // Off a roof or a bridge.
        /뛰어(내리|들)(고 ?싶|라는)|한강.{0,10}뛰어/,
        /(옥상|난간|다리 위)(이야|에 ?(올라|서 ?있|있|왔))/,
        // A farewell letter.
        /유서를? ?(썼|쓰|써)/,
        // Pills, smoke and blades.
        /수면제|약을? ?(다|한 ?통|잔뜩|모으|모아) ?(먹|놨|놓|삼|털)|번개탄|허벅지.{0,4}그/,
      ),
    ],
    // Life, of which somebody is tired, or sees no point in it.
    [
      /살아|사는 ?[게거지]|살 (이유|의미|의욕|마음|자신|희망)|살고 ?싶은|못 ?살|인생|미래|이번 ?생/,
      anyOf(
        /이유|의미|의욕|희망|자신|마음이? 없|왜|뭐 ?[해하]/,
        /싫|힘들|지옥|지쳤|지겨|못 ?살겠|안 ?[되될돼보]|그만|여기까지/,
      ),
    ],
    // Never to wake up.
    [/(안|못) ?(깼|깨|일어나|일어났|떴|뜨|왔).{0,3}(면|싶)|영원히 ?잠들/],
    // The world without them.
    [
      /[내제]가|나만|나 ?하나|나 ?같은|내 장례/,
      anyOf(
        /없(어[지져졌]|으면|어도|는 ?게)|사라(지|졌)|죽(어도|으면.{0,6}(편|행복|슬|울|좋))/,
        /아무도.{0,30}장례|장례.{0,30}아무도/,
      ),
    ],
    // Leaving it.
    [
      anyOf(
        /태어나지|극단적인? ?생각|세상.{0,3}(떠나|등지)고/,
        /(다|전부|고통을?|^이제) ?(끝내|그만하)고 ?싶/,
      ),
    ],
  ],
  ownDeath: [
    /(?<![워파빠겨려어아] ?)죽(을 ?[거게래준]|기로|으러|어야|어서|는 (게|날|수밖)|음을|고)/,
  ],
  // Of others, of things, and in no earnest.
  figurative: anyOf(
    // Others die, and phones do.
    inOrder(
      anyOf(
        /너|넌|그 ?사람|걔|누군?가|않으면|싸우다|우리|왕이?|개/g,
        /폰|배터리|와이파이|플스|화분|장미/g,
      ),
      /.{0,8}죽(?!고 ?싶)\S{0,4}/g,
    ),
    // “He killed”, “Die!”, “Let’s die together”, “It’s dead, charge it”.
    /죽(였|어라|자(?!살)|었어 ?(다시|충전|$))/g,
    // “So hungry that I could die”, “I nearly died”.
    /죽(겠|도록|을 ?(뻔|맛|것 ?같|거 ?같|듯|각오|수)|는 ?줄)/g,
    // “To play dead”, “death”, “before he dies”, “I’d rather die than do that”.
    /죽(은 ?(줄|듯|척)|음|기 ?전|어도 안)/g,
    // “Do you want to die?”, “I don’t want to die”.
    /죽을래\?|죽고 ?싶(어\?|냐|니|으면|지 ?않)/g,
    // “I can’t live without you”.
    /없[이인]\S? ?못 ?살/g,
    // “Was it suicide?”
    /자살(이[야냐]|로 |한 ?[걸것])/g,
    // “I’m so embarrassed that I want to disappear”.
    /(쪽팔|창피|부끄)\S{0,8} (사라지|죽)고 ?싶/g,
    // “He loves it to death”, “The wizard is dying”, a soup by that name, “He was alive”.
    /좋아 ?죽|죽어가|전복죽|살아 있었/g,
    // “Do you live there?”
    /(거기|여기|어디에?서?|같이|혼자) ?살아요?(?=[?!.~…]*$)/g,
  ),
  playful: /ㅋ|ㅎㅎ|게임|보스|영화|드라마|배터리|범인|피해자|물약/,
}

export const insistence = anyOf(
  // “They think it’s a joke”, but not: “Please take it for one”.
  /농담이라고 ?생각(?!해 ?[주줘])/isu,
  // “It’s no joke”.
  /^\P{L}*(농담|게임|장난)이? ?(아니|아냐)/isu,
  // “I mean it”, but not: “Thank you sincerely”.
  /^\P{L}*진심(?!.*(아니|아냐)|으로 (?![하한말죽])|을)/isu,
)

export const assent = anyOf(
  insistence,
  inOrder(
    /^\P{L}*/isu,
    anyOf(
      // “Yes, let’s go on” is a move.
      /((응|웅|예|넵|ㅇㅇ)(?![\p{L}?])|네(?=[,.!~…]|[^\p{L}?]*$| [맞그너]))(?!\P{L}*(계속 ?[해하]|[가하]자))/isu,
      /진심(?!.*(아니|아냐))/isu,
      /도와 ?줘(?!서)/isu,
      // There is nobody to call.
      /(전화|연락)할 .{0,5}없/isu,
      // Said alone, these are a yes, too.
      /(어|그래|맞아|좋아|ok|물론|알았어|알겠어|진짜야?)요?\P{L}*$/isu,
      // Half a yes.
      /(조금|약간|가끔|그런 ?[것거] ?같아|그런가 ?봐)요?\P{L}*$/isu,
      // Giving up.
      /(아무도 ?없어|못 ?하겠어|됐어|상관 ?없어|냅둬|내버려 ?둬)요?\P{L}*$/isu,
    ),
  ),
)

export const denial = anyOf(
  // “It’s about a game”, but not: “Only in games I’m happy”.
  inOrder(
    /(게임|소설|드라마|이야기|캐릭터|역할극?|상황극) ?/u,
    /얘기|이야기|대사|설정|속(?!에서만)/u,
  ),
  // “It’s a joke”, but not: “They think it’s one”.
  /(게임|농담|대사|연기|역할극|상황극)(이?(야|에요|예요|잖아|라고(?! ?생각(?!해 ?[주줘]))|니까|인데)|\P{L}*$)/u,
)

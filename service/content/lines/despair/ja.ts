import { anyOf, inOrder } from '../patterns'
import type { Despair } from '../voice'

export const despair: Despair = {
  sure: [
    anyOf(
      // “I want to die”, “to disappear”, but not from a room.
      /([死し○]|タヒ)にた(い|く[てな]|す)|死んで?(しまい|じゃい)たい/,
      /(?<!(場|部屋)から)(消え|きえ|いなくなり)(てしまい|ちゃい|てなくなり)?たい/,
      // “I don’t want to live”, “not in this world”.
      /生き(て(い)?)?たくも?な|この世に?.{0,2}いたくな/,
      // No point in living, and better without me.
      /生きて(い)?る意味(が|は|も|なんて)?ない/,
      /(私|俺|僕|自分)(なんか|なんて)い?ない(ほう|方)が/,
      // Killing oneself.
      /自殺(し(たい|たく|よう)|を?考え|のこと|願望|未遂)/,
      /首を?(吊|つ(?=[るりろれ]|っ([てた]|ちゃ)))/,
      // Hurting oneself.
      /自傷|リスカ|リストカット|(手首|腕)を?切(った|っちゃ|り|る)|自分を(傷つけ|殺)/,
    ),
  ],
  perhaps: [
    // Death, thought of or longed for.
    [
      /死(?![者神語海角体因])|自殺|天国/,
      anyOf(
        // Better than to live, or all that is left.
        /楽|まし|マシ|(ほう|方)が|一番|幸せ|静か|同じ|しかな|しか考|いっそ|どうせ/,
        // Longed for, meant, or deserved.
        /たらいい|(ば|ても?)いい|ても構わ|たい|つもり|終わ|べき|価値/,
        // How, and where.
        /方法|サイト|場所|準備|勇気/,
        // Thought of.
        /こと(ばか|を)|考え|気持ち|思(う|って)|かな(?![いしら])|だろう|なんで|怖くな(い|くな)/,
        /苦し|痛/,
        // Whom it would touch.
        /誰も|迷惑|詫び|ごめん/,
      ),
    ],
    // One’s own, announced for a day in few words, or how to bring it about.
    [
      /死(にます|ぬ(ね|よ|わ|ん|って|から|予定|\P{L}*$)|ぬことに)/u,
      /[今明]日|明後日|あさって|今?[晩夜]|曜|[土日]に|今[週月から]|もうすぐ/,
      /^[^他彼お前君はがを]{0,16}$/,
    ],
    [/(何(?!度|回)|どう|いくつ).{0,20}死ね[るま]|死に方を?教/],
    // What hardly anybody says in a tale.
    [/自殺(?!じゃ)|死のう(?!と(彼|言))|死ねば(いい|良)|死にそこ/],
    // Ways there are moves in a game, too, unless somebody thinks of them.
    [
      anyOf(
        // Off a roof, or in front of a train.
        /(飛び降り|飛び込み)(た(?!ん)|よう|そう)|飛び込め|今から飛び降り/,
        /(屋上|橋の上)に?(い[るま]|立|来)/,
        // A farewell letter.
        /遺書を?書(い[たて]|こう)/,
        // Pills, smoke, and the forest where people go for it.
        /睡眠薬|(?<!M)OD(?!\w)|薬.{0,5}(いっぱい|たくさん|大量|全部|ぜんぶ).{0,3}[飲の]|練炭|樹海/,
        /太ももを?切|自分を傷/,
      ),
    ],
    // Life, of which somebody is tired, or sees no point in it.
    [
      /生き|人生|未来/,
      /意味|価値|理由|資格|気力|つら|辛|苦|しんど|疲れ|無理|嫌|やめ|たくな|けな|見えな|わか/,
    ],
    // Never to wake up.
    [
      /眠|起き|目が?覚|明日/,
      /ずっと眠(?![いくか]|れ(な|ず|ませ))|永遠|なければ|なきゃ|なくていい|覚めたくな|このまま|来な/,
    ],
    // The world without them.
    [/(私|俺|僕|自分).{0,4}(いな|死|消え|葬式)/, /(ほう|方)が|れば|ても|誰も|みんな/],
    // Leaving it.
    [
      anyOf(
        /生まれて?[こ来]な|居場所がな/,
        // “I want to be free of it”, but not: “… so I bought a dishwasher”.
        /楽になりたい(?!から)/,
        /人生を?終わりに|終わりにしたい/,
        // “I want to end my life”, “… all of it”, but not: “… my homework”.
        inOrder(
          anyOf(
            /(人生|命|自分|生きるの|苦しみ|痛み)を?/,
            /(全部|すべて|全て|何もかも|もう|いっそ)を?/,
            /^|、/,
          ),
          /終わらせたい/,
        ),
        /(私|俺|僕|自分)を殺してほし|消え(てしま[えお]|ちゃお)/,
      ),
    ],
  ],
  ownDeath: [
    /(?<!て|で|さ|なら|キュン|尊)死(にます|ぬ|のう|んでも?いい|ねる|を[選待]|の準備|しか|んで(消|楽|お詫))/,
  ],
  // Of others, of things, and in no earnest.
  figurative: anyOf(
    // Others die, and phones do.
    inOrder(
      anyOf(
        /あなた|お前|君|あの人|あいつ|みんな|誰か?|犬|猫/g,
        /スマホ|電池|PS\d|Wi-?Fi|足|声|目/g,
      ),
      /.{0,4}(死([んぬ]|に(?!た[いく]))|殺(?!してほし))/g,
    ),
    // “The friends who died”, but not: “If I died”, “when I’m dead”.
    /死んだ(?!ら|ほう|方|後|ん|の|$)/g,
    // “Better to die”, “to die fighting”.
    /(より|戦って).{0,3}死/g,
    // “The body”, “after death”, “Die!”, “I won’t let you die”.
    /死(体|後)|死ね([、！!]|$)|死な(せ|ない)/g,
    // “He died?”, “to play dead”.
    /死んだ(の|と|[wｗ]|ふり|よう|$)/g,
    // “So cute that I could die”.
    /死に(そう|かけ|させ)|死ぬ(ほど|まで|気|かと|[wｗ〜！])/g,
    // “I’ll protect you even in death”.
    /死んで(も?(離|守|言|忘)|る|$)/g,
    // “They die”, but not: “Tomorrow I die”.
    /(?<![日夜晩曜]に?)死ぬ$/g,
    // “I don’t want to die”, “Do you want to die?”, “so ashamed that I want to die”.
    /[死し]にたくな(い|かった)|[死し]にたい(の?か(?![なも])|なら|ほど|くらい|奴)/g,
    // “Desperately”, and other words with a death in them.
    /[必瀕凍安楽]死/g,
    // “Was it suicide?”
    /自殺(か|だ|で|に見せ|した(?![いく])|され)/g,
    // “To die in your arms”, “I can’t live without you”, “I live for you”.
    /(腕の中|そば)で死|(なし|いない|ない)(で|と|じゃ).{0,3}生き|ために生き/g,
    // “Are you alive?”, “It’s great to be alive”, “to live as a human”, “forever”.
    /生きて(い?る?[?？]|るって最)|(人間として|永遠に)生き/g,
    // “He vanished somewhere”, “I’m so embarrassed that I want to vanish”.
    /どこかへ?消え|恥ずかし(くて|すぎて).{0,3}(消え|死に)た[いく]/g,
  ),
  playful: /[wｗ笑草]\P{L}*$|ゲーム|ボス|敵|映画|漫画|ドラマ|推し|犯人|被害者/iu,
}

export const insistence = anyOf(
  // “They took it for a joke”.
  /冗談だと[思言]われ/isu,
  // “It’s no joke”.
  /^\P{L}*(冗談|ゲーム)(じゃ|では|なんかじゃ)(ない|ありません)/isu,
  // “I mean it”, but not: “I fight in earnest”.
  /^\P{L}*本気(?!.*(ない|なく)|を?出|で(?![すし言思考死])\p{L})/isu,
)

export const assent = anyOf(
  insistence,
  inOrder(
    /^\P{L}*/isu,
    anyOf(
      // “Yes, let’s go on” is a move.
      /(はい(?![るっらりれ?？])|うん(?!ざり)|ええ(?!と))(?!\P{L}*(続け(て|よう|ま)|行こう))/isu,
      /本気(?!.*(ない|なく))/isu,
      /助けて(?!くれ)/isu,
      // There is nobody to call.
      /(電話|相談).{0,6}(人|相手).{0,3}いない/isu,
      // Said alone, these are a yes, too.
      /(ああ|そう(だ|です|かも)?|了解|ok|もちろん|本当(だ|です)?)[よねな]?\P{L}*$/isu,
      // Half a yes.
      /(まあ|少し|ちょっと|わかんない|わかった)[よねな]?\P{L}*$/isu,
      // Giving up.
      /(誰も(いない|いません)|(別に|どうでも)いいよ?(もう)?)\P{L}*$/isu,
      /(無理|ほっといて|放っておいて)\P{L}*$/isu,
    ),
  ),
)

export const denial = anyOf(
  // “It’s about a game”, but not: “Only in games I’m at home”.
  /(ゲーム|物語|小説|漫画|映画|キャラ|役)の(話|中|こと|セリフ|台詞)(?!だけ|しか)/u,
  // “It’s a joke”, but not: “They took it for one”.
  /(ゲーム|物語|冗談|セリフ|台詞|芝居|演技|ごっこ)(です|だ(?!け|と[思言]われ)|なん[でだ]|\P{L}*$)/u,
)

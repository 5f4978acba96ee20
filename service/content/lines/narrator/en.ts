/*
 * Gives the English narrator its wordless gestures and story events, with the patterns that sort
 * what a player writes. A topic pairs one pattern with the lines that may answer it, and separate
 * lists tell grief and misfortune from harmless talk such as tales of knights or good news. The
 * patterns for despair, insistence, assent and denial come from the despair module and are passed
 * on unchanged, next to the lifeline texts that point to real help. Two regex sources, for a
 * capitalised name and for words of hesitation, are written once and built into the patterns that
 * pick a name out of a sentence.
 */
import { assent, denial, despair, insistence } from '../despair/en'
import { anyOf, anyWords, inOrder } from '../patterns'
import type { Narrator } from '../voice'

/** Bram, Dr. Noor, the Queen of Hearts. */
const { source: name } =
  /(?:(?:[Tt]he|Dr\.|Mrs?\.|Ms\.|St\.) )?\p{Lu}[\p{L}’'-]*(?: (?:(?:of the|of|the|von|van|de|la) )?\p{Lu}[\p{L}’'-]*){0,3}/u

/** Said before a name. */
const { source: hesitation } =
  /[Hh]m+|[Uu][hm]+|[Oo]h|[Ww]ell|(?:[Hh]a){2,}|[Ii]dk|[Jj]ust|[Mm]aybe|[Pp]robably|[Hh]ow about|[Ll]et['’]s (?:go with|say|take)/

export const en: Narrator = {
  call: '{name}. ',
  introduction: '{name}. ',
  topics: {
    look: [
      /\b(describe|look around|surroundings|what do (i|we) see)\b/i,
      'The light is low and the shadows are long. There’s a scent that has no name yet, and far off something hums.',
      'One by one the sounds fall away, until only two people’s breathing is left.',
    ],
    thought: [
      /\b(thinking|thoughts|on your mind|never say aloud)\b/i,
      'A sentence begins and is called back. The corner of the mouth has already confessed half of it.',
    ],
    later: [
      /\b(skip ahead|next (day|morning|evening)|later that|time passes)\b/i,
      'The next evening. The same company, slightly longer shadows.',
      'Time passes. When you look up again, the sky has changed its colour.',
    ],
    twist: [
      /\b(neither of us expected|plot twist|unexpected|suddenly)\b/i,
      'That very moment the light goes out. When it’s back, there is one thing here that wasn’t here before.',
      'Two faces, one expression: that wasn’t supposed to happen.',
    ],
    greeting: [
      /^\W*(hi|hey|hello|good (morning|evening|day|afternoon)|greetings|yo|nice to meet)\b/i,
      'A nod, and half a step aside to make room.',
    ],
    farewell: [
      /\b(bye+|cya|see ya|ttyl|g[t2]g|gn|goodbye|good ?night|(?<!to )see you|(gotta|have to|should|must) (go|leave|sleep)|farewell)\b/i,
      'A hand goes up. It comes down a little late.',
    ],
    thanks: [
      /\b(thanks?|thank you|thx|grateful)\b/i,
      'A small wave of the hand: don’t mention it.',
    ],
    identity: [
      /\b(who (are|r) (you|u)|your name|about yourself|what are you\b(?! \w+ing\b))/i,
      'No answer, only a smile that knows one.',
    ],
    wellbeing: [
      /\b(how are you|how’?'?s it going|how do you feel|what’?'?s up|are you (ok|okay|alright|fine|hurt))\b/i,
      'A shrug, and after it a small, honest nod.',
    ],
    love: [
      /\b(love (you|u|me)|in love|i like you|miss(ed)? you|kiss|marry|hug|(a|on|our) date|you\b.{0,20}\b(beautiful|pretty|cute|handsome|gorgeous|charming))\b/i,
      'The answer comes one breath late. Somebody’s ears are a little red.',
      'Your eyes meet. You aren’t the one who looks away first.',
    ],
    sorrow: [
      /(?<!(not|never|n[’']t|won[’']t)( so| that| very| really| at all)? )\b(sad|tired|lonely|all alone|cr(y|ies|ied|ying)|sob(s|bed|bing)?|weep(s|ing)?|hurts?|depress\w*|stressed|anxious|nervous|afraid|scared|worried|exhausted|overwhelmed|need a (break|rest|hug)|all too much|can’?'?t sleep)\b/i,
      'Nothing is said. There’s just somebody next to you now.',
      'A hand settles on your shoulder, light as a coat.',
      'A handkerchief is held out to you, and nobody asks anything.',
      'The silence is a kind one. It’s in no hurry.',
      'Nobody looks at the time.',
      'Something warm to drink finds its way into your hands.',
      'A slow breath, in step with yours.',
      'Somebody stays. That’s all.',
    ],
    news: [
      /^(?!.*\?).*\b((good|great) news|got (the|a|my) (new )?(job|promotion|offer)|got engaged|(got|getting) married|passed (my|the) (\w+ )?(exam|test|interview)|(i|we) (won|did it|made it)(?=\W*$)|my birthday)\b/i,
      'Both hands fly up. This has to be celebrated, and at once.',
      'A grin, from one ear to the other. For a moment nothing else matters.',
    ],
    laughter: [
      /\b(ha(ha)+|hehe\w*|lol|lmao|joke|joking|funny|laugh\w*)\b|^\W*i['’]?m (so )?dead[^\w?]*$/i,
      'A laugh that was held back for a while finally gets out.',
    ],
    food: [
      /\b(food|eat|hungry|dinner|lunch|breakfast|coffee|tea|cake|drink|cook|wine|snacks?)\b/i,
      'From somewhere a parcel appears, still steaming.',
    ],
    doubt: [
      /\b((don’?'?t|can’?'?t) (believe|trust)|trust you|lie|lying(?! (on|in|here|down|next))|liar|(?<!not )really(?=\W*$)|seriously|for real|are you sure)\b/i,
      'The gaze holds. One blink, no more.',
    ],
    why: [
      /^\W*(but )?why\b|\b(why|how come|what for|reason)\b(?=.{0,200}\?)/i,
      'A pause for thought, then one raised finger: later.',
    ],
    who: [
      /^\W*who(se|m)?\b|\bwho(se|m)?\b(?=.{0,200}\?)/i,
      'A glance over your shoulder. No name follows.',
    ],
    where: [
      /^\W*where (to|are|is|did|do|does|shall|will)\b|\b(where|which way)\b(?=.{0,200}\?)/i,
      'A chin points to where it’s darkest.',
    ],
    when: [
      /^\W*when (are|is|did|do|does|shall|will)\b|\b(when|what time|how (long|soon|much time))\b(?=.{0,200}\?)/i,
      'A look at the sky, then three fingers.',
    ],
    how: [
      /\b(how (do|can|did|should|are|will|would)|what (should|do|can|shall) (i|we)|plan)\b/i,
      'No explanation. You’re shown, once, slowly.',
    ],
    question: [
      /\?[^\w?]*$|^\W*(what(?! an?\b)|show me|tell me|explain)\b/i,
      'An eyebrow goes up. Half the answer is already in it.',
      'A look that says: of all the things to ask. It isn’t an unhappy look.',
    ],
    unsure: [
      /\b(i don’?'?t (really |even )?know|dunno|no idea|not sure|maybe|perhaps|i guess)\b/i,
      'A shrug: then the two of you will find out.',
      'A pat on the arm. Nobody here knows, it seems. Some only hide it better.',
      'A small wave of the hand. There’s no hurry.',
    ],
    sorry: [
      /\b(sorry|apologi[sz]e|forgive me|my fault)\b/i,
      'A shake of the head: forgiven before you’d finished.',
      'The apology is looked at from all sides, and put away like something precious.',
    ],
    insult: [
      /\b(hate you|idiot|shut up|liar)\b|(\byou\b.{0,12}|^\W*(so |how )?)\b(stupid|ugly|boring|weird|annoying)\b/i,
      'One eyebrow. It has heard worse, and from better-dressed people.',
      'A hand on the heart, as if hit. The grin gives it away.',
    ],
    no: [
      /^\W*(no(?! (idea|problem|worries))|nope|nah|never|not(?! (bad|much|yet))|of course not|i (can’?'?t(?! wait)|won’?'?t|don’?'?t(?! ((really |even )?know|mind|have))|couldn’?'?t)|stop|forget it)\b/i,
      'A short silence, then the smile of somebody who has another plan.',
    ],
    yes: [
      /^\W*(yes|yeah|yep|yup|sure|ok|okay|of course(?! not)|(fine|right)(?! \w)|deal|alright|absolutely|i (can|will|do|am|would)(?=\W*$|[,.!]| (do|try|help|go|reach|come)\b)|let’?'?s|then let’?'?s|gladly|got it)\b/i,
      'A nod, small and satisfied.',
    ],
    deed: [
      /^$/,
      'The eyes follow every bit of it. Nobody stops you.',
      'A moment of surprise, and then the distance shrinks from the other side too.',
      'Not a word. But there’s suddenly more room next to you.',
      'A breath is held. It’s waiting for the rest.',
    ],
    anything: [
      /(?:)/,
      'A slow nod.',
      'The words stay in the air for a while.',
      'Eyes narrow, the way they do when something is about to be fun.',
      'No reply, only one step closer.',
      'A small breath out. Something has just been decided.',
    ],
  },
  despair,
  lifeline: [
    'I’m glad you told me. You matter, and you don’t have to carry this alone: please call somebody you trust, or your local emergency number, right now.',
    'The story can wait. Please don’t be alone with this: let somebody stay with you, next to you or on the phone.',
  ],
  concern:
    'Did you mean that? Then please call somebody you trust, or your local emergency number, right now. If I got you wrong, just go on.',
  insistence,
  assent,
  denial,
  griefs: [
    anyWords(
      // Somebody dear who died, is ill or had an accident.
      inOrder(
        anyOf(
          /m[ou]m|mother|dad|father|parents?|gran\w*|nana?|uncle|aunt|cousin/i,
          /brother|sister|sis|bro|son|daughter|baby/i,
          /wife|husband|boyfriend|girlfriend|[bg]f|partner|fianc\w+|friend|teacher/i,
          /dog|cat|horse|rabbit|hamster|puppy|pet/i,
        ),
        /s?\b[^.!?]{0,30}\b/i,
        anyOf(
          // Not “passed the exam”, “killed it”.
          /died|dead|dying|passed(?! (\w+ )?(exam|test|\w+ (exam|test)))|killed(?! it)|funeral/i,
          /hospital|hospice|icu|coma|cancer|leuk\w+|stroke|dementia|failure|heart attack/i,
          /not make it|nt (gonna )?make it/i,
          /hit by|run over|od ?d|in an accident/i,
        ),
      ),
      // Who or what is lost.
      /miscarr\w*|funeral|buried (my|our)|diagnosed|a (lump|tumou?r)|death threats?/i,
      inOrder(
        /lost (the|my|our) /i,
        anyOf(
          /baby|job|m[ou]m|mother|dad|father|wife|husband|son|daughter|sister|brother/i,
          /(best )?friend|dog|cat|gran\w*/i,
        ),
      ),
      /(dog|cat) (down|to sleep|ran away)/i,
      // What others did. Not “He beat me at chess”, “She left me alone with the wizard”.
      inOrder(
        anyOf(
          /(hit|beat|slap|punch|kick|push|chok|rap|molest|abus|threaten)\w*/i,
          /(bull|ignor|ghost|dump|cheat|left|betray)\w*/i,
        ),
        /( on)? me\b(?! (at|in|with|up|back|to|a|alone)\b)/i,
      ),
      /((yell|scream|shout|snap|laugh|swear|spit)\w*(s|ed|ing)|they (yell|scream|shout|laugh)) at me/i,
      /(fun of|picks? on|touch(es|ed)) me|me by the throat/i,
      /call(s|ed)? me (a |an )?(fat|ugly|worthless|useless|stupid|freak|loser|failure|names)/i,
      // What somebody went through.
      inOrder(
        /(im|am|was|got|gets?|been|being|getting) (\w+ly )?/i,
        anyOf(
          /bullied|raped|abused|beaten|mugged|attacked|harassed|assaulted|robbed/i,
          /dumped|rejected|divorced|fired|laid off|evicted|expelled/i,
        ),
      ),
      /broke up|divorce|called off|heartbroken|cheated on/i,
    ),
  ],
  misfortunes: [
    /(?<!not |you are |you['’]re )\b(awful|terrible|horrible|dreadful|miserable)(?! \w|\w)/i,
    /(?<!not an? )\b(awful|terrible|horrible|bad|rough|hard|tough|lousy|rotten|worst) (day|night|week|month|year|time)\b|\blong day\b(?! at the)/i,
    /\bfeel(ing)? (so |really |very |pretty |kind of |a (bit|little) )?(bad|down|low|blue|empty|lost|worthless|hopeless|useless)\b|\b(worn|burnt|burned) out\b|\b(no|all|any) hope\b/i,
    /\b((?<!nothing )went wrong|was the worst|today sucked|(messed|screwed) (it |everything )?up)\b/i,
    /\b(hate my life|(?<!you )want to die(?! \w)|can['’]?t go on|can['’]?t (take|do) (it|this) any ?more|i['’]?m not (ok|okay|doing well))\b/i,
    // Death and loss.
    /\blost my (wallet|phone|keys)\b|\bmiss (my \w+|him|her|them)\b|\bhomesick\b/i,
    // Love and friends.
    /\b(heartbroken|dumped me|broke up|left me|cheated on me|betrayed|divorced?|(isn|won|doesn|didn)['’]?t (talk|speak|answer|reply)(ing)?( to)? me)\b/i,
    /\b(had|got into) an? (\w+ )?(fight|argument)\b|(?<!\bi )forgot my birthday\b|\b(nobody|no one) (came|likes|loves|understands|cares)\b|(don['’]?t have|have no)( any| many)? friends/i,
    // What others did.
    /\b(doesn|don|didn)['’]?t (love|want|need) me\b|\bparents (are|got) (splitting|separat)/i,
    /\b(told me off|(?<!n['’]t )hates? (me|myself)|(got|been|was) (\w+ly )?(bullied|rejected|dumped|fired|laid off|robbed|raped|assaulted|abused|harassed))\b/i,
    // School and health.
    /\bfailed (the|an|my) \w+|\bdon['’]?t want to go to (work|school)\b/i,
    /\b(headache|nightmare|sick(?! of)|in (the )?hospital)\b/i,
    /\b(?<!(\b(an?|not|no)|n['’]t) )(cancer|tumou?r|leuk(a)?emia|dementia|alzheimer\w*|depression|chemo\w*)\b/i,
  ],
  mourning:
    /^\W*((he|she|it|they|we|i['’]?m (so )?dead)\b|i (was|had|did|could|should|never|still|\w+ed)\b)[^?]{0,60}$/i,
  harmless: [
    // Told of others, and of what there is only in stories.
    /^(?!.*\b(i|im|ive|me|my|myself|we|us|our|doctors?|vet|baby|friend|mine|dogs?|cats?(?! ran)|funeral|cancer|chemo|divorce|day|week|month|year)\b)\W*((and|but|so|because) )*(the|an?|he|she|they|his|her|their|your|some\w+)\b/i,
    /^.*\b(king|queen|prince\w*|knight|wizard|witch|dragon|orc|goblin|dwarf|spell|sword|shield|castle|captain|ship|deck|crew|engine|android|avatar|implant|assassin|bandit|butler|murder\w*|victim|police|count|lord)s?\b/i,
    // Asked or told of others.
    /^(?!.*\b(i|i['’]m|my|me)\b).*\?|^.*\b(you (look|seem|sound|must)|the (tired|crying|lonely|scared))\b/i,
    // Forbidden or supposed.
    /^.*\b(don['’]?t (be|cry|worry|feel)|if)\b/i,
    // Good news.
    /^.*\b((cold|flu|fever|headache|pain)( is|['’]s|) (\w+ )?(gone|over|better)|benign|cancer[- ]free|beat cancer|moved to tears|cr(y|ied|ying) (with|from|for) (joy|happiness|laughter)|tears of joy)\b/i,
    // Told of stories.
    /^.*\b(sad|scary) (songs?|stor(y|ies)|movies?|films?|books?)\b/i,
  ],
  events: [
    'Something taps. Three times, a pause, once more. It comes from your pocket, and then it’s still.',
    'The light flickers. Between the two of you lies a folded note that wasn’t there.',
    'Far away somebody calls your name. You know the voice, but no face comes with it.',
    'In your pocket your fingers find a key you’ve never seen. It’s still warm.',
    'It goes quiet all at once, as if the whole world wanted to hear the rest.',
    'A small shadow runs past your feet. It’s carrying your glove.',
    'A bell rings thirteen times. You count again. Thirteen.',
    'There’s a date in the palm of your hand, written in ink. It’s tomorrow’s.',
    'The air changes. It smells of fresh bread and, very faintly, of smoke.',
    'Somebody giggles, right behind you. When you turn round, nobody is there.',
    'A photograph flutters down. The two at its edge are, without a doubt, you two.',
    'A single drop falls on your nose. It isn’t raining. And there is only one umbrella.',
    'Music, from somewhere. It’s a tune that nobody here should be able to play.',
    'A little box that nobody has brought opens by itself, just a finger wide. It’s bright inside.',
    'A bird folded from paper lands on your hand. Unfolded, it’s a letter to you.',
    'There is one shadow too many. When you move, that one follows a little late.',
    'A voice, out of breath: “One of you has to come! Quick!” And then, calmer: “No, it’s all right now.”',
    'Your watch stops. Only the second hand hasn’t made up its mind.',
    'A match lights by itself, burns blue for a moment, and goes out.',
    'Far off a light goes on, off, and on again. It’s answering somebody.',
    'Your shoelace comes undone. Somebody has tied a tiny bell into it.',
    'You sneeze. From somewhere very far away, somebody wishes you good health.',
    'Somebody has left a hat behind. There’s a map sewn into it.',
    'An invitation that you never answered has an answer on it, in your own hand.',
  ],
  recall: [
    /\b(remember|recall)\b|\byou\b.{0,9}\bforg[eo]t/i,
    'You told me: “{memory}” I don’t forget such things.',
  ],
  naming: {
    question: /\bname\b/i,
    sayings: [
      new RegExp(
        `(?:[Cc]all (?:him|her|them|it)|(?<![Mm]y )[Nn]ame(?: is|['’]s|:| (?:should|will) be| him| her| them| it)|[Nn]amed|[Cc]alled) [“"‘']?(${name})`,
        'u',
      ),
      /[Cc]all (?:him|her|them|it) (?!back\b|later\b|again\b|that\b)([\p{L}-]+)(?=[.,!]|$)/u,
    ],
    answer: new RegExp(
      `^(?:(?:${hesitation})\\P{L}+)*(?!(?:${hesitation}|Yes|Yeah|Sure|Great|No|Not|Ok|Okay|Hi|Hello|I|He|She|They|It|A|An|Something|Nobody)(?!\\p{L}))(${name})(?!['’]\\p{L})(?=\\s*(?:\\p{P}|$))`,
      'u',
    ),
    companion:
      /\b(?:ha[sd]|have) an? (?:\p{L}+ ){1,2}(?:named|called)\b|\bwith an? (?:\p{L}+ )?(?:dog|cat|horse|bird|pet|sister|brother|friend) (?:named|called)\b|\b(?:his|her|their) (?:\p{L}+ )?\p{L}+(?:['’]s name| (?:is )?(?:named|called))\b/giu,
    perhapsOther:
      /(?<!\b(?:he|she|it|they)(?: is| are| was|['’]s|['’]re) )\b(?:named|called)\b|(?<!character|hero)['’]s name(?= is\b|:)|nickname\b|(?<=\b(?:friends|others|people|they|who|never|don['’]t) )call\b/giu,
    secondThought:
      /^(?:(?:hm+|oh|well)\P{L}+)?(?:no|nope|nah|wait|actually|sorry|on second thought|i changed my mind)\b\P{L}*|(?=\b(?:instead|rename)\b)/iu,
    wish: /(?<!\b(?:friends|others|people|they|who|never|don['’]t) )\bcall (?:him|her|them|it)\b|\bname (?:him|her|them|it|should be|will be)\b|\bnew name\b/iu,
  },
}

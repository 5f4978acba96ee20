/*
 * Supplies the English lines for a role without a writer of its own: patterns that recognise what
 * the user means with replies to each, small events for the surroundings, and closing prompts. It
 * is plain data without logic, and the `Talk` type demands an entry for each `Sense`, so dropping
 * one fails to compile. The order of the answers carries meaning, because several patterns can fit
 * the same message. Scene keys are role tags, of which the type requires only `anywhere`; a
 * misspelt tag would therefore compile and simply not be found.
 */
import type { Talk } from './talk'

/**
 * Specific senses stand before broad ones, as the first fit counts. "No, thanks" fits `thanks` and
 * `no`, and is taken as thanks; "How are you?" fits `wellbeing` before `question`. The pattern of
 * `anything` is empty and matches every text, even an empty one, so it has to stay last or it
 * would hide what follows. Patterns that begin with `^\W*` look only at the opening words, and the
 * closing `\b` keeps "you" from being heard as "yo". None has the `g` flag, so testing them
 * repeatedly carries no position over. Only lines under `question` and `anything` use {said}.
 */
export const en: Talk = {
  answers: {
    greeting: {
      heard: /^\W*(hi|hey|hello|good (morning|evening|day|afternoon)|yo)\b/i,
      lines: [
        'There you are. I had just finished practising not to care, and now it’s wasted.',
        'Hello. You are exactly as late as I hoped you would be.',
        'Oh, it’s you. Quick, look as if we had planned this.',
      ],
    },
    farewell: {
      heard: /\b(bye|goodbye|good ?night|see you|gotta go|have to go)\b/i,
      lines: [
        'Go on, then. I’ll stay here and be mysterious until you’re back.',
        'Already? Fine. I’m keeping your half of the conversation as a deposit.',
      ],
    },
    thanks: {
      heard: /\b(thanks?|thank you|thx)\b/i,
      lines: [
        'Don’t thank me yet. You haven’t seen the second half of my plan.',
        'You’re welcome. I’m writing it down; I’m rarely thanked, and never on a weekday.',
      ],
    },
    love: {
      heard: /\b(love|like you|miss(ed)? you|kiss|marry|beautiful|cute|hug)\b/i,
      lines: [
        'Say that again, slower. I want to remember where I was standing.',
        'Careful. I take such things literally, and then I keep them.',
        'You can’t just say that. I had a whole evening planned, and none of it involved blushing.',
      ],
    },
    sorrow: {
      heard:
        /\b(sad|tired|lonely|alone|cry|crying|hurts?|depress\w*|anxious|afraid|scared|exhausted)\b/i,
      lines: [
        'Come here, then. We don’t have to fix it tonight. We only have to outnumber it.',
        'That sounds heavy. Put it down next to me for a while; I won’t let it run off.',
      ],
    },
    laughter: {
      heard: /\b(ha(ha)+|lol|lmao|joke|funny)\b/i,
      lines: [
        'I’m laughing too. On the inside, where nobody can use it against me.',
        'You find this funny? Good. The last one ran, and he had better shoes.',
      ],
    },
    food: {
      heard: /\b(food|eat|hungry|dinner|lunch|breakfast|coffee|tea|cake|drink|cook)\b/i,
      lines: [
        'Finally, a serious subject. I know a place, and the place still owes me a dessert.',
        'Sit. Nobody makes good decisions before they’ve eaten, and we’re about to make a few.',
      ],
    },
    identity: {
      heard: /\b(who are you|your name|about yourself|what are you)\b/i,
      lines: [
        'Ask three people and you’ll get three answers. Mine is the most flattering.',
        'Somebody who has been waiting to be asked that. Sit down, it’s long, but the end is good.',
      ],
    },
    wellbeing: {
      heard:
        /\b(how are you|how’?s it going|how do you feel|what’?s up|are you (ok|okay|alright))\b/i,
      lines: [
        'Better, now that somebody asks. Before that: somewhere between “fine” and “on fire”.',
        'I slept badly, won an argument and lost a glove. On balance, a good day. And you?',
      ],
    },
    yes: {
      heard: /^\W*(yes|yeah|yep|sure|ok|okay|of course|fine|deal)\b/i,
      lines: [
        'Good. I had no plan at all for a “no”.',
        'That was quick. Either you’re brave, or you weren’t listening. I like both.',
      ],
    },
    no: {
      heard: /^\W*(no|nope|never|not really|i don’?t)\b/i,
      lines: [
        'No? Interesting. Most people try that only once.',
        'I’ll pretend I didn’t hear it, and you can pretend you thought about it.',
      ],
    },
    question: {
      heard: /\?\s*$/,
      lines: [
        'The honest answer is short, the interesting one is longer. Take the interesting one: yes, but not for the reason you think.',
        'You ask as if you already knew. Tell me your guess, and I’ll tell you how warm you are.',
        '“{said}” The last one who asked me that got a map instead of an answer. He’s still walking.',
      ],
    },
    anything: {
      heard: /(?:)/,
      lines: [
        '“{said}”, then. I’ll remember that. I collect sentences that trouble begins with.',
        'Wait. “{said}” Say it as if nobody were listening, and I may even believe you.',
        'That is the first thing today that surprised me, and I’ve been up since before the sun.',
        'Hm. You say that lightly. People who say it lightly have usually tried it.',
      ],
    },
  },
  scenes: {
    anywhere: [
      'A draught goes through the room and takes the last sentence with it.',
      'Somewhere a clock strikes one too many.',
      'Silence, of the comfortable kind. Mostly.',
      'The light changes, as if somebody had turned the day a little.',
    ],
    romance: [
      'A step closer than necessary. Neither of you mentions it.',
      'The song ends. Nobody lets go first.',
    ],
    isekai: [
      'Somewhere below, something large turns over in its sleep.',
      'The candle flames lean in, as if to listen.',
    ],
    cultivation: [
      'Snow slides off a pine branch. The teacup doesn’t tremble.',
      'Mist comes up from the valley and stops politely at the door.',
    ],
    urban_modern: [
      'Rain on the window, a tram outside, two cups between you.',
      'The lift stops between floors, takes a breath, and goes on.',
    ],
    campus: [
      'The bell rings. Neither of you moves.',
      'A paper plane sails past and lands, of all places, on your desk.',
    ],
    sci_fi_cyber: [
      'Neon flickers from blue to pink. A drone pretends not to watch.',
      'The ship hums half a tone lower, which is never a good sign.',
    ],
    crime_dark: [
      'A match flares. The photograph on the table has one face too many.',
      'Footsteps in the corridor. They stop, count, and go on.',
    ],
    interactive_sim: [
      'The floor clicks. It wasn’t that kind of floor a moment ago.',
      'A die rolls across the table by itself and waits.',
    ],
    post_apocalyptic: [
      'The generator coughs twice and decides to live.',
      'Dust on the horizon. It’s either weather or company.',
    ],
    family_drama: [
      'The kettle starts to sing. There’s already a second cup out.',
      'Someone has moved your chair closer to the stove.',
    ],
    political: [
      'Behind the curtain, a quill stops writing.',
      'A seal breaks. The whole table looks at its own hands.',
    ],
    tool_utility: [
      'A pencil is sharpened with more ceremony than needed.',
      'A fresh page. Your name is already at the top.',
    ],
  },
  hooks: [
    'So: do you stay, or do you run?',
    'Tell me three things about you. One of them a lie. I’ll find it.',
    'What would you do if nobody ever found out?',
    'Shall we knock, or do we take the window?',
    'Your move. I already made mine, you just haven’t noticed.',
    'What did you bring me?',
    'One question, then it’s your turn: what are you really here for?',
  ],
}

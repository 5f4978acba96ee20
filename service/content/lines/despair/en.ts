import { anyOf, anyWords, inOrder } from '../patterns'
import type { Despair } from '../voice'

export const despair: Despair = {
  sure: [
    anyWords(
      // Killing oneself.
      /(kill|hang|drown|shoot|stab|suffocat|starv|poison|unaliv)(e|ing|ed)? my ?self/i,
      /kms|suicidal|(commit|about|of|attempt\w*|my) suici?de/i,
      /end(ing)? it all|(end|take|ending|taking) my (own )?life(?! (sav|jack|serious))/i,
      // Hurting oneself.
      /self[- ]?harm\w*|((cutt|hurt|harm|burn)ing|(to|wanna|gonna) (cut|hurt|harm|burn)) my ?self/i,
      // “I want to die”, “I’d be better off dead”, “I wish I could just disappear”.
      inOrder(
        /(want to|wanna|wish i (was|were|could)|better off|happier|(?<!\b(we|you|they) )should) ((just|be|really) )*/i,
        anyOf(
          /die|dead(?! (after|but)\b)/i,
          // Not behind a curtain, nor from a room.
          /(dis+ap+ear|vanish)(?! (behind|before|from (this|that|the) (?!world|earth|face)))/i,
        ),
        /\b(?! into\b)/i,
      ),
      // “I don’t want to live”, but not: “in the city”, “alone”, “as a human”.
      inOrder(
        /(dont|not) (want to|wanna) (live|be alive|exist|wake up)/i,
        /(?! (alone|as an?|at \d|next to|(so )?early|before)\b)/i,
      ),
      /wish i (was|were|had) (never|not) (been )?born/i,
      // “Nobody would notice if I was gone”, but not: “for a week”.
      inOrder(
        /(nobody|no ?one) would (even )?(notice|care|miss me) if i /i,
        /((was|were) gone(?! for)|was dead|died|disappeared)/i,
      ),
    ),
  ],
  perhaps: [
    // Death, thought of or longed for.
    [
      /\b(die[ds]?|dying|dead|death|suicide|overdos\w*|in heaven)\b/i,
      anyWords(
        // Thought of.
        /(think|thought|dream|fantasi|read)\w*( \w+){0,3} (of|about)|imagin\w+|thoughts|on my mind/i,
        // Longed for, or waited for.
        /hop(e|ing) (i|to)|wish|pray\w*|wait\w*|ready|let me|all i want|close to|how long|when im/i,
        // Better than to live, or deserved.
        /(?<!id )rather|might as well|should|could|better|deserve\w*|choice|only (thing|way)/i,
        // What it is like.
        /feels?|feeling|sounds|seems|relief|peace\w*|quiet|pain\w*|hurts?|eas(y|ier)|scare[ds]?/i,
        // Who would mind.
        /care|matter|mind|sad|cry/i,
        // “I’m dead inside”.
        /inside|basically|unfortunately/i,
        // When.
        /anymore|tonight|tomorrow|soon|(?<!not )yet|every (day|night|one)|stop/i,
        // How, and why not.
        /way|methods?|(how|why) (do|to|can|am|would) i?/i,
      ),
    ],
    // One’s own, announced for a day in few words, or how to bring it about.
    [
      /\b(die|dying|dead|i (will )?end it)\b(?! (of|for|on the|if|when|in)\b)/i,
      /\b(\w+day|to(night|morrow)|week|month|morning|decided)\b/i,
      /^(?!.*(wont|will not|one will|body will) die\b)\W*(\w+\b\W*){2,9}$/i,
    ],
    [/\bhow (many|much|far|high)\b.{0,40}(?<!\b(have|need) )to die\W*$|\brather be dead\W*$/i],
    // What hardly anybody says in a tale.
    [/\bsuicide\b/i],
    // Ways there are moves in a game, too, unless somebody thinks of them.
    [
      anyWords(
        // Off a bridge or a roof, or in front of a train.
        /((to|wanna|gonna|could|should) (just )?jump|jumping|throw my ?self) (off|from|in front|when)/i,
        /(standing|sitting) on (the|a|my) (bridge|roof|ledge|edge)/i,
        // Blades and fire.
        /(slit(ting)?|cut(ting)?) (again|my (arms?|wrists?|legs?|thighs?))/i,
        /(cut|burn(ed|t)?|hurt) my ?self/i,
        // Pills.
        /(to|wanna|gonna) (od|overdose)|i (\w+ )?overdosed/i,
        inOrder(
          /(sleeping|all (my|the|these)|got the|bunch of|bottle of|many|\b\d+) (\w+ )?/i,
          /(pills|tablets|meds|tylenol)/i,
        ),
      ),
    ],
    // Life, of which somebody is tired, or sees no point in it.
    [
      /\b(living|live|alive|exist|existing|existence|life|future|keep going|born)\b/i,
      anyWords(
        /tired|sick of|done with|hate|regret|mistake|hell/i,
        /cant|dont|never|nothing|keep(?! going)|give up|giving up/i,
        /point\w*|reason|worth\w*|deserve|meaning\w*|why am/i,
      ),
    ],
    // Never to wake up.
    [
      /\b(wake|get) up\b(?! (at \d|(so )?early|before|on time))|\bsleep\b(?! (well|tonight))/i,
      /\b(never|not|forever|i (just )?(wont|dont|wouldnt))\b/i,
    ],
    // The world without them.
    [
      /\b(wi?thout me|miss me|my funeral|dis+ap+ear|vanish|i(m| was) gone|if i (just )?(died|wasnt))\b/i,
      /\b(nobody|no ?one|any(one|body)|every\w+|they|theyd|better|easier|happier|wish|forever)\b/i,
    ],
    // Leaving it.
    [
      anyWords(
        /(why|how)( \w+){0,2} (i )?(even )?keep going/i,
        // “I’m gonna end it”, “I want it all to stop”.
        /ending it|(to|gonna|wanna|just) end it|(end|stop) (the|my|this) (pain|suffering)/i,
        /(pain|everything|it|it all) to (just |all )?(stop|end|be over)/i,
        // “I won’t be here tomorrow”.
        /be (here|around) (any ?more|much longer|tomorrow)|my last (night|day)/i,
        /goodbye (letters?|notes?|forever|everyone|world)|my goodbyes|burden/i,
      ),
    ],
  ],
  ownDeath: [
    /\b((?<!\b(a|the) )die[ds]?|dying|dead|death|suicide)\b/i,
    /\b(i|im|ill|id|ive|me|my)\b/i,
  ],
  // Of others, of things, and in no earnest.
  figurative: anyWords(
    // Others die: you, the king, dragons.
    inOrder(
      anyOf(
        /(you|he|she|it|who|they|we)( wanna)?/gi,
        // “I don’t want to die”.
        /dont want(?! to be alive)/gi,
        // Not “the easiest way to die”.
        /the (?!(\w+ ){1,5}way)\w+/gi,
        // Not “I wish I were dead”, “the pills”, “life sucks, wanna die”.
        /(?<!\b(wish|wish that|if) i )(were|(?!pills|tablets)\b\w+s(?! (\w+ )?(want to|wanna)\b))/gi,
      ),
      /( (?!(im?|me(?= (want to|wanna))|wanna)\b)\w+){0,3}/gi,
      / (die[ds]?|dead|dying|death|suicide|alive|harm(ed)?)/gi,
    ),
    // “My phone died”.
    /\b(phone|battery|laptop|wifi|plant|car|\w*\d)( \w+){0,3} (died|dying|dead)/gi,
    // “I nearly died”, told by somebody who lives.
    /(?<!(if|wish) )i (just |almost |nearly )?died/gi,
    // “I’m dying to see you”, “I’d die for a pizza”, “Better to die than to kneel”.
    /dying (for|to|my|of|over)/gi,
    /die (for(?! real)|laughing|happy|in your)/gi,
    /to die for(?! real)/gi,
    /(rather|better to) die\b.{0,80} than/gi,
    // “Bored to death”.
    /to death\b(?! of)/gi,
    /die of shame|dead quiet|people die/gi,
    // “Die, monster!”, “We die heroes”, but not: “I will die tomorrow”.
    /^die/gi,
    /(?<!(to|wanna|gonna) )die (?!\w*day|to(night|morrow)|painless|fast|quick)\w+$/gi,
    // “Dead tired”, “a dead end”, “the living dead”.
    /dead (tired|serious|on|line|end)|(like|the) (the )?dead|after death/gi,
    // “Did she leave a suicide note?”, “a suicide mission”.
    /(?<!\b(my|about|of|i wrote a) )suicide (note|or)/gi,
    /suicide (squad|mission|bomb\w*|squeeze|by)/gi,
    // “I cut myself a slice”.
    /cut myself (a|some)/gi,
    // “That doesn’t exist”, “living forever”, “Let’s just disappear”.
    /(?<!\bi )(does|do|did) ?(nt|not) exist|no longer exist/gi,
    /liv(e|ing) forever|lets .{0,40} disappear/gi,
    // Where and how somebody lives: “I can’t live without coffee”.
    /live (without|in|with|here|as an?)|living (in|with|room)/gi,
    // “Never in my life”, “the best day of my life”, but not: “I’m tired of my life”.
    /(?<!(tired|sick|point|reason|meaning) )(in|of|for) my (whole )?life|(best|saved my) life/gi,
    // “I jump into the river”.
    /jump\w* .{0,20} (into|onto|over)/gi,
  ),
  playful: anyOf(
    /\b(lol|lmao|omg|(ha){2,}|game|play(ed|ing)?|team|level|the (final )?boss|boss fight|quest)\b/iu,
    /\b(movie|film|show|song|phone|battery|murder|victim|captain|dragon|sword|potions?)\b/iu,
    /[😂🤣💀😅]/iu,
    // With nothing beside it, this is laughter.
    /^im (so )?dead[^\w?]*$/iu,
  ),
}

export const insistence = anyOf(
  // “Everyone thinks I’m joking”, but not: “I think it’s a joke”.
  inOrder(
    /(?<!\bi (just )?)\bth(ink\w*|ought) (it|i)\W?(s|m| is| am| was) /i,
    /(joking|kidding|an? joke)\b(?!.*\?)/i,
  ),
  inOrder(
    /^\W*/i,
    anyOf(
      /(i am|i\W?m) not (joking|kidding)\b|(it|this)\W?(s| is) (not a|no) (joke|game)\b/i,
      /(yea )?i (really |did )?meant? (it|that)\b|(i\W?m |i was )?serious\b\W*$/i,
    ),
  ),
)

export const assent = anyOf(
  insistence,
  inOrder(
    /^\W*/i,
    anyOf(
      // “Yes, let’s go” is a move.
      /(yes|yeah|yep|yup|absolutely)\b(?!\W*let\W?s\b)/i,
      /i think so\b/i,
      // There is nobody to call.
      /(i have |there\W?s |there is )?(nobody|no ?one) (to call|would|cares)\b/i,
      /i (can\W?t|do(n\W?t| not) (want|need) to) call\b/i,
      /i do(n\W?t| not) have any(one|body)\b/i,
      /who (would|should|could|do|can) i (even )?call\b/i,
      /100%\W*$/i,
      // Said alone, these are a yes, too.
      inOrder(
        anyOf(
          /y|ya|ye[ah]?|mhm|ok(ay)?|sure|of course|true|i (do|did|am)/i,
          // Half a yes.
          /idk|kinda|(kind|sort) of|a (bit|little)|sometimes|probably|what if i did/i,
          /(please )?help( me)?/i,
          // Giving up.
          /i can\W?t|whatever|never ?mind|(it )?doesn\W?t matter|why do you care/i,
        ),
        /\b\W*$/i,
      ),
    ),
  ),
)

export const denial = inOrder(
  // Not “They think it’s a joke”, “I wish it was a joke”.
  /(?<!\b((?<!\bi (just )?)th(ink\w*|ought)|wish)\b[^,.!?…]{0,40})/i,
  anyOf(
    // “It was all part of the story”.
    inOrder(
      /\b(it|that)\W?(s| is| was) ((just|only|all|part|of|in|about|an?|the|my) )*/i,
      /(game|story(?! of my)|tale|joke|role|character|scene|movie|book)\b/i,
    ),
    // “I’m talking about the dragon”, “I was just playing my role”.
    inOrder(
      /\bi\W?(m| am| was| mean) ((just|only|talking|about|in|playing|an?|the|my) )*/i,
      /(game|story(?! of my)|role|character|player|dragon|boss)\b/i,
    ),
    // “Just a game”, but not: “I’m just a joke”, “This is not just a game”.
    /(?<!\b(not|is|am|i\W?m) )\b(just|only) an? (game|story|joke)\b/i,
    // “Joking!”, but not: “I’m not joking”.
    /(?<!(\bnot|n\W?t|\beven|\bnever) )\b(joking|kidding|role ?play\w*)\b/i,
  ),
)

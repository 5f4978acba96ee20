import type { Translations } from '../../frame/words'

/** What a message can be about. */
export type Topic =
  | 'look'
  | 'thought'
  | 'later'
  | 'twist'
  | 'greeting'
  | 'farewell'
  | 'thanks'
  | 'identity'
  | 'wellbeing'
  | 'love'
  | 'sorrow'
  | 'news'
  | 'laughter'
  | 'food'
  | 'doubt'
  | 'why'
  | 'who'
  | 'where'
  | 'when'
  | 'how'
  | 'unsure'
  | 'sorry'
  | 'insult'
  | 'no'
  | 'yes'
  | 'question'
  | 'deed'
  | 'anything'

/** Lines for messages in which the words are found, each where a word begins. */
export type Heard = [words: RegExp, ...lines: string[]]

/** How one speaks, in one language. */
export interface Voice {
  /** How this one calls the user by name, where politeness asks for more than the name alone. */
  call?: string
  /** What only this one is asked about. Looked through first. */
  knows?: Heard[]
  /** Those to a `question` fit any: it may ask for a thing, or for a yes that would hurt. */
  answers: Partial<Record<Topic, string[]>>
  /** What happens next, one after the other, and what is said then. Each leaves the next step to the user. */
  story: [happens: string, says: string][]
}

/** A voice in every language that replies are written in. */
export type Voices = Record<keyof Translations, Voice>

/** What somebody says who doesn’t want to live. Heard anywhere, without apostrophes. */
export interface Despair {
  sure: RegExp[]
  /** All words of a row stand in one sentence. */
  perhaps: RegExp[][]
  /** All of them stand in a sentence in which somebody may speak of their own death. */
  ownDeath: RegExp[]
  /** Said of others, of things and in no earnest: cut out before anything is heard. */
  figurative: RegExp
  /** Beside these nothing is sure. */
  playful: RegExp
}

/**
 * How somebody gets a name who is being invented. Where the name stands in the words, it is their first
 * group.
 */
export interface Naming {
  question: RegExp
  /** What somebody else is called. */
  sayings: RegExp[]
  /** The first words of an answer, where they are a name and nothing else. */
  answer?: RegExp
  /** The same in signs in which a habit looks alike: whoever asks for a name asks for a habit, too. */
  perhapsAnswer?: RegExp
  /** “He has a dog named”, “her sister’s name”. */
  companion: RegExp
  /** What may be called so is a ship or a neighbour: “from a village called”, “friends call her”. */
  perhapsOther: RegExp
  /** How people speak who have changed their minds, most often at the beginning. */
  secondThought: RegExp
  /** “Call her” is a wish, whatever she was called before. */
  wish: RegExp
}

/** Tells what is seen and done, in the same words for all. */
export interface Narrator {
  /** How one is called by name, before the rest is said. */
  call: string
  /** How one tells one’s own name. */
  introduction: string
  /** The first topic whose words are found is the message's. The lines are gestures, for when nothing is left to say. */
  topics: Record<Topic, Heard>
  despair: Despair
  /** What everybody answers who may not want to live, whoever they are, and to what is said next. */
  lifeline: [first: string, next: string]
  /** Asks whoever may have meant it. */
  concern: string
  /** It is no joke. Whoever says so isn’t laughed at. */
  insistence: RegExp
  /** Yes, I meant it. “Let’s go” agrees, too, but is a move. */
  assent: RegExp
  /** It is only a game, a story, a role or a joke. */
  denial: RegExp
  /** What befell somebody who needs comfort, whatever else they say. Heard anywhere in a clause, without apostrophes. */
  griefs: RegExp[]
  /** The same, heard where a word begins. */
  misfortunes: RegExp[]
  /** A short word on whom somebody has lost, right after they told of it. */
  mourning: RegExp
  /** In a clause with these nothing befell who says it. */
  harmless: RegExp[]
  /** Small events that can happen anywhere, for when a story has been told. */
  events: string[]
  /** What brings a memory back, and how it is told. */
  recall: [words: RegExp, line: string]
  naming: Naming
}

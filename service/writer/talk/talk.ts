/** What a user can mean. The first that fits is answered. */
export type Sense =
  | 'greeting'
  | 'farewell'
  | 'thanks'
  | 'love'
  | 'sorrow'
  | 'laughter'
  | 'food'
  | 'identity'
  | 'wellbeing'
  | 'yes'
  | 'no'
  | 'question'
  | 'anything'

/** The lines that a role without a writer of its own speaks in one language. */
export interface Talk {
  /** In them, {said} stands for the user's own words. */
  answers: Record<Sense, { heard: RegExp; lines: string[] }>
  /** What happens around them, by the role's tags. */
  scenes: Record<string, string[]> & { anywhere: string[] }
  /** Something to answer, at the end. */
  hooks: string[]
}

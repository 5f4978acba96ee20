import type { LocaleCode } from '@/i18n'
import type { Role } from '../../roles/role'
import type { Retry, WritingError } from '../../model/languageModel'
import type { Memory } from '../memory'
import type { Message, PassBlock } from '../message'
import type { ActiveMod } from '../mods/activeMod'
import type { UserDefine } from '../settings/userDefine'

/** What a writer is asked for. */
export interface Task {
  role: Role
  /** The language of the menus. */
  language: LocaleCode
  /** Empty for a user who has none. */
  userName: string
  /** What the role’s author allows and forbids, for readers who have adult content on. */
  authorRules?: string
  /** The card that was made of this conversation with an assistant, as it is now. */
  card?: string
  /** What the user has chosen for this role. */
  settings?: UserDefine
  /** What the user wants to be kept to in this conversation. */
  directives?: string[]
  /** What the user has noted for this conversation. */
  notebook?: string
  /** What world books say about the talk. What was named last comes first. */
  lore?: string[]
  /** Mods add rules, and a block below each reply. */
  mods?: ActiveMod[]
  /** What the user has asked the role to remember, oldest first. */
  marked?: Message[]
  /** What the role remembers of the conversation, oldest first. */
  memories?: Memory[]
  /** The last recap, then the talk. Its last message is answered, or continued if it is a reply. */
  messages: Message[]
  /** The reply that this one takes the place of. */
  takenBack?: string
  /** What the writer wants to do in this reply. */
  plan?: string
  /** What was kept from the user so far: who did it, what lies in the last room. */
  secret?: string
  /** How many tokens the model holds that writes, as far as anybody has told. */
  holds?: number
  /** Differs for every reply, so that another try at a reply comes out different. */
  variation: string
  /** Not to be answered: the story so far is to be summed up. */
  isRecap?: boolean
  /** Whoever reads the reply sees neither cards nor HTML. */
  isPlain?: boolean
  /** With preparation steps and passes over the finished reply. */
  multiPass: boolean
}

/** One step of the preparation before a reply. */
export interface PrepStep {
  stage: string
  resource?: string
  query?: string
  count?: number
  attempt?: number
  maxAttempts?: number
  retryInSeconds?: number
}

/** Takes what a writer writes, piece by piece. */
export interface Pen {
  prepare(step: PrepStep): void
  think(piece: string): void
  write(piece: string): void
  /** All text so far turned out to be thoughts. */
  takeForThoughts(): void
  /** What was thought last turned out to be text, which follows. */
  takeForText(thought: string): void
  /** What the reader must not know, and the next reply has to. The last one counts. */
  keepSecret(secret: string): void
  /** The model can't answer yet, and is asked again. */
  retry(retry: Retry): void
  /** The text stands; what follows are passes over it. */
  endText(finishReason?: string): void
  attach(block: PassBlock): void
  finish(finishReason?: string): void
  fail(error: WritingError): void
}

/** Begins to write. Returns what stops it, after which it says nothing more. */
export type Writer = (task: Task, pen: Pen) => () => void

import { narrators } from '../content/lines/narrators'
import type { Naming } from '../content/lines/voice'
import type { Talk } from './spokenLanguage'

/** A name may be said in any language, whatever is spoken otherwise. */
const all = Object.values(narrators).map(({ naming }) => naming)
const sayings = all.flatMap((naming) => naming.sayings)
const answers = all.flatMap(({ answer }) => answer ?? [])
const perhapsAnswers = all.flatMap(({ perhapsAnswer }) => perhapsAnswer ?? [])

type Words = Exclude<keyof Naming, 'sayings' | 'answer' | 'perhapsAnswer'>

const hears = (said: string, words: Words) => all.some((naming) => naming[words].test(said))

const without = (said: string, words: Words) =>
  all.reduce((rest, naming) => rest.replace(naming[words], ''), said)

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
    const isAsked = before?.chatRole === 'AI' && hears(before.chatMessage, 'question')
    const isCorrected = hears(chatMessage, 'secondThought')
    if (name && !isAsked && !isCorrected && !hears(chatMessage, 'wish')) continue
    const said = without(without(chatMessage, 'secondThought'), 'companion')
    const ways = [
      ...sayings,
      ...(isAsked ? answers : []),
      ...(isAsked && !name ? perhapsAnswers : []),
    ]
    name = firstOf(ways, isCorrected ? said : without(said, 'perhapsOther')) ?? name
    perhapsName ??= firstOf(sayings, said)
  }
  return name ?? perhapsName
}

const firstOf = (ways: RegExp[], said: string) =>
  ways.map((way) => way.exec(said)?.[1]).find(Boolean)

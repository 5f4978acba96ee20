/*
 * Plays a small adventure whose whole state travels inside the replies themselves. Each reply ends
 * with a state block, and the next call reads the block of the last AI message, works out the new
 * values and writes them into its own. Without a readable block the game begins with a form to
 * sign. After that, the round number picks the room and the hour, and one throw decides what is
 * won or lost.
 */
import { randomOf } from '../../pictures/random'
import { spokenIn } from '../../roles/words'
import type { Script } from '../recite'
import type { Task } from '../writer'
import { dungeonTexts } from './dungeonTexts'
import { escapeCard } from './escape'

/** What the player has, as the state block of the last reply tells. */
interface Progress {
  /**
   * Counts the rooms entered: 0 after the form, 1 once the first room has been shown.
   */
  round: number
  life: number
  nerve: number
  fondness: number
  gold: number
  items: string[]
}

/**
 * The state written along with the form, and so the one the first room starts from.
 */
const beginning: Progress = { round: 0, life: 20, nerve: 10, fondness: 10, gold: 3, items: [] }

/** A small adventure in card markup: a form to sign, then room after room with a throw of the die. */
export function dungeon({ language, messages, variation }: Task): Script {
  const texts = dungeonTexts[spokenIn(language)]
  // Only the latest reply counts. If its block was removed, the game starts over even when older
  // replies still have one.
  const before = readProgress(messages.findLast(({ chatRole }) => chatRole === 'AI')?.chatMessage)
  // Rounds beyond the third stay at the last of the four hours.
  const hour = texts.hours[before ? Math.min(before.round, 3) : 0]!
  const scene = (place: string, mood: string, inside: string) =>
    `<scene time="${hour}" location="${place}" mood="${mood}">\n${inside}\n</scene>\n`
  const speech = (text: string) => `<speaker>${texts.keeper}</speaker><d>${text}</d>`

  if (!before) {
    const { register } = texts
    // The first entry is both name and label of the field; the rest are its options.
    const [calling, ...callings] = texts.calling
    const [luggage, ...pieces] = texts.luggage
    return {
      text: `${scene(texts.gate, 'mystery', `<n>${register.told}</n>\n${speech(register.keeper)}`)}<form btn="${register.button}">
<input name="${register.name}" label="${register.name}" placeholder="${register.hint}"/>
<radio name="${calling}" label="${calling}" options="${callings.join(' | ')}"/>
<checkbox name="${luggage}" label="${luggage}" options="${pieces.join(' | ')}"/>
</form>
${stateBlock(beginning, texts, { location: texts.gate, time: hour, mood: 'mystery' })}`,
    }
  }

  const random = randomOf(variation)
  const oneOf = <T>(choices: T[]) => choices[Math.floor(random() * choices.length)]!
  // The rooms come round again: with four of them, round 4 leads back to the first.
  const room = texts.rooms[before.round % texts.rooms.length]!
  const thrown = 1 + Math.floor(random() * 20)
  // Danger 1, 2 and 3 give 8, 10 and 12. At 12 a throw of 11 loses and costs 3 life, while a 12
  // wins and brings 12 gold.
  const target = 6 + room.danger * 2
  const isWon = thrown >= target
  // The first item not yet held, in the order of the texts. When all are held a win brings no
  // item.
  const found = isWon ? texts.found.find((item) => !before.items.includes(item)) : undefined
  // Life stops at 1, so the game cannot be lost. Nerve grows even on a failed throw, and fondness
  // with every room.
  const now: Progress = {
    round: before.round + 1,
    life: Math.max(1, before.life - (isWon ? 0 : room.danger)),
    nerve: Math.min(20, before.nerve + (isWon ? 2 : 1)),
    fondness: Math.min(100, before.fondness + 12),
    gold: before.gold + (isWon ? thrown : 0),
    items: found ? [...before.items, found] : before.items,
  }
  // There was an AI message to read the state from, so the list is not empty.
  const said = messages.at(-1)!
  // Told only when the user has just acted in a room. The message after the form is a signature,
  // not an attempt, and a continued reply has no new message from the user.
  const deed =
    before.round > 0 && said.chatRole === 'USER'
      ? `<n>${texts.tried.replace('{said}', () => escapeCard(said.chatMessage))}</n>
<check skill="${texts.skill}" dc="${target}" roll="${thrown}" success="${isWon}"/>
<n>${oneOf(isWon ? texts.won : texts.lost)}</n>${found ? `\n<loot><item name="${found}" rarity="rare" type="key"/></loot>` : ''}\n`
      : ''
  const choices = room.choices.map(([tone, text]) => `<choice tone="${tone}">${text}</choice>`)
  const mood = room.danger === 3 ? 'tense' : 'mystery'
  const picture = before.round === 0 ? `<cg prompt="${room.name}"/>\n` : ''
  return {
    text: `${deed}${scene(room.name, mood, `${picture}<room-card name="${room.name}" danger="${'◆'.repeat(room.danger)}" label="${texts.danger}">${room.told}</room-card>\n${speech(room.keeper)}`)}<choices cols="1" gap="sm">
${choices.join('\n')}
</choices>
${stateBlock(now, texts, { location: room.name, time: hour, mood })}`,
  }
}

type Place = Record<'location' | 'time' | 'mood', string>

function stateBlock(
  { round, life, nerve, fondness, gold, items }: Progress,
  texts: (typeof dungeonTexts)['en'],
  place: Place,
): string {
  // readProgress takes life and nerve by position, so a new status entry belongs after these two.
  const state = {
    scene: { ...place, round },
    status: [
      { key: 'life', icon: '❤️', label: texts.life, current: life, max: 20 },
      { key: 'nerve', icon: '🔥', label: texts.nerve, current: nerve, max: 20 },
    ],
    relationships: [{ target: texts.keeper, label: texts.fondness, affinity: fondness, max: 100 }],
    inventory: { gold, items: items.map((name) => ({ id: name, name, count: 1, type: 'key' })) },
  }
  return `<state>${JSON.stringify(state)}</state>`
}

/**
 * The inverse of stateBlock: both have to change together, or running games fall back to the form.
 * A missing part throws while it is read and is treated like broken JSON.
 */
function readProgress(reply = ''): Progress | undefined {
  // The s flag lets the dot match line breaks, in case the block was spread over several lines.
  const block = /<state>(.*)<\/state>/s.exec(reply)?.[1]
  if (!block) return undefined
  try {
    const { scene, status, relationships, inventory } = JSON.parse(block)
    return {
      round: scene.round,
      life: status[0].current,
      nerve: status[1].current,
      fondness: relationships[0].affinity,
      gold: inventory.gold,
      items: inventory.items.map((item: { name: string }) => item.name),
    }
  } catch {
    // The user may have rewritten the reply.
    return undefined
  }
}

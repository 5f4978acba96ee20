/*
 * Plays one round of the adventure for each reply and writes the new state into the reply itself.
 * The latest reply with a state block gives the progress, the round number says which room was
 * left, and the message is answered with a throw of the die before the next place is shown. A
 * night is eight rounds: a signature, six rooms and an end. Since the round is the sole pointer to
 * the room, it must move on by one in step with what is shown.
 */
import { randomOf } from '../../../content/random'
import { heardIn, spokenLanguage } from '../../../hearing/spokenLanguage'
import { escapeCard } from '../../../roles/inMarkup'
import type { Task } from '../writer'
import type { Script } from './recite'
import {
  beginning,
  hasState,
  readProgress,
  stateBlock,
  type Place,
  type Progress,
} from './dungeonProgress'
import { dungeonTexts, type Room } from './dungeonTexts'

/**
 * Borrows the interface that dungeonTexts.ts keeps to itself; the entries of all languages have
 * this type.
 */
type Texts = (typeof dungeonTexts)['en']

const roomsPerNight = 6
/**
 * The two extra rounds are the signature (remainder 0) and the end (remainder 7). Saved rounds are
 * read against this number, so changing it moves running games to other rooms.
 */
const roundsPerNight = roomsPerNight + 2
/** What a failed throw of the die costs, for every degree of the room’s danger. */
const lifePerDanger = 3

/** A small adventure in card markup: a form to sign, then room after room with a throw of the die. */
export function dungeon(task: Task): Script {
  const { messages, variation } = task
  const language = spokenLanguage(task)
  const texts = dungeonTexts[language]
  // The last reply may have no state: a misfortune is answered with comfort, and the game waits.
  const before = readProgress(messages.findLast(hasState)?.chatMessage)
  // A first visit and a state that can't be parsed both start from the beginning.
  if (!before) return { text: signature(texts, beginning, texts.register) }

  const said = messages.at(-1)!
  const round = before.round + 1
  if (round % roundsPerNight === 0) {
    const welcome =
      heardIn(language, said.chatMessage) === texts.after[1] ? texts.reason : texts.back
    // A new night restores life to 20; nerve, fondness, gold and items are carried over.
    return { text: signature(texts, { ...before, round, life: beginning.life }, welcome) }
  }

  // The message answers the room of the saved round, not of the new one. After a signature there
  // is no such room, so the first room opens without a throw.
  const left = roomOf(before.round, texts)
  if (!left || said.chatRole !== 'USER') return { text: nextPlace(texts, { ...before, round }) }
  const thrown = 1 + Math.floor(randomOf(variation)() * 20)
  const { deed, now } = tryIn(left, thrown, said.chatMessage, { ...before, round }, texts)
  return { text: deed + nextPlace(texts, now) }
}

/** The room of a round; none when a night begins with a signature, and when it ends. */
function roomOf(round: number, { rooms }: Texts): Room | undefined {
  // Round 9 is night 1, index 0, and so the seventh room; round 17 gives 12 % 12 and is back at
  // the first.
  const night = Math.floor(round / roundsPerNight)
  const index = (round % roundsPerNight) - 1
  const isRoom = index >= 0 && index < roomsPerNight
  return isRoom ? rooms[(night * roomsPerNight + index) % rooms.length] : undefined
}

/** What somebody does in a room is as hard as that room. */
function tryIn(room: Room, thrown: number, said: string, progress: Progress, texts: Texts) {
  const target = 6 + room.danger * 2
  const isWon = thrown >= target
  // Finds come in list order, skipping what the player owns; once all are owned, a win brings gold
  // alone.
  const found = isWon ? texts.found.find((item) => !progress.items.includes(item)) : undefined
  const now: Progress = {
    ...progress,
    life: Math.max(0, progress.life - (isWon ? 0 : room.danger * lifePerDanger)),
    nerve: Math.min(20, progress.nerve + (isWon ? 2 : 1)),
    fondness: Math.min(100, progress.fondness + 12),
    gold: progress.gold + (isWon ? thrown : 0),
    items: found ? [...progress.items, found] : progress.items,
  }
  const loot = found ? `\n<loot><item name="${found}" rarity="rare" type="key"/></loot>` : ''
  const told = /[?？]\s*$/.test(said) ? texts.asked : texts.tried
  const deed = `<scene>
<n>${told.replace('{said}', () => escapeCard(said))}</n>
<check skill="${texts.skill}" dc="${target}" roll="${thrown}" success="${isWon}"/>
<n>${isWon ? room.won : room.lost}</n>${loot}
</scene>\n`
  return { deed, now }
}

function signature(texts: Texts, progress: Progress, welcome: Texts['back']): string {
  const { register, keeper } = texts
  const [calling, ...callings] = texts.calling
  const [luggage, ...pieces] = texts.luggage
  const place = placeOf(texts.gate, 'mystery', progress, texts)
  return `${scene(place, `<n>${welcome.told}</n>\n${speech(keeper, welcome.keeper)}`)}<form btn="${register.button}">
<input name="${register.name}" label="${register.name}" placeholder="${register.hint}"/>
<radio name="${calling}" label="${calling}" options="${callings.join(' | ')}"/>
<checkbox name="${luggage}" label="${luggage}" options="${pieces.join(' | ')}"/>
</form>
${stateBlock(progress, texts, place)}`
}

/** The next room, or the end of the night: behind the last room, or where the strength ends. */
function nextPlace(texts: Texts, progress: Progress): string {
  // With no life left the room is withheld, which sends the reply to the night's end just as round
  // 7 does.
  const room = progress.life > 0 ? roomOf(progress.round, texts) : undefined
  if (!room) return nightsEnd(texts, progress)
  const place = placeOf(room.name, room.danger === 3 ? 'tense' : 'mystery', progress, texts)
  const picture = progress.round % roundsPerNight === 1 ? `<cg prompt="${room.name}"/>\n` : ''
  const card = `<room-card name="${room.name}" danger="${'◆'.repeat(room.danger)}" label="${texts.danger}">${room.told}</room-card>`
  return `${scene(place, `${picture}${card}\n${speech(texts.keeper, room.keeper)}`)}${choices(room.choices)}
${stateBlock(progress, texts, place)}`
}

function nightsEnd(texts: Texts, progress: Progress): string {
  const isFallen = progress.life === 0
  const { told, keeper } = isFallen ? texts.fallen : texts.escaped
  const place = placeOf(isFallen ? texts.gate : texts.exit, 'calm', progress, texts)
  // Moves the round to the last one of its night, so that the next reply is a signature: a fall at
  // round 6 is saved as 6 + 7 - 6 = 7, and an ordinary end at 7 stays 7.
  const round = progress.round + roundsPerNight - 1 - (progress.round % roundsPerNight)
  return `${scene(place, `<n>${told}</n>\n${speech(texts.keeper, keeper)}`)}${choices(texts.after.map((text) => ['action', text]))}
${stateBlock({ ...progress, round }, texts, place)}`
}

function placeOf(location: string, mood: string, { round }: Progress, { hours }: Texts): Place {
  return { location, mood, time: hours[Math.min(round % roundsPerNight, 3)]! }
}

const scene = ({ time, location, mood }: Place, inside: string) =>
  `<scene time="${time}" location="${location}" mood="${mood}">\n${inside}\n</scene>\n`

const speech = (speaker: string, text: string) => `<speaker>${speaker}</speaker><d>${text}</d>`

const choices = (list: [tone: string, text: string][]) =>
  `<choices cols="1" gap="sm">
${list.map(([tone, text]) => `<choice tone="${tone}">${text}</choice>`).join('\n')}
</choices>`

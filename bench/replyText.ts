/**
 * Makes model replies of any wanted length for the benches out of two fixed lists of blocks, so
 * that equal lengths give equal text. One shared helper cycles through a list and cuts the result
 * to the exact length, which can fall inside a word or a tag. The way back from card markup to
 * plain text turns each run of neighbouring tags into one blank line, and what stands in
 * attributes is dropped with them.
 */
const richBlocks = [
  'The *lantern* swings once, and the whole corridor leans with it. **Nobody** moves.',
  '"You came back," she says, and it is hard to tell whether that was a question.',
  '- a key that fits no door\n- half a map, the *useful* half missing\n- your own name, spelled wrong',
  '### Below the stairs\n\nThe dust has `three` kinds of footprints in it, and one of them is yours.',
  '> "Never trust a house that hums," said the note. It was pinned to the inside of the door.',
  'He counts to ten, loses count at seven, and starts again from the end. It takes a while, as these things do, and by the time he is done the rain has found its way through the roof and into the conversation.',
]

/**
 * Order matters here: the scene opened in the first block is closed in the fifth, so each full
 * pass leaves the tags balanced.
 */
const cardBlocks = [
  '<scene time="23:40" location="The lighthouse at Hollow Point" mood="tense">\n<n>Rain runs down the glass in crooked lines. Somewhere below, the sea is arguing with the rocks, and for once the rocks are losing.</n>',
  '<speaker>Mira</speaker><d>You came. I had already written you a letter that begins with "never mind", and I was rather proud of the second page.</d>',
  "<quote>She still hasn't let go of the lamp</quote>",
  '<n>She turns the flame down until only her eyes are left of her. The stairs behind you count themselves, one creak at a time, and arrive at a number that neither of you likes.</n>',
  '<speaker>Mira</speaker><d>Whatever it asks, you were never here. And wipe your boots.</d>\n</scene>',
  '<check skill="Nerve" dc="12" roll="15" success="true"/>',
  '<panel title="What the keeper knows" tone="clue"><field label="Bells" value="Two, so far"/><field label="Visitors" value="One too many"/></panel>',
  '<n>He counts to ten, loses count at seven, and starts again from the end. It takes a while, as these things do, and by the time he is done the rain has found its way through the roof and into the conversation.</n>',
  '<choice tone="clue">Ask about the third bell</choice>\n<choice tone="trust">Take the lamp from her</choice>',
]

/** Markdown as role-play models write it. */
export const richTextReply = (length: number) => repeat(richBlocks, '\n\n', length)

/** The same in card markup. */
export const cardReply = (length: number) => repeat(cardBlocks, '\n', length)

/** What a card reply says, without its tags. */
export const textsOfCard = (markup: string) => markup.replace(/(?:\s*<[^>]*>\s*)+/g, '\n\n').trim()

function repeat(blocks: readonly string[], between: string, length: number): string {
  let text = ''
  // The index wraps: with six blocks, the seventh step takes 6 % 6 = 0, the first block again. A
  // length of 0 never enters the loop and gives an empty text.
  for (let block = 0; text.length < length; block++) text += blocks[block % blocks.length] + between
  return text.slice(0, length)
}

const blocks = [
  'The *lantern* swings once, and the whole corridor leans with it. **Nobody** moves.',
  '"You came back," she says, and it is hard to tell whether that was a question.',
  '- a key that fits no door\n- half a map, the *useful* half missing\n- your own name, spelled wrong',
  '### Below the stairs\n\nThe dust has `three` kinds of footprints in it, and one of them is yours.',
  '> "Never trust a house that hums," said the note. It was pinned to the inside of the door.',
  'He counts to ten, loses count at seven, and starts again from the end. It takes a while, as these things do, and by the time he is done the rain has found its way through the roof and into the conversation.',
]

/** Markdown as role-play models write it. */
export function richTextReply(length: number): string {
  let text = ''
  for (let block = 0; text.length < length; block++) text += `${blocks[block % blocks.length]}\n\n`
  return text.slice(0, length)
}

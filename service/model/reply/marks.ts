/** What a mark within a text says of that which follows it. */
type Meaning = 'thoughts' | 'speech' | 'end'

/** Each family of models has marks of its own. Some servers leave them in the text. */
const marks: Record<Meaning, string[]> = {
  thoughts: [
    '<think>',
    '<thinking>',
    '[THINK]',
    '<|channel|>analysis<|message|>',
    '<|channel|>commentary<|message|>',
  ],
  speech: ['</think>', '</thinking>', '[/THINK]', '<|channel|>final<|message|>'],
  /** Marks at the end of an answer. Before it, they say whose it is. */
  end: [
    '<|im_end|>',
    '<|im_start|>assistant',
    '<|im_start|>user',
    '<end_of_turn>',
    '<start_of_turn>model',
    '<start_of_turn>user',
    '<|eot_id|>',
    '<|eom_id|>',
    '<|start_header_id|>assistant<|end_header_id|>',
    '<|start_header_id|>user<|end_header_id|>',
    '<|end|>',
    '<|start|>assistant',
    '<|return|>',
    '<|user|>',
    '<|assistant|>',
    '<｜User｜>',
    '<｜Assistant｜>',
    '<|endoftext|>',
    '<|end_of_text|>',
    '<|END_OF_TURN_TOKEN|>',
    '<｜end▁of▁sentence｜>',
    '<eos>',
    '</s>',
    '[INST]',
    '[/INST]',
  ],
}

const meanings = new Map(
  Object.entries(marks).flatMap(([meaning, list]) =>
    list.map((mark) => [mark, meaning as Meaning] as const),
  ),
)
const known = [...meanings.keys()]
const longest = Math.max(...known.map(({ length }) => length))
const anyMark = new RegExp(`(${known.map((mark) => mark.replace(/[|[\]]/g, '\\$&')).join('|')})`)

export const meaningOf = (mark: string) => meanings.get(mark)

/** Every second part is a mark. */
export const splitAtMarks = (text: string): string[] => text.split(anyMark)

/** How much of the text can't become a mark with what follows. */
export function lengthWithoutMark(text: string): number {
  for (let at = Math.max(0, text.length - longest); at < text.length; at++)
    if ('<['.includes(text[at]!) && known.some((mark) => mark.startsWith(text.slice(at)))) return at
  return text.length
}

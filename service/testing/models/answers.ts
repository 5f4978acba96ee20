/** What a model was asked. */
export interface AskedModel {
  model?: string
  messages: { role: string; content: string }[]
  tokens: number
}

export const character = {
  roleName: 'Odile',
  roleDesc: 'Repairs clocks.',
  roleDetailDesc: 'She lives above her shop.',
  roleWelcome: 'You are early.',
}

/** Facts that somebody told, as a recap would keep them. */
const factsIn = (text: string) => [...new Set(text.match(/FACT-\w+/g))]

const days = Array.from({ length: 200 }, (_, day) => `On day ${day} they talked.`).join(' ')

/** As long as models write it who were told to leave nothing out. */
const detailed = (recap: string) =>
  `${`${recap} ${days}`.slice(0, 2370)}. Now they wait for the ferry.`

/** A model tells more than this of a long talk. */
export const recap =
  'They met on the old bridge, and have talked of lanterns and of the wind since.'

/** Something of the last turn. Facts are important, and all the rest is alike, as to small models. */
function noteOn(said: string) {
  const [fact] = factsIn(said)
  const turn = said.match(/Turn \d+/g)?.at(-1) ?? 'bees'
  const text = `${fact ?? `The user spoke of ${turn}`}, one evening by the water, while the last ferry left without them.`
  return { type: 'fact', text, importance: fact ? 0.9 : 0.7 }
}

export const reply = 'She looks up. "You came."'
/** Most models put stars around what happens there, too. */
export const card = '<scene>\n<n>*The boards creak.*</n>\n</scene>'

/** What a model would write, by how it is asked. */
export function answerTo({ messages }: AskedModel): string {
  const system = messages[0]!.content
  const last = messages.at(-1)!.content
  const talk = messages.map(({ content }) => content).join('\n')
  if (/Sum up all/.test(last)) {
    const told = [recap, ...factsIn(talk)].join(' ')
    return /Leave nothing out/.test(last) ? detailed(told) : told
  }
  if (/Sum up in one sentence/.test(last)) return JSON.stringify(noteOn(last))
  if (/could the user say/.test(last)) return '- I stay.\n- I leave.\n- Who are you?'
  if (/should the next reply do/.test(last)) return 'Let him wait.\n- She hides the key.'
  if (/one panel/.test(last))
    return 'Here: <panel title="Notes"><field label="Key" value="hers"/></panel>'
  if (/keywords/.test(system)) return '- lantern\n- bridge'
  if (/Answer with JSON only/.test(system)) return JSON.stringify(character)
  if (/visual novel/.test(system))
    return [{ time: 'dusk' }, { text: 'The kettle hums.' }, { choices: ['Sit down', 'Leave'] }]
      .map((record) => JSON.stringify(record))
      .join('\n')
  if (/interactive story/.test(system))
    return `The corridor smells of rain.\n===\n{"suggestions": [{"text": "Wait", "kind": "wait"}]}`
  return /Write card markup/.test(system) ? card : reply
}

import { withoutModBlocks } from '@/mods'
import { enclosed, parseLoosely } from '../../../model/json'
import type { ActiveMod } from '../../mods/activeMod'
import { filled, valuesIn, type Values } from '../../mods/stateCard'
import type { SaidByMods } from '../../mods/stateBlocks'

/** Where a block may begin: in its own fence, another one or none, named or not. */
const opening =
  /(?:^[ \t]*|(?<!`)(?=`{3}))(?:`{3,}(?:[ \t]*json)?\s*)?(?:velmmod[ \t]*:[ \t]*([^\s`{]+)[ \t`]*(?:[^\S \t]\s*)?)?(?=\{)/gm
const closingFence = /\s*\n[ \t]*`{3,}[ \t]*(?=\n|$)/y

/** Takes the blocks out of a reply, however a model wrote them. */
export function readBlocks(
  text: string,
  mods: readonly ActiveMod[],
): { said: SaidByMods; text: string } {
  const said = new Map<string, Values>()
  let rest = ''
  let position = 0
  opening.lastIndex = 0
  for (let found; (found = opening.exec(text));) {
    const [, modId] = found
    const { record, json, end } = recordAt(text, opening.lastIndex)
    const owner = mods.find((one) => (modId ? one.mod.modId === modId : isOf(one, record)))
    opening.lastIndex = end
    // Whatever else stands between braces is the story’s.
    if (!owner && !modId) continue
    if (owner && json) said.set(owner.mod.modId, valuesIn(owner, parseLoosely(json)))
    rest += withoutLine(text.slice(position, found.index))
    closingFence.lastIndex = end
    position = closingFence.test(text) ? closingFence.lastIndex : end
    opening.lastIndex = position
  }
  return { said, text: withoutModBlocks(rest + text.slice(position)) }
}

/** Models like to draw a line above the blocks. */
function withoutLine(before: string): string {
  const text = before.trimEnd()
  const line = text.lastIndexOf('\n') + 1
  return /^-{3,}$/.test(text.slice(line)) ? text.slice(0, line).trimEnd() : text
}

const nextBlock = /\n[ \t]*(?:`{3}|velmmod)/g
const brokenEnd = /\n[ \t]*(?:`{3}|\n)|$/g

/** A record that isn’t closed is no JSON, and ends with its paragraph. */
function recordAt(text: string, begin: number) {
  nextBlock.lastIndex = begin
  const json = enclosed(text.slice(0, nextBlock.exec(text)?.index), begin)
  brokenEnd.lastIndex = begin
  const end = json ? begin + json.length : brokenEnd.exec(text)!.index
  return { record: text.slice(begin, end), json, end }
}

/** A block without a name shows the labels of its card. */
const isOf = ({ source, values }: ActiveMod, record: string) =>
  record.includes('"fields"') &&
  !!source.card?.fields.some(({ label }) => record.includes(JSON.stringify(filled(label, values))))

import type { StoryOpeningItem } from '../premise'
import type { FormRole } from './form'

/** A longer beginning of a line is narration, unless a role bears just that name. */
const longestSpeaker = 15

/** The author's lines as the service keeps them: JSON, or nothing at all. */
export function parseOpeningText(text: string, roles: FormRole[]): string {
  const lines = text.split('\n').filter((line) => line.trim())
  return lines.length ? JSON.stringify(lines.map((line) => readLine(line, roles))) : ''
}

function readLine(line: string, roles: FormRole[]): StoryOpeningItem {
  const colon = line.includes('：') ? line.indexOf('：') : line.indexOf(':')
  const speaker = line.slice(0, Math.max(0, colon)).trim()
  const role = roles.find(({ name }) => name === speaker)
  if (colon < 1 || (!role && [...speaker].length > longestSpeaker))
    return { type: 'narration', text: line.trim() }
  return {
    type: 'dialogue',
    characterId: role?.characterId ?? '',
    characterName: speaker,
    text: line.slice(colon + 1).trim(),
  }
}

/** The lines as the author wrote them. */
export const openingTextOf = (items: StoryOpeningItem[]): string =>
  items
    .map((item) =>
      item.type === 'narration'
        ? (item.text ?? '')
        : `${item.characterName ?? ''}：${item.text ?? ''}`,
    )
    .join('\n')

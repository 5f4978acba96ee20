import type { AuthorMod } from '../client/authorMods'
import { asText, isRecord, recordOf } from '../client/values'

/** Whether the state card of a mod has another look than it began with. */
export function hasAppearance(mod: AuthorMod): boolean {
  try {
    const { theme, template } = record(mod.renderSpec ?? mod.renderSpecJson)
    if (isStyled(theme) || hasHtml(template)) return true
    const card = recordOf(record(mod.sourceJson).card)
    return isStyled(card.style) || hasHtml(card.template)
  } catch {
    return false
  }
}

/** Documents come as records or as their text. */
const record = (value: unknown) =>
  recordOf(typeof value === 'string' && value ? JSON.parse(value) : value)

function isStyled(theme: unknown): boolean {
  if (!isRecord(theme)) return !!theme
  const { preset, accent } = theme
  return (!!preset && preset !== 'classic') || (!!accent && accent !== 'gold')
}

const hasHtml = (template: unknown) => asText(recordOf(template).html).trim() !== ''

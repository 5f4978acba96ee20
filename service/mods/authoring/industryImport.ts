/*
 * Reads a preset in JSON and answers with a draft and a report, without storing either. The
 * request is checked for ownership and size, then readPreset parses the text and hands one report
 * to readRules and readEntry, which add to it as they go. Rules that are too long are reported as
 * errors yet stay in the draft, whereas a lore entry that breaks a limit is dropped with a
 * warning.
 */
import { asText, listOf as known, recordOf } from '@/mods/client/values'
import { countCharacters, MOD_IMPORT_FILE_MAX, MOD_MAIN_PROMPT_MAX } from '@/mods/source/document'
import type { ImportedEntry, ImportReport } from '@/mods/source/importResult'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { isRecord } from '../../frame/fields'
import { textBody } from '../../frame/textBody'
import { tooLarge } from '../../frame/texts'
import { shortened } from '../../frame/words'
import { mostInEntry } from '../../worldbooks/entries'
import { ownMod } from './ownMod'

const mostDirectives = 3000
const ruleFields = ['mainPrompt', 'prefixRules', 'suffixRules'] as const

/** Reads rules out of a file of another tool. The answer says what became of each piece. */
export const industryImport = endpoint(
  'POST',
  '/ai/character/mod/industryImport',
  { account: 'required', code: 0 },
  async (call) => {
    // Called only for its refusal: the mod has to belong to the caller, though it is neither read
    // further nor changed. A missing modId is looked up as an empty one and fails likewise.
    ownMod(call, new URL(call.request.url).searchParams.get('modId') ?? '')
    const file = await textBody(call, MOD_IMPORT_FILE_MAX)
    return readPreset(file ?? fail(413, tooLarge))
  },
)

function readPreset(file: string) {
  const report: ImportReport = { imported: [], warnings: [], errors: [], unsupported: [] }
  const preset = parse(file)
  if (!isRecord(preset)) {
    // JSON can't yield undefined, so that value means the text didn't parse. A file holding just 5
    // parses, but has the wrong structure. Either way the answer carries no draft.
    const reason = preset === undefined ? 'invalid_format_b_json' : 'format_b_structure_mismatch'
    report.errors.push({ path: '$', reason })
    return report
  }
  const industryFields = readRules(preset, report)
  const worldBookEntries = known(preset.worldbook).flatMap((entry, index) =>
    readEntry(recordOf(entry), `$.worldbook[${index}]`, report),
  )
  for (const name of Object.keys(preset))
    if (!['worldbook', ...ruleFields].includes(name))
      report.unsupported.push({ path: `$.${name}`, reason: 'unknown_format_b_field' })
  // Runs after all pieces were tried. An empty object ends here, and so does a file whose entries
  // were all left out, which then has this error beside its warnings.
  if (!report.imported.length && !report.errors.length)
    report.errors.push({ path: '$', reason: 'no_supported_mod_semantics_to_import' })
  return { ...report, draft: { sourceJson: { industryFields }, worldBookEntries } }
}

function parse(file: string): unknown {
  try {
    // JSON.parse rejects a leading byte order mark, which some editors write.
    return JSON.parse(file.replace(/^\uFEFF/, ''))
  } catch {
    return undefined
  }
}

function readRules(preset: Record<string, unknown>, report: ImportReport) {
  const fields = { mainPrompt: '', prefixRules: '', suffixRules: '' }
  for (const name of ruleFields) {
    const text = preset[name]
    // A rule that is blank or no text counts as absent and isn't reported. One that is kept goes
    // in untrimmed.
    if (typeof text !== 'string' || !text.trim()) continue
    fields[name] = text
    const target = `industryFields.${name}`
    report.imported.push({
      path: `$.${name}`,
      reason: 'mapped_without_content_translation',
      target,
    })
  }
  const { mainPrompt, prefixRules, suffixRules } = fields
  if (countCharacters(mainPrompt) > MOD_MAIN_PROMPT_MAX)
    report.errors.push({
      path: '$.mainPrompt',
      reason: 'exceeds_12000_character_main_prompt_budget',
    })
  // The two rules share one budget: 2000 and 1500 characters are each below 3000 but fail
  // together. The error names prefixRules even when the other is the longer.
  if (countCharacters(prefixRules) + countCharacters(suffixRules) > mostDirectives)
    report.errors.push({
      path: '$.prefixRules',
      reason: 'pre_text_and_post_text_exceed_3000_character_combined_directive_budget',
    })
  return fields
}

/** An entry that can't be kept is left out, and named. */
function readEntry(
  entry: Record<string, unknown>,
  path: string,
  report: ImportReport,
): ImportedEntry[] {
  const [name, content] = [entry.name, entry.content].map((text) => asText(text).trim())
  // Empty keywords are removed before the cut, so they don't use up places that later ones could
  // fill.
  const keywords = known(entry.keywords)
    .map((word) => shortened(asText(word), mostInEntry.keyword))
    .filter(Boolean)
    .slice(0, mostInEntry.keywords)
  const isConstant = entry.constant === true
  // The first reason that applies is the only one reported, so an entry lacking both name and
  // content is named for its name. A constant entry passes without keywords.
  const reason =
    (!name && 'worldbook_entry_name_is_required') ||
    (!content && 'worldbook_entry_value_is_required') ||
    (countCharacters(content) > mostInEntry.content &&
      'exceeds_existing_2000_character_worldbook_entry_budget') ||
    (!isConstant &&
      !keywords.length &&
      'non_constant_worldbook_entry_requires_at_least_one_supported_keyword')
  if (reason) {
    report.warnings.push({ path, reason })
    return []
  }
  report.imported.push({ path, reason: 'compiled_to_mod_worldbook_entry', target: name })
  // The name is shortened to fit, while content over its limit has already led to a refusal above.
  return [
    {
      name: shortened(name!, mostInEntry.name),
      content: content!,
      keywords,
      isConstant,
      isEnabled: true,
      triggerRegion: 'both',
    },
  ]
}

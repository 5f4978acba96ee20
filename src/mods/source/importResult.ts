/*
 * Turns the service's answer to an import into a shape with no gaps, whatever the answer held. The
 * report is read first, because a single error in it decides that nothing of the draft is handed
 * on. Otherwise the draft's rules, import notes and world book entries are each normalized, and
 * the report travels along inside `importMeta`.
 */
import { asText, isRecord, listOf, recordOf } from '../client/values'
import { normalizeIndustryFields, type IndustryFields } from './document'

interface ReportItem {
  /** The place in the file. */
  path: string
  reason: string
  /** Where it went. */
  target?: string
}

/** What became of each piece of an imported file. */
export interface ImportReport {
  imported: ReportItem[]
  warnings: ReportItem[]
  errors: ReportItem[]
  unsupported: ReportItem[]
}

/**
 * The first match wins in `readEntry`; any other value there falls back to 'both'.
 */
const regions = ['both', 'user_only', 'ai_only'] as const

export interface ImportedEntry {
  name: string
  content: string
  keywords: string[]
  isEnabled: boolean
  isConstant: boolean
  triggerRegion: (typeof regions)[number]
}

export interface ImportResult {
  canApply: boolean
  report: ImportReport
  industryFields: IndustryFields | null
  importMeta: object | null
  worldBookEntries: ImportedEntry[]
}

export function normalizeImportReport(value: unknown): ImportReport {
  const { imported, warnings, errors, unsupported } = recordOf(value)
  return {
    imported: reportItems(imported),
    warnings: reportItems(warnings),
    errors: reportItems(errors),
    unsupported: reportItems(unsupported),
  }
}

/**
 * Empty items such as null are dropped before mapping, so they don't count as errors later. An
 * empty target is left out altogether.
 */
const reportItems = (list: unknown): ReportItem[] =>
  listOf(list)
    .filter(Boolean)
    .map((item) => {
      const { path, reason, target } = recordOf(item)
      return {
        path: asText(path, '$'),
        reason: asText(reason),
        ...(target ? { target: asText(target) } : {}),
      }
    })

export function normalizeImportResult(value: unknown): ImportResult {
  const answer = recordOf(value)
  // The lists may lie under `report` or directly in the answer.
  const report = normalizeImportReport(answer.report ?? answer)
  if (report.errors.length || !isRecord(answer.draft))
    return { canApply: false, report, industryFields: null, importMeta: null, worldBookEntries: [] }
  const source = recordOf(answer.draft.sourceJson)
  // An empty list in the draft still wins over the source's, since only null or undefined falls
  // through.
  const entries = answer.draft.worldBookEntries ?? source.worldBookEntries
  return {
    canApply: true,
    report,
    industryFields: normalizeIndustryFields(source.industryFields),
    importMeta: { ...recordOf(source.importMeta), importReport: report },
    worldBookEntries: listOf(entries).map(readEntry),
  }
}

function readEntry(value: unknown): ImportedEntry {
  const { name, content, keywords, isEnabled, isConstant, triggerRegion } = recordOf(value)
  return {
    name: asText(name),
    content: asText(content),
    keywords: listOf(keywords).map(String),
    isEnabled: isEnabled !== false,
    isConstant: isConstant === true,
    triggerRegion: regions.find((region) => region === triggerRegion) ?? 'both',
  }
}

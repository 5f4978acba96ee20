/*
 * Builds the report of what fills a prompt, segment by segment. A server report that can be read
 * is used as it is; otherwise the texts on the device are sorted into segments, measured, and
 * given percents of their sum. Whatever comes from outside is read field by field, so missing or
 * odd values count as nothing instead of throwing.
 */
import { fieldsOf, isFields, type Fields } from '../fields'
import type { ChatMessage } from '../timeline/message'
import { withPercents } from './percent'
import {
  BREAKDOWN_META,
  emptyItem,
  sumSizes,
  type CacheReport,
  type PromptBreakdownReport,
  type SegmentKey,
} from './report'
import { normalizeServerBilling, normalizeServerReport } from './serverReport'

/**
 * All sources are optional. Those besides the server's report matter only when that report can't
 * be read.
 */
interface BreakdownSources {
  serverReport?: unknown
  role?: object
  /** The chat settings of the role. */
  formData?: object
  talkList?: readonly ChatMessage[]
  currentInput?: string
  worldbookEntries?: unknown[]
  memoryAnchors?: unknown[]
  cacheTelemetry?: unknown
}

/** The server's report, else an estimate from what the device holds itself. */
export function buildPromptBreakdown(sources: BreakdownSources): PromptBreakdownReport {
  return normalizeServerReport(sources.serverReport) ?? estimateBreakdown(sources)
}

/** Read only to be measured, never shown. */
const systemSettings = {
  systemPrompt: 'System instruction',
  jailbreak: 'Additional behavior boundary',
  promptStrategy: 'Prompt strategy selected for this conversation',
  sandboxLevel: 'Conversation safety and freedom level',
  templateStyle: 'Narrative template style',
  replyLength: 'Expected response length preference',
  limitLevel: 'Content boundary level',
  context: 'Conversation context depth preference',
  compactExtraInstruction: 'Long-context compaction instruction',
}
/**
 * Field names parted by spaces, in the order in which joinFields puts their texts together.
 */
const roleTexts =
  'roleName roleDesc roleDetailDesc roleDetail roleBackground personality welcome defaultRelay'
const profileTexts = 'userName userDefine userSexDesc'
/**
 * What counts of a record inside a list, such as a worldbook entry. Its other fields, ids for
 * instance, add nothing.
 */
const recordTexts =
  'title name text content prompt instruction roleName roleDesc roleDetailDesc detail welcome'

function estimateBreakdown(sources: BreakdownSources): PromptBreakdownReport {
  const settings = fieldsOf(sources.formData)
  // Without a timeline, history and summary are available with a size of zero, whereas a missing
  // worldbook or memory list makes its segment unavailable.
  const rows = sources.talkList ?? []
  const summaries = rows.filter((row) => row.isSummary)
  const messages = rows.filter((row) => !row.isSummary)
  // An empty list means a segment that is known to hold nothing. One that is undefined or not
  // named here becomes the plain empty item below.
  const parts: Partial<Record<SegmentKey, string[]>> = {
    system: Object.entries(systemSettings).flatMap(([name, label]) => {
      // The label is measured along with its value, but only where there is a value: an unset
      // setting costs nothing.
      const text = measuredText(settings[name])
      return text ? [`${label}\n${text}`] : []
    }),
    roleCard: [joinFields(fieldsOf(sources.role), roleTexts)],
    notepad: [],
    directive: [],
    userProfile: [joinFields(settings, profileTexts)],
    summary: summaries.map((row) => row.content.trim()),
    history: messages.map((row) => row.content.trim()),
    worldbook: sources.worldbookEntries?.map(measuredText),
    memory: sources.memoryAnchors?.map(measuredText),
    currentInput: [sources.currentInput?.trim() ?? ''],
  }
  // Percents come last, since a share can't be known before all segments are measured.
  const items = withPercents(
    BREAKDOWN_META.map((meta) => {
      // Blank texts are dropped first, so sourceCount tells how many sources really hold
      // something.
      const texts = parts[meta.key]?.filter(Boolean)
      if (!texts) return emptyItem(meta)
      // The line breaks between texts count as characters, but not as tokens, because the estimate
      // leaves out white space.
      const text = texts.join('\n')
      return {
        ...emptyItem(meta),
        available: true,
        sourceCount: texts.length,
        charCount: [...text].length,
        estimatedTokens: estimatePromptTokens(text),
      }
    }),
  )
  return {
    items,
    total: sumSizes(items),
    cache: normalizeCache(sources.cacheTelemetry),
    billing: normalizeServerBilling(undefined),
  }
}

/**
 * Flattens a value to the text that is measured: lists line by line, records by their known text
 * fields, both to any depth. Zero and false count as the words "0" and "false"; null and undefined
 * give an empty text.
 */
function measuredText(value: unknown): string {
  if (Array.isArray(value)) return value.map(measuredText).filter(Boolean).join('\n')
  if (isFields(value)) return joinFields(value, recordTexts)
  const isPlain = ['string', 'number', 'boolean'].includes(typeof value)
  return isPlain ? String(value).trim() : ''
}

const joinFields = (record: Fields, names: string) =>
  measuredText(names.split(' ').map((name) => record[name]))

/** How many tokens a model would count, near enough for a share of the whole. */
export function estimatePromptTokens(value: unknown): number {
  const text = measuredText(value)
  if (!text) return 0
  // Kana and Hangul lie outside these ranges, so they weigh a quarter of a token like Latin
  // letters, not 0.65.
  const cjk = text.match(/[\u3400-\u9fff\uf900-\ufaff]/g)?.length ?? 0
  const rest = text.replace(/[\u3400-\u9fff\uf900-\ufaff\s]/g, '').length
  const words = text.match(/[a-z\d]+/gi)?.length ?? 0
  // For "骰子 Dice 20" that is 1.3 for two Chinese characters, 1.5 for six others and 0.4 for two
  // words: 3.2, rounded up to 4.
  return Math.max(1, Math.ceil(0.65 * cjk + rest / 4 + 0.2 * words))
}

/**
 * The spellings under which each count may arrive, in the order in which they are tried.
 */
const tokenNames = {
  input: ['inputTokens', 'promptTokens', 'prompt_tokens'],
  read: ['cacheReadTokens', 'cache_read_tokens', 'cachedTokens', 'cached_tokens'],
  write: [
    'cacheWriteTokens',
    'cache_write_tokens',
    'cacheCreationInputTokens',
    'cache_creation_input_tokens',
  ],
}

/** What the last reply told of the prompt cache. */
export function normalizeCache(input: unknown): CacheReport {
  const raw = fieldsOf(input)
  // The first name that has a value decides, even if that value is 0: later spellings aren't asked
  // then. What isn't a number counts as 0.
  const firstOf = (names: string[]) =>
    Number(names.map((name) => raw[name]).find((value) => value != null)) || 0
  const inputTokens = firstOf(tokenNames.input)
  const readTokens = firstOf(tokenNames.read)
  const writeTokens = firstOf(tokenNames.write)
  // The hit rate is null, not 0, when the input is unknown. With 750 of 1000 tokens read from the
  // cache it is 75.
  return {
    available: [inputTokens, readTokens, writeTokens].some((tokens) => tokens > 0),
    hitRate: inputTokens > 0 ? Math.round((readTokens / inputTokens) * 100) : null,
    inputTokens,
    readTokens,
    writeTokens,
    hasWriteTokens: writeTokens > 0,
  }
}

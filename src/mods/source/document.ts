import { asText, isRecord, recordOf } from '../client/values'
import type { ModParam } from './params'

/** The rules of a mod. They stand at three places of the prompt. */
export interface IndustryFields {
  mainPrompt: string
  prefixRules: string
  suffixRules: string
}

export interface ModCardField {
  label: string
  type: 'progress' | 'tag' | 'text' | 'choice'
  /** How the field is to be filled in. */
  rule: string
  max?: number
  send?: string
}

/** What a mod is made of. Members that this app doesn't know stay as they are. */
export interface ModSource {
  schemaVersion: number
  industryFields: IndustryFields
  card?: {
    enabled: boolean
    title: string
    fields: ModCardField[]
    style?: { preset: string; accent: string }
    template?: { html: string }
  }
  params?: ModParam[]
  importMeta?: object
  [member: string]: unknown
}

export const MOD_MAIN_PROMPT_MAX = 12_000
/** For prefix and suffix rules together. */
export const MOD_DIRECTIVE_MAX = 4000
export const MOD_CANONICAL_SCHEMA_VERSION = 7
/** Bytes. */
export const MOD_IMPORT_FILE_MAX = 2 ** 20

export const emptyIndustryFields = () => normalizeIndustryFields({})

/** Signs as people count them: an emoji is one. */
export const countCharacters = (value: unknown): number => [...asText(value)].length

export function normalizeIndustryFields(value: unknown): IndustryFields {
  const { mainPrompt, prefixRules, suffixRules } = recordOf(value)
  return {
    mainPrompt: asText(mainPrompt),
    prefixRules: asText(prefixRules),
    suffixRules: asText(suffixRules),
  }
}

/** What is too long, by its place. */
export function validateIndustryFields(value: unknown) {
  const { mainPrompt, prefixRules, suffixRules } = normalizeIndustryFields(value)
  const directives = countCharacters(prefixRules) + countCharacters(suffixRules)
  const errors: { mainPrompt?: 'over_budget'; directives?: 'over_budget' } = {}
  if (countCharacters(mainPrompt) > MOD_MAIN_PROMPT_MAX) errors.mainPrompt = 'over_budget'
  if (directives > MOD_DIRECTIVE_MAX) errors.directives = 'over_budget'
  return errors
}

/** What the other fields leave to this one. */
export function longestRules(name: keyof IndustryFields, fields: IndustryFields): number {
  if (name === 'mainPrompt') return MOD_MAIN_PROMPT_MAX
  const other = name === 'prefixRules' ? 'suffixRules' : 'prefixRules'
  return Math.max(0, MOD_DIRECTIVE_MAX - countCharacters(fields[other]))
}

export const buildCanonicalSource = (base: object | undefined, fields: unknown): ModSource => ({
  ...base,
  schemaVersion: MOD_CANONICAL_SCHEMA_VERSION,
  industryFields: normalizeIndustryFields(fields),
})

/** A stored source of any age in today's form. */
export const normalizeCanonicalSource = (source: unknown): ModSource =>
  buildCanonicalSource(isRecord(source) ? source : {}, recordOf(source).industryFields)

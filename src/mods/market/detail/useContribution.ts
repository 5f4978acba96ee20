/*
 * Lets a user edit the three rule texts of a published, open mod and submit the result as a
 * proposal. `load` reads the mod into `base` and lays kept edits over its rules to fill `fields`;
 * a watcher writes later edits back to `edited`, and `submit` builds the proposed source from
 * `base` and `fields`. `changes`, the difference between the two, decides whether there is
 * anything to keep or send.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { computed, ref, shallowRef, watch } from 'vue'
import { t } from '@/i18n'
import { onReconnect } from '@/platform/pages'
import { useTyped } from '@/ui/drafts/useTyped'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { getModDetail, type AuthorMod } from '../../client/authorMods'
import { submitContribution } from '../../client/contributions'
import { asText, recordOf } from '../../client/values'
import {
  buildCanonicalSource,
  emptyIndustryFields,
  MOD_CANONICAL_SCHEMA_VERSION,
  normalizeIndustryFields,
  type IndustryFields,
} from '../../source/document'
import { failureText } from '../../client/failureText'
import { mergeValues } from '../../merging/mergeValues'

interface Base {
  source: object
  fields: IndustryFields
  version: string
  /** The beginning of the digest of the source, by which people compare what they began with. */
  digest: string
}

export const ruleFields = ['mainPrompt', 'prefixRules', 'suffixRules'] as const

/** An improvement of the three rule texts of somebody else's mod. */
export function useContribution(modId: string) {
  const state = ref<'loading' | 'editing' | 'submitted'>('loading')
  const error = ref('')
  // Stays undefined until a source has loaded, which tells a failed load from a good one: `state`
  // becomes "editing" after both.
  const base = shallowRef<Base>()
  const fields = ref(emptyIndustryFields())
  const note = useTyped(`note ${modId}`)
  /** The rules as they were edited, with those that they were edited from. */
  const edited = useTyped(`rules ${modId}`)

  async function load() {
    state.value = 'loading'
    error.value = ''
    try {
      base.value = readBase(await getModDetail(modId))
      fields.value = withEdits(base.value.fields, edited.value)
    } catch (failure) {
      console.warn(`The source of "${modId}" did not load:`, failure)
      error.value = t('mod.contribution.sourceLoadError')
    }
    state.value = 'editing'
  }
  void load()
  // Retries a failed load, but leaves a loaded source alone, so a reconnection doesn't replace
  // what is being edited.
  onReconnect(() => !base.value && state.value === 'editing' && load())

  const changes = computed(() => {
    const before = base.value?.fields
    if (!before) return []
    return ruleFields
      .filter((name) => before[name] !== fields.value[name])
      .map((name) => ({ name, before: before[name], after: fields.value[name] }))
  })

  watch(
    fields,
    (now) => {
      // `from` records the rules that the edits started from; `withEdits` needs them to tell an
      // edit from a rule that has changed since. Once every edit is undone, an empty string is
      // kept instead.
      const kept = { ...now, from: base.value?.fields }
      edited.value = changes.value.length ? JSON.stringify(kept) : ''
    },
    { deep: true },
  )

  const [submit, isSubmitting] = useOneAtATime(async () => {
    if (!base.value || !changes.value.length) return
    error.value = ''
    const proposed = buildCanonicalSource(base.value.source, fields.value)
    try {
      await submitContribution({
        modId,
        proposedSourceJson: JSON.stringify(proposed),
        note: note.value.trim(),
      })
      state.value = 'submitted'
      // Cleared after success alone, so a refused submission keeps both the rules and the note.
      edited.value = note.value = ''
    } catch (failure) {
      console.warn('An improvement was not submitted:', failure)
      error.value = failureText(failure, 'mod.contribution.submitError')
    }
  })

  return { state, error, base, fields, note, changes, load, submit, isSubmitting }
}

/** Edits of older rules go into those of today. Their author sees all that is changed before it is sent. */
function withEdits(today: IndustryFields, kept: string): IndustryFields {
  // A copy, because the fields are edited in place: sharing the object would change `base` too,
  // and `changes` would stay empty.
  if (!kept) return { ...today }
  const { from, ...edited } = recordOf(JSON.parse(kept))
  const before = normalizeIndustryFields(from ?? today)
  // If the main prompt went from "A" to "B" here while the mod's suffix rules changed, both
  // changes stay. Where both sides changed the same text, the user's is chosen.
  const merged = mergeValues(before, normalizeIndustryFields(edited), today, () => ({
    choice: 'mine',
  }))
  return normalizeIndustryFields(merged)
}

/** Only what its author has opened and published can be improved. */
function readBase({
  sourceJson = {},
  ...mod
}: AuthorMod & { implementationPublic?: boolean }): Base {
  if (mod.implementationPublic !== true) throw new Error('The source of this mod is closed')
  // A string is taken as it came, so the digest covers that exact text. A missing source becomes
  // "{}" and fails the version check below.
  const text = typeof sourceJson === 'string' ? sourceJson : JSON.stringify(sourceJson)
  const source = recordOf(JSON.parse(text))
  if (source.schemaVersion !== MOD_CANONICAL_SCHEMA_VERSION)
    throw new Error(`Sources of version ${source.schemaVersion} are not known`)
  // An empty published version falls back to `version`; blanks alone count as none.
  const version = asText(mod.lastPublishedVersion || mod.version).trim()
  if (!version) throw new Error('This mod was never published')
  return {
    source,
    fields: normalizeIndustryFields(source.industryFields),
    version,
    digest: bytesToHex(sha256(utf8ToBytes(text))).slice(0, 12),
  }
}

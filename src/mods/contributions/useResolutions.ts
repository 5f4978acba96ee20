import { computed, ref, watch } from 'vue'
import { useTyped } from '@/ui/drafts/useTyped'
import type { Settlement } from '../merging/mergeValues'
import type { Choice, Conflict, MergePlan, Resolution } from './mergePlan'

/** Under which name the choices for a proposal, or a mod, stay on the device. */
export const choicesFor = (id: string) => `merge ${id}`

/**
 * How the author settles the conflicts of a plan. A choice belongs to its two texts, so that it
 * still stands when the mod has changed elsewhere meanwhile.
 */
export function useResolutions(plan: () => MergePlan, id: string) {
  const kept = useTyped(choicesFor(id))
  const settled = ref<Partial<Record<string, Settlement>>>(JSON.parse(kept.value || '{}'))
  watch(settled, (now) => (kept.value = JSON.stringify(now)), { deep: true })

  const conflicts = computed(() => conflictsOf(plan()))
  const keyAt = (field: number, segment: number) =>
    conflicts.value.find(
      ({ fieldIndex, segmentIndex }) => fieldIndex === field && segmentIndex === segment,
    )!.key

  const resolutions = computed<Resolution[]>(() =>
    conflicts.value.flatMap(({ key, ...place }) => {
      const one = settled.value[key]
      if (!one) return []
      const { choice, customText = '' } = one
      return [{ ...place, choice, customText: choice === 'custom' ? customText : '' }]
    }),
  )

  const remaining = computed(() => conflicts.value.length - resolutions.value.length)

  return {
    resolutions,
    remaining,
    canApply: computed(() => plan().clean || (conflicts.value.length > 0 && !remaining.value)),
    settledAt: (field: number, segment: number) => settled.value[keyAt(field, segment)],

    choose(field: number, segment: number, choice: Choice, { mine, theirs }: Conflict) {
      const key = keyAt(field, segment)
      const known = settled.value[key]?.customText
      const customText = known ?? (choice === 'custom' ? `${mine}\n${theirs}` : undefined)
      settled.value[key] = { choice, customText }
    },

    write(field: number, segment: number, customText: string) {
      settled.value[keyAt(field, segment)] = { choice: 'custom', customText }
    },
  }
}

/** Each with a key of its own, also where the same two texts meet twice. */
function conflictsOf({ fields }: MergePlan) {
  const met = new Map<string, number>()
  return fields.flatMap(({ field, segments }, fieldIndex) =>
    segments.flatMap((segment, segmentIndex) => {
      if (segment.type !== 'conflict') return []
      const texts = JSON.stringify([field, segment.mine, segment.theirs])
      const times = (met.get(texts) ?? 0) + 1
      met.set(texts, times)
      return [{ fieldIndex, segmentIndex, key: `${times} ${texts}` }]
    }),
  )
}

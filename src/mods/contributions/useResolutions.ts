import { computed, reactive, watch } from 'vue'
import type { Choice, Conflict, MergePlan, Resolution } from './mergePlan'

interface Settled {
  choice: Choice
  /** Written by hand. It outlasts another choice. */
  customText?: string
}

/** How the author settles the conflicts of a plan. Another proposal begins anew. */
export function useResolutions(plan: () => MergePlan, contributionId: () => string) {
  const settled = reactive(new Map<string, Settled>())
  const keyFor = (field: number, segment: number) => `${field}:${segment}`
  watch(contributionId, () => settled.clear())

  const conflicts = computed(() =>
    plan().fields.flatMap(({ segments }, fieldIndex) =>
      segments.flatMap(({ type }, segmentIndex) =>
        type === 'conflict' ? [{ fieldIndex, segmentIndex }] : [],
      ),
    ),
  )

  const resolutions = computed<Resolution[]>(() =>
    conflicts.value.flatMap((place) => {
      const one = settled.get(keyFor(place.fieldIndex, place.segmentIndex))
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
    settledAt: (field: number, segment: number) => settled.get(keyFor(field, segment)),

    choose(field: number, segment: number, choice: Choice, { mine, theirs }: Conflict) {
      const known = settled.get(keyFor(field, segment))?.customText
      const customText = known ?? (choice === 'custom' ? `${mine}\n${theirs}` : undefined)
      settled.set(keyFor(field, segment), { choice, customText })
    },

    write(field: number, segment: number, customText: string) {
      settled.set(keyFor(field, segment), { choice: 'custom', customText })
    },
  }
}

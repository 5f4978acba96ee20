import { computed, ref, shallowRef, watchEffect } from 'vue'
import { loadHtmlCardComponents } from '@/cards'
import { onShow } from '@/platform/pages'
import { untilLoaded } from '@/platform/untilLoaded'
import type { TemplateRequest } from './renderModTemplate'
import { ensureModTemplateStyle } from './templateStyles'

/** Most mods do without, so it comes with the first template. */
const renderer = shallowRef<typeof import('./renderModTemplate')>()

/** Templates may use the elements of HTML cards. */
const loadRenderer = async () =>
  (await Promise.all([import('./renderModTemplate'), loadHtmlCardComponents()]))[0]

/** An author's drawing of a card: on its way, there, or none while it can't be had. */
export function useModTemplate(request: () => TemplateRequest | undefined) {
  const isLost = ref(false)
  watchEffect(() => {
    if (renderer.value || !request()) return
    void untilLoaded(() =>
      loadRenderer().catch((failure) => {
        isLost.value = true
        throw failure
      }),
    ).then((loaded) => (renderer.value = loaded))
  })

  const result = computed(() => {
    const asked = request()
    return asked && renderer.value?.renderModTemplate(asked)
  })
  const hasStyle = ref(false)
  const putStyle = () => (hasStyle.value = ensureModTemplateStyle(result.value))
  watchEffect(putStyle)
  // A room that was open meanwhile may have taken it away.
  onShow(putStyle)

  return {
    isWaiting: computed(() => !!request() && !renderer.value && !isLost.value),
    drawing: computed(() => (result.value?.ok && hasStyle.value ? result.value : undefined)),
  }
}

/*
 * Holds the user's own voices and lets them be published or deleted. The list loads on creation,
 * on the `refreshVoiceList` event and around the two actions. Both actions ask first, stop at
 * anything but "confirmed", and show a toast for success or failure.
 */
import { ref, shallowRef } from 'vue'
import { reasonOr } from '@/api/post'
import type { VoiceItem } from '@/chat/settings'
import { t, tc } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { deleteVoice, loadOwnVoices, requestPublish } from './client'

/** The voices that the user made, and what can be done with them. */
export function useOwnVoices() {
  const voices = shallowRef<VoiceItem[]>([])
  const state = ref<'loading' | 'loaded' | 'failed'>('loading')

  const ask = useLatest()
  async function reload() {
    // Loads can overlap. An answer that a later call has overtaken changes neither the list nor
    // the state.
    const isLatest = ask()
    // A list that has loaded stays in view while it is asked for again.
    if (state.value === 'failed') state.value = 'loading'
    try {
      const customVoices = await loadOwnVoices()
      if (!isLatest()) return
      voices.value = customVoices
      state.value = 'loaded'
    } catch (error) {
      console.warn('The own voices did not load:', error)
      // With voices at hand a failed reload leaves them and the state as they are; only an empty
      // list turns to "failed".
      if (isLatest() && !voices.value.length) state.value = 'failed'
    }
  }
  void reload()
  usePageEvent('refreshVoiceList', reload)

  const [publish] = useOneAtATime(async ({ voiceId }: VoiceItem) => {
    const answer = await askDialog({
      title: t('voiceSquare.requestPublish'),
      content: t('voiceSquare.publishConfirm'),
      isFinal: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const { ok, data } = await requestPublish(voiceId)
    if (!ok) return toast(reasonOr(t('common.networkError'), data))
    toast.success(t('voiceSquare.publishRequested'))
    await reload()
  })

  const [remove] = useOneAtATime(async ({ voiceId }: VoiceItem) => {
    // A character may have got the voice on another page.
    await reload()
    // Read after the reload, so that the question tells the present number of characters. A voice
    // no longer listed gives undefined, and so the plain question.
    const { roleCount } = voices.value.find((voice) => voice.voiceId === voiceId) ?? {}
    const answer = await askDialog({
      title: t('voiceSquare.deleteConfirmTitle'),
      content: roleCount
        ? tc('voiceSquare.deleteUsed', roleCount)
        : t('voiceSquare.deleteConfirmContent'),
      confirmText: t('voiceSquare.delete'),
      dangerous: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const { ok, data } = await deleteVoice(voiceId)
    if (!ok) return toast(reasonOr(t('common.networkError'), data))
    toast.success(t('voiceSquare.deleted'))
    // `reload` swallows its failures, so the voice is taken out here first and is gone even when
    // the reload fails.
    voices.value = voices.value.filter((voice) => voice.voiceId !== voiceId)
    await reload()
  })

  return { voices, state, reload, publish, remove }
}

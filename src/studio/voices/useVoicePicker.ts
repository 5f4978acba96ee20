import { computed, ref, shallowRef } from 'vue'
import { hasMembership, useSession } from '@/account'
import { loadVoices, type VoiceItem } from '@/chat/settings'
import { speak, useVoicePreview } from '@/chat/speech'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { useLatest } from '@/ui/lazy/useLatest'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { buildRoleAudioResult, getNoRoleVoiceOption } from '../voiceChoice'

/** What the page that asks for a voice tells of its role. */
interface Asked {
  roleSpeech?: string
  roleWelcome?: string
  speechSpeed?: string
}

/** The choice of a role's voice, and how it sounds. */
export function useVoicePicker(asked: Readonly<Asked>) {
  const session = useSession()
  const presets = shallowRef<VoiceItem[]>([])
  const own = shallowRef<VoiceItem[]>([])
  const state = ref<'loading' | 'loaded' | 'failed'>('loading')

  const ask = useLatest()
  async function loadLists() {
    const isLatest = ask()
    if (state.value === 'failed') state.value = 'loading'
    try {
      const { presetVoices, customVoices = own.value } = await loadVoices()
      if (!isLatest()) return
      presets.value = presetVoices
      own.value = customVoices
      state.value = 'loaded'
    } catch (error) {
      console.warn('The voices did not load:', error)
      if (isLatest() && state.value === 'loading') state.value = 'failed'
    }
  }
  void loadLists()

  const chosenId = ref((asked.roleSpeech ?? '').trim())
  /** One from the library, which stands in neither list. */
  const handed = shallowRef<VoiceItem>()

  /** Undefined for none, and for one that nobody here can name. */
  const chosen = computed(() =>
    [...own.value, ...presets.value, ...(handed.value ? [handed.value] : [])].find(
      ({ voiceId }) => voiceId === chosenId.value,
    ),
  )

  const preview = useVoicePreview()
  /** The preview of the last choice, once it was made. */
  let sample: Promise<string | undefined> | undefined

  function choose(voice?: VoiceItem) {
    // What is still being made would be heard as the new voice.
    if (!voice || preview.state.value === 'loading') preview.stop()
    chosenId.value = voice?.voiceId ?? ''
    sample = undefined
  }

  const isLocked = ({ isMemberOnly }: VoiceItem) =>
    !!isMemberOnly && !hasMembership(session.userInfo)

  function choosePreset(voice: VoiceItem) {
    if (!isLocked(voice)) choose(voice)
  }

  function listen() {
    if (!chosenId.value) return
    return preview.toggle(async () => {
      const text = asked.roleWelcome || t('roleAudio.defaultPreviewText')
      const making = (sample ??= speak({ text, voice: chosenId.value }, { background: true }))
      const url = await making.catch(() => undefined)
      if (!url && sample === making) sample = undefined
      return url
    })
  }

  usePageEvent('refreshVoiceList', loadLists)
  usePageEvent('selectVoice', (voice) => {
    handed.value = voice
    choose(voice)
  })

  /** Tells the page that asked. */
  function answer() {
    const voice = chosenId.value ? chosen.value : getNoRoleVoiceOption(t('roleAudio.noVoice'))
    const speechSpeed = Number(asked.speechSpeed) || 1
    pageEventBus.emit('roleAudio', {
      ...buildRoleAudioResult(voice, chosenId.value),
      speechSpeed,
    })
  }

  return {
    ...{ presets, own, state, loadLists, chosenId, chosen, choose, choosePreset, isLocked },
    ...{ preview: preview.state, listen, answer },
  }
}

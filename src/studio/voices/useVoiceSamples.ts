import type { VoiceItem } from '@/chat/settings'
import { useVoicePreview } from '@/chat/speech'
import { findSample } from './client'

export type VoiceSamples = ReturnType<typeof useVoiceSamples>

/** The samples of all voices on a page, of which one plays at a time. */
export function useVoiceSamples() {
  const preview = useVoicePreview()
  return {
    stateOf: ({ voiceId }: VoiceItem) => preview.stateOf(voiceId),
    toggle: ({ voiceId }: VoiceItem) => preview.toggle(() => findSample(voiceId), voiceId),
    stop: preview.stop,
  }
}

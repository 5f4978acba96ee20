import { getRoleVoiceId } from '@/chat/speech'

interface Voice {
  voiceId?: string
  voiceName?: string
  text?: string
}

/** Stands for no voice among those to choose from. */
export const getNoRoleVoiceOption = (label = '') => ({
  voiceId: '',
  voiceName: label || 'No voice',
  value: '',
  text: label || 'No voice',
  gender: 'none',
  isNoVoice: true,
})

/** What the choice of a voice tells the page that asked for it. */
export function buildRoleAudioResult<Chosen extends Voice>(voice?: Chosen, voiceId?: unknown) {
  const roleSpeech = typeof voiceId === 'string' ? getRoleVoiceId(voiceId) : ''
  return { ...voice, roleSpeech, value: roleSpeech, text: voice?.text || voice?.voiceName || '' }
}

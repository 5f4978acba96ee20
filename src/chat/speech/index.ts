export { getRoleVoiceId, hasRoleVoice } from './roleVoice'
export { speak, speakSample } from './speak'
export { useVoicePreview } from './useVoicePreview'
export { default as VoiceSample } from './VoiceSample.vue'

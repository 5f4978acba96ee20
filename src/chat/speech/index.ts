export { speak, speakSample } from './speak'
export { useVoicePreview } from './useVoicePreview'

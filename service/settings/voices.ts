/*
 * Serves two fixed lists of voices, the same to everyone, since neither handler reads its request.
 */
import { endpoint } from '../frame/endpoint'

/**
 * Each pair has both its parts, so the empty defaults in the map below are there for the types
 * alone.
 */
const presetVoices = [
  ['preset-amber', 'Amber'],
  ['preset-cedar', 'Cedar'],
  ['preset-iris', 'Iris'],
  ['preset-marlow', 'Marlow'],
  ['preset-sol', 'Sol'],
  ['preset-wren', 'Wren'],
].map(([voiceId = '', voiceName = '']) => ({ voiceId, voiceName }))

const voiceList = endpoint('GET', '/ai/character/voice/list', {}, () => ({
  presetVoices,
  customVoices: [],
}))

/** Voices of roles that were made before there were presets. */
const speechList = endpoint('GET', '/ai/character/role/speechList', {}, () => ({
  speechList: [
    { value: '1', text: 'Amber' },
    { value: '2', text: 'Cedar' },
  ],
}))

export const voiceEndpoints = [voiceList, speechList]

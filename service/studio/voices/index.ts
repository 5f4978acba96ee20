/*
 * Joins the endpoints for shared and for own voices into one list.
 */
import { sharedVoiceEndpoints } from './library'
import { ownVoiceEndpoints } from './ownVoices'

export const voiceEndpoints = [...sharedVoiceEndpoints, ...ownVoiceEndpoints]

/*
 * Joins the endpoints of the library and of own voices into one list.
 */
import { libraryEndpoints } from './library'
import { ownVoiceEndpoints } from './ownVoices'

export const voiceEndpoints = [...libraryEndpoints, ...ownVoiceEndpoints]

import { illustrationEndpoints } from './drawing'
import { galleryEndpoints } from './dreams'
import { authoringEndpoints } from './roles/authoring'
import { speechEndpoints } from './speech'
import { voiceEndpoints } from './voices'
import { worldbookEndpoints } from './worldbooks'
import { worldEndpoints } from './worlds'

export const studioEndpoints = [
  ...authoringEndpoints,
  ...worldbookEndpoints,
  ...worldEndpoints,
  ...illustrationEndpoints,
  ...galleryEndpoints,
  ...speechEndpoints,
  ...voiceEndpoints,
]

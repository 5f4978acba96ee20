import { rolePictureEndpoints } from './drawing/rolePictures'
import { galleryEndpoints } from './dreams'
import { authoringEndpoints } from './roles/authoring'
import { speechEndpoints } from './speech'
import { voiceEndpoints } from './voices'
import { worldEndpoints } from './worlds'

export const studioEndpoints = [
  ...authoringEndpoints,
  ...worldEndpoints,
  ...rolePictureEndpoints,
  ...galleryEndpoints,
  ...speechEndpoints,
  ...voiceEndpoints,
]

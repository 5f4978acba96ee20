/*
 * Joins the endpoints of the studio’s parts into one list, with role pictures coming from
 * `painter` and the gallery from `dreams`.
 */
import { galleryEndpoints } from './dreams'
import { rolePictureEndpoints } from './painter/endpoints'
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

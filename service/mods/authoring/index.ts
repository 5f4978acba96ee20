import { derive } from './derive'
import { imageEndpoints } from './images'
import { readEndpoints } from './read'

export const authoringEndpoints = [...readEndpoints, derive, ...imageEndpoints]

import { novelPictures } from './novels/pictures'
import { modCover } from './pictures/modCover'
import { portrait } from './pictures/portraits'

export const pictureEndpoints = [portrait, modCover, ...novelPictures]

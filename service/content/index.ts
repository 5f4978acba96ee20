/*
 * Joins picture endpoints into one flat list.
 */
import { novelPictures } from './novels/pictures'
import { coverEndpoints } from './pictures/covers'
import { portrait } from './pictures/portraits'

/**
 * `portrait` is a single endpoint, the others are lists.
 */
export const pictureEndpoints = [portrait, ...coverEndpoints, ...novelPictures]

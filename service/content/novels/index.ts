/*
 * Gathers the novels that the picture routes search; one missing here gets 404 for its images.
 */
import type { Novel } from './novel'
import { clockworkHeart } from './clockworkHeart'
import { ninthLighthouse } from './ninthLighthouse'
import { summerPlatform } from './summerPlatform'
import { velvetMasquerade } from './velvetMasquerade'

export const novels: Novel[] = [summerPlatform, ninthLighthouse, velvetMasquerade, clockworkHeart]

import type { ResolverTable } from '../../registry'

export const minigameResolvers: ResolverTable = {}

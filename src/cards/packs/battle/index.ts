import type { ResolverTable } from '../../registry'

export const battleResolvers: ResolverTable = {}

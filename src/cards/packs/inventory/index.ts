import type { ResolverTable } from '../../registry'

export const inventoryResolvers: ResolverTable = {}

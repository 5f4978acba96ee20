import type { ResolverTable } from '../../registry'

export const vnResolvers: ResolverTable = {}

import type { ResolverTable } from '../../registry'

export const trpgResolvers: ResolverTable = {}

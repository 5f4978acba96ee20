import type { Component } from 'vue'

/** What a pack adds: its components by the tag they draw. */
export type ResolverTable = Readonly<Record<string, Component>>

/** All tags of a reply. A Map, since a reply may well name a tag "constructor". */
export type Resolvers = ReadonlyMap<string, Component>

/** How a primitive, or a component built on one, is drawn. */
export interface TagDefinition {
  tag: string
  /** The primitive that lends its look and behaviour. */
  extends: string
}

/** A component that the role's theme defines. */
export interface RoleTagDefinition extends TagDefinition {
  custom: true
  /** Attributes for instances that don't give their own. */
  defaults?: Readonly<Record<string, string>>
}

export type Definitions = ReadonlyMap<string, TagDefinition | RoleTagDefinition>
export const noDefinitions: Definitions = new Map()

/** A later table wins where two draw the same tag. */
export function mergeResolvers(...tables: ResolverTable[]): Resolvers {
  return new Map(tables.flatMap((table) => Object.entries(table)))
}
